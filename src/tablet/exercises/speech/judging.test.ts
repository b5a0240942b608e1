import { getStars, isReadingOver, judgeReading, splitSentence } from './judging'

test.each([
  [9, 0],
  [10, 1],
  [20, 1],
  [21, 2],
  [59, 3],
  [60, 4],
  [74, 4],
  [75, 5],
])('%i percent are %i stars', (score, stars) => expect(getStars(score)).toBe(stars))

test.each([
  [0, 50],
  [1, 50],
  [2, 90],
  [3, 100],
  [9, 100],
])('half of the words read wrong, at attempt %i, are %i percent', (attempt, score) => {
  const reading = judgeReading({ avgRatio: 0.5, word_ratio: { hello: 0.2, world: 0.8 } }, attempt)
  expect(reading).toMatchObject({ score, correct: score >= 60, recognizeType: 12 })
  expect(reading.results.map(({ type }) => type)).toEqual(attempt > 2 ? [1, 1] : [1, attempt === 2 ? 0 : -1])
})

test('a word that stands twice has one result, and shifts no other', () => {
  const { results } = judgeReading({ avgRatio: 0, word_ratio: { the: 0, cat: 1, sees: 0.3, dog: 0 } }, 1)
  const shown = splitSentence('“The cat”, the  DOG sees. ', results)
  expect(shown.map(({ text, result }) => `${text}${result?.type ?? ''}`)).toEqual([
    '“',
    'The1',
    ' ',
    'cat-1',
    '”',
    ',',
    ' ',
    'the1',
    '  ',
    'DOG1',
    ' ',
    'sees0',
    '.',
  ])
})

// The prompt takes three seconds.
test.each([
  [1000, 3400, false, false],
  [900, 3500, false, false],
  [1000, 3500, false, true],
  [2000, 5900, true, false],
  [1900, 6000, true, false],
  [2000, 6000, true, true],
])('%i ms of silence after %i ms, in a dialogue: %s, end a reading: %s', (silence, elapsed, isDialogue, isOver) =>
  expect(isReadingOver(silence, elapsed, 3, isDialogue)).toBe(isOver),
)
