import { isFinishedLesson } from '@/core/constants/lessons'
import type { IncomingAppointment } from '@/core/models/appointmentModel'
import type { Course, LessonSummary } from '@/core/models/courseModel'
import type { LessonProgress } from '@/core/models/userLessonModel'

export type LessonToBook = LessonSummary & { chapterId: number }
type Booked = Pick<IncomingAppointment, 'lesson'>

const isFinished = ({ id, published }: LessonSummary, progress: LessonProgress[]) =>
  published && isFinishedLesson(progress.find(({ lessonId }) => lessonId === id)?.status)

/** Neither finished nor booked. What the school calls booked counts only with its class. */
const isOpen = (lesson: LessonSummary, progress: LessonProgress[], appointments: Booked[]) =>
  lesson.published && !isFinished(lesson, progress) && !appointments.some((booked) => booked.lesson.id === lesson.id)

/** The unit that the learner is in: the first with an open lesson, else the last in which one is finished; -1 where none is. */
export const getActiveUnitIndex = (
  course?: Pick<Course, 'chapters'>,
  progress: LessonProgress[] = [],
  appointments: Booked[] = [],
) => {
  const units = course?.chapters ?? []
  const next = units.findIndex(({ lessons }) => lessons.some((lesson) => isOpen(lesson, progress, appointments)))
  return next < 0 ? units.findLastIndex(({ lessons }) => lessons.some((lesson) => isFinished(lesson, progress))) : next
}

/** The next open lesson: of the unit that the learner is in, or of another one. */
export const getCanAppointmentLesson = (
  course?: Pick<Course, 'chapters'>,
  progress: LessonProgress[] = [],
  appointments: Booked[] = [],
  unitIndex = getActiveUnitIndex(course, progress, appointments),
): LessonToBook | undefined => {
  const unit = course?.chapters[unitIndex]
  const lesson = unit?.lessons.find((other) => isOpen(other, progress, appointments))
  return unit && lesson && { ...lesson, chapterId: unit.id }
}
