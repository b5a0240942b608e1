import { getScores } from './AdultEnglishAdvancedClassedReportPage'
import { countWordStars } from './AdultEnglishClassedReportPage'
import { getComments } from './TeacherComments'

test.each([
  [0, 0],
  [0.2, 1],
  [0.333, 1],
  [0.5, 2],
  [0.667, 2],
  [0.9, 3],
])('a word known to %f has %i stars', (rate, stars) => expect(countWordStars(rate)).toBe(stars))

test('a skill lies on the ring of its stars', () => {
  const rows = (...stars: number[]) => stars.map((v) => ({ point: '', v }))
  const score = [
    { id: 1, title: 'Speaking', evaluation: rows(3, 2, 1) },
    { id: 2, title: 'Grammar', evaluation: [] },
  ]
  expect(getScores(score)).toEqual({ Speaking: 66, Grammar: 0 })
})

const [four, one] = [2, 20]
test.each([
  ['a class of four', four, { recordText: 'Well done', grammar: 'Use "does".' }, ['Well done']],
  ['a class for one', one, { recordText: 'Well done', grammar: 'Use "does".' }, ['Use "does".']],
  ['a class for one with nothing but a text', one, { recordText: 'Well done' }, undefined],
])('the comments after %s', (_, room, review, texts) => {
  expect(getComments(review, room)?.parts.map(({ text }) => text)).toEqual(texts)
})

test('what is copied has every heading', () => {
  const { all } = getComments({ grammar: 'Use "does".' }) ?? {}
  expect(all?.split('\n').map((line) => line.trim())).toEqual([
    ...['Pronunciation :', '', ''],
    ...['Grammar/Sentence Patterns :', 'Use "does".', ''],
    ...['Vocabulary :', '', ''],
    ...['Notes :', ''],
  ])
})
