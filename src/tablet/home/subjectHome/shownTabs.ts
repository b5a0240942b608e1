import { CourseSeriesId } from '@/core/constants/courses'
import type { AppId } from '@/core/constants/subjects'
import type { UserCourse } from '@/core/models/userCourseListModel'
import type { UserProfile } from '@/core/models/userModel'
import { getCurrentCourse, getPublishedCourses } from '../../courses/ownCourses'
import type { HomeTabItem } from './tabs'

/** These show before the learner has a course of theirs. */
const openToAll = [CourseSeriesId.Speech, CourseSeriesId.MathK12, CourseSeriesId.Speculative]

const toTail = (level = 0) => (level === -1 ? 'S' : level > 0 ? `L${level}` : '')

export type Learning = { profile: Partial<UserProfile>; courses: UserCourse[]; appId: AppId }
/** What stands on a button: a course's own abbreviation in place of the name, and how far the learner is. */
type Label = { abbreviation?: string; tail?: string }

/** Nothing for a series that is not open to the learner. */
const getLabel = ({ seriesId, showCourseLevel }: HomeTabItem, { profile, courses, appId }: Learning): Label | undefined => {
  const has = (state: 'active' | 'enabled') => courses.some((course) => course.seriesId === seriesId && course[state])
  if (seriesId === CourseSeriesId.AdvancedEnglish && !has('active')) return undefined
  if (!showCourseLevel) return {}
  if (seriesId === CourseSeriesId.Base) return { tail: toTail(profile.level) }

  const series = seriesId as CourseSeriesId
  const current = getCurrentCourse(courses, series)
  const level = profile.userApps?.[appId]?.level
  if (series === CourseSeriesId.Art) return { tail: toTail(current?.level ? Math.min(level ?? 0, current.level) : level) }
  if (!has('enabled') && !openToAll.includes(series)) return undefined
  if (series === CourseSeriesId.Starter) return { tail: toTail(current?.level) }
  if (!level) return {}

  const own = getPublishedCourses(courses, series).find((course) => course.level === level)
  const course = own?.name ? own : current
  if (series === CourseSeriesId.MathK12 && course?.abbreviation) return { abbreviation: course.abbreviation }
  return { tail: toTail(course?.level) }
}

/** The buttons that the learner sees, with what stands on them. */
export const getShownTabs = (items: HomeTabItem[], learning: Learning) =>
  items.flatMap((item) => {
    const label = getLabel(item, learning)
    return label ? [{ ...item, ...label }] : []
  })
