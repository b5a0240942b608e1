import { color } from '../palette'
import { at, both, box, type Drawing, dot, line, merge, oval, path } from '../shapes'

// What lessons are about: things that stand on 0, 0 and are about 100 high, or float around 0, 0 where that is said.

export const house = (wall: string = color.cream, roof: string = color.red, roofDeep: string = color.redDeep): Drawing => [
  ...box(20, -92, 12, 30, 2, color.woodDeep),
  ...path('M-38 -54L0 -84L38 -54L38 0L-38 0Z', wall),
  ...path('M12 -74L38 -54L38 0L12 0Z', color.creamShade, 0.7),
  ...path(
    'M-50 -46C-53 -48 -52 -52 -50 -54L-4 -90C-1 -92 1 -92 4 -90L50 -54C52 -52 53 -48 50 -46C48 -44 45 -44 43 -46L0 -78L-43 -46C-45 -44 -48 -44 -50 -46Z',
    roof,
  ),
  ...path('M0 -91.5C1.5 -91.5 3 -91 4 -90L50 -54C52 -52 53 -48 50 -46C48 -44 45 -44 43 -46L0 -78Z', roofDeep, 0.7),
  ...box(-10, -32, 20, 32, 5, color.woodDeep),
  ...dot(5, -15, 1.8, color.sun),
  ...both(box(18, -40, 13, 14, 3, color.skyLight), 0),
]

/** A row of houses, 300 wide. */
export const town = (far: string, near: string, windows: string): Drawing => [
  ...merge(
    [
      ...box(-150, -70, 34, 70, 4, ''),
      ...box(-96, -96, 38, 96, 4, ''),
      ...box(-20, -118, 34, 118, 4, ''),
      ...box(52, -84, 40, 84, 4, ''),
      ...box(110, -104, 34, 104, 4, ''),
    ],
    far,
  ),
  ...merge(
    [
      ...box(-124, -54, 36, 54, 4, ''),
      ...box(-60, -74, 44, 74, 4, ''),
      ...box(14, -62, 42, 62, 4, ''),
      ...box(86, -50, 34, 50, 4, ''),
    ],
    near,
  ),
  ...[-116, -102, -50, -34, 24, 40, 94, 108].flatMap((x, index) =>
    [-1, 0].flatMap((row) => box(x, -40 + row * 18, 7, 9, 1.5, windows, (index + row) % 3 ? 0.9 : 0.4)),
  ),
]

