// Writes drawings as a Lottie document: filled outlines in layers that move, nothing else, so that every player shows the same.
import type { Drawing, Point, Shape } from '../shapes'

/** What holds on certain frames. In between it changes at an even pace, before the first and after the last it stands still. */
export type Keys<T> = { readonly [frame: number]: T }
export type Moving<T> = T | Keys<T>

export type Layer = {
  name: string
  /** The layer that carries this one along. */
  parent?: string
  /** Drawings on several frames have the same outlines, bent and coloured differently. */
  shows: Moving<Drawing> | Composition
  /** Where the pivot lies, in the space of the parent. */
  place?: Moving<Point>
  /** The point of the layer's own drawing about which it turns and grows. */
  pivot?: Point
  turn?: Moving<number>
  scale?: Moving<Point>
  opacity?: Moving<number>
  /** The first frame on which it is drawn, and the first on which it no longer is. */
  from?: number
  until?: number
  /** On which frame a composition begins. */
  start?: number
  /** Its number, where that is not simply the next one. */
  number?: number
  /** Frames that are approached softly. */
  soft?: readonly number[]
}
/** Layers from front to back, which other layers can show as one. */
export type Composition = { size: Point; frames: number; layers: readonly Layer[] }
export type Film = Composition & { name: string; compositions: readonly Composition[] }

const isKeys = <T>(value: Moving<T>): value is Keys<T> => typeof value === 'object' && value !== null && !Array.isArray(value)
const round = (value: number, digits = 2) => +value.toFixed(digits) + 0
const framesOf = (keys: object) => Object.keys(keys).map(Number)

const easeOut = { x: 0.167, y: 0.167 }
const easeIn = { x: 0.833, y: 0.833 }
const softEaseIn = { x: 0.667, y: 1 }

/** A property that holds still or moves, its value written by `write`. */
const property = <T>(value: Moving<T>, write: (value: T) => unknown, soft: readonly number[] = [], extra?: object) => {
  if (!isKeys(value)) return { a: 0, k: write(value) }
  const all = framesOf(value).map((t) => ({ t, s: [write(value[t]!)].flat() }))
  const texts = all.map(({ s }) => JSON.stringify(s))
  const differs = (index: number, other: number) => texts[other] !== undefined && texts[other] !== texts[index]
  // A key between two equal ones says nothing.
  const moving = all.filter((_, index) => differs(index, index - 1) || differs(index, index + 1))
  if (!moving.length) return { a: 0, k: write(Object.values(value)[0]!) }
  const keys = moving.map((key, index) => {
    const next = moving[index + 1]
    return next ? { i: soft.includes(next.t) ? softEaseIn : easeIn, o: easeOut, ...key, ...extra } : key
  })
  return { a: 1, k: keys }
}

const spot = ([x, y]: Point) => [round(x), round(y), 0]
const percent = ([x, y]: Point) => [round(x * 100), round(y * 100), 100]
const still = { to: [0, 0, 0], ti: [0, 0, 0] }

/** The closed outlines of a path: corners with the handles that lead into and out of them. */
const outlines = (d: string) =>
  d
    .split('M')
    .slice(1)
    .map((text) => {
      const [first, ...steps] = `M${text}`.match(/[MLCZ][^MLCZ]*/g)!.map((step) => {
        const numbers = (step.match(/-?[\d.]+/g) ?? []).map(Number)
        return numbers.flatMap((x, index) => (index % 2 ? [] : [[x, numbers[index + 1]!] as const]))
      })
      const corners = [{ v: first![0]!, i: first![0]!, o: first![0]! }]
      for (const points of steps.filter((step) => step.length)) {
        const end = points.at(-1)!
        if (points.length === 3) corners.at(-1)!.o = points[0]!
        corners.push({ v: end, i: points.length === 3 ? points[1]! : end, o: end })
      }
      const [start, last] = [corners[0]!, corners.at(-1)!]
      if (Math.hypot(last.v[0] - start.v[0], last.v[1] - start.v[1]) < 0.02) {
        start.i = last.i
        corners.pop()
      }
      const pair = (x: number, y: number) => [round(x, 1), round(y, 1)]
      return {
        i: corners.map(({ v, i }) => pair(i[0] - v[0], i[1] - v[1])),
        o: corners.map(({ v, o }) => pair(o[0] - v[0], o[1] - v[1])),
        v: corners.map(({ v }) => pair(...v)),
        c: true,
      }
    })

const rgba = (fill: Shape['fill']) => {
  if (typeof fill !== 'string') throw new Error('A document takes no gradients')
  return [1, 3, 5].map((at) => +(Number.parseInt(fill.slice(at, at + 2), 16) / 255).toFixed(3)).concat(1)
}

const shapesOf = (drawing: Drawing) =>
  drawing.map((item) => {
    if ('inside' in item || item.line) throw new Error('A document takes filled outlines only')
    return item
  })

const boundsOf = ({ d }: Shape) => {
  const numbers = d.match(/-?[\d.]+/g)!.map(Number)
  const [xs, ys] = [0, 1].map((axis) => numbers.filter((_, index) => index % 2 === axis))
  return [Math.min(...xs!), Math.min(...ys!), Math.max(...xs!), Math.max(...ys!)] as const
}
const overlap = (one: Shape, other: Shape) => {
  const [a, b] = [boundsOf(one), boundsOf(other)]
  return a[0] < b[2] && b[0] < a[2] && a[1] < b[3] && b[1] < a[3]
}

