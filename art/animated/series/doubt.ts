/*
 * Tells in nine pictures how Tuki puzzles over something until an idea comes. Each moment is a
 * pose from `act`, in five of them followed by a thought, which therefore lies over the figure.
 * The thought grows from picture to picture through its size, and its content changes from a
 * tangle to a bulb.
 */
import { color } from '../../palette'
import { bulb } from '../../pieces/things'
import { at, type Drawing, dot, line, merge } from '../../shapes'
import type { Arm } from '../../tuki'
import { act } from './stage'

/**
 * The arm folds back across the body, so it is put in the front layer.
 */
const atChin: Arm = { raise: -36, bend: -118, hand: 'hold', layer: 'front' }
const atCheek: Arm = { raise: 112, bend: 40, hand: 'rest' }

/** A thought beside the head, which grows out of two small ones. It lies over a white card. */
const thought = (size: number, content: Drawing = []): Drawing => {
  // Merged into one shape with one fill, so the five overlapping dots read as a single cloud.
  const cloud = merge(
    [...dot(0, 0, 22, ''), ...dot(-17, 7, 13, ''), ...dot(17, 7, 13, ''), ...dot(12, -10, 13, ''), ...dot(-13, -8, 13, '')],
    color.skySoft,
  )
  // The size also decides what is there: 0.5 gives just the two small dots, 0.9 adds the cloud.
  // The dots keep their own size; only cloud and content are scaled, about 216, 27.
  return [
    ...dot(198, 62, 3, color.skySoft),
    ...(size > 0.4 ? dot(204, 51, 5, color.skySoft) : []),
    ...(size > 0.6 ? at(216, 27, [...cloud, ...content], { scale: size }) : []),
  ]
}
const tangle = line('M-14 6C-16 -8 2 -14 6 -4C10 8 -8 12 -8 2C-8 -10 14 -12 14 2C14 8 8 10 4 8', 3.4, color.accent)
/**
 * Scaled once more with its cloud: at 1.05 the bulb ends up at 1.05 * 0.38, about 0.4.
 */
const idea = at(0, 0, bulb, { scale: 0.38 })

/** Something was wrong. Tuki wonders, is at a loss, and has an idea: once more! */
const moments = [
  act({ eyes: 'wide', mouth: 'oh', shift: [0, -2], left: { raise: 30 }, right: { raise: 30 }, wag: -8 }),
  act({ mouth: 'wavy', look: [4, -4], tilt: 4, left: atChin, wag: 6 }),
  [...act({ mouth: 'wavy', look: [7, -5], tilt: 6, left: atChin, wag: 10 }), ...thought(0.5)],
  [...act({ mouth: 'wavy', look: [7, -5], tilt: 5, left: atChin, wag: 4 }), ...thought(0.9, tangle)],
  [
    ...act({ eyes: 'sad', mouth: 'wavy', look: [-3, 2], tilt: -5, droop: 8, left: atCheek, right: atCheek, wag: 12 }),
    ...thought(1, tangle),
  ],
  [
    ...act({ eyes: 'sad', mouth: 'wavy', look: [3, 2], tilt: 5, droop: 8, left: atCheek, right: atCheek, wag: 14 }),
    ...thought(1, at(0, 0, tangle, { turn: 40 })),
  ],
  [
    ...act({
      eyes: 'wide',
      mouth: 'open',
      look: [5, -4],
      shift: [0, -3],
      squash: -0.02,
      left: { raise: 40 },
      right: { raise: 36 },
      wag: -12,
    }),
    ...thought(1.05, idea),
  ],
  [
    ...act({ eyes: 'happy', mouth: 'open', tilt: -4, jump: 6, left: { raise: 116, bend: 26, hand: 'thumb' }, wag: -16 }),
    ...thought(1, idea),
  ],
  act({ mouth: 'smile', tilt: -2, squash: 0.02, left: { raise: 34 }, right: { raise: 26 }, wag: 4 }),
]

// A little to the left, so that the thoughts have room.
export const doubt = moments.map((moment) => at(-13, 0, moment))
