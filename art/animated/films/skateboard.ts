/*
 * Builds a ride of 286 frames on one table of stances: crouch, jump, landing, two pushes and the
 * start of a third, then a jump down to rest. `figureLayers` moves the limbs by that table, and
 * `onEach` draws the belly anew for the same frames. Board and scenery have frames of their own,
 * so a change to the stances has to be matched there: the board is in place on 38, two frames
 * before the landing, and leaves from 226.
 */
import { color } from '../../palette'
import { flower, grass } from '../../pieces/nature'
import { at, both, box, type Drawing, dot, limb, merge, type Point, path } from '../../shapes'
import { torso } from '../../tuki/body'
import type { Film, Keys, Layer } from '../lottie'
import { figureLayers, headLayers, headOf, onEach, type Stance } from '../rig'

const frames = 286

const ahead: Point = [0, 0]
const turned: Point = [8, -1]
const look = { 10: ahead, 30: turned, 225: turned, 249: ahead }
const { nose, mouth, nearEye, farEye, face, head: skull, leftEar, rightEar } = headLayers(look, { narrows: true, shades: 'both' })
const head = headOf(frames, [
  nose,
  { ...mouth, turn: { 10: 0, 30: -4, 225: -4, 249: 0 } },
  farEye,
  nearEye,
  face,
  skull,
  leftEar,
  { ...rightEar, scale: onEach(look, ([x]): Point => (x ? [1.04, 1.04] : [1, 1])) },
])

// The ground lies at 0, the deck of the board above it.
const deck = -13
const rest: Stance = { left: { raise: 26 }, right: { raise: 24 } }
const crouch: Stance = {
  body: [0, 8],
  lean: 5,
  left: { raise: -6 },
  right: { raise: 52 },
  head: { turn: -3, shift: [2, 3] },
  wag: 14,
  shadow: { width: 1.1 },
}
const flight: Stance = {
  shift: [0, -44],
  lean: 0,
  left: { raise: 96 },
  right: { raise: 100 },
  leftLeg: { turn: 22 },
  rightLeg: { turn: 22 },
  head: { turn: 2, shift: [0, -1] },
  wag: -14,
  shadow: { width: 0.72 },
}
const landing: Stance = {
  shift: [0, deck],
  body: [2, 8],
  lean: 8,
  left: { raise: 70 },
  right: { raise: 76 },
  head: { turn: -2, shift: [2, 3] },
  wag: 16,
}

/** One push, on the frames of its 80: the leg reaches ahead, treads the ground, drives it back and swings up again. */
const push: Keys<Stance> = {
  0: { body: [1, 1], head: { turn: -2 }, left: { raise: 34 }, right: { raise: 58 }, wag: 2 },
  15: {
    body: [0, -1],
    head: { turn: -5, shift: [-1, 0] },
    left: { raise: 4 },
    right: { raise: 78 },
    leftLeg: { turn: 44, shift: [3, -2] },
    wag: 10,
  },
  25: {
    body: [2, 6],
    head: { turn: -3, shift: [1, 1] },
    left: { raise: 12 },
    right: { raise: 70 },
    leftLeg: { turn: 22, foot: -22, shift: [5, 9] },
    wag: 6,
  },
  40: {
    body: [4, 6],
    head: { turn: 1, shift: [2, 1] },
    left: { raise: 62 },
    right: { raise: 34 },
    leftLeg: { turn: -48, foot: 20, shift: [-4, 8] },
    wag: 15,
  },
  60: {
    body: [2, 0],
    head: { shift: [1, 0] },
    left: { raise: 52 },
    right: { raise: 44 },
    leftLeg: { turn: -30, foot: 30, shift: [-2, -1] },
    wag: 8,
  },
}
/**
 * The stance is spread last, so a push could replace the height of the deck or the lean of 6. None
 * of those above names either, which keeps the standing foot on the board.
 */
const riding = (stance: Stance): Stance => ({ shift: [0, deck], lean: 6, ...stance })
/**
 * The third push is cut short after its frame 15, on 225, with the leg still ahead, and goes over
 * into the jump on 250. Keys of an object are strings, hence the `+`: without it 50 and '15' would
 * make '5015' instead of 65.
 */
const pushes = Object.fromEntries(
  [50, 130, 210].flatMap((start) =>
    Object.entries(push)
      .filter(([frame]) => start < 210 || +frame <= 15)
      .map(([frame, stance]) => [start + +frame, riding(stance)]),
  ),
)
const stances: Keys<Stance> = { 0: rest, 10: crouch, 30: flight, 40: landing, ...pushes, 250: flight, 261: crouch, 286: rest }

