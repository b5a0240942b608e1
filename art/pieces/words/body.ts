import { color } from '../../palette'
import { at, both, box, type Drawing, dot, line, oval, path } from '../../shapes'
import { form, type Paint, toBalls } from '../form'
import { gleam, lit } from '../lit'

// Parts of a child for cards of 200 × 200, around 0, 0. Where there is more to see, something red says which part is meant.

const flesh: Paint = ['#F6C29C', '#DD9C72']

export const tooth: Drawing = [
  ...lit(
    'M-58 -50C-46 -80 -18 -72 0 -64C18 -72 46 -80 58 -50C68 -16 48 10 44 44C42 70 36 84 24 82C10 80 14 30 0 30C-14 30 -10 80 -24 82C-36 84 -42 70 -44 44C-48 10 -68 -16 -58 -50Z',
    [color.white, '#BDD2E2'],
    9,
  ),
  ...both(
    [...oval(-18, -24, 5.4, 7.4, color.dark), ...dot(-16, -27, 2.2, color.white), ...oval(-32, -10, 7, 4.4, color.blush, 0.4)],
    0,
  ),
  ...line('M-10 -10C-4 -2 4 -2 10 -10', 4, color.dark),
]

export const thumb: Drawing = [
  ...box(-92, 2, 40, 78, 8, color.redDeep),
  ...box(-92, 2, 34, 72, 8, color.red),
  ...form(toBalls('-10,6,24 0,-62,18'), flesh, 0.12),
  ...form(toBalls('-34,22,24 -34,54,24 0,26,26 0,54,24'), flesh, 0.1),
  ...[8, 28, 48, 66].flatMap((y, index) => form(toBalls(`14,${y},11 ${46 - index * 4},${y},11`), flesh, 0.14)),
  ...path('M-8 -76C-2 -82 8 -80 10 -72L8 -58C2 -54 -4 -56 -8 -60Z', '#FFE3D0'),
]

export const wrist: Drawing = at(
  -4,
  6,
  [
    ...form(toBalls('-150,0,33 0,0,21'), flesh, 0.1),
    ...form(toBalls('34,-24,11 62,-52,9'), flesh, 0.14),
    ...[-26, -8, 10, 26].flatMap((y, index) =>
      form(toBalls(`70,${y * 0.86},10 ${[114, 126, 122, 106][index]},${y},8.6`), flesh, 0.14),
    ),
    ...form(toBalls('10,0,20 42,-10,22 62,-6,26 62,6,25 40,8,21'), flesh, 0.08),
    ...lit('M-15 -23C-8 -27 8 -27 15 -23L15 23C8 27 -8 27 -15 23Z', [color.red, color.redDeep], 4),
    ...dot(0, 0, 21, '#8FA3B5'),
    ...dot(-1, -1, 18, color.white),
    ...line('M0 0L0 -11M0 0L8 4', 3.4, color.ink),
  ],
  { turn: -34, scale: 1.2 },
)

export const knee: Drawing = [
  ...form(toBalls('20,-14,28 -8,66,17'), flesh, 0.14),
  ...form(toBalls('-34,-150,36 20,-14,30'), flesh, 0.14),
  ...lit('M-90 -140L38 -140L52 -66C20 -50 -24 -42 -54 -44Z', [color.sky, color.skyDeep], 6),
  ...lit('M-28 52C-16 58 2 58 14 52L14 70C36 74 46 82 46 94L-28 94Z', [color.white, '#C9DCEA'], 5),
  ...at(
    18,
    -14,
    [...box(-26, -11, 52, 22, 11, color.red), ...box(-9, -9, 18, 18, 3, color.redLight), ...gleam('M-18 -4L-14 -4', 3)],
    { turn: -14 },
  ),
]

export const ear: Drawing = [
  ...lit(
    'M-6 -88C38 -96 66 -62 60 -20C56 12 34 18 30 46C26 76 -6 92 -24 76C-38 62 -34 36 -40 8C-48 -34 -42 -80 -6 -88Z',
    flesh,
    8,
  ),
  ...line('M-14 -40C-10 -68 38 -72 40 -30C40 -4 16 4 14 30', 10, flesh[1]),
  ...line('M-12 -6C-2 -26 22 -20 14 0C8 14 -6 16 -8 32', 9, flesh[1]),
]
