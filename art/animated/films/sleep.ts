/*
 * Builds a nap of 348 frames around two breaths. `breaths` hands the same five frames to the
 * stances, the open mouth and the bubble, so that they swell and sink together, and the hat
 * follows a little later. The face falls asleep in steps: the head sinks and the eyes close by 39,
 * and the mouth opens on 60. The legs are not among the layers, and the blanket lies where they
 * would be, with the hands over it and the arms beneath.
 */
import { color } from '../../palette'
import { type Drawing, dot, oval, type Point, path } from '../../shapes'
import { headParts } from '../../tuki/head'
import type { Composition, Film } from '../lottie'
import { figureLayers, headLayers, headOf, onEach, type Stance } from '../rig'

const frames = 348

/** Two long breaths: the value of a breath in, and of a breath out. */
const breaths = <T>(inward: T, outward: T, [first, second]: Point = [111, 209]) => ({
  60: outward,
  [first]: inward,
  160: outward,
  [second]: inward,
  260: outward,
})

const z = path('M-8 -9L8 -9L8 -4.5L-1 4.5L8 4.5L8 9L-8 9L-8 4.5L1 -4.5L-8 -4.5Z', color.grape)
const letter: Composition = {
  size: [80, 70],
  frames: 70,
  layers: [
    {
      name: 'ZZZ',
      shows: z,
      place: { 0: [14, 56], 70: [64, 14] },
      scale: { 0: [0.5, 0.5], 70: [1.2, 1.2] },
      turn: { 0: -8, 70: 10 },
      opacity: { 0: 0, 10: 1, 40: 1, 70: 0 },
    },
  ],
}
/**
 * Three copies of one letter set off 25 frames apart, and the last ends on 50 + 70 = 120, the
 * length given here. A composition within a composition has to stand in the film's `compositions`
 * as well, as the same object: `layersOf` makes the reference from its place in that list.
 */
const letters: Composition = {
  size: [80, 70],
  frames: 120,
  layers: [0, 25, 50].map((start) => ({ name: 'z', shows: letter, start, from: start, until: start + 70 })),
}

const cap: Drawing = [
  ...path('M54 66C58 34 80 12 108 12C134 12 152 32 157 56C153 61 146 63 139 61L127 65C110 54 70 54 53 65Z', color.grape),
  ...dot(84, 40, 4.5, color.sunLight),
  ...dot(108, 30, 4.5, color.sunLight),
  ...dot(151, 58, 8.5, color.cream),
]
const brim = path('M46 66C60 50 120 50 134 66C139 72 134 79 127 77C111 67 69 67 53 77C46 79 41 72 46 66Z', color.cream)
/**
 * The hat lags behind the body, whose breaths are fullest on 111 and 209, by 2 and then 4 frames.
 */
const rhythm: Point = [113, 213]
/**
 * The film hangs this on the head with the pivot [0, 50] at [0, 0], so heights here are 50 more
 * than in the head. The top of the cap, at 12, thus stands 38 above the head's zero and has room
 * in this composition.
 */
const hat: Composition = {
  size: [180, 110],
  frames,
  layers: [
    { name: 'hat1', shows: cap, pivot: [90, 62], place: breaths([91.5, 61], [90, 62], rhythm), turn: breaths(4, 0, rhythm) },
    { name: 'hat2', shows: brim, pivot: [90, 66], scale: breaths([1.04, 1], [1, 1], rhythm) },
  ],
}

/**
 * The pivot is the leftmost point of the bubble, 27 - 17 = 10, and the head places that same point
 * at [107, 81]. So it stays put there while the bubble grows away from it.
 */
const bubble: Composition = {
  size: [50, 50],
  frames,
  layers: [
    {
      name: 'bubble',
      shows: [...dot(27, 25, 17, color.skyLight, 0.7), ...oval(21, 18, 4, 2.6, color.white, 0.9, -36)],
      pivot: [10, 25],
      scale: breaths([1, 1], [0.45, 0.45]),
    },
  ],
}

const ahead: Point = [0, 0]
const nodding: Point = [6, 3]
const look = { 10: ahead, 25: nodding, 291: nodding, 315: ahead }
const { nose, mouth, eye, face, head: skull, leftEar, rightEar } = headLayers(look, { narrows: true, shades: 'near' })
/**
 * Open and closed parts swap between neighbouring frames: the open eye has opacity 1 on 38 and 0
 * on 39, where `eye2` begins. Both eyes and mouth are back on 261, just after the last breath out.
 */
