/*
 * Pins the limit: "iPad3,3" counts as 33 and is refused, "iPad3,4" as 34 and passes.
 */
import { isTooOld } from './oldTablets'

test.each([
  ['iPad3,3', true],
  ['iPad2,5', true],
  ['iPad3,4', false],
  ['iPad11,1', false],
  ['Pixel 2', false],
])('%s is too old for classes: %s', (modelId, expected) => expect(isTooOld(modelId)).toBe(expected))
