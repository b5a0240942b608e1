/*
 * Checks when `hasPhonics` opens phonics, by country, level and progress.
 */
import { CourseSeriesId } from '@/core/constants/courses'
import { setCountryByStorage } from '@/i18n'
import { hasPhonics } from './phonics'

const { Phonics, NationalPhonics, Base } = CourseSeriesId
/**
 * A list of one course, with just the fields that `hasPhonics` reads.
 */
const course = (seriesId: CourseSeriesId, enabled: boolean, finishedLessons: number) => [{ seriesId, enabled, finishedLessons }]

// Closed courses stay shut even with 5 lessons finished and a level of 2: `enabled` outweighs the
// rest.
test.each([
  ['untouched, in China', 'CN', course(Phonics, true, 0), undefined, false],
  ['untouched, in Turkey', 'TR', course(Phonics, true, 0), undefined, true],
  ['begun', 'CN', course(NationalPhonics, true, 1), undefined, true],
  ['untouched, with a level', 'CN', course(Phonics, true, 0), 2, true],
  ['begun, but closed', 'TR', course(Phonics, false, 5), 2, false],
  ['another course', 'TR', course(Base, true, 5), 2, false],
])('phonics that is %s', (_, country, courses, phonicsLevel, isOpen) => {
  // The country is shared state, so it is set before each call.
  setCountryByStorage(country)
  expect(hasPhonics(courses, { phonicsLevel })).toBe(isOpen)
})
