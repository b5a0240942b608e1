import { uniqBy } from 'es-toolkit'
import type { OwnCourse, Profile } from '../core/records'
import { findAdultLesson } from './adultEnglish'
import type { Offer } from './courseBuilder'
import { englishCourses } from './english/courses'
import { oneToOneL4 } from './english/oneToOne'
import { findLesson } from './lessons'
import { subjects } from './subjects'

// The courses that the school offers.

export const courses = [...englishCourses, oneToOneL4, ...subjects.flatMap((subject) => subject.courses ?? [])]

type Chooser = { profile: Pick<Profile, 'appVersion'>; courses: Pick<OwnCourse, 'course'>[] }
/**
 * What somebody can choose from. Grown-ups have courses of their own, some of which bear the numbers of children's: whoever
 * has one of a series sees all of that series as they do.
 */
export const listOffers = ({ profile, courses: owned }: Chooser) => {
  const isTheirs = ({ seriesId }: Offer) =>
    !profile.appVersion || owned.some(({ course }) => course.isForAdults && course.seriesId === seriesId)
  return uniqBy(
    courses.filter((offer) => offer.isForAdults || !isTheirs(offer)),
    ({ id }) => id,
  )
}

/** A lesson of any course, with what its class needs. */
export const findAnyLesson = (lessonId: number) => {
  const isThere = ({ chapters }: Offer) => chapters.some(({ lessons }) => lessons.some(({ id }) => id === lessonId))
  return findAdultLesson(lessonId) ?? (courses.some(isThere) ? findLesson(courses, lessonId) : undefined)
}
