import { color } from '../palette'
import { carrot } from '../pictures/library/covers/helloMoon'
import { fish } from '../pieces/animals/fish'
import { rabbit } from '../pieces/animals/rabbit'
import { blades } from '../pieces/landscape/plants'
import { lilyPad, rings } from '../pieces/landscape/pond'
import { glow, heapedCloud, moon, stars } from '../pieces/landscape/sky'
import { glints } from '../pieces/landscape/water'
import { hill } from '../pieces/nature'
import { at, box, type Drawing, down, line, oval, scatter, within } from '../shapes'
import { tell } from './tell'

// The moon is too high for presents, until it lies in the pond. Who eats there is seen by the reader alone.

const fur = ['#FFFFFF', '#B9C6EE'] as const
const night: Drawing = [...box(0, 0, 2001, 1125, 0, down(0, 1000, '#1B2C66', '#7A86CF')), ...stars(2001, 640, 90, 5)]
const meadow = (top: string): Drawing => [
  ...hill('0,900 500,800 1000,860 1500,790 2001,880', 1125, '#4C5FA8'),
  ...hill(top, 1125, down(780, 1125, '#4C63AE', '#22356F')),
  ...scatter('420,980 1680,930 1540,1050 700,1060', glow(34, '#FFE58A', 0.9)),
  ...at(-20, 1130, blades(2060, 150, 120, '#182856', 4)),
]
const pond = oval(1120, 940, 640, 170, down(780, 1110, '#5B72C4', '#2A3F86'))
const atPond = (inIt: Drawing): Drawing => [
  ...night,
  ...at(1610, 230, moon(115)),
  ...hill('0,760 500,700 1000,740 1500,690 2001,750', 1125, down(700, 1125, '#4C63AE', '#22356F')),
  ...oval(1120, 946, 664, 186, '#1D2F6B'),
  ...pond,
  ...within(pond, [
    ...at(1130, 930, glow(260, '#FFE9A8', 0.5)),
    ...at(1130, 930, moon(150), { scale: [1, 0.52] }),
    ...at(560, 800, glints(1100, 280, 40, '#FFFFFF', 0.35, 3)),
  ]),
  ...at(1620, 930, lilyPad(0.3, ['#5C93A8', '#3F7290']), { scale: 0.8 }),
  ...inIt,
  ...at(-20, 1130, blades(2060, 110, 110, '#182856', 9)),
]

export const helloMoon = tell('hello_moon', { x: 400, y: 110, width: 900, size: 108, white: true }, () => [
  [
    [
      ...night,
      ...at(1470, 330, moon(120)),
      ...at(320, 560, heapedCloud('#5E6DB8', '#5160AB', 3), { scale: 1.6 }),
      ...meadow('0,980 500,900 900,800 1300,870 2001,960'),
      ...at(840, 830, rabbit({ ears: -8 }, fur), { scale: 2.7 }),
      ...at(640, 910, carrot, { turn: 70, scale: 1.1 }),
    ],
    ['Hello, moon!'],
  ],
  [
    [
      ...night,
      ...at(1480, 520, moon(250)),
      ...at(1700, 760, heapedCloud('#6C7BC4', '#5A69B3', 7), { scale: 1.7 }),
      ...meadow('0,1010 400,960 900,850 1300,900 2001,1010'),
      ...at(860, 880, rabbit({ ears: -14 }, fur), { scale: 4.4 }),
      ...at(1056, 770, carrot, { turn: 200, scale: 1.9 }),
    ],
    ['This is for you!'],
  ],
  [
    [
      ...night,
      ...at(1600, 280, moon(130)),
      ...meadow('0,960 500,900 1000,880 1500,900 2001,960'),
      ...line('M520 900C600 640 720 640 800 900M800 900C900 560 1020 560 1110 900', 8, color.white, 0.35),
      ...oval(1240, 930, 90, 14, '#101C48', 0.5),
      ...at(1240, 640, rabbit({ ears: 34, shadow: false }, fur), { scale: 3, turn: -24 }),
      ...at(1372, 540, carrot, { turn: 214, scale: 1.3 }),
    ],
    ['Jump, jump, jump!'],
  ],
  [
    atPond([...at(640, 900, rabbit({ ears: -20 }, fur), { scale: 3.6 }), ...at(800, 902, carrot, { turn: 250, scale: 1.5 })]),
    ['Oh! Are you here?'],
  ],
  [
    atPond([
      ...at(1150, 948, rings(460, 0.26)),
      ...within(box(700, 500, 900, 446, 0, ''), at(1190, 890, fish({ faces: 'left', eyes: 'happy' }), { scale: 1.9, turn: 24 })),
      ...at(1070, 850, carrot, { turn: 96, scale: 1.2 }),
      ...at(560, 900, rabbit({ ears: -4 }, fur), { scale: 3.6 }),
    ]),
    ['Yum, yum, yum!', 'Good night, moon.'],
  ],
])
