import { color } from '../palette'
import { land, landHeight, landWidth } from '../pieces/lands'
import { cloud, flower, grass, hill } from '../pieces/nature'
import { confetti, pencil, sparkle, star, trophy } from '../pieces/things'
import { at, both, box, type Drawing, dot, line, path, scatter, within } from '../shapes'
import { picture } from '../svg'
import { type Pose, tuki } from '../tuki'
import { cheering } from '../tuki/poses'

/** Looks over the edge of a card, which hides the lowest 17 units. */
const overEdge = (pose: Pose, around: Drawing = []) =>
  picture(242, 168, [...around, ...within(box(0, -40, 242, 208, 0, ''), at(8, 10, tuki(pose), { scale: 0.94 }))])

/** A bow, its knot at 0, 0. */
const bow = (fill: string, deep: string): Drawing => [
  ...path('M-3 2L-16 27L-6 23L0 30L4 6Z', deep),
  ...path('M3 2L16 27L6 23L0 30L-4 6Z', fill),
  ...both(path('M0 -1C-10 -18 -25 -18 -28 -10C-30 0 -27 10 -21 11C-13 11 -6 6 0 3Z', fill), 0),
  ...both(path('M-3 1C-12 -7 -20 -7 -24 -2C-16 -1 -8 2 -3 4Z', deep, 0.5), 0),
  ...box(-6, -7, 12, 13, 5, deep),
]

/** Capital letters, 60 high around 0, 0, thick enough to play with. */
const strokes = {
  A: 'M-20 28L0 -28L20 28M-12 9L12 9',
  B: 'M-15 -28L-15 28M-15 -28L0 -28C20 -28 20 -2 0 -2L-15 -2M0 -2C24 -2 24 28 2 28L-15 28',
  C: 'M18 -18C4 -36 -22 -26 -22 0C-22 26 4 36 18 18',
}
const letter = (name: keyof typeof strokes, fill: string, deep: string): Drawing => [
  ...at(3, 5, line(strokes[name], 19, deep)),
  ...line(strokes[name], 19, fill),
  ...at(-2.5, -3, line(strokes[name], 3.5, color.white, 0.35)),
]
const a = letter('A', color.red, color.redDeep)
const b = letter('B', color.honey, color.honeyDeep)
const c = letter('C', color.leaf, color.leafDeep)

/** Coloured lamps on a cord that hangs between two points. */
const lamps = (width: number, sag: number) => {
  const colors = [color.red, color.sun, color.leaf, color.grape, color.pink]
  const count = Math.round(width / 48)
  const places = Array.from({ length: count }, (_, index) => (index + 0.5) / count)
  const toY = (share: number) => 4 + 4 * sag * share * (1 - share)
  return [
    ...line(`M0 4C${width * 0.3} ${4 + sag * 1.33} ${width * 0.7} ${4 + sag * 1.33} ${width} 4`, 2.4, '#6FB6D6'),
    ...places.flatMap((share, index) =>
      at(share * width, toY(share), [
        ...box(-4, -1, 8, 7, 2, color.ink),
        ...path('M-6 6L6 6C11 14 8 24 0 24C-8 24 -11 14 -6 6Z', colors[index % colors.length]!),
        ...dot(-3, 13, 2.2, color.white, 0.7),
      ]),
    ),
  ]
}

const blue = { sky: ['#7FCBFB', '#B5E3FF'], far: '#A3DAFD', middle: '#92D1FB', near: '#82C7F8' } as const

