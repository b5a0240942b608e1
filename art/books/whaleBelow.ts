import { color } from '../palette'
import { whale } from '../pieces/animals/whale'
import { bubbleRing } from '../pieces/everyday'
import { figure } from '../pieces/figures'
import { father, lin } from '../pieces/figures/cast'
import { splash } from '../pieces/landscape/pond'
import { glow, heapedCloud, moon, stars } from '../pieces/landscape/sky'
import { glints } from '../pieces/landscape/water'
import { lantern } from '../pieces/props/lantern'
import { rowingBoat } from '../pieces/props/rowingBoat'
import { fish } from '../pieces/world'
import { at, box, type Drawing, down, line, mirror, path, scatter } from '../shapes'
import { tell } from './tell'

// The reader finds it on the first page.

type Look = Parameters<typeof figure>[1]
const boat = (dad: Look = {}, girl: Look = {}): Drawing =>
  rowingBoat([
    ...at(-100, -40, figure(father, { view: 'side', legs: '86,86 82,80', arms: '50,20 54,18', shadow: false, ...dad }), {
      scale: 0.92,
    }),
    ...at(
      120,
      -58,
      figure(lin, {
        view: 'side',
        arms: '70,10 124,10',
        lean: 10,
        holds: [[], at(0, 60, lantern, { scale: 0.7 })],
        shadow: false,
        ...girl,
      }),
      { scale: 1.15 },
    ),
  ])
const air = (from: string, to: string): Drawing => box(0, 0, 2001, 1125, 0, down(0, 760, from, to))
const night: Drawing = [...air('#2A3A7C', '#F0A98F'), ...stars(2001, 300, 60, 3)]
const surface = (y: number, top = '#5DB9CC', from = '#3F9FB8', to = '#123E6B'): Drawing => [
  ...box(0, y, 2001, 1125 - y, 0, down(y, 1125, from, to)),
  ...path(
    `M0 ${y}C240 ${y - 14} 480 ${y + 14} 720 ${y}C960 ${y - 14} 1200 ${y + 14} 1440 ${y}C1680 ${y - 14} 1860 ${y + 12} 2001 ${y}L2001 ${y + 36}C1800 ${y + 46} 1600 ${y + 26} 1400 ${y + 36}C1120 ${y + 50} 840 ${y + 20} 600 ${y + 36}C400 ${y + 46} 180 ${y + 26} 0 ${y + 36}Z`,
    top,
    0.9,
  ),
]
const school: Drawing = [
  ...at(420, 980, fish(color.sun, color.honeyDeep), { scale: 0.8 }),
  ...at(540, 1040, fish(color.sun, color.honeyDeep), { scale: 0.6 }),
  ...at(1620, 1020, mirror(fish(color.red, color.redDeep)), { scale: 0.8 }),
  ...line(
    'M300 1125C280 1050 320 1010 296 940M350 1125C370 1070 340 1040 362 990M1720 1125C1700 1070 1730 1030 1712 980',
    16,
    '#1D5F7C',
  ),
]

export const whaleBelow = tell('whale_below', { x: 400, y: 70, width: 1280, size: 66, white: true }, () => [
  [
    [
      ...night,
      ...at(1600, 330, moon(60)),
      ...surface(600),
      ...at(900, 626, boat(), { scale: 0.76 }),
      ...surface(610).slice(1),
      ...at(1180, 1060, glow(560, '#8FE3F2', 0.25)),
      ...at(1180, 1100, whale(), { scale: 0.9, turn: -4 }),
      ...school,
    ],
    ['Lin and Dad want to see the whale.', '“It must be here,” says Dad.'],
  ],
  [
    [
      ...night,
      ...at(1640, 330, moon(50)),
      ...surface(860),
      ...at(0, 900, glints(2001, 200, 40, color.white, 0.4, 4)),
      ...at(1000, 920, boat({ view: 'side', faces: 'left', arms: '50,20 140,40' }, { arms: '20,20 136,6', nod: -16 }), {
        scale: 1.7,
      }),
      ...path('M0 930C300 900 600 960 1000 930C1400 900 1700 960 2001 930L2001 1125L0 1125Z', '#2E86A4', 0.85),
    ],
    ['Dad looks to the left.', 'Lin looks up at the stars.'],
  ],
  [
    [
      ...surface(330, '#8FD8E4', '#3F9FB8', '#0F3562'),
      ...air('#2A3A7C', '#8A6FA8').map((shape) => ({ ...shape, d: 'M0 0L2001 0L2001 330L0 330Z' })),
      ...path('M820 330L560 1125L1440 1125L1180 330Z', '#FFE9A8', 0.1),
      ...at(1000, 346, boat(), { scale: 0.34 }),
      ...at(980, 820, glow(760, '#8FE3F2', 0.35)),
      ...at(1010, 800, whale(), { scale: 1.36, turn: -5 }),
      ...scatter('1620,560 1660,490 1640,430', bubbleRing(24)),
      ...school,
    ],
    ['“Where is it?” asks Lin.'],
  ],
  [
    [
      ...air('#5E6FC9', '#FFC3A0'),
      ...at(1560, 420, heapedCloud('#FFE1D0', '#F5BFB0', 4), { scale: 1.3 }),
      ...surface(800, '#8FD8E4', '#4FB0C4', '#1B5A86'),
      ...at(420, 860, splash(420, 300, undefined, 3)),
      ...at(1600, 860, splash(420, 260, undefined, 6)),
      ...at(1000, 850, whale(), { scale: 1.3 }),
      ...at(
        940,
        640,
        boat({ eyes: 'wide', arms: '110,20 120,20' }, { eyes: 'wide', mouth: 'open', arms: '130,10 140,10', holds: [[]] }),
        { scale: 0.8, turn: 2 },
      ),
      ...path('M0 930C300 890 600 960 1000 930C1400 900 1700 960 2001 920L2001 1125L0 1125Z', '#2E86A4', 0.9),
    ],
    ['Then the boat goes up, and up, and up.'],
  ],
  [
    [
      ...air('#6CCBF5', '#FFF0CF'),
      ...at(420, 420, heapedCloud(), { scale: 1.2 }),
      ...surface(700, '#BFEFF2', '#6FD0DA', '#2A86AE'),
      ...at(0, 760, glints(2001, 300, 50, color.white, 0.5, 4)),
      ...at(1300, 640, splash(150, 330, undefined, 2)),
      ...at(1080, 830, whale(), { scale: 1.1 }),
      ...path('M0 880C300 850 600 910 1000 880C1400 850 1700 910 2001 880L2001 1125L0 1125Z', '#3FA3BE', 0.92),
      ...at(
        600,
        990,
        boat({ eyes: 'happy', arms: '50,20 150,10' }, { eyes: 'happy', mouth: 'open', arms: '20,20 140,10', holds: [[]] }),
        { scale: 1.1 },
      ),
      ...path('M0 1010C300 980 600 1040 1000 1010C1400 980 1700 1040 2001 1010L2001 1125L0 1125Z', '#2E86A4', 0.9),
    ],
    ['“Good morning, whale!” says Lin.', '“We looked for you all night.”'],
    { white: false },
  ],
])
