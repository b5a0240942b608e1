/*
 * Shows one lesson, with its cover and test buttons on the left and its tabs on the right. Four
 * requests start together, and their common state goes to BasePage, while the content itself is
 * drawn from what the model hooks return, so it follows later changes in the models. Nothing but
 * the page frame appears until the lesson is there; the test buttons also wait for the learner's
 * progress, and the last tab for records.
 */
import { useNavigation } from '@react-navigation/native'
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { FIREBASE_SCREEN_LESSON_DETAIL } from '@/core/analytics'
import { isFinishedLesson } from '@/core/constants/lessons'
import { appointmentModel } from '@/core/models/appointmentModel'
import { type LessonInfo, lessonModel } from '@/core/models/lessonModel'
import { lessonRecordModel } from '@/core/models/lessonRecordModel'
import { userLessonModel } from '@/core/models/userLessonModel'
import { audioDownloadPlayer } from '@/core/sound/audioDownloadPlayer'
import { setReverseAudio } from '@/core/sound/play2d'
import { useFetch } from '@/core/useFetch'
import { isCn, useTexts } from '@/i18n'
import culture from '@/static/lesson-page/culture.svg'
import grammar from '@/static/lesson-page/grammar.svg'
import sentenceIcon from '@/static/lesson-page/tab_sentence.svg'
import storyIcon from '@/static/lesson-page/tab_story.svg'
import strengthenIcon from '@/static/lesson-page/tab_strengthen.svg'
import wordIcon from '@/static/lesson-page/tab_word.svg'
import { BasePage } from '../../components/page'
import { TabViews } from '../../components/tabViews'
import { size } from '../../components/theme'
import { useFreshProgress } from '../../courses/useFreshProgress'
import { usePageVisible } from '../usePageVisible'
import { CoverInfo } from './CoverInfo'
import { getPageColor, isPhonicsLesson } from './lessonLook'
import { SentenceTab } from './SentenceTab'
import { StoryTab } from './StoryTab'
import { StrengthenTab } from './StrengthenTab'
import { TestButtons } from './TestButtons'
import type { Tip } from './TipsLamp'
import { WordTab } from './WordTab'

/** Lessons are heard through the engine's other channel, which is on while their page is open. */
const useLessonSound = () => {
  // The listener below hangs on this page's own navigation object, so it hears when this page gets
  // the focus, not another one.
  const navigation = useNavigation()
  // Switched on at mount and again at each focus, because a page opened on top leaves this one
  // mounted and may have changed the channel meanwhile.
  useEffect(() => {
    setReverseAudio(true)
    const unsubscribe = navigation.addListener('focus', () => setReverseAudio(true))
    // The listener goes first, so that no later focus can switch the channel on again after the
    // page has been left. Then the channel is set back and the player released.
    return () => {
      unsubscribe()
      setReverseAudio(false)
      audioDownloadPlayer.release()
    }
  }, [navigation])
}

/**
 * Takes the text in the language of the app. A missing text becomes an empty string, so the filter
 * can treat both alike.
 */
const getTips = (lesson: LessonInfo) => {
  const tips: Tip[] = [
    { title: 'lesson:grammar', content: (isCn() ? lesson.grammar : lesson.grammarEn) ?? '', icon: grammar },
    { title: 'lesson:culture', content: (isCn() ? lesson.culture : lesson.cultureEn) ?? '', icon: culture },
  ]
  // Texts of nothing but white space are dropped as well, so the list may hold two tips, one or
  // none.
  return tips.filter(({ content }) => content.trim())
}

/**
 * With testLimit the tests open only if the course is enabled for the learner; without it they
 * open regardless. It is off by default.
 */
type EnglishLessonDetailPageProps = {
  lessonId: number
  courseId: number
  unitIndex?: number
  testLimit?: boolean
  isOneToOne?: boolean
}

