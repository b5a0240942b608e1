import { useEffect, useRef, useState } from 'react'
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { useIsLoggedIn } from '@/core/account/useLogin'
import { AppId, findCocosProd } from '@/core/constants/subjects'
import { courseModel } from '@/core/models/courseModel'
import { type LessonInfo, lessonModel } from '@/core/models/lessonModel'
import { userCourseModel } from '@/core/models/userCourseModel'
import { userLessonModel } from '@/core/models/userLessonModel'
import { useAsyncLoad } from '@/core/useFetch'
import { getLessonName } from '@/core/utils'
import { useTexts } from '@/i18n'
import play from '@/static/adult-course/play.svg'
import playback from '@/static/adult-course/playback.svg'
import trialBadge from '@/static/adult-course/trial.svg'
import { enterPlaybackClassroom } from '../../classroom'
import { BasePage } from '../../components/page'
import { Picture } from '../../components/picture'
import { I18nText } from '../../components/text'
import { size, theme } from '../../components/theme'
import { Touchable } from '../../components/touchable'
import { useFreshProgress } from '../../courses/useFreshProgress'
import { TitleSection } from '../../home/timetableSection'
import { ContentSection } from './ContentSection'
import { PracticeSection } from './PracticeSection'
import { VocabularySection } from './VocabularySection'

const LessonTitleSection = ({ lesson }: { lesson: LessonInfo }) => (
  <View style={styles.head}>
    <View style={styles.line}>
      <I18nText isBold style={styles.name} accessibilityRole="header">
        {getLessonName(lesson.nameEn || lesson.name)}
      </I18nText>
      {lesson.trial && <Picture source={trialBadge} style={styles.trial} />}
    </View>
    <I18nText style={styles.description}>{lesson.description}</I18nText>
  </View>
)

/** The learner's own class, to watch again. */
const PlaybackSection = ({ courseId, lesson }: { courseId: number; lesson: LessonInfo }) => {
  const t = useTexts()
  const roomId = userCourseModel.use((courses) => courses[courseId]?.find(({ lessonId }) => lessonId === lesson.id)?.roomId)
  if (!roomId) return null
  const { seriesId, meta } = lesson.chapter?.course ?? {}
  const enter = () => enterPlaybackClassroom({ roomId, seriesId, cocosProd: meta?.cocosProd || findCocosProd(AppId.English) })
  return (
    <>
      <TitleSection title={t('common:playback')} />
      <Touchable givesWay style={styles.playback} accessibilityLabel={t('lesson:classPlayback')} onPress={enter}>
        <Picture source={playback} resizeMode="cover" style={StyleSheet.absoluteFill} />
        <Picture source={play} style={styles.play} />
      </Touchable>
    </>
  )
}

type LessonPaneProps = {
  courseId: number
  lessonId: number
  /** Hears which lesson goes on to show when another one did not come. */
  onStay?(lessonId: number): void
  style?: StyleProp<ViewStyle>
  contentContainerStyle?: StyleProp<ViewStyle>
}

/** All about one lesson. Another one takes its place as soon as it has come. */
export const LessonPane = ({ courseId, lessonId, onStay, style, contentContainerStyle }: LessonPaneProps) => {
  const isLoggedIn = useIsLoggedIn()
  const scroll = useRef<ScrollView>(null)
  const [shownId, setShownId] = useState(lessonId)
  const lesson = lessonModel.useLesson(shownId)
  const loadProgress = () => (isLoggedIn ? userLessonModel.getLesson(courseId, lessonId, false) : undefined)
  const load = useAsyncLoad([isLoggedIn], () =>
    Promise.all([lessonModel.getLesson(lessonId), courseModel.getCourse(courseId), loadProgress()]),
  )
  useFreshProgress(courseId, lessonId)
  // biome-ignore lint/correctness/useExhaustiveDependencies: only another lesson is loaded anew
  useEffect(() => {
    if (lessonId === shownId) return
    if (load.netError) {
      setShownId(lessonId)
      return load.onRetryFetch()
    }
    let isWanted = true
    loadProgress()
    lessonModel.getLesson(lessonId).then(
      () => {
        if (!isWanted) return
        setShownId(lessonId)
        scroll.current?.scrollTo({ y: 0, animated: false })
      },
      (error) => {
        console.log('no lesson, error=', error)
        if (isWanted) onStay?.(shownId)
      },
    )
    return () => {
      isWanted = false
    }
  }, [lessonId])

  return (
    <BasePage isAdultStyle isChildComponent backgroundProps={{ color: theme.fill_quiet }} load={load} style={style}>
      <ScrollView
        ref={scroll}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.content, contentContainerStyle]}
      >
        {lesson && (
          <>
            <LessonTitleSection lesson={lesson} />
            {isLoggedIn && <PracticeSection courseId={courseId} lesson={lesson} />}
            <PlaybackSection courseId={courseId} lesson={lesson} />
            <ContentSection lesson={lesson} />
            <VocabularySection lesson={lesson} />
          </>
        )}
      </ScrollView>
    </BasePage>
  )
}

const styles = StyleSheet.create({
  content: { gap: size(16), paddingTop: size(44), paddingHorizontal: size(40), paddingBottom: size(40) },
  head: { gap: size(8), marginBottom: size(8) },
  line: { flexDirection: 'row', alignItems: 'center', gap: size(10) },
  name: { flexShrink: 1, color: theme.text_color_strong, fontSize: size(26) },
  trial: { width: size(36), height: size(20) },
  description: { color: theme.text_color_normal, fontSize: theme.font_size_md, lineHeight: size(24) },
  playback: {
    width: size(312),
    height: size(140),
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: size(12),
    borderRadius: size(8),
  },
  play: { width: size(48), height: size(48) },
})
