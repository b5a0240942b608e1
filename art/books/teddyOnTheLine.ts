import { color } from '../palette'
import { drop, peg, sock } from '../pictures/library/covers/teddyOnTheLine'
import { dog } from '../pieces/animals/dog'
import { bed, bubbleRing, foam, teddy } from '../pieces/everyday'
import { figure } from '../pieces/figures'
import { mia } from '../pieces/figures/cast'
import { blades, tufts } from '../pieces/landscape/plants'
import { glow, heapedCloud, moon, stars } from '../pieces/landscape/sky'
import { greens, leafyTree } from '../pieces/landscape/trees'
import { puddle } from '../pieces/landscape/water'
import { hill } from '../pieces/nature'
import { bathtub } from '../pieces/props/bathtub'
import { tshirt } from '../pieces/world'
import { at, box, type Drawing, dot, down, line, oval, scatter } from '../shapes'
import { tell } from './tell'

// Teddy's long way from the mud into the bed.

const hanging = teddy().slice(1)
const garden = (from: string, to: string, inSky: Drawing = []): Drawing => [
  ...box(0, 0, 2001, 1125, 0, down(0, 900, from, to)),
  ...inSky,
  ...hill('0,760 600,700 1200,760 2001,710', 1125, '#A5E3B4'),
  ...hill('0,880 500,830 1200,880 2001,840', 1125, down(830, 1125, '#7FD59A', '#4DB37F')),
  ...at(60, 900, tufts(1880, 190, 60, '#3C9C6C', 5)),
]
const mud = scatter('-22,-70 14,-30 -30,-20 26,-84 4,-52 34,-16', oval(0, 0, 10, 7, '#7A5238', 0.9))
const clothesLine: Drawing = [
  ...line('M-20 330C500 440 1400 440 2021 320', 8, color.white),
  ...at(420, 420, sock(color.sun, color.honeyDeep), { turn: 4, scale: 1.1 }),
  ...at(420, 412, peg),
  ...at(1540, 590, tshirt(color.pink, '#E56F95'), { scale: 2, turn: -4 }),
  ...at(1480, 398, peg),
  ...at(1600, 388, peg),
  ...at(990, 790, hanging, { scale: 3.9, turn: 3 }),
  ...at(912, 412, peg, { turn: -6, scale: 1.15 }),
  ...at(1090, 412, peg, { turn: 8, scale: 1.15 }),
]
const room: Drawing = [
  ...box(0, 0, 2001, 1125, 0, down(0, 900, '#4A4C93', '#8E7FC4')),
  ...scatter('120,0 360,0 600,0 840,0 1080,0 1320,0 1560,0 1800,0', box(-30, 0, 60, 900, 0, color.white, 0.05)),
  ...box(0, 890, 2001, 235, 0, down(890, 1125, '#6B5A94', '#54457C')),
  ...box(0, 880, 2001, 14, 0, '#B9AEE0'),
  ...box(1400, 100, 280, 280, 20, '#B9AEE0'),
  ...box(1420, 120, 240, 240, 10, down(120, 360, '#1C2B5E', '#5C6FB8')),
  ...at(1420, 120, stars(230, 200, 20, 4)),
  ...at(1580, 210, moon(38)),
]

