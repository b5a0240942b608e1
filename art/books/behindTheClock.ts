import { color } from '../palette'
import { gear } from '../pictures/library/covers/behindTheClock'
import { smallBird } from '../pieces/animals/birds'
import { cat } from '../pieces/animals/cat'
import { figure } from '../pieces/figures'
import { ben, lin, mother } from '../pieces/figures/cast'
import { omar } from '../pieces/figures/neighbours'
import { each } from '../pieces/landscape/chance'
import { glow, heapedCloud } from '../pieces/landscape/sky'
import { at, box, type Drawing, dot, down, line, path, within } from '../shapes'
import { tell } from './tell'

// Why it is always five past ten.

const dark = '#2C2148'
const blue = [color.sky, color.skyDeep] as const
/** A clock's face around 0, 0, 200 wide; it shows five past ten, or `later` by some minutes. */
const face = (later = 0): Drawing => [
  ...dot(0, 0, 110, '#B98B4E'),
  ...dot(0, 0, 98, '#FFF6E3'),
  ...each(12).flatMap((step) => at(0, 0, box(-3, -90, 6, step % 3 ? 11 : 20, 2, dark), { turn: step * 30 })),
  ...at(0, 0, box(-5, -50, 10, 58, 4, dark), { turn: 302 + later / 2 }),
  ...at(0, 0, box(-4, -78, 8, 88, 4, dark), { turn: 30 + later * 6 }),
  ...dot(0, 0, 8, dark),
]
const clockTower = (later?: number): Drawing => [
  ...box(-130, -700, 260, 700, 6, '#E9B48F'),
  ...box(40, -700, 90, 700, 6, '#CF9273'),
  ...path('M-160 -690L0 -900L160 -690Z', '#B0566B'),
  ...path('M0 -900L160 -690L50 -690Z', '#8F4058'),
  ...at(0, -540, face(later)),
  ...path('M-44 0L-44 -90C-44 -140 44 -140 44 -90L44 0Z', '#7A4A3E'),
]
const square = (later?: number): Drawing => [
  ...box(0, 0, 2001, 1125, 0, down(0, 900, '#8FCBF5', '#FFEFD2')),
  ...at(480, 420, heapedCloud(), { scale: 1.1 }),
  ...(
    [
      [40, 260, 300, '#F3C9A0'],
      [330, 230, 380, '#EDB3A0'],
      [590, 250, 280, '#F6D9A6'],
      [1440, 240, 340, '#F3C9A0'],
      [1700, 280, 270, '#EDB3A0'],
    ] as const
  ).flatMap(([x, w, h, fill]) => [
    ...box(x, 900 - h, w, h, 0, fill),
    ...path(`M${x - 16} ${904 - h}L${x + w / 2} ${800 - h}L${x + w + 16} ${904 - h}Z`, '#C4736A'),
    ...[0.2, 0.6].flatMap((share) => box(x + w * share, 950 - h, 44, 60, 8, '#BFEBFB')),
  ]),
  ...at(1210, 910, clockTower(later), { scale: 0.73 }),
  ...box(0, 890, 2001, 235, 0, down(890, 1125, '#E6D3BE', '#C9AE92')),
]
const nest: Drawing = [
  ...path('M-150 -40C-140 50 140 50 150 -40Z', '#8A5F3A'),
  ...line('M-150 -36C-60 -10 60 -10 150 -36M-140 -10C-50 16 50 16 140 -10M-110 20C-40 36 40 36 110 20', 9, '#B98B5A'),
  ...line('M-160 -44L-110 -20M160 -50L100 -20M-60 30L-100 50M70 30L120 44', 7, '#6E4C3C'),
]
const young: Drawing = [-80, 0, 80].flatMap((x, index) =>
  at(x, -14, smallBird({ faces: index === 2 ? 'left' : 'right', shadow: false }, ['#9ADCF7', color.sky]), { scale: 1.9 }),
)
/** Behind the face of the clock: wheels that stand still, and the evening through the glass. */
const works = (nested: Drawing, inFront: Drawing): Drawing => [
  ...box(0, 0, 2001, 1125, 0, down(0, 1125, '#3A2C5C', '#20173A')),
  ...at(1000, 640, glow(760, '#FFB36B', 0.4)),
  ...dot(1000, 660, 390, '#4B3A70'),
  ...within(dot(1000, 660, 360, ''), [
    ...box(600, 280, 800, 800, 0, down(300, 1000, '#FFA56B', '#FFE9B8')),
    ...dot(1130, 760, 80, '#FFF6D8'),
  ]),
  ...each(12).flatMap((step) => at(1000, 660, box(-9, -342, 18, step % 3 ? 38 : 70, 6, dark), { turn: step * 30 })),
  ...at(520, 1000, gear(210, 16, '#8C6A3E'), { turn: 6 }),
  ...at(330, 640, gear(130, 12, '#B98B4E'), { turn: 4 }),
  ...at(1560, 900, gear(250, 18, '#8C6A3E'), { turn: 4 }),
  ...at(1700, 470, gear(130, 12, '#6E5344'), { turn: 9 }),
  ...nested,
  ...box(0, 1060, 2001, 65, 0, '#20173A'),
  ...box(0, 1050, 2001, 20, 0, '#5B4364'),
  ...inFront,
]

