import type { ComponentType } from 'react'
import { TestComboType } from '@/core/constants/tests'
import { ClozeCombo } from '../cloze/ClozeCombo'
import { FreeCombo } from '../freeCombo/FreeCombo'
import { WritingCombo } from '../writing/WritingCombo'
import type { ComboProps } from './types'

/** How the questions of a combo are asked. */
export const comboTypes: Partial<Record<TestComboType, ComponentType<ComboProps>>> = {
  [TestComboType.FreeCombo]: FreeCombo,
  [TestComboType.ClozeCombo]: ClozeCombo,
  [TestComboType.WritingCombo]: WritingCombo,
}

/** Combos that tell a story first have a progress for the story, too. */
const withoutStory = [TestComboType.FreeCombo, TestComboType.TextCombo, TestComboType.ClozeCombo, TestComboType.WritingCombo]
export const hasStory = (type: TestComboType) => !withoutStory.includes(type)
