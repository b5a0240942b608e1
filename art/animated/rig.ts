import { color } from '../palette'
import { at, type Drawing, mirror, type Point } from '../shapes'
import { type Arm, joints } from '../tuki'
import { arm, foot, hands, leg, shadow, sole, tail, torso, wrist } from '../tuki/body'
import { headParts, headSize, neck, slides } from '../tuki/head'
import type { Composition, Keys, Layer, Moving } from './lottie'

export const onEach = <T, R>(keys: Keys<T>, change: (value: T) => R): Keys<R> =>
  Object.fromEntries(Object.entries(keys).map(([frame, value]) => [frame, change(value)]))
const add = ([x, y]: Point, [dx, dy]: Point): Point => [x + dx, y + dy]

// Layers are named after the child's own left and right, drawings after the picture's: L-ear shows the right ear.

/** The middle of each part of the head, about which it turns and grows. */
const middles = {
  nose: [90, 75],
  mouth: [90, 94],
  eye: [90, 58],
  face: [90, 80],
  leftEar: [50, 36],
  rightEar: [130, 36],
} as const

const inShade = (ear: Drawing): Drawing =>
  ear.map((item) => ('fill' in item && item.fill === color.coat ? { ...item, fill: color.coatDusk } : item))

/** Both gleams of an eye are one figure here. */
const openEyes = headParts().eye.map((item) => ({ ...item, opacity: 1 }))
const nearEye = openEyes.slice(0, openEyes.length / 2)
const farEye = openEyes.slice(openEyes.length / 2)
const narrowEye = at(124, 58, at(-124, -58, farEye), { scale: [0.9, 1] })

type Turning = {
  /** The face also narrows on its far side. */
  narrows?: boolean
  /** The ear that comes forward gets more light; with `both`, the far one loses it. */
  shades?: 'near' | 'both'
}

/** The parts of a head that turns by sliding its features: `look` says how far, on which frames. */
export const headLayers = (look: Keys<Point>, { narrows, shades }: Turning = {}) => {
  const parts = { ...headParts(), eye: openEyes }
  const sliding = (name: string, part: keyof typeof middles, share: number, shows: Moving<Drawing> = parts[part]) => {
    const pivot = middles[part]
    return { name, shows, pivot, place: onEach(look, ([x, y]) => add(pivot, [x * share, y * share])) }
  }
  const eye = sliding('eye', 'eye', slides.eye)
  const lit = (ear: Drawing, isDark: (isTurned: boolean) => boolean) =>
    onEach(look, ([x]) => (isDark(x !== 0) ? inShade(ear) : ear))
  return {
    nose: sliding('nose', 'nose', slides.nose),
    mouth: sliding('mouth', 'mouth', slides.mouth),
    eye,
    /** The eyes one by one, for a head that turns so far that the far one shrinks. */
    nearEye: { ...eye, shows: nearEye },
    farEye: {
      ...eye,
      name: 'eye 2',
      shows: onEach(look, ([x]) => (x ? narrowEye : farEye)),
      scale: onEach(look, ([x]): Point => (x ? [0.98, 0.98] : [1, 1])),
    },
    face: narrows
      ? { name: 'face', shows: onEach(look, (way) => headParts({ look: way }).face) }
      : sliding('face', 'face', slides.face),
    head: { name: 'head', shows: parts.head },
    leftEar: sliding(
      'L-ear',
      'rightEar',
      slides.ear,
      lit(parts.rightEar, (isTurned) => shades === 'both' && isTurned),
    ),
    rightEar: sliding(
      'R-ear',
      'leftEar',
      slides.ear,
      lit(parts.leftEar, (isTurned) => !!shades && !isTurned),
    ),
  } satisfies Record<string, Layer>
}

/** A head with layers of its own, from front to back. */
export const headOf = (frames: number, layers: readonly Layer[]): Composition => ({ size: headSize, frames, layers })

/** How far an open hand has opened. */
type Opening = { opening?: number }
const handOf = ({ hand = 'rest', opening = 1 }: Arm & Opening) => {
  const [palm, ...fingers] = hands[hand]
  return opening === 1 ? hands[hand] : [palm!, ...at(0, 4, at(0, -4, fingers), { scale: opening })]
}

