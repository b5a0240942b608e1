import { dealComboTestFiles, withLocalFiles } from '@/core/models/testFiles'
import { isAskable } from '../exercises/askable'
import type { PlacementQuestionSet } from './placementModels'

/** A set with its pictures and sounds on the device, so that no question waits for them. Rejects where nothing can be asked. */
export const loadSet = async (set: PlacementQuestionSet): Promise<PlacementQuestionSet> => {
  const combo = { ...set.tests, tests: (set.tests.tests ?? []).filter(isAskable) }
  if (!combo.tests.length) throw new Error('no question that can be asked')
  const files = await dealComboTestFiles(combo)
  const { tests } = withLocalFiles({ tests: [combo] }, files)
  return { ...set, tests: tests[0]! }
}
