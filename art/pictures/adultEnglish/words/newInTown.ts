import { color } from '../../../palette'
import { duck } from '../../../pieces/animals/birds'
import { cat } from '../../../pieces/animals/cat'
import { yellow } from '../../../pieces/animals/ducks'
import { bowl } from '../../../pieces/everyday'
import { between, each } from '../../../pieces/landscape/chance'
import { raySun } from '../../../pieces/landscape/sky'
import { foliage, greens, leafyBush, leafyTree } from '../../../pieces/landscape/trees'
import { firTree, hill, leaf } from '../../../pieces/nature'
import { lighthouse } from '../../../pieces/places'
import { tableLamp } from '../../../pieces/props/tableLamp'
import { openBox } from '../../../pieces/things'
import { boat, bus, cake, house, suitcase } from '../../../pieces/world'
import { at, blob, box, type Drawing, dot, line, oval, path, toPoints, within } from '../../../shapes'
import type { Picture } from '../../../svg'
import { skyline } from '../city'
import { person, table, who, word } from './stage'

const roofs = (seed: number, fill: string, top: number, lit = '') => at(0, 0, skyline(seed, fill, top, 420, lit), { scale: 0.42 })

/** The cake is the excuse to have a look at them. */
const neighbour = word('green', [
  ...at(34, 118, leafyTree('round', greens.far, 4), { scale: 0.7 }),
  ...at(286, 116, house(color.cream, '#E08468', '#C26A50'), { scale: 0.9 }),
  ...person(98, who.rita, { faces: 'right', eyes: 'happy', mouth: 'open', arms: '74,20 70,24' }, 0.78, 240),
  ...person(222, who.vera, { faces: 'left', mouth: 'open', arms: '50,50 30,60' }, 0.78, 240),
  ...at(160, 108, cake, { scale: 0.5 }),
  ...each(12).flatMap((index) =>
    path(
      `M${6 + index * 27} 180L${6 + index * 27} 128L${17 + index * 27} 118L${28 + index * 27} 128L${28 + index * 27} 180Z`,
      index % 2 ? '#F7FAFF' : color.white,
    ),
  ),
  ...line('M0 150L312 150', 5, '#DDE3EC'),
])
const moveIn = word('warm', [
  ...box(0, 0, 312, 176, 0, '#FFF3DF'),
  ...box(206, 22, 80, 160, 4, '#C98B5A'),
  ...box(214, 30, 64, 152, 2, '#CFE0F8'),
  ...box(0, 162, 312, 16, 0, '#E0B48A'),
  ...person(150, who.tao, { view: 'side', faces: 'left', legs: '16,4 -14,10', arms: '64,30 64,30', lean: -6 }, 0.62, 166),
  ...at(122, 116, openBox, { scale: 0.72 }),
  ...at(120, 78, openBox, { scale: 0.6 }),
  ...at(122, 50, tableLamp, { scale: 0.11 }),
  ...at(52, 164, openBox, { scale: 0.7 }),
  ...at(54, 128, cat({ does: 'sit', shadow: false }), { scale: 0.5 }),
])
/** It comes round the corner before she does. */
const borrow = word('day', [
  ...box(0, 0, 312, 176, 0, '#EAF0FF'),
  ...roofs(4, '#C6D4FF', 150),
  ...box(0, 160, 312, 20, 0, '#96ACFB'),
  ...person(
    156,
    who.mia,
    { view: 'side', faces: 'right', legs: '20,4 -18,12', arms: '104,40 60,20', mouth: 'open', head: 'turned' },
    0.6,
    164,
  ),
  ...at(
    156,
    78,
    [
      ...line('M-140 -6L140 -6M-140 10L140 10', 5, '#C98B5A'),
      ...each(11).flatMap((index) => line(`M${-125 + index * 25} -6L${-125 + index * 25} 10`, 4, '#E5B487')),
    ],
    { turn: -5 },
  ),
  ...person(262, who.liu, { faces: 'left', eyes: 'wide', mouth: 'oh', lean: -14, arms: '60,70 40,60' }, 0.6, 164),
])
const dropBy = word('warm', [
  ...box(0, 0, 312, 176, 0, '#F7E4CF'),
  ...box(94, 16, 124, 170, 6, '#C26A50'),
  ...box(102, 24, 108, 160, 3, '#CFE0F8'),
  ...at(128, 160, leafyTree('round', greens.far, 2), { scale: 0.6 }),
  ...path('M210 24L256 10L256 186L210 186Z', '#E08468'),
  ...dot(246, 104, 4.4, '#F2B84B'),
  ...person(158, who.joy, { view: 'front', eyes: 'happy', mouth: 'open', arms: '20,-80 128,30' }, 0.76, 250),
  ...at(132, 130, [
    ...path('M-10 0L10 0L4 34L-4 34Z', color.white),
    ...['#F58FB0', '#F2B84B', '#E08468', '#F58FB0', '#F2B84B'].flatMap((fill, index) => [
      ...at(-14 + index * 7, -2, leaf('#5D9F6A'), { scale: 0.3, turn: -30 + index * 15 }),
      ...dot(-16 + index * 8, -12 - (index % 2) * 7, 6.4, fill),
      ...dot(-16 + index * 8, -12 - (index % 2) * 7, 2.2, '#FFF3D6'),
    ]),
  ]),
])

