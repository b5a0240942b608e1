import { TestComboType, TestQuestionType, TestType } from '@/core/constants/tests'
import { testSummaryModel } from '@/core/models/testSummaryModel'
import { answerWith } from '@/testing/school'
import { loadTest } from './loadTest'

const { FreeCombo, ClozeCombo, TextCombo, WritingCombo } = TestComboType
const { TextOptions, TrueFalse, WordScramble, Recognition, Dialogue } = TestQuestionType

/** Loads an exam of these parts for a learner with these scores. */
const open = async (tests: (object | null)[], testSummary?: object) => {
  answerWith({
    '/courses/lessons/2/tests': { body: { id: 2, tests } },
    '/s/progress/courses/1/lessons/2': { body: { testSummary } },
    '/s/progress/courses/1/lessons/2/tests/last': { body: [] },
  })
  const test = { testType: TestType.Unit, courseId: 1, lessonId: 2 }
  const exam = await loadTest(test)
  return { exam, progress: testSummaryModel.getTest(test).testSummary?.progress }
}
const options = [{ id: 1, name: 'a', correct: true }]
const choice = (id: number) => ({ id, type: TextOptions, options })

test('what nobody can answer is left out of an exam', async () => {
  const { exam } = await open([
    {
      id: 1,
      type: FreeCombo,
      category: 'grammar',
      tests: [
        choice(10),
        { id: 11, type: 'hologram', options },
        { id: 12, type: TextOptions, options: null },
        { id: 13, type: TrueFalse, trueFalseDisplay: 'True/False' },
        { id: 14, type: TrueFalse, trueFalseDisplay: null },
        { id: 15, type: WordScramble, statement: 'c __ __', scrambleAnswer: '{c}{a}{t}', scrambleWords: ['a', 't'] },
        { id: 16, type: WordScramble, statement: 'c __ __', scrambleAnswer: '{c}{a}{t}', scrambleWords: ['a'] },
        { id: 17, type: Recognition, statement: 'Hello!' },
        { id: 18, type: Recognition },
        { id: 19, type: Dialogue, statement: 'Hello!', dialogues: null },
      ],
    },
    // The blanks that stay keep their own words.
    {
      id: 2,
      type: ClozeCombo,
      category: 'reading',
      statement: 'I __ a __, and __ __.',
      tests: [choice(20), { ...choice(21), options: [] }, null, choice(22)],
    },
    { id: 3, type: TextCombo, category: 'listening', tests: [{ id: 30, type: Recognition, statement: 'Hello!' }] },
    { id: 4, type: FreeCombo, category: 'spelling', tests: null },
    { id: 5, type: 'hologramCombo', category: 'vocabulary', tests: [choice(50)] },
    { id: 6, type: WritingCombo, category: 'writing', tests: null },
    null,
  ])
  expect(exam.tests.map(({ id, tests }) => [id, tests.map((question) => question.id)])).toEqual([
    [1, [10, 13, 15, 17]],
    [2, [20, 22]],
    [6, []],
  ])
  expect(exam.tests[1]!.statement).toBe('I __ a …, and … __.')
})

const grammar = { id: 1, type: FreeCombo, category: 'grammar', tests: [choice(10)] }
const reading = { id: 2, type: FreeCombo, category: 'reading', tests: [choice(20)] }
const empty = { id: 3, type: FreeCombo, category: 'spelling', tests: [] }
test.each([
  ['is over with the last part that can be done', [grammar, reading, empty], { grammar: 0, reading: 80, progress: 67 }, 100],
  ['goes on until then', [grammar, reading, empty], { grammar: 90, progress: 33 }, 33],
  ['is as far as the school says, where nothing is missing', [grammar, reading], { grammar: 90, reading: 80, progress: 50 }, 50],
  ['has no result where nothing is left', [empty], { grammar: 90, progress: 50 }, 50],
  ['has not begun', [grammar, empty], undefined, undefined],
])('an exam %s', async (_, parts, summary, expected) => {
  expect((await open(parts, summary)).progress).toBe(expected)
})
