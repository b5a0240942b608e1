import { uniqBy } from 'es-toolkit'
import type { Profile } from '../core/records'
import { englishCourses } from './englishCourses'
import { otherCourses } from './otherCourses'
import { subjects } from './subjects'

// The courses that the school offers.

export const courses = [...englishCourses, ...otherCourses, ...subjects.flatMap((subject) => subject.courses ?? [])]

/** What somebody can choose from. Grown-ups have courses of their own, some of which bear the numbers of children's. */
export const listOffers = ({ appVersion }: Pick<Profile, 'appVersion'>) =>
  appVersion ? uniqBy(courses, ({ id }) => id) : courses.filter(({ isForAdults }) => isForAdults)
