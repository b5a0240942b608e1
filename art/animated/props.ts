/*
 * Draws the things that Tuki handles or that decorate a picture: a covered book with its separate
 * trimmings, letter blocks and a heart. They lie around 0, 0, so that callers can scale and turn
 * them before moving them into place. The book comes without spine, edge and star, which a caller
 * lays over it in the same coordinates.
 */
import { color } from '../palette'
import { star } from '../pieces/things'
import { at, box, type Drawing, dot, mirror, oval, path } from '../shapes'

/** A book that Tuki reads, so that its covers are seen: 112 × 76 around 0, 0, the spine upright in the middle. */
export const coveredBook = (cover: string, deep: string): Drawing => {
  // The pages reach up to about -40 and the cover only to about -33, so a strip of paper shows
  // above the cover, which is drawn later.
  const pages = 'M0 -27C-14 -37 -34 -40 -49 -38L-49 0L0 0Z'
  const half = 'M0 -21C-15 -30 -36 -33 -51 -31C-54.5 -30.5 -56 -29 -56 -26L-56 28C-56 31 -54.5 32.5 -51 32C-36 30 -15 32 0 38Z'
  return [...path(pages, color.white), ...mirror(path(pages, color.stoneSoft)), ...path(half, cover), ...mirror(path(half, deep))]
}
export const spine = (fill: string) => path('M-5 -23.5C-2 -22 2 -22 5 -23.5L5 36C2 39 -2 39 -5 36Z', fill)
/**
 * Follows the outer corners of the left cover in `coveredBook`; if that outline changes, this one
 * must too.
 */
export const coverEdge = path(
  'M-56 -26C-56 -29 -54.5 -30.5 -51 -31L-48 -31.2L-48 31.5L-51 32C-54.5 32.5 -56 31 -56 28Z',
  color.white,
  0.3,
)
export const coverStar: Drawing = [...dot(-30, 0, 15, color.white, 0.28), ...at(-30, 0, star(color.sun, 0), { scale: 0.23 })]

/** A letter of 26 × 26 on a block, its holes left open. */
const letters = {
  A: 'M-4 -11.5C-3 -14 3 -14 4 -11.5L12.5 10C13.5 12.8 7.6 14.4 6.6 11.6L5 7.4L-5 7.4L-6.6 11.6C-7.6 14.4 -13.5 12.8 -12.5 10ZM0 -6L-3 2.4L3 2.4Z',
  B: 'M-10 -10.5C-10 -12 -9 -13 -7.5 -13L1.5 -13C7.5 -13 10.5 -10.4 10.5 -6.4C10.5 -3.6 9 -1.6 6.6 -0.7C9.8 0 11.8 2.4 11.8 5.7C11.8 10.4 8.4 13 2.6 13L-7.5 13C-9 13 -10 12 -10 10.5ZM-4 -8.2L-4 -2.8L1 -2.8C3.4 -2.8 4.6 -3.8 4.6 -5.5C4.6 -7.2 3.4 -8.2 1 -8.2ZM-4 2L-4 8.2L1.8 8.2C4.6 8.2 5.9 7 5.9 5.1C5.9 3.1 4.6 2 1.8 2Z',
} as const
/**
 * The deep box lies 3 lower than the face, so a strip 3 high shows beneath it as the block's
 * thickness.
 */
export const letterBlock = (letter: keyof typeof letters, fill: string, deep: string): Drawing => [
  ...box(-22, -19, 44, 44, 13, deep),
  ...box(-22, -22, 44, 44, 13, fill),
  ...path(letters[letter], color.white),
]

/** 40 × 36 around 0, 0. */
export const heart = (fill: string = color.red, gleam: string = color.redLight): Drawing => [
  ...path('M0 18C-8 11 -20 3 -20 -7C-20 -19 -5 -22 0 -11C5 -22 20 -19 20 -7C20 3 8 11 0 18Z', fill),
  ...oval(-11, -9, 4, 2.8, gleam, 1, -38),
]
