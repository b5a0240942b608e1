import { TestCategoryType } from '@/core/constants/tests'
import { isCn, isJa, isKo } from '@/i18n'
import { size, theme } from '../theme'

// Angles are in degrees, clockwise from straight up. Places are counted from the chart's middle.

/** From which value on, as a share, a ring lies how far out. Between two rings a value lies in proportion. */
export type Rings = [value: number, radius: number, strokeWidth: number, color: string][]
export const defaultRings: Rings = [
  [0, 5 / 12, 1, theme.line_color],
  [0.6, 23 / 30, 1, theme.line_color],
  [0.8, 53 / 60, 1, theme.line_color],
  [1, 1, 4, theme.line_color],
]

/** A text that was handed in stands at 0 until its teacher has read it. */
const isScored = (key: string, value: unknown) => typeof value === 'number' && (value > 0 || key !== TestCategoryType.Writing)

/** One axis for each category that has a result, in the order of the titles. Four of them stand upright. */
export const getAxes = (summary: Record<string, unknown>, titles: Record<string, string>, passedScore: number) => {
  const keys = Object.keys(titles).filter((key) => isScored(key, summary[key]))
  const step = 360 / keys.length
  return keys.map((key, index) => {
    const value = Math.floor(summary[key] as number)
    const angle = keys.length === 4 ? index * step : (index + 0.5) * step
    return { key, value, title: titles[key]!, angle, isPass: value >= passedScore }
  })
}
export type Axis = ReturnType<typeof getAxes>[number]

/** The corners of what was reached. One or two values alone enclose nothing, so the innermost ring lends them more. */
export const getCorners = (axes: Pick<Axis, 'value' | 'angle'>[]) => {
  if (axes.length > 2) return axes
  const turns = [0, 90, 180, 270].slice(0, 4 / axes.length)
  return axes.flatMap(({ value, angle }) => turns.map((turn) => ({ value: turn ? 0 : value, angle: angle + turn })))
}

/** How far out a value lies, as a share of the outer radius. */
export const getRadiusShare = (value: number, rings: Rings) => {
  const index = rings.findIndex(([limit]) => value / 100 <= limit)
  const [limit, radius] = rings.at(index)!
  if (index < 1) return radius
  const [lastLimit, lastRadius] = rings[index - 1]!
  return lastRadius + ((radius - lastRadius) * (value / 100 - lastLimit)) / (limit - lastLimit)
}

export const getPoint = (distance: number, angle: number) => {
  const radians = (angle * Math.PI) / 180
  return { x: distance * Math.sin(radians), y: -distance * Math.cos(radians) }
}

// The labels. English words are long, so they stand further out, those at the sides most.

/** All other languages take these words from the English. */
const hasLongWords = () => !isCn() && !isKo() && !isJa()
const rises: Record<number, number | undefined> = { 3: 44, 4: 32, 5: 38 }

/** The labels furthest to the right and to the left, by the number of labels. */
const sides: Record<number, [right: number, left: number] | undefined> = {
  2: [0, 1],
  4: [1, 3],
  5: [1, 3],
  6: [1, 4],
}

const getPush = (index: number, count: number, length: number) => {
  if (!hasLongWords()) return 0
  const push = length >= 13 ? 28 : length >= 10 ? 22 : 10
  const [right, left] = sides[count] ?? []
  return index === right ? push : index === left ? -push : 0
}

/** The upper left corner of a label. */
export const getLabelPlace = (axes: Axis[], index: number, text: string, scale: number) => {
  const count = axes.length
  const { x, y } = getPoint(100 * (scale + (hasLongWords() ? 0.1 : 0.05)) + 30, axes[index]!.angle)
  const rise = hasLongWords() ? (rises[count] ?? 26) : count === 4 ? 30 : 32
  return {
    left: size(x - (isCn() ? 50 : 65) + getPush(index, count, text.length)),
    top: size(y - rise),
  }
}

/** Where a label moves that stands without its percentage. */
export const getLoneLabelShift = (angle: number, width: number, length: number) => {
  const isWide = width > size(100) || length > 9
  const isUpright = angle % 90 === 0
  const top = angle === 90 || angle === 270 ? 0 : angle < 90 || angle > 270 ? 10 : -15
  const getLeft = () => {
    if (!isWide) return angle === 90 ? size(10) : 0
    if (isUpright) return length > 12 ? -width / 10 : 0
    return angle > 180 ? -width / 2.5 : width / 4.5
  }
  return { left: getLeft(), top: size(top) }
}
