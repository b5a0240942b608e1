/*
 * Composes a five-page picture story about a ball that rolls down a meadow and ends up in a pond.
 * A page pairs a drawing with its sentences, and a drawing is one flat list made by spreading
 * smaller ones, painted in list order, so scenery comes first and whatever stands in front comes
 * later. The first three pages share the sky and call `slope` with their own left and right
 * heights; the last two share the pond, which already contains that sky. The finished pages go to
 * `tell`.
 */
import { color } from '../palette'
import { ball } from '../pictures/library/covers/myRedBall'
import { cat } from '../pieces/animals/cat'
import { dog } from '../pieces/animals/dog'
import { bigDuck, brown, duckling } from '../pieces/animals/ducks'
import { figure } from '../pieces/figures'
import { ben } from '../pieces/figures/cast'
import { running } from '../pieces/figures/poses'
import { daisy, tufts } from '../pieces/landscape/plants'
import { reed, rings, splash } from '../pieces/landscape/pond'
import { heapedCloud, raySun } from '../pieces/landscape/sky'
import { greens, leafyTree } from '../pieces/landscape/trees'
import { glints } from '../pieces/landscape/water'
import { hill } from '../pieces/nature'
import { at, box, type Drawing, down, line, oval, path, within } from '../shapes'
import { tell } from './tell'

// It rolls downhill, past everybody who could stop it.

const air: Drawing = [
  ...box(0, 0, 2001, 1125, 0, down(0, 800, '#FFE58F', '#FFF9DF')),
  ...at(1560, 190, raySun(80, 1300, '#FFFFFF')),
  ...at(1240, 300, heapedCloud(color.white, '#FFF0C0', 4), { scale: 1.1 }),
]
/** A meadow that falls to the right. */
const slope = (left: number, right: number): Drawing => [
  ...path(
    `M0 ${left}C600 ${left + 60} 1300 ${right - 200} 2001 ${right}L2001 1125L0 1125Z`,
    down(left, 1125, '#B8E36A', '#6DBB4C'),
  ),
  ...at(120, left + 190, tufts(1500, 1000 - left, 46, '#5FA944', 3)),
]
/**
 * The order hides the joins: the water runs from 640 to 1125 (640 + 485) and is painted over the
 * lower part of the hill and over anything of the tree that reaches below 640. The glints and
 * reeds have to follow the water, or it would cover them.
 */
const pond: Drawing = [
  ...air,
  ...hill('0,560 500,520 1000,570 1500,520 2001,560', 900, '#B8E36A'),
  ...at(470, 560, leafyTree('round', greens.lime, 2), { scale: 1.6 }),
  ...box(0, 640, 2001, 485, 0, down(640, 1125, '#7FDCE0', '#2FA6BE')),
  ...at(0, 680, glints(2001, 420, 60, color.white, 0.5, 4)),
  ...at(1740, 1010, reed(420, 20)),
  ...at(1800, 1060, reed(340, 40)),
]

/**
 * The pages are given as a function, so their lists are only put together when `tell` calls it,
 * while the scenery constants are built on import. In the pond the ball is cut off by a box to
 * look half sunk: on the splash page the box ends at 300 + 590 = 890, close to the rings at 900,
 * and on the last page at 400 + 552 = 952, close to the rings at 950. Move the ball, its box and
 * its rings together. On the meadow, the dark ovals go in before the ball because they are its
 * shadow.
 */
export const myRedBall = tell('my_red_ball', { x: 400, y: 110, width: 1000, size: 108 }, () => [
  [
    [
      ...air,
      ...slope(700, 960),
      ...at(330, 740, leafyTree('round', greens.lime, 2), { scale: 2.2 }),
      ...at(790, 900, figure(ben, { view: 'side', legs: '64,10 -8,4', arms: '-50,20 40,20', lean: -10, mouth: 'open' }), {
        scale: 3.3,
      }),
      ...line('M1010 800L1120 740M1020 860L1150 830', 12, color.white, 0.9),
      ...at(1300, 720, ball, { scale: 0.4, turn: 14 }),
      ...at(1500, 976, dog({ does: 'sit', faces: 'left', nod: -14 }), { scale: 2.4 }),
    ],
    ['Go, ball, go!'],
  ],
  [
    [
      ...air,
      ...slope(470, 1010),
      ...at(640, 690, figure(ben, running), { scale: 1.5, turn: 14 }),
      ...at(930, 800, dog({ does: 'run', mouth: 'open', jump: 10 }), { scale: 3.2, turn: 18 }),
      ...oval(1420, 1040, 220, 30, '#2F6B2A', 0.28, 14),
      ...at(1430, 820, ball, { scale: 0.84, turn: 34 }),
      ...line('M1206 900L1130 868M1180 820L1104 788', 12, color.white, 0.85),
    ],
    ['Stop, ball, stop!'],
  ],
  [
    [
      ...air,
      ...slope(560, 1000),
      ...at(450, 790, dog({ does: 'run', mouth: 'open' }), { scale: 2.2, turn: 10 }),
      ...oval(900, 1010, 220, 30, '#2F6B2A', 0.28, 10),
      ...at(900, 790, ball, { scale: 0.84, turn: 80 }),
      ...at(1400, 760, cat({ does: 'run', jump: 20 }), { scale: 3.2, turn: -16 }),
      ...oval(1400, 1010, 120, 16, '#2F6B2A', 0.25, 10),
      ...at(1640, 1130, daisy(230, 30), { scale: 1.4 }),
      ...at(1560, 1130, daisy(150, -16), { scale: 1.4 }),
    ],
    ['Stop it, cat!', 'Oh, no!'],
  ],
  [
    [
      ...pond,
      ...at(1000, 880, splash(760, 480, undefined, 4)),
      ...at(1000, 900, rings(900, 0.16)),
      ...within(box(600, 300, 800, 590, 0, ''), at(1000, 770, ball, { scale: 0.62, turn: 120 })),
      ...at(560, 940, duckling({ feet: 'swim', eyes: 'wide', beak: 'open', wings: 'spread' }, brown), { scale: 1.9 }),
      ...at(1480, 960, bigDuck({ feet: 'swim', faces: 'left', eyes: 'wide', beak: 'open' }), { scale: 1.9 }),
    ],
    ['Splash!'],
  ],
  [
    [
      ...pond,
      ...path('M0 820C260 800 520 880 640 1125L0 1125Z', down(820, 1125, '#A9DA5C', '#6DBB4C')),
      ...at(340, 1010, figure(ben, { arms: '70,10 82,14', eyes: 'happy', mouth: 'open', lean: 8 }), { scale: 3.1 }),
      ...at(540, 1080, dog({ does: 'sit', mouth: 'open' }), { scale: 2.2 }),
      ...at(990, 950, rings(420, 0.16)),
      ...within(box(700, 400, 600, 552, 0, ''), at(990, 860, ball, { scale: 0.56, turn: 20 })),
      ...at(990, 724, duckling({ faces: 'left', eyes: 'happy', beak: 'open' }, brown), { scale: 1.3 }),
      ...at(1300, 960, bigDuck({ feet: 'swim', faces: 'left', eyes: 'happy', nod: 12 }), { scale: 2.1 }),
    ],
    ['Here you are!'],
  ],
])
