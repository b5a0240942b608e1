import { color } from '../palette'
import { smallBird } from '../pieces/animals/birds'
import { cat } from '../pieces/animals/cat'
import { frog } from '../pieces/animals/frog'
import { tortoise } from '../pieces/animals/tortoise'
import { figure } from '../pieces/figures'
import { mia } from '../pieces/figures/cast'
import { each } from '../pieces/landscape/chance'
import { bigLeaf, poppy } from '../pieces/landscape/plants'
import { glow, rain } from '../pieces/landscape/sky'
import { greens } from '../pieces/landscape/trees'
import { puddle } from '../pieces/landscape/water'
import { steam, teacup, teapot } from '../pieces/props/teaThings'
import { at, box, type Drawing, dot, down, line, oval, path, within } from '../shapes'
import { tell } from './tell'

// Rain washes chalk away. It cannot wash away a cup of tea.

const wall = (light = '#7B8AB5', middle = '#6C7BA6', deep = '#5B6993'): Drawing => [
  ...box(0, 0, 2001, 920, 0, deep),
  ...each(12).flatMap((row) =>
    each(13).flatMap((column) =>
      box(column * 176 - (row % 2) * 88, row * 78 - 16, 166, 68, 8, (row * 5 + column * 3) % 8 ? middle : light),
    ),
  ),
  ...box(0, 916, 2001, 209, 0, down(916, 1125, '#8892B5', '#6A7499')),
]
const chalk = (d: string, fill: string = color.white): Drawing => line(d, 9, fill, 0.92)
const chalkSun = chalk(
  'M0 -28C37 -28 37 28 0 28C-37 28 -37 -28 0 -28M0 -56L0 -74M0 56L0 74M-56 0L-74 0M56 0L74 0M-40 -40L-52 -52M40 -40L52 -52M-40 40L-52 52M40 40L52 52',
  '#FFE37A',
)
const jungle = (x: number, y: number, width: number, height: number): Drawing =>
  within(box(x, y, width, height, 0, ''), [
    ...box(x, y, width, height, 0, down(y, y + height, '#FFE98F', '#FFFBE0')),
    ...at(x + width * 0.1, y + height + 20, bigLeaf(greens.lime, 50), { scale: height / 300 }),
    ...at(x + width * 0.9, y + height + 20, bigLeaf(greens.summer, -60), { scale: height / 280 }),
    ...at(x + width * 0.6, y - 20, bigLeaf(greens.lime, 30), { scale: height / 480, turn: 190 }),
  ])
const chalkStick = box(-28, -7, 56, 14, 6, color.white)

