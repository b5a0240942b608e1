import { CourseSeriesId } from '@/core/constants/courses'
import type { Course } from '@/core/models/courseModel'
import type { UserCourse } from '@/core/models/userCourseListModel'
import type { UserProfile } from '@/core/models/userModel'
import { countryIsMn, countryIsOthers, countryIsTr } from '@/i18n'
import { getLevels } from '../../courses/levelList/levels'

const { Phonics, NationalPhonics } = CourseSeriesId

type Owned = Pick<UserCourse, 'seriesId' | 'enabled' | 'finishedLessons'>

/** Whether phonics is open to a learner. In most countries only once the learner has a level in it, or has begun. */
export const hasPhonics = (courses: Owned[], { phonicsLevel }: Partial<UserProfile>) => {
  const isOpenToAll = countryIsTr() || countryIsOthers() || countryIsMn()
  return courses.some(
    ({ seriesId, enabled, finishedLessons }) =>
      (seriesId === Phonics || seriesId === NationalPhonics) && enabled && (isOpenToAll || !!phonicsLevel || !!finishedLessons),
  )
}

/** The third level is taught elsewhere. */
const hiddenLevel = 3
export const getPhonicsCourses = (courses: Course[]) =>
  getLevels(courses, Phonics).filter(({ level, published }) => level !== hiddenLevel && published)