const clockTower: Drawing = [
  ...path('M-30 0L-30 -124L30 -124L30 0Z', '#E8C9A8'),
  ...path('M10 0L10 -124L30 -124L30 0Z', '#CFA882'),
  ...path('M-36 -122L0 -168L36 -122Z', '#E08468'),
  ...path('M0 -168L36 -122L8 -122Z', '#C26A50'),
  ...dot(0, -96, 19, color.white),
  ...line('M0 -96L0 -108M0 -96L9 -92', 3.4, color.ink),
  ...[-58, -26].flatMap((y) => box(-7, y, 14, 20, 7, '#8E6B58')),
]
/** "There must be a tower somewhere." */
const landmark = word('day', [
  ...roofs(6, '#C6D4FF', 220),
  ...at(208, 180, clockTower, { scale: 1.02 }),
  ...person(122, who.kevin, { view: 'turned', faces: 'left', eyes: 'wide', mouth: 'calm', arms: '54,60 44,70' }),
  ...at(
    74,
    112,
    [
      ...path('M-40 -22L-14 -30L12 -22L40 -30L40 20L12 28L-14 20L-40 28Z', color.white),
      ...path('M-14 -30L12 -22L12 28L-14 20Z', '#E3E7F0'),
      ...line('M-32 6C-20 -14 0 18 14 -4C20 -14 28 -8 32 -14', 3, '#E08468'),
      ...dot(32, -14, 4.4, '#E04A3A'),
    ],
    { turn: 4 },
  ),
])
const car = (fill: string, deep: string): Drawing => [
  ...box(-13, -7.5, 26, 15, 5, fill),
  ...box(-5, -6, 12, 12, 3, deep),
  ...box(4, -5, 4, 10, 1.6, '#DCE9F7'),
]
const roundabout = word('green', [
  ...box(0, 0, 312, 176, 0, '#A9D6B4'),
  ...line('M156 88L340 70M156 88L-20 110M156 88L146 -20M156 88L170 200', 46, '#8C97AB'),
  ...dot(156, 88, 70, '#8C97AB'),
  ...line('M156 88L340 70M156 88L-20 110M156 88L146 -20M156 88L170 200', 1.8, color.white, 0.8),
  ...dot(156, 88, 68, '#8C97AB'),
  ...dot(156, 88, 37, '#E8EEF5'),
  ...dot(156, 88, 33, '#8CC79A'),
  ...foliage(
    [
      [150, 82, 14],
      [166, 92, 11],
    ],
    greens.summer,
    3,
  ),
  ...line('M170 138C196 132 208 108 206 86M200 96L206 84L214 95', 5, color.white),
  ...at(120, 50, car('#E9604A', '#C8442F'), { turn: 138 }),
  ...at(110, 112, car('#F2B84B', '#D99A2B'), { turn: 60 }),
  ...at(262, 66, car(color.accent, color.accentDeep), { turn: -6 }),
])
const getOff = word('day', [
  ...roofs(9, '#C6D4FF', 200),
  ...box(0, 156, 312, 24, 0, '#96ACFB'),
  ...box(-40, 24, 226, 124, 16, '#F2B84B'),
  ...box(-40, 112, 226, 10, 0, '#D99A2B'),
  ...[-30, 30].flatMap((x) => box(x, 42, 50, 46, 8, '#CFE6F7')),
  ...box(100, 40, 62, 108, 8, '#4B5B7C'),
  ...box(104, 44, 24, 100, 5, '#CFE6F7'),
  ...dot(40, 150, 18, '#2E3A55'),
  ...dot(40, 150, 8, '#C3CCDD'),
  ...person(
    188,
    who.ling,
    {
      view: 'side',
      head: 'turned',
      faces: 'right',
      legs: '40,30 -6,6',
      arms: '-30,20 34,30',
      eyes: 'happy',
      mouth: 'open',
      jump: 6,
    },
    0.6,
    166,
  ),
  ...at(262, 164, [
    ...line('M0 0L0 -104', 5, '#8C97AB'),
    ...box(-17, -122, 34, 30, 7, color.accent),
    ...at(0, -98, bus(color.white, '#DDE3EC'), { scale: 0.19 }),
  ]),
])
/** The dotted line knows nothing of the pond. */
const shortcut = word('green', [
  ...box(0, 0, 312, 176, 0, '#BFE3C6'),
  ...line('M34 150C30 60 60 40 120 34C190 28 262 30 276 64C282 84 280 92 278 104', 17, '#F4E7CF'),
  ...blob(toPoints('96,98 130,76 176,80 206,100 196,132 150,144 108,130'), '#EAF6FF'),
  ...blob(toPoints('102,100 132,82 174,86 200,102 190,128 150,138 112,126'), '#7CC6EE'),
  ...each(13).flatMap((index) => dot(46 + index * 18.4, 150 - index * 3.4, 3.6, '#E04A3A')),
  ...at(142, 112, duck({ swims: true }), { scale: 0.44 }),
  ...at(176, 120, duck({ swims: true, faces: 'left' }, yellow), { scale: 0.28 }),
  ...at(34, 160, [...path('M0 0C-16 -20 -14 -36 0 -36C14 -36 16 -20 0 0Z', color.accent), ...dot(0, -22, 5.4, color.white)]),
  ...at(278, 112, house(color.white, '#E08468', '#C26A50'), { scale: 0.52 }),
  ...[
    [70, 76],
    [228, 66],
    [252, 152],
    [206, 164],
  ].flatMap(([x, y], index) => at(x!, y!, leafyBush(greens.summer, index + 2), { scale: 0.42 })),
])

