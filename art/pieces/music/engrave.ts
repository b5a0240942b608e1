import { at, type Drawing } from '../../shapes'
import { each } from '../landscape/chance'
import {
  again,
  bar,
  bassClef,
  beam,
  beats,
  brace,
  flags,
  gather,
  head,
  numeral,
  rest,
  sign,
  slur,
  staff,
  stem,
  tie,
  trebleClef,
} from './notation'
import { type Bar, read, type Song, type Tone } from './song'

/** Parts of nearly the same size, none larger than `most`. */
const share = <T>(items: readonly T[], most: number) => {
  const count = Math.ceil(items.length / most)
  const edge = (index: number) => Math.ceil((items.length * index) / count)
  return each(count).map((index) => items.slice(edge(index), edge(index + 1)))
}

/** How long a staff is. */
const lineWidth = 555

/** Quavers hold on to each other for as long as the ear counts them together. */
const toGroup = (tones: readonly Tone[], { start, length, heads }: Tone, [over, under]: Song['time']) => {
  if (length >= 1 || !heads.length) return ''
  if (under === 8) return `b${Math.floor(start / 1.5)}`
  const span = over === 3 ? 3 : 2
  const wide = Math.floor(start / span)
  const isEven = tones.every((tone) => Math.floor(tone.start / span) !== wide || tone.length === 0.5 || tone.length >= 1)
  return isEven ? `w${wide}` : `b${Math.floor(start)}`
}
const stemIsUp = (heights: readonly number[]) => Math.min(...heights) + Math.max(...heights) < 8
/** A quaver that holds on to nobody has a flag. Where the stem is up, it waves over what comes next. */
const wavesAhead = (tones: readonly Tone[], index: number, time: Song['time']) => {
  const [before, own, after] = [index - 1, index, index + 1].map((place) => tones[place] && toGroup(tones, tones[place], time))
  return !!own && own !== before && own !== after && stemIsUp(tones[index]!.heads.map(({ height }) => height))
}

/** Where the tones of a bar stand: the shorter they are, the more room they get for their time. Signs and flags need some of their own. */
const measure = ({ right, left, begins }: Bar, time: Song['time']) => {
  const tones = [...right, ...left]
  const flagged = new Set(
    [right, left].flatMap((hand) => hand.filter((_, index) => wavesAhead(hand, index, time))).map(({ start }) => start),
  )
  const starts = [...new Set(tones.map(({ start }) => start))].sort((a, b) => a - b)
  const end = Math.max(...tones.map(({ start, length }) => start + length))
  let [free, fixed, closest] = [0, begins ? 30 : 17, 1]
  const places = new Map<number, readonly [free: number, fixed: number]>()
  starts.forEach((start, index) => {
    if (tones.some((tone) => tone.start === start && tone.heads.some(({ sign }) => sign))) fixed += index ? 10 : 6
    places.set(start, [free, fixed])
    const room = ((starts[index + 1] ?? end) - start) ** 0.4
    free += room
    if (flagged.has(start)) fixed += 4
    closest = Math.min(closest, room)
  })
  return { places, free, fixed, closest }
}

/** How much room a crotchet has when these bars share what the clefs leave of a line. */
const toUnit = (measures: readonly ReturnType<typeof measure>[], clefs: number) => {
  const sum = (kind: 'free' | 'fixed') => measures.reduce((total, own) => total + own[kind], 0)
  return (lineWidth - clefs - sum('fixed')) / sum('free')
}
const toSignature = (key = 0) => 42 + Math.abs(key) * 10

const barsPerLine = 4
/** The narrowest place for two tones side by side. */
const closestHeads = 16

/**
 * As few lines as the tones have room on, and those as evenly filled as can be: the eye reads each at the same pace. An upbeat
 * stands before the first bar of a line.
 */
const breakLines = ({ time, key, upbeat }: Song, bars: readonly Bar[]) => {
  const before = upbeat ? 1 : 0
  const measures = bars.map((own) => measure(own, time))
  type Way = { cuts: number[]; loose: number }
  const ways: (Way | undefined)[] = [{ cuts: [], loose: 0 }]
  for (let end = before + 1; end <= bars.length; end += 1) {
    for (let begin = Math.max(0, end - barsPerLine - before); begin < end; begin += 1) {
      const way = ways[begin]
      if (!way || end - begin > barsPerLine + (begin ? 0 : before)) continue
      const line = measures.slice(begin, end)
      const unit = toUnit(line, toSignature(key) + (begin ? 0 : 22))
      const isTight = unit * Math.min(...line.map(({ closest }) => closest)) < closestHeads
      if (isTight && end - begin > 2) continue
      const [count, loose, best] = [way.cuts.length + 1, way.loose + unit ** 2, ways[end]]
      if (best && (best.cuts.length < count || (best.cuts.length === count && best.loose <= loose))) continue
      ways[end] = { cuts: [...way.cuts, end], loose }
    }
  }
  return ways.at(-1)!.cuts.map((end, index, cuts) => bars.slice(cuts[index - 1] ?? 0, end))
}

