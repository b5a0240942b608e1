import { dealComboTestFiles, withLocalFiles } from '@/core/models/testFiles'
import type { PlacementQuestionSet } from './placementModels'

/** A set with its pictures and sounds on the device, so that no question waits for them. */
export const loadSet = async (set: PlacementQuestionSet): Promise<PlacementQuestionSet> => {
  const files = await dealComboTestFiles(set.tests)
  const { tests } = withLocalFiles({ tests: [set.tests] }, files)
  return { ...set, tests: tests[0]! }
}
