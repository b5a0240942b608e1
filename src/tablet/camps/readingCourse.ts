import { sortBy } from 'es-toolkit'
import { CourseSeriesId } from '@/core/constants/courses'
import type { Course } from '@/core/models/courseModel'

/** The reading course of a level; the first one for whoever has none of their own. */
export const findReadingCourse = (courses: Course[], level?: number) => {
  const reading = sortBy(
    courses.filter(({ seriesId }) => seriesId === CourseSeriesId.Reading),
    ['level'],
  )
  return reading.find((course) => course.level === level) ?? reading[0]
}
