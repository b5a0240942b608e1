import { isFinishedLesson, LessonStatus } from '@/core/constants/lessons'
import type { LessonProgress } from '@/core/models/userLessonModel'

type Progress = Partial<Pick<LessonProgress, 'status' | 'preTestSummary' | 'testSummary'>>

/** What a lesson's card shows of its three steps: the test before the class, the class, and the test after it. */
export const getLessonState = ({ status, preTestSummary, testSummary }: Progress, isEnabled: boolean, isActive: boolean) => {
  const isPreTestDone = !!(preTestSummary?.video && preTestSummary.word && preTestSummary.speaking)
  const isTestDone = !!(testSummary?.vocabulary && testSummary.reading)
  const isLearned = isFinishedLesson(status)
  const isStudied = isLearned || status === LessonStatus.Reset

  /** The one step that is next, where the learner goes on with this lesson. */
  const getNextStep = () => {
    if (!isEnabled || !isActive) return
    if (status === LessonStatus.Booked) return 'lesson'
    if (isLearned && !isTestDone) return 'test'
    return isPreTestDone ? undefined : 'preTest'
  }
  return {
    isStudied,
    next: getNextStep(),
    preTestStars: countStars(isPreTestDone, preTestSummary?.overall),
    testStars: countStars(isTestDone, testSummary?.overall),
  }
}

const countStars = (isDone: boolean, overall = 0) => (isDone && overall ? (overall > 66 ? 3 : overall > 33 ? 2 : 1) : 0)
