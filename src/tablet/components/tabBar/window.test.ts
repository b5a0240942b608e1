import { getFirstTab } from './window'

test.each([
  [0, 5, 10, 3],
  [5, 4, 10, 1],
  [0, 2, 10, undefined],
  [9, 8, 10, undefined],
  [0, 3, 4, undefined],
])('from tab %i to tab %i of %i, tab %p comes first', (from, to, count, first) => {
  expect(getFirstTab(from, to, count, 6)).toBe(first)
})
