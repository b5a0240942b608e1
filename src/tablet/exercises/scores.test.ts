import { calculateFluency, convertToPercent, getStarAndComplete, secondToFormatTime } from './scores'

test.each([
  [undefined, 0, false],
  [0, 0, true],
  [79, 3, true],
  [80, 4, true],
  [99, 4, true],
  [100, 5, true],
])('%s percent are %i stars', (reading, starCount, isComplete) =>
  expect(getStarAndComplete('Reading', { reading })).toEqual({ starCount, isComplete }),
)

const right = { correct: true }
test.each([
  [45, [right, right], 160],
  [60, [right], 120],
  [45, [right, { correct: false }], 0],
  [0, [right], 0],
])('120 words in %i seconds', (seconds, answers, fluency) => expect(calculateFluency(seconds, 120, answers)).toBe(fluency))

test('a ratio counts what was wrong, and a minute never has 60 seconds', () => {
  expect([convertToPercent(0.25), convertToPercent()]).toEqual([75, 0])
  expect([75, 59.6].map(secondToFormatTime)).toEqual(['01:15', '01:00'])
})
