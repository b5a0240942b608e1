import { useNavigation } from '@react-navigation/native'
import { useEffect, useRef, useState } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { type CourseSeriesId, ReachCourseContentType } from '@/core/constants/courses'
import type { LessonInfo } from '@/core/models/lessonModel'
import type { LessonProgress } from '@/core/models/userLessonModel'
import { STORAGE_REACH_COURSE_DETAIL_GUIDE, storage } from '@/core/storage'
import { isCn, useTexts } from '@/i18n'
import { Loop } from '@/platform/loop'
import playback from '@/static/icons/playback.svg'
import finger from '@/static/reach/click.svg'
import grammar from '@/static/reach/detail_grammar.svg'
import thinkingMap from '@/static/reach/detail_map.svg'
import phonics from '@/static/reach/detail_ph.svg'
import sentences from '@/static/reach/detail_sentences.svg'
import skill from '@/static/reach/detail_skill.svg'
import words from '@/static/reach/detail_word.svg'
import { Picture } from '../../components/picture'
import { PlaybackButton } from '../../components/playbackButton'
import { Text } from '../../components/text'
import { GothamFont, HYZhengYuanFont, size, theme } from '../../components/theme'
import { Touchable } from '../../components/touchable'
import { contentTitles, getContentTypes } from '../contentTypes'

const icons = {
  [ReachCourseContentType.Vocabulary]: words,
  [ReachCourseContentType.Sentence]: sentences,
  [ReachCourseContentType.Grammar]: grammar,
  [ReachCourseContentType.Skill]: skill,
  [ReachCourseContentType.ThinkingMap]: thinkingMap,
  [ReachCourseContentType.Phonics]: phonics,
}

/** A finger that shows once, on each device, that the card can be touched. */
const useFingerGuide = () => {
  const [isShown, setIsShown] = useState(false)
  const opacity = useRef(new Animated.Value(0)).current
  const { fade } = useRef({
    fade: (toValue: 0 | 1, duration: number) => Animated.timing(opacity, { toValue, duration, useNativeDriver: true }).start(),
  }).current
  useEffect(() => {
    let waiting: ReturnType<typeof setTimeout>
    let isGone = false
    const show = () => {
      setIsShown(true)
      fade(1, 200)
      storage.note(STORAGE_REACH_COURSE_DETAIL_GUIDE)
    }
    storage.has(STORAGE_REACH_COURSE_DETAIL_GUIDE).then((isKnown) => {
      if (!isKnown && !isGone) waiting = setTimeout(show, 500)
    })
    return () => {
      isGone = true
      clearTimeout(waiting)
    }
  }, [fade])
  const guide = isShown && (
    <Animated.View style={[styles.guide, { opacity }]}>
      <Loop duration={1600} at={[0, 1, 2]} scale={[1, 1.2, 1]}>
        <Picture source={finger} style={styles.finger} />
      </Loop>
    </Animated.View>
  )
  return { guide, hideGuide: () => fade(0, 300) }
}

/** How large the texts of a card are written, so that they end above its icons. In design units, like the styles below. */
const getScale = (english: string, chinese: string) => {
  const [englishLines, chineseLines] = [Math.ceil(english.length / 27), Math.ceil(chinese.length / 17)]
  const height = 26 * englishLines + (chineseLines && 16 + 23 * chineseLines)
  return Math.max(0.6, Math.min(1, Math.sqrt(216 / height)))
}

type ReachLessonDescriptionProps = { lesson: LessonInfo; progress: LessonProgress[]; seriesId: CourseSeriesId }

