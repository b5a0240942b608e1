/*
 * Draws the scenes for a few maths riddles, built once as the module loads and keyed by lesson.
 * Two small helpers, a numbered tile and a match, are used both in the riddle itself and in the
 * hand of the person solving it, so the two look alike. Matches turn around their foot: one at 0,
 * 0 turned by 30 ends near 46, -80, which is where the next one starts. The numbers in
 * lesson_matches depend on that length of 92, so a longer match would need new corners.
 */
import { color } from '../../palette'
import { smallBird } from '../../pieces/animals/birds'
import { cat } from '../../pieces/animals/cat'
import { dog } from '../../pieces/animals/dog'
import { duckling } from '../../pieces/animals/ducks'
import { hen } from '../../pieces/animals/farm'
import { rabbit } from '../../pieces/animals/rabbit'
import { outside, room } from '../../pieces/classes/grounds'
import { apples } from '../../pieces/classes/scales'
import { solidPaints } from '../../pieces/classes/solids'
import { figure } from '../../pieces/figures'
import { ben, lin, mia } from '../../pieces/figures/cast'
import { reaching } from '../../pieces/figures/poses'
import type { Paint } from '../../pieces/form'
import { each } from '../../pieces/landscape/chance'
import { cottage } from '../../pieces/landscape/cottage'
import { numerals } from '../../pieces/numerals'
import { coin } from '../../pieces/things'
import { at, box, type Drawing, line } from '../../shapes'
import { lesson } from './lesson'

/**
 * A digit on a small square, 44 wide, with its deep edge 2 to the right and 4 below. The shift of
 * the digit is again its scale times 15 and 18: 0.8 gives 12 and 14.4. The digit needs an entry in
 * numerals.
 */
const tile = (digit: number, [light, deep]: Paint): Drawing => [
  ...box(-21, -19, 44, 44, 7, deep),
  ...box(-23, -23, 44, 44, 7, light),
  ...at(-12, -14.4, line(numerals[digit]!, 5.6, color.white), { scale: 0.8 }),
]
/** A match with its head at the end. */
const match = (x: number, y: number, turn: number): Drawing =>
  at(
    x,
    y,
    [...box(-5, -92, 10, 92, 3, color.woodLight), ...box(1, -92, 4, 92, 2, color.wood), ...box(-7, -98, 14, 22, 7, color.red)],
    {
      turn,
    },
  )

/** What takes some thinking, or comes again in every grade. */
export const mathRiddles = {
  /** Every row has all four. One knows where it belongs. */
  lesson_grid: lesson(room('#E3DCFF', '#BFB2F2'), [
    ...box(76, 30, 212, 212, 14, color.white),
    ...[1, 2, 3, 4, 3, 4, 1, 2, 2, 1, 4, 3, 4, 3, 2, 1].flatMap((digit, index) => {
      // Four to a row, with the middles 49 apart, so tiles of 44 leave a gap of 5. Index 7 is
      // column 3, row 1, and lands on 256, 112. The as const keeps this a pair rather than a list
      // of any length, which lets it be spread into the first two arguments of at.
      const place = [109 + (index % 4) * 49, 63 + Math.floor(index / 4) * 49] as const
      // One paint for each digit, in order: 1 is sky, 2 red, 3 leaf and 4 honey. The tile in the
      // hand names its red by itself, so a new order here has to be carried over there.
      const paints = [solidPaints.sky, solidPaints.red, solidPaints.leaf, solidPaints.honey]
      // Index 7 stays empty. Its digit in the list is 2, the one in the boy's hand, and 2 is what
      // its row, its column and its block of four are short of. Digits count from 1 and the paints
      // from 0, hence the minus 1. If the list of digits changes, the gap and the held tile have
      // to change with it.
      return index === 7 ? [] : at(...place, tile(digit, paints[digit - 1]!))
    }),
    ...at(
      366,
      272,
      figure(ben, {
        ...reaching,
        faces: 'left',
        arms: '-14,10 112,6',
        holds: [[], at(2, 4, tile(2, solidPaints.red), { scale: 0.86 })],
      }),
      { scale: 1.14 },
    ),
  ]),
  /** Two coins, six apples. Is there anything left? */
  lesson_coins: lesson(room('#FFEBC2', '#F3CB8C'), [
    ...at(126, 268, figure(lin, { faces: 'right', arms: '10,10 84,10', mouth: 'open' }), { scale: 1.14 }),
    ...box(188, 190, 216, 90, 8, color.wood),
    ...box(180, 178, 232, 18, 6, color.woodLight),
    ...at(344, 178, apples(6), { scale: 1.1 }),
    ...[224, 264].flatMap((x) => at(x, 152, coin, { scale: 0.5 })),
  ]),
  /** Who is third, and how many are behind? */
  lesson_queue: lesson(outside(), [
    ...at(404, 232, cottage(), { scale: 0.6 }),
    ...at(312, 270, cat({ does: 'sit' }), { scale: 0.9 }),
    ...at(238, 272, rabbit(), { scale: 0.95 }),
    ...at(176, 274, duckling(), { scale: 0.9 }),
    ...at(108, 272, dog({ does: 'sit' }), { scale: 0.9 }),
    ...at(44, 274, smallBird(), { scale: 1 }),
  ]),
  /** Ten heads, and how many feet? */
  lesson_hens: lesson(outside(), [
    ...at(112, 244, hen(), { scale: 1 }),
    ...at(218, 246, rabbit(), { scale: 1.2 }),
    ...at(310, 244, hen({ faces: 'left' }), { scale: 0.95 }),
    ...at(396, 246, rabbit({ faces: 'left' }), { scale: 1.15 }),
    ...[216, 240].flatMap((y) => box(0, y + 14, 480, 8, 0, color.white)),
    ...each(13).flatMap((index) => box(index * 40 - 6, 214, 12, 70, 4, color.white)),
  ]),
  /** Three make a triangle. Two more make another. */
  lesson_matches: lesson(room('#D5F2FB', '#A7DDF0'), [
    ...at(96, 236, [...match(0, 0, 30), ...match(46, -80, 150), ...match(92, 0, -90), ...match(46, -80, 90)], { scale: 1.7 }),
    ...at(
      372,
      272,
      figure(mia, {
        ...reaching,
        faces: 'left',
        arms: '-14,10 96,6',
        holds: [[], at(-20, 70, match(0, 0, 16), { scale: 1.4 })],
        eyes: 'open',
      }),
      { scale: 1.14 },
    ),
  ]),
}
