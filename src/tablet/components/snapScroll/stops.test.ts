import { getNearestStop } from './stops'

test.each([
  [2.5, 2],
  [2.51, 3],
  [-0.7, 0],
  [9.4, 4],
])('let go at %f rows of five, it rests at row %i', (rows, stop) => {
  expect(getNearestStop(rows * 65, 65, 5)).toBe(stop)
})
