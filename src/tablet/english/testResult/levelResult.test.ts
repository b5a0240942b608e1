import { CourseSeriesId } from '@/core/constants/courses'
import { findUpgrade, getReadingFluency, hasPassed } from './levelResult'

test.each([
  [{ upgrade: false, summary: { overall: 85 } }, false],
  [{ upgrade: true, summary: { overall: 40 } }, true],
  [{ upgrade: null, summary: { overall: 60 } }, true],
  [{ summary: { overall: 59.5 } }, false],
  [{}, false],
])('%j: passed %p', (result, isPassed) => {
  expect(hasPassed(result)).toBe(isPassed)
})

test('fluency is the mean of both readings, rounded up', () => {
  expect(getReadingFluency({ readingFluency: 31, grammarFluency: 40 })).toBe(36)
  expect(getReadingFluency({ readingFluency: 50 })).toBe(25)
})

const { Base, Starter, Reading } = CourseSeriesId
const catalogue = [
  { id: 12, seriesId: Base, level: 12, published: true },
  { id: 3, seriesId: Base, level: 3, published: true },
  { id: 4, seriesId: Base, level: 4, published: false },
  { id: 5, seriesId: Base, level: 5, published: true },
  { id: 50, seriesId: Starter, level: 1, published: true },
  { id: 60, seriesId: Reading, level: 3, published: true },
]
test.each([
  ['over a level that is not published', { courseId: 3, learnerLevel: 3 }, 5, true],
  ['from a level that is not published', { courseId: 4, learnerLevel: 4 }, 5, true],
  ['from a level that was left long ago', { courseId: 3, learnerLevel: 5 }, 5, false],
  ['nowhere from the last one', { courseId: 12, learnerLevel: 12 }, undefined, true],
  ['in the starter series as the caller says', { courseId: 50, learnerLevel: 1, isActiveCourse: false }, undefined, false],
  ['unannounced in a reading course', { courseId: 60, learnerLevel: 3 }, undefined, false],
  ['nowhere from an unknown course', { courseId: 99, learnerLevel: 0 }, undefined, false],
])('the way leads %s', (_, place, nextId, isAnnounced) => {
  const upgrade = findUpgrade(catalogue, place)
  expect(upgrade.nextCourse?.id).toBe(nextId)
  expect(upgrade.isAnnounced).toBe(isAnnounced)
})
