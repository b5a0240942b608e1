import { isFinishedLesson } from '@/core/constants/lessons'
import type { IncomingAppointment } from '@/core/models/appointmentModel'
import type { Course, LessonSummary } from '@/core/models/courseModel'
import type { LessonProgress } from '@/core/models/userLessonModel'

export type LessonToBook = LessonSummary & { chapterId: number }
type Booked = Pick<IncomingAppointment, 'lesson'>

/** The next lesson that is neither finished nor booked. What the school calls booked counts only with its class. */
export const getCanAppointmentLesson = (
  course?: Pick<Course, 'chapters'>,
  progress: LessonProgress[] = [],
  appointments: Booked[] = [],
): LessonToBook | undefined => {
  const isOpen = ({ id, published }: LessonSummary) =>
    published &&
    !appointments.some(({ lesson }) => lesson.id === id) &&
    !isFinishedLesson(progress.find(({ lessonId }) => lessonId === id)?.status)
  for (const { id: chapterId, lessons } of course?.chapters ?? []) {
    const lesson = lessons.find(isOpen)
    if (lesson) return { ...lesson, chapterId }
  }
}
