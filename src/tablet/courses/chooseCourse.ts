import type { CourseSeriesId } from '@/core/constants/courses'
import type { Course } from '@/core/models/courseModel'
import type { UserCourse } from '@/core/models/userCourseListModel'

/** What a course page shows: a course of the learner's, or one that the school offers. */
export type ShownCourse = UserCourse | Course

/** What the learner has, and what the school offers. */
export type CourseLists = { own: UserCourse[]; offered: Course[] }

/** The course of a series with which a learner's page opens. */
export const chooseCourse = (
  { own, offered }: CourseLists,
  seriesId: CourseSeriesId,
  preferredId?: number,
): ShownCourse | undefined => {
  const published = own.filter((course) => course.published && course.seriesId === seriesId)
  const catalogue = offered.filter((course) => course.seriesId === seriesId)
  return (
    published.find(({ id }) => id === preferredId) ??
    published.findLast(({ active }) => active) ??
    published.at(-1) ??
    // The school may open a level's course a moment after the level has been found.
    catalogue.find(({ id }) => id === preferredId) ??
    catalogue[0]
  )
}
