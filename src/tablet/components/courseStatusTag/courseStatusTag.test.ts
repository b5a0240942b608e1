/*
 * Checks from which number of finished lessons a course counts as learned.
 */
import { isLearned } from '.'

// Two thirds are rounded down: 10 lessons need 6. For a single lesson the threshold rounds to 0,
// yet nothing finished is still not learned.
test.each([
  [10, 6, true],
  [10, 5, false],
  [1, 1, true],
  [1, 0, false],
  [0, 3, false],
])('of %i lessons %i finished: learned %p', (total, finished, learned) => {
  expect(isLearned(total, finished)).toBe(learned)
})
