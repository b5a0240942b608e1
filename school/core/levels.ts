import { minBy } from 'es-toolkit'
import { CourseSeriesId } from '../../src/core/constants/courses'
import { AppId } from '../../src/core/constants/subjectIds'
import { own } from '../demo/courseBuilder'
import { type courses, listOffers } from '../demo/courses'
import type { Learner, OwnCourse } from './records'

/** Whoever has finished the level that they study goes on with the next one; there may be none. */
export const moveUp = (learner: Learner, { course, active }: OwnCourse) => {
  if (!active) return
  const { profile, courses: owned } = learner
  const isAbove = ({ seriesId, level, published }: (typeof courses)[number]) =>
    published && seriesId === course.seriesId && level > course.level
  const next = minBy(listOffers(learner).filter(isAbove), ({ level }) => level)
  if (!next) return
  for (const other of owned) if (other.course.seriesId === course.seriesId) other.active = false
  const { business: _, isForAdults: __, ...nextCourse } = next
  const found = owned.find((other) => other.course.id === next.id)
  if (found) Object.assign(found, { active: true, enabled: true })
  // Classes are booked for the first active course that has lessons left.
  else owned.splice(owned.findIndex((other) => other.course.id === course.id) + 1, 0, own(nextCourse, [], true))
  // The other series have levels of their own.
  const isReading = course.seriesId === CourseSeriesId.Reading
  if (!isReading && course.seriesId !== CourseSeriesId.Base) return
  const appId = isReading ? AppId.Reading : AppId.English
  if (!isReading) profile.level = next.level
  profile.userApps[appId] = { vip: 0, ...profile.userApps[appId], level: next.level }
}
