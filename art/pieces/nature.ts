import { color } from '../palette'
import { at, box, type Drawing, dot, type Fill, merge, oval, path, toPoints } from '../shapes'

/** About 106 × 46, standing on 0, 0. */
export const cloud = (fill: Fill = color.white, opacity = 1) =>
  merge(
    [
      ...dot(-6, -22, 22, ''),
      ...dot(22, -17, 16, ''),
      ...dot(-33, -13, 13, ''),
      ...dot(38, -9, 9, ''),
      ...box(-50, -18, 100, 18, 9, ''),
    ],
    fill,
    opacity,
  )

/** Stands on 0, 0, about 80 high. */
export const firTree = (light: string = color.leaf, deep: string = color.leafDeep): Drawing => [
  ...box(-4, -16, 8, 16, 3, color.woodDeep),
  ...path(
    'M0 -88C4 -84 14 -66 20 -58C22 -54 19 -52 15 -53C22 -43 27 -36 30 -30C31 -26 28 -25 23 -26C28 -20 32 -15 31 -12C18 -7 -18 -7 -31 -12C-32 -15 -28 -20 -23 -26C-28 -25 -31 -26 -30 -30C-27 -36 -22 -43 -15 -53C-19 -52 -22 -54 -20 -58C-14 -66 -4 -84 0 -88Z',
    deep,
  ),
  ...path(
    'M0 -88C-4 -84 -14 -66 -20 -58C-22 -54 -19 -52 -15 -53C-22 -43 -27 -36 -30 -30C-31 -26 -28 -25 -23 -26C-28 -20 -32 -15 -31 -12C-24 -9 -14 -8.5 -5 -8.5C-10 -30 -6 -60 0 -88Z',
    light,
  ),
]

/** A leaf that grows up from 0, 0. */
export const leaf = (fill: string = color.leaf, vein = 0.5): Drawing => [
  ...path('M0 0C-14 -10 -15 -30 0 -42C15 -30 14 -10 0 0Z', fill),
  ...path('M0 -1C-12 -11 -13 -30 0 -42C-4 -28 -4 -14 0 -1Z', color.white, vein * 0.45),
]
export const sprig = (fill: string = color.leaf): Drawing => [
  ...at(0, 0, leaf(fill), { scale: 1.1 }),
  ...at(0, 0, leaf(fill), { turn: -48, scale: 0.85 }),
  ...at(0, 0, leaf(fill), { turn: 48, scale: 0.85 }),
]
export const grass = (fill: string = color.leafDeep): Drawing =>
  path(
    'M-9 0C-10 -6 -12 -10 -15 -13C-9 -12 -5 -8 -4 -4C-4 -10 -3 -16 0 -20C3 -15 4 -10 4 -5C6 -9 10 -12 15 -12C11 -9 9 -5 9 0Z',
    fill,
  )

/** A flower head around 0, 0. */
export const flower = (petals: string = color.white, heart: string = color.sun): Drawing => [
  ...merge(
    [0, 72, 144, 216, 288].flatMap((turn) => at(0, 0, oval(0, -6, 4.2, 5, ''), { turn })),
    petals,
  ),
  ...dot(0, 0, 3.4, heart),
]

/** Land with a wavy upper edge through the points of `line`, down to `bottom`. */
export const hill = (line: string, bottom: number, fill: Fill, opacity = 1): Drawing => {
  const points = toPoints(line)
  const near = (index: number) => points[Math.max(0, Math.min(points.length - 1, index))]!
  const curves = points.slice(1).map((to, index) => {
    const from = points[index]!
    const [before, after] = [near(index - 1), near(index + 2)]
    const out = [from[0] + (to[0] - before[0]) / 6, from[1] + (to[1] - before[1]) / 6]
    const into = [to[0] - (after[0] - from[0]) / 6, to[1] - (after[1] - from[1]) / 6]
    return `C${out.join(' ')} ${into.join(' ')} ${to.join(' ')}`
  })
  const [first, last] = [points[0]!, points.at(-1)!]
  return path(`M${first.join(' ')}${curves.join('')}L${last[0]} ${bottom}L${first[0]} ${bottom}Z`, fill, opacity)
}
