import { keyBy } from 'es-toolkit'
import { CourseSeriesId } from '@/core/constants/courses'
import { isFinishedLesson } from '@/core/constants/lessons'
import type { Course, LessonGroup, LessonSummary } from '@/core/models/courseModel'
import type { LessonProgress } from '@/core/models/userLessonModel'
import { reformChapters } from '@/core/utils'
import { getShownStatus } from '../components/courseList/lessonRow'
import { findNextLesson, findUnit } from '../courses/nextLesson'

/** Stands behind the last lesson of its chapter, and is done with it. */
export type UnitTest = LessonSummary & { chapterId: number }
export const isUnitTest = (entry: LessonSummary): entry is UnitTest => 'chapterId' in entry

/** Ten to a tab, so that a chapter of nine lessons fills one with its test. */
export const cutMathCourse = ({ chapters }: Pick<Course, 'chapters'>) => {
  const entries = chapters.flatMap(({ id, lessons }): (LessonSummary | UnitTest)[] => {
    const published = lessons.filter((lesson) => lesson.published)
    const last = published.at(-1)
    return last ? [...published, { ...last, chapterId: id }] : []
  })
  return reformChapters(entries, 10, true)
}

const isPractised = ({ review }: LessonSummary, { testProgress }: LessonProgress) => review && testProgress >= 100

/** A lesson that repeats its chapter is done with its test, not with its class. */
export const isMathLessonDone = (lesson: LessonSummary, progress?: LessonProgress) =>
  !!progress && (lesson.review ? isPractised(lesson, progress) : isFinishedLesson(progress.status))

/** Lessons are learned in the order of the course, which is not that of their ids. */
export const findOpeningMathUnit = (units: LessonGroup[], progress: LessonProgress[], { chapters }: Pick<Course, 'chapters'>) => {
  const known = keyBy(progress, ({ lessonId }) => lessonId)
  const inOrder = chapters.flatMap(({ lessons }) =>
    lessons.flatMap((lesson) => {
      const own = known[lesson.id]
      const status = own && getShownStatus(own.status, isPractised(lesson, own), CourseSeriesId.MathK12)
      return status ? [{ lessonId: lesson.id, status }] : []
    }),
  )
  return Math.max(0, findUnit(units, findNextLesson(inOrder)?.lessonId))
}