export const teddyOnTheLine = tell('teddy_on_the_line', { x: 400, y: 100, width: 1200, size: 88 }, () => [
  [
    [
      ...garden('#6CCBF5', '#DDF6FB'),
      ...at(1560, 780, leafyTree('round', greens.summer, 3), { scale: 2.4 }),
      ...at(1180, 980, puddle(720, '#8A5F42', '#6E4A33')),
      ...at(1180, 990, [...teddy(), ...mud], { scale: 3 }),
      ...at(640, 1010, figure(mia, { view: 'turned', eyes: 'wide', mouth: 'oh', arms: '130,40 120,50' }), { scale: 3.5 }),
      ...at(1580, 1040, dog({ does: 'sit', faces: 'left', nod: 16 }), { scale: 2.6 }),
      ...scatter('1530,1010 1590,980 1620,1020', oval(0, 0, 16, 10, '#7A5238', 0.9)),
    ],
    ['Teddy is in the mud!'],
  ],
  [
    [
      ...box(0, 0, 2001, 1125, 0, '#D3F5F1'),
      ...scatter(
        '0,0 300,0 600,0 900,0 1200,0 1500,0 1800,0 150,180 450,180 750,180 1050,180 1350,180 1650,180 0,360 300,360 600,360 900,360 1200,360 1500,360 1800,360 150,540 450,540 750,540 1050,540 1350,540 1650,540 1950,540',
        box(4, 4, 290, 170, 12, '#BFEEE9'),
      ),
      ...box(0, 880, 2001, 245, 0, down(880, 1125, '#F6C98F', '#DDA261')),
      ...box(0, 872, 2001, 14, 0, color.white),
      ...at(500, 1060, figure(mia, { view: 'side', lean: 16, arms: '96,8 84,10', eyes: 'happy', mouth: 'open' }), { scale: 3.9 }),
      ...at(1110, 800, hanging, { scale: 3.3 }),
      ...at(1110, 470, foam, { scale: 1.5 }),
      ...at(940, 720, foam, { scale: 2.4 }),
      ...at(1260, 716, foam, { scale: 2.4 }),
      ...at(1100, 740, bathtub, { scale: 0.98 }),
      ...scatter('760,420 1420,330 1560,560', bubbleRing(38)),
      ...scatter('860,330 1330,480 1640,400', bubbleRing(22)),
    ],
    ['Now Teddy is in the bath.'],
  ],
  [
    [
      ...garden('#5CC3F2', '#DFF6FB'),
      ...at(420, 700, heapedCloud(color.white, '#CDEBF7', 3), { scale: 1.5 }),
      ...at(1300, 650, heapedCloud(color.white, '#CDEBF7', 6), { scale: 1.1 }),
      ...clothesLine,
      ...scatter('880,850 1100,880 930,930', drop),
      ...at(560, 1110, figure(mia, { view: 'back', arms: '150,-4 14,-8' }), { scale: 2.9 }),
      ...at(1400, 1070, dog({ does: 'sit', faces: 'left', nod: -26, mouth: 'open' }), { scale: 2.5 }),
    ],
    ['He is clean, but he is wet.'],
  ],
  [
    [
      ...garden('#5E6FC9', '#FFC9A3', dot(1330, 700, 110, '#FFE9B8')),
      ...hill('0,760 600,700 1200,760 2001,710', 1125, '#7FBFA0'),
      ...hill('0,880 500,830 1200,880 2001,840', 1125, down(830, 1125, '#5BAA8E', '#35806F')),
      ...clothesLine,
      ...at(600, 1060, figure(mia, { view: 'turned', lean: -8, legs: '89,2 118,66', arms: '-34,6 52,16', nod: -12 }), {
        scale: 2.9,
      }),
      ...at(860, 1076, dog({ does: 'sit', nod: -18 }), { scale: 2.4 }),
      ...at(-20, 1132, blades(2060, 80, 110, '#2B6F61', 4)),
    ],
    ['Mia waits. The dog waits, too.'],
    { white: true },
  ],
  [
    [
      ...room,
      ...at(560, 560, glow(560, '#FFD98A', 0.35)),
      ...at(
        1000,
        1030,
        bed(
          [
            ...at(0, -78, figure(mia, { view: 'front', eyes: 'closed', shadow: false }), { turn: -84, scale: 0.86 }),
            ...at(-38, -70, hanging, { scale: 0.5, turn: -30 }),
          ],
          [color.sky, color.skyDeep],
        ),
        { scale: 3.7 },
      ),
      ...at(1480, 1100, dog({ does: 'sit', faces: 'left' }), { scale: 2.3 }),
    ],
    ['Now he is dry.', 'Good night, Teddy!'],
    { white: true },
  ],
])
