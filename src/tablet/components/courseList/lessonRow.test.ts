/*
 * Checks the rules by which a lesson's row gets its title, description, practice progress and
 * status. Country and language are global settings, so the tests that depend on them set them
 * first for every case. The other two tests pass all they need as arguments.
 */
import { CourseSeriesId } from '@/core/constants/courses'
import { LessonStatus } from '@/core/constants/lessons'
import { setCountryByStorage, setLanguage } from '@/i18n'
import { getDescription, getPracticeProgress, getShownStatus, getTitle } from './lessonRow'

const { Base, MathK12, Speculative } = CourseSeriesId
const { Done, None, Booked } = LessonStatus

// Turkey and the other countries prefer the English name, but an empty one falls back to the
// lesson's name. A bare number becomes "Lesson 12", and a name in words stays as it is.
test.each([
  ['CN', '12', 'Planets', 'Lesson 12'],
  ['TR', '12', 'Planets', 'Planets'],
  ['OTHERS', '12', '', 'Lesson 12'],
  ['KR', '春天来了', 'Spring', '春天来了'],
])('in %s, %s / %s is called %s', (country, name, nameEn, title) => {
  setCountryByStorage(country)
  expect(getTitle({ name, nameEn })).toBe(title)
})

// Base keeps both lines of its description, Speculative cuts it to the first, and math reads
// `sentence` instead. The Chinese text counts for Base alone.
test.each([
  ['cn', Base, '说颜色', '说颜色'],
  ['cn', Base, '', 'Colours\nof the sky'],
  ['en', Base, '说颜色', 'Colours\nof the sky'],
  ['cn', Speculative, '说颜色', 'Colours'],
  ['cn', MathK12, '说颜色', 'Count'],
] as const)('in %s, a lesson of series %i with "%s" is described by "%s"', async (language, seriesId, descriptionCN, shown) => {
  await setLanguage(language)
  const lesson = { description: 'Colours\nof the sky', descriptionCN, sentence: 'Count\nto ten' }
  expect(getDescription(lesson, seriesId)).toBe(shown)
})

// The last case has a record with a key but no `testSummary`, which means a reset and gives 0. The
// empty record has no keys, so the 100 that came with the course stands.
test.each([
  ['no record', undefined, 100],
  ['an empty record', {}, 100],
  ['a newer progress', { testSummary: { progress: 40 } }, 40],
  ['a test without progress', { testSummary: { overall: 80 } }, 100],
  ['a test that was reset', { lessonId: 1 }, 0],
])('a finished unit test with %s', (_, record, progress) => expect(getPracticeProgress(100, true, record)).toBe(progress))

// A finished unit turns a missing status or `None` into `Done`, and for math alone. `Booked` is
// kept.
test.each([
  [MathK12, undefined, true, Done],
  [MathK12, None, true, Done],
  [MathK12, Booked, true, Booked],
  [MathK12, None, false, None],
  [Base, None, true, None],
])('series %i, status %s, unit done %p: %s', (seriesId, status, isUnitDone, shown) =>
  expect(getShownStatus(status, isUnitDone, seriesId)).toBe(shown),
)
