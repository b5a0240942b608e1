import { IS_DEV } from '@/core/config'
import { CocosBackgroundColor, CocosScene, ExerciseType, PublishMode } from '@/core/constants/classroom'
import { AppId, findCocosProd } from '@/core/constants/subjects'
import { TestType } from '@/core/constants/tests'
import { testModel } from '@/core/models/testModel'
import { userCourseListModel } from '@/core/models/userCourseListModel'
import { userLessonModel } from '@/core/models/userLessonModel'
import { i18n } from '@/i18n'
import { type ClassroomOptions, enterClassroom, testLoader } from '../classroom'
import { Toast } from '../components/toast'
import { type ExerciseKind, showExerciseResult } from './ExerciseResult'

// The exercises in math run in the classroom engine, which also explains the answers. Whoever has left the page in the
// meantime is not called back.

const cocosProd = findCocosProd(AppId.Math)

type Exercise = Pick<ClassroomOptions, 'exerciseType' | 'courseId' | 'lessonId' | 'chapterId' | 'publishMode'>
const enter = (exercise: Exercise) =>
  enterClassroom({
    ...exercise,
    cocosProd,
    cocosBgColor: CocosBackgroundColor[cocosProd],
    cocosScene: CocosScene.Exercise,
  })

/** Begins the test of a chapter, or shows how it went. Rejects where there is nothing to open. */
export const openUnitTest = async (chapter: { courseId: number; chapterId: number }, isStillHere: () => boolean) => {
  const publishMode = IS_DEV ? PublishMode.Internal : PublishMode.Release
  const redo = () => enter({ ...chapter, exerciseType: ExerciseType.Unit, publishMode })
  const openAnswers = () => enter({ ...chapter, exerciseType: ExerciseType.UnitResult, publishMode })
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
  const redo = () => enter({ ...lesson, exerciseType: exercise })
  const openAnswers = () => enter({ ...lesson, exerciseType: result })
  const { preTestProgress, preTestSummary, testProgress, testSummary } = userLessonModel.get()[lesson.lessonId] ?? {}
  if ((isPreview ? preTestProgress : testProgress) !== 100) return redo()
  showExerciseResult({ type, summary: isPreview ? preTestSummary : testSummary, redo, openAnswers })
}
