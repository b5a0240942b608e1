import { color } from '../palette'
import { print, tent } from '../pictures/library/covers/mountainWithEyes'
import { figure } from '../pieces/figures'
import { ben, mia } from '../pieces/figures/cast'
import { scarf, winterBen } from '../pieces/figures/winter'
import { glow, heapedCloud, stars } from '../pieces/landscape/sky'
import { snowfall, snowyFir } from '../pieces/landscape/snow'
import { hill } from '../pieces/nature'
import { at, box, type Drawing, dot, down, line, oval, path } from '../shapes'
import { tell } from './tell'

// It is shy, and it means well.

const winterMia = {
  ...mia,
  hat: scarf([color.red, color.redDeep]),
  below: 'trousers' as const,
  bottom: ['#7C6BD8', '#6353B8'] as const,
}
const fur =
  'M-540 880C-520 640 -460 400 -350 260L-320 290L-290 200L-250 232L-208 116L-170 150L-108 48L-70 86L0 0L48 70L96 30L140 112L200 94L228 190L286 196L306 290L360 310C480 480 540 680 560 880Z'
const furShade = 'M60 50C200 180 300 440 330 880L560 880C540 680 480 480 360 310L306 290L286 196L228 190L200 94L140 112L96 30Z'
type Look = 'awake' | 'asleep' | 'aside'
/** The mountain, its peak at 0, 0 and its feet 880 below. */
const mountain = (look: Look | 'none', light = '#E6F0FF', deep = '#7F9FD8'): Drawing => [
  ...path(fur, down(0, 860, light, deep)),
  ...path(furShade, deep, 0.35),
  ...(look === 'none'
    ? []
    : [
        ...[-70, 90].flatMap((x) =>
          look === 'asleep'
            ? line(`M${x - 34} 300C${x - 16} 326 ${x + 16} 326 ${x + 34} 300`, 11, '#4A6399')
            : [
                ...dot(x, 300, 40, color.white),
                ...dot(x + (look === 'aside' ? -14 : 3), look === 'aside' ? 306 : 320, 22, color.dark),
                ...dot(x + (look === 'aside' ? -8 : 10), look === 'aside' ? 298 : 311, 8, color.white),
              ],
        ),
        ...oval(-134, 380, 34, 20, '#F6A5B5', 0.45),
        ...oval(156, 380, 34, 20, '#F6A5B5', 0.45),
        ...line('M-22 382C-4 400 26 400 44 382', 10, '#4A6399'),
      ]),
]
const firs: Drawing = [
  ...at(380, 930, snowyFir(['#2C6E86', '#1F5470']), { scale: 1.7 }),
  ...at(1660, 940, snowyFir(['#2C6E86', '#1F5470']), { scale: 1.5 }),
]
const night: Drawing = [
  ...box(0, 0, 2001, 1125, 0, down(0, 900, '#152250', '#5B79B8')),
  ...stars(2001, 620, 120, 13),
  ...hill('0,700 360,560 700,680 1300,660 1700,540 2001,640', 900, '#3C5797'),
]
const nightSnow = hill('0,900 500,850 1100,880 1600,846 2001,890', 1125, down(850, 1125, '#F3F8FF', '#A9C2EA'))
const day: Drawing = [
  ...box(0, 0, 2001, 1125, 0, down(0, 900, '#8FCBF5', '#F0F8FF')),
  ...at(1520, 430, heapedCloud(), { scale: 1.1 }),
  ...hill('0,720 360,600 700,700 1300,680 1700,580 2001,660', 900, '#C3D8F2'),
]
const daySnow = hill('0,880 500,840 1100,870 1600,836 2001,880', 1125, down(840, 1125, '#FFFFFF', '#D3E2F6'))

