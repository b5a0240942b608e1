/*
 * Draws one lesson as a row and opens it when pressed. It joins its props with what the stores
 * hold about the course and the learner's record, derives the progress and from that the status to
 * show, and the status then feeds the tag, the progress circle and the question whether there is a
 * replay. The press area is a separate layer beneath the content, which lets touches fall through
 * except on the replay button. That is why the pressed state is kept here and dims the content by
 * hand.
 */
import { useNavigation } from '@react-navigation/native'
import { memo, useEffect, useRef, useState } from 'react'
import { Animated, Easing, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { CourseSeriesId } from '@/core/constants/courses'
import { isFinishedLesson, type LessonStatus } from '@/core/constants/lessons'
import { AppId } from '@/core/constants/subjects'
import { appIdModel } from '@/core/models/appIdModel'
import { type Course, courseModel, type LessonSummary } from '@/core/models/courseModel'
import { userLessonModel } from '@/core/models/userLessonModel'
import { isChineseString } from '@/core/utils/names'
import { getWholeUrl } from '@/core/utils/url'
import { useTexts } from '@/i18n'
import playback from '@/static/icons/playback.svg'
import { LessonProgressStatusTag } from '../lessonProgressStatusTag'
import { Picture } from '../picture'
import { PlaybackButton, useReplayRoom } from '../playbackButton'
import { I18nText, Text } from '../text'
import { size, theme } from '../theme'
import { Touchable } from '../touchable'
import { LessonCover } from './LessonCover'
import { getDescription, getPracticeProgress, getShownStatus, getTitle } from './lessonRow'
import { PracticeProgressCircle } from './PracticeProgressCircle'

/**
 * The course's `meta` is not among these fields; the row looks it up in the store by `id`.
 */
export type ListedCourse = Pick<Course, 'id' | 'seriesId' | 'level'>

/**
 * The lesson's own fields arrive flat among the props and are gathered again as `lesson`.
 */
type CourseListItemProps = Omit<LessonSummary, 'published' | 'review'> & {
  /** The lesson's place in its unit, from 0. */
  index: number
  status?: LessonStatus
  /** Where the lesson was held, if its replay can be watched. */
  roomId?: number
  testProgress?: number
  /** It repeats the unit. */
  isUnit?: boolean
  /** From 1. */
  unitIndex: number
  /**
   * `memo` compares props by identity, so a new but equal object here draws the row again.
   */
  course: ListedCourse
  animatedDelay?: number
  style?: StyleProp<ViewStyle>
}

/** Comes in from the right, one row after the other. */
const useSlideIn = (index: number, delay: number) => {
  // Kept in a ref so that the value survives renders; a new one each time would leave the running
  // animation without effect.
  const shown = useRef(new Animated.Value(0)).current
  // biome-ignore lint/correctness/useExhaustiveDependencies: a row that moves to another place comes in again
  useEffect(() => {
    // A row that has already come in stands at 1, so without this reset a second run would show no
    // movement.
    shown.setValue(0)
    // `delay` is read when the effect runs, but a change of it alone does not start the slide
    // again.
    const slide = Animated.timing(shown, {
      toValue: 1,
      duration: 120,
      delay,
      easing: Easing.out(Easing.quad),
      useNativeDriver: true,
    })
    slide.start()
    // Ends a slide still under way or waiting for its delay, before the next one starts or when
    // the row goes.
    return () => slide.stop()
  }, [shown, index])
  // One value drives both effects: at 0.5 the row is half opaque and still size(200) / 2 to the
  // right. Opacity and transform are properties the native driver can animate, unlike width or
  // margins.
  const translateX = shown.interpolate({ inputRange: [0, 1], outputRange: [size(200), 0] })
  return { opacity: shown, transform: [{ translateX }] }
}

/** One lesson of a course: a press opens it, one on the tag of a finished lesson its replay. */
export const CourseListItem = memo(
  ({
    index,
    status: ownStatus,
    roomId,
    testProgress = 0,
    isUnit = false,
    unitIndex,
    course,
    animatedDelay = 0,
    style,
    ...lesson
  }: CourseListItemProps) => {
    const t = useTexts()
    const navigation = useNavigation()
    const slide = useSlideIn(index, animatedDelay)
    const [isPressed, setIsPressed] = useState(false)
    // Known only after the title has been laid out, so the first render allows the description two
    // lines.
    const [hasLongTitle, setHasLongTitle] = useState(false)
    const appId = appIdModel.use((state) => state.appId)
    // The course may not be in the store, in which case `meta` is undefined.
    const meta = courseModel.use((courses) => courses[course.id]?.meta)
    // Selects this lesson's record alone, so that the row follows its own entry and not the whole
    // store.
    const record = userLessonModel.use((lessons) => lessons[lesson.id])

    const { id: courseId, seriesId } = course
    const progress = getPracticeProgress(testProgress, isUnit, record)
    // Needs `progress` from the line above. Only a unit's row can count as completed by practice:
    // at 100 it passes true, at 99 false, and an ordinary lesson passes false whatever its
    // progress.
    const status = getShownStatus(ownStatus, isUnit && progress >= 100, seriesId)
    // `replayRoom` decides below whether the tag is wrapped in a button or lets presses through to
    // open the lesson.
    const { replayRoom } = useReplayRoom({ status, roomId, appId })
    const title = getTitle(lesson)

    // `testLimit` is true for the Base series alone.
    const openLesson = () =>
      navigation.navigate('LessonDetailPage', {
        lessonId: lesson.id,
        courseId,
        unitIndex,
        testLimit: seriesId === CourseSeriesId.Base,
        seriesId,
      })

    // `slide` comes last in the styles, so its opacity and transform win over those a caller
    // passes in `style`.
    return (
      <Animated.View style={[styles.row, style, slide]}>
        <Touchable
          style={StyleSheet.absoluteFill}
          accessibilityLabel={title}
          onPress={openLesson}
          onPressIn={() => setIsPressed(true)}
          onPressOut={() => setIsPressed(false)}
        />
        <View style={[styles.content, isPressed && styles.pressed]}>
          <LessonCover uri={getWholeUrl(lesson.logoUri)}>
            {lesson.trial && (
              <View style={styles.trial}>
                <Text bold style={styles.trialText}>
                  {t('majorCourse:trial')}
                </Text>
              </View>
            )}
          </LessonCover>
          <View style={[styles.text, (index + 1) % 5 !== 0 && styles.underlined]}>
            <View style={styles.header}>
              <View style={styles.heading}>
                <I18nText
                  isBold
                  numberOfLines={2}
                  style={[styles.title, isChineseString(title) && styles.chineseTitle]}
                  onLayout={({ nativeEvent }) => setHasLongTitle(nativeEvent.layout.height > 1.5 * titleLine)}
                >
                  {title}
                </I18nText>
                {isFinishedLesson(status) && appId === AppId.English && <PracticeProgressCircle progress={progress} />}
              </View>
              {replayRoom ? (
                <PlaybackButton seriesId={seriesId} roomId={roomId} status={status} appId={appId} meta={meta}>
                  <LessonProgressStatusTag status={status} icon={<Picture source={playback} style={styles.playback} />} />
                </PlaybackButton>
              ) : (
                <LessonProgressStatusTag status={status} style={styles.still} />
              )}
            </View>
            <View style={styles.still}>
              <I18nText numberOfLines={hasLongTitle ? 1 : 2} style={styles.description}>
                {getDescription(lesson, seriesId)}
              </I18nText>
            </View>
          </View>
        </View>
      </Animated.View>
    )
  },
)

/**
 * The title counts as long above 1.5 lines, halfway between one line (28) and two (56). The
 * description then gives up its second line: padding 18, title 56, gap 6 and two lines of 22 would
 * take up all 124 of the row.
 */
const titleLine = size(28)
/**
 * For parts that only show something: touches pass to the press layer beneath. Containers around
 * the replay button use `box-none` instead, because `none` would make the button dead as well.
 */
const still = { pointerEvents: 'none' } as const
/**
 * Every text block has a border, transparent unless `underlined` colours it, so rows without a
 * line keep the same layout. Those are each fifth row: index 4 gives (4 + 1) % 5 = 0, as does
 * index 9.
 */
const styles = StyleSheet.create({
  still,
  row: { width: '100%', height: size(124), justifyContent: 'center' },
  content: { flexDirection: 'row', alignItems: 'center', pointerEvents: 'box-none' },
  pressed: { opacity: theme.opacity_active },
  trial: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: size(36),
    height: size(16),
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomLeftRadius: size(8),
    backgroundColor: '#FFA51D',
  },
  trialText: { color: theme.text_color_inverse, fontSize: size(11) },
  text: {
    flex: 1,
    height: size(124),
    marginLeft: size(16),
    paddingTop: size(18),
    gap: size(6),
    borderBottomWidth: theme.border_width_sm,
    borderColor: 'transparent',
    pointerEvents: 'box-none',
  },
  underlined: { borderColor: theme.divider_color },
  header: {
    minHeight: size(32),
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(12),
    pointerEvents: 'box-none',
  },
  heading: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: size(8), ...still },
  title: { flexShrink: 1, color: theme.text_color_strong, fontSize: theme.font_size_xxl, lineHeight: titleLine },
  chineseTitle: { fontSize: size(21) },
  description: { color: theme.text_color_normal, fontSize: theme.font_size_md, lineHeight: size(22) },
  playback: { width: size(18), height: size(18), marginRight: size(4) },
})
