import type { Course } from '../../src/core/models/courseModel'
import type { PastClass } from '../core/records'
import { findLesson, planClass, rooms } from './lessons'

/** At this hour, so many days from now. */
export const toTime = (now: number, days: number, hours: number) => {
  const time = new Date(now * 1000)
  time.setDate(time.getDate() + days)
  return time.setHours(hours, 0, 0, 0) / 1000
}

/** Where a lesson was held. */
export const toPastRoom = (lessonId: number) => 820_100 + lessonId

/** One evening class a week, the last one six days ago. */
export const recallClasses = (now: number, from: Course, lessonIds: number[]): PastClass[] =>
  lessonIds.map((lessonId, index) => {
    const review = from.chapters.some(({ lessons }) => lessons.some((lesson) => lesson.id === lessonId && lesson.review))
    const plan = { id: 90_000 + lessonId, roomId: toPastRoom(lessonId), beginAt: toTime(now, -6 - 7 * index, 19) }
    const { lesson, course, lessonDetail, teacher, ...booked } = planClass(findLesson([from], lessonId), plan)
    return {
      ...booked,
      isAbsent: false,
      teacherId: teacher.id,
      worksReviewStatus: null,
      lesson: { ...lesson, review, bonusScene: [], bonusSceneSD: [] },
      roomTypeV2: { ...rooms.four, maxStudentCount: 4 },
      course: { ...course, level: from.level },
      review: null,
      progress: null,
      teacher,
      lessonDetail: { ...lessonDetail, review },
    }
  })
