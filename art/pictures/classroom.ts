import { color } from '../palette'
import { teacher as person } from '../pieces/figures/cast'
import { skins } from '../pieces/figures/head'
import { upperBody } from '../pieces/figures/portrait'
import { apple, closedBook } from '../pieces/things'
import { at, box, type Drawing, line, path, within } from '../shapes'
import { picture } from '../svg'

/** White text stands on it. */
const board = picture(752, 762, [
  ...box(0, 6, 752, 740, 30, color.woodDeep),
  ...box(0, 0, 752, 740, 30, color.wood),
  ...box(26, 3, 700, 6, 3, color.woodLight, 0.8),
  ...within(box(16, 16, 720, 708, 18, ''), [
    ...box(16, 16, 720, 708, 0, '#256B66'),
    ...path('M16 16L330 16L16 470Z', color.white, 0.035),
    ...path('M430 16L560 16L16 724L16 560Z', color.white, 0.03),
  ]),
  ...box(70, 728, 612, 22, 8, color.woodLight),
  ...box(70, 740, 612, 10, 5, color.woodDeep, 0.45),
  ...box(110, 719, 46, 10, 5, color.white),
  ...box(168, 719, 34, 10, 5, color.sunLight),
  ...box(560, 711, 76, 18, 5, color.sky),
  ...box(560, 722, 76, 8, 3, color.stone),
])

const skin = skins.light[0]
const waving: Drawing = [
  ...line('M62 236C44 246 26 256 22 250C16 240 24 206 28 182', 27, color.honey),
  ...line('M20 182L38 184', 16, color.honeyDeep),
  ...line('M30 174L31 155', 20, skin),
  ...line('M23 152L19 134M31 150L31 128M39 152L43 133', 7.5, skin),
  ...line('M38 166L50 156', 7.5, skin),
]
/** Behind her desk, so that she may stand on any ground. */
const teacher = picture(260, 360, [
  ...at(140, 112, upperBody(person, { mouth: 'open' }), { scale: 1.85 }),
  ...waving,
  ...line('M114 210C126 244 154 244 166 210', 3, color.white),
  ...box(122, 236, 36, 46, 6, color.white),
  ...box(129, 244, 22, 18, 4, color.skyLight),
  ...box(129, 267, 22, 4, 2, color.stone),
  ...at(
    214,
    294,
    [...closedBook(color.red, color.redDeep), ...at(-3, -19, closedBook(color.sky, color.skyDeep), { scale: 0.9 })],
    { scale: 0.72 },
  ),
  ...at(40, 300, apple, { scale: 0.3 }),
  ...box(0, 302, 260, 18, 9, color.woodLight),
  ...path('M14 320L246 320L246 346C246 354 240 360 232 360L28 360C20 360 14 354 14 346Z', color.wood),
  ...box(14, 320, 232, 7, 0, color.woodDeep, 0.35),
])

export const classroom = { board, teacher }