const town = (rows: number): Drawing =>
  each(rows).flatMap((step) => {
    const row = rows - 1 - step
    return each(5 - row).flatMap((index) => {
      const [wall, roof, deep] = (
        [
          ['#FBF1E2', '#E08468', '#C26A50'],
          ['#F7E0CF', '#C98B5A', '#A86C40'],
          [color.white, '#D9774F', '#B95D3A'],
        ] as const
      )[(index + row) % 3]!
      return at(150 + row * 20 + index * 36 + between(index + row * 5, -5, 5), 150 - row * 27, house(wall, roof, deep), {
        scale: 0.46,
      })
    })
  })
/** It looks smaller than it did. */
const hometown = word('warm', [
  ...at(262, 44, raySun(15, 70)),
  ...hill('0,128 90,120 200,70 312,96', 180, '#B9D9B0'),
  ...town(3),
  ...hill('0,140 120,150 312,156', 180, '#8DC39A'),
  ...line('M104 180C118 164 134 156 158 152', 9, '#F4E7CF'),
  ...person(92, who.jing, { view: 'back', arms: '10,0 96,40' }, 0.62, 206),
  ...at(52, 176, suitcase('#E08468', '#C26A50'), { scale: 0.46 }),
])
const harbour = word('day', [
  ...at(262, 104, lighthouse.slice(2), { scale: 0.44 }),
  ...hill('206,110 250,96 312,100', 130, '#8DB79A'),
  ...box(0, 106, 312, 74, 0, '#7FAEDF'),
  ...each(5).flatMap((index) => {
    const fill = ['#E08468', '#F2B84B', color.white, '#8FA6F5', '#E59AB4'][index]!
    return [
      ...box(10 + index * 36, 66 - (index % 2) * 8, 33, 44 + (index % 2) * 8, 2, fill),
      ...path(
        `M${8 + index * 36} ${67 - (index % 2) * 8}L${26.5 + index * 36} ${48 - (index % 2) * 8}L${45 + index * 36} ${67 - (index % 2) * 8}Z`,
        '#8E5F4C',
      ),
      ...[0, 1].flatMap((side) => box(16 + index * 36 + side * 13, 74 - (index % 2) * 8, 7, 11, 1.5, '#EAF3FB')),
    ]
  }),
  ...box(0, 106, 198, 9, 0, '#C9B29C'),
  ...at(116, 148, boat, { scale: 0.72 }),
  ...at(206, 152, boat, { scale: 0.56 }),
  ...line('M20 134L70 134M150 164L216 164M236 130L290 130M60 166L96 166', 3, color.white, 0.7),
])
const skylineWord = word('evening', [
  ...dot(206, 118, 38, '#FFE1B0', 0.5),
  ...dot(206, 118, 26, '#FFEBC8'),
  ...roofs(4, '#7A7FBE', 190, '#FFE1B0'),
  ...line('M86 128L86 46M86 50L150 50M86 50L66 58M86 38L140 50M86 38L86 46M136 50L136 76', 3.4, '#3B4788'),
  ...box(129, 76, 14, 10, 2, '#F2B84B'),
  ...roofs(11, '#4E5AA2', 280, '#FFE1B0'),
])
const growUp = word('rose', [
  ...box(0, 164, 312, 16, 0, '#D9A58E'),
  ...box(120, 0, 18, 166, 0, color.white),
  ...box(134, 0, 4, 166, 0, '#DDE3EC'),
  ...[146, 128, 112, 98, 86, 74].flatMap((y, index) => line(`M122 ${y}L132 ${y}`, 2.4, ['#E08468', color.accent][index % 2]!)),
  ...person(
    92,
    { ...who.tao, age: 'child', below: 'shorts', hair: 'short' },
    { view: 'front', eyes: 'happy', mouth: 'open', arms: '14,-8 14,-8' },
    0.56,
    166,
  ),
  ...person(186, who.tao, { view: 'front', eyes: 'happy', arms: '130,60 14,-8', mouth: 'smile' }, 0.6, 166),
  ...box(240, 62, 46, 58, 3, color.white),
  ...box(245, 67, 36, 48, 2, '#CFE0F8'),
  ...at(263, 112, firTree('#7FC49A', '#5DA37C'), { scale: 0.42 }),
])

