/*
 * Builds the seven pictures in which Tuki reads. Each goes through `reading`, which adds the
 * sitting pose, the holding arms and the book to whatever the moment says; three of them then get
 * a flying star on top. The star's places, from 120, 148 up to 212, 24, make its path from picture
 * to picture.
 */
import { color } from '../../palette'
import { sparkle, star } from '../../pieces/things'
import { at, type Drawing, mirror, path } from '../../shapes'
import type { Arm } from '../../tuki'
import { coveredBook, coverStar, spine } from '../props'
import { act, type Moment } from './stage'

const holding: Arm = { raise: 48, bend: -30, turn: -42, hand: 'hold' }
/** A page on its way, seen above the right half of the book. */
const page = path('M0 -16C3 -30 10 -41 22 -47C32 -51 40 -48 46 -42C34 -40 18 -32 6 -12Z', color.skySoft)

type Reading = Moment & { turning?: Drawing }
/**
 * The moment is spread after the arms, so it can free one of them, as the wink does, but before
 * `front`, so the book always stays. A turning page comes first there and its foot is hidden by
 * the covers.
 */
const reading = ({ turning = [], ...moment }: Reading = {}) =>
  act({
    legs: 'sit',
    left: holding,
    right: holding,
    ...moment,
    front: at(120, 182, [...turning, ...coveredBook(color.sky, color.skyDeep), ...spine(color.skyDeep), ...coverStar], {
      scale: 0.86,
    }),
  })

const wonder = (x: number, y: number, scale: number, turn: number): Drawing =>
  at(x, y, [...at(-62, 30, sparkle(color.honey)), ...at(56, -38, sparkle(color.white), { scale: 0.8 }), ...star()], {
    scale,
    turn,
  })

/** Reads quietly. Turns a page, and a star flies out of the book. */
export const book = [
  reading({ look: [0, 4] }),
  reading({ look: [5, 4], tilt: 2, turning: page, wag: 6 }),
  reading({ look: [-5, 4], tilt: -2, turning: mirror(page), wag: 2 }),
  [...reading({ eyes: 'wide', mouth: 'oh', look: [0, 3], wag: -8, shift: [0, -2] }), ...wonder(120, 148, 0.26, -8)],
  [...reading({ eyes: 'wide', mouth: 'open', look: [8, -4], tilt: 4, wag: -14, squash: -0.015 }), ...wonder(213, 84, 0.36, 10)],
  [
    ...reading({ eyes: 'wink', mouth: 'open', tilt: -3, wag: 6, left: { raise: 118, bend: 26, hand: 'open' } }),
    ...wonder(212, 24, 0.3, 24),
  ],
  reading({ eyes: 'asleep', look: [0, 3], wag: 4 }),
]
