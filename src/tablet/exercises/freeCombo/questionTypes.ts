import type { ComponentType } from 'react'
import { TestQuestionType } from '@/core/constants/tests'
import type { TestQuestion } from '@/core/models/testModel'
import { ChoiceQuestion } from '../choice/ChoiceQuestion'
import { hasChoices } from '../choice/choices'
import { PictureQuestion } from '../choice/PictureQuestion'
import type { QuestionProps } from '../question/types'
import { ScrambleQuestion } from '../scramble/ScrambleQuestion'
import { hasPieces } from '../scramble/spelling'
import { DialogueQuestion } from '../speech/DialogueQuestion'
import { RecognitionQuestion } from '../speech/RecognitionQuestion'
import { getSpoken } from '../speech/spoken'

type QuestionKind = {
  Question: ComponentType<QuestionProps>
  /** Has all that an answer takes. */
  canBeAnswered(question: TestQuestion): boolean
  /** The answer is recorded: it can be tried again, and only a good one goes on by itself. */
  isSpoken?: boolean
  /** In a practice the answer counts only when it is confirmed. */
  isConfirmed?: boolean
}

const choice: QuestionKind = { Question: ChoiceQuestion, canBeAnswered: hasChoices }
const scramble: QuestionKind = { Question: ScrambleQuestion, canBeAnswered: hasPieces, isConfirmed: true }
const pictures: QuestionKind = { Question: PictureQuestion, canBeAnswered: hasChoices }

/** The kinds of questions that stand alone on a card. Any other kind shows nothing. */
export const questionTypes: Partial<Record<TestQuestionType, QuestionKind>> = {
  [TestQuestionType.TextOptions]: choice,
  [TestQuestionType.KnowledgeTextOptions]: choice,
  [TestQuestionType.AudioOptions]: choice,
  [TestQuestionType.KnowledgeAudioOptions]: choice,
  [TestQuestionType.TrueFalse]: choice,
  [TestQuestionType.PictureOptions]: pictures,
  [TestQuestionType.KnowledgePictureOptions]: pictures,
  [TestQuestionType.WordScramble]: scramble,
  [TestQuestionType.SentenceScramble]: scramble,
  [TestQuestionType.Recognition]: {
    Question: RecognitionQuestion,
    canBeAnswered: (question) => !!getSpoken(question).sentence,
    isSpoken: true,
  },
  [TestQuestionType.Dialogue]: {
    Question: DialogueQuestion,
    canBeAnswered: ({ dialogues }) => !!dialogues?.[0]?.answer,
    isSpoken: true,
  },
}
