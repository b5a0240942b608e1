import { color } from '../../palette'
import { smallBird } from '../../pieces/animals/birds'
import { cat } from '../../pieces/animals/cat'
import { dog } from '../../pieces/animals/dog'
import { bigDuck } from '../../pieces/animals/ducks'
import { fish } from '../../pieces/animals/fish'
import { rabbit } from '../../pieces/animals/rabbit'
import { sheep } from '../../pieces/animals/sheep'
import { tortoise } from '../../pieces/animals/tortoise'
import { whale } from '../../pieces/animals/whale'
import { boots, bubbleRing, sunHat } from '../../pieces/everyday'
import { figure } from '../../pieces/figures'
import { ben, grandmother, lin, mia, mother } from '../../pieces/figures/cast'
import { running } from '../../pieces/figures/poses'
import { silhouette } from '../../pieces/figures/silhouette'
import { winterBen } from '../../pieces/figures/winter'
import { cottage } from '../../pieces/landscape/cottage'
import { rings, splash } from '../../pieces/landscape/pond'
import { glow, heapedCloud, moon, rain, raySun } from '../../pieces/landscape/sky'
import { snowfall, snowyFir } from '../../pieces/landscape/snow'
import { greens, leafyTree } from '../../pieces/landscape/trees'
import { glints, puddle } from '../../pieces/landscape/water'
import { tukiAt } from '../../pieces/mascot/standing'
import { snowman } from '../../pieces/props/snowman'
import { openUmbrella } from '../../pieces/props/umbrella'
import { apple } from '../../pieces/things'
import { kite, tent } from '../../pieces/world'
import { at, box, type Drawing, dot, down, line, oval, path, scatter } from '../../shapes'
import { waving } from '../../tuki/poses'
import type { Told } from '../tell'
import { outside } from './grounds'

// Books of three pages, each with one surprise.

const white = { white: true }
const sunrise = at(1350, 720, raySun(150, 1300))
const tree = at(420, 850, leafyTree('round', greens.summer, 3), { scale: 2.3 })

const helloSun = (): readonly Told[] => [
  [
    [...outside('morning', sunrise), ...tukiAt(800, 1040, 2.1, { eyes: 'happy', mouth: 'open', left: waving, wag: 14 })],
    ['Good morning, sun!'],
  ],
  [
    [
      ...outside('morning', sunrise),
      ...tukiAt(700, 1040, 2.1, { look: [8, 4], mouth: 'open', right: waving, wag: 14 }),
      ...at(1320, 1060, dog({ does: 'sit', faces: 'left', mouth: 'open' }), { scale: 3.6 }),
    ],
    ['Good morning, dog!'],
  ],
  [
    [
      ...outside('morning', sunrise),
      ...tukiAt(700, 1040, 2.1, { eyes: 'happy', mouth: 'open', wag: 14 }),
      ...at(1260, 1050, figure(ben, { view: 'front', eyes: 'happy', mouth: 'open', arms: '128,34 12,-6' }), { scale: 3.1 }),
    ],
    ['“Good morning, Tuki!”\nsays Ben.'],
  ],
]

const apples = (points: string, size = 0.5): Drawing => scatter(points, apple, { scale: size })
const tenRedApples = (): readonly Told[] => [
  [
    [
      ...outside('day'),
      ...tree,
      ...at(1180, 1050, figure(mother, { view: 'turned', faces: 'left', eyes: 'happy', arms: '30,20 40,30' }), { scale: 2.3 }),
      ...apples('640,1040 700,1060 760,1040 820,1064 880,1044 670,1000 730,1006 790,1002 850,1004 760,966', 0.6),
    ],
    ['Here are ten red apples.'],
  ],
  [
    [
      ...outside('day'),
      ...at(1400, 1040, figure(mother, { view: 'side', legs: '22,4 -22,12', arms: '-22,16 24,20' }), { scale: 2.3 }),
      ...path('M1270 800L1370 800L1390 930L1250 930Z', '#F2C766'),
      ...line('M1290 800C1290 760 1350 760 1350 800', 8, '#DDA03A'),
      ...oval(1290, 922, 20, 9, '#7A5238'),
      ...apples('1240,1060 1100,1040 960,1066 820,1044 680,1062 540,1046', 0.55),
    ],
    ['Oh no! The bag has a hole.'],
  ],
  [
    [
      ...outside('day'),
      ...tree,
      ...[640, 900, 1160, 1420].flatMap((x, index) => [
        ...at(x, index % 2 ? 1000 : 1060, rabbit({ faces: index > 1 ? 'left' : 'right' }), { scale: 3 }),
        ...at(x + (index > 1 ? -100 : 100), index % 2 ? 1004 : 1064, apple, { scale: 0.7 }),
      ]),
    ],
    ['“Thank you!” say the rabbits.'],
  ],
]

