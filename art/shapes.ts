// A drawing is a list of filled outlines, from back to front. Everything here returns one, so drawings are joined with
// spreads, moved with `at` and written by svg.ts. Outlines use absolute M, L, C, Q, S and Z only.

export type Point = readonly [x: number, y: number]
/** Two colours from one point to another, in the same space as the outline. */
export type Gradient = { from: Point; to: Point; colors: readonly [string, string]; opacities?: readonly [number, number] }
export type Fill = string | Gradient
export type Shape = { d: string; fill: Fill; opacity?: number /** Drawn as a round line of this width. */; line?: number }
/** Shows of its drawing only what lies inside the outline. */
export type Window = { d: string; inside: Drawing }
export type Drawing = readonly (Shape | Window)[]

const round = (value: number) => +value.toFixed(3)
const pair = ([x, y]: Point) => `${round(x)} ${round(y)}`

export const path = (d: string, fill: Fill, opacity = 1): Drawing => [{ d, fill, opacity }]
export const line = (d: string, width: number, fill: string, opacity = 1): Drawing => [{ d, fill, opacity, line: width }]

const ovalPath = (x: number, y: number, rx: number, ry: number) => {
  const kx = rx * 0.5523
  const ky = ry * 0.5523
  const quarters: Point[][] = [
    [
      [x + kx, y - ry],
      [x + rx, y - ky],
      [x + rx, y],
    ],
    [
      [x + rx, y + ky],
      [x + kx, y + ry],
      [x, y + ry],
    ],
    [
      [x - kx, y + ry],
      [x - rx, y + ky],
      [x - rx, y],
    ],
    [
      [x - rx, y - ky],
      [x - kx, y - ry],
      [x, y - ry],
    ],
  ]
  return `M${pair([x, y - ry])}${quarters.map((points) => `C${points.map(pair).join(' ')}`).join('')}Z`
}
/** An ellipse, turned by `turn` degrees. */
export const oval = (x: number, y: number, rx: number, ry: number, fill: Fill, opacity = 1, turn = 0): Drawing =>
  turn ? at(x, y, path(ovalPath(0, 0, rx, ry), fill, opacity), { turn }) : path(ovalPath(x, y, rx, ry), fill, opacity)
export const dot = (x: number, y: number, r: number, fill: Fill, opacity = 1) => oval(x, y, r, r, fill, opacity)

/** A rectangle with round corners. */
export const box = (x: number, y: number, w: number, h: number, r: number, fill: Fill, opacity = 1): Drawing => {
  const [right, bottom] = [x + w, y + h]
  if (!r) return path(`M${x} ${y}L${right} ${y}L${right} ${bottom}L${x} ${bottom}Z`, fill, opacity)
  const c = Math.min(r, w / 2, h / 2)
  const k = c * 0.4477
  const d = [
    `M${pair([x + c, y])}L${pair([right - c, y])}C${pair([right - k, y])} ${pair([right, y + k])} ${pair([right, y + c])}`,
    `L${pair([right, bottom - c])}C${pair([right, bottom - k])} ${pair([right - k, bottom])} ${pair([right - c, bottom])}`,
    `L${pair([x + c, bottom])}C${pair([x + k, bottom])} ${pair([x, bottom - k])} ${pair([x, bottom - c])}`,
    `L${pair([x, y + c])}C${pair([x, y + k])} ${pair([x + k, y])} ${pair([x + c, y])}Z`,
  ]
  return path(d.join(''), fill, opacity)
}

/** Points are written as in SVG: '0,10 20,30'. */
export const toPoints = (text: string): Point[] =>
  text.split(' ').map((point) => {
    const [x, y] = point.split(',').map(Number)
    return [x!, y!]
  })

/** A soft closed outline through the points. */
export const blob = (points: readonly Point[], fill: Fill, opacity = 1): Drawing => {
  const point = (index: number) => points[(index + points.length) % points.length]!
  const curves = points.map((from, index) => {
    const [before, to, after] = [point(index - 1), point(index + 1), point(index + 2)]
    const out: Point = [from[0] + (to[0] - before[0]) / 6, from[1] + (to[1] - before[1]) / 6]
    const into: Point = [to[0] - (after[0] - from[0]) / 6, to[1] - (after[1] - from[1]) / 6]
    return `C${pair(out)} ${pair(into)} ${pair(to)}`
  })
  return path(`M${pair(point(0))}${curves.join('')}Z`, fill, opacity)
}

const radians = (degrees: number) => (degrees * Math.PI) / 180

/** A curved line that begins at 0, 0 and runs down; `bend` is how far it has turned at its end, in degrees. */
export type Spine = { length: number; bend: number }
export const alongSpine = ({ length, bend }: Spine, share: number) => {
  const turn = radians(bend) || 1e-6
  const angle = turn * share
  const radius = length / turn
  return { x: -radius * (1 - Math.cos(angle)), y: radius * Math.sin(angle), turn: bend * share }
}

/**
 * A limb around a spine: `widths` are its half-widths at equal steps, both ends are round. The number of its points
 * never changes with the bend, so that one bend can be animated into another.
 */