export const chalkDoor = tell('chalk_door', { x: 400, y: 60, width: 1280, size: 66, white: true }, () => [
  [
    [
      ...wall(),
      ...at(520, 480, chalkSun),
      ...chalk('M960 916L960 360L1320 356L1322 700'),
      ...at(1180, 1040, figure(mia, { view: 'back', arms: '14,-8 120,10' }), { scale: 3.1 }),
      ...at(1322, 716, chalkStick, { turn: 70 }),
      ...at(720, 1070, cat({ does: 'sit', nod: -14 }), { scale: 2.3 }),
    ],
    ['Mia has a new piece of chalk.', 'She draws a sun, and then a door.'],
  ],
  [
    [
      ...wall(),
      ...at(1500, 440, chalkSun),
      ...path('M860 320L1180 320L1180 918L860 918Z', '#55638E'),
      ...path('M1124 322L1180 320L1180 918L1124 918Z', '#FFF3C4'),
      ...at(1152, 620, glow(300, '#FFE58A', 0.5)),
      ...within(box(1124, 320, 56, 598, 0, ''), at(1196, 740, frog(), { scale: 2.2 })),
      ...chalk('M860 918L860 320L1180 320L1180 918M1124 322L1124 916'),
      ...chalk('M1090 620C1080 620 1080 646 1090 646C1100 646 1100 620 1090 620'),
      ...at(620, 1050, figure(mia, { view: 'turned', eyes: 'wide', mouth: 'oh', arms: '40,60 50,50', lean: -6 }), { scale: 3.1 }),
      ...at(1480, 1060, cat({ does: 'stand', faces: 'left' }), { scale: 2.3 }),
    ],
    ['“Knock, knock!” says the door.', 'Somebody opens it from the other side.'],
  ],
  [
    [
      ...wall(),
      ...path('M760 918L1240 918L1480 1125L520 1125Z', '#FFE9A8', 0.6),
      ...at(1000, 620, glow(620, '#FFE58A', 0.55)),
      ...jungle(800, 320, 400, 600),
      ...chalk('M800 918L800 320L1200 320L1200 918'),
      ...at(1010, 960, frog({ mouth: 'open' }), { scale: 3 }),
      ...at(560, 1070, figure(mia, { view: 'turned', eyes: 'happy', mouth: 'open', arms: '20,10 40,60' }), { scale: 3.1 }),
      ...at(1460, 1070, cat({ does: 'sit', faces: 'left' }), { scale: 2.3 }),
    ],
    ['It is a green frog.', '“You are late for tea!” he says.'],
  ],
  [
    [
      ...box(0, 0, 2001, 1125, 0, down(0, 1000, '#FFE98F', '#FFFBE0')),
      ...dot(1500, 330, 110, color.white, 0.7),
      ...at(330, 960, bigLeaf(greens.lime, 60), { scale: 3 }),
      ...at(1700, 980, bigLeaf(greens.summer, -60), { scale: 3.3 }),
      ...at(130, 1000, bigLeaf(greens.summer, 20), { scale: 3.4 }),
      ...at(1900, 1000, bigLeaf(greens.lime, -30), { scale: 3.6 }),
      ...path('M0 880C600 840 1400 840 2001 880L2001 1125L0 1125Z', down(860, 1125, '#B5DE6A', '#78B84C')),
      ...at(
        560,
        960,
        figure(mia, { view: 'turned', lean: -8, legs: '89,2 118,66', arms: '-34,6 52,16', eyes: 'happy', mouth: 'open' }),
        { scale: 3 },
      ),
      ...oval(1060, 1010, 400, 56, '#8A5632', 0.35),
      ...oval(1060, 980, 390, 60, '#E0A065'),
      ...oval(1056, 974, 376, 52, '#F2BE85'),
      ...at(1060, 984, teapot(), { scale: 1.7 }),
      ...at(860, 996, [...teacup(), ...at(0, -44, steam())], { scale: 1.4 }),
      ...at(1260, 996, [...teacup(), ...at(0, -44, steam())], { scale: 1.4 }),
      ...at(1440, 950, frog({ mouth: 'open' }), { scale: 2.3 }),
      ...at(1520, 1100, tortoise({ faces: 'left', eyes: 'happy' }), { scale: 1.9 }),
      ...at(760, 1110, cat({ does: 'sit', mouth: 'open' }), { scale: 1.9 }),
      ...at(1180, 560, smallBird({ faces: 'left', wings: 'up' }, [color.red, color.redDeep]), { scale: 2.2 }),
      ...at(1660, 1130, poppy(230, 10), { scale: 1.3 }),
    ],
    ['They drink tea until the sky is grey.', '“Go home now,” says the frog. “Quick!”'],
    { white: false },
  ],
  [
    [
      ...wall('#6A7699', '#5C688C', '#4D587B'),
      ...[900, 980, 1060, 1140, 1220].flatMap((x, index) =>
        line(`M${x} ${500 + index * 40}L${x} ${880 - (index % 3) * 30}`, 12, color.white, 0.16),
      ),
      ...at(1080, 1040, puddle(680, '#A9B7D8', '#C6D0E8')),
      ...at(700, 1060, figure(mia, { view: 'turned', mouth: 'smile', eyes: 'open', arms: '40,50 50,50' }), { scale: 3.3 }),
      ...at(882, 838, [...teacup(), ...at(0, -44, steam())], { scale: 1.4 }),
      ...at(1420, 1070, cat({ does: 'walk', faces: 'left' }), { scale: 2.3 }),
      ...rain(2001, 1125, 110, color.white, 0.45, 4),
    ],
    ['The rain washes the door away.', 'But the tea in her cup is still hot.'],
  ],
])
