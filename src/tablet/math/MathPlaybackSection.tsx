/*
 * Lists the recorded classes of a lesson as tiles in the order of their video index and opens one
 * at a press. Whether it opens is up to the shared hook; the tile steps in only to tell the
 * opening time while that is still ahead. The lock is a mere picture and does not disable the
 * tile, because a press is also what asks whether the class has been opened by now.
 */
import dayjs from 'dayjs'
import { sortBy } from 'es-toolkit'
import { StyleSheet, View } from 'react-native'
import { CocosProd } from '@/core/constants/classroom'
import { type LessonRecord, lessonRecordModel } from '@/core/models/lessonRecordModel'
import { i18n, type TextKey, useTexts } from '@/i18n'
import lock from '@/static/lesson-page/lock.svg'
import video from '@/static/math-course/video.svg'
import videoWatched from '@/static/math-course/video_watched.svg'
import { Alert } from '../components/alert'
import { Picture } from '../components/picture'
import { I18nText } from '../components/text'
import { size, theme } from '../components/theme'
import { Touchable } from '../components/touchable'
import { useRecordedClass } from '../courses/useRecordedClass'

/** The parts of a class that was recorded in two or three. */
const parts: Record<number, TextKey | undefined> = { 2: 'mathLesson:twoParts', 3: 'mathLesson:threeParts' }
/**
 * The index is the place after sorting, from 0, and not the videoIndex: recordings 4 and 7 of a
 * lesson are still its first and second part.
 */
export const nameRecordedClass = (index: number, amount: number) => {
  const names = parts[amount]
  // One text holds the names of all parts, joined by underscores, so a translation needs as many
  // pieces as there are parts. An amount of 1 or 4 has no entry and gets the plain name, and so
  // does a piece that is missing or empty.
  const part = names && i18n.t(names).split('_')[index]
  return part ? i18n.t('mathLesson:recordedPart', { part }) : i18n.t('mathLesson:recorded')
}

const MathPlaybackItem = ({ record, name }: { record: LessonRecord; name: string }) => {
  const t = useTexts()
  const { isWatched, hasBegun, enter } = useRecordedClass(record, CocosProd.math)
  // Entering is tried first and the clock is asked after that. A class whose time has come but
  // which did not open therefore raises no alert, since the date in it would already be past.
  const press = async () => {
    // Once its time has come, it opens with one of the next presses.
    if ((await enter()) || hasBegun()) return
    // beginAt is in seconds, which dayjs.unix expects. MM is the month and mm the minute.
    const time = dayjs.unix(record.beginAt).format('YYYY年MM月DD日 HH:mm')
    Alert.show({ content: t('lesson:recordPlayTips', { name, time }) })
  }
  return (
    <Touchable givesWay style={styles.item} onPress={press} accessibilityLabel={name}>
      <Picture source={isWatched ? videoWatched : video} style={styles.icon} />
      <I18nText style={[styles.name, isWatched && styles.watchedName]}>{name}</I18nText>
      {!record.unlocked && <Picture source={lock} style={styles.lock} />}
    </Touchable>
  )
}

/** Recorded classes, to go over the lesson once more. */
export const MathPlaybackSection = ({ lessonId }: { lessonId: number }) => {
  const t = useTexts()
  // Records that are not there yet count as none, and the section with its title stays away in
  // both cases.
  const records = lessonRecordModel.use((lessons) => lessons[lessonId]) ?? []
  if (!records.length) return null
  // sortBy returns a new array and leaves the one in the model as it was. The videoIndex is also
  // the key, so it must not occur twice in a lesson.
  return (
    <View style={styles.section}>
      <I18nText isBold style={styles.title}>
        {t('mathLesson:strengthen')}
      </I18nText>
      <View style={styles.items}>
        {sortBy(records, ['videoIndex']).map((record, index) => (
          <MathPlaybackItem key={record.videoIndex} record={record} name={nameRecordedClass(index, records.length)} />
        ))}
      </View>
    </View>
  )
}

/**
 * Two tiles fit side by side in the intro card: its width of 380 less a padding of 24 on both
 * sides leaves 332, which is twice 160 and a gap of 12. A third tile wraps to the next line, and a
 * wider one would break the pairs.
 */
const styles = StyleSheet.create({
  section: { gap: size(14) },
  title: { color: theme.text_color_strong, fontSize: size(22) },
  items: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: size(12) },
  item: {
    width: size(160),
    height: size(74),
    alignItems: 'center',
    justifyContent: 'center',
    gap: size(4),
    borderRadius: size(8),
    borderWidth: theme.border_width_sm,
    borderColor: theme.border_color,
  },
  icon: { width: size(26), height: size(26) },
  name: { color: '#FBC90E', fontSize: theme.font_size_md },
  watchedName: { color: theme.text_color_weak },
  lock: { position: 'absolute', top: size(4), right: size(4), width: size(22), height: size(22) },
})