/** Outlines of one colour that touch nothing on the way to each other become one figure, such as a pair of eyes. */
const figuresOf = (shapes: readonly Shape[]) => {
  const figures: number[][] = []
  for (const [index, shape] of shapes.entries()) {
    const blocked = figures.findLastIndex((figure) => figure.some((other) => overlap(shape, shapes[other]!)))
    const kin = figures.findIndex(([other], place) => {
      const { fill, opacity = 1 } = shapes[other!]!
      return place > blocked && fill === shape.fill && opacity === (shape.opacity ?? 1)
    })
    if (kin < 0) figures.push([index])
    else figures[kin]!.push(index)
  }
  return figures
}

const unmoved = {
  p: { a: 0, k: [0, 0] },
  a: { a: 0, k: [0, 0] },
  s: { a: 0, k: [100, 100] },
  r: { a: 0, k: 0 },
  o: { a: 0, k: 100 },
  sk: { a: 0, k: 0 },
  sa: { a: 0, k: 0 },
}

/** The groups of a shape layer, the first one in front. Names are those that the format's authoring tool gives. */
const groups = (value: Moving<Drawing>, soft?: readonly number[]) => {
  const drawings: Keys<Shape[]> = isKeys(value)
    ? Object.fromEntries(framesOf(value).map((frame) => [frame, shapesOf(value[frame]!)]))
    : { 0: shapesOf(value) }
  const first = Object.values(drawings)[0]!
  const figures = figuresOf(first).reverse()
  const onFrames = <T>(pick: (shapes: Shape[]) => T): Keys<T> =>
    Object.fromEntries(framesOf(drawings).map((frame) => [frame, pick(drawings[frame]!)]))

  return figures.map((figure, place) => {
    const paths = figure.flatMap((index) =>
      outlines(first[index]!.d).map((_, part) =>
        property(
          onFrames((shapes) => outlines(shapes[index]!.d)[part]!),
          (outline) => outline,
          soft,
        ),
      ),
    )
    for (const { k } of paths) {
      const bends = (Array.isArray(k) ? k : []) as { s: { v: unknown[] }[] }[]
      if (new Set(bends.map(({ s }) => s[0]!.v.length)).size > 1) throw new Error('An outline keeps its corners while it bends')
    }
    const lead = figure[0]!
    const items: object[] = paths.map((ks, ind) => {
      return { ind, ty: 'sh', ks, nm: `路径 ${ind + 1}`, mn: 'ADBE Vector Shape - Group', hd: false }
    })
    if (paths.length > 1) items.push({ ty: 'mm', mm: 1, nm: '合并路径 1', mn: 'ADBE Vector Filter - Merge', hd: false })
    items.push({
      ty: 'fl',
      c: property(
        onFrames((shapes) => shapes[lead]!.fill),
        rgba,
      ),
      o: property(first[lead]!.opacity ?? 1, (opacity) => round(opacity * 100)),
      r: 1,
      bm: 0,
      nm: '填充 1',
      mn: 'ADBE Vector Graphic - Fill',
      hd: false,
    })
    items.push({ ty: 'tr', ...unmoved, nm: '变换' })
    return { ty: 'gr', it: items, nm: `组 ${place + 1}`, mn: 'ADBE Vector Group', hd: false }
  })
}

const isComposition = (shows: Layer['shows']): shows is Composition => 'layers' in shows

const layersOf = ({ layers, frames }: Composition, compositions: readonly Composition[]) => {
  let last = 0
  const numbers = layers.map(({ number }) => {
    last = number ?? last + 1
    return last
  })
  return layers.map((layer, index) => {
    const { name, parent, shows, soft } = layer
    const placed = isComposition(shows) && shows
    return {
      ddd: 0,
      ind: numbers[index],
      ty: placed ? 0 : 4,
      nm: name,
      ...(parent && { parent: numbers[layers.findIndex((other) => other.name === parent)] }),
      ...(placed && { refId: `comp_${compositions.indexOf(placed)}` }),
      sr: 1,
      ks: {
        o: property(layer.opacity ?? 1, (opacity) => round(opacity * 100), soft),
        r: property(layer.turn ?? 0, (turn) => round(turn), soft),
        p: property(layer.place ?? layer.pivot ?? [0, 0], spot, soft, still),
        a: property(layer.pivot ?? [0, 0], spot),
        s: property(layer.scale ?? [1, 1], percent, soft),
      },
      ao: 0,
      ...(isComposition(shows) ? { w: shows.size[0], h: shows.size[1] } : { shapes: groups(shows, soft) }),
      ip: layer.from ?? 0,
      op: layer.until ?? frames,
      st: layer.start ?? 0,
      bm: 0,
    }
  })
}

export const toLottie = (film: Film) => ({
  v: '5.6.5',
  fr: 60,
  ip: 0,
  op: film.frames,
  w: film.size[0],
  h: film.size[1],
  nm: film.name,
  ddd: 0,
  assets: film.compositions.map((one, index) => ({ id: `comp_${index}`, layers: layersOf(one, film.compositions) })),
  layers: layersOf(film, film.compositions),
  markers: [],
})
