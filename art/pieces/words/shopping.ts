import { color } from '../../palette'
import { at, box, type Drawing, dot, line, oval, path } from '../../shapes'
import { each } from '../landscape/chance'
import { gleam, lit } from '../lit'
import { coin as tukiCoin } from '../things'
import { foot } from './foot'

// What one needs in a shop, for cards of 200 × 200, around 0, 0; what stands has its foot at 76.

export const coin: Drawing = at(0, 0, tukiCoin, { scale: 1.72 })

export const basket: Drawing = [
  ...foot(150),
  ...line('M-66 -6C-66 -104 66 -104 66 -6', 12, '#A86C40'),
  ...line('M-67 -8C-67 -106 63 -106 63 -8', 5, color.woodLight),
  ...lit('M-84 -8L84 -8L66 66C64 74 60 76 54 76L-54 76C-60 76 -64 74 -66 66Z', [color.woodLight, color.wood], 8),
  ...[0, 1, 2, 3].flatMap((row) =>
    each(8 - (row % 2)).flatMap((column) =>
      box(-70 + row * 3.5 + (row % 2) * 8 + column * (17.4 - row * 0.9), 10 + row * 15, 11, 7, 3.5, color.woodDeep, 0.7),
    ),
  ),
  ...box(-92, -16, 184, 18, 9, color.woodDeep),
  ...box(-92, -16, 178, 13, 6.5, color.wood),
]

const gold: Drawing = [...oval(0, 3, 20, 7, '#DB9310'), ...oval(0, 0, 20, 7, color.sun), ...oval(0, 0, 13, 4, color.honey)]
const pile = (x: number, y: number, count: number): Drawing => each(count).flatMap((step) => at(x, y - step * 7, gold))

const gem: Drawing = [
  ...path('M-46 -58L-24 -84L24 -84L46 -58L0 0Z', color.skyDeep),
  ...path('M-46 -58L-24 -84L0 -84L-16 -58L0 0Z', color.skyLight),
  ...path('M-16 -58L0 -84L14 -84L16 -58L0 0Z', color.sky),
  ...gleam('M-32 -64L-22 -76', 5, 0.9),
]
/** So much for one stone. */
export const expensive: Drawing = [
  ...foot(180),
  ...lit(
    'M-86 34C-88 18 -70 14 -36 18C-2 14 16 18 14 34C10 44 10 54 14 64C16 80 -2 78 -36 76C-70 78 -88 80 -86 64C-82 54 -82 44 -86 34Z',
    [color.grape, color.grapeDeep],
    6,
  ),
  ...oval(-36, 22, 16, 4, color.grapeDeep),
  ...at(-36, 22, gem),
  ...pile(36, 66, 14),
  ...pile(78, 68, 18),
  ...pile(58, 76, 10),
]
/** And so little for a whole lollipop. */
export const cheap: Drawing = [
  ...foot(150),
  ...line('M-34 -20L-34 76', 8, '#C9DCEA'),
  ...dot(-34, -38, 44, color.redDeep),
  ...dot(-36, -40, 40, color.red),
  ...line('M-34 -38C-26 -50 -48 -56 -54 -40C-58 -20 -24 -12 -12 -34C-4 -60 -34 -74 -52 -66', 7, color.white),
  ...at(48, 64, gold, { scale: 1.5 }),
]
