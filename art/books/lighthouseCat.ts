import { color } from '../palette'
import { cat } from '../pieces/animals/cat'
import { figure } from '../pieces/figures'
import { father, grandmother } from '../pieces/figures/cast'
import { silhouette } from '../pieces/figures/silhouette'
import { glow, heapedCloud, rain, stars } from '../pieces/landscape/sky'
import { glints } from '../pieces/landscape/water'
import { lighthouse } from '../pieces/places'
import { boat, fish } from '../pieces/world'
import { at, box, type Drawing, down, type Fill, oval, path } from '../shapes'
import { tell } from './tell'

// She saves a ship, and never hears of it.

const grey = ['#8C93A8', '#6D748A'] as const
const waves = (y: number, fill: Fill, shift = 0): Drawing =>
  path(
    `M0 ${y}C${120 + shift} ${y - 40} 240 ${y + 30} 400 ${y - 10}C560 ${y - 50} 700 ${y + 30} 900 ${y}C1100 ${y - 40} 1240 ${y + 36} 1450 ${y}C1640 ${y - 36} 1800 ${y + 30} 2001 ${y - 10}L2001 1125L0 1125Z`,
    fill,
  )
const storm: Drawing = [
  ...box(0, 0, 2001, 1125, 0, down(0, 1000, '#1F3358', '#5D86A6')),
  ...at(330, 420, heapedCloud('#37527E', '#2E4770', 3), { scale: 2 }),
  ...at(1720, 320, heapedCloud('#37527E', '#2E4770', 6), { scale: 2 }),
]
const rock: Drawing = [
  ...path('M-320 230C-260 40 -120 -10 40 0C220 10 300 120 340 230Z', '#3D4C66'),
  ...path('M-320 230C-260 40 -120 -20 60 -10C-40 40 -160 90 -190 230Z', '#566784'),
]
const tower = lighthouse.slice(2)
const ship = (turn: number, scale: number): Drawing =>
  at(0, 0, [...boat, ...at(34, -10, figure(grandmother, { view: 'back', arms: '150,0 20,0', shadow: false }), { scale: 0.2 })], {
    scale,
    turn,
  })
const drops = rain(2001, 1125, 110, color.white, 0.28, 4)
/** The room around the lamp, with the sea behind its panes. */
const lampRoom = (outside: Drawing, inside: Drawing): Drawing => [
  ...outside,
  ...at(1000, 640, glow(560, '#FFE58A', 0.75)),
  ...box(900, 470, 200, 340, 60, '#FFE37A'),
  ...box(930, 500, 90, 280, 40, '#FFF6D0'),
  ...box(860, 790, 280, 70, 14, '#B98B4E'),
  ...box(860, 440, 280, 46, 14, '#B98B4E'),
  ...box(0, 0, 2001, 290, 0, '#7A2E2E'),
  ...[240, 620, 1360, 1740].flatMap((x) => box(x, 290, 26, 600, 0, color.redDeep)),
  ...box(0, 280, 2001, 24, 0, color.redDeep),
  ...box(0, 850, 2001, 275, 0, down(850, 1125, '#C98B5A', '#8A5632')),
  ...box(0, 840, 2001, 26, 0, '#E5B487'),
  ...box(890, 850, 220, 90, 10, '#A86C40'),
  ...inside,
]

export const lighthouseCat = tell('lighthouse_cat', { x: 400, y: 60, width: 1290, size: 56, white: true }, () => [
  [
    [
      ...box(0, 0, 2001, 1125, 0, down(0, 900, '#5E6FC9', '#FFC3A0')),
      ...stars(2001, 300, 40, 4),
      ...at(520, 560, heapedCloud('#FFD7C2', '#F2B7A8', 3), { scale: 1.6 }),
      ...waves(860, down(860, 1125, '#6F8FC4', '#35548F')),
      ...at(0, 900, glints(2001, 200, 50, color.white, 0.4, 4)),
      ...at(1300, 900, rock, { scale: 1.2 }),
      ...at(1310, 430, glow(200, '#FFE58A', 0.8)),
      ...at(1310, 900, tower, { scale: 2.8 }),
      ...at(1130, 940, cat({ does: 'sit', faces: 'left', shadow: false }, grey), { scale: 1.9 }),
    ],
    ['A small grey cat lives in a lighthouse.', 'She sleeps all day, and the lamp keeps her warm.'],
  ],
  [
    [
      ...storm,
      ...waves(780, '#2F6688'),
      ...at(760, 800, ship(-16, 3.2)),
      ...waves(860, '#2A6082', 60),
      ...at(1560, 820, rock, { scale: 1.1 }),
      ...at(1180, 940, rock, { scale: 0.45 }),
      ...waves(1010, '#1D4A6C', 30),
      ...drops,
    ],
    ['One night, there is a terrible storm.', 'A ship comes much too close to the rocks.'],
  ],
  [
    lampRoom(
      [...storm, ...drops],
      [
        ...at(1230, 700, cat({ does: 'run', faces: 'left', mouth: 'closed', jump: 10, shadow: false }, grey), {
          scale: 3,
          turn: 10,
        }),
        // what she is after
        ...at(
          860,
          420,
          [
            ...oval(-12, -6, 16, 10, '#EADFC8', 1, 30),
            ...oval(12, -6, 16, 10, '#D9CBAE', 1, -30),
            ...oval(0, 0, 5, 13, '#8A6A4A'),
          ],
          { scale: 1.6 },
        ),
      ],
    ),
    ['At that moment, the cat sees a moth.', 'She jumps right in front of the lamp.'],
  ],
  [
    [
      ...storm,
      ...at(1290, 640, heapedCloud('#D9E6EE', '#B5CBDA', 5), { scale: 4.4 }),
      ...at(1560, 420, heapedCloud('#E6EFF4', '#C2D4E1', 2), { scale: 2.2 }),
      ...path('M430 560L2001 60L2001 900Z', '#FFF1B8', 0.34),
      ...at(1310, 690, silhouette(cat({ does: 'sit', faces: 'left', shadow: false }), '#7389A2'), { scale: 4.6 }),
      ...waves(840, '#2F6688'),
      ...at(400, 930, rock, { scale: 0.8 }),
      ...at(400, 550, glow(200, '#FFE58A', 0.9)),
      ...at(400, 940, tower, { scale: 2.2 }),
      ...at(980, 930, ship(9, 2)),
      ...waves(960, '#1D4A6C', 40),
      ...drops,
    ],
    ['“A giant cat!” shout the sailors. “Turn round!”', 'The ship turns just in time.'],
  ],
  [
    [
      ...box(0, 0, 2001, 1125, 0, down(0, 800, '#6CCBF5', '#FFF0CF')),
      ...at(1500, 480, heapedCloud(), { scale: 1.2 }),
      ...waves(760, '#5DB9CC'),
      ...at(1560, 800, ship(0, 1)),
      ...path('M0 900C500 850 1300 860 2001 960L2001 1125L0 1125Z', '#8B99B5'),
      ...at(500, 940, tower, { scale: 3.4 }),
      ...at(1060, 1040, fish(color.sky, color.skyDeep), { scale: 1.9 }),
      ...at(800, 1050, cat({ does: 'sit' }, grey), { scale: 2.3 }),
      ...at(1420, 1040, figure(father, { view: 'turned', faces: 'left', eyes: 'happy', arms: '20,10 130,20' }), { scale: 1.7 }),
    ],
    ['In the morning, there is a fish at her door.', 'The cat has no idea why. She never got the moth.'],
    { white: false },
  ],
])
