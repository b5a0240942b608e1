import { CourseSeriesId } from '../../src/core/constants/courses'
import { isFinishedLesson, LessonStatus } from '../../src/core/constants/lessons'
import type { LessonProgress } from '../../src/core/models/userLessonModel'
import { learn } from '../demo/courseBuilder'
import { type Lesson, rooms } from '../demo/lessons'
import type { Appointment, Learner, Schedule } from './records'
import type { School } from './school'

// Classes that learners have booked.

/** Whoever practises the piano is alone with the teacher. */
export const chooseRoom = ({ course }: Lesson) => (course.seriesId === CourseSeriesId.Piano ? rooms.oneToOne : rooms.four)

export const overlaps = (a: Pick<Schedule, 'beginAt' | 'endAt'>, b: typeof a) => a.beginAt < b.endAt && b.beginAt < a.endAt

export const findProgress = ({ courses }: Learner, { course, lesson }: Schedule) =>
  courses.find((own) => own.course.id === course.id)?.lessons.find(({ lessonId }) => lessonId === lesson.id)

/** How the learner's course shows what has become of a lesson. What is learned stays so, whatever is booked or missed. */
export const markLesson = (learner: Learner, schedule: Schedule, status: LessonStatus, facts: Partial<LessonProgress> = {}) => {
  const known = findProgress(learner, schedule)
  const { course, lesson } = schedule
  if (!known) learner.courses.find((own) => own.course.id === course.id)?.lessons.push(learn(lesson.id, status, facts))
  else if (isFinishedLesson(status) || !isFinishedLesson(known.status)) Object.assign(known, { status, ...facts })
}

export const bookClass = ({ newId }: School, learner: Learner, schedule: Schedule, facts: Partial<Appointment> = {}) => {
  const id = newId()
  learner.appointments.push({ id, status: 1, schedule, ...facts })
  markLesson(learner, schedule, LessonStatus.Booked)
  return id
}
