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

/** Where the tones of a bar stand: the shorter they are, the more room they get for their time. Signs need some of their own. */
const measure = ({ right, left, begins }: Bar) => {
  const tones = [...right, ...left]
  const starts = [...new Set(tones.map(({ start }) => start))].sort((a, b) => a - b)
  const end = Math.max(...tones.map(({ start, length }) => start + length))
  let [free, fixed, closest] = [0, begins ? 30 : 17, 1]
  const places = new Map<number, readonly [free: number, fixed: number]>()
  starts.forEach((start, index) => {
    if (tones.some((tone) => tone.start === start && tone.heads.some(({ sign }) => sign))) fixed += index ? 10 : 6
    places.set(start, [free, fixed])
    const room = ((starts[index + 1] ?? end) - start) ** 0.4
    free += room
    closest = Math.min(closest, room)
  })
  return { places, free, fixed, closest }
}

/** How much room a crotchet has when these bars share what the clefs leave of a line. */
const toUnit = (measures: readonly ReturnType<typeof measure>[], clefs: number) => {
  const sum = (kind: 'free' | 'fixed') => measures.reduce((total, own) => total + own[kind], 0)
  return (lineWidth - clefs - sum('fixed')) / sum('free')
}
const toSignature = (key = 0) => 40 + Math.abs(key) * 9.5
const hasRoom = (bars: readonly Bar[], key?: number) => {
  const measures = bars.map(measure)
  return toUnit(measures, toSignature(key) + 22) * Math.min(...measures.map(({ closest }) => closest)) > 17
}

const linesPerPage = 4
/** Four bars stand on a line, or fewer where the tones are short. A long song goes on overleaf. */
export const toPages = (song: Song) => {
  const bars = read(song)
  const before = song.upbeat ? 1 : 0
  const breakLines = (most: number) => {
    const [first, ...others] = share(bars.slice(before), most)
    return [[...bars.slice(0, before), ...first!], ...others]
  }
  const lines = [4, 3].map(breakLines).find((all) => all.every((line) => hasRoom(line, song.key))) ?? breakLines(2)
  return share(lines, linesPerPage).map((own, index, pages) => ({
    ...song,
    lines: own,
    isFirst: index === 0,
    isLast: index === pages.length - 1,
  }))
}

type Placed = Tone & { x: number; group: string }
/** Quavers hold on to each other for as long as the ear counts them together. */
const toGroup = (tones: readonly Tone[], { start, length, heads }: Tone, [over, under]: Song['time']) => {
  if (length >= 1 || !heads.length) return ''
  if (under === 8) return `b${Math.floor(start / 1.5)}`
  const span = over === 3 ? 3 : 2
  const wide = Math.floor(start / span)
  const isEven = tones.every((tone) => Math.floor(tone.start / span) !== wide || tone.length === 0.5 || tone.length >= 1)
  return isEven ? `w${wide}` : `b${Math.floor(start)}`
}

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

/** One hand on one line. */
const writeHand = (tones: readonly Placed[], isRight: boolean, end: number): Drawing => {
  const groups: Placed[][] = []
  for (const tone of tones) {
    const group = groups.at(-1)
    if (group && tone.group && group[0]!.group === tone.group) group.push(tone)
    else groups.push([tone])
  }
  return groups.flatMap((group) => {
    if (!group[0]!.heads.length) return group.flatMap(({ x, length }) => at(x, 0, rest(length)))
    const heights = group.flatMap(({ heads }) => heads.map(({ height }) => height))
    const [low, high] = [Math.min(...heights), Math.max(...heights)]
    const isUp = low + high < 8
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
        const finger = isRight ? Math.min(-52, from - 14, to - 10) : Math.max(13, from + 14, to + 10)
        return [
          ...tone.heads.flatMap(({ height, sign: kind }, order) => [
            // Neighbours stand on both sides of their stem.
            ...at(tone.x + (isUp && isNext(order - 1) ? 11.4 : !isUp && isNext(order) ? -11.4 : 0), 0, head(height, tone.length)),
            ...(kind ? at(tone.x - 14 - (order % 2) * 9, 0, sign(kind, height)) : []),
            ...(tone.isTied ? tie(tone.x + 5, (next?.x ?? end) - 5, height, !isUp) : []),
          ]),
          ...(tone.finger ? at(tone.x + 1, finger, numeral(+tone.finger, 0.36)) : []),
        ]
      }),
    ]
  })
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
    .flatMap((height, index) => at(index * 9.5, 0, sign(key > 0 ? '#' : 'b', height - hand * 2)))

/** Both hands below each other; 0, 0 is the upper left corner. */
export const engrave = (page: ReturnType<typeof toPages>[number], lineHeight: number): Drawing => {
  const { time, key = 0, lines, isFirst, isLast } = page
  const drawing = lines.flatMap((bars, row) => {
    const hasTime = isFirst && !row
    const signs = toSignature(key)
    const clefs = signs + (hasTime ? 22 : 0) + (bars[0]!.begins ? 8 : 0)
    const measures = bars.map(measure)
    const unit = toUnit(measures, clefs)
    const edges = [clefs]
    for (const { free, fixed } of measures) edges.push(edges.at(-1)! + fixed + free * unit)
    const place = (hand: 'right' | 'left') =>
      bars.flatMap((own, index) =>
        own[hand].map((tone): Placed => {
          const [free, fixed] = measures[index]!.places.get(tone.start)!
          const group = toGroup(own[hand], tone, time)
          // A rest for a whole bar stands in its middle.
          const isEmpty = !tone.heads.length && tone.length === (time[0] * 4) / time[1]
          const x = isEmpty ? (edges[index]! + edges[index + 1]!) / 2 : edges[index]! + fixed + free * unit
          return { ...tone, length: isEmpty ? 4 : tone.length, x, group: group && `${index}${group}` }
        }),
      )
    const ends = isLast && row === lines.length - 1
    return at(0, 40 + row * lineHeight, [
      ...staff(lineWidth),
      ...at(0, apart, staff(lineWidth)),
      ...bar(0, -40, apart, 1.6),
      ...brace(-40, apart),
      ...[trebleClef, bassClef].flatMap((clef, hand) =>
        at(0, hand * apart, [
          ...at(20, 0, clef),
          ...at(44, 0, signature(key, hand)),
          ...(hasTime ? at(signs + 14, 0, beats(...time)) : []),
        ]),
      ),
      ...writeHand(place('right'), true, lineWidth),
      ...at(0, apart, writeHand(place('left'), false, lineWidth)),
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
