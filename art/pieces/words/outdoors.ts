import { color } from '../../palette'
import { at, both, box, type Drawing, dot, line, oval, path, scatter, within } from '../../shapes'
import type { Paint } from '../form'
import { each } from '../landscape/chance'
import { cottage } from '../landscape/cottage'
import { gleam, lit } from '../lit'
import { foot } from './foot'

// What children meet outside, for cards of 200 × 200, around 0, 0; what stands has its foot at 76.

const green: Paint = [color.leaf, color.leafDeep]

const tyre = (x: number): Drawing => [
  ...line(`M${x} 4C${x + 46} 4 ${x + 46} 74 ${x} 74C${x - 46} 74 ${x - 46} 4 ${x} 4`, 8, '#3E4657'),
  ...each(4).flatMap((step) => at(x, 39, line('M0 -32L0 32', 2, '#A9B8C8'), { turn: step * 45 })),
  ...dot(x, 39, 6, '#6C7A8E'),
]
export const bike: Drawing = at(0, 0, [
  ...foot(170),
  ...tyre(-54),
  ...tyre(54),
  ...line('M-54 39L-28 -14L30 -14L-4 39L-54 39M-28 -14L-4 39M54 39L26 -36', 9, color.redDeep),
  ...line('M-55 37L-29 -16L29 -16L-5 37L-55 37M-29 -16L-5 37M53 37L25 -38', 5, color.red),
  ...line('M-28 -14L-34 -34', 7, '#6C7A8E'),
  ...path('M-58 -44C-50 -50 -24 -46 -14 -40C-14 -32 -24 -32 -34 -32C-48 -32 -60 -34 -58 -44Z', '#3E4657'),
  ...line('M26 -36L22 -54C34 -62 50 -58 54 -48', 7, '#6C7A8E'),
  ...dot(-4, 39, 9, color.sun),
])

export const slide: Drawing = [
  ...foot(170),
  ...line('M-72 76L-52 -64M-44 76L-24 -64', 9, '#6C7A8E'),
  ...line('M-70 56L-42 56M-66 28L-38 28M-62 0L-34 0M-58 -28L-30 -28', 8, '#95A3B5'),
  ...line('M-52 -60C-54 -92 -22 -92 -24 -60', 8, color.redDeep),
  ...path('M-30 -60C0 -60 16 44 60 50L94 50L94 74L54 74C0 70 -12 -34 -36 -40Z', color.honeyDeep),
  ...path('M-36 -62C-4 -62 12 40 56 44L92 44L92 62L52 62C2 58 -10 -40 -36 -44Z', color.sun),
  ...line('M-30 -54C-2 -46 14 48 58 52', 4, color.white, 0.7),
]

export const swing: Drawing = [
  ...foot(150),
  ...line('M-52 -80L-84 76M-52 -80L-30 76M52 -80L84 76M52 -80L30 76', 8, color.redDeep),
  ...line('M-62 -80L62 -80', 12, color.red),
  ...line('M-24 -78L-24 34M24 -78L24 34', 4, '#6C7A8E'),
  ...lit('M-36 30L36 30L36 44L-36 44Z', [color.woodLight, color.woodDeep], 4),
]

export const bench: Drawing = [
  ...foot(170),
  ...line('M-64 -46L-70 76M64 -46L70 76', 9, '#4E5A78'),
  ...line('M-66 22L-82 76M66 22L82 76', 8, '#4E5A78'),
  ...[-50, -22].flatMap((y) => lit(`M-86 ${y}L86 ${y}L86 ${y + 18}L-86 ${y + 18}Z`, green, 4)),
  ...lit('M-84 14L84 14L92 34L-92 34Z', green, 5),
]

const home = (x: number, y: number, scale: number, roof: Paint) =>
  at(x, y, cottage({ roof, panes: '#A9DDF5', smoke: false }), { scale })
export const street: Drawing = [
  ...home(-58, 2, 0.36, [color.red, color.redDeep]),
  ...home(4, -4, 0.32, [color.grape, color.grapeDeep]),
  ...home(62, 2, 0.36, [color.sky, color.skyDeep]),
  ...box(-98, 0, 196, 14, 3, '#C3CEDA'),
  ...box(-98, 14, 196, 62, 3, '#5D6880'),
  ...[-84, -34, 16, 66].flatMap((x) => box(x, 41, 28, 8, 2, color.white)),
]

