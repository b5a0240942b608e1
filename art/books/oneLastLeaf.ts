/*
 * Composes a five-page story about the last leaf on a tree, from autumn into snow. Two
 * backgrounds, `autumnAir` and `snowAir`, carry the change of season, while the same `tree` stands
 * at 640, 980 in both, so the place can be recognised. `leaf` keeps the hero's colours fixed and
 * `flying` scatters the others around it. On the last page the leaf and `house` are put together
 * as one birdhouse. Later parts of a list are painted over earlier ones.
 */
import { color } from '../palette'
import { smallBird } from '../pieces/animals/birds'
import { figure } from '../pieces/figures'
import { winterBen } from '../pieces/figures/winter'
import { between, each } from '../pieces/landscape/chance'
import { autumn, fallenLeaf, leafPile } from '../pieces/landscape/leaves'
import { glow, heapedCloud } from '../pieces/landscape/sky'
import { snowfall, snowyFir } from '../pieces/landscape/snow'
import { hill } from '../pieces/nature'
import { at, box, type Drawing, dot, down, line, path } from '../shapes'
import { tell } from './tell'

// What the wind wants, the snow takes. It is good for something all the same.

const red = ['#E65F5F', '#C24650'] as const
/**
 * The cloud comes before the hills so that they can cover its lower edge. The hills follow nearly
 * the same outline as those of the snowy background; change one set and the land seems to move
 * between the seasons.
 */
const autumnAir: Drawing = [
  ...box(0, 0, 2001, 1125, 0, down(0, 1100, '#9DB0D2', '#F6E5D6')),
  ...at(1500, 560, heapedCloud('#B5C3DC', '#A3B4D2', 3), { scale: 2 }),
  ...hill('0,880 600,820 1300,870 2001,810', 1125, '#D9B48C'),
  ...hill('0,980 700,940 1400,990 2001,950', 1125, '#C08F62'),
]
/**
 * The firs come before the hills, so the snow is painted over whatever of them reaches below the
 * ridge.
 */
const snowAir: Drawing = [
  ...box(0, 0, 2001, 1125, 0, down(0, 900, '#AFC8EC', '#F0F6FF')),
  ...at(420, 860, snowyFir(), { scale: 1.4 }),
  ...at(1640, 840, snowyFir(), { scale: 1.2 }),
  ...hill('0,870 600,820 1300,870 2001,810', 1125, '#E4EEFB'),
  ...hill('0,980 700,940 1400,990 2001,950', 1125, '#F8FBFF'),
]
/** A bare tree on 0, 0, whose lowest branch ends at 380, -470. */
const tree: Drawing = [
  ...line(
    'M0 -300C60 -420 200 -470 380 -470M-10 -380C-90 -470 -180 -500 -270 -500M0 -480C60 -580 150 -620 230 -640M-4 -500C-40 -600 -110 -660 -170 -680',
    20,
    '#6E4C3C',
  ),
  ...line('M240 -466C290 -520 320 -540 370 -560M-170 -490C-220 -550 -250 -570 -300 -580', 11, '#6E4C3C'),
  ...path('M-60 0C-30 -60 -36 -300 -22 -540L20 -540C30 -300 30 -60 70 0Z', '#8A6450'),
  ...path('M6 0C14 -120 16 -320 6 -540L20 -540C30 -300 30 -60 70 0Z', '#6E4C3C'),
]
/**
 * Turns and sizes the leaf about 0, 0 and leaves the place to an outer `at`. On the first page the
 * branch ends at 640 + 380 = 1020 and 980 - 470 = 510, and the leaf is put at 1020, 540, just
 * below it.
 */
const leaf = (turn: number, scale: number) => at(0, 0, fallenLeaf('#F59A2C', '#B94A2C'), { turn, scale })
/**
 * Place, colour, shape and turn all follow from the index. With seed 3, index 3 asks `between` for
 * x with 9 and for y with 12, takes the fourth colour, is lobed and turns by 201. The different
 * steps of 2 and 3 keep x and y from sharing a key, except at index 0. The size depends on the
 * index alone, so another seed does not change its key.
 */
const flying = (count: number, seed: number): Drawing =>
  each(count).flatMap((index) =>
    at(
      between(seed + index * 2, 700, 1740),
      between(seed + index * 3, 420, 1000),
      fallenLeaf(autumn[index % 5]!, autumn[4], index % 2 ? 'lobed' : 'oval'),
      { turn: index * 67, scale: between(index, 1, 1.9) },
    ),
  )
