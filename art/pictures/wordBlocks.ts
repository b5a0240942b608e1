import { solidPaints } from '../pieces/classes/solids'
import { at, box, type Drawing, line, oval } from '../shapes'
import { type Picture, picture } from '../svg'

// A short word on toy blocks, for the many words that no single thing can show. Who spells puts it together letter by letter.

/** Small letters as children write them: they stand on 0, and are 40 high without what reaches up or down. */
const letters: Record<string, readonly [width: number, strokes: string]> = {
  a: [36, 'M36 -40L36 0M36 -20C36 -46 0 -46 0 -20C0 6 36 6 36 -20'],
  b: [36, 'M0 -66L0 0M0 -20C0 -46 36 -46 36 -20C36 6 0 6 0 -20'],
  c: [32, 'M32 -32C22 -46 0 -42 0 -20C0 2 22 6 32 -8'],
  d: [36, 'M36 -66L36 0M36 -20C36 -46 0 -46 0 -20C0 6 36 6 36 -20'],
  e: [36, 'M0 -21L36 -21C36 -46 0 -46 0 -20C0 4 24 6 34 -7'],
  f: [28, 'M28 -62C20 -70 11 -66 11 -52L11 0M0 -38L26 -38'],
  g: [36, 'M36 -40L36 8C36 26 10 28 2 16M36 -20C36 -46 0 -46 0 -20C0 6 36 6 36 -20'],
  h: [34, 'M0 -66L0 0M0 -20C0 -46 34 -46 34 -20L34 0'],
  i: [2, 'M1 -38L1 0M1 -58L1 -57'],
  k: [32, 'M0 -66L0 0M29 -40L0 -14M11 -23L32 0'],
  l: [2, 'M1 -66L1 0'],
  m: [52, 'M0 -40L0 0M0 -20C0 -46 26 -46 26 -20L26 0M26 -20C26 -46 52 -46 52 -20L52 0'],
  n: [34, 'M0 -40L0 0M0 -20C0 -46 34 -46 34 -20L34 0'],
  o: [38, 'M19 -40C45 -40 45 0 19 0C-7 0 -7 -40 19 -40'],
  p: [36, 'M0 -40L0 26M0 -20C0 -46 36 -46 36 -20C36 6 0 6 0 -20'],
  q: [36, 'M36 -40L36 26M36 -20C36 -46 0 -46 0 -20C0 6 36 6 36 -20'],
  r: [24, 'M0 -40L0 0M0 -18C0 -36 12 -42 24 -38'],
  s: [31, 'M30 -33C22 -43 2 -42 3 -30C4 -18 31 -22 31 -9C31 4 8 3 0 -7'],
  t: [27, 'M11 -58L11 -12C11 2 21 2 27 -2M0 -38L25 -38'],
  u: [34, 'M0 -40L0 -20C0 6 34 6 34 -20M34 -40L34 0'],
  v: [36, 'M0 -40L18 0L36 -40'],
  w: [52, 'M0 -40L13 0L26 -34L39 0L52 -40'],
}
const { red, honey, sky, grape, leaf } = solidPaints
const paints = [red, honey, sky, grape, leaf]

/** 100 wide, standing on 0, 0. */
const block = (letter: string, index: number): Drawing => {
  const [width, strokes] = letters[letter]!
  const [light, deep] = paints[index % paints.length]!
  return [
    ...box(-48, -98, 96, 98, 16, deep),
    ...box(-48, -98, 96, 88, 16, light),
    ...oval(-34, -86, 8, 4, '#FFFFFF', 0.6, -35),
    ...at(-width * 0.4, -34, line(strokes, 13, '#FFFFFF'), { scale: 0.8 }),
  ]
}

const side = 200
export const wordBlocks = (word: string): Picture => {
  const scale = Math.min(0.6, 1.5 / word.length)
  const step = 100 * scale
  const foot = side / 2 + step / 2
  return picture(side, side, [
    ...box(0, 0, side, side, 0, '#F4FCFF'),
    ...oval(side / 2, foot + 2, (word.length * step) / 2 + 4, 7, '#123B4A', 0.08),
    ...[...word].flatMap((letter, index) =>
      at(side / 2 + (index - (word.length - 1) / 2) * step, foot, block(letter, index), { scale, turn: index % 2 ? 2.5 : -2 }),
    ),
  ])
}
