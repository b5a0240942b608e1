import { color } from '../palette'
import { alongSpine, at, type Drawing, limb, oval, path, ring, type Spine } from '../shapes'

// Limbs begin at 0, 0 and hang down. They are drawn for the left side of the picture; the right one is their mirror image.

export const torso: Drawing = [
  ...path('M120 120C142 120 153 142 157 168C161 196 146 212 120 212C94 212 79 196 83 168C87 142 98 120 120 120Z', color.coat),
  ...path('M141 133C150 143 154.5 154 157 168C161 196 146 212 120 212C141 203 150 172 141 133Z', color.coatShade, 0.6),
  // the shadow of the head
  ...path('M120 120C131 120 140 126 146 136C139 145 101 145 94 136C100 126 109 120 120 120Z', color.coatShade),
  ...path('M120 138C137 138 144 158 144 177C144 196 134 205 120 205C106 205 96 196 96 177C96 158 103 138 120 138Z', color.cream),
]

export const armLength = 42
const armSpine = (bend: number): Spine => ({ length: armLength, bend })
export const arm = (bend = 0): Drawing => [
  ...limb(armSpine(bend), [10, 9.8, 9.6, 9.4], color.coat),
  ...limb(armSpine(bend), [10, 9.8, 9.8], color.cocoa, [0.66, 1], [0.3, 0.8]),
]
export const wrist = (bend = 0) => alongSpine(armSpine(bend), 1)

export type Hand = 'rest' | 'open' | 'hold' | 'point' | 'thumb'
const pads = [
  ...oval(0, 7, 4.6, 4, color.blush, 0.5),
  ...[-6.5, 0, 6.5].flatMap((x) => oval(x, x ? 13 : 15.5, 2.1, 2.6, color.blush, 0.5)),
]
/** The gaps between toes, seen from above. */
const toes = (y: number) => [-4, 4].flatMap((x) => oval(x, y, 0.9, 3.2, color.cocoaLight, 0.8, -x * 3))
const fist = path('M-9.8 -3C-9.8 -7 9.8 -7 9.8 -3C13 2 13 9.5 9.5 13C5.5 16 -5.5 16 -9.5 13C-13 9.5 -13 2 -9.8 -3Z', color.cocoa)
const palm =
  'M-9.8 -3C-9.8 -7 9.8 -7 9.8 -3C13.5 3 14 9 11.5 13.5C10 17 6 17.5 4.5 16.5C3 20.5 -3 20.5 -4.5 16.5C-6 17.5 -10 17 -11.5 13.5C-14 9 -13.5 3 -9.8 -3Z'
export const hands: Record<Hand, Drawing> = {
  rest: [
    ...path(
      'M-9.8 -3C-9.8 -7 9.8 -7 9.8 -3C12.5 3 12.5 11 7.5 14.5C3.5 17 -3.5 17 -7.5 14.5C-12.5 11 -12.5 3 -9.8 -3Z',
      color.cocoa,
    ),
    ...toes(12),
  ],
  hold: [...fist, ...toes(11)],
  open: [...path(palm, color.cocoa), ...path('M-8 -3C-13 -6 -18 -4 -18.5 0.5C-19 5 -15 8 -10 8Z', color.cocoa), ...pads],
  // the finger beside the thumb, the others curled up
  point: [
    ...fist,
    ...path('M-11 6C-11 13 -10.5 19 -9.5 23C-8.5 27.5 -2 27.5 -1.5 23C-1 18 -1 13 -1 7Z', color.cocoa),
    ...path('M-7 -4C-13 -6 -18.5 -3 -18.5 1.5C-18.5 6 -14 8 -9 7Z', color.cocoa),
    ...[2.5, 7].flatMap((x) => oval(x, 11.5, 0.9, 3, color.cocoaLight, 0.8)),
  ],
  thumb: [...fist, ...path('M-6 -3C-11 -4 -16 -6 -20 -4.5C-24.5 -2.5 -23 4.5 -18.5 5C-14 5.5 -10 7 -6 8Z', color.cocoa)],
}

export const leg: Drawing = limb({ length: 20, bend: 0 }, [13, 12.5, 12.5], color.cocoa, [0, 1], [1, 0.2])
export const foot: Drawing = [
  ...path('M-11 -5C-8 -9 9 -9 12.5 -4C15.5 1 14 8.5 8 8.5L-11 8.5C-21 8.5 -20 -2 -11 -5Z', color.cocoa),
  ...[-12, -6].flatMap((x) => oval(x, 4, 0.9, 2.8, color.cocoaLight, 0.8)),
]
/** A foot seen from below, as it shows when Tuki sits. */
export const sole: Drawing = [
  ...oval(0, 0, 14, 15, color.cocoa),
  ...oval(0, 4, 6.4, 5.4, color.blush, 0.5),
  ...[-7, 0, 7].flatMap((x) => oval(x, x ? -4.5 : -7, 2.5, 3, color.blush, 0.5)),
]

/** Where the rings of the tail end, from its tip to its root. */
const rings = [
  [1, color.cocoa],
  [0.8, color.coat],
  [0.69, color.cream],
  [0.57, color.coat],
  [0.46, color.cream],
  [0.34, color.coat],
  [0.23, color.cream],
  [0.12, color.coat],
] as const
const tailWidth = (share: number) => 17.5 * Math.sin(0.45 + 2 * share) ** 0.7
/** The tail, rising to the right from 0, 0. */
export const tail = (bend = 0): Drawing => {
  const spine = { length: 88, bend: -90 - bend }
  const drawn = rings.flatMap(([end, fill], index) => {
    const start = Math.max(0, (rings[index + 1]?.[0] ?? 0) - 0.03)
    return ring(spine, tailWidth, [start, end], [5, index ? 5 : 15], fill)
  })
  return at(0, 0, drawn, { turn: -78 })
}

export const shadow: Drawing = oval(120, 228, 52, 6, '#000000', 0.06)