/**
 * Three separate strokes in one path. It is spread in before the branch, the leaf and the bird, so
 * they stay in front of the wind.
 */
const wind = line(
  'M300 560C560 500 700 600 900 540C1000 510 980 440 930 460M1000 700C1200 650 1400 740 1700 670M400 780C600 740 760 800 920 770',
  9,
  color.white,
  0.5,
)
/**
 * Stands on 0, 0 and has no roof of its own. The hole reaches from -48 to 28 and so just misses
 * the darker side, which begins at 30.
 */
const house: Drawing = [
  ...box(-80, -150, 160, 150, 8, color.wood),
  ...box(30, -150, 50, 150, 8, color.woodDeep),
  ...dot(-10, -80, 38, '#5B3A33'),
]

/**
 * Branches start at -20 or 2021, beyond the page edges, so that their cut ends stay out of sight.
 * On the last page the house, at scale 1.3, has its top at 860 - 195 = 665. The strings end at 700
 * and are painted before it, so it hides their ends; the leaf at 590 is painted after it and
 * closes the top. Snow begins at 290, below the sentences, and 290 + 835 reaches the bottom edge
 * at 1125.
 */
export const oneLastLeaf = tell('one_last_leaf', { x: 400, y: 70, width: 1280, size: 70 }, () => [
  [
    [
      ...autumnAir,
      ...at(640, 980, tree),
      ...at(1020, 540, leaf(187, 2.4)),
      ...flying(14, 3),
      ...at(1440, 1060, leafPile(420, 170, autumn, 1.4, 3)),
      ...at(1130, 1050, figure(winterBen, { view: 'turned', faces: 'left', arms: '-14,10 136,6', nod: -14 }), { scale: 2.4 }),
    ],
    ['The leaves fall down. All but one.'],
  ],
  [
    [
      ...autumnAir,
      ...wind,
      ...line('M-20 330C300 330 600 400 860 420', 26, '#6E4C3C'),
      ...at(930, 560, glow(300, '#FFD65C', 0.6)),
      ...at(930, 560, leaf(187, 6)),
      ...at(1150, 690, smallBird({ faces: 'left', wings: 'up' }, red), { scale: 4, turn: 12 }),
      ...flying(5, 9),
    ],
    ['“Give it to me!” says the wind.', 'The red bird will not let go.'],
  ],
  [
    [
      ...autumnAir,
      ...line('M2021 330C1800 330 1500 520 1180 560', 28, '#6E4C3C'),
      ...at(1230, 680, leaf(190, 4.4)),
      ...at(1390, 550, smallBird({ faces: 'left' }, red), { scale: 3.4 }),
      ...at(640, 1170, figure(winterBen, { view: 'turned', arms: '10,14 40,60', nod: -10, mouth: 'open', shadow: false }), {
        scale: 4.2,
      }),
    ],
    ['“Why do you need it?” asks Ben.', '“It is my roof,” says the bird.'],
  ],
  [
    [
      ...snowAir,
      ...at(640, 980, tree),
      ...line('M1020 560C1100 640 960 720 1040 800C1090 850 1050 890 1030 920', 7, '#9DB4D6', 0.6),
      ...at(1030, 970, leaf(80, 2.6)),
      ...at(940, 508, smallBird({}, red), { scale: 2 }),
      ...at(0, 290, snowfall(2001, 835, 120, 0.95, 3)),
    ],
    ['Then the snow comes,', 'and the leaf falls, too.'],
  ],
  [
    [
      ...snowAir,
      ...line('M2021 400C1800 420 1500 600 1120 610', 28, '#6E4C3C'),
      ...line('M1240 606L1240 700M1360 594L1360 700', 6, color.woodDeep),
      ...at(1300, 860, house, { scale: 1.3 }),
      ...at(1300, 590, leaf(180, 5.6)),
      ...at(1290, 800, smallBird({ faces: 'left', shadow: false }, red), { scale: 1.9 }),
      ...at(700, 1130, figure(winterBen, { view: 'turned', eyes: 'happy', mouth: 'open', arms: '10,14 120,20', shadow: false }), {
        scale: 3.8,
      }),
      ...at(0, 290, snowfall(2001, 835, 60, 0.95, 8)),
    ],
    ['So Ben makes a house for the bird.', 'Look what it has for a roof!'],
  ],
])
