import { learnerLeft } from '../account/tokenModel'
import type { LessonStatus } from '../constants/lessons'
import type { TestCategoryType } from '../constants/tests'
import { $api } from '../http'
import { createModel } from '../model/createModel'

/** A test's scores from 0 to 100: one for each skill that it had, and one for the whole. */
export type TestSummary = Partial<Record<TestCategoryType, number>> & {
  overall?: number
  /** How much of the test is done. */
  progress?: number
  /** The lessons whose practice a test sends the learner back to. */
  testLessons?: { id: number; name: string }[]
  /** The test of a level only: the lessons to learn again, and words a minute in its two readings. */
  lessons?: { id: number; name: string }[]
  readingFluency?: number
  grammarFluency?: number
}

/** How far the learner is in a lesson. */
export type LessonProgress = {
  lessonId: number
  status: LessonStatus
  /** Where the learner had the lesson; 0 for nowhere. */
  roomId: number
  roomTypeId: number
  testProgress: number
  preTestProgress: number
  reviewTestProgress: number
  testSummary?: TestSummary
  preTestSummary?: TestSummary
  reviewTestSummary?: TestSummary
  /** Films by their numbers: how long they are and where they were left, in seconds. */
  videos?: { idx: number; isVideoWatched: boolean; videoTime?: number; watchTime?: number }[]
  /** Only when asked for. */
  homework?: unknown
}

type Lessons = Record<number, LessonProgress | undefined>

/** The learner's progress in single lessons, by the lesson's id. */
export const userLessonModel = createModel('userLesson', {} as Lessons)
  .requests({
    getLesson: (courseId: number, lessonId: number, useThrottle = true, withHomework = false) =>
      $api
        .get<LessonProgress>(`/s/progress/courses/${courseId}/lessons/${lessonId}`, {
          query: { withHomework: withHomework ? 1 : 0 },
          throttle: useThrottle ? 600_000 : 0,
        })
        .into((lessons: Lessons, lesson) => {
          lessons[lessonId] = lesson
        }),
  })
  .clearOn(learnerLeft)
