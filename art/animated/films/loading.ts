/*
 * Builds a loop of 240 frames in which a book is read between two pulsing letter blocks. Blocks,
 * book and head are compositions of their own, which the film shows as single layers among the
 * parts of the figure. The book names `body` as its parent and so rides along with the breathing.
 * By 240 the movements are back at their first value, and the page is out of sight.
 */
import { color } from '../../palette'
import { at, type Point, path } from '../../shapes'
import { headParts } from '../../tuki/head'
import type { Composition, Film } from '../lottie'
import { coverEdge, coveredBook, coverStar, letterBlock, spine } from '../props'
import { figureLayers, headLayers, headOf, reading, type Stance } from '../rig'

const frames = 240

const [small, full] = [
  [0.5, 0.5],
  [1, 1],
] as const
/** The blocks grow and shrink in turn. */
const pulse = (even: Point, odd: Point) =>
  Object.fromEntries(Array.from({ length: 9 }, (_, beat) => [beat * 30, beat % 2 ? odd : even]))
const blocks: Composition = {
  size: [240, 240],
  frames,
  layers: [
    { name: 'B', shows: letterBlock('B', color.sky, color.skyDeep), place: [29, 43], turn: -16, scale: pulse(full, small) },
    { name: 'A', shows: letterBlock('A', color.honey, color.honeyDeep), place: [211, 43], turn: 14, scale: pulse(small, full) },
  ],
}

/** A page that lies on the left half, stands upright in the middle of its way and comes to lie on the right half. */
const swing = 169
/**
 * `groups` matches corners by their order, so the three drawings have four corners each and list
 * them alike. The layer turns by 169 degrees between 25 and 71, which makes about 95 on frame 51,
 * where the page stands upright. The last drawing is turned back by the same 169, so that on frame
 * 71 it lies just as its path is written.
 */
const turningPage = {
  25: path('M0 -1C-16 -8 -34 -10 -49 -8L-49 -3C-34 -5 -16 -3 0 4Z', color.skySoft),
  51: path('M0 -9C-12 -15 -26 -17 -40 -11L-40 12C-28 5 -12 5 0 10Z', color.skySoft),
  71: at(0, 0, path('M0 4C16 -3 34 -5 49 -3L49 -8C34 -10 16 -8 0 -1Z', color.skySoft), { turn: -swing }),
}
const covers = [...coveredBook(color.red, color.redDeep), ...spine(color.redDeep), ...coverEdge, ...coverStar]
/**
 * The covers stand first and so lie in front: the page is seen where it reaches beyond them. It is
 * drawn from 24 to 72, one frame more at either end than its turn takes.
 */
const book: Composition = {
  size: [130, 130],
  frames,
  layers: [
    { name: 'book1', shows: covers, place: [65, 90] },
    { name: 'page1', shows: turningPage, place: [65, 65], turn: { 25: 0, 71: swing }, from: 24, until: 73 },
  ],
}

const look = { 25: [0, 3], 60: [8, 3], 91: [8, 3], 120: [0, 3] } as const
const { nose, mouth, eye, face, head: skull, leftEar, rightEar } = headLayers(look)
const head = headOf(frames, [
  nose,
  { ...mouth, turn: { 25: 0, 60: -4, 91: -4, 120: 0 } },
  { ...eye, name: 'eye2', shows: headParts({ eyes: 'asleep' }).eye, from: 160, until: 166 },
  { ...eye, turn: { 25: 0, 60: 3, 91: 3, 120: 0 }, opacity: { 159: 1, 160: 0, 165: 0, 166: 1 } },
  face,
  skull,
  leftEar,
  rightEar,
])

const breath: Stance = { ...reading, body: [0, 1.5], wag: 8 }
const figure = figureLayers(
  { 0: reading, 60: breath, 120: reading, 180: breath, 240: reading },
  { head, headName: 'head', size: 0.86, ground: [120, 229] },
)
const { left, right, body, tail, black } = figure

/** Reads while letters come and go. */
export const loading: Film = {
  name: 'tuki-loading',
  size: [240, 240],
  frames,
  compositions: [blocks, book, head],
  layers: [
    { name: 'letters', shows: blocks },
    left.hand,
    right.hand,
    { name: 'book', parent: 'body', shows: book, pivot: [65, 90], place: [120, 182], scale: [0.86, 0.86] },
    left.arm,
    right.arm,
    figure.head,
    left.sole,
    right.sole,
    body,
    tail,
    { ...black, number: 15 },
  ],
}