export const limb = (spine: Spine, widths: readonly number[], fill: Fill, [start, end]: Point = [0, 1], caps: Point = [1, 1]) => {
  const sides = widths.map((width, index) => {
    const { x, y, turn } = alongSpine(spine, start + ((end - start) * index) / (widths.length - 1))
    const [across, along] = [Math.cos(radians(turn)), Math.sin(radians(turn))]
    const side = (reach: number, ahead = 0): Point => [x + across * reach - along * ahead, y + along * reach + across * ahead]
    return { left: side(width), right: side(-width), side, width }
  })
  const [first, last] = [sides[0]!, sides.at(-1)!]
  const cap = ({ side, width }: typeof first, ahead: number) =>
    [0.68, 0, -0.68].map((share) => side(width * share * Math.sign(ahead), ahead * width * (share ? 0.73 : 1)))
  const points = [
    ...sides.map(({ left }) => left),
    ...cap(last, caps[1]),
    ...sides.map(({ right }) => right).reverse(),
    ...cap(first, -caps[0]),
  ]
  return blob(points, fill)
}

/** A stretch of a limb between two shares of its spine, its ends bulging forwards: rings side by side make one smooth tail. */
export const ring = (
  spine: Spine,
  width: (share: number) => number,
  [start, end]: Point,
  [rootBulge, tipBulge]: Point,
  fill: Fill,
) => {
  const edge = (share: number, side: number, ahead = 0): Point => {
    const { x, y, turn } = alongSpine(spine, share)
    const [cos, sin, reach] = [Math.cos(radians(turn)), Math.sin(radians(turn)), side * width(share)]
    return [x + cos * reach - sin * ahead, y + sin * reach + cos * ahead]
  }
  const along = (from: number, to: number, side: number) => {
    const pull = (share: number, sign: number): Point => {
      const [x, y] = edge(share, side)
      const [nearX, nearY] = edge(share + (sign * (to - from)) / 100, side)
      return [x + ((nearX - x) * 100) / 3, y + ((nearY - y) * 100) / 3]
    }
    return `C${[pull(from, 1), pull(to, -1), edge(to, side)].map(pair).join(' ')}`
  }
  const across = (share: number, side: number, bulge: number) =>
    `C${[edge(share, -side * 0.6, bulge), edge(share, side * 0.6, bulge), edge(share, side)].map(pair).join(' ')}`
  return path(
    `M${pair(edge(start, 1))}${along(start, end, 1)}${across(end, -1, tipBulge)}${along(end, start, -1)}${across(start, 1, rootBulge)}Z`,
    fill,
  )
}

export type Placing = { scale?: number | Point; turn?: number; opacity?: number }

type Move = (point: Point) => Point
const moved = (drawing: Drawing, move: Move, scale: number, opacity: number): Drawing =>
  drawing.map((item) => {
    const d = item.d.replace(/(-?[\d.]+)[ ,]+(-?[\d.]+)/g, (_, x, y) => pair(move([+x, +y])))
    if ('inside' in item) return { d, inside: moved(item.inside, move, scale, opacity) }
    const { fill } = item
    return {
      ...item,
      d,
      opacity: (item.opacity ?? 1) * opacity,
      ...(typeof fill !== 'string' && { fill: { ...fill, from: move(fill.from), to: move(fill.to) } }),
      ...(item.line && { line: item.line * scale }),
    }
  })

/** Puts the drawing's 0, 0 at the given place, grown and then turned (degrees, clockwise). */
export const at = (x: number, y: number, drawing: Drawing, { scale = 1, turn = 0, opacity = 1 }: Placing = {}): Drawing => {
  const [kx, ky] = typeof scale === 'number' ? [scale, scale] : scale
  const [cos, sin] = [Math.cos(radians(turn)), Math.sin(radians(turn))]
  const move: Move = ([px, py]) => [x + px * kx * cos - py * ky * sin, y + px * kx * sin + py * ky * cos]
  return moved(drawing, move, Math.sqrt(Math.abs(kx * ky)), opacity)
}

/** Turns a drawing about a point of its own. */
export const turnAbout = (x: number, y: number, turn: number, drawing: Drawing) =>
  turn ? at(x, y, at(-x, -y, drawing), { turn }) : drawing

/** The same seen in a mirror that stands upright at `x`. */
export const mirror = (drawing: Drawing, x = 0) => at(2 * x, 0, drawing, { scale: [-1, 1] })
export const both = (drawing: Drawing, x: number): Drawing => [...drawing, ...mirror(drawing, x)]

/** The same drawing at each of the points. */
export const scatter = (points: string, drawing: Drawing, placing?: Placing) =>
  toPoints(points).flatMap(([x, y]) => at(x, y, drawing, placing))

/** Several outlines as one, so that they can be translucent without their overlaps showing. */
export const merge = (drawing: Drawing, fill: Fill, opacity = 1): Drawing =>
  path(drawing.map(({ d }) => d).join(''), fill, opacity)

/** What of the drawing lies inside the first outline of `frame`. */
export const within = (frame: Drawing, inside: Drawing): Drawing => [{ d: frame[0]!.d, inside }]

export const down = (top: number, bottom: number, from: string, to: string): Gradient => ({
  from: [0, top],
  to: [0, bottom],
  colors: [from, to],
})
export const across = (left: number, right: number, from: string, to: string): Gradient => ({
  from: [left, 0],
  to: [right, 0],
  colors: [from, to],
})
