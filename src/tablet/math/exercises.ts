import { IS_DEV } from '@/core/config'
import { CocosBackgroundColor, CocosScene, ExerciseType, PublishMode } from '@/core/constants/classroom'
import { AppId, findCocosProd } from '@/core/constants/subjects'
import { testModel } from '@/core/models/testModel'
import { type ClassroomOptions, enterClassroom, testLoader } from '../classroom'
import { showExerciseResult } from './ExerciseResult'

// The exercises in math run in the classroom engine, which also explains the answers.

const cocosProd = findCocosProd(AppId.Math)

type Exercise = Pick<ClassroomOptions, 'exerciseType' | 'courseId' | 'lessonId' | 'chapterId' | 'publishMode'>
export const enterExercise = (exercise: Exercise) =>
  enterClassroom({
    ...exercise,
    cocosProd,
    cocosBgColor: CocosBackgroundColor[cocosProd],
    cocosScene: CocosScene.Exercise,
  })

type Chapter = { courseId: number; chapterId: number }
/** Begins the test of a chapter, or shows how it went. Rejects where it cannot be opened; a learner who has left is not called back. */
export const openUnitTest = async (chapter: Chapter, isStillHere: () => boolean) => {
  const publishMode = IS_DEV ? PublishMode.Internal : PublishMode.Release
  const enter = (exerciseType: ExerciseType) => enterExercise({ ...chapter, exerciseType, publishMode })
  const { testProgress, testSummary } = (await testModel.getChapterTestSummary(chapter.courseId, chapter.chapterId)).response
  if (!isStillHere()) return
  if (testProgress === 100) {
    return showExerciseResult({
      title: 'lesson:unitTest',
      redoTitle: 'lesson:redoExerciseBtnText',
      summary: testSummary,
      redo: () => enter(ExerciseType.Unit),
      openAnswers: () => enter(ExerciseType.UnitResult),
    })
  }
  await testLoader.show(chapter.chapterId, false, true)
  if (isStillHere()) enter(ExerciseType.Unit)
}