const linesPerPage = 4
/** A long song goes on overleaf. */
export const toPages = (song: Song) =>
  share(breakLines(song, read(song)), linesPerPage).map((own, index, pages) => ({
    ...song,
    lines: own,
    isFirst: index === 0,
    isLast: index === pages.length - 1,
  }))

type Placed = Tone & { x: number; group: string; breath?: number }
const stemLength = 33
/** Where the stems of notes that hold on to each other begin and end. Their beam leans a little with the tune. */
const toStems = (tones: readonly Placed[], isUp: boolean) => {
  const way = isUp ? -1 : 1
  const ends = tones.map(({ x, heads }) => {
    const [low, high] = [-heads[0]!.height * 5, -heads.at(-1)!.height * 5]
    return { x: x - 5.7 * way, from: isUp ? low : high, past: isUp ? high : low }
  })
  const [first, last] = [ends[0]!, ends.at(-1)!]
  const lean = tones.length > 1 ? Math.max(-0.16, Math.min(0.16, (last.past - first.past) / (last.x - first.x) / 2)) : 0
  const reach = Math.max(...ends.map(({ x, past }) => (past - (x - first.x) * lean) * way)) + stemLength
  // Stems of tones far from the staff come back to its middle.
  const start = Math.max(reach, isUp ? 20 : -20) * way
  return ends.map(({ x, from }) => ({ x, from, to: start + (x - first.x) * lean }))
}
type Stems = ReturnType<typeof toStems>

/** A second beam joins semiquavers; one that stands alone has a piece of it. */
const writeBeams = (tones: readonly Placed[], stems: Stems, isUp: boolean): Drawing => {
  const [first, last] = [stems[0]!, stems.at(-1)!]
  const lean = (last.to - first.to) / (last.x - first.x)
  const inner = isUp ? 7.5 : -7.5
  const isShort = (index: number) => (tones[index]?.length ?? 1) <= 0.25
  return [
    ...beam(first.x, first.to, last.x, last.to),
    ...stems.flatMap(({ x, to }, index) => {
      if (!isShort(index) || (!isShort(index + 1) && isShort(index - 1))) return []
      const reach = isShort(index + 1) ? stems[index + 1]!.x - x : index ? -9 : 9
      const [from, until] = [Math.min(0, reach), Math.max(0, reach)]
      return beam(x + from, to + from * lean + inner, x + until, to + until * lean + inner)
    }),
  ]
}

/** How high a tone goes, with its stem and its finger. */
type Top = { x: number; y: number; breath?: number }
type Line = {
  left: number
  right: number
  /** Whether a breath comes from the line before, and whether it goes on. */
  isCut(breath: number): readonly [boolean, boolean]
}
const writeBreaths = (tops: readonly Top[], { left, right, isCut }: Line): Drawing =>
  [...new Set(tops.map(({ breath }) => breath))].flatMap((breath) => {
    if (breath === undefined) return []
    const spots = tops.filter((top) => top.breath === breath).map(({ x, y }) => [x, y - 5] as const)
    const [first, last] = [spots[0]!, spots.at(-1)!]
    const [comes, goes] = isCut(breath)
    const height = Math.min(first[1], last[1]) - 5
    const from = comes ? ([left, height] as const) : first
    const to = goes ? ([right, height] as const) : last
    return from[0] < to[0]
      ? slur(
          from,
          to,
          spots.filter((spot) => spot !== from && spot !== to),
        )
      : []
  })

/** One hand on one line. */
const writeHand = (tones: readonly Placed[], isRight: boolean, line: Line): Drawing => {
  const tops: Top[] = []
  const groups: Placed[][] = []
  for (const tone of tones) {
    const group = groups.at(-1)
    if (group && tone.group && group[0]!.group === tone.group) group.push(tone)
    else groups.push([tone])
  }
  const notes = groups.flatMap((group) => {
    if (!group[0]!.heads.length) return group.flatMap(({ x, length }) => at(x, 0, rest(length)))
    const heights = group.flatMap(({ heads }) => heads.map(({ height }) => height))
    const isUp = stemIsUp(heights)
    const stems = toStems(group, isUp)
    const { length } = group[0]!
    const isAlone = group.length === 1
    return [
      ...(length < 4 ? stems.flatMap(({ x, from, to }) => stem(x, from, to)) : []),
      ...(isAlone ? [] : writeBeams(group, stems, isUp)),
      ...(isAlone && length < 1 ? flags(stems[0]!.x, stems[0]!.to, isUp, length < 0.5 ? 2 : 1) : []),
      ...group.flatMap((tone, index) => {
        const next = tones[tones.indexOf(tone) + 1]
        const isNext = (head: number) => tone.heads[head + 1]?.height === (tone.heads[head]?.height ?? Number.NaN) + 1
        const { from, to } = stems[index]!
        const end = length < 4 ? to : from
        const finger = isRight ? Math.min(-52, from - 14, end - 13) : Math.max(13, from + 14, end + 13)
        const isHeld = tone.isTied || tones[tones.indexOf(tone) - 1]?.isTied
        // A breath does not go down through the staff to a deep note without a stem.
        const top = tone.finger ? finger - 8 : isUp && length < 4 ? to : Math.min(-30, -tone.heads.at(-1)!.height * 5 - 5)
        tops.push({ x: tone.x, y: isHeld ? top - 8 : top, breath: tone.breath })
        return [
          ...tone.heads.flatMap(({ height, sign: kind }, order) => [
            // Neighbours stand on both sides of their stem.
            ...at(tone.x + (isUp && isNext(order - 1) ? 11.4 : !isUp && isNext(order) ? -11.4 : 0), 0, head(height, tone.length)),
            ...(kind ? at(tone.x - 14 - (order % 2) * 9, 0, sign(kind, height)) : []),
            ...(tone.isTied ? tie(tone.x + 5, (next?.x ?? line.right) - 5, height, !isUp) : []),
          ]),
          ...(tone.finger ? at(tone.x + 1, finger, numeral(+tone.finger, 0.36)) : []),
        ]
      }),
    ]
  })
  return [...notes, ...writeBreaths(tops, line)]
}

