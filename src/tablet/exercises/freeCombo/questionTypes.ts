import type { ComponentType } from 'react'
import { TestQuestionType } from '@/core/constants/tests'
import { ChoiceQuestion } from '../choice/ChoiceQuestion'
import { PictureQuestion } from '../choice/PictureQuestion'
import type { QuestionProps } from '../question/types'
import { ScrambleQuestion } from '../scramble/ScrambleQuestion'
import { DialogueQuestion } from '../speech/DialogueQuestion'
import { RecognitionQuestion } from '../speech/RecognitionQuestion'

type QuestionKind = {
  Question: ComponentType<QuestionProps>
  /** The answer is recorded: it can be tried again, and only a good one goes on by itself. */
  isSpoken?: boolean
  /** In a practice the answer counts only when it is confirmed. */
  isConfirmed?: boolean
}

const choice: QuestionKind = { Question: ChoiceQuestion }
const scramble: QuestionKind = { Question: ScrambleQuestion, isConfirmed: true }
const pictures: QuestionKind = { Question: PictureQuestion }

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
  [TestQuestionType.Recognition]: { Question: RecognitionQuestion, isSpoken: true },
  [TestQuestionType.Dialogue]: { Question: DialogueQuestion, isSpoken: true },
}
