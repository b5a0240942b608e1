import { TestQuestionType } from '@/core/constants/tests'
import { getPlaces, isFull, movePiece, type Slot, spellingAllCorrect } from './spelling'

const { WordScramble, SentenceScramble } = TestQuestionType
const fill = (...words: string[]) => words.reduce<Slot[]>((slots, word, id) => movePiece(slots, id, word), [])

test.each([
  ['a word', WordScramble, 'p __ n __ il', '{p}{e}{n}{c}{il}', ['c', 'e'], ['e', 'c']],
  ['blanks that do not belong there', SentenceScramble, '__ like  __ .', 'I like milk.', ['I', 'milk'], ['I', 'milk']],
  ['a sentence', SentenceScramble, 'Well, __ __ you?', 'Well, how are you?', ['are', 'how'], ['how', 'are']],
  [
    'a phrase that stays whole',
    SentenceScramble,
    'I like __, and __!',
    'I like ice cream, and you (too)?!',
    ['ice cream', 'you (too)?'],
    ['ice cream', 'you (too)?'],
  ],
  [
    'a question mark of its own',
    SentenceScramble,
    '__ old __ __ __',
    'How old are you?',
    ['you', '?', 'How', 'are'],
    ['How', 'are', 'you', '?'],
  ],
])('%s is judged place by place', (_, type, statement, scrambleAnswer, scrambleWords, right) => {
  const { places, answers } = getPlaces({ id: 1, type, statement, scrambleAnswer, scrambleWords })
  const judge = (words: string[]) => spellingAllCorrect(fill(...words), places, answers)
  expect(judge(right)).toBe(true)
  expect(judge(right.map((word) => word.toUpperCase()))).toBe(false)
  expect(judge(right.slice(1))).toBe(false)
})

test('a piece taken from the middle leaves a gap that the next one fills', () => {
  const places = ['__', 'and', '__', '__']
  const full = fill('a', 'b', 'c')
  const open = movePiece(full, 1, 'b')
  expect([isFull(full, places), isFull(open, places)]).toEqual([true, false])
  expect(movePiece(open, 3, 'd').map(({ word, index }) => [word, index])).toEqual([
    ['a', 0],
    ['d', 1],
    ['c', 2],
  ])
})
