import { color } from '../palette'
import { at, box, type Drawing, dot, type Fill, line, merge, oval, path, toPoints } from '../shapes'
import { head } from '../tuki/head'

// Things of 100 × 100 units around 0, 0, unless said otherwise.

export const star = (fill: Fill = color.sun, gleam = 0.55): Drawing => [
  ...path(
    'M0 -46C5 -46 14 -20 17 -15C23 -13 49 -13 51 -6C52 0 30 15 28 21C28 27 39 48 34 52C29 55 7 40 0 40C-7 40 -29 55 -34 52C-39 48 -28 27 -28 21C-30 15 -52 0 -51 -6C-49 -13 -23 -13 -17 -15C-14 -20 -5 -46 0 -46Z',
    fill,
  ),
  ...(gleam ? path('M-3 -32C-10 -18 -16 -8 -34 -5C-14 0 8 -6 -3 -32Z', color.white, gleam) : []),
]
export const sparkle = (fill: Fill = color.sun, opacity = 1) =>
  path('M0 -20C2 -6 6 -2 20 0C6 2 2 6 0 20C-2 6 -6 2 -20 0C-6 -2 -2 -6 0 -20Z', fill, opacity)

export const coin: Drawing = [
  ...dot(0, 3, 47, '#DB9310'),
  ...dot(0, -3, 47, color.honey),
  ...dot(0, -3, 36, color.honeyDeep, 0.55),
  ...dot(0, -1, 35, color.sun),
  ...at(-35, -24, head(), { scale: 0.388 }),
  ...path('M-39 -14C-35 -28 -25 -37 -13 -41C-23 -34 -31 -25 -35 -12C-36 -9 -40 -10 -39 -14Z', color.white, 0.75),
]

export const openBook = (cover: string = color.sky, coverDeep: string = color.skyDeep): Drawing => [
  ...path('M0 -24C-14 -36 -36 -37 -50 -32L-50 34C-36 30 -14 31 0 42C14 31 36 30 50 34L50 -32C36 -37 14 -36 0 -24Z', coverDeep),
  ...path('M0 -28C-14 -39 -32 -40 -44 -36L-44 26C-32 23 -14 24 0 35Z', color.white),
  ...path('M0 -28C14 -39 32 -40 44 -36L44 26C32 23 14 24 0 35Z', color.stoneSoft),
  ...path('M0 -28C-7 -34 -14 -37 -21 -38.5L-21 24C-13 25.5 -6 30 0 35Z', cover, 0.12),
  ...[-18, -6, 6].flatMap((y) => [
    ...line(`M-35 ${y - 3}C-28 ${y - 5} -19 ${y - 3} -11 ${y + 1}`, 3.4, cover, 0.5),
    ...line(`M35 ${y - 3}C28 ${y - 5} 19 ${y - 3} 11 ${y + 1}`, 3.4, cover, 0.35),
  ]),
]
/** Lies flat, its spine to the left; 100 × 20. */
export const closedBook = (cover: string, deep: string): Drawing => [
  ...box(-50, -10, 100, 20, 6, cover),
  ...box(-40, -6, 90, 12, 3, color.cream),
  ...line('M-32 0L46 0', 1.4, color.creamShade),
  ...path('M-50 -4C-50 -8 -48 -10 -44 -10L-36 -10L-36 10L-44 10C-48 10 -50 8 -50 4Z', deep),
]
export const standingBook = (w: number, h: number, cover: string, deep: string): Drawing => [
  ...box(0, -h, w, h, 3, cover),
  ...box(0, -h * 0.84, w, h * 0.08, 0, color.white, 0.55),
  ...box(w * 0.68, -h, w * 0.32, h, 3, deep, 0.45),
]