const trail: Drawing = [
  ...path('M-96 76C-90 10 -60 -6 0 -10C60 -6 90 10 96 76Z', green[0]),
  ...path('M-36 76C-50 44 40 40 20 20C6 6 -26 6 -10 -10L4 -10C-4 4 46 2 54 24C60 46 10 50 34 76Z', '#F3D9A6'),
  ...scatter('-62,40 -46,8 72,44', [
    ...line('M0 0L0 14', 4, green[1]),
    ...dot(0, -3, 8, color.pink),
    ...dot(0, -3, 3, color.sun),
  ]),
  ...at(-40, -8, [...box(-4, -20, 8, 22, 2, color.woodDeep), ...dot(0, -36, 24, green[1]), ...dot(-3, -39, 20, '#3DBB7C')]),
  ...at(56, -4, [...box(-4, -20, 8, 22, 2, color.woodDeep), ...dot(0, -38, 28, green[1]), ...dot(-3, -41, 24, '#3DBB7C')]),
]

const drop = path('M0 -16C8 -4 11 2 11 7C11 14 6 18 0 18C-6 18 -11 14 -11 7C-11 2 -8 -4 0 -16Z', color.skyDeep)
export const splash: Drawing = [
  ...oval(0, 60, 92, 20, color.skyLight),
  ...oval(0, 60, 66, 13, color.sky),
  ...lit(
    'M-62 60C-66 30 -78 6 -90 -8C-64 -8 -46 8 -38 26C-40 -10 -48 -40 -44 -62C-26 -44 -16 -18 -10 8C-6 -30 0 -62 14 -86C22 -56 18 -20 14 8C22 -14 38 -34 56 -44C52 -20 44 4 38 26C50 12 72 0 90 -2C76 16 66 36 62 60C40 74 -40 74 -62 60Z',
    [color.sky, color.skyDeep],
    7,
  ),
  ...scatter('-66,-40 -18,-78 44,-72 76,-34', drop),
  ...gleam('M-30 50C-34 36 -34 24 -32 14M22 48C20 34 22 20 26 8', 6, 0.7),
]

export const rain: Drawing = [
  ...path('M-62 14C-96 12 -96 -36 -60 -38C-54 -78 6 -84 20 -52C60 -68 94 -34 74 0C68 10 60 14 48 14Z', '#7C9AB4'),
  ...path('M-64 4C-88 0 -88 -32 -58 -32C-50 -70 2 -74 14 -46C48 -60 76 -34 62 -6C58 2 50 4 42 4Z', '#A9C3D8'),
  ...scatter('-50,44 -8,40 34,44 -66,78 -26,78 14,78 54,76', drop, { scale: 0.8, turn: 12 }),
]

/** Of wire: it jumps back. */
export const spring: Drawing = [
  ...foot(90),
  ...each(6).flatMap((turn) =>
    line(`M-40 ${60 - turn * 25}C-30 ${74 - turn * 25} 30 ${70 - turn * 25} 40 ${48 - turn * 25}`, 11, '#6C7A8E'),
  ),
  ...each(5).flatMap((turn) =>
    line(`M40 ${48 - turn * 25}C30 ${34 - turn * 25} -30 ${30 - turn * 25} -40 ${35 - turn * 25}`, 9, '#A9B8C8'),
  ),
  ...each(6).flatMap((turn) =>
    line(`M-38 ${58 - turn * 25}C-28 ${70 - turn * 25} 26 ${66 - turn * 25} 36 ${47 - turn * 25}`, 4.4, color.white, 0.8),
  ),
]

export const sprout: Drawing = [
  ...foot(120),
  ...lit('M-72 76C-62 46 -30 38 0 38C30 38 62 46 72 76Z', ['#A86C40', '#7A4A2A'], 7),
  ...line('M0 46C-2 20 4 0 0 -22', 10, color.leafDeep),
  ...lit('M0 -14C-10 -58 -54 -70 -84 -58C-78 -20 -40 2 0 -14Z', green, 6),
  ...lit('M0 -22C6 -64 46 -82 78 -74C76 -38 42 -10 0 -22Z', green, 6),
]

/** A bottle that makes rain for flowers. */
export const spray: Drawing = [
  ...foot(80),
  ...lit(
    'M-14 -30L26 -30C28 -8 52 -2 52 22L48 70C47 76 44 76 40 76L-28 76C-32 76 -35 76 -36 70L-40 22C-40 -2 -16 -8 -14 -30Z',
    [color.leaf, color.leafDeep],
    8,
  ),
  ...box(-34, 20, 78, 32, 4, color.white, 0.85),
  ...path('M6 28C18 22 22 36 6 46C-10 36 -6 22 6 28Z', color.red),
  ...box(-18, -44, 48, 16, 5, color.redDeep),
  ...lit('M-40 -74L24 -74C42 -74 46 -56 44 -44L-10 -44L-14 -56L-40 -58Z', [color.red, color.redDeep], 5),
  ...line('M-14 -52C-18 -40 -26 -34 -34 -34', 7, color.redDeep),
  ...scatter('-58,-70 -58,-58 -74,-80 -76,-64 -74,-48 -90,-90 -92,-74 -92,-56 -90,-38', dot(0, 0, 4.4, color.skyDeep)),
]

