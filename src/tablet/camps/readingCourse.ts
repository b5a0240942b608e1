import { sortBy } from 'es-toolkit'
import { CourseSeriesId } from '@/core/constants/courses'
import { AppId } from '@/core/constants/subjects'
import { courseListModel } from '@/core/models/courseListModel'
import type { Course } from '@/core/models/courseModel'
import { userModel } from '@/core/models/userModel'

/** The learner's level in the reading camp; 0 before it has been found. */
export const getReadingLevel = () => userModel.get().userApps?.[AppId.Reading]?.level ?? 0
export const useReadingLevel = () => userModel.use(getReadingLevel)

/** The reading course of a level; the first one for whoever has none of their own. */
export const findReadingCourse = (courses: Course[], level?: number) => {
  const reading = sortBy(
    courses.filter(({ seriesId }) => seriesId === CourseSeriesId.Reading),
    ['level'],
  )
  return reading.find((course) => course.level === level) ?? reading[0]
}

/** The course of the learner's own level, to which today's classes belong. */
export const useOwnReadingCourse = () => findReadingCourse(courseListModel.useCourses(), useReadingLevel())
