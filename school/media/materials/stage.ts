import { type Outline, soft, wander } from '../../../art/pieces/childrensHands/line'
import { type Kind, paints } from '../../../art/pieces/gallery/materials'
import { each } from '../../../art/pieces/landscape/chance'
import { at, box, type Drawing, dot, type Point, type Shape, within } from '../../../art/shapes'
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

const pointsOf = (d: string): Point[] => [...d.matchAll(/(-?[\d.]+)[ ,]+(-?[\d.]+)/g)].map(([, x, y]) => [Number(x), Number(y)])
/** A line grows from one end to the other, a plane is there at once. */
const cutOff = (shape: Shape, part: number): Shape => {
  if (!shape.line || part >= 1) return shape
  const steps = shape.d.match(/[MLCQSZ][^MLCQSZ]*/g)!
  return { ...shape, d: steps.slice(0, Math.max(2, Math.ceil(steps.length * part))).join('') }
}
/** Whether something is seen of a shape on a sheet of this size, if only because it goes beyond its edges. */
export const isSeen = ({ d }: Shape, size: Point) =>
  ([0, 1] as const).every((axis) => {
    const places = pointsOf(d).map((point) => point[axis])
    return places.some((place) => place > 0) && places.some((place) => place < size[axis])
  })

/** Drawings that come about stroke by stroke. `done` is how much of them is there, from 0 to 1. */
export const followHand = (shapes: readonly Shape[]) => {
  const strokes = shapes.map((shape) => {
    const points = pointsOf(shape.d)
    return { shape, points, work: 6 + Math.min(40, points.length) }
  })
  const all = strokes.reduce((sum, { work }) => sum + work, 0)
  const find = (done: number) => {
    let left = done * all
    const index = strokes.findIndex(({ work }) => {
      if (left < work) return true
      left -= work
      return false
    })
    return index < 0 ? { index: strokes.length, part: 0 } : { index, part: left / strokes[index]!.work }
  }
  const reach = (done: number): Point => {
    const { index, part } = find(Math.min(0.999, Math.max(0, done)))
    const { points } = strokes[Math.min(index, strokes.length - 1)]!
    return points[Math.min(points.length - 1, Math.floor(points.length * part))]!
  }
  return {
    /** What is there of each shape. */
    draw: (done: number): Drawing[] => {
      const { index, part } = find(done)
      return strokes.map(({ shape }, place) =>
        place < index ? [shape] : place === index && part > 0 ? [cutOff(shape, part)] : [],
      )
    },
    /** Where the tool is. The hand is never as quick as what it draws. `away` is how far it has left the sheet. */
    tip: (done: number, away = 0): Point => {
      const near = [0, 1, 2, 3, 4, 5].map((step) => reach(done - step * 0.006))
      const middle = (axis: 0 | 1) => near.reduce((sum, point) => sum + point[axis], 0) / near.length
      return [mix(middle(0), 700, away), mix(middle(1), 420, away)]
    },
    /** What the tool leaves. A gleam is nothing of the kind. */
    fill: (done: number) => {
      const isColour = ({ shape }: (typeof strokes)[number]) => (shape.opacity ?? 1) > 0.45
      return (strokes.slice(0, find(done).index + 1).findLast(isColour) ?? strokes[0]!).shape.fill as string
    },
  }
}