/** It came as a cutting, in March. */
const growOn = word('green', [
  ...box(34, 150, 250, 30, 10, '#A7BAD6'),
  ...box(54, 70, 210, 92, 26, '#8FA6C8'),
  ...person(150, who.zhou, { view: 'front', nod: 4, eyes: 'happy', mouth: 'smile', arms: '26,-70 26,-70' }, 0.8, 250),
  ...at(150, 166, [
    ...path('M0 4L-32 -4L-32 -28L0 -20Z', '#E08468'),
    ...path('M0 4L32 -4L32 -28L0 -20Z', '#C26A50'),
    ...path('M0 -20L-28 -27L0 -23L28 -27Z', color.white),
  ]),
  ...line('M268 130C262 90 240 50 196 44C160 38 130 26 104 44C92 54 90 70 96 88M232 66C214 84 196 92 184 110', 5, '#4E8A5F'),
  ...[
    [262, 98, 60],
    [250, 76, -60],
    [230, 58, 20],
    [206, 46, 150],
    [186, 42, -10],
    [160, 36, 160],
    [138, 32, 10],
    [114, 38, -40],
    [98, 52, -110],
    [94, 74, 70],
    [98, 90, 170],
    [216, 82, 110],
    [200, 94, -20],
    [186, 110, 170],
  ].flatMap(([x, y, turn]) => at(x!, y!, leaf('#5FAE78'), { turn: turn!, scale: 0.58 })),
  ...path('M246 128L292 128L286 172L252 172Z', '#E9805E'),
  ...path('M276 128L292 128L286 172L274 172Z', '#C8644A'),
])
const getUsedTo = word('night', [
  ...box(30, 20, 60, 60, 5, '#6F7FC4'),
  ...box(35, 25, 50, 50, 2, '#1C2759'),
  ...within(box(35, 25, 50, 50, 2, ''), [
    ...box(25, 52, 66, 14, 3, '#F2B84B'),
    ...[30, 44, 58, 72].flatMap((x) => box(x, 55, 9, 7, 1.5, '#FFF3D6')),
  ]),
  ...line('M96 40L106 34M98 54L110 54M96 68L106 74', 3, '#F2B84B'),
  ...box(82, 138, 220, 44, 10, '#8E7BC0'),
  ...box(96, 112, 84, 36, 14, color.white),
  ...at(
    140,
    116,
    at(0, 0, person(0, who.mia, { view: 'front', eyes: 'closed', mouth: 'smile', arms: '10,0 10,0' }, 0.84, 184), { turn: -74 }),
  ),
  ...path('M166 120C210 100 270 108 312 116L312 180L160 180C158 160 158 136 166 120Z', '#A9BAFF'),
  ...path('M166 120C176 114 186 112 196 110C186 134 186 158 190 180L160 180C158 160 158 136 166 120Z', color.white),
])
/** Before breakfast, with the window open. */
const putUpWith = word('rose', [
  ...box(156, 0, 8, 176, 0, '#D9A58E'),
  ...person(92, who.vera, { view: 'front', eyes: 'closed', mouth: 'calm', arms: '66,150 66,150' }),
  ...person(250, who.liu, { faces: 'left', eyes: 'closed', arms: '60,60 56,64' }, 0.8, 246),
  ...at(
    208,
    92,
    [
      ...line('M34 -2L-4 -2', 6, '#F2B84B'),
      ...path('M0 -6L-26 -22L-26 18L0 2Z', '#F2B84B'),
      ...path('M-26 -22C-32 -22 -32 18 -26 18C-21 18 -21 -22 -26 -22Z', '#D99A2B'),
      ...line('M10 -4L10 14C10 20 26 20 26 14L26 -4', 4.4, '#D99A2B'),
    ],
    { turn: 6 },
  ),
  ...line('M168 74L150 66M166 94L146 94M168 112L150 120', 4, '#E08468'),
])
const keenOn = word('green', [
  ...each(2).flatMap((row) => [
    ...box(0, 92 + row * 62, 312, 7, 0, '#C98B5A'),
    ...[26, 66, 108, 210, 250, 290].flatMap((x, index) => {
      const high = 20 + ((index * 13 + row * 9) % 22)
      const y = 92 + row * 62
      return [
        ...box(x - 9, y - 14 - high, 18, high + 6, 9, ['#5FAE78', '#7CC08E', '#4E9468'][(index + row) % 3]!),
        ...line(`M${x} ${y - 10 - high}L${x} ${y - 18}`, 1.6, '#CDE9D3'),
        ...(index % 2 ? dot(x, y - 14 - high, 4.6, '#F58FB0') : []),
        ...path(
          `M${x - 12} ${y - 16}L${x + 12} ${y - 16}L${x + 8} ${y}L${x - 8} ${y}Z`,
          ['#E9805E', '#8FA6F5', '#F2B84B'][(index + row) % 3]!,
        ),
      ]
    }),
  ]),
  ...person(158, who.hugo, { view: 'front', eyes: 'happy', mouth: 'open', arms: '30,-80 40,-100' }, 0.86, 262),
  ...at(152, 168, [
    ...box(-13, -46, 26, 40, 13, '#6DBB84'),
    ...line('M-5 -40L-5 -12M5 -40L5 -12', 1.6, '#CDE9D3'),
    ...dot(0, -47, 6, '#F2B84B'),
    ...path('M-17 -12L17 -12L12 14L-12 14Z', '#E9805E'),
  ]),
  ...at(188, 118, [...box(-7, -3, 14, 6, 3, '#F4C9A0'), ...box(-2.4, -3, 4.8, 6, 0, color.white)], { turn: 24 }),
])
/** The windows are open for a reason. */
const acquiredTaste = word('warm', [
  ...person(226, who.kevin, { faces: 'left', eyes: 'closed', mouth: 'calm', arms: '44,112 20,40', lean: -8 }, 0.84, 250),
  ...table(146, '#E0B48A'),
  ...oval(124, 146, 66, 8, '#C98B5A'),
  ...oval(122, 143, 64, 7, '#E5B487'),
  ...path('M70 140L70 104L168 92L178 140Z', '#FFF1C9'),
  ...path('M70 104L118 80L168 92Z', '#FFE19A'),
  ...path('M168 92L178 140L170 140L160 94Z', '#EBC980'),
  ...[
    [88, 116, 6],
    [108, 128, 4.6],
    [126, 112, 7],
    [148, 124, 5.4],
    [94, 132, 3.6],
    [152, 106, 4],
  ].flatMap(([x, y, r]) => [...dot(x!, y!, r!, '#7C9BC8'), ...dot(x! - 1, y! - 1, r! * 0.6, '#A5BFE0')]),
  ...line('M96 72C88 62 102 56 94 44M122 66C114 56 128 50 120 38M148 74C140 64 154 58 146 46', 4, '#8DB56A', 0.8),
])