export const shell: Drawing = at(0, 4, [
  ...lit(
    'M-22 60C-60 40 -92 2 -84 -22C-80 -36 -66 -36 -60 -32C-62 -58 -40 -68 -28 -58C-22 -80 22 -80 28 -58C40 -68 62 -58 60 -32C66 -36 80 -36 84 -22C92 2 60 40 22 60Z',
    ['#FFB9A8', '#EC8B78'],
    8,
  ),
  ...line(
    'M-8 54C-34 28 -56 0 -66 -22M-4 52C-18 20 -28 -16 -30 -46M4 52C18 20 28 -16 30 -46M8 54C34 28 56 0 66 -22M0 52L0 -60',
    6,
    '#EC8B78',
  ),
  ...lit('M-32 56C-14 48 14 48 32 56L22 76C8 80 -8 80 -22 76Z', ['#FFB9A8', '#EC8B78'], 5),
])

const twig: Drawing = [
  ...path('M0 0C-16 -12 -18 -32 -6 -44C8 -32 10 -14 0 0Z', '#2A9F68'),
  ...line('M0 -4L-4 -34', 2.6, '#1F7F52'),
]
export const wreath: Drawing = [
  ...line('M0 -58C80 -58 80 62 0 62C-80 62 -80 -58 0 -58', 14, '#8A5632'),
  ...each(22).flatMap((step) =>
    at(0, 2, [...at(0, -58, twig, { turn: 40, scale: 0.9 }), ...at(0, -58, twig, { turn: 130, scale: 0.86 })], {
      turn: step * (360 / 22),
    }),
  ),
  ...each(7).flatMap((step) =>
    at(0, 2, [...dot(0, -60, 8, color.redDeep), ...dot(-1, -61, 6, color.red)], { turn: 25 + step * 51 }),
  ),
  ...both(lit('M0 62C-14 42 -44 40 -44 58C-44 78 -14 82 0 62Z', [color.red, color.redDeep], 4), 0),
  ...both(path('M-2 62L-26 94L-10 92L4 68Z', color.redDeep), 0),
  ...dot(0, 62, 9, color.red),
]

const ear: Drawing = [
  ...line('M0 0L0 -30', 3, '#C98A1E'),
  ...scatter('-4,-26 4,-26 -4,-34 4,-34 -3,-42 3,-42 0,-49', oval(0, 0, 4, 6, '#FFD978')),
]
const corn = 'M-98 76C-94 30 -60 2 0 -2C60 2 94 30 98 76Z'
export const field: Drawing = [
  ...path('M-98 14C-80 -26 -40 -34 -10 -22C20 -44 76 -36 98 14L98 40L-98 40Z', green[1]),
  ...at(-58, -14, [...box(-4, -20, 8, 22, 2, color.woodDeep), ...dot(0, -36, 22, green[1]), ...dot(-3, -39, 18, '#3DBB7C')]),
  ...path(corn, color.honeyDeep),
  ...within(path(corn, ''), [...each(9).flatMap((row) => line(`M${(row - 4) * 9} -6L${(row - 4) * 46} 90`, 7, color.sun))]),
  ...each(9).flatMap((index) => at(index * 22 - 88, 75 - (index % 2) * 7, ear, { turn: (index % 3) * 8 - 8 })),
]

const bloom = (x: number, y: number, fill: string): Drawing => [
  ...line(`M${x} ${y}L${x} ${y + 30}`, 4, green[1]),
  ...each(5).flatMap((step) => at(x, y, dot(0, -8, 7, fill), { turn: step * 72 })),
  ...dot(x, y, 5.6, color.sun),
]
export const garden: Drawing = [
  ...box(-96, -22, 192, 8, 2, '#C4D6E6'),
  ...box(-96, 8, 192, 8, 2, '#C4D6E6'),
  ...each(8).flatMap((index) =>
    lit(
      `M${index * 26 - 100} 34L${index * 26 - 100} -36L${index * 26 - 91} -48L${index * 26 - 82} -36L${index * 26 - 82} 34Z`,
      [color.white, '#C4D6E6'],
      3,
    ),
  ),
  ...path('M-98 34C-60 22 60 22 98 34L98 72C60 80 -60 80 -98 72Z', green[0]),
  ...path('M-90 44C-50 36 50 36 90 44L94 70C50 78 -50 78 -94 70Z', '#A86C40'),
  ...line('M70 -36L70 50', 6, green[1]),
  ...each(10).flatMap((step) => at(70, -50, oval(0, -20, 8, 13, color.sun), { turn: step * 36 })),
  ...dot(70, -50, 15, '#8A5632'),
  ...bloom(-76, 18, color.red),
  ...bloom(-50, 26, color.grape),
  ...bloom(-24, 18, color.pink),
  ...bloom(2, 26, color.red),
  ...bloom(28, 18, color.grape),
]
export { trail as path }
