import { useNavigation } from '@react-navigation/native'
import { useEffect } from 'react'
import type { CourseSeriesId } from '@/core/constants/courses'
import { isFinishedLesson } from '@/core/constants/lessons'
import { TestType } from '@/core/constants/tests'
import { resultModel } from '@/core/models/resultModel'
import { userLessonModel } from '@/core/models/userLessonModel'
import { countryIsTrOrOthers, i18n } from '@/i18n'
import { useNewest } from '@/platform/useNewest'
import { showOverlay } from '../components/overlay'
import { TestResult } from '../components/testResult'
import { Toast } from '../components/toast'
import type { Navigation } from '../routes'

// Every lesson has a test before the class and one after it; where the lesson repeats a unit, they are about the unit.

export const getLessonTests = (isReview: boolean): [before: TestType, after: TestType] =>
  isReview ? [TestType.UnitReview, TestType.Unit] : [TestType.Preview, TestType.Normal]

type LessonTest = {
  courseId: number
  lessonId: number
  testType: TestType
  seriesId?: CourseSeriesId
  pageColor?: string
  /** Takes the place of the result's own title. */
  pageTitle?: string
}

/** How a finished test went. */
export const findTestResult = (lessonId: number, testType: TestType) => {
  const progress = userLessonModel.get()[lessonId]
  if (!progress) return
  const { testProgress, testSummary, preTestProgress, preTestSummary, reviewTestProgress, reviewTestSummary } = progress
  if (testType === TestType.Normal || testType === TestType.Unit) return testProgress >= 100 ? testSummary : undefined
  return reviewTestProgress >= 100 || preTestProgress >= 100 ? (reviewTestSummary ?? preTestSummary) : undefined
}

/** Shows the result of a test. False where there is none yet. */
const showResult = (test: LessonTest, navigation: Pick<Navigation, 'navigate'>) => {
  const { courseId, lessonId, testType, seriesId, pageColor } = test
  const summary = findTestResult(lessonId, testType)
  if (!summary) return false
  if (testType === TestType.Unit) {
    navigation.navigate('UnitTestResultPage', { courseId, lessonId, seriesId })
    return true
  }
  // Only the practice after a lesson keeps the lesson's colour when it is done again.
  const color = testType === TestType.Normal ? pageColor : undefined
  const result = showOverlay(
    <TestResult {...test} pageColor={color} summary={summary} navigation={navigation} onHide={() => result.destroy()} />,
  )
  return true
}

/** Back from a practice that was just finished, its result shows: once, and only where its lesson does. */
export const useResultOnReturn = (lessonId: number, toTest: (testType: TestType) => LessonTest) => {
  const navigation = useNavigation()
  const newest = useNewest(toTest)
  useEffect(() => {
    // A test that was opened from elsewhere has shown its result there.
    resultModel.resetTestResult()
    return navigation.addListener('focus', () => {
      const finished = resultModel.get()
      resultModel.resetTestResult()
      if (finished?.lessonId === lessonId) showResult(newest.current(finished.testType), navigation)
    })
  }, [navigation, lessonId])
}

/** What a lesson's test button does: a finished test shows its result, any other begins or says why it can't. */
export const openLessonTest = (test: LessonTest & { isOpen?: boolean }, navigation: Pick<Navigation, 'navigate'>) => {
  const { isOpen = true, pageTitle: _, ...params } = test
  if (showResult(test, navigation)) return
  if (!isOpen) return Toast.show(i18n.t('majorCourse:upgradeNotStudy'))
  // Elsewhere a unit is tested once its last lesson is over.
  const isTooEarly = !countryIsTrOrOthers() && !isFinishedLesson(userLessonModel.get()[test.lessonId]?.status)
  if (test.testType === TestType.Unit && isTooEarly) return Toast.show(i18n.t('lesson:unitTestDisabledTips'))
  navigation.navigate('TestPage', params)
}