const head = headOf(frames, [
  {
    name: 'qipao',
    shows: bubble,
    pivot: [10, 25],
    place: [107, 81],
    turn: 10,
    opacity: { 60: 0, 79: 1, 243: 1, 260: 0 },
    from: 60,
    until: 263,
  },
  {
    ...mouth,
    name: 'mouth2',
    shows: headParts({ mouth: 'oh' }).mouth,
    scale: breaths([1.1, 1.1], [0.7, 0.6]),
    from: 60,
    until: 261,
  },
  nose,
  { ...mouth, turn: { 10: 0, 25: -4, 291: -4, 315: 0 }, opacity: { 59: 1, 60: 0, 260: 0, 261: 1 } },
  { ...eye, name: 'eye2', shows: headParts({ eyes: 'asleep' }).eye, from: 39, until: 261 },
  { ...eye, opacity: { 38: 1, 39: 0, 260: 0, 261: 1 } },
  face,
  skull,
  leftEar,
  { ...rightEar, scale: onEach(look, ([x]): Point => (x ? [1.03, 1.03] : [1, 1])) },
])

const folded = { raise: 34, bend: -58, hand: 'rest' } as const
const awake: Stance = { left: folded, right: folded }
const asleep: Stance = { ...awake, head: { turn: 7, shift: [1, 2] } }
const full: Stance = { ...awake, head: { turn: 5, shift: [1, 0] }, body: [0, -1.5], wag: -3 }
/**
 * The head stays sunk from 260 to 291 although the eyes are open by then, and rises until 315. The
 * name 'head' is the one by which the hat finds its parent; under another name the hat would no
 * longer move along.
 */
const figure = figureLayers(
  { 10: awake, 39: asleep, ...breaths(full, asleep), 291: asleep, 315: awake },
  { head, headName: 'head', size: 0.9, ground: [112, 230] },
)

const pillow: Drawing = [
  ...path(
    'M30 88C52 80 172 80 194 88C204 92 204 104 200 112C206 140 206 168 200 190C204 200 200 210 190 212L34 212C24 210 20 200 24 190C18 168 18 140 24 112C20 104 20 92 30 88Z',
    color.white,
  ),
  ...path(
    'M194 88C204 92 204 104 200 112C206 140 206 168 200 190C204 200 200 210 190 212L150 212C186 190 194 130 182 85.5Z',
    color.grapeSoft,
  ),
]
/**
 * The dots alternate between the heights 220 and 212, so that they don't stand in a row.
 */
const blanket: Drawing = [
  ...path(
    'M26 203C50 190 84 187 112 189C140 187 174 190 198 203C206 212 210 224 204 229C198 234 26 234 20 229C14 224 18 212 26 203Z',
    color.sky,
  ),
  ...path(
    'M166 193C179 195 190 199 198 203C206 212 210 224 204 229C201 231.5 172 232.5 140 233C168 224 174 208 166 193Z',
    color.skyDeep,
    0.5,
  ),
  ...path(
    'M27 200C50 186 84 183 112 185C140 183 174 186 197 200C202 204 199 211 193 209C168 199 140 197 112 199C84 197 56 199 31 209C25 211 22 204 27 200Z',
    color.white,
  ),
  ...[50, 80, 112, 144, 174].flatMap((x, index) => dot(x, index % 2 ? 212 : 220, 4, color.skyLight)),
]

/** Nods off under a blanket, and wakes for a moment. */
export const sleep: Film = {
  name: 'sleep',
  size: [240, 240],
  frames,
  compositions: [letters, letter, hat, head, bubble],
  layers: [
    { name: 'letters', shows: letters, place: [158, 0], start: 62, from: 62, until: 182 },
    { name: 'letters', shows: letters, place: [158, 0], start: 145, from: 145, until: 265 },
    { name: 'hat', parent: 'head', shows: hat, pivot: [0, 50], place: [0, 0] },
    figure.head,
    figure.left.hand,
    figure.right.hand,
    { name: 'blanket', shows: blanket },
    figure.left.arm,
    figure.right.arm,
    figure.body,
    figure.tail,
    { name: 'pillow', shows: pillow },
  ],
}
