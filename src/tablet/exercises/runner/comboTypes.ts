import type { ComponentType } from 'react'
import { TestComboType } from '@/core/constants/tests'
import { ClozeCombo } from '../cloze/ClozeCombo'
import { FreeCombo } from '../freeCombo/FreeCombo'
import { StoryBookCombo } from '../story/StoryBookCombo'
import { WritingCombo } from '../writing/WritingCombo'
import type { ComboProps } from './types'

/** How the questions of a combo are asked. */
export const comboTypes: Record<TestComboType, ComponentType<ComboProps>> = {
  [TestComboType.FreeCombo]: FreeCombo,
  [TestComboType.ClozeCombo]: ClozeCombo,
  [TestComboType.WritingCombo]: WritingCombo,
  [TestComboType.StoryBookCombo]: StoryBookCombo,
  [TestComboType.SoundStoryBookCombo]: StoryBookCombo,
  [TestComboType.PictureCombo]: StoryBookCombo,
  [TestComboType.AudioCombo]: StoryBookCombo,
  [TestComboType.TextCombo]: StoryBookCombo,
}

/** Combos that tell a story first have a progress for the story, too. */
const withoutStory = [TestComboType.FreeCombo, TestComboType.TextCombo, TestComboType.ClozeCombo, TestComboType.WritingCombo]
export const hasStory = (type: TestComboType) => !withoutStory.includes(type)