export const mountainWithEyes = tell('mountain_with_eyes', { x: 400, y: 60, width: 1290, size: 60, white: true }, () => [
  [
    [
      ...day,
      ...at(1160, 440, mountain('none', '#F6FAFF', '#A9C4EC'), { scale: 0.56 }),
      ...daySnow,
      ...firs,
      ...at(1250, 1040, tent, { scale: 0.9 }),
      ...at(660, 1060, figure(winterMia, { view: 'turned', nod: 10, arms: '40,50 50,50' }), { scale: 2.5 }),
      ...at(
        752,
        910,
        [
          ...box(-70, -46, 140, 92, 6, '#FFF3D0'),
          ...line('M-50 20L-20 -20L4 10L30 -26L52 22', 6, color.leafDeep),
          ...line('M-56 34L50 34', 4, color.sky),
        ],
        {
          turn: -6,
        },
      ),
      ...at(900, 1070, figure(winterBen, { view: 'turned', faces: 'left', arms: '-14,10 136,6' }), { scale: 2.5 }),
    ],
    ['“This mountain is not on the map,” said Mia.', '“Then it is ours,” said Ben.'],
    { white: false },
  ],
  [
    [
      ...night,
      ...at(1000, 290, mountain('awake'), { scale: 0.78 }),
      ...nightSnow,
      ...firs,
      ...at(1000, 970, glow(330, '#FFC66B', 0.6)),
      ...at(1000, 1030, tent, { scale: 0.9 }),
      ...at(0, 290, snowfall(2001, 835, 120, 0.85, 3)),
    ],
    ['That night, it was terribly cold.', 'Somebody heard their teeth.'],
  ],
  [
    [
      ...night,
      ...at(1040, 280, mountain('asleep'), { scale: 1.15 }),
      ...nightSnow,
      ...at(1000, 970, glow(360, '#FFC66B', 0.6)),
      ...at(1000, 1030, tent, { scale: 0.9 }),
      // an arm around them
      ...path(
        'M330 1125C330 900 420 760 560 700C620 690 640 740 600 790C520 860 520 960 620 1020C760 1090 1100 1100 1300 1040C1360 1030 1390 1080 1340 1125Z',
        down(700, 1125, '#E6F0FF', '#9DB8E6'),
      ),
      ...line('M1296 1062L1330 1040M1310 1084L1350 1066', 7, '#7F9FD8'),
      ...at(0, 290, snowfall(2001, 835, 120, 0.85, 5)),
    ],
    ['So it came closer, very quietly,', 'and put one white arm around the tent.'],
  ],
  [
    [
      ...day,
      ...at(1240, 400, mountain('aside', '#F6FAFF', '#A9C4EC'), { scale: 0.56 }),
      ...daySnow,
      ...firs,
      ...at(620, 1040, tent, { scale: 0.9 }),
      ...at(960, 1060, figure(winterBen, { view: 'front', eyes: 'happy', mouth: 'open', arms: '150,0 150,0' }), { scale: 2.5 }),
      ...at(1240, 1070, figure(winterMia, { view: 'turned', faces: 'left', eyes: 'happy', arms: '10,14 20,20' }), { scale: 2.5 }),
    ],
    ['“I was so warm!” said Ben in the morning.', 'The mountain looked the other way.'],
    { white: false },
  ],
  [
    [
      ...box(0, 0, 2001, 1125, 0, down(0, 1125, '#F6FAFF', '#D6E4F7')),
      ...(
        [
          [1640, 330, 70],
          [1500, 420, 60],
          [1440, 560, 50],
          [1270, 560, 40],
          [1170, 700, 30],
          [980, 680, 20],
        ] as const
      ).flatMap(([x, y, turn]) => at(x, y, print, { scale: 2.6, turn: turn - 50 })),
      ...at(
        620,
        1230,
        figure({ ...ben, sleeves: 'long', hat: winterBen.hat }, { view: 'back', arms: '14,-8 70,40', shadow: false }),
        { scale: 3.6 },
      ),
      ...at(1000, 1250, figure(winterMia, { view: 'back', arms: '14,-8 120,10', shadow: false }), { scale: 3.6 }),
    ],
    ['Then they found the footprints.', 'Each one was as big as their tent.'],
    { white: false },
  ],
])
