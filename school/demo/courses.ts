import type { Profile } from '../core/records'
import { englishCourses } from './englishCourses'
import { otherCourses } from './otherCourses'
import { subjects } from './subjects'

// The courses that the school offers.

export const courses = [...englishCourses, ...otherCourses, ...subjects.flatMap((subject) => subject.courses ?? [])]

/** What somebody can choose from: grown-ups have courses of their own, which bear the same numbers. */
export const listOffers = ({ appVersion }: Pick<Profile, 'appVersion'>) =>
  courses.filter(({ isForAdults = false }) => isForAdults === !appVersion)
