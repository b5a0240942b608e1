import { type Outline, soft, wander } from '../../../art/pieces/childrensHands/line'
import { type Kind, paints } from '../../../art/pieces/gallery/materials'
import { each } from '../../../art/pieces/landscape/chance'
import { at, box, type Drawing, dot, type Point, within } from '../../../art/shapes'
import { height, width } from '../film'

// Where the materials play, and how things move there. `time` is in seconds; a share goes from 0 to 1.

export type Story = { seconds: number; draw: (time: number) => Drawing }

/** How much of something has happened that starts at `start` and takes `length`; it begins and ends softly. */
export const share = (time: number, start: number, length: number) => {
  const part = Math.min(1, Math.max(0, (time - start) / length))
  return part * part * (3 - 2 * part)
}
/** The same for what pops up: it shoots a little beyond its end. */
export const spring = (time: number, start: number, length = 0.4) => {
  const part = Math.min(1, Math.max(0, (time - start) / length)) - 1
  return part === -1 ? 0 : 1 + 2.7 * part ** 3 + 1.7 * part ** 2
}
export const mix = (from: number, to: number, part: number) => from + (to - from) * part
/** A hop of this height. */
export const hop = (time: number, start: number, length: number, high: number) => {
  const part = (time - start) / length
  return part > 0 && part < 1 ? 4 * high * part * (1 - part) : 0
}
export const wiggle = (time: number, period: number, reach = 1) => reach * Math.sin((time / period) * 2 * Math.PI)

/** The table, in the colour of the kind. */
export const table = (kind: Kind): Drawing => [
  ...box(0, 0, width, height, 0, paints[kind][2]),
  ...each(40).flatMap((index) =>
    dot(40 + (index % 8) * 80 + (Math.floor(index / 8) % 2) * 40, 20 + Math.floor(index / 8) * 80, 7, paints[kind][0], 0.28),
  ),
]
const [left, top, wide, high]: readonly number[] = [84, 20, 472, 320]
/** A sheet on the table. What is on it is drawn in the space of the film. */
export const onSheet = (kind: Kind, drawing: Drawing, fill = '#FFFEFA'): Drawing => [
  ...table(kind),
  ...box(left! + 6, top! + 9, wide!, high!, 4, '#4A3A2A', 0.16),
  ...box(left!, top!, wide!, high!, 4, fill),
  ...within(box(left!, top!, wide!, high!, 4, ''), drawing),
]

/** What has been drawn of some strokes, one after the other, and where the tip is. */
export const trace = (outlines: readonly Outline[], part: number, shake = 0.8) => {
  const ways = outlines.map((outline) => wander(outline, shake, false, 6))
  let left = Math.round(part * ways.reduce((sum, way) => sum + way.length, 0))
  const done = ways.map((way) => {
    const drawn = way.slice(0, Math.max(0, left))
    left -= way.length
    return drawn
  })
  const tip: Point = done.findLast((way) => way.length)?.at(-1) ?? ways[0]![0]!
  return { ways: done.filter((way) => way.length > 1), lines: done.filter((way) => way.length > 1).map((way) => soft(way)), tip }
}

/** A tool whose tip, which is 50 below its middle, touches the paper at x, y. */
export const hold = (x: number, y: number, tool: Drawing, { turn = 28, lift = 0, scale = 1.5 } = {}): Drawing => [
  ...at(x + 8 + lift * 0.5, y + 8 + lift * 0.3, box(-9 * scale, -96 * scale, 18 * scale, 92 * scale, 8, '#4A3A2A', 0.13), {
    turn: turn + 14,
  }),
  ...at(x, y - lift, at(0, -50 * scale, tool, { scale }), { turn }),
]
export const eyes = (x: number, y: number, gap: number, r: number, isShut = false): Drawing =>
  [-gap, gap].flatMap((side) =>
    isShut
      ? box(x + side - r, y - r * 0.2, 2 * r, r * 0.5, r * 0.2, '#2B2B33')
      : [...dot(x + side, y, r, '#2B2B33'), ...dot(x + side + r * 0.35, y - r * 0.4, r * 0.32, '#FFFFFF')],
  )
