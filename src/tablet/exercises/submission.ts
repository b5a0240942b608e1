import { uniq } from 'es-toolkit'
import { type TestCategoryType, TestComboType } from '@/core/constants/tests'
import type { Answer, TestCombo, TestInfo, TestQuestion, TestRecord, TestSubmission } from '@/core/models/testModel'
import type { TestSummary } from '@/core/models/userLessonModel'

/** What was answered in a combo, by question. A written text stands under the id of its combo. */
export type Answers = Record<number, Answer | undefined>

export const isRight = ({ resultArray, correct }: Answer = {}) => (resultArray?.[0] ?? { correct }).correct === true

export const getCategory = ({ category = '' }: Partial<Pick<TestCombo, 'category'>>) =>
  category.toLowerCase() as `${TestCategoryType}`

/** A text that a teacher will read: the app has no score for it. */
export const isWriting = ({ type }: Pick<TestCombo, 'type'>) => type === TestComboType.WritingCombo

/** How much of a combo is answered, from 0 to 1. */
export const getAnswerProgress = (combo: TestCombo, answers: Answers) => {
  const asked = isWriting(combo) ? [combo] : (combo.tests ?? [])
  return asked.length ? asked.filter((question) => answers[question.id]).length / asked.length : 0
}

/** One combo, as it is handed in. Wrong answers name the lessons, or only the practice, to go through again. */
export const createSubmission = (combo: TestCombo, answers: Answers, seconds: number, fluency?: number): TestSubmission => {
  const { id, tests = [] } = combo
  const right = tests.filter((question) => isRight(answers[question.id])).length
  const reading = fluency === undefined ? {} : { fluency }
  const wrong = tests.filter((question) => answers[question.id] && !isRight(answers[question.id]))
  const getLessons = (isPractice: boolean) => {
    const pointsThere = ({ refTest = false }: TestQuestion) => refTest === isPractice
    return uniq(wrong.filter(pointsThere).flatMap(({ refLessons = [] }) => refLessons.map((lesson) => lesson.id)))
  }
  return {
    testSummary: {
      score: tests.length ? Math.round((100 * right) / tests.length) : 0,
      category: getCategory(combo),
      seconds: Math.trunc(seconds),
      ...reading,
    },
    tests: {
      testId: id,
      subTests: Object.entries(answers).flatMap(([key, answer]) => {
        if (!answer) return []
        const { resultArray } = answer
        return [{ ...(resultArray ? { resultArray } : answer), testId: Number(key) }]
      }),
      ...reading,
    },
    lessonIds: getLessons(false),
    testLessonIds: getLessons(true),
  }
}

export const findRecord = (records: TestRecord[], comboId: number) => records.find(({ testId }) => testId === comboId)

/** The answers that the school has of a combo. */
export const getSavedAnswers = (record?: TestRecord): Answers =>
  Object.fromEntries((record?.subTests ?? []).map((answer) => [answer.testId, answer]))

/** The first combo without a score; the one right after the combo that was just done comes before it. */
export const findNextCombo = (combos: TestCombo[], doneId: number, summary: TestSummary = {}) => {
  const isOpen = (combo?: TestCombo) => !!combo && summary[getCategory(combo)] === undefined
  const after = combos[combos.findIndex(({ id }) => id === doneId) + 1]
  return isOpen(after) ? after : combos.find(isOpen)
}

/** The school waits for every part, also for those that were left out. Without them the test is done when the others are. */
export const settleSummary = ({ tests, isShortened }: Pick<TestInfo, 'tests' | 'isShortened'>, summary?: TestSummary) =>
  isShortened && tests.length && summary && !findNextCombo(tests, 0, summary) ? { ...summary, progress: 100 } : summary
