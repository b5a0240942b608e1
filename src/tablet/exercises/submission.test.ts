import { TestComboType, TestQuestionType } from '@/core/constants/tests'
import type { TestCombo, TestQuestion } from '@/core/models/testModel'
import { createSubmission, findNextCombo, getAnswerProgress } from './submission'

const type = TestQuestionType.TextOptions
const combo = (id: number, category: string, tests: Partial<TestQuestion>[] = []): TestCombo => ({
  id,
  type: TestComboType.FreeCombo,
  category,
  tests: tests.map((question, index) => ({ id: id * 10 + index, type, ...question })),
})

test('a combo is handed in with its score, and with the lessons behind wrong answers', () => {
  const lessons = (...ids: number[]) => ({ refLessons: ids.map((id) => ({ id })) })
  const grammar = combo(7, 'Grammar', [lessons(1), lessons(2, 3), lessons(3), { ...lessons(4), refTest: true }, lessons(5)])
  const spoken = { resultArray: [{ correct: false }], correct: true }
  const answers = { 73: { correct: false }, 70: { correct: true }, 71: spoken, 72: { correct: false, id: 9 }, 74: undefined }
  expect(createSubmission(grammar, answers, 12.9)).toEqual({
    testSummary: { score: 20, category: 'grammar', seconds: 12 },
    tests: {
      testId: 7,
      subTests: [
        { testId: 70, correct: true },
        { testId: 71, resultArray: [{ correct: false }] },
        { testId: 72, correct: false, id: 9 },
        { testId: 73, correct: false },
      ],
    },
    lessonIds: [2, 3],
    testLessonIds: [4],
  })
  expect(getAnswerProgress(grammar, answers)).toBe(0.8)
})

const combos = ['listening', 'Reading', 'grammar', 'spelling'].map((category, index) => combo(index, category))
test.each([
  ['the one right after it', ['reading'], 2],
  ['the first one, when that is done', ['reading', 'grammar'], 0],
  ['a later one, when all before it are done', ['listening', 'reading', 'grammar'], 3],
  ['none, when all are done', ['listening', 'reading', 'grammar', 'spelling'], undefined],
])('after the second part comes %s', (_, done, next) => {
  const summary = Object.fromEntries(done.map((category) => [category, 0]))
  expect(findNextCombo(combos, 1, summary)?.id).toBe(next)
})