type Leg = { turn?: number; foot?: number; shift?: Point }
/** How the figure stands on one frame; what is left out is at rest. */
export type Stance = {
  /** Moves all of it. */
  shift?: Point
  /** Moves the body alone, which the legs allow within a few units. */
  body?: Point
  lean?: number
  head?: { turn?: number; shift?: Point }
  left?: Arm & Opening
  right?: Arm & Opening
  leftLeg?: Leg
  rightLeg?: Leg
  wag?: number
  curl?: number
  shadow?: { width?: number; x?: number }
}
type Build = {
  head: Composition
  /** The name of the layer that shows the head. */
  headName: string
  /** The figure's size, and the middle of the ground on which it stands. */
  size?: number
  ground?: Point
  soft?: readonly number[]
}

const [middle, floor, waist] = [120, 228, 204]

/** The whole figure in layers that hang together. A document puts them in its own order. */
export const figureLayers = (stances: Keys<Stance>, { head, headName, size = 1, ground = [middle, floor], soft }: Build) => {
  const moving = <T>(pick: (stance: Stance) => T) => onEach(stances, pick)
  const fit = ([x, y]: Point, shift: Point = [0, 0], more: Point = [0, 0]): Point => [
    ground[0] + (x - middle) * size + shift[0] + more[0],
    ground[1] + (y - floor) * size + shift[1] + more[1],
  ]
  const scale: Point = [size, size]

  const side = (name: 'L' | 'R') => {
    const isLeft = name === 'L'
    const sign = isLeft ? -1 : 1
    const draw = (drawing: Drawing) => (isLeft ? mirror(drawing) : drawing)
    const reflect = ([x, y]: Point): Point => (isLeft ? [2 * middle - x, y] : [x, y])
    const armOf = ({ left, right }: Stance) => (isLeft ? left : right) ?? {}
    const legOf = ({ leftLeg, rightLeg }: Stance) => (isLeft ? leftLeg : rightLeg) ?? {}
    return {
      arm: {
        name: `${name}-arm`,
        parent: 'body',
        soft,
        shows: moving((stance) => draw(arm(armOf(stance).bend))),
        place: reflect(joints.shoulder),
        turn: moving((stance) => sign * (armOf(stance).raise ?? 16)),
      },
      hand: {
        name: `${name}-hand`,
        parent: `${name}-arm`,
        soft,
        shows: moving((stance) => draw(handOf(armOf(stance)))),
        place: moving((stance): Point => {
          const { x, y } = wrist(armOf(stance).bend)
          return [sign * x, y]
        }),
        turn: moving((stance) => sign * (wrist(armOf(stance).bend).turn + (armOf(stance).turn ?? 0))),
      },
      leg: {
        name: `${name}-leg`,
        soft,
        scale,
        shows: draw(leg),
        place: moving((stance) => fit(reflect(joints.hip), stance.shift, legOf(stance).shift)),
        turn: moving((stance) => sign * (legOf(stance).turn ?? 0)),
      },
      /** The foot of a sitting child, seen from below. */
      sole: {
        name: `${name}-foot`,
        scale,
        shows: draw(sole),
        place: fit(reflect(joints.sole)),
        turn: sign * -16,
      },
      foot: {
        name: `${name}-foot`,
        parent: `${name}-leg`,
        soft,
        shows: draw(foot),
        place: [0, 18.5] as const,
        turn: moving((stance) => sign * (legOf(stance).foot ?? (legOf(stance).turn ?? 0) * -0.6)),
      },
    } satisfies Record<string, Layer>
  }

  return {
    head: {
      name: headName,
      parent: 'body',
      soft,
      shows: head,
      pivot: neck,
      place: moving((stance) => add(joints.neck, stance.head?.shift ?? [0, 0])),
      turn: moving((stance) => stance.head?.turn ?? 0),
    },
    body: {
      name: 'body',
      soft,
      scale,
      shows: torso,
      pivot: [middle, waist] as const,
      place: moving((stance) => fit([middle, waist], stance.shift, stance.body)),
      turn: moving((stance) => stance.lean ?? 0),
    },
    tail: {
      name: 'tail',
      parent: 'body',
      soft,
      shows: moving((stance) => tail(stance.curl)),
      place: joints.tail,
      turn: moving((stance) => stance.wag ?? 0),
    },
    left: side('L'),
    right: side('R'),
    black: {
      name: 'black',
      soft,
      shows: shadow,
      pivot: [middle, floor] as const,
      place: moving((stance) => fit([middle, floor], [stance.shadow?.x ?? 0, 0])),
      scale: moving((stance): Point => [size * (stance.shadow?.width ?? 1), size]),
    },
  } satisfies Record<string, unknown>
}

const holding = { raise: 48, bend: -30, turn: -42, hand: 'hold' } as const
/** Sits and holds a book by its edges. */
export const reading: Stance = { left: holding, right: holding }
