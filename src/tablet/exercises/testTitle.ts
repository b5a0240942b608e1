import { CourseSeriesId } from '@/core/constants/courses'
import type { TestType } from '@/core/constants/tests'
import type { TestInfo } from '@/core/models/testModel'
import { getLessonName } from '@/core/utils/names'
import { countryIsTrOrOthers, formatField, i18n } from '@/i18n'
import { testKinds } from './testKinds'

const isTaughtInStages = (seriesId?: CourseSeriesId) =>
  seriesId === CourseSeriesId.Reach || seriesId === CourseSeriesId.AdvancedEnglish

/** "Lesson 3 Review": what the test is about, and what kind it is. Some countries see only the kind of a lesson's test. */
export const getTestTitle = (testType: TestType, testInfo: TestInfo, seriesId?: CourseSeriesId) => {
  const { title, stageTitle, isAboutCourse } = testKinds[testType]
  if (isAboutCourse) return `${testInfo[formatField('name', false)] ?? testInfo.name} ${i18n.t(title)}`
  if (!testInfo.name) return i18n.t(title)
  const name = getLessonName(testInfo.name)
  if (stageTitle && isTaughtInStages(seriesId)) return `${name} ${i18n.t(stageTitle)}`
  return countryIsTrOrOthers() ? i18n.t(title) : `${name} ${i18n.t(title)}`
}