/** What a lesson is for, and the way to all that it teaches. */
export const ReachLessonDescription = ({ lesson, progress, seriesId }: ReachLessonDescriptionProps) => {
  const t = useTexts()
  const navigation = useNavigation()
  const { guide, hideGuide } = useFingerGuide()
  const { id: lessonId, description = '', chapter } = lesson
  const descriptionCN = (isCn() && lesson.descriptionCN?.trim()) || ''
  const scale = getScale(description, descriptionCN)
  const scaled = (fontSize: number, lineHeight: number) => ({
    fontSize: size(scale * fontSize),
    lineHeight: size(scale * lineHeight),
  })
  const { status, roomId, roomTypeId } = progress.find((own) => own.lessonId === lessonId) ?? {}
  const types = getContentTypes(lesson)
  const open = (tabIndex?: number) => {
    hideGuide()
    navigation.navigate('ReachLessonDetailPage', { lessonId, ...(tabIndex !== undefined && { tabIndex }) })
  }
  return (
    <View style={styles.card}>
      <Touchable style={styles.ground} onPress={() => open()} accessibilityLabel={t('reach:lessonAim')} />
      <View style={styles.content}>
        <View style={styles.titleRow}>
          <View style={styles.heading}>
            <Text bold style={styles.title}>
              {t('reach:lessonAim')}
            </Text>
          </View>
          {!!roomId && (
            <PlaybackButton
              status={status}
              roomId={roomId}
              roomTypeId={roomTypeId}
              seriesId={seriesId}
              marginRight={28}
              meta={chapter?.course?.meta}
            >
              <View style={styles.playback}>
                <Picture source={playback} style={styles.playbackIcon} />
                <Text bold style={styles.playbackText}>
                  {t('lesson:classPlayback')}
                </Text>
              </View>
            </PlaybackButton>
          )}
        </View>
        <View style={styles.still}>
          <Text style={[styles.description, scaled(22, 26)]}>{description}</Text>
          {!!descriptionCN && <Text style={[styles.descriptionCN, scaled(17, 23)]}>{descriptionCN}</Text>}
        </View>
      </View>
      <View style={[styles.icons, { gap: size(types.length === 6 ? 10 : 16) }]}>
        {types.map((type, index) => (
          <Touchable key={type} givesWay onPress={() => open(index)} accessibilityLabel={contentTitles[type]}>
            <Picture source={icons[type]} style={styles.icon} />
          </Touchable>
        ))}
      </View>
      {guide}
    </View>
  )
}

const corners = { borderTopLeftRadius: size(18), borderBottomLeftRadius: size(18) }
const styles = StyleSheet.create({
  card: { position: 'absolute', right: 0, bottom: size(26), width: size(367), height: size(384) },
  ground: {
    ...StyleSheet.absoluteFill,
    ...corners,
    borderWidth: size(6),
    borderRightWidth: 0,
    borderColor: '#FFDC00',
    backgroundColor: theme.fill_base,
  },
  // Whatever is not a button lets the card be touched.
  content: { paddingTop: size(26), paddingLeft: size(30), paddingRight: size(24), pointerEvents: 'box-none' },
  titleRow: {
    minHeight: size(32),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    pointerEvents: 'box-none',
  },
  still: { pointerEvents: 'none' },
  heading: { flexShrink: 1, pointerEvents: 'none' },
  title: { color: '#E60012', fontSize: theme.font_size_xxl },
  playback: {
    minWidth: size(96),
    height: size(30),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: size(4),
    paddingHorizontal: size(8),
    borderRadius: size(6),
    backgroundColor: '#E9F8EC',
  },
  playbackIcon: { width: size(18), height: size(18) },
  playbackText: { color: '#3DAF5C', fontSize: theme.font_size_md },
  description: {
    ...GothamFont.normal,
    marginTop: size(8),
    color: theme.text_color_strong,
    letterSpacing: size(-0.5),
  },
  descriptionCN: {
    ...HYZhengYuanFont.normal,
    marginTop: size(16),
    color: theme.text_color_medium,
  },
  icons: { position: 'absolute', left: size(30), bottom: size(30), flexDirection: 'row' },
  icon: { width: size(40), height: size(40) },
  guide: { position: 'absolute', top: size(158), alignSelf: 'center', pointerEvents: 'none' },
  finger: { width: size(56), height: size(56) },
})
