/*
 * Runs getLessonState over two tables of cases: first how many stars a score earns, then which
 * step comes next for a status and the parts already done.
 */
import { LessonStatus } from '@/core/constants/lessons'
import { getLessonState } from './lessonState'

const { Booked, Done, Reset, None } = LessonStatus
const before = { video: 100, word: 100, speaking: 34 }
const after = { vocabulary: 67, reading: 34 }

// 67 is the first score above 66 and has three stars; 66 has two, and 33, which is not above 33,
// has one. A speaking score of 0 counts as not done, so even 90 overall has none.
test.each([
  // what is done, overall, and the stars for it
  [before, 67, 3],
  [before, 66, 2],
  [before, 33, 1],
  [{ ...before, speaking: 0 }, 90, 0],
  [{ video: 100 }, 100, 0],
])('%p with %i in all has %i stars', (scores, overall, stars) => {
  expect(getLessonState({ preTestSummary: { ...scores, overall } }, true, false).preTestStars).toBe(stars)
})

test.each([
  ['the class that is booked', Booked, {}, {}, 'lesson'],
  ['the test after the class', Done, {}, {}, 'test'],
  ['the test before it, when that was left out', Done, {}, after, 'preTest'],
  ['nothing, when all is done', Done, before, after, undefined],
  ['the test before a class that has to be had again', Reset, {}, {}, 'preTest'],
  ['the test before the class', None, {}, {}, 'preTest'],
])('next is %s', (_, status, preTestSummary, testSummary, next) => {
  const progress = { status, preTestSummary, testSummary }
  expect(getLessonState(progress, true, true).next).toBe(next)
  // Either flag alone switches the next step off, whatever the progress.
  expect(getLessonState(progress, true, false).next).toBeUndefined()
  expect(getLessonState(progress, false, true).next).toBeUndefined()
})
