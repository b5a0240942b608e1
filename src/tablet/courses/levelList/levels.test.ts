import { findOpeningLevel } from './levels'

const levels = [-1, 1, 2, 3].map((level) => ({ id: 100 + level, level }))

test.each([
  ['the course that is asked for', 102, 3, 2],
  ['else the level of the learner', undefined, 3, 3],
  ['the first words', undefined, -1, 0],
  ['the first one, for a learner beyond the list', 999, 12, 0],
  ['the first one, for a learner without a level', undefined, 0, 0],
])('opens at %s', (_, courseId, level, index) => {
  expect(findOpeningLevel(levels, courseId, level)).toBe(index)
})
