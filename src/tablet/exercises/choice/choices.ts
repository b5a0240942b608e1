import { shuffle } from 'es-toolkit'
import { OPTION_LETTERS, OptionStatus, TestQuestionType, TRUE_FALSE_SPLIT } from '@/core/constants/tests'
import type { Answer, TestOption, TestQuestion } from '@/core/models/testModel'
import type { TestMode } from '../question/types'

/** One of the answers to choose from. Options are known by their id, "true" and "false" by their word. */
export type Choice = {
  key: number | string
  name: string
  correct: boolean
  letter: string
  soundUri?: string
  logoUri?: string
}

/** The order in which options are shown. It goes into the answer, so that they stand there in the same way later. */
export const shuffleOption = (options: { id: number }[] = []) => shuffle(options.map(({ id }) => id))

const getOrder = (answer?: Answer) => {
  const order = answer?.shuffleArray as number[] | undefined
  return order?.length ? order : undefined
}

const letter = (index: number) => OPTION_LETTERS[index] ?? ''

const getWords = ({ trueFalseDisplay, correct }: TestQuestion): Choice[] => {
  const words = trueFalseDisplay?.split(TRUE_FALSE_SPLIT) ?? []
  const right = words[correct ? 0 : 1]
  return words.map((name, index) => ({ key: name, name, correct: name === right, letter: letter(index) }))
}

/** An option that the school has taken away since leaves its place empty. */
const getOptions = (options: TestOption[], order: number[]): Choice[] =>
  order.map((id, index) => {
    const { name = '', correct = false, soundUri, logoUri } = options.find((option) => option.id === id) ?? {}
    return { key: id, name, correct, soundUri, logoUri, letter: letter(index) }
  })

export const isTrueFalse = ({ type }: TestQuestion) => type === TestQuestionType.TrueFalse

export const hasChoices = (question: TestQuestion) =>
  !!(isTrueFalse(question) ? question.trueFalseDisplay : question.options?.length)

export const getChoices = (question: TestQuestion, order: number[], answer?: Answer) =>
  isTrueFalse(question) ? getWords(question) : getOptions(question.options ?? [], getOrder(answer) ?? order)

export const toAnswer = (question: TestQuestion, choices: Choice[], { key, name, correct, letter }: Choice): Answer =>
  isTrueFalse(question)
    ? { value: name, correct, letter }
    : { id: key, correct, shuffleArray: choices.map((choice) => choice.key) }

export const getChosenKey = (answer?: Answer) => (answer?.id ?? answer?.value) as Choice['key'] | undefined

type State = { answer?: Answer; mode: TestMode; isComplete?: boolean }

/** Pictures stay bright after an exam: they are still nice to look at. */
export const getOptionStatus = ({ key, correct }: Choice, { answer, mode, isComplete }: State, isPicture = false) => {
  const isChosen = key === getChosenKey(answer)
  if (mode === 'exam') return isChosen ? OptionStatus.Selected : isComplete && !isPicture ? OptionStatus.Other : OptionStatus.None
  if (!answer) return mode === 'review' ? OptionStatus.Other : OptionStatus.None
  if (isChosen) return answer.correct ? OptionStatus.Correct : OptionStatus.Incorrect
  return correct ? OptionStatus.Correct : OptionStatus.Other
}

/** A practice takes the first answer, an exam the last one before it is handed in. */
export const isLocked = ({ answer, mode, isComplete }: State) =>
  !!isComplete || mode === 'review' || (mode === 'practice' && !!answer)

export const isDimmed = (status: OptionStatus) => status === OptionStatus.Other || status === OptionStatus.Incorrect
