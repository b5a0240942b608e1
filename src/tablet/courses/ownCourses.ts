import type { CourseSeriesId } from '@/core/constants/courses'
import type { UserCourse } from '@/core/models/userCourseListModel'
import { getLevels } from './levelList/levels'

type OwnCourse = Pick<UserCourse, 'seriesId' | 'level' | 'active' | 'enabled'>

/** The course of a series that a learner is in: the highest one that is studied, else the highest one that is open. */
export const findOwnCourse = <T extends OwnCourse>(courses: T[], seriesId?: CourseSeriesId) => {
  const own = getLevels(courses, seriesId)
  return own.findLast(({ active }) => active) ?? own.findLast(({ enabled }) => enabled)
}

/** The courses of a series that learners can see, by level. */
export const getPublishedCourses = (courses: UserCourse[], seriesId?: CourseSeriesId) =>
  getLevels(courses, seriesId).filter(({ published }) => published)

/** Where the learner goes on in a series, among what can be seen of it. */
export const getCurrentCourse = (courses: UserCourse[], seriesId?: CourseSeriesId) =>
  findOwnCourse(getPublishedCourses(courses, seriesId), seriesId)
