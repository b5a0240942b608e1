import { TestQuestionType } from '@/core/constants/tests'
import type { TestCombo } from '@/core/models/testModel'
import { canBeDone, findNextCategory, isUnlocked } from './categories'
import { createStarCounter, getScore, getStars } from './scores'

const stars = (...counts: number[]) => counts.map((starCount, testId) => ({ testId, starCount }))
const tries = (...right: boolean[]) => right.map((correct, testId) => ({ testId, correct }))

test.each([
  ['nothing was asked', [], 100, 3],
  ['3 and 2 stars', stars(3, 2), 100, 3],
  ['2 and 1', stars(2, 1), 67, 2],
  ['1, 1 and 2', stars(1, 1, 2), 34, 1],
  ['two of three right', tries(true, true, false), 67, 2],
  ['none right', tries(false, false), 0, 0],
  ['a sentence read well enough', [{ testId: 1, starCount: 2, correct: true, score: 65 }], 100, 3],
])('%s', (_, results, score, expected) => {
  expect([getScore(results), getStars(getScore(results))]).toEqual([score, expected])
})

test.each([
  // For each touch, what was asked for and what was touched. Between two there are 200 ms.
  [[], 3],
  [['1a'], 2],
  [['1a', '1a', '1a'], 2],
  [['1a', '1b'], 1],
  [['1a', '2b', '1a'], 1],
  // Whoever drums on one picture taps more than twice.
  [['1a', '1a', '1a', '1a'], 1],
])('wrong answers %p leave %i stars', (wrong, left) => {
  jest.useFakeTimers()
  const counter = createStarCounter()
  for (const [expected, touched] of wrong) {
    counter.minusStar(Number(expected), touched!.charCodeAt(0))
    jest.advanceTimersByTime(200)
  }
  expect(counter.getStarCount()).toBe(left)
  jest.useRealTimers()
})

const combo = (category: string, ...tests: object[]) => ({ category, tests }) as TestCombo
const before = [combo('VIDEO', {}), combo('Word', {}), combo('speaking'), combo('Quiz', { type: TestQuestionType.Part })]
const after = [combo('book', {}), combo('vocabulary', { options: [{}] }), combo('reading', {})]

test('the next part is the one after it that can be done', () => {
  expect(['video', 'word', 'quiz', 'else'].map((category) => findNextCategory(before, category))).toEqual([
    'Word',
    'Quiz',
    undefined,
    'Word',
  ])
  expect(findNextCategory(after, 'book')).toBe('vocabulary')
  expect(findNextCategory(after.slice(1), 'book')).toBe('vocabulary')
})

test.each([
  // Done is D, open is o, and what cannot be done is x.
  ['Doo', 'yyn'],
  ['oDo', 'yny'],
  ['xoo', 'yyn'],
  ['Dxo', 'yyy'],
  ['oxo', 'ynn'],
])('of %s the parts are open: %s', (states, open) => {
  const entries = [...states].map((state) => ({ isDone: state === 'D', isPossible: state !== 'x' }))
  expect(entries.map((_, index) => (isUnlocked(entries, index) ? 'y' : 'n')).join('')).toBe(open)
})

test('a film without an address, a part without questions and a book that is not there cannot be done', () => {
  expect(['video', 'word', 'speaking', 'book'].map((category) => canBeDone(before, category))).toEqual([
    false,
    true,
    false,
    false,
  ])
  expect(canBeDone([combo('video', { videoUri: '/a.mp4' })], 'video')).toBe(true)
  expect(canBeDone(after, 'book', 7)).toBe(true)
})

test.each([
  ['quiz', { type: 'riddle', options: [{ correct: true }] }],
  ['quiz', { type: TestQuestionType.SingleSelection, options: [{ correct: false }] }],
  ['vocabulary', { type: TestQuestionType.SingleSelection }],
  ['speaking', { type: TestQuestionType.Recognition }],
])('nobody gets stuck in a %s of %j', (category, question) => {
  expect(canBeDone([combo(category, question)], category)).toBe(false)
})
