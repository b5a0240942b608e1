import { orderBy } from 'es-toolkit'
import type { CourseChapter, LessonSummary } from '@/core/models/courseModel'
import type { ActivityCourse } from './activityModel'

type Offer = Pick<ActivityCourse, 'courseId' | 'beginAt'>
type Booked = { course: { id: number } }

/** The newest course that the learner has a class of, else the newest of all. */
export const chooseActivityCourse = <T extends Offer>(offers: T[], appointments: Booked[]) => {
  const newest = orderBy(offers, ['beginAt'], ['desc'])
  return newest.find(({ courseId }) => appointments.some(({ course }) => course.id === courseId)) ?? newest[0]
}

export type ActivityLesson = { lesson: LessonSummary; chapter: CourseChapter /** From 1. */; unitIndex: number }

/** The published lessons with their units. A unit without any keeps its number. */
export const listActivityLessons = (chapters: CourseChapter[]): ActivityLesson[] =>
  chapters.flatMap((chapter, index) =>
    chapter.lessons.filter(({ published }) => published).map((lesson) => ({ lesson, chapter, unitIndex: index + 1 })),
  )
