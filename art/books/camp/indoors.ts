import { color } from '../../palette'
import { cat } from '../../pieces/animals/cat'
import { dog } from '../../pieces/animals/dog'
import { bed, sunHat, teddy } from '../../pieces/everyday'
import { figure, type Person } from '../../pieces/figures'
import { ben, father, grandmother, lin, mia } from '../../pieces/figures/cast'
import { running } from '../../pieces/figures/poses'
import { glow } from '../../pieces/landscape/sky'
import { tukiAt } from '../../pieces/mascot/standing'
import { football } from '../../pieces/props/football'
import { steam } from '../../pieces/props/teaThings'
import { openBox, pencil, star } from '../../pieces/things'
import { cake, clock, cup, gift, suitcase } from '../../pieces/world'
import { at, box, type Drawing, dot, line, path } from '../../shapes'
import type { Told } from '../tell'
import { inside } from './grounds'

// Books of three pages, each with one surprise.

const white = { white: true }
const table = (x: number, width: number): Drawing => [
  ...box(x - width / 2 + 30, 850, 34, 210, 8, color.woodDeep),
  ...box(x + width / 2 - 64, 850, 34, 210, 8, color.woodDeep),
  ...box(x - width / 2, 820, width, 40, 12, color.wood),
  ...box(x - width / 2, 820, width, 16, 8, color.woodLight),
]

const looking = (nod: number) => at(600, 1060, figure(lin, { arms: '20,10 60,20', nod, mouth: 'oh' }), { scale: 3 })
const whereIsMyCat = (): readonly Told[] => [
  [[...inside(), ...looking(12), ...at(1120, 1070, openBox, { scale: 4 })], ['Is my cat in the box? No.']],
  [[...inside(), ...at(1220, 1060, bed(), { scale: 2.6 }), ...looking(8)], ['Is my cat on the bed? No.']],
  [
    [
      ...inside(),
      ...at(600, 1060, figure(lin, { arms: '20,20 120,20', eyes: 'happy', mouth: 'open' }), { scale: 3 }),
      ...at(1180, 1060, cat({ does: 'sit', faces: 'left' }), { scale: 3.8 }),
      ...at(1110, 800, sunHat.slice(1), { scale: 1.9, turn: -6 }),
    ],
    ['“Miaow!” says my hat.'],
  ],
]

const grandmaComes = (): readonly Told[] => [
  [
    [
      ...inside(),
      ...at(700, 1040, figure(mia, running), { scale: 2.7 }),
      ...at(1260, 1040, figure(ben, { ...running, faces: 'left' }), { scale: 2.7 }),
      ...at(980, 1090, teddy(), { scale: 1.4 }),
      ...at(460, 1080, football, { scale: 1 }),
      ...at(1500, 1080, openBox, { scale: 1.8 }),
    ],
    ['Clean up! Grandma is coming!'],
  ],
  [
    [
      ...inside(),
      ...at(1160, 1060, figure(grandmother, { faces: 'left', eyes: 'happy', mouth: 'open', arms: '-10,10 120,20' }), {
        scale: 2.4,
      }),
      ...at(1450, 1070, suitcase(color.red, color.redDeep), { scale: 4 }),
      ...at(620, 1060, figure(mia, { eyes: 'wide', mouth: 'open', arms: '10,14 74,20' }), { scale: 2.7 }),
    ],
    ['What a big bag she has!'],
  ],
  [
    [
      ...inside(),
      ...table(1040, 660),
      ...at(1040, 822, cake, { scale: 2.6 }),
      ...at(600, 1060, figure(mia, { eyes: 'happy', mouth: 'open', arms: '50,20 120,10' }), { scale: 2.7 }),
      ...at(1480, 1060, figure(grandmother, { faces: 'left', eyes: 'happy', arms: '40,20 50,20' }), { scale: 2.3 }),
    ],
    ['It is a cake for everybody!'],
  ],
]