export const bus = (fill: string = color.sun, deep: string = color.honeyDeep): Drawing => [
  ...oval(0, 0, 66, 5, color.ink, 0.1),
  ...box(-62, -66, 124, 58, 13, fill),
  ...path('M-62 -30L62 -30L62 -21C62 -13 57 -8 49 -8L-49 -8C-57 -8 -62 -13 -62 -21Z', deep, 0.55),
  ...[-52, -25, 2].flatMap((x) => box(x, -56, 22, 20, 4, color.skySoft)),
  ...path('M30 -56L50 -56C55 -56 57 -53 57 -48L57 -36L30 -36Z', color.skySoft),
  ...both([...dot(-36, -9, 12, color.ink), ...dot(-36, -9, 5, color.stone)], 0),
  ...box(56, -26, 6, 8, 2, color.white),
]
/** Floats, its water line at 0. */
export const boat: Drawing = [
  ...box(-3, -92, 6, 76, 3, color.woodDeep),
  ...path('M6 -90C30 -74 42 -50 44 -28L6 -28Z', color.white),
  ...path('M-6 -80C-22 -66 -32 -46 -35 -28L-6 -28Z', color.honey),
  ...path('M-54 -20L54 -20C50 0 38 12 22 12L-22 12C-38 12 -50 0 -54 -20Z', color.red),
  ...path('M-54 -20L54 -20C53 -15 52 -11 50 -8L-50 -8C-52 -11 -53 -15 -54 -20Z', color.redLight),
]
/** Floats around 0, 0, its nose up. */
export const rocket: Drawing = [
  ...path('M-9 34C-12 48 -4 56 0 68C4 56 12 48 9 34Z', color.sun),
  ...path('M-5 34C-7 42 -2 48 0 56C2 48 7 42 5 34Z', color.red),
  ...both(path('M-18 6C-34 14 -36 28 -34 40C-28 32 -22 30 -14 30Z', color.red), 0),
  ...path('M0 -58C18 -42 24 -20 20 6C19 18 16 28 12 36L-12 36C-16 28 -19 18 -20 6C-24 -20 -18 -42 0 -58Z', color.white),
  ...path('M8 -50C20 -36 24 -16 20 6C19 18 16 28 12 36L2 36C12 10 14 -24 8 -50Z', '#D5E3F2'),
  ...path('M0 -58C8 -51 13.5 -43 17 -34L-17 -34C-13.5 -43 -8 -51 0 -58Z', color.red),
  ...dot(0, -12, 11, color.skyDeep),
  ...dot(0, -12, 7.5, color.skyLight),
]
/** Around 0, 0. */
export const planet = (fill: string = color.honey, deep: string = color.honeyDeep, band: string = color.grapeLight): Drawing => {
  const ringed = [
    ...line('M-52 0C-52 -17 52 -17 52 0', 6, band),
    ...dot(0, 0, 32, fill),
    ...path('M18 -26C30 -18 34 -6 31 8C26 26 8 35 -9 31C18 24 30 0 18 -26Z', deep, 0.6),
    ...oval(-12, -14, 7, 4.5, color.white, 0.35, -20),
    ...line('M-52 0C-52 17 52 17 52 0', 6, band),
  ]
  return at(0, 0, ringed, { turn: -20 })
}
/** Around 0, 0. */
export const earth: Drawing = [
  ...dot(0, 0, 44, color.sky),
  ...path(
    'M-30 -30C-18 -42 2 -46 10 -40C12 -34 2 -32 2 -24C2 -16 -8 -18 -12 -10C-16 -2 -26 0 -34 -6C-40 -12 -38 -22 -30 -30Z',
    color.leaf,
  ),
  ...path('M8 -6C18 -14 34 -10 42 -4C44 8 38 22 28 32C20 34 20 24 16 16C12 10 2 4 8 -6Z', color.leaf),
  ...path('M-28 16C-20 10 -10 16 -8 24C-8 32 -14 38 -18 38C-28 32 -32 24 -28 16Z', color.leaf),
  ...path('M24 -37C40 -26 47 -6 42 12C34 36 8 50 -14 42C24 36 40 0 24 -37Z', color.skyDark, 0.25),
  ...oval(-22, -24, 10, 6, color.white, 0.35, -36),
]
export const mountains = (light: string = '#B6C8F2', deep: string = '#93A9E2'): Drawing => [
  ...path('M-96 0L-44 -66C-40 -71 -36 -71 -32 -66L18 0Z', deep),
  ...path('M-52 -56L-44 -66C-40 -71 -36 -71 -32 -66L-22 -52C-28 -48 -34 -56 -38 -50C-42 -46 -46 -56 -52 -56Z', color.white),
  ...path('M-40 0L18 -88C22 -94 28 -94 32 -88L92 0Z', light),
  ...path('M8 -72L18 -88C22 -94 28 -94 32 -88L44 -70C36 -62 30 -74 25 -66C20 -58 14 -72 8 -72Z', color.white),
]
export const tent = (fill: string = color.honey, deep: string = color.honeyDeep): Drawing => [
  ...path('M-4 -74C-2 -77 2 -77 4 -74L56 0L-56 0Z', fill),
  ...path('M4 -74L56 0L14 0Z', deep),
  ...path('M0 -56L20 0L-20 0Z', color.woodDeep),
  ...path('M0 -56L-20 0L-8 0Z', color.cream),
]