/** One lesson in English: its words, sentences and story, its tests, and the way into its class. */
export default function EnglishLessonDetailPage({
  lessonId,
  courseId,
  unitIndex,
  testLimit = false,
  isOneToOne,
}: EnglishLessonDetailPageProps) {
  const t = useTexts()
  const [isVisible] = usePageVisible()
  useLessonSound()
  // Promise.all rejects as soon as one request does, so a single failure makes the whole load
  // fail.
  const load = useFetch(() =>
    Promise.all([
      lessonModel.getLesson(lessonId),
      userLessonModel.getLesson(courseId, lessonId),
      appointmentModel.getAppointment(true),
      lessonRecordModel.getLessonRecord(lessonId),
    ]),
  )
  useFreshProgress(courseId, lessonId)
  const lesson = lessonModel.useLesson(lessonId)
  // Undefined while there is no progress for this lesson; the test buttons are left out then.
  const progress = userLessonModel.use((lessons) => lessons[lessonId])
  // Reduced to a boolean, so the page depends on whether there are records and not on what is in
  // them. An empty list counts as none.
  const hasRecords = lessonRecordModel.use((lessons) => !!lessons[lessonId]?.length)

  // The lesson comes in as a parameter, so it is known to be defined in here, unlike the value of
  // the hook outside.
  const drawContent = (lesson: LessonInfo) => {
    const { review = false } = lesson
    const pageColor = getPageColor(lesson)
    // The order matters. SentenceTab shows its guide when the active index is 1, so sentences must
    // stay second, and the recorded classes must stay last, because a finished lesson opens at
    // pages.length - 1. With a story that is tab 3; in a review or phonics lesson, which has no
    // story, it is tab 2.
    const pages = [
      { title: t('lesson:vocabulary'), icon: wordIcon, page: <WordTab lesson={lesson} userLesson={progress} /> },
      { title: t('lesson:sentence'), icon: sentenceIcon, page: <SentenceTab lesson={lesson} /> },
      ...(review || isPhonicsLesson(lesson)
        ? []
        : [{ title: t('lesson:story'), icon: storyIcon, page: <StoryTab lesson={lesson} /> }]),
      ...(hasRecords
        ? [{ title: t('lesson:strengthen'), icon: strengthenIcon, page: <StrengthenTab lessonId={lessonId} /> }]
        : []),
    ]
    // Tab heads and pages are both mapped from the same list, which keeps their indexes in step
    // when a tab is left out.
    return (
      <View style={styles.content}>
        <CoverInfo lesson={lesson} unitIndex={unitIndex} isOneToOne={isOneToOne} tips={getTips(lesson)}>
          {progress && (
            <TestButtons courseId={courseId} lessonId={lessonId} isReview={review} pageColor={pageColor} testLimit={testLimit} />
          )}
        </CoverInfo>
        <View style={styles.tabs}>
          <TabViews
            tabs={pages.map(({ title, icon }, index) => ({ index, title, icon }))}
            defaultIndex={hasRecords && isFinishedLesson(progress?.status) ? pages.length - 1 : 0}
            tabBarDuration={0}
          >
            {pages.map(({ page }) => page)}
          </TabViews>
        </View>
      </View>
    )
  }
  // The background has a fixed colour until the lesson is known. An invisible page is only made
  // transparent, so it stays mounted and keeps its state.
  return (
    <BasePage
      backgroundProps={{ color: lesson ? getPageColor(lesson) : '#9BD5F3' }}
      navBarProps={{ onlyLeftButton: true }}
      load={load}
      firebaseScreen={FIREBASE_SCREEN_LESSON_DETAIL}
      style={!isVisible && styles.hidden}
    >
      {lesson && drawContent(lesson)}
    </BasePage>
  )
}

const styles = StyleSheet.create({
  hidden: { opacity: 0 },
  content: { flex: 1, flexDirection: 'row' },
  tabs: { flex: 1, paddingTop: size(36) },
})
