/*
 * Checks both limits of getLift: row two gives 560 + 80 - 400 = 240, while row three would need
 * 600 but stops at its fieldTop, 120.
 */
import { getLift } from '.'

test.each([
  ['a field above the keyboard stays', { top: 400, fieldTop: 100, fieldBottom: 160 }, 80, 0],
  ['a covered field rises with what belongs below it', { top: 400, fieldTop: 500, fieldBottom: 560 }, 80, 240],
  ['a tall field keeps its first line in sight', { top: 400, fieldTop: 120, fieldBottom: 700 }, 300, 120],
])('%s', (_, keyboard, offset, lift) => {
  expect(getLift(keyboard, offset)).toBe(lift)
})
