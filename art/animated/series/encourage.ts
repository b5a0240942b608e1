/*
 * Builds nine wide pictures in which Tuki cheers with two pompoms while the sun climbs and sinks
 * again behind a hill. A list of scenes holds what changes: pose, height of the sun, hops and
 * hearts. `scene` turns each entry into a drawing, laying sun, land, friends, Tuki and hearts over
 * one another in that order. The land is drawn once and shared, as nothing in it depends on the
 * moment.
 */
import { color } from '../../palette'
import { smallBird } from '../../pieces/animals/birds'
import { cat } from '../../pieces/animals/cat'
import { dog } from '../../pieces/animals/dog'
import { greens, leafyBush, leafyTree } from '../../pieces/landscape/trees'
import { flower, grass } from '../../pieces/nature'
import { at, both, type Drawing, dot, merge, path, scatter } from '../../shapes'
import type { Arm } from '../../tuki'
import { heart } from '../props'
import { act, type Moment } from './stage'

// The stage is 1112 × 420 and lies on a dark ground. Tuki cheers on a hill in its middle.
const [middle, floor, size] = [556, 366, 1.22]

/**
 * Spreads copies evenly around 0, 0 by turning them, so the shape must be drawn off the centre.
 * With 14 copies and a turn of 9 they stand at 9, 34.7, 60.4 degrees and so on.
 */
const ring = (count: number, shape: Drawing, turn = 0): Drawing =>
  Array.from({ length: count }, (_, index) => at(0, 0, shape, { turn: turn + (index * 360) / count })).flat()

const pompom = (fill: string, light: string): Drawing => {
  // The small dots reach from 10 to 26 off the centre and the middle one to 21, so they overlap
  // and merge into one scalloped outline.
  const fluff = merge([...dot(0, 0, 21, ''), ...ring(11, dot(0, -18, 8, ''))], fill)
  return [...fluff, ...at(-4, -4, merge([...dot(0, 0, 10, ''), ...ring(8, dot(0, -11, 5, ''))], light))]
}
/**
 * Takes the thing first and the angles later, so each pompom is built once and every scene only
 * says how the arm stands. The pompom's middle lies 16 from the origin of what the arm holds.
 */
const holding =
  (drawing: Drawing) =>
  (raise: number, bend = 0): Arm => ({ raise, bend, hand: 'hold', holds: at(0, 16, drawing) })
const left = holding(pompom(color.red, color.redLight))
const right = holding(pompom(color.sky, color.skyLight))

/**
 * The rays turn by half a degree for each unit that the sun rises: at 18 its middle is at 252 - 18
 * = 234 and the rays have turned by 9 degrees.
 */
const sun = (height: number): Drawing =>
  at(middle, 252 - height, [
    ...ring(14, path('M-13 -126C-8 -121 8 -121 13 -126L4 -158C3 -161 -3 -161 -4 -158Z', color.sun), height / 2),
    ...dot(0, 0, 112, color.sun),
    ...dot(-12, -12, 90, color.sunLight, 0.6),
  ])

/**
 * Trees come before the hills, which hide the feet of their trunks; bushes, flowers and grass come
 * after and stand on them.
 */
const land: Drawing = [
  ...at(180, 354, leafyTree('round', greens.summer, 2), { scale: 0.64 }),
  ...at(944, 354, leafyTree('round', greens.lime, 3), { scale: 0.55 }),
  ...path(
    'M96 404C120 352 210 332 300 350C380 330 470 336 556 346C642 336 732 330 812 350C902 332 992 352 1016 404C1016 409 1012 412 1006 412L106 412C100 412 96 409 96 404Z',
    color.leafDeep,
  ),
  ...path('M196 412C230 372 330 356 430 362C512 346 600 346 682 362C782 356 882 372 916 412Z', color.leaf),
  ...both(at(256, 378, leafyBush(greens.lime, 4), { scale: 0.62 }), middle),
  ...scatter('340,398 470,400 668,402 792,396', flower(), { scale: 1.1 }),
  ...scatter('306,404 520,406 640,406 822,406', grass(), { scale: 0.8 }),
]