const upUpUp = (): readonly Told[] => [
  [
    [
      ...outside('day'),
      ...line('M834 800C1000 780 1180 700 1290 580', 4, color.white),
      ...at(1320, 500, kite, { scale: 2 }),
      ...tukiAt(740, 1050, 2, { eyes: 'happy', mouth: 'open', right: { raise: 110, bend: 10, hand: 'hold' }, wag: 14 }),
    ],
    ['Up, kite, up!'],
  ],
  [
    [
      ...outside('night', at(1560, 330, moon(110))),
      ...line('M690 880C900 860 1180 740 1330 560', 4, color.white, 0.7),
      ...at(1360, 480, kite, { scale: 1.7, turn: 20 }),
      ...tukiAt(640, 1050, 1.5, { eyes: 'wide', mouth: 'oh', look: [8, -6], right: { raise: 110, bend: 10, hand: 'hold' } }),
    ],
    ['It wants to see the moon.'],
    white,
  ],
  [
    [
      ...outside('night', at(1300, 430, moon(190))),
      ...at(1300, 460, kite, { scale: 2 }),
      ...at(640, 1000, cottage({ panes: '#FFE9A8' }), { scale: 1.9 }),
      ...line('M820 760C980 740 1200 660 1270 640', 4, color.white, 0.7),
    ],
    ['Good night, kite!'],
    white,
  ],
]

const redBoots = at(0, 0, boots).map((item) =>
  'fill' in item && item.fill === color.sky
    ? { ...item, fill: color.red }
    : 'fill' in item && (item.fill === color.skyDeep || item.fill === color.skyDark)
      ? { ...item, fill: color.redDeep }
      : item,
)
const wetDrops = rain(2001, 1125, 80, color.white, 0.5, 4)
const bootedBen = { ...ben, shoes: [color.red, color.redDeep] as const }
const splashBook = (): readonly Told[] => [
  [
    [
      ...outside('rain'),
      ...at(760, 1050, figure(ben, { view: 'turned', eyes: 'happy', mouth: 'open', arms: '40,20 50,20' }), { scale: 3.1 }),
      ...at(1140, 1060, redBoots, { scale: 2.4 }),
    ],
    ['Ben has new red boots.'],
  ],
  [
    [
      ...outside('rain'),
      ...at(1240, 1010, puddle(780, '#8FB4D6', '#C9DCEC')),
      ...at(620, 1050, figure(bootedBen, { view: 'turned', eyes: 'wide', mouth: 'open', arms: '20,10 74,10' }), { scale: 3.1 }),
      ...at(1560, 1080, dog({ does: 'sit', faces: 'left' }), { scale: 2.7 }),
      ...wetDrops,
    ],
    ['What a big puddle!'],
  ],
  [
    [
      ...outside('rain'),
      ...at(960, 1010, puddle(860, '#8FB4D6', '#C9DCEC')),
      ...at(960, 1000, splash(700, 380, undefined, 4)),
      ...at(
        960,
        900,
        figure(bootedBen, {
          view: 'front',
          eyes: 'happy',
          mouth: 'open',
          arms: '120,20 120,20',
          legs: '20,30 20,30',
          shadow: false,
        }),
        { scale: 3 },
      ),
      ...at(1540, 1080, dog({ does: 'sit', faces: 'left', nod: 10 }), { scale: 2.7 }),
      ...scatter('1480,860 1560,820 1620,900 1500,960', oval(0, 0, 10, 15, '#D6EEF8')),
      ...wetDrops,
    ],
    ['Splash! The dog is wet, too.'],
  ],
]

