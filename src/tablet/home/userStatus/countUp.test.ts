import { range } from 'es-toolkit'
import { countUp } from './countUp'

test('coins are counted up in ever smaller steps, and spent ones are gone at once', () => {
  const shown = [0]
  while (shown.at(-1) !== 1234) shown.push(countUp(shown.at(-1)!, 1234))
  expect(shown).toEqual([0, ...range(500, 1201, 70), ...range(1205, 1226, 5), ...range(1226, 1235)])
  expect(countUp(1234, 1000)).toBe(1000)
})
