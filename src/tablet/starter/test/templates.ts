import type { ComponentType } from 'react'
import { TestQuestionType } from '@/core/constants/tests'
import type { QuizType } from './categories'
import { MultiSelectionPage } from './questions/MultiSelectionPage'
import { PartPage } from './questions/PartPage'
import { RecognitionPage } from './questions/RecognitionPage'
import { SceneSelectionPage } from './questions/SceneSelectionPage'
import { SingleInteractionSelectionPage } from './questions/SingleInteractionSelectionPage'
import { SingleSelectionOncePage } from './questions/SingleSelectionOncePage'
import { SingleSelectionPage } from './questions/SingleSelectionPage'
import { VideoPage } from './questions/VideoPage'
import { WordPage } from './questions/WordPage'
import type { StarterQuestion, StarterTemplateInputs } from './types'

type Template = ComponentType<StarterTemplateInputs>

const byCategory: Record<string, Template | undefined> = {
  video: VideoPage,
  word: WordPage,
  speaking: RecognitionPage,
  reading: RecognitionPage,
  vocabulary: SingleSelectionOncePage,
}
const byType: Record<QuizType, Template> = {
  [TestQuestionType.Part]: PartPage,
  [TestQuestionType.MultiSelection]: MultiSelectionPage,
  [TestQuestionType.SingleSelection]: SingleSelectionPage,
  [TestQuestionType.SingleInteractionSelection]: SingleInteractionSelectionPage,
  [TestQuestionType.SceneSelection]: SceneSelectionPage,
}

/** How a question is drawn: its part decides, and in the quiz its type. */
export const findTemplate = (category: string, { type }: StarterQuestion) =>
  category === 'quiz' ? byType[type as QuizType] : byCategory[category]