export const behindTheClock = tell('behind_the_clock', { x: 400, y: 60, width: 1290, size: 54 }, () => [
  [
    [
      ...square(),
      ...at(560, 1070, figure(omar, { view: 'turned', arms: '10,14 136,6', nod: -8 }), { scale: 1.7 }),
      ...at(800, 1080, figure(mother, { view: 'turned', faces: 'right', arms: '60,90 10,14' }), { scale: 1.7 }),
      ...at(1500, 1080, figure(lin, { view: 'turned', faces: 'left', arms: '10,14 136,6', nod: -8 }), { scale: 2 }),
      ...at(1650, 1090, figure(ben, { view: 'turned', faces: 'left', arms: '10,14 20,14', nod: -8 }), { scale: 2 }),
    ],
    ['At five past ten, the town clock stopped.', 'Nobody could say why.'],
  ],
  [
    [
      ...box(0, 0, 2001, 1125, 0, down(0, 1125, '#5B4364', '#2C2148')),
      ...path('M1500 300L1640 300L1640 520L1500 520Z', '#FFD9A0'),
      ...path('M1500 520L1640 520L1100 1125L700 1125Z', '#FFD9A0', 0.14),
      ...each(11).flatMap((step) => [
        ...box(240 + step * 150, 1040 - step * 66, 190, 800, 0, '#7A5A78'),
        ...box(240 + step * 150, 1040 - step * 66, 190, 16, 4, '#B58FA6'),
      ]),
      ...at(
        980,
        776,
        figure(lin, {
          view: 'side',
          head: 'turned',
          legs: '50,60 -14,10',
          arms: '40,40 -30,20',
          lean: 10,
          mouth: 'open',
          shadow: false,
        }),
        { scale: 2.3 },
      ),
      ...at(680, 908, figure(ben, { view: 'side', legs: '50,60 -14,10', arms: '40,40 -30,20', lean: 14, shadow: false }), {
        scale: 2.3,
      }),
      ...at(1290, 644, cat({ does: 'walk', shadow: false }, ['#8C93A8', '#6D748A']), { scale: 1.5 }),
    ],
    ['So Lin and Ben climbed the tower.', 'There were two hundred steps and one cat.'],
    { white: true },
  ],
  [
    works(
      [...at(1540, 640, [...young, ...nest]), ...at(1330, 560, smallBird({ wings: 'up' }, blue), { scale: 2.6 })],
      [
        ...at(760, 1056, figure(lin, { view: 'turned', eyes: 'wide', mouth: 'oh', arms: '10,14 110,10', shadow: false }), {
          scale: 2.7,
        }),
        ...at(1010, 1056, figure(ben, { view: 'turned', eyes: 'wide', arms: '20,20 30,20', shadow: false }), { scale: 2.7 }),
      ],
    ),
    ['Behind the clock, a bird had built her nest on a wheel.', '“If it turns, they will fall,” whispered Lin.'],
    { white: true, size: 48 },
  ],
  [
    [
      ...square(),
      ...at(480, 1070, figure(ben, { view: 'side', legs: '22,4 -22,12', arms: '-22,16 24,20', eyes: 'happy' }), { scale: 2.2 }),
      ...at(700, 1080, figure(lin, { view: 'side', legs: '22,4 -22,12', arms: '-22,16 24,20', eyes: 'happy' }), { scale: 2.2 }),
      ...at(1520, 1080, figure(omar, { view: 'turned', lean: -8, legs: '89,2 118,66', arms: '-34,6 52,16', eyes: 'closed' }), {
        scale: 1.7,
      }),
      ...at(920, 1096, cat({ does: 'sit' }, ['#8C93A8', '#6D748A']), { scale: 1.6 }),
    ],
    ['For three weeks, it was always five past ten.', 'Nobody was ever late for school.'],
  ],
  [
    [
      ...square(11),
      ...[
        [640, 560, 1.7],
        [800, 470, 1.5],
        [900, 620, 1.9],
        [1440, 470, 2.3],
      ].flatMap(([x, y, scale]) =>
        at(
          x!,
          y!,
          smallBird({ faces: x! < 1200 ? 'left' : 'right', wings: 'up' }, scale === 2.3 ? blue : ['#9ADCF7', color.sky]),
          { scale: scale! },
        ),
      ),
      ...at(700, 1090, figure(lin, { view: 'back', arms: '14,-8 140,20' }), { scale: 2.6 }),
      ...at(960, 1090, figure(ben, { view: 'back', arms: '130,20 14,-8' }), { scale: 2.6 }),
    ],
    ['Then the young birds flew away.', 'Tick, tock, said the clock. Only two children know why.'],
    { size: 48 },
  ],
])