export const testResults = {
  ground: picture(
    landWidth,
    landHeight,
    land(blue, scatter('70,330 1040,400 1016,250 190,560', sparkle(color.white, 0.8), { scale: 0.6 })),
  ),
  /** A card's title stands on it, over the card's edge. */
  plate: picture(372, 100, [
    ...both(path('M14 40L2 92L42 80L60 92L60 40Z', '#F0A51E'), 186),
    ...box(20, 10, 332, 76, 26, '#F3B94A'),
    ...box(20, 8, 332, 70, 26, '#FFF3D0'),
    ...box(28, 15, 316, 56, 20, color.white, 0.7),
  ]),
  ribbon: picture(62, 62, at(31, 30, bow(color.red, color.redDeep))),
  passed: overEdge({ ...cheering, wag: 30 }, confetti('20,70 34,30 206,26 226,66 120,6', 1.1)),
  failed: overEdge({
    eyes: 'sad',
    mouth: 'sad',
    droop: 18,
    tilt: -5,
    wag: 60,
    curl: 40,
    left: { raise: 24, bend: -110, hand: 'hold' },
  }),
  comment_passed: picture(125, 100, [
    ...dot(62, 50, 46, color.honeySoft),
    ...at(62, 50, trophy, { scale: 0.78 }),
    ...confetti('14,22 26,78 104,18 112,72', 0.9),
  ]),
  comment_failed: picture(125, 100, [
    ...dot(62, 50, 46, color.skySoft),
    ...at(66, 50, pencil(), { scale: 0.72, turn: 24 }),
    ...at(34, 34, star('#BFD9E6', 0.6), { scale: 0.24 }),
    ...at(30, 72, sparkle(color.sky), { scale: 0.4 }),
  ]),

  // The end of a whole series is celebrated in the classroom.
  /** As wide as the widest screen; others cut its sides. */
  grade_bottom: picture(1440, 310, [
    ...hill('0,60 300,20 620,58 980,50 1220,16 1440,44', 310, '#A6E6FF'),
    ...hill('0,140 300,108 720,140 1100,124 1440,138', 310, '#7FE0B8'),
    ...hill('0,214 360,190 780,214 1160,196 1440,210', 310, color.leaf),
    ...scatter('60,232 214,226 360,214 1084,214 1214,230 1380,228', flower(color.white, color.sun), { scale: 0.8 }),
    ...scatter('292,238 1154,236', grass(color.leafDeep)),
  ]),
  grade_title: picture(1031, 409, [
    ...at(150, 200, cloud(color.white, 0.9), { scale: 1.2 }),
    ...at(900, 190, cloud(color.white, 0.85)),
    ...confetti('250,60 320,130 380,34 660,30 720,120 800,66 210,150 830,160', 2),
    ...at(196, 84, tuki({ ...cheering, wag: -8 }), { scale: 0.86 }),
    ...at(746, 214, trophy, { scale: 1.35 }),
  ]),
  grade_plate: picture(351, 185, [
    ...both(path('M28 96L2 164L54 150L76 168L84 96Z', color.redDeep), 175.5),
    ...box(26, 26, 299, 142, 34, '#E08A14'),
    ...box(26, 20, 299, 140, 34, color.honey),
    ...box(38, 32, 275, 116, 26, '#FFF8E6'),
    ...scatter('64,20 287,20', star(color.sun), { scale: 0.3 }),
    ...at(175, 18, star(color.sun), { scale: 0.42 }),
  ]),
  grade_ribbon: picture(76, 76, [
    ...path('M0 46L46 0L74 0C75.5 0 76 1 75 2L2 75C1 76 0 75.5 0 74Z', color.red),
    ...path('M0 62L62 0L74 0C75.5 0 76 1 75 2L2 75C1 76 0 75.5 0 74Z', color.redDeep, 0.6),
  ]),
  grade_lights: picture(297, 61, lamps(297, 30)),
  letters_large: picture(310, 260, [
    ...at(48, 206, b, { scale: 1.05, turn: -8 }),
    ...at(126, 214, c, { scale: 0.9, turn: 10 }),
    ...at(84, 138, a, { scale: 0.95, turn: -4 }),
  ]),
  letters_left: picture(124, 150, at(30, 34, c, { scale: 0.7, turn: -12 })),
  letters_right: picture(116, 146, [...at(62, 100, b, { scale: 1.05, turn: -8 }), ...at(80, 34, a, { scale: 0.7, turn: 12 })]),
  /** Leads up to a heading. */
  gap: picture(37, 16, [...dot(5, 8, 2.4, color.skyLight), ...dot(15, 8, 3.6, color.skyLight), ...dot(29, 8, 5.6, color.sky)]),
  /** The lower left corner of a note curls up. */
  corner: picture(60, 60, [
    ...path('M0 0L60 60C34 60 0 34 0 0Z', color.white),
    ...path('M0 0L60 60C62 34 30 0 0 0Z', '#FFE99E'),
    ...path('M0 0L60 60C50 36 28 14 0 0Z', '#E0A91C', 0.35),
  ]),
  pen: picture(90, 110, at(45, 55, pencil(color.red, color.redDeep), { scale: 0.98, turn: 32 })),
}
