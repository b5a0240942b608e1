import { minBy } from 'es-toolkit'
import { CourseSeriesId } from '../../src/core/constants/courses'
import { AppId } from '../../src/core/constants/subjectIds'
import { TaskId } from '../../src/core/constants/taskIds'
import { type Offer, own } from '../demo/courseBuilder'
import { listOffers } from '../demo/courses'
import type { Learner, OwnCourse } from './records'
import { dropTasks } from './tasks'

/** These series decide the level of a subject. The others have levels of their own. */
const subjects: Partial<Record<CourseSeriesId, AppId>> = {
  [CourseSeriesId.Base]: AppId.English,
  [CourseSeriesId.Reading]: AppId.Reading,
}

const levelTasks: number[] = [TaskId.UpgradeReview, TaskId.UpgradeTest]

/** The test of a level is over with the level, and asked for anew after the lessons that were learned again. */
export const dropLevelTasks = (learner: Learner, { course }: OwnCourse) =>
  dropTasks(learner, ({ taskId, params }) => levelTasks.includes(taskId) && params.courseId === course.id)

/** Whoever has finished the level that they study goes on with the next one; there may be none. */
export const moveUp = (learner: Learner, finished: OwnCourse) => {
  if (!finished.active) return
  dropLevelTasks(learner, finished)
  const { seriesId, level } = finished.course
  const { profile, courses: owned } = learner
  const isAbove = (offer: Offer) => offer.published && offer.seriesId === seriesId && offer.level > level
  const next = minBy(listOffers(learner).filter(isAbove), (offer) => offer.level)
  if (!next) return
  for (const other of owned) if (other.course.seriesId === seriesId) other.active = false
  const { business: _, isForAdults: __, ...nextCourse } = next
  const found = owned.find((other) => other.course.id === next.id)
  if (found) Object.assign(found, { active: true, enabled: true })
  // It takes the place of the last one, before what is learned beside it.
  else owned.splice(owned.indexOf(finished) + 1, 0, own(nextCourse, [], true))
  const appId = subjects[seriesId]
  if (appId === undefined) return
  if (appId === AppId.English) profile.level = next.level
  profile.userApps[appId] = { vip: 0, ...profile.userApps[appId], level: next.level }
}