const sea = (top: string, bottom: string): Drawing => [
  ...box(0, 0, 2001, 1125, 0, down(0, 1125, top, bottom)),
  ...path('M500 0L260 1125L760 1125L800 0Z', color.white, 0.07),
  ...path('M1200 0L1160 1125L1640 1125L1500 0Z', color.white, 0.07),
  ...line(
    'M300 1125C280 1020 330 960 296 880M360 1125C384 1040 350 1000 372 930M1660 1125C1636 1040 1690 980 1660 900',
    18,
    '#1D6F8C',
    0.6,
  ),
]
const littleFish = (): readonly Told[] => [
  [
    [
      ...sea('#7FDCE0', '#2F8FB0'),
      ...at(900, 640, fish({}), { scale: 2 }),
      ...scatter('1040,540 1080,470 1060,410', bubbleRing(20)),
    ],
    ['Where is the end of the sea?'],
  ],
  [
    [
      ...sea('#4FB0C4', '#123E6B'),
      ...at(1010, 740, whale(), { scale: 1.2 }),
      ...at(1600, 640, fish({ faces: 'left', eyes: 'wide', mouth: 'oh' }), { scale: 1.3 }),
    ],
    ['“I do not know,”\nsays the whale.'],
    white,
  ],
  [
    [
      ...sea('#7FDCE0', '#2F8FB0'),
      ...at(1080, 640, fish({ faces: 'left', eyes: 'happy' }, [color.red, color.redDeep]), { scale: 3 }),
      ...at(720, 700, fish({ eyes: 'happy' }), { scale: 1.8 }),
      ...at(860, 860, fish({ eyes: 'happy' }, [color.red, color.redDeep]), { scale: 1.2 }),
    ],
    ['“Here it is!” says Mum.\n“At home.”'],
  ],
]

const moonRabbit = (isAsleep: boolean, light: number): Drawing => [
  ...outside('night', [
    ...at(1160, 520, glow(620, '#FFF3C4', light)),
    ...at(1160, 560, moon(250)),
    ...at(1150, 590, rabbit({ isAsleep, shadow: false }, ['#FFFFFF', '#D5CBB0']), { scale: 2.6 }),
  ]),
  ...at(560, 1050, figure(lin, { view: 'back', arms: isAsleep ? '14,-8 140,20' : '14,-8 14,-8' }), { scale: 2.6 }),
]
const goodNightRabbit = (): readonly Told[] => [
  [
    [
      ...outside('night', at(1300, 450, moon(110))),
      ...at(640, 1050, figure(lin, { view: 'turned', eyes: 'wide', nod: -12, arms: '10,14 136,6' }), { scale: 2.9 }),
    ],
    ['Who is up there?'],
    white,
  ],
  [moonRabbit(false, 0.5), ['It is a rabbit,\nand the light is on.'], white],
  [moonRabbit(true, 0.1), ['Good night, rabbit!'], white],
]

const tentBook = (): readonly Told[] => [
  [
    [
      ...outside('night', at(1560, 330, moon(70))),
      ...at(960, 980, glow(460, '#FFC66B', 0.5)),
      ...at(960, 1040, tent(), { scale: 4.6 }),
      ...at(1330, 1060, figure(ben, { view: 'turned', faces: 'left', arms: '20,20 10,14' }), { scale: 2.4 }),
    ],
    ['Ben sleeps in the garden.'],
    white,
  ],
  [
    [
      ...box(0, 0, 2001, 1125, 0, down(0, 1125, '#F2A94F', '#FFCE7A')),
      ...path('M1000 -200L200 1125L0 1125L0 0Z', '#E0913A', 0.4),
      ...path('M1000 -200L1800 1125L2001 1125L2001 0Z', '#E0913A', 0.4),
      ...at(1330, 960, silhouette(tortoise({ faces: 'left' }), '#B8692A'), { scale: 5.6 }),
      ...at(600, 1180, figure(ben, { view: 'turned', eyes: 'wide', mouth: 'oh', arms: '60,90 50,90', shadow: false }), {
        scale: 4,
      }),
    ],
    ['Crunch! What is that?'],
  ],
  [
    [
      ...outside('night', at(1560, 330, moon(70))),
      ...at(1060, 1060, tortoise({ faces: 'left', eyes: 'happy' }), { scale: 3.2 }),
      ...scatter('800,1060 860,1074 760,1080', [
        ...dot(0, 0, 22, '#D9985A'),
        ...scatter('-8,-6 6,4 4,-10', dot(0, 0, 3, '#8A5632')),
      ]),
      ...at(580, 1060, figure(ben, { view: 'turned', eyes: 'happy', mouth: 'open', arms: '20,10 60,20' }), { scale: 2.9 }),
    ],
    ['It is only a hungry tortoise.'],
    white,
  ],
]

const bring = (thing: Drawing): Drawing => [
  ...outside('day'),
  ...tree,
  ...at(1130, 1040, dog({ does: 'run', faces: 'left' }), { scale: 3.6 }),
  ...thing,
  ...at(620, 1050, figure(mia, { eyes: 'happy', mouth: 'open', arms: '50,20 60,20' }), { scale: 2.9 }),
]
const bringItBack = (): readonly Told[] => [
  [bring(line('M850 780L1000 800', 18, color.woodDeep)), ['The dog brings a stick.']],
  [bring(at(920, 860, boots.slice(-5), { scale: 1.3, turn: 12 })), ['The dog brings a boot.']],
  [
    [
      ...bring(at(930, 830, sunHat.slice(1), { scale: 1.9, turn: -8 })),
      ...at(1620, 1010, figure(grandmother, { ...running, faces: 'left' }), { scale: 1.7 }),
    ],
    ['The dog brings a hat.\nWhose hat?'],
  ],
]

