import { CourseSeriesId } from '../../src/core/constants/courses'
import { AppId } from '../../src/core/constants/subjectIds'
import { ArtTaskId, MathK12TaskId, SpeculativeTaskId, SpeechTaskId, TaskId } from '../../src/core/constants/taskIds'
import type { Schedule } from '../core/records'
import { findAdultLesson } from './adultEnglish'
import { findLessonTests, findUnitReview } from './subjectTests'
import { setTasks, toCourse } from './tasks'

// What the school asks for around a class, and what it pays.

/** Those that ask for a test, before a lesson and after it. */
export const previews: number[] = [TaskId.Preview, MathK12TaskId.Preview]
export const practices: number[] = [TaskId.Practice, MathK12TaskId.Practice, SpeculativeTaskId.Practice, SpeechTaskId.Practice]
/** Those that ask the learner to come. */
export const attendances: number[] = [TaskId.HaveClassOnTime, ArtTaskId.HaveClassOnTime, MathK12TaskId.HaveClassOnTime]

type Paid = [taskId: number, coins: number]
type AroundClass = { before?: Paid[]; after: Paid[] }
const beforeEnglish: Paid[] = [
  [TaskId.HaveClassOnTime, 20],
  [TaskId.Preview, 10],
]
const paid: Partial<Record<AppId, AroundClass>> = {
  [AppId.English]: { before: beforeEnglish, after: [[TaskId.Practice, 20]] },
  [AppId.Art]: { before: [[ArtTaskId.HaveClassOnTime, 20]], after: [[ArtTaskId.Submit, 20]] },
  [AppId.Math]: {
    before: [
      [MathK12TaskId.HaveClassOnTime, 20],
      [MathK12TaskId.Preview, 10],
    ],
    after: [[MathK12TaskId.Practice, 20]],
  },
  [AppId.Speculative]: { after: [[SpeculativeTaskId.Practice, 20]] },
  [AppId.Speech]: {
    after: [
      [SpeechTaskId.Practice, 20],
      [SpeechTaskId.KeyPointReview, 10],
    ],
  },
}
/** A lesson that repeats its unit ends with an exam. */
const exam: AroundClass = { before: [...beforeEnglish, [TaskId.UniteReview, 20]], after: [[TaskId.UniteTest, 40]] }

const isThere = (lessonId: number, taskId: number) => {
  if (taskId === TaskId.UniteReview) return findUnitReview(lessonId).tests.length > 0
  if (!previews.includes(taskId) && !practices.includes(taskId)) return true
  const { tests, testv2 = [] } = findLessonTests(lessonId, previews.includes(taskId))
  return tests.length + testv2.length > 0
}

/** Grown-ups have no tasks. */
export const setClassTasks = (when: 'before' | 'after', schedule: Schedule) => {
  const { appId, course, lesson, lessonDetail, roomId, beginAt, endAt } = schedule
  if (findAdultLesson(lesson.id)) return []
  const asked = (appId === AppId.English && lessonDetail.review ? exam : paid[appId])?.[when] ?? []
  // Only a task leads into the starter course.
  const route = course.seriesId === CourseSeriesId.Enlighten ? { route: 'StarterCoursePage' } : {}
  const about = { ...toCourse(course), lessonId: lesson.id, lessonName: lesson.name, roomId, beginAt, endAt }
  return setTasks(
    endAt,
    appId,
    asked
      .filter(([taskId]) => isThere(lesson.id, taskId))
      .map(([taskId, coins]) => [taskId, coins, attendances.includes(taskId) ? about : { ...about, ...route }]),
  )
}