const sam: Person = { skin: 'light', hair: 'short', hairColor: 'chestnut', top: [color.leaf, color.leafDeep], below: 'shorts' }
const school: Drawing = [
  ...inside(false, ['#D9F0E4', '#F1FBF5']),
  ...box(560, 330, 700, 330, 16, color.wood),
  ...box(580, 350, 660, 290, 8, '#3F8F75'),
  ...line(
    'M660 560L760 440L860 560M690 530L830 530M960 440L960 560M960 440C1040 440 1040 500 960 500C1050 500 1050 560 960 560',
    9,
    color.white,
    0.9,
  ),
]
const myFirstDay = (): readonly Told[] => [
  [
    [...school, ...at(900, 1070, figure(ben, { view: 'front', mouth: 'calm', arms: '14,-8 14,-8' }), { scale: 3.1 })],
    ['Ben is new at school.'],
  ],
  [
    [
      ...school,
      ...at(700, 1070, figure(ben, { eyes: 'wide', arms: '10,14 20,20' }), { scale: 3.1 }),
      ...at(1180, 1070, figure(sam, { faces: 'left', mouth: 'open', arms: '20,14 60,90' }), { scale: 3.1 }),
    ],
    ['“I am new, too,” says Sam.'],
  ],
  [
    [
      ...school,
      ...at(760, 1050, figure(ben, { ...running, eyes: 'happy' }), { scale: 3 }),
      ...at(1200, 1050, figure(sam, { ...running, eyes: 'happy' }), { scale: 3 }),
      ...at(1510, 1070, football, { scale: 1.2 }),
    ],
    ['Now they are friends.'],
  ],
]

const cupBook = (): readonly Told[] => [
  [
    [
      ...inside(),
      ...table(1120, 700),
      ...at(1060, 822, cup(), { scale: 2.6 }),
      ...at(1060, 600, steam(), { scale: 2 }),
      ...tukiAt(600, 1060, 2, { eyes: 'wide', mouth: 'oh', look: [8, -2] }),
    ],
    ['The milk is hot!'],
  ],
  [
    [
      ...inside(),
      ...table(1120, 700),
      ...at(1120, 822, cup(), { scale: 2.6 }),
      ...tukiAt(640, 1060, 2, { eyes: 'asleep', mouth: 'oh', look: [12, 0], lean: 6 }),
      ...line('M850 770C900 750 930 770 980 750M850 810C900 800 930 812 990 800', 9, color.white, 0.9),
    ],
    ['Blow, Tuki, blow!'],
  ],
  [
    [
      ...inside(),
      ...table(1120, 700),
      ...at(1160, 822, cup(), { scale: 2.4, turn: 84 }),
      ...path('M960 824C1000 800 1140 806 1180 824L1140 836L1130 930C1126 950 1110 950 1106 930L1100 838Z', color.white),
      ...at(1120, 1090, cat({ does: 'sit', faces: 'left', mouth: 'open' }), { scale: 2.3 }),
      ...tukiAt(600, 1060, 2, { eyes: 'wide', mouth: 'wavy', look: [8, 4] }),
    ],
    ['Oh! Now it is milk\nfor the cat.'],
  ],
]

const paper = (x: number, y: number, turn = 0): Drawing =>
  at(x, y, [...box(-100, -80, 200, 160, 8, color.white), ...at(0, -2, star(color.sun, 0), { scale: 1.3 })], { turn })
const starForBen = (): readonly Told[] => [
  [
    [
      ...inside(),
      ...table(1120, 760),
      ...paper(1080, 730, -4),
      ...at(1240, 790, pencil(), { turn: 40, scale: 1.4 }),
      ...at(640, 1060, figure(ben, { eyes: 'happy', arms: '50,30 74,20', lean: 8 }), { scale: 3 }),
    ],
    ['Ben draws a star.'],
  ],
  [
    [
      ...inside(),
      ...paper(1000, 560, 3),
      ...at(760, 1060, figure(ben, { view: 'turned', nod: -14, lean: 4, legs: '-4 4', arms: '-14,10 136,6' }), { scale: 3.1 }),
    ],
    ['He puts it on the wall.'],
  ],
  [
    [
      ...inside(true),
      ...at(1000, 480, glow(420, '#FFE58A', 0.8)),
      ...at(1000, 480, star(color.sun, 0.4), { scale: 2 }),
      ...at(
        860,
        1070,
        bed(at(0, -78, figure(ben, { view: 'front', eyes: 'closed', shadow: false }), { turn: -84, scale: 0.86 })),
        { scale: 2.9 },
      ),
    ],
    ['Look! At night, it shines.'],
    white,
  ],
]

