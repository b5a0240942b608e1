import { OPTION_LETTERS, SCRAMBLE_SEPARATE, TestComboType, TestQuestionType } from '../../../src/core/constants/tests'
import type { Answer, TestInfo, TestQuestion, TestRecord } from '../../../src/core/models/testModel'
import type { ScoredAnswers } from '../../core/records'

// What the demo learners have answered already.

const { TrueFalse, WordScramble, SentenceScramble, Recognition, Dialogue } = TestQuestionType

const fillBlanks = ({ statement = '', scrambleWords = [] }: TestQuestion, isRight: boolean, pieces: string[]) => {
  const isBlank = (place: string) => place === SCRAMBLE_SEPARATE
  const wanted = pieces.filter((_, index) => isBlank(statement.split(/[\s,.;?!]/).filter(Boolean)[index] ?? ''))
  const left = scrambleWords.map((word, id) => ({ word, id }))
  const words = (isRight ? wanted : [...wanted].reverse()).map((word, index) => ({
    ...left.splice(
      left.findIndex((piece) => piece.word === word),
      1,
    )[0]!,
    index,
  }))
  return { correct: isRight, words }
}

const answer = (question: TestQuestion, isRight: boolean): Answer => {
  const { type, options = [], trueFalseDisplay = '', scrambleAnswer = '', dialogues = [] } = question
  const spoken = { score: isRight ? 84 : 41, correct: isRight, results: [] }
  switch (type) {
    case TrueFalse: {
      const place = question.correct === isRight ? 0 : 1
      return { value: trueFalseDisplay.split('/')[place], correct: isRight, letter: OPTION_LETTERS[place] }
    }
    case WordScramble:
      return fillBlanks(question, isRight, scrambleAnswer.match(/[^{}]+/g) ?? [])
    case SentenceScramble:
      return fillBlanks(question, isRight, scrambleAnswer.match(/[\w']+/g) ?? [])
    case Recognition:
      return spoken
    case Dialogue:
      return { resultArray: dialogues.map(({ id }) => ({ dialogueId: id, ...spoken })) }
    default:
      return {
        id: options.find(({ correct }) => correct === isRight)?.id,
        correct: isRight,
        shuffleArray: options.map(({ id }) => id),
      }
  }
}

/** Answers as good as the scores. What has no score has not been done. */
export const answerTests = ({ tests }: TestInfo, scores: Record<string, number>): ScoredAnswers[] =>
  tests.flatMap((combo) => {
    const score = scores[combo.category]
    if (score === undefined || combo.type === TestComboType.WritingCombo) return []
    const right = Math.round((score / 100) * combo.tests.length)
    const subTests = combo.tests.map((question, index) => ({ ...answer(question, index < right), testId: question.id }))
    return [{ testId: combo.id, lessonId: 0, subTests, score, category: combo.category, lessonIds: [], testLessonIds: [] }]
  })

/** A text, and what the teacher says to it when there has been time to read it. */
export const writeText = ({ tests }: TestInfo, result: string, review: Partial<TestRecord> = {}): ScoredAnswers[] =>
  tests
    .filter(({ type }) => type === TestComboType.WritingCombo)
    .map(({ id, category }) => ({
      testId: id,
      lessonId: 0,
      subTests: [{ testId: id, result }],
      score: 0,
      category,
      lessonIds: [],
      testLessonIds: [],
      ...review,
    }))