/** Stands on its point; 24 × 104. */
export const pencil = (fill: string = color.honey, deep: string = color.honeyDeep): Drawing => [
  ...box(-12, -50, 24, 16, 5, color.pink),
  ...box(-12, -40, 24, 8, 0, color.stone),
  ...box(-12, -33, 24, 59, 0, fill),
  ...box(4, -33, 8, 59, 0, deep),
  ...path('M-12 26L12 26L3 48C2 51 -2 51 -3 48Z', color.woodLight),
  ...path('M-5.5 42L5.5 42L3 48C2 51 -2 51 -3 48Z', color.ink),
]
/** A brush that points down; 22 × 110. */
export const brush = (paint: string = color.red): Drawing => [
  ...path('M-5 -54C-5 -58 5 -58 5 -54L8 12L-8 12Z', color.wood),
  ...path('M1 -57C4 -57 5 -56 5 -54L8 12L2 12Z', color.woodDeep),
  ...box(-9, 10, 18, 14, 3, color.stone),
  ...path('M-9 23L9 23C14 36 4 42 0 54C-4 42 -14 36 -9 23Z', paint),
  ...path('M-7 24C-10 34 -5 39 -2 45C-3 37 -3 30 -2 24Z', color.white, 0.35),
]
export const palette: Drawing = [
  ...path(
    'M2 -40C32 -40 52 -20 50 4C48 20 32 18 22 18C10 18 12 28 14 36C12 42 4 42 -4 41C-32 40 -50 22 -50 0C-50 -24 -26 -40 2 -40Z',
    color.woodLight,
  ),
  ...path(
    'M2 -40C32 -40 52 -20 50 4C49.5 8 48 11 46 13C48 -12 30 -32 0 -33C-24 -33 -43 -20 -49 -3C-48 -25 -25 -40 2 -40Z',
    color.white,
    0.3,
  ),
  ...dot(-26, -10, 9, color.red),
  ...dot(-6, -22, 9, color.sun),
  ...dot(18, -18, 9, color.leaf),
  ...dot(34, -1, 7.5, color.grape),
  ...dot(-24, 15, 9, color.sky),
]

export const note = (fill: string = color.grape, deep: string = color.grapeDeep): Drawing => [
  ...box(-23, -34, 9, 64, 4, fill),
  ...box(23, -42, 9, 62, 4, fill),
  ...path('M-23 -30C-23 -34 -21 -36 -18 -36.5L27 -45C30 -45.5 32 -44 32 -41L32 -25L-23 -15Z', fill),
  ...oval(-30, 31, 17, 13, deep, 1, -16),
  ...oval(16, 22, 17, 13, deep, 1, -16),
]
export const quaver = (fill: string = color.grape): Drawing => [
  ...box(2, -44, 8, 70, 4, fill),
  ...path('M4 -44C6 -46 10 -46 10 -42C14 -30 34 -26 30 -2C26 -14 14 -18 8 -20Z', fill),
  ...oval(-6, 27, 17, 13, fill, 1, -16),
]

export const microphone = (fill: string = color.red, deep: string = color.redDeep): Drawing => [
  ...path('M-13 -2L13 -2L7 46C6 51 -6 51 -7 46Z', fill),
  ...path('M3 -2L13 -2L7 46C6.5 49 4 50 1 50Z', deep),
  ...dot(0, -24, 24, color.stone),
  ...path('M8 -46.5C18 -42 24 -34 24 -24C24 -11 14 0 0 0C13 -9 17 -29 8 -46.5Z', color.stoneDeep, 0.6),
  ...[-34, -24, -14].flatMap((y) => line(`M-14 ${y}L14 ${y}`, 2.6, color.white, 0.6)),
  ...box(-18, -6, 36, 8, 4, color.ink),
]

export const bulb: Drawing = [
  ...dot(0, -8, 36, color.sunLight),
  ...path('M-36 -8C-36 -28 -20 -44 0 -44C20 -44 36 -28 36 -8C36 10 20 16 18 30L-18 30C-20 16 -36 10 -36 -8Z', color.sun),
  ...path('M-26 -10C-25 -24 -17 -33 -4 -35C-14 -28 -19 -20 -20 -8C-20 -4 -26 -5 -26 -10Z', color.white, 0.75),
  ...line('M-9 30L-9 6L0 -2L9 6L9 30', 4, color.honeyDeep),
  ...box(-17, 29, 34, 8, 4, color.stone),
  ...box(-14, 37, 28, 8, 4, color.stoneDeep),
]

/** One piece of a jigsaw puzzle, its knobs above and to the right. */
export const jigsaw = (fill: string, opacity = 1): Drawing =>
  path(
    'M-34 -20C-34 -25 -31 -28 -26 -28L-10 -28C-16 -44 20 -46 12 -28L26 -28C31 -28 34 -25 34 -20L34 -6C50 -12 52 22 34 16L34 32C34 37 31 40 26 40L12 40C16 26 -14 24 -10 40L-26 40C-31 40 -34 37 -34 32L-34 16C-18 20 -18 -10 -34 -6Z',
    fill,
    opacity,
  )

