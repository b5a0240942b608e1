import { color } from '../palette'
import { bush, cloud, firTree, flower, hill, roundTree, sun } from '../pieces/nature'
import { bust } from '../pieces/people'
import { brush, quaver, sparkle, talk } from '../pieces/things'
import { ball, bird, calendar, clock, house } from '../pieces/world'
import { at, box, type Drawing, down, line, mirror, oval, path, scatter } from '../shapes'
import { picture } from '../svg'
import { type Pose, tuki } from '../tuki'
import { cheering, waving } from '../tuki/poses'

// The pages of two stories, wide enough for a whole card.

const [width, height] = [1032, 508]
const page = (...things: Drawing[]) => picture(width, height, things.flat())
const mascot = (x: number, y: number, scale: number, pose: Pose) => at(x - 120 * scale, y - 228 * scale, tuki(pose), { scale })

const meadow = (top = '#8FDBFF', low = '#E3F7FF'): Drawing => [
  ...box(0, 0, width, height, 0, down(0, 360, top, low)),
  ...at(170, 130, cloud(color.white, 0.9), { scale: 1.2 }),
  ...at(800, 96, cloud(color.white, 0.85), { scale: 1.4 }),
  ...hill('0,340 240,290 520,330 800,280 1032,316', height, '#A6EBD2'),
  ...hill('0,410 300,384 640,414 1032,380', height, color.leaf),
]
const room = (wall: string, floor: string): Drawing => [
  ...box(0, 0, width, height, 0, wall),
  ...box(770, 60, 190, 170, 16, color.white),
  ...box(784, 74, 162, 142, 10, '#BFEBFB'),
  ...at(850, 190, cloud(color.white), { scale: 0.8 }),
  ...box(860, 74, 10, 142, 0, color.white),
  ...box(784, 140, 162, 10, 0, color.white),
  ...box(0, 390, width, 118, 0, floor),
  ...box(0, 382, width, 12, 0, color.white, 0.6),
]

const upright: Drawing = [
  ...box(-118, -178, 236, 178, 16, '#4A3F86'),
  ...box(-118, -178, 236, 24, 10, '#5D519E'),
  ...box(-104, -92, 208, 40, 6, color.white),
  ...[-78, -52, -26, 0, 26, 52, 78].flatMap((x) => box(x - 1, -92, 2, 40, 0, color.stone)),
  ...[-65, -39, 13, 39, 65].flatMap((x) => box(x - 6, -92, 12, 24, 3, '#322A5E')),
  ...box(-40, -150, 80, 48, 5, color.cream),
  ...line('M-28 -136L28 -136M-28 -124L28 -124M-28 -112L10 -112', 3, color.stone),
]
const easel: Drawing = [
  ...line('M-50 0L0 -210L50 0', 11, color.woodDeep),
  ...box(-84, -186, 168, 124, 8, color.white),
  ...at(-26, -128, sun(20)),
  ...path('M-76 -74C-40 -106 0 -92 20 -100C44 -110 64 -92 76 -84L76 -70L-76 -70Z', color.leaf),
  ...box(-90, -64, 180, 12, 5, color.wood),
]
const notes = scatter('0,0 46,-40 96,-16', quaver(color.grape), { scale: 0.62 })

export const stories = {
  busy_week_1: page(
    room('#FFF0C4', '#F4CE8E'),
    at(330, 412, upright, { scale: 1.3 }),
    at(470, 120, notes),
    mascot(560, 462, 1.3, { eyes: 'happy', mouth: 'sing', tilt: -5, right: { raise: 20 }, left: { raise: 82, bend: 8 } }),
    at(890, 436, ball, { scale: 1.2 }),
  ),
  busy_week_2: page(
    room('#E8E3FF', '#CDC3F5'),
    at(640, 452, easel, { scale: 1.35 }),
    mascot(410, 468, 1.4, {
      mouth: 'open',
      look: [7, -2],
      tilt: 4,
      right: { raise: 84, bend: 8, hand: 'hold', holds: at(0, 10, brush(color.red), { scale: 0.8, turn: 200 }) },
    }),
  ),
  busy_week_3: page(
    room('#D9F7EA', '#A9E3C8'),
    at(150, 330, calendar(), { scale: 1.9 }),
    at(600, 116, clock(color.sky), { scale: 1.1 }),
    at(700, 452, bust({ hair: 'long', mouth: 'open', top: color.red, topDeep: color.redDeep }), { scale: 2.6 }),
    at(520, 200, talk(124, 84, color.white, color.red)),
    mascot(400, 476, 1.2, { look: [7, -3], mouth: 'open', tilt: 5 }),
  ),
  busy_week_4: page(
    meadow(),
    at(900, 90, sun(40)),
    at(120, 400, roundTree(), { scale: 1.9 }),
    at(880, 404, firTree(), { scale: 1.6 }),
    oval(516, 452, 210, 20, color.leafDeep, 0.35),
    at(516, 380, at(-120, -160, tuki({ eyes: 'happy', legs: 'sit', left: { raise: 40 }, right: { raise: 40 } })), {
      scale: 1.35,
      turn: -62,
    }),
    scatter('260,450 330,480 720,470 790,446', flower(color.white, color.sun), { scale: 1.6 }),
  ),

  hello_1: page(
    meadow('#FFD9A8', '#FFF4E3'),
    at(800, 190, sun(86)),
    at(150, 404, roundTree(), { scale: 2 }),
    mascot(440, 474, 1.4, { mouth: 'open', look: [8, -4], tilt: 6, right: waving }),
    scatter('250,440 640,452 760,440', flower(), { scale: 1.5 }),
  ),
  hello_2: page(
    meadow(),
    at(740, 430, roundTree(), { scale: 4 }),
    at(690, 218, mirror(bird()), { scale: 1.7 }),
    at(560, 130, talk(112, 76, color.white, color.sky)),
    mascot(330, 474, 1.35, { mouth: 'open', look: [8, -5], tilt: 8, right: waving }),
    at(130, 430, bush(), { scale: 1.5 }),
  ),
  hello_3: page(
    meadow(),
    at(760, 426, house(), { scale: 3 }),
    at(160, 404, firTree(), { scale: 2 }),
    mascot(430, 474, 1.35, {
      eyes: 'happy',
      mouth: 'open',
      tilt: 5,
      right: { raise: 100, bend: 20, hand: 'hold', holds: at(0, -4, flower(color.pink), { scale: 2.4 }) },
      legs: [14, 10],
    }),
  ),
  hello_4: page(
    meadow(),
    at(880, 426, house(), { scale: 2.6 }),
    mascot(330, 474, 1.35, { ...cheering, look: [6, 0], left: { raise: 20 } }),
    at(620, 466, bust({ hair: 'swept', child: true, mouth: 'open' }), { scale: 2.2 }),
    at(478, 300, [...line('M0 70L0 10', 5, color.leafDeep), ...at(0, 0, flower(color.pink), { scale: 3 })]),
    scatter('560,120 700,90 640,170', sparkle(color.sun), { scale: 0.8 }),
  ),
}