type Scene = {
  tuki: Moment
  /** How far the sun has risen. */
  sun: number
  /** How high the friends hop: cat, dog, bird. */
  hops?: readonly [number, number, number]
  /**
   * Places on the stage as `x,y` pairs with spaces between; without them no hearts are drawn.
   */
  hearts?: string
  /**
   * Goes with `hearts` and has no effect alone.
   */
  heartSize?: number
}
/**
 * Hops are subtracted because y grows downwards: a hop of 24 lifts the cat from 384 to 360. Tuki's
 * own 120, 228, the middle of the ground under the feet, is brought to `middle`, `floor`: 556 -
 * 146.4 = 409.6 across and 366 - 278.16 = 87.84 down.
 */
const scene = ({ tuki, sun: height, hops = [0, 0, 0], hearts, heartSize }: Scene): Drawing => [
  ...sun(height),
  ...land,
  ...at(392, 384 - hops[0], cat({ does: 'sit', shadow: false }), { scale: 1.1 }),
  ...at(722, 384 - hops[1], dog({ does: 'sit', faces: 'left', shadow: false }), { scale: 1.1 }),
  ...at(178, 270 - hops[2], smallBird({ shadow: false }), { scale: 1.3 }),
  ...at(middle - 120 * size, floor - 228 * size, act(tuki), { scale: size }),
  ...(hearts ? scatter(hearts, heart(), { scale: heartSize }) : []),
]

/** Tuki cheers for whoever tries, to the left, to the right and with a leap, and the sun comes up. */
const scenes: Scene[] = [
  { sun: 0, tuki: { left: left(38), right: right(38) } },
  { sun: 2, tuki: { eyes: 'happy', squash: 0.05, left: left(34, -64), right: right(34, -64), wag: 16 } },
  {
    sun: 6,
    hops: [16, 0, 0],
    tuki: { mouth: 'open', look: [-5, -3], tilt: -4, lean: -3, left: left(122, 14), right: right(52), wag: -4 },
  },
  {
    sun: 9,
    hops: [0, 16, 8],
    tuki: { mouth: 'open', look: [5, -3], tilt: 4, lean: 3, left: left(52), right: right(122, 14), wag: 12 },
  },
  { sun: 11, hops: [8, 8, 0], tuki: { eyes: 'happy', squash: 0.05, left: left(64, -20), right: right(64, -20), wag: 20 } },
  {
    sun: 18,
    hops: [24, 20, 18],
    hearts: '420,150 694,140 372,210 752,212',
    heartSize: 0.75,
    tuki: { eyes: 'happy', mouth: 'open', jump: 34, left: left(124, 18), right: right(124, 18), legs: [30, 30], wag: -18 },
  },
  {
    sun: 17,
    hops: [10, 14, 26],
    hearts: '396,108 722,96 330,174 796,170',
    heartSize: 1.1,
    tuki: { eyes: 'happy', mouth: 'open', squash: 0.04, left: left(104, 14), right: right(104, 14), wag: 14 },
  },
  {
    sun: 11,
    hops: [0, 4, 10],
    hearts: '380,66 744,56 300,132 830,124',
    heartSize: 1.1,
    tuki: { eyes: 'wink', mouth: 'open', tilt: 5, left: left(46), right: right(108, 16), wag: 6 },
  },
  {
    sun: 5,
    hearts: '372,34 756,30 282,92 850,84',
    heartSize: 0.65,
    tuki: { eyes: 'happy', tilt: -3, left: left(42), right: right(50), wag: 2 },
  },
]
/**
 * `map` also hands over the index, which `scene` here doesn't take.
 */
export const encourage = scenes.map(scene)
