import { TestComboType } from '@/core/constants/tests'
import type { TestCombo, TestQuestion } from '@/core/models/testModel'
import { hasChoices } from './choice/choices'
import { closeBlanks } from './cloze/article'
import { questionTypes } from './freeCombo/questionTypes'
import { isWriting } from './submission'

// The school may ask in ways that an older app does not know, and a test may open before its questions are complete. Nobody
// gets past what cannot be answered, so it is left out.

/** Whether a question can stand alone on its card. */
export const isAskable = (question: TestQuestion) => !!questionTypes[question.type]?.canBeAnswered(question)

const isKnown = ({ type }: TestCombo) => Object.values(TestComboType).includes(type)

const keepAskable = (combo: TestCombo): TestCombo => {
  const { type, statement, tests: all = [] } = combo
  const tests = all.filter(type === TestComboType.FreeCombo ? isAskable : hasChoices)
  if (type !== TestComboType.ClozeCombo) return { ...combo, tests }
  const isLeftOut = (blank: number) => blank < all.length && !tests.includes(all[blank]!)
  return { ...combo, tests, statement: closeBlanks(statement, isLeftOut) }
}

/** The parts of a test in which there is something to do. */
export const listAskable = (combos: TestCombo[] = []) =>
  combos
    .filter(isKnown)
    .map(keepAskable)
    .filter((combo) => isWriting(combo) || combo.tests.length > 0)
