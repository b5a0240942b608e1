import { CourseSeriesId } from '@/core/constants/courses'
import type { AppId } from '@/core/constants/subjects'
import { UPGRADE_TEST_PASS_SCORE } from '@/core/constants/tests'
import type { Course } from '@/core/models/courseModel'
import type { UpgradeSummary } from '@/core/models/upgradeModel'
import type { TestSummary } from '@/core/models/userLessonModel'
import type { UserProfile } from '@/core/models/userModel'
import { getLevels } from '../../courses/levelList/levels'

const { Base, Reading, Starter } = CourseSeriesId

/** The school's verdict counts; only where it gives none does the score. */
export const hasPassed = ({ upgrade, summary }: Partial<UpgradeSummary>) =>
  upgrade ?? (summary?.overall ?? 0) >= UPGRADE_TEST_PASS_SCORE

/** Words a minute, over the two readings of the test. */
export const getReadingFluency = ({ readingFluency = 0, grammarFluency = 0 }: TestSummary) =>
  Math.ceil((readingFluency + grammarFluency) / 2)

/** At which level a learner is in a subject. */
export const getLearnerLevel = ({ userApps, level = 0 }: Partial<UserProfile>, appId: AppId) => userApps?.[appId]?.level ?? level

type Placed = Pick<Course, 'id' | 'seriesId' | 'level' | 'published'>

/** Where a course leads. `learnerLevel` is that of before its test. */
export const findUpgrade = <T extends Placed>(
  catalogue: T[],
  { courseId, learnerLevel, isActiveCourse = false }: { courseId: number; learnerLevel: number; isActiveCourse?: boolean },
) => {
  const course = catalogue.find(({ id }) => id === courseId)
  const { seriesId, level = 0 } = course ?? {}
  const series = getLevels(catalogue, seriesId).filter(({ published }) => published)
  const isActive = !!course && (seriesId === Starter ? isActiveCourse : level === learnerLevel)
  return {
    course,
    nextCourse: course && series.find((other) => other.level > level),
    isActive,
    isReading: seriesId === Reading,
    isMajor: seriesId === Base,
    isStarter: seriesId === Starter,
    /** The course page shows the next level as soon as there is one. */
    isAnnounced: isActive && (seriesId === Base || seriesId === Starter),
  }
}
export type Upgrade = ReturnType<typeof findUpgrade<Course>>
