import { color } from '../../palette'
import { at, type Drawing, type Point } from '../../shapes'
import type { Arm } from '../../tuki'
import { heart } from '../props'
import { act } from './stage'

const atMouth: Arm = { raise: -38, bend: -118, hand: 'open', layer: 'front' }

const hearts = (...places: readonly [...Point, scale: number][]): Drawing =>
  places.flatMap(([x, y, scale], index) =>
    at(x, y, index % 2 ? heart(color.pink, color.pinkSoft) : heart(), { scale, turn: index % 2 ? 12 : -10 }),
  )

/** Right! Tuki blows a kiss, and hearts fly. */
export const kiss = [
  act({ mouth: 'smile', left: { raise: 24 }, right: { raise: 24 } }),
  act({ eyes: 'happy', squash: 0.03, left: { raise: 20 }, right: atMouth, tilt: -3, wag: 8 }),
  act({ eyes: 'asleep', mouth: 'oh', look: [2, -1], left: { raise: 30 }, right: atMouth, tilt: 4, wag: 12 }),
  [
    ...act({
      eyes: 'wink',
      mouth: 'oh',
      look: [4, -2],
      left: { raise: 34 },
      right: { raise: 82, bend: 26, hand: 'open' },
      tilt: 4,
      wag: 4,
    }),
    ...hearts([204, 96, 0.5]),
  ],
  [
    ...act({
      eyes: 'happy',
      mouth: 'open',
      left: { raise: 44 },
      right: { raise: 104, bend: 20, hand: 'open' },
      tilt: 2,
      shift: [0, -2],
      wag: -6,
    }),
    ...hearts([212, 66, 0.8], [196, 100, 0.45]),
  ],
  [
    ...act({
      eyes: 'happy',
      mouth: 'open',
      jump: 12,
      left: { raise: 116, bend: 24, hand: 'open' },
      right: { raise: 116, bend: 24, hand: 'open' },
      legs: [12, 12],
      wag: -14,
    }),
    ...hearts([216, 38, 1], [206, 78, 0.6], [24, 52, 0.7]),
  ],
  [
    ...act({
      eyes: 'happy',
      mouth: 'open',
      squash: 0.04,
      left: { raise: 104, bend: 24, hand: 'open' },
      right: { raise: 104, bend: 24, hand: 'open' },
      wag: 10,
    }),
    ...hearts([218, 22, 0.8], [214, 56, 0.8], [18, 32, 0.9]),
  ],
  [
    ...act({ eyes: 'happy', tilt: -5, lean: -2, left: { raise: 40 }, right: { raise: 112, bend: 30, hand: 'open' }, wag: 2 }),
    ...hearts([222, 18, 0.4], [218, 34, 0.6], [16, 18, 0.6]),
  ],
  act({ eyes: 'happy', tilt: 2, left: { raise: 28 }, right: { raise: 40 }, wag: 6 }),
]
