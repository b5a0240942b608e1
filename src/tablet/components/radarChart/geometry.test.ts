/*
 * Checks at which angles the axes stand, which results get one, how one or two values become a
 * closed shape, and how far out a value lies.
 */
import { defaultRings, getAxes, getCorners, getRadiusShare } from './geometry'

const titles = { listening: 'L', grammar: 'G', vocabulary: 'V', reading: 'R', spelling: 'S', writing: 'W' }

// Three axes are 120 degrees apart and begin half a step in, at 60; four begin at 0.
test.each([
  [3, [60, 180, 300]],
  [4, [0, 90, 180, 270]],
  [5, [36, 108, 180, 252, 324]],
  [6, [30, 90, 150, 210, 270, 330]],
])('%i axes', (count, angles) => {
  const summary = Object.fromEntries(
    Object.keys(titles)
      .slice(0, count)
      .map((key) => [key, 50]),
  )
  expect(getAxes({ overall: 50, ...summary }, titles, 60).map(({ angle }) => angle)).toEqual(angles)
})

// One value gets three more corners of 0, two values get one more each.
test.each([
  [[{ value: 80, angle: 180 }], [180, 270, 360, 450]],
  [
    [
      { value: 80, angle: 90 },
      { value: 60, angle: 270 },
    ],
    [90, 180, 270, 360],
  ],
])('so few values still enclose the middle: %j', (axes, angles) => {
  expect(getCorners(axes).map(({ angle }) => angle)).toEqual(angles)
})

test('a value just below the mark is not lifted over it, and a text that waits for its teacher has none', () => {
  // Homework has no title and so no axis. The order is that of the titles, not of the summary.
  const axes = getAxes({ grammar: 59.9, listening: 85.9, homework: 70, writing: 0 }, titles, 60)
  expect(axes).toMatchObject([
    { key: 'listening', value: 85, isPass: true },
    { key: 'grammar', value: 59, isPass: false },
  ])
})

// 30 is halfway from 0 to 60 and lies halfway between their rings; 80 lies right on its own.
test.each([
  [0, 5 / 12],
  [30, 5 / 12 + (23 / 30 - 5 / 12) / 2],
  [60, 23 / 30],
  [80, 53 / 60],
  [100, 1],
])('%i % lies at %f of the radius', (value, share) => expect(getRadiusShare(value, defaultRings)).toBeCloseTo(share))
