import { sortBy } from 'es-toolkit'
import type { CourseSeriesId } from '@/core/constants/courses'
import type { Course } from '@/core/models/courseModel'

/** The courses of a series, by level. */
export const getLevels = <T extends Pick<Course, 'seriesId' | 'level'>>(courses: T[], seriesId?: CourseSeriesId) =>
  sortBy(
    courses.filter((course) => course.seriesId === seriesId),
    ['level'],
  )

/** Where the level list opens: at the course that is asked for, else at the learner's level, else at the first one. */
export const findOpeningLevel = (levels: Pick<Course, 'id' | 'level'>[], courseId?: number, level?: number) => {
  const asked = levels.findIndex(({ id }) => id === courseId)
  return asked >= 0
    ? asked
    : Math.max(
        0,
        levels.findIndex((course) => course.level === level),
      )
}
