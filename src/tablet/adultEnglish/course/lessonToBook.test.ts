import { LessonStatus } from '@/core/constants/lessons'
import type { IncomingAppointment } from '@/core/models/appointmentModel'
import type { Course } from '@/core/models/courseModel'
import type { LessonProgress } from '@/core/models/userLessonModel'
import { getActiveUnitIndex, getCanAppointmentLesson } from './lessonToBook'

const { Done, Skipped, Booked } = LessonStatus
const course = {
  chapters: [
    { id: 10, lessons: [{ id: 1, published: true }, { id: 2 }] },
    { id: 20, lessons: [{ id: 3, published: true }] },
  ],
} as Course

test.each([
  ['somebody who begins', [], [], 0, [10, 1]],
  ['a unit that is done but for a lesson that is not out yet', [Done], [], 1, [20, 3]],
  ['a lesson that is called booked, without its class', [Booked], [], 0, [10, 1]],
  ['a lesson with its class', [], [1], 1, [20, 3]],
  ['all skipped', [Skipped, undefined, Skipped], [], 1, [undefined, undefined]],
  ['all booked', [], [1, 3], -1, [undefined, undefined]],
])('the next lesson of %s', (_, statuses, booked, unit, [chapterId, id]) => {
  const progress = statuses.map((status, index) => ({ lessonId: index + 1, status })) as LessonProgress[]
  const appointments = booked.map((lessonId) => ({ lesson: { id: lessonId } })) as IncomingAppointment[]
  expect(getActiveUnitIndex(course, progress, appointments)).toBe(unit)
  const lesson = getCanAppointmentLesson(course, progress, appointments)
  expect([lesson?.chapterId, lesson?.id]).toEqual([chapterId, id])
})
