import { CourseSeriesId } from '@/core/constants/courses'
import { LessonStatus } from '@/core/constants/lessons'
import type { LessonSummary } from '@/core/models/courseModel'
import type { LessonProgress } from '@/core/models/userLessonModel'
import { getLessonName } from '@/core/utils/names'
import { countryIsTrOrOthers, isCn } from '@/i18n'

// What a row says of its lesson.

const getFirstLine = (text = '') => text.split('\n')[0]

export const getTitle = ({ name, nameEn }: Pick<LessonSummary, 'name' | 'nameEn'>) =>
  (countryIsTrOrOthers() && nameEn) || getLessonName(name)

type Descriptions = Pick<LessonSummary, 'description' | 'descriptionCN' | 'sentence'>

export const getDescription = ({ description, descriptionCN, sentence }: Descriptions, seriesId: CourseSeriesId) => {
  if (seriesId === CourseSeriesId.MathK12) return getFirstLine(sentence)
  if (seriesId === CourseSeriesId.Speculative) return getFirstLine(description)
  return (isCn() && descriptionCN) || description
}

/** How much of the practice is done. What the lesson's own record says is newer than what came with the course. */
export const getPracticeProgress = (testProgress: number, isUnit: boolean, record?: Partial<LessonProgress>) => {
  const own = record?.testSummary?.progress
  if (own && own > 0) return own
  const isReset = Object.keys(record ?? {}).length > 0 && !record?.testSummary
  return isReset && isUnit && testProgress >= 100 ? 0 : testProgress
}

/** A math unit is learned once its test is done. */
export const getShownStatus = (status: LessonStatus | undefined, isUnitDone: boolean, seriesId: CourseSeriesId) =>
  isUnitDone && seriesId === CourseSeriesId.MathK12 && (status ?? LessonStatus.None) === LessonStatus.None
    ? LessonStatus.Done
    : status
