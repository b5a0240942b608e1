import { at, type Drawing, dot, type Fill, mirror, turnAbout, within } from '../shapes'
import { arm, foot, type Hand, hands, leg, shadow, sole, tail, torso, wrist } from './body'
import { type Face, head, neck } from './head'

export { type Face, head }

export type Arm = {
  /** Degrees away from the body: 0 hangs down, 90 points sideways, 170 up. */
  raise?: number
  /** How far the forearm is bent towards the body or, when raised, upwards. */
  bend?: number
  /** The hand's own turn at the wrist. */
  turn?: number
  hand?: Hand
  /** Something in the hand, drawn with the grip at 0, 0. */
  holds?: Drawing
  /** Where the arm passes: a raised arm is in front of the head unless this says otherwise. */
  layer?: 'back' | 'body' | 'front'
}
export type Pose = Face & {
  left?: Arm
  right?: Arm
  /** Degrees by which the head, the whole figure and the tail are turned. */
  tilt?: number
  lean?: number
  wag?: number
  /** How much more than usual the tail is bent. */
  curl?: number
  /** Degrees of each leg from standing, or sitting with the soles to the front. */
  legs?: readonly [left: number, right: number] | 'sit'
  /** How high above the ground. */
  jump?: number
  /** Drawn on the head, in the head's own box of 180 × 110. */
  wears?: Drawing
  /** Drawn in front of the body but behind arms and head, and behind the body. */
  front?: Drawing
  back?: Drawing
  shadow?: boolean
}

/** Where the parts turn, on a canvas of 240 × 240 whose ground is at 228. Those of the right side are mirrored at 120. */
export const joints = { neck: [120, 124], shoulder: [94, 142], hip: [105, 201], tail: [142, 196], sole: [96, 214] } as const

const armOf = ({ raise = 16, bend = 0, turn = 0, hand = 'rest', holds = [] }: Arm) => {
  const end = wrist(bend)
  return at(...joints.shoulder, [...arm(bend), ...at(end.x, end.y, [...holds, ...hands[hand]], { turn: end.turn + turn })], {
    turn: raise,
  })
}

const legOf = (turn: number) => at(...joints.hip, [...leg, ...at(0, 18.5, foot, { turn: -turn * 0.6 })], { turn })
const sittingLegs = (): Drawing => {
  const one = at(...joints.sole, sole, { turn: -16 })
  return [...one, ...mirror(one, 120)]
}

/** Tuki, the young red panda, on a canvas of 240 × 240. */
export const tuki = (pose: Pose = {}): Drawing => {
  const {
    left = {},
    right = {},
    tilt = 0,
    lean = 0,
    wag = 0,
    curl = 0,
    legs = [0, 0],
    jump = 0,
    wears = [],
    front = [],
    back = [],
  } = pose
  const arms = [left, right].map((one, index) => ({
    layer: one.layer ?? ((one.raise ?? 0) > 75 ? 'front' : 'body'),
    drawing: index ? mirror(armOf(one), 120) : armOf(one),
  }))
  const armsIn = (layer: Arm['layer']) => arms.filter((one) => one.layer === layer).flatMap(({ drawing }) => drawing)
  const skull = turnAbout(...joints.neck, tilt, at(joints.neck[0] - neck[0], joints.neck[1] - neck[1], [...head(pose), ...wears]))
  const isSitting = legs === 'sit'
  const figure = [
    ...back,
    ...at(...joints.tail, tail(curl), { turn: wag }),
    ...armsIn('back'),
    ...(isSitting ? [] : [...legOf(legs[0]), ...mirror(legOf(legs[1]), 120)]),
    ...torso,
    ...(isSitting ? sittingLegs() : []),
    ...front,
    ...armsIn('body'),
    ...skull,
    ...armsIn('front'),
  ]
  return [...(pose.shadow === false ? [] : shadow), ...turnAbout(120, 226, lean, at(0, -jump, figure))]
}

/** Tuki's face and shoulders in a round picture, 0, 0 in its middle. */
export const tukiPortrait = (radius: number, ground: Fill, pose: Pose = {}): Drawing => {
  const frame = dot(0, 0, radius, ground)
  const scale = radius / 90
  return [...frame, ...within(frame, at(-120 * scale, -78 * scale, tuki({ shadow: false, ...pose }), { scale }))]
}
