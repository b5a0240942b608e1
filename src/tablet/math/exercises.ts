import { IS_DEV } from '@/core/config'
import { ExerciseType, PublishMode } from '@/core/constants/classroom'
import { TestType } from '@/core/constants/tests'
import { testModel } from '@/core/models/testModel'
import { userCourseListModel } from '@/core/models/userCourseListModel'
import { userLessonModel } from '@/core/models/userLessonModel'
import { i18n } from '@/i18n'
import { enterExercise, testLoader } from '../classroom'
import { Toast } from '../components/toast'
import { type ExerciseKind, showExerciseResult } from './ExerciseResult'

// The exercises in math run in the classroom engine, which also explains the answers. Whoever has left the page in the
// meantime is not called back.

/** Begins the test of a chapter, or shows how it went. Rejects where there is nothing to open. */
export const openUnitTest = async (chapter: { courseId: number; chapterId: number }, isStillHere: () => boolean) => {
  const publishMode = IS_DEV ? PublishMode.Internal : PublishMode.Release
  const redo = () => enterExercise({ ...chapter, exerciseType: ExerciseType.Unit, publishMode })
  const openAnswers = () => enterExercise({ ...chapter, exerciseType: ExerciseType.UnitResult, publishMode })
  const { testProgress, testSummary } = (await testModel.getChapterTestSummary(chapter.courseId, chapter.chapterId)).response
  if (!isStillHere()) return
  if (testProgress === 100) return showExerciseResult({ type: TestType.Unit, summary: testSummary, redo, openAnswers })
  await testLoader.show(chapter.chapterId, false, true)
  if (isStillHere()) redo()
}

type LessonExercise = { courseId: number; lessonId: number; type: ExerciseKind }
/** Begins an exercise of a lesson, or shows how it went. Rejects where there is nothing to open. */
export const openLessonExercise = async ({ type, ...lesson }: LessonExercise, isStillHere: () => boolean) => {
  const isPreview = type === TestType.Preview
  await testLoader.show(lesson.lessonId, isPreview)
  if (!isStillHere()) return
  const isStudied = userCourseListModel.get().some(({ id, enabled }) => id === lesson.courseId && enabled)
  if (!isStudied) return Toast.show(i18n.t('majorCourse:upgradeNotStudy'))

  const [exercise, result] = isPreview
    ? [ExerciseType.Preview, ExerciseType.PreResult]
    : [ExerciseType.Review, ExerciseType.ReviewResult]
  const redo = () => enterExercise({ ...lesson, exerciseType: exercise })
  const openAnswers = () => enterExercise({ ...lesson, exerciseType: result })
  const { preTestProgress, preTestSummary, testProgress, testSummary } = userLessonModel.get()[lesson.lessonId] ?? {}
  if ((isPreview ? preTestProgress : testProgress) !== 100) return redo()
  showExerciseResult({ type, summary: isPreview ? preTestSummary : testSummary, redo, openAnswers })
}
