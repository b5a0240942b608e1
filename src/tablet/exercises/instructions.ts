import { TestInstruction, TestQuestionType } from '@/core/constants/tests'
import { isCn } from '@/i18n'

type Instructed = { instruction?: string; instructionEn?: string }

const { option, wordSpell, sentenceSpell, recognition, dialogue } = TestInstruction

const byQuestion: Partial<Record<TestQuestionType, { cn: string; en: string }>> = {
  [TestQuestionType.WordScramble]: wordSpell,
  [TestQuestionType.SentenceScramble]: sentenceSpell,
  [TestQuestionType.Recognition]: recognition,
  [TestQuestionType.Dialogue]: dialogue,
}
export const getDefaultInstruction = (type: TestQuestionType) => byQuestion[type] ?? option

/** What a question asks: the question says it, else its combo, else its kind. The Chinese line is for Chinese readers. */
export const getInstructionTitle = (standard: { cn: string; en: string }, ...sources: Instructed[]) => {
  const chinese = sources.find(({ instruction }) => instruction)?.instruction ?? standard.cn
  const english = sources.find(({ instructionEn }) => instructionEn)?.instructionEn ?? standard.en
  return { instruction: isCn() ? chinese : '', instructionEn: english }
}
