import { sortBy } from 'es-toolkit'
import type { CourseSeriesId } from '@/core/constants/courses'
import type { UserCourse } from '@/core/models/userCourseListModel'

/** The courses of a series that learners can see, by level. */
export const getPublishedCourses = (courses: UserCourse[], seriesId?: CourseSeriesId) =>
  sortBy(
    courses.filter((course) => course.published && course.seriesId === seriesId),
    ['level'],
  )

/** The course of a series that the learner studies now, else the highest one that is open to them. */
export const getCurrentCourse = (courses: UserCourse[], seriesId?: CourseSeriesId) => {
  const published = getPublishedCourses(courses, seriesId)
  return published.findLast(({ active }) => active) ?? published.findLast(({ enabled }) => enabled)
}