/** The steam knows the way. */
const homesick = word('evening', [
  ...person(146, who.jing, { view: 'front', eyes: 'closed', mouth: 'smile', arms: '34,-80 34,-80' }, 0.78, 244),
  ...table(150, '#46549E', '#6F7FC4'),
  ...at(146, 156, bowl(['#E9604A', '#C8442F'], '#F6D9A0'), { scale: 0.72 }),
  ...line('M120 124C128 118 132 128 140 122C148 116 154 128 162 122C168 118 172 124 176 122', 3, '#FFF1C9'),
  ...line('M112 122L92 98M120 120L102 94', 3.4, '#C98B5A'),
  ...line('M188 116C204 112 194 98 212 92', 5, color.white, 0.5),
  ...at(224, 82, [
    ...path('M-30 -18L0 -44L30 -18L22 -18L22 8L-22 8L-22 -18Z', color.white, 0.55),
    ...box(-6, -10, 12, 18, 2, '#FFD27A', 0.9),
  ]),
])

export const newInTown: Record<string, Picture> = {
  neighbour,
  move_in: moveIn,
  borrow,
  drop_by: dropBy,
  landmark,
  roundabout,
  get_off: getOff,
  shortcut,
  hometown,
  harbour,
  skyline: skylineWord,
  grow_up: growUp,
  grow_on: growOn,
  get_used_to: getUsedTo,
  put_up_with: putUpWith,
  keen_on: keenOn,
  acquired_taste: acquiredTaste,
  homesick,
}
