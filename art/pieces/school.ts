import { color } from '../palette'
import { at, box, type Drawing, dot, line, path } from '../shapes'
import { head } from '../tuki/head'

// Things of 100 × 100 units around 0, 0 that stand for learning.

/** A class on a screen: a teacher and a button to begin. */
export const screen: Drawing = [
  ...path('M-12 34L12 34L16 46L-16 46Z', color.stoneDeep),
  ...box(-26, 43, 52, 7, 3.5, color.stone),
  ...box(-50, -42, 100, 78, 12, color.ink),
  ...box(-43, -35, 86, 64, 7, color.sky),
  ...dot(0, -3, 21, color.white),
  ...path('M-7 -14C-7 -16 -5 -17 -3 -16L14 -5C16 -4 16 -2 14 -1L-3 10C-5 11 -7 10 -7 8Z', color.skyDeep),
]

/** A sheet on a board, with lines written on it. */
export const pad = (board: string = color.sky, sheet: string = color.white): Drawing => [
  ...box(-34, -44, 68, 90, 10, board),
  ...box(-26, -32, 52, 70, 5, sheet),
  ...box(-14, -50, 28, 14, 6, color.stoneDeep),
  ...[-18, -4, 10].flatMap((y) => [...dot(-16, y, 3.6, board), ...line(`M-7 ${y}L16 ${y}`, 4, color.stone)]),
]

export const checkmark = (ground: string, tick: string = color.white): Drawing => [
  ...dot(0, 0, 46, ground),
  ...line('M-20 2L-6 16L21 -14', 12, tick),
]

export const steps: Drawing = [
  ...box(-46, 20, 92, 24, 5, color.sky),
  ...box(-14, -4, 60, 26, 5, color.honey),
  ...box(16, -28, 30, 26, 5, color.red),
  ...box(-46, 20, 92, 6, 3, color.white, 0.35),
  ...box(-14, -4, 60, 6, 3, color.white, 0.35),
  ...box(16, -28, 30, 6, 3, color.white, 0.35),
]

export const peak: Drawing = [
  ...path('M-54 40L-16 -14C-13 -18 -9 -18 -6 -14L34 40Z', color.leafLight),
  ...path('M-32 40L6 -22C9 -27 13 -27 16 -22L54 40Z', color.leaf),
  ...path('M-2 -9L6 -22C9 -27 13 -27 16 -22L25 -8C18 -3 14 -12 10 -6C6 0 2 -10 -2 -9Z', color.white),
  ...line('M11 -25L11 -52', 4, color.woodDeep),
  ...path('M12 -53L36 -45L12 -36Z', color.red),
]

export const sprout: Drawing = [
  ...line('M0 14C0 0 0 -8 0 -18', 6, color.leafDeep),
  ...path('M0 -10C-8 -34 -30 -40 -44 -36C-42 -16 -22 -4 0 -10Z', color.leaf),
  ...path('M0 -18C4 -42 26 -50 42 -46C42 -26 22 -12 0 -18Z', color.leafDeep),
  ...path('M-30 12L30 12L24 42C23 45 21 46 18 46L-18 46C-21 46 -23 45 -24 42Z', color.honey),
  ...box(-35, 6, 70, 12, 6, color.honeyDeep),
]

export const film: Drawing = [
  ...box(-48, -36, 96, 72, 14, color.red),
  ...[-34, -12, 10, 32].flatMap((x) => [
    ...box(x - 5, -31, 12, 8, 3, color.white, 0.8),
    ...box(x - 5, 23, 12, 8, 3, color.white, 0.8),
  ]),
  ...path('M-10 -16C-10 -19 -7 -20 -5 -19L18 -3C20 -1 20 1 18 3L-5 19C-7 20 -10 19 -10 16Z', color.white),
]

export const pictureBook: Drawing = [
  ...box(-36, -46, 76, 92, 8, color.skyDeep),
  ...box(-30, 36, 68, 8, 3, color.cream),
  ...box(-36, -46, 74, 84, 8, color.sky),
  ...path('M-36 -38C-36 -43 -33 -46 -28 -46L-24 -46L-24 38L-28 38C-33 38 -36 36 -36 32Z', color.skyDark, 0.5),
  ...dot(7, -2, 25, color.sunLight),
  ...at(-16.4, -16, head({ eyes: 'happy' }), { scale: 0.26 }),
]

export const frame: Drawing = [
  ...line('M-22 -32L0 -50L22 -32', 3.5, color.woodDeep),
  ...box(-48, -34, 96, 78, 8, color.honeyDeep),
  ...box(-40, -26, 80, 62, 4, '#BFEBFB'),
  ...dot(18, -8, 9, color.sun),
  ...path('M-40 24L-18 -4C-16 -6 -14 -6 -12 -4L10 24L20 14L40 32L40 36L-40 36Z', color.leaf),
]

export const piano: Drawing = [
  ...box(-48, -34, 96, 68, 10, '#4A3F86'),
  ...[-1.5, -0.5, 0.5, 1.5].flatMap((step) => box(step * 21 - 9.5, -18, 19, 46, 4, color.white)),
  ...[-1, 0, 1].flatMap((step) => box(step * 21 - 5.5, -18, 11, 27, 3, '#4A3F86')),
]

export const ruler: Drawing = [
  ...path(
    'M-44 42L-44 -38C-44 -43 -39 -45 -36 -41L42 36C46 40 43 46 38 46L-40 46C-43 46 -44 45 -44 42ZM-26 30L14 30L-26 -10Z',
    color.sky,
  ),
  ...at(
    20,
    -14,
    [
      ...box(-44, -9, 88, 18, 4, color.honey),
      ...[-34, -24, -14, -4, 6, 16, 26, 36].flatMap((x, index) =>
        line(`M${x} -8L${x} ${index % 2 ? -2 : 1}`, 2.4, color.woodDeep),
      ),
    ],
    { turn: 45 },
  ),
]