export const alarm = (isAwake: boolean): Drawing => [
  ...line('M-24 38L-34 52M24 38L34 52', 8, color.redDeep),
  ...[-26, 26].flatMap((x) => dot(x, -42, 15, color.honey)),
  ...clock(color.red).slice(0, 2),
  ...(isAwake
    ? [...[-13, 13].flatMap((x) => dot(x, -6, 5, color.dark)), ...dot(0, 12, 8, color.mouth)]
    : [...line('M-20 -6C-16 -1 -10 -1 -6 -6M6 -6C10 -1 16 -1 20 -6', 3, color.dark), ...line('M-5 12L5 12', 3, color.dark)]),
]
const sleeper = (eyes: 'closed' | 'wide') =>
  at(
    1180,
    1070,
    bed(
      at(0, -78, figure(mia, { view: 'front', eyes, mouth: eyes === 'wide' ? 'oh' : 'smile', shadow: false }), {
        turn: -84,
        scale: 0.86,
      }),
    ),
    { scale: 2.6 },
  )
const tickTock = (): readonly Told[] => [
  [
    [...inside(), ...table(540, 340), ...at(540, 700, alarm(false), { scale: 2.2 }), ...sleeper('closed')],
    ['The clock is asleep.'],
  ],
  [
    [
      ...inside(),
      ...table(900, 500),
      ...at(900, 690, alarm(false), { scale: 2.4 }),
      ...at(1320, 1080, dog({ does: 'sit', faces: 'left', mouth: 'open', nod: -20 }), { scale: 3.4 }),
      ...line('M1130 760L1080 750M1130 800L1076 806M1140 720L1100 696', 9, color.white, 0.9),
    ],
    ['“Wake up!” says the dog.'],
  ],
  [
    [
      ...inside(),
      ...table(540, 340),
      ...at(540, 690, alarm(true), { scale: 2.2, turn: 8 }),
      ...line('M400 640L350 610M390 700L330 700M680 640L730 610M690 700L750 700', 10, color.red),
      ...sleeper('wide'),
    ],
    ['Ring, ring!\nNow we are all late.'],
  ],
]

const present = (turn: number, scale = 4): Drawing => at(1120, 1060, gift(), { turn, scale })
const giftThatMoved = (): readonly Told[] => [
  [
    [
      ...inside(),
      ...present(8),
      ...line('M900 900L860 880M890 980L840 990M1350 880L1390 860M1360 970L1410 976', 10, color.honeyDeep),
      ...at(600, 1060, figure(mia, { eyes: 'wide', mouth: 'oh', arms: '40,60 50,60' }), { scale: 3 }),
    ],
    ['Look! The present moves.'],
  ],
  [
    [
      ...inside(),
      ...present(-6),
      ...at(620, 1060, figure(mia, { eyes: 'happy', arms: '70,10 80,10', lean: 10 }), { scale: 3 }),
      ...at(1520, 1060, figure(father, { faces: 'left', eyes: 'wide', arms: '20,10 120,20' }), { scale: 2.2 }),
    ],
    ['“Do not shake it!” says Dad.'],
  ],
  [
    [
      ...inside(),
      ...at(1120, 900, cat({ does: 'sit', faces: 'left', mouth: 'open', shadow: false }), { scale: 3 }),
      ...at(1120, 1060, gift().slice(0, 1), { scale: 4 }),
      ...box(1092, 868, 56, 192, 0, color.sun),
      ...at(620, 1060, figure(mia, { eyes: 'happy', mouth: 'open', arms: '20,20 130,10' }), { scale: 3 }),
    ],
    ['Hello, little cat!'],
  ],
]

export const indoors: Record<string, () => readonly Told[]> = {
  'Where Is My Cat?': whereIsMyCat,
  'Grandma Is Coming': grandmaComes,
  'My First Day': myFirstDay,
  'The Cup Is Hot': cupBook,
  'A Star for Ben': starForBen,
  'Tick, Tock, Late!': tickTock,
  'The Gift That Moved': giftThatMoved,
}