const apart = 94
/** The heights of the signs at a treble clef; at a bass clef they stand two lower. */
const [sharps, flats] = [
  [8, 5, 9, 6, 3],
  [4, 7, 3, 6, 2],
]
const signature = (key: number, hand: number): Drawing =>
  (key > 0 ? sharps : flats)
    .slice(0, Math.abs(key))
    .flatMap((height, index) => at(index * 10, 0, sign(key > 0 ? '#' : 'b', height - hand * 2)))

/** Both hands below each other; 0, 0 is the upper left corner. */
export const engrave = (page: ReturnType<typeof toPages>[number], lineHeight: number): Drawing => {
  const { time, key = 0, breath, lines, isFirst, isLast } = page
  const whole = (time[0] * 4) / time[1]
  const drawing = lines.flatMap((bars, row) => {
    const hasTime = isFirst && !row
    const signs = toSignature(key)
    const clefs = signs + (hasTime ? 22 : 0) + (bars[0]!.begins ? 8 : 0)
    const measures = bars.map((own) => measure(own, time))
    const unit = toUnit(measures, clefs)
    const edges = [clefs]
    for (const { free, fixed } of measures) edges.push(edges.at(-1)! + fixed + free * unit)
    const place = (hand: 'right' | 'left') =>
      bars.flatMap((own, index) =>
        own[hand].map((tone): Placed => {
          const [free, fixed] = measures[index]!.places.get(tone.start)!
          const group = toGroup(own[hand], tone, time)
          // A rest for a whole bar stands in its middle.
          const isEmpty = !tone.heads.length && tone.length === whole
          const x = isEmpty ? (edges[index]! + edges[index + 1]!) / 2 : edges[index]! + fixed + free * unit
          const sung = breath && hand === 'right' ? Math.floor((own.start + tone.start) / (breath * whole)) : undefined
          return { ...tone, length: isEmpty ? 4 : tone.length, x, group: group && `${index}${group}`, breath: sung }
        }),
      )
    const ends = isLast && row === lines.length - 1
    const isCut = (sung: number) => {
      const span = (breath ?? 1) * whole
      const end = bars.at(-1)!.start + whole
      return [sung * span < bars[0]!.start, !ends && (sung + 1) * span > end] as const
    }
    const line = { left: clefs - 4, right: lineWidth - 2, isCut }
    return at(0, 40 + row * lineHeight, [
      ...staff(lineWidth),
      ...at(0, apart, staff(lineWidth)),
      ...bar(0, -40, apart, 1.6),
      ...brace(-40, apart),
      ...[trebleClef, bassClef].flatMap((clef, hand) =>
        at(0, hand * apart, [
          ...at(20, 0, clef),
          ...at(47, 0, signature(key, hand)),
          ...(hasTime ? at(signs + 14, 0, beats(...time)) : []),
        ]),
      ),
      ...writeHand(place('right'), true, line),
      ...at(0, apart, writeHand(place('left'), false, line)),
      ...bars.flatMap(({ begins, ends: repeats }, index) => {
        const [from, to] = [edges[index]!, edges[index + 1]!]
        const dots = (x: number) => [...again(x), ...at(0, apart, again(x))]
        return [
          ...bar(to, -40, apart),
          ...(begins ? [...bar(from, -40, apart, 4), ...bar(from + 6, -40, apart), ...dots(from + 12)] : []),
          ...(repeats ? [...bar(to - 6, -40, apart), ...bar(to, -40, apart, 4), ...dots(to - 12)] : []),
        ]
      }),
      ...(ends ? [...bar(lineWidth - 6, -40, apart), ...bar(lineWidth, -40, apart, 4)] : []),
    ])
  })
  return gather(drawing)
}