const house = (x: number, size = 1.6): Drawing => at(x, 930, cottage({ door: color.red, smoke: false }), { scale: size })
const myHouse = (): readonly Told[] => [
  [
    [
      ...outside('day'),
      ...[430, 810, 1190, 1570].flatMap((x) => house(x, 1.28)),
      ...tukiAt(1000, 1100, 1.2, { look: [-8, -4], mouth: 'wavy', right: { raise: 150, bend: 60 } }),
    ],
    ['Four red doors!\nWhere do I live?'],
  ],
  [
    [
      ...outside('day'),
      ...house(1150, 2.6),
      ...at(1360, 940, sheep({ faces: 'left' }), { scale: 2.5 }),
      ...tukiAt(700, 1060, 1.8, { eyes: 'wide', mouth: 'oh', look: [8, 0] }),
    ],
    ['“Not here!” says the sheep.'],
  ],
  [
    [
      ...outside('day'),
      ...at(1150, 930, cottage({ door: color.red }), { scale: 2.6 }),
      ...line('M1000 700C940 660 980 600 900 570M960 760C880 740 900 670 820 660', 12, color.white, 0.8),
      ...tukiAt(700, 1060, 1.8, { eyes: 'happy', mouth: 'open', look: [8, -4], right: waving, wag: 16 }),
    ],
    ['Yum, soup! I live here.'],
  ],
]

const cloudSheep = (): readonly Told[] => [
  [
    [
      ...outside('day'),
      ...at(1180, 880, heapedCloud(), { scale: 1.7 }),
      ...at(640, 1060, figure(lin, { arms: '10,14 74,10' }), { scale: 2.9 }),
    ],
    ['Look! A cloud is on the hill.'],
  ],
  [
    [
      ...outside('day'),
      ...at(1180, 1040, sheep({ faces: 'left', eyes: 'happy' }), { scale: 4 }),
      ...at(580, 1060, figure(lin, { eyes: 'wide', mouth: 'oh', arms: '20,10 30,10' }), { scale: 2.9 }),
    ],
    ['“Baa!” says the cloud.'],
  ],
  [
    [
      ...outside('day', [
        ...at(700, 560, heapedCloud(), { scale: 1.4 }),
        ...at(1130, 640, sheep({ eyes: 'happy', shadow: false }), { scale: 1.8 }),
        ...at(1130, 660, heapedCloud(), { scale: 1.2 }),
      ]),
      ...at(640, 1060, figure(lin, { nod: -12, eyes: 'wide', arms: '10,14 136,6' }), { scale: 2.9 }),
    ],
    ['And who is that up there?'],
  ],
]

const firs: Drawing = [...at(430, 900, snowyFir(), { scale: 1.7 }), ...at(1640, 880, snowyFir(), { scale: 1.4 })]
const hatFor = (hat: Drawing): Drawing => [
  ...outside('snow'),
  ...firs,
  ...at(1160, 1050, snowman({ hat: [] }), { scale: 2 }),
  ...hat,
  ...at(700, 1060, figure(winterBen, { eyes: 'open', arms: '10,14 120,10' }), { scale: 2.6 }),
  ...at(0, 290, snowfall(2001, 835, 60, 0.9, 3)),
]
const snowmanHat = (): readonly Told[] => [
  [hatFor(at(1160, 600, sunHat.slice(1), { scale: 0.6 })), ['This hat is too small.']],
  [hatFor(at(1160, 720, sunHat.slice(1), { scale: 3.2 })), ['This hat is too big.']],
  [
    hatFor([
      ...at(1160, 626, sunHat.slice(1), { scale: 1.4 }),
      ...at(1170, 534, smallBird({ faces: 'left', shadow: false }, [color.red, color.redDeep]), { scale: 2 }),
    ]),
    ['This hat has a bird.\nIt is just right!'],
  ],
]

