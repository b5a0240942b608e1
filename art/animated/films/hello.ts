/*
 * Builds a wave of 110 frames, under two seconds at the 60 a second that `toLottie` writes. The
 * composition for the head swaps the quiet face for a laughing one, and `figureLayers` carries
 * that head through the stances of the body. Layers are listed from front to back, which is what
 * lets the left hand and arm pass over the head. The stances on 0 and 110 are the same, so the end
 * joins the beginning.
 */
import { headParts } from '../../tuki/head'
import type { Film } from '../lottie'
import { figureLayers, headLayers, headOf, type Stance } from '../rig'

const frames = 110

const look = { 10: [0, 0], 25: [7, -2.5], 85: [7, -2.5], 92: [0, 0] } as const
const { nose, mouth, eye, face, head: skull, leftEar, rightEar } = headLayers(look, { shades: 'near' })
const laughing = headParts({ eyes: 'happy', mouth: 'open' })
/**
 * Values glide between keys, so a swap takes two neighbouring frames: the quiet mouth has opacity
 * 1 on 9 and 0 on 10. It is back on 86, while the open one in front of it goes on shrinking until
 * 92.
 */
const head = headOf(frames, [
  nose,
  {
    ...mouth,
    name: 'mouth2',
    shows: laughing.mouth,
    scale: { 10: [0.5, 0.5], 25: [1, 1], 85: [1, 1], 92: [0.5, 0.5] },
    from: 10,
    until: 92,
  },
  { ...mouth, opacity: { 9: 1, 10: 0, 85: 0, 86: 1 } },
  { ...eye, name: 'eye2', shows: laughing.eye, from: 10, until: 86 },
  { ...eye, opacity: { 9: 1, 10: 0, 85: 0, 86: 1 } },
  face,
  skull,
  leftEar,
  rightEar,
])

const paw = { hand: 'open' } as const
const rest: Stance = { left: { ...paw, opening: 0.1 }, right: { raise: 24 } }
const windUp: Stance = {
  body: [0, -2],
  lean: 1,
  left: { ...paw, opening: 0.1, raise: 6 },
  right: { raise: 17 },
  wag: 4,
  head: { turn: 3, shift: [1, 0] },
  shadow: { width: 0.96 },
}
const high: Stance = {
  body: [-4, 2],
  lean: -4,
  left: { ...paw, raise: 124, bend: 26, turn: 10 },
  right: { raise: 38, turn: 10 },
  rightLeg: { turn: 4, shift: [-1, 0] },
  wag: -4,
  head: { turn: -4, shift: [-1, 1] },
  shadow: { width: 1.05, x: -3 },
}
const low: Stance = {
  body: [1, 2],
  lean: 2,
  left: { ...paw, raise: 104, bend: 14, turn: -16 },
  right: { raise: 30, turn: 0 },
  rightLeg: { turn: -1, shift: [0, 0] },
  wag: 12,
  head: { turn: 4, shift: [1, 1] },
  shadow: { width: 1.02, x: 1 },
}
const {
  head: front,
  body,
  left,
  right,
  tail,
  black,
} = figureLayers(
  { 0: rest, 10: windUp, 25: high, 40: low, 55: high, 70: low, 85: high, 100: windUp, 110: rest },
  { head, headName: 'head-hello' },
)

/** Waves and laughs. The waving arm passes in front of the head. */
export const hello: Film = {
  name: 'hello',
  size: [240, 240],
  frames,
  compositions: [head],
  layers: [left.hand, left.arm, front, body, left.leg, left.foot, tail, right.leg, right.foot, right.hand, right.arm, black],
}