export const medal = (ribbon: string = color.sky, ribbonDeep: string = color.skyDeep): Drawing => [
  ...path('M-28 -50L-8 -50L14 4L-8 10Z', ribbon),
  ...path('M28 -50L8 -50L-14 4L8 10Z', ribbonDeep),
  ...dot(0, 24, 29, '#DB9310'),
  ...dot(0, 21, 29, color.honey),
  ...dot(0, 21, 20, color.sun),
  ...at(0, 20, star(color.white, 0), { scale: 0.26 }),
]
export const trophy: Drawing = [
  ...line('M-26 -34C-52 -36 -48 0 -18 2M26 -34C52 -36 48 0 18 2', 8, color.honeyDeep),
  ...path('M-30 -44L30 -44C32 -10 22 10 0 12C-22 10 -32 -10 -30 -44Z', color.honey),
  ...path('M8 -44L30 -44C32 -10 22 10 0 12C10 0 14 -20 8 -44Z', color.honeyDeep, 0.6),
  ...path('M-22 -38L-14 -38C-14 -22 -12 -10 -6 0C-16 -6 -22 -20 -22 -38Z', color.white, 0.6),
  ...path('M-6 10L6 10L9 30L-9 30Z', color.honeyDeep),
  ...box(-26, 28, 52, 18, 6, color.woodDeep),
  ...box(-34, -48, 68, 9, 4.5, color.sun),
]

/** A speech bubble of its own size, its tail at the lower left; 0, 0 is its middle. */
export const bubble = (w: number, h: number, fill: Fill = color.white, opacity = 1): Drawing =>
  merge(
    [
      ...box(-w / 2, -h / 2, w, h, Math.min(w, h) * 0.42, ''),
      ...path(
        `M${-w * 0.26} ${h * 0.3}L${-w * 0.02} ${h * 0.3}C${-w * 0.06} ${h * 0.66} ${-w * 0.24} ${h * 0.76} ${-w * 0.42} ${h * 0.74}C${-w * 0.34} ${h * 0.68} ${-w * 0.26} ${h * 0.58} ${-w * 0.26} ${h * 0.3}Z`,
        '',
      ),
    ],
    fill,
    opacity,
  )
export const talk = (w: number, h: number, fill: Fill = color.white, dots: string = color.accent): Drawing => [
  ...bubble(w, h, fill),
  ...[-1, 0, 1].flatMap((step) => dot(step * w * 0.2, 0, h * 0.085, dots)),
]

/** A white card with a soft tinted shadow; 0, 0 is its upper left corner. */
export const card = (w: number, h: number, r: number, fill: Fill = color.white): Drawing => [
  ...box(0, 6, w, h, r, '#0B6E93', 0.1),
  ...box(0, 0, w, h, r, fill),
]

/** A banner to write on, 0, 0 in its middle. */
export const ribbon = (w: number, h: number, fill: string = color.red, deep: string = color.redDeep): Drawing => {
  const end = (side: number): Drawing =>
    path(
      `M${side * w * 0.4} ${-h * 0.28}L${side * w * 0.62} ${-h * 0.28}L${side * w * 0.56} ${h * 0.26}L${side * w * 0.62} ${h * 0.8}L${side * w * 0.4} ${h * 0.8}Z`,
      deep,
    )
  return [
    ...end(-1),
    ...end(1),
    ...path(
      `M${-w / 2} ${-h * 0.46}C${-w * 0.2} ${-h * 0.62} ${w * 0.2} ${-h * 0.62} ${w / 2} ${-h * 0.46}L${w / 2} ${h * 0.5}C${w * 0.2} ${h * 0.34} ${-w * 0.2} ${h * 0.34} ${-w / 2} ${h * 0.5}Z`,
      fill,
    ),
  ]
}

/** An open cardboard box that stands on 0, 0; 100 wide. */
export const openBox: Drawing = [
  ...path('M-36 -54L36 -54L44 -40L-44 -40Z', '#8A5632'),
  ...path('M-44 -40L44 -40L40 -3C40 -1 38 0 36 0L-36 0C-38 0 -40 -1 -40 -3Z', color.woodLight),
  ...path('M14 -40L44 -40L40 -3C40 -1 38 0 36 0L18 0Z', color.wood, 0.7),
  ...path('M-44 -40L-36 -54L-56 -60C-60 -61 -62 -58 -60 -55L-52 -42C-50 -39 -47 -39 -44 -40Z', color.wood),
  ...path('M44 -40L36 -54L56 -60C60 -61 62 -58 60 -55L52 -42C50 -39 47 -39 44 -40Z', color.woodDeep),
  ...box(-8, -40, 16, 13, 2, color.cream, 0.75),
]

