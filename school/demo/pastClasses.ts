import type { Course } from '../../src/core/models/courseModel'
import { toTime } from '../core/clock'
import type { PastClass, Schedule } from '../core/records'
import { findLesson, planClass } from './lessons'

/** What is kept of a class when it is over. */
export const recallClass = (id: number, schedule: Schedule, facts: Partial<PastClass> = {}): PastClass => {
  const { lesson, course, roomTypeV2, lessonDetail, teacher } = schedule
  return {
    ...schedule,
    id,
    isAbsent: false,
    teacherId: teacher.id,
    worksReviewStatus: null,
    lesson: { ...lesson, review: lessonDetail.review, bonusScene: [], bonusSceneSD: [] },
    roomTypeV2: { ...roomTypeV2, maxStudentCount: 4 },
    course: { level: 0, ...course },
    review: null,
    progress: null,
    ...facts,
  }
}

/** Where a lesson was held. */
export const toPastRoom = (lessonId: number) => 820_100 + lessonId

/** One evening class a week, the last one six days ago. */
export const recallClasses = (now: number, from: Course, lessonIds: number[]): PastClass[] =>
  lessonIds.map((lessonId, index) => {
    const plan = { id: 90_000 + lessonId, roomId: toPastRoom(lessonId), beginAt: toTime(now, -6 - 7 * index, 19) }
    return recallClass(plan.id, planClass(findLesson([from], lessonId), plan))
  })
