/*
 * Builds a film of 377 frames in which the glance wanders, a page turns twice and the body
 * breathes. Head and book are compositions, and the book hangs on `body` and moves with it. In the
 * list of layers the hands come before the book and the arms after it, so that it is held between
 * them.
 */
import { color } from '../../palette'
import { type Point, path } from '../../shapes'
import type { Composition, Film } from '../lottie'
import { coveredBook } from '../props'
import { figureLayers, headLayers, headOf, reading, type Stance } from '../rig'

const frames = 377

const page = path('M0 -27C14 -37 34 -40 49 -38L49 24C34 22 14 24 0 30Z', color.skySoft)
// The page is mirrored to the other half, standing upright on its way.
const right: Point = [1, 1]
/**
 * With no width the page is seen edge-on. Its inner edge lies at x 0, where the pivot is too, so a
 * scale that goes from 1 through 0 to -1 folds it over the middle of the book.
 */
const upright: Point = [0, 1.12]
const left: Point = [-1, 1]
const lying: Point = [65, 90]
const risen: Point = [65, 76]
const wide: Point = [1, 1]
const narrow: Point = [0.95, 1]
const book: Composition = {
  size: [130, 130],
  frames,
  layers: [
    {
      name: 'book3',
      shows: coveredBook(color.leaf, color.leafDeep),
      place: lying,
      scale: { 109: wide, 135: narrow, 155: wide, 213: wide, 233: narrow, 253: wide },
    },
    // The same page is turned twice, and flicks back in between.
    {
      name: 'page3',
      shows: page,
      place: { 109: lying, 135: risen, 155: lying, 213: lying, 233: risen, 253: lying },
      scale: { 109: right, 135: upright, 155: left, 211: left, 213: right, 233: upright, 253: left },
    },
  ],
}

const ahead: Point = [0, 1]
const up: Point = [0, -5]
const down: Point = [0, 5]
const toLeft: Point = [-8, 4]
const toRight: Point = [6, 5]
/**
 * The glance crosses from left to right while a page turns: 110 to 150 against 109 to 155, then
 * 212 to 240 against 213 to 253. Whoever moves one pair of frames has to move the other.
 */
const look = {
  9: ahead,
  28: up,
  48: down,
  60: down,
  88: toLeft,
  110: toLeft,
  150: toRight,
  162: toRight,
  178: toLeft,
  212: toLeft,
  240: toRight,
  331: toRight,
  374: ahead,
}
const { nose, mouth, eye, face, head: skull, leftEar, rightEar } = headLayers(look)
const head = headOf(frames, [nose, mouth, eye, face, skull, leftEar, rightEar])

const breath: Stance = { ...reading, body: [0, 1.5], wag: 8 }
const figure = figureLayers(
  { 0: reading, 60: breath, 124: reading, 188: breath, 252: reading, 314: breath, 377: reading },
  { head, headName: 'head', ground: [120, 229] },
)

/** Reads a book, and looks up from it now and then. */
export const read: Film = {
  name: 'read',
  size: [240, 240],
  frames,
  compositions: [book, head],
  layers: [
    figure.left.hand,
    figure.right.hand,
    { name: 'book', parent: 'body', shows: book, pivot: [65, 90], place: [120, 182], scale: [0.86, 0.86] },
    figure.left.arm,
    figure.right.arm,
    figure.head,
    figure.left.sole,
    figure.right.sole,
    figure.body,
    figure.tail,
    figure.black,
  ],
}