/**
 * The soft frames are the tops of the two jumps, 30 and 250, and the final rest: the figure slows
 * down as it nears them instead of stopping short.
 */
const figure = figureLayers(stances, { head, headName: 'head-skateboard', size: 0.74, ground: [120, 226], soft: [30, 250, 286] })
const { left, right, body, tail, black } = figure

/** The belly gives way when the body is pressed down. */
const [coat, side, neckShadow, belly] = torso
/**
 * The belly is scaled about its own middle, [120, 172], and gets wider as it gets lower. For
 * `crouch`, with y 8, the scale is [1.048, 0.936] and the middle sinks to 174.4. A stance without
 * `body` leaves it as drawn. The corners stay the same in number, as an outline that bends needs.
 */
const pressed = ({ body: [x, y] = [0, 0] }: Stance): Drawing => [
  coat!,
  side!,
  neckShadow!,
  ...at(120 + x, 172 + y * 0.3, at(-120, -172, [belly!]), { scale: [1 + y * 0.006, 1 - y * 0.008] }),
]
/** This leg swings in front of the body, so its upper end has the colour of the coat. */
const thigh = { length: 20, bend: 0 }
/**
 * Later shapes of a drawing lie in front, so the cocoa part covers the coat where the two meet.
 */
const frontLeg = [
  ...limb(thigh, [10.5, 12, 12.5], color.coat, [0.32, 0.6], [0.35, 0.3]),
  ...limb(thigh, [12.5, 12.5], color.cocoa, [0.5, 1], [0.35, 0.2]),
]

const board: Drawing = [
  ...both([...dot(-34, 2, 5.5, color.ink), ...dot(-34, 2, 2.2, color.stone)], 0),
  ...path(
    'M-60 -12C-56 -8 -50 -6.5 -44 -6.5L44 -6.5C50 -6.5 56 -8 60 -12C63 -14 66 -10 63 -7.5C57 -2.5 51 -1 44 -1L-44 -1C-51 -1 -57 -2.5 -63 -7.5C-66 -10 -63 -14 -60 -12Z',
    color.grape,
  ),
  ...box(-44, -6.5, 88, 2, 1, color.grapeLight),
]
/**
 * The board reaches less than 66 to either side, so at -80 and at 320 it lies wholly outside the
 * picture, which runs from 0 to 240.
 */
const behind: Point = [-80, 219]
const beneath: Point = [120, 219]
const beyond: Point = [320, 219]

/** Something that Tuki passes. */
const passing = (name: string, shows: Drawing, start: number, scale: number): Layer => ({
  name,
  shows,
  place: { [start]: [280, 227], [start + 75]: [-40, 227] },
  scale: [scale, scale],
  from: start,
  until: start + 76,
})

/** Jumps on a skateboard, rides and jumps off again. */
/** Flat, for a film is read point by point. */
const bush = (light: string = color.leaf, deep: string = color.leafDeep): Drawing => [
  ...merge([...dot(-20, -12, 14, ''), ...dot(2, -20, 18, ''), ...dot(22, -12, 13, ''), ...box(-34, -14, 69, 14, 7, '')], deep),
  ...merge([...dot(-20, -13, 10, ''), ...dot(-2, -22, 13, '')], light),
]

/**
 * The scenery stands last in the list and so goes by behind the figure and the board. It belongs
 * to the ride: the first piece enters on 46, after the landing on 40, and the last is gone on 218,
 * before the jump that starts from 225.
 */
export const skateboard: Film = {
  name: 'skateboard',
  size: [240, 240],
  frames,
  compositions: [head],
  layers: [
    figure.head,
    left.hand,
    left.arm,
    { ...left.leg, shows: frontLeg },
    left.foot,
    { ...body, shows: onEach(stances, pressed) },
    tail,
    right.leg,
    right.foot,
    right.hand,
    right.arm,
    {
      name: 'skateboard',
      shows: board,
      place: { 12: behind, 38: beneath, 226: beneath, 252: beyond, 256: beyond, 262: behind },
      // It goes back unseen to where it came from.
      opacity: { 254: 1, 255: 0, 263: 0, 264: 1 },
    },
    black,
    passing('flower', [...at(0, -14, flower()), ...grass()], 46, 0.9),
    passing('bush', bush(), 78, 0.9),
    passing('grass', grass(), 112, 1.1),
    passing('bush', bush(color.leafLight, color.leaf), 142, 0.7),
  ],
}