const ant = (paint = '#8A3B2E'): Drawing => [
  ...line('M-14 -12L-24 2M0 -12L0 2M12 -12L22 2M24 -30C26 -44 32 -48 38 -48M18 -30C16 -44 20 -50 24 -52', 4, paint),
  ...oval(-20, -18, 17, 13, paint),
  ...oval(2, -18, 11, 9, paint),
  ...dot(22, -24, 14, paint),
  ...dot(27, -27, 4.6, color.white),
  ...dot(28, -27, 2.4, color.dark),
]
const pond: Drawing = [
  ...box(0, 0, 2001, 1125, 0, down(0, 620, '#6CCBF5', '#DDF6FB')),
  ...box(0, 600, 2001, 525, 0, down(600, 1125, '#7FDCE0', '#2FA6BE')),
  ...at(0, 640, glints(2001, 460, 60, color.white, 0.5, 4)),
]
export const leafShip = (x: number, y: number, size: number): Drawing => [
  ...at(x, y, rings(420 * size, 0.2)),
  ...at(
    x,
    y,
    [
      ...line('M10 -20L10 -190', 8, color.woodDeep),
      ...path('M16 -186C90 -150 100 -90 96 -50L16 -50Z', color.white),
      ...path('M-170 -30C-100 30 100 40 190 -40C110 -10 -90 -8 -170 -30Z', '#3FA56F'),
      ...path('M-170 -30C-90 -8 110 -10 190 -40C100 -66 -90 -62 -170 -30Z', '#6BCB8B'),
      ...at(-70, -32, ant(), { scale: 1.5 }),
    ],
    { scale: size },
  ),
]
const leafBoat = (): readonly Told[] => [
  [[...pond, ...leafShip(960, 860, 1.6)], ['“I am the captain!”\nsays the ant.']],
  [
    [
      ...pond,
      ...line('M300 470C560 410 700 520 880 460M420 560C620 520 760 590 940 560', 9, color.white, 0.7),
      ...leafShip(1180, 900, 1.3),
    ],
    ['Blow, wind, blow!'],
  ],
  [
    [
      ...pond,
      ...at(1280, 900, rings(700, 0.16)),
      ...at(1260, 900, bigDuck({ feet: 'swim', faces: 'left', eyes: 'wide', look: [-4, 4] }), { scale: 3.2 }),
      ...leafShip(680, 980, 0.9),
    ],
    ['“Land!” says the ant. Oh no!'],
  ],
]

export const yellowUmbrella = openUmbrella.map((item) =>
  'fill' in item && typeof item.fill === 'string'
    ? {
        ...item,
        fill:
          { [color.red]: color.sun, [color.redDeep]: color.honeyDeep, [color.redLight]: color.sunLight }[item.fill] ?? item.fill,
      }
    : item,
)
const inRain = (who: Drawing, x: number, y: number): Drawing => [
  ...outside('rain'),
  ...at(1380, 1060, puddle(520, '#8FB4D6', '#C9DCEC')),
  ...who,
  ...at(x, y, yellowUmbrella, { scale: 1.5, turn: 4 }),
  ...wetDrops,
]
const whoseUmbrella = (): readonly Told[] => [
  [
    inRain(at(620, 1060, figure(mia, { eyes: 'wide', mouth: 'oh', arms: '20,10 74,10' }), { scale: 2.8 }), 1200, 1030),
    ['Who is under the umbrella?'],
  ],
  [
    inRain(
      [
        ...at(620, 1060, figure(mia, { view: 'turned', legs: '8,96 78,80', arms: '40,40 52,30', nod: 14 }), { scale: 2.8 }),
        ...[1080, 1140, 1250, 1310].flatMap((x) => [
          ...box(x - 14, 900, 28, 140, 12, color.woodLight),
          ...oval(x + 6, 1040, 24, 14, color.cream),
        ]),
      ],
      1200,
      930,
    ),
    ['It has four feet!'],
  ],
  [
    inRain(
      [
        ...at(1160, 1060, dog({ does: 'sit', faces: 'left', mouth: 'open' }), { scale: 3.4 }),
        ...at(860, 1070, cat({ does: 'sit', mouth: 'open' }), { scale: 2.8 }),
        ...line('M1010 700L1010 1060', 14, color.woodDeep),
      ],
      1010,
      700,
    ),
    ['It is a dog,\nand there is room for a cat.'],
  ],
]

export const outdoors: Record<string, () => readonly Told[]> = {
  'Hello, Sun': helloSun,
  'Ten Red Apples': tenRedApples,
  'Up, Up, Up': upUpUp,
  'Splash!': splashBook,
  'Little Fish, Big Sea': littleFish,
  'Good Night, Moon Rabbit': goodNightRabbit,
  'A Tent in the Garden': tentBook,
  'Bring It Back, Dog!': bringItBack,
  'Is This My House?': myHouse,
  'The Cloud Who Was a Sheep': cloudSheep,
  'A Hat for the Snowman': snowmanHat,
  'The Leaf Boat': leafBoat,
  'Whose Umbrella?': whoseUmbrella,
}