export const cake: Drawing = [
  ...oval(0, -4, 58, 8, color.white),
  ...box(-44, -44, 88, 42, 8, '#FFD9A8'),
  ...box(-44, -24, 88, 8, 0, color.pink, 0.7),
  ...path(
    'M-44 -36C-44 -46 -38 -50 -30 -50L30 -50C38 -50 44 -46 44 -36C44 -26 34 -26 33 -34C32 -24 20 -24 18 -34C16 -20 2 -22 1 -34C0 -26 -14 -26 -16 -34C-18 -20 -30 -22 -31 -32C-34 -26 -44 -28 -44 -36Z',
    color.pink,
  ),
  ...[-22, 0, 22].flatMap((x, index) => [
    ...box(x - 3, -70, 6, 21, 2, [color.sky, color.sun, color.leaf][index]!),
    ...path(`M${x} -86C${x + 6} -78 ${x + 5} -72 ${x} -72C${x - 5} -72 ${x - 6} -78 ${x} -86Z`, color.honey),
  ]),
]
export const gift = (fill: string = color.red, band: string = color.sun): Drawing => [
  ...box(-34, -48, 68, 48, 6, fill),
  ...box(-40, -62, 80, 18, 5, fill),
  ...box(-40, -48, 80, 4, 0, color.ink, 0.12),
  ...box(-7, -62, 14, 62, 0, band),
  ...both(path('M0 -64C-8 -84 -32 -88 -32 -74C-32 -64 -12 -62 0 -64Z', band), 0),
  ...dot(0, -65, 6, color.honeyDeep),
]
/** Around 0, 0. */
export const clock = (fill: string = color.sky): Drawing => [
  ...dot(0, 0, 44, fill),
  ...dot(0, 0, 35, color.white),
  ...[0, 90, 180, 270].flatMap((turn) => at(0, 0, box(-2, -31, 4, 8, 2, color.stoneDeep), { turn })),
  ...line('M0 0L0 -20M0 0L14 8', 5, color.ink),
  ...dot(0, 0, 4, color.red),
]
export const suitcase = (fill: string = color.leaf, deep: string = color.leafDeep): Drawing => [
  ...line('M-14 -66L-14 -76C-14 -80 -12 -82 -8 -82L8 -82C12 -82 14 -80 14 -76L14 -66', 6, color.woodDeep),
  ...box(-46, -68, 92, 64, 12, fill),
  ...path('M30 -68L34 -68C42 -68 46 -64 46 -56L46 -16C46 -8 42 -4 34 -4L30 -4Z', deep),
  ...box(-32, -68, 8, 64, 0, color.cream),
  ...box(20, -68, 8, 64, 0, color.cream),
]
export const camera: Drawing = [
  ...box(-20, -74, 40, 18, 6, color.ink),
  ...box(-50, -64, 100, 64, 14, color.ink),
  ...box(-50, -46, 100, 24, 0, color.accent),
  ...dot(0, -32, 25, color.white),
  ...dot(0, -32, 19, '#2E3A55'),
  ...dot(0, -32, 11, color.skyDeep),
  ...dot(-5, -37, 4, color.white, 0.8),
  ...dot(36, -55, 4, color.red),
]
/** Around 0, 0, its string running down to the left. */
export const kite: Drawing = [
  ...line('M0 44C-10 56 2 66 -8 78C-14 86 -10 92 -18 98', 2.4, color.stoneDeep),
  ...path('M0 -46L32 -8L0 44L-32 -8Z', color.red),
  ...path('M0 -46L32 -8L0 -8Z', color.sun),
  ...path('M0 -8L32 -8L0 44Z', color.leaf),
  ...path('M-32 -8L0 -8L0 44Z', color.sky),
  ...path('M-9 66L2 70L-2 60ZM-14 84L-4 88L-6 78Z', color.honey),
]
export const cup = (fill: string = color.sky, deep: string = color.skyDeep): Drawing => [
  ...line('M26 -46C46 -48 46 -20 24 -20', 7, deep),
  ...path('M-30 -58L30 -58L26 -10C25 -3 21 0 15 0L-15 0C-21 0 -25 -3 -26 -10Z', fill),
  ...path('M14 -58L30 -58L26 -10C25 -3 21 0 15 0L6 0C12 -16 15 -38 14 -58Z', deep, 0.5),
  ...oval(0, -58, 30, 6, color.woodDeep),
  ...line('M-8 -72C-14 -80 -2 -84 -8 -94M10 -72C4 -80 16 -84 10 -94', 3.4, color.white, 0.8),
]

/** Swims to the right, around 0, 0. */
export const fish = (fill: string = color.honey, deep: string = color.honeyDeep): Drawing => [
  ...path('M-28 0C-40 -18 -52 -22 -54 -16C-52 -6 -46 0 -46 0C-46 0 -52 6 -54 16C-52 22 -40 18 -28 0Z', deep),
  ...path('M-6 -22C-2 -36 14 -38 20 -20Z', deep),
  ...path('M-34 0C-20 -26 28 -36 46 0C28 36 -20 26 -34 0Z', fill),
  ...path('M-10 -20C-2 -8 -2 8 -10 20C-4 22 2 23 8 23C14 8 14 -8 8 -23C2 -23 -4 -22 -10 -20Z', color.white, 0.55),
  ...dot(28, -6, 4.5, color.dark),
  ...dot(29.5, -7.5, 1.6, color.white),
  ...path('M0 6C6 4 12 8 10 14C4 16 -2 12 0 6Z', deep),
]
export const tshirt = (fill: string = color.leaf, deep: string = color.leafDeep): Drawing => [
  ...path(
    'M-16 -86L-44 -74L-56 -48L-38 -38L-30 -46L-30 -4C-30 -1 -28 0 -26 0L26 0C28 0 30 -1 30 -4L30 -46L38 -38L56 -48L44 -74L16 -86C10 -76 -10 -76 -16 -86Z',
    fill,
  ),
  ...path('M30 -46L38 -38L56 -48L44 -74L38 -76.5C28 -60 30 -20 14 0L26 0C28 0 30 -1 30 -4Z', deep, 0.5),
]
export const calendar = (fill: string = color.red, deep: string = color.redDeep): Drawing => [
  ...box(-42, -80, 84, 80, 12, color.white),
  ...path('M-42 -56L-42 -68C-42 -76 -38 -80 -30 -80L30 -80C38 -80 42 -76 42 -68L42 -56Z', fill),
  ...both(box(-25, -90, 7, 20, 3.5, deep), 0),
  ...[-44, -26].flatMap((y) =>
    [-30, -8, 14].flatMap((x) => box(x, y, 15, 12, 3, y === -26 && x === -8 ? fill : color.stoneSoft)),
  ),
]
/** Around 0, 0. */
export const magnifier = (ring: string = color.accent, glass: string = color.skySoft): Drawing => [
  ...line('M18 18L42 42', 13, color.woodDeep),
  ...dot(-8, -8, 34, ring),
  ...dot(-8, -8, 26, glass),
  ...path('M-26 -10C-24 -22 -16 -27 -6 -28C-14 -22 -18 -16 -20 -8C-20 -5 -26 -6 -26 -10Z', color.white),
]