export const balloon = (fill: string, deep: string): Drawing => [
  ...line('M0 34C6 52 -6 62 2 82', 1.8, color.stoneDeep, 0.8),
  ...path('M0 -42C20 -42 30 -26 29 -8C28 12 12 28 0 34C-12 28 -28 12 -29 -8C-30 -26 -20 -42 0 -42Z', fill),
  ...path('M12 -38C24 -34 30 -22 29 -8C28 12 12 28 0 34C16 20 24 -10 12 -38Z', deep, 0.6),
  ...oval(-13, -20, 5, 9, color.white, 0.6, 22),
  ...path('M0 32L6 41L-6 41Z', deep),
]

/** Flies to the upper right. */
export const paperPlane = (light: string = color.white, shade: string = color.skyLight): Drawing => [
  ...path('M50 -38L-48 -4L-20 8Z', light),
  ...path('M50 -38L-20 8L-16 36L-2 18Z', shade),
  ...path('M50 -38L-2 18L22 32Z', light),
]

/** A hot-air balloon; 0, 0 is the middle of its envelope, 150 high. */
export const airBalloon = (colors: readonly [string, string, string]): Drawing => {
  const [outer, middle, centre] = colors
  return [
    ...line('M-14 40L-9 64M14 40L9 64', 1.8, color.woodDeep),
    ...path('M0 -50C32 -50 50 -28 48 -4C46 18 24 34 15 46L-15 46C-24 34 -46 18 -48 -4C-50 -28 -32 -50 0 -50Z', outer),
    ...path('M0 -50C20 -50 30 -28 29 -4C28 18 15 34 10 46L-10 46C-15 34 -28 18 -29 -4C-30 -28 -20 -50 0 -50Z', middle),
    ...path('M0 -50C7 -50 11 -28 11 -4C11 18 6 34 4 46L-4 46C-6 34 -11 18 -11 -4C-11 -28 -7 -50 0 -50Z', centre),
    ...path('M-30 -22C-26 -34 -18 -41 -8 -44C-18 -37 -24 -28 -26 -16C-28 -13 -32 -16 -30 -22Z', color.white, 0.55),
    ...path('M-12 62L12 62L10 78C10 80 8 81 6 81L-6 81C-8 81 -10 80 -10 78Z', color.wood),
    ...box(-13.5, 60, 27, 5, 2.5, color.woodDeep),
  ]
}

/** A tablet seen from the front, its screen a drawing of 96 × 68 around 0, 0. */
export const tablet = (screen: Drawing = []): Drawing => [
  ...box(-54, -38, 108, 78, 10, '#2E3A55'),
  ...box(-54, -40, 108, 78, 10, color.ink),
  ...box(-48, -34, 96, 66, 5, color.skySoft),
  ...screen,
]

const bits = [color.sun, color.sky, color.red, color.leaf, color.grape, color.pink].map(
  (fill, index) => [dot(0, 0, 4, fill), box(-5, -2.5, 10, 5, 2, fill), path('M-5 3L0 -5L5 3Z', fill)][index % 3]!,
)
export const confetti = (points: string, size = 1) =>
  toPoints(points).flatMap(([x, y], index) => at(x, y, bits[index % bits.length]!, { scale: size, turn: (index * 47) % 180 }))

/** Stands on 0, 0; 100 high without its leaf. */
export const apple: Drawing = [
  ...path(
    'M0 -92C28 -108 56 -92 52 -54C50 -24 32 0 14 0C6 0 4 -3 0 -3C-4 -3 -6 0 -14 0C-32 0 -50 -24 -52 -54C-56 -92 -28 -108 0 -92Z',
    '#FF6B5E',
  ),
  ...path('M32 -98C50 -94 54 -74 52 -54C50 -24 32 0 14 0C10 0 8 -1 6 -2C34 -22 46 -64 32 -98Z', color.redDeep, 0.4),
  ...path(
    'M-30 -84C-42 -74 -43 -56 -37 -40C-35 -36 -30 -38 -31 -42C-34 -56 -32 -68 -24 -78C-21 -82 -26 -88 -30 -84Z',
    color.white,
    0.55,
  ),
  ...line('M0 -90C-2 -102 0 -110 5 -116', 6, color.woodDeep),
  ...path('M6 -102C12 -118 32 -122 42 -114C38 -100 20 -94 6 -102Z', color.leaf),
]
