import { IS_DEV } from '@/core/config'
import { ExerciseType, PublishMode } from '@/core/constants/classroom'
import { TestType } from '@/core/constants/tests'
import { testModel } from '@/core/models/testModel'
import { userCourseListModel } from '@/core/models/userCourseListModel'
import { userLessonModel } from '@/core/models/userLessonModel'
import { i18n } from '@/i18n'
import { enterExercise, testLoader } from '../classroom'
import { Toast } from '../components/toast'
import { type ExerciseKind, TestResultPopup } from './TestResultPopup'

// The exercises in math run in the classroom engine, which also explains the answers. Whoever has left the page in the
// meantime is not called back.

/** Begins the test of a chapter, or shows how it went. Rejects where there is nothing to open. */
export const openUnitTest = async (chapter: { courseId: number; chapterId: number }, isStillHere: () => boolean) => {
  const publishMode = IS_DEV ? PublishMode.Internal : PublishMode.Release
  const goTo = (exerciseType: ExerciseType) => () => enterExercise({ ...chapter, exerciseType, publishMode })
  const [goToTest, goToResult] = [goTo(ExerciseType.Unit), goTo(ExerciseType.UnitResult)]

  const { response } = await testModel.getChapterTestSummary(chapter.courseId, chapter.chapterId)
  if (!isStillHere()) return
  if (response.testProgress === 100) {
    return TestResultPopup.show({ type: TestType.Unit, userLesson: response, goToTest, goToResult })
  }
  await testLoader.show(chapter.chapterId, false, true)
  if (isStillHere()) goToTest()
}

type LessonExercise = { courseId: number; lessonId: number; type: ExerciseKind }
/** Begins an exercise of a lesson, or shows how it went. Rejects where there is nothing to open. */
export const openLessonExercise = async ({ type, courseId, lessonId }: LessonExercise, isStillHere: () => boolean) => {
  const isPreview = type === TestType.Preview
  await testLoader.show(lessonId, isPreview)
  if (!isStillHere()) return
  const isStudied = userCourseListModel.get().some(({ id, enabled }) => id === courseId && enabled)
  if (!isStudied) return Toast.show(i18n.t('majorCourse:upgradeNotStudy'))

  const goTo = (exerciseType: ExerciseType) => () => enterExercise({ lessonId, exerciseType })
  const [goToTest, goToResult] = isPreview
    ? [goTo(ExerciseType.Preview), goTo(ExerciseType.PreResult)]
    : [goTo(ExerciseType.Review), goTo(ExerciseType.ReviewResult)]
  const userLesson = userLessonModel.get()[lessonId]
  const progress = isPreview ? userLesson?.preTestProgress : userLesson?.testProgress
  if (!userLesson || progress !== 100) return goToTest()
  TestResultPopup.show({ type, userLesson, goToTest, goToResult })
}
