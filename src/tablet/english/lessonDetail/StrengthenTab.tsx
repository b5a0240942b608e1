/*
 * Lists the recorded classes of a lesson, each as a banner with a caption. The list comes from
 * lessonRecordModel, describe turns a record into its name, time and banner, and useRecordedClass
 * tells whether the class has begun or been watched and lets the learner in. A row is in one of
 * three states: locked with its opening time, ready to play, or ready and marked as done.
 */
import dayjs from 'dayjs'
import { ScrollView, StyleSheet, View } from 'react-native'
import { CocosProd } from '@/core/constants/classroom'
import { CLASSROOM_RECORD_TEACHER_TYPE } from '@/core/constants/lessons'
import { LESSON_REVIEW_BANNER_LIST } from '@/core/constants/reviewBanners'
import { type LessonRecord, lessonRecordModel } from '@/core/models/lessonRecordModel'
import { i18n, isCn, useTexts } from '@/i18n'
import lock from '@/static/lesson-page/lock.svg'
import { Alert } from '../../components/alert'
import { icons } from '../../components/icon'
import { Picture } from '../../components/picture'
import { Text } from '../../components/text'
import { size, theme } from '../../components/theme'
import { Touchable } from '../../components/touchable'
import { useRecordedClass } from '../../courses/useRecordedClass'

/**
 * Computed anew in each render, so name, time format and banner follow the language of the app.
 */
const describe = ({ teacherType, beginAt }: LessonRecord) => {
  // Only this one type counts as Chinese; every other teacher type gets the reinforcement name and
  // banners.
  const isChinese = teacherType === CLASSROOM_RECORD_TEACHER_TYPE.chinese
  const { application, applicationEn, reinforcement, reinforcementEn } = LESSON_REVIEW_BANNER_LIST
  // Each pair holds the banner for a Chinese app first and the English one second; the language
  // picks between them below.
  const [own, english] = isChinese ? [application, applicationEn] : [reinforcement, reinforcementEn]
  // beginAt counts seconds, which is why it goes through dayjs.unix; plain dayjs would take the
  // number as milliseconds.
  return {
    name: i18n.t(isChinese ? 'lesson:application' : 'lesson:reinforcement'),
    time: dayjs.unix(beginAt).format(isCn() ? 'YYYY年MM月DD日 HH:mm' : 'YYYY-MM-DD HH:mm'),
    banner: isCn() ? own : english,
  }
}

const RecordedClass = ({ record }: { record: LessonRecord }) => {
  const t = useTexts()
  // The remaining members stay together in times, since a local hasBegun is declared next and the
  // name would clash.
  const { isWatched, enter, ...times } = useRecordedClass(record, CocosProd.english)
  // Asked once per render, so that icon, caption and chip agree. A row on screen unlocks with its
  // next render, not by itself at the given minute.
  const hasBegun = times.hasBegun()
  const { name, time, banner } = describe(record)

  // enter answers whether the class could be opened; if not, the learner is told its name and
  // time. A locked row can be pressed too and takes the same way.
  const press = async () => {
    if (!(await enter())) Alert.show({ content: t('lesson:recordPlayTips', { name, time }) })
  }
  // The round play button sits in the middle of the banner, the lock in its corner. The chip needs
  // both hasBegun and isWatched, so it never stands beside an unlock time.
  return (
    <Touchable style={styles.item} onPress={press}>
      <View style={styles.banner}>
        <Picture source={{ uri: banner }} resizeMode="cover" style={StyleSheet.absoluteFill} />
        <View style={hasBegun ? styles.play : styles.lock}>
          <Picture source={hasBegun ? icons.ic_video_play : lock} style={StyleSheet.absoluteFill} />
        </View>
      </View>
      <View style={styles.caption}>
        <Text bold style={styles.name}>
          {name}
        </Text>
        {!hasBegun && <Text style={styles.time}>{t('lesson:unlock', { time })}</Text>}
        {hasBegun && isWatched && (
          <View style={styles.chip}>
            <Text bold style={styles.chipText}>
              {t('lessonStatus:done')}
            </Text>
          </View>
        )}
      </View>
    </Touchable>
  )
}

/** Recorded classes, to go over the lesson once more. */
export const StrengthenTab = ({ lessonId }: { lessonId: number; activeIndex?: number }) => {
  // The fallback stands outside the selector on purpose: inside, it would hand the store a new
  // array each time, which looks like a change. The keys below join id and videoIndex, so records
  // that share an id stay apart.
  const records = lessonRecordModel.use((lessons) => lessons[lessonId]) ?? []
  return (
    <ScrollView contentContainerStyle={styles.list} showsVerticalScrollIndicator={false}>
      {records.map((record) => (
        <RecordedClass key={`${record.id}-${record.videoIndex}`} record={record} />
      ))}
    </ScrollView>
  )
}

/**
 * The banner centres its content, which places the play button; the lock leaves that flow by its
 * absolute position.
 */
const styles = StyleSheet.create({
  list: { alignItems: 'center', paddingTop: size(40), paddingHorizontal: size(48) },
  item: { width: size(529), marginBottom: size(39) },
  banner: {
    height: size(230),
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: theme.radius_md,
    backgroundColor: '#EAF9FF',
  },
  play: { width: size(70), height: size(70), borderRadius: size(35), backgroundColor: 'rgba(0, 0, 0, 0.3)' },
  lock: { position: 'absolute', top: size(6), right: size(6), width: size(40), height: size(40) },
  caption: {
    minHeight: size(30),
    marginTop: size(14),
    paddingHorizontal: size(12),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  name: { color: theme.text_color_strong, fontSize: size(22) },
  time: { color: theme.text_color_disabled, fontSize: theme.font_size_md },
  chip: { paddingHorizontal: size(8), paddingVertical: size(4), borderRadius: size(6), backgroundColor: '#f5fcf5' },
  chipText: { color: '#a1e3a4', fontSize: theme.font_size_md },
})
