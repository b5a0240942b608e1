import { color } from '../../../palette'
import { chair } from '../../../pieces/everyday'
import { outlines } from '../../../pieces/figures/head'
import { each } from '../../../pieces/landscape/chance'
import { heapedCloud, raySun } from '../../../pieces/landscape/sky'
import { greens, leafyTree } from '../../../pieces/landscape/trees'
import { firTree, hill } from '../../../pieces/nature'
import { lighthouse } from '../../../pieces/places'
import { teacup, teapot } from '../../../pieces/props/teaThings'
import { openUmbrella } from '../../../pieces/props/umbrella'
import { pencil, talk } from '../../../pieces/things'
import { suitcase } from '../../../pieces/world'
import { at, box, type Drawing, dot, line, oval, path, within } from '../../../shapes'
import type { Picture } from '../../../svg'
import { person, table, who, word } from './stage'

const week = (x: number, y: number, w: number, rows: number, fill = '#E08468'): Drawing => {
  const step = w / 5
  return [
    ...box(x - 8, y - 22, w + 16, rows * step * 0.8 + 34, 8, color.white),
    ...path(
      `M${x - 8} ${y - 4}L${x - 8} ${y - 14}C${x - 8} ${y - 19} ${x - 5} ${y - 22} ${x} ${y - 22}L${x + w} ${y - 22}C${x + w + 5} ${y - 22} ${x + w + 8} ${y - 19} ${x + w + 8} ${y - 14}L${x + w + 8} ${y - 4}Z`,
      fill,
    ),
    ...each(rows).flatMap((row) =>
      each(5).flatMap((column) => box(x + 2 + column * step, y + 4 + row * step * 0.8, step - 4, step * 0.8 - 4, 3, '#E3E9FA')),
    ),
  ]
}
/** Ink would be a promise. */
const pencilIn = word('day', [
  ...week(104, 52, 130, 4),
  ...box(158, 77, 22, 17, 3, '#FFF0C4'),
  ...line('M161 90C165 80 167 92 170 84C172 80 175 90 178 82', 2.4, '#6B7390'),
  ...person(74, who.joy, { faces: 'right', arms: '70,34 20,40', mouth: 'smile' }),
  ...at(164, 92, at(0, -50, pencil('#F2B84B', '#D99A2B'), {}), { turn: -128, scale: 0.72 }),
])
const clash = word('rose', [
  ...week(90, 44, 132, 5, color.accent),
  ...at(140, 92, box(-26, -15, 52, 30, 5, '#F2B84B'), { turn: -9 }),
  ...at(140, 92, line('M-16 -4L10 -4M-16 5L2 5', 3, '#B97A14'), { turn: -9 }),
  ...at(174, 100, box(-26, -15, 52, 30, 5, '#E9604A'), { turn: 8 }),
  ...at(174, 100, line('M-14 -4L14 -4M-14 5L6 5', 3, '#A83423'), { turn: 8 }),
  ...line('M156 70L153 58M168 72L174 60M146 74L138 64M180 80L190 72', 4, '#F2B84B'),
])
/** The toast comes along. */
const runLate = word('day', [
  ...box(0, 152, 312, 28, 0, '#96ACFB'),
  ...at(266, 62, [
    ...dot(0, 0, 34, color.accent),
    ...dot(0, 0, 27, color.white),
    ...line('M0 0L0 -18M0 0L-12 -8', 5, color.ink),
    ...dot(0, 0, 3.6, '#E08468'),
  ]),
  ...line('M40 96L84 96M26 116L74 116M50 134L88 134', 4, color.white, 0.9),
  ...person(
    156,
    who.kevin,
    { view: 'side', head: 'turned', lean: 16, jump: 8, legs: '-42,62 58,62', arms: '52,70 -58,66', eyes: 'wide', mouth: 'calm' },
    0.62,
    160,
  ),
  ...at(
    193,
    46,
    [
      ...path('M-9 8C-13 -8 -9 -12 0 -12C9 -12 13 -8 9 8Z', '#B9793E'),
      ...path('M-7 6C-10 -7 -7 -9 0 -9C7 -9 10 -7 7 6Z', '#F9DFB0'),
    ],
    { turn: 10 },
  ),
  ...path('M152 66C140 62 130 70 116 64L114 74C130 80 142 72 154 76Z', color.accentDeep),
])
const getBackTo = word('warm', [
  ...person(116, who.jing, { faces: 'right', mouth: 'smile', arms: '60,92 34,60' }),
  ...table(148, '#E0B48A'),
  ...at(
    222,
    92,
    [
      ...box(-40, -26, 80, 54, 6, color.white),
      ...path('M-40 -21C-40 -24 -38 -26 -35 -26L35 -26C38 -26 40 -24 40 -21L0 8Z', '#E3E7F0'),
      ...line('M-38 -24L0 8L38 -24', 2.4, '#B9C4D9'),
    ],
    { turn: -6 },
  ),
  ...line('M262 128C258 148 196 152 186 132', 5.4, color.accent),
  ...path('M177 138L184 122L196 134Z', color.accent),
])
/** Small, but he has a date to save. */
const speakUp = word('day', [
  ...person(52, who.nancy, { faces: 'right', arms: '40,50 30,50' }, 0.74, 242),
  ...person(262, who.hugo, { faces: 'left', arms: '40,50 30,50' }, 0.74, 242),
  ...person(156, who.tao, { view: 'front', mouth: 'open', arms: '20,-50 162,6' }, 0.82, 258),
  ...table(146),
  ...at(222, 30, talk(48, 32, '#F2B84B', color.white)),
  ...[100, 206].flatMap((x) => path(`M${x - 22} 150L${x + 14} 146L${x + 24} 156L${x - 14} 160Z`, '#DCE4FF')),
])
const catchUp = word('warm', [
  ...box(98, 16, 116, 78, 8, color.white),
  ...box(104, 22, 104, 66, 5, '#CFE0F8'),
  ...at(180, 88, leafyTree('round', greens.autumn, 3), { scale: 0.4 }),
  ...person(82, who.ling, { faces: 'right', eyes: 'happy', mouth: 'open', arms: '54,70 30,50' }),
  ...person(232, who.rita, { faces: 'left', mouth: 'open', arms: '50,60 30,90' }),
  ...table(146, '#C98B5A', '#F1D9BC'),
  ...at(156, 148, teapot(['#8FA6F5', '#6F8BF0']), { scale: 0.44 }),
  ...[116, 200].flatMap((x) => at(x, 150, teacup([color.white, '#DDE3EC']), { scale: 0.5 })),
])
const dayOff = word('green', [
  ...at(56, 158, leafyTree('round', greens.summer, 2), { scale: 1.06 }),
  ...at(268, 158, leafyTree('round', greens.summer, 5), { scale: 1.06 }),
  ...hill('0,152 160,146 312,154', 180, '#9DD1A6'),
  ...line('M60 74L92 102M264 74L224 102', 3, '#C98B5A'),
  ...at(
    158,
    118,
    at(
      0,
      0,
      person(0, who.mia, { view: 'side', eyes: 'closed', mouth: 'smile', arms: '20,30 10,10', legs: '4,4 -2,4' }, 0.5, 64),
      { turn: -84 },
    ),
  ),
  ...path('M88 98C112 146 204 146 228 98C214 122 102 122 88 98Z', '#E08468'),
  ...path('M158 134C190 132 214 120 228 98C216 116 190 124 158 124Z', '#C26A50'),
  ...at(140, 92, [...path('M-16 6L0 -8L16 6L0 0Z', color.accent), ...path('M-16 6L0 0L0 -8Z', color.accentDeep)]),
])
/** Not a cloud since Tuesday. */
const justInCase = word('warm', [
  ...at(64, 66, raySun(20, 84)),
  ...hill('0,150 160,142 312,152', 180, '#F0DDB8'),
  ...line('M188 50L188 128', 4, '#6B5148'),
  ...person(
    160,
    { ...who.zhou, below: 'coat', top: ['#FFC93C', '#E8A520'], shoes: ['#E08468', '#C26A50'] },
    { view: 'front', mouth: 'smile', arms: '20,-10 40,60' },
    0.5,
    168,
  ),
  ...at(176, 52, openUmbrella, { scale: 0.27 }),
  ...at(246, 164, suitcase('#8FA6F5', '#6F8BF0'), { scale: 0.5 }),
])

/** Each is sure that it is somebody else's. */
const takeTurns = word('warm', [
  ...each(12).flatMap((column) => each(2).flatMap((row) => box(4 + column * 26, 36 + row * 26, 23, 23, 3, color.white, 0.6))),
  ...person(
    260,
    { ...who.tao, top: [color.white, '#DDE3EC'] },
    { view: 'front', arms: '50,70 50,70', eyes: 'wide', mouth: 'oh' },
    0.78,
    250,
  ),
  ...person(154, who.hugo, { faces: 'right', arms: '20,20 82,8', mouth: 'smile' }, 0.78, 250),
  ...person(46, who.joy, { faces: 'right', arms: '20,20 82,8', mouth: 'open' }, 0.78, 250),
  ...table(150, '#8FA6F5'),
  ...at(196, 152, [
    ...box(-30, -28, 60, 28, 8, '#E08468'),
    ...box(12, -28, 18, 28, 8, '#C26A50'),
    ...box(-36, -32, 72, 8, 4, '#F0A58E'),
    ...line('M-30 -18L-41 -18M30 -18L41 -18', 5, '#C26A50'),
  ]),
])
const washUp = word('day', [
  ...each(9).flatMap((index) => [
    ...oval(214 + (index % 3) * 3 - 3, 142 - index * 9, 34 - (index % 2) * 6, 6.4, index % 2 ? '#A9BAFF' : '#DDE3EC'),
    ...oval(213 + (index % 3) * 3 - 3, 140.4 - index * 9, 31 - (index % 2) * 6, 5, color.white),
  ]),
  ...at(216, 60, [...path('M-16 0C-18 -16 18 -16 16 0Z', '#E08468'), ...dot(0, -13, 3, '#C26A50')]),
  ...person(104, who.liu, { faces: 'right', arms: '46,30 40,40', eyes: 'open', mouth: 'calm' }),
  ...table(146, '#8FA6F5', '#DDE3EC'),
  ...path('M96 146L176 146L168 172L104 172Z', '#C3CCDD'),
  ...[
    [112, 140, 13],
    [130, 134, 16],
    [150, 138, 14],
    [166, 142, 9],
    [140, 124, 8],
  ].flatMap(([x, y, r]) => [...dot(x!, y!, r!, '#DCEAF7'), ...dot(x! - r! * 0.15, y! - r! * 0.15, r! * 0.8, color.white)]),
  ...[
    [176, 112, 5],
    [124, 104, 4],
    [160, 100, 3],
  ].flatMap(([x, y, r]) => dot(x!, y!, r!, color.white, 0.85)),
])
const groceries = word('green', [
  ...table(150, '#5D9F8C'),
  ...at(
    136,
    92,
    [
      ...path('M-11 20L-13 -48C-13 -58 13 -58 13 -48L11 20Z', '#E0A055'),
      ...line('M-6 -40L6 -34M-7 -24L6 -18M-7 -8L6 -2', 3, '#F7DDAF'),
    ],
    { turn: -14 },
  ),
  ...at(
    180,
    92,
    [
      ...path('M-6 20L-6 -24L6 -24L6 20Z', '#F3F8EE'),
      ...path('M-6 -20C-22 -40 -20 -62 -8 -64C-6 -52 -2 -44 0 -30C4 -46 10 -60 22 -60C24 -44 16 -30 6 -20Z', '#5FAE78'),
    ],
    { turn: 12 },
  ),
  ...dot(158, 84, 15, '#E9553F'),
  ...line('M158 70L161 64', 3, '#4E8A3A'),
  ...path('M108 84L206 84L200 152L114 152Z', '#E5B487'),
  ...path('M178 84L206 84L200 152L180 152Z', '#C98B5A'),
  ...path('M108 84L117 92L126 84L135 92L144 84L153 92L162 84L171 92L180 84L189 92L198 84L206 88L205 98L109 98Z', '#E5B487'),
  ...at(72, 150, [
    ...box(-14, -52, 28, 52, 4, color.white),
    ...path('M-14 -50L-8 -64L8 -64L14 -50Z', '#DDE3EC'),
    ...box(-14, -34, 28, 16, 0, color.accentLight),
  ]),
  ...at(246, 150, [...dot(-12, -12, 12, '#F2B84B'), ...dot(10, -12, 12, '#F2A83B'), ...dot(0, -30, 12, '#F7C565')]),
])
const cabin = word('evening', [
  ...hill('0,110 90,80 190,104 312,76', 180, '#55639F'),
  ...[
    [30, 146, 0.9],
    [66, 152, 0.7],
    [262, 148, 1],
    [296, 154, 0.8],
    [232, 142, 0.6],
  ].flatMap(([x, y, scale]) => at(x!, y!, firTree('#4E7C8A', '#3B6474'), { scale: scale! })),
  ...hill('0,142 160,136 312,146', 180, '#4C5E8E'),
  ...at(150, 146, [
    ...box(22, -98, 13, 30, 2, '#8E6B58'),
    ...dot(32, -108, 6, color.white, 0.5),
    ...dot(40, -122, 9, color.white, 0.35),
    ...path('M-52 0L-52 -50L52 -50L52 0Z', '#B97A50'),
    ...each(5).flatMap((row) => line(`M-52 ${-6 - row * 10}L52 ${-6 - row * 10}`, 2, '#93593A')),
    ...path('M-66 -46L0 -92L66 -46Z', '#6B4B4A'),
    ...path('M0 -92L66 -46L40 -46Z', '#563A3E'),
    ...box(-36, -36, 24, 20, 2, '#FFE39A'),
    ...line('M-24 -36L-24 -16M-36 -26L-12 -26', 2, '#93593A'),
    ...box(10, -34, 22, 34, 2, '#FFD27A'),
  ]),
  ...path('M160 146L184 146L206 180L150 180Z', '#FFE39A', 0.35),
])

const lamp = (fill: string, deep: string): Drawing => [
  ...path('M-14 -70L14 -70L26 -40L-26 -40Z', fill),
  ...path('M4 -70L14 -70L26 -40L10 -40Z', deep),
  ...line('M0 -40L0 -8', 5, '#8E6B58'),
  ...oval(0, -4, 16, 5, '#8E6B58'),
]
const awning: Drawing = each(12).flatMap((index) =>
  path(
    `M${index * 26} 0L${index * 26 + 26} 0L${index * 26 + 26} 22C${index * 26 + 26} 33 ${index * 26} 33 ${index * 26} 22Z`,
    index % 2 ? color.white : '#E08468',
  ),
)
const gold: Drawing = [
  ...dot(0, 1, 11, '#C98A1C'),
  ...dot(0, 0, 10, color.honey),
  ...dot(0, 0, 7, color.sun),
  ...box(-1.6, -4, 3.2, 8, 1.6, '#DB9310'),
]
/** They both know it will be two. */
const haggle = word('rose', [
  ...awning,
  ...person(88, who.vera, { faces: 'right', arms: '60,80 20,30', mouth: 'open' }, 0.8, 248),
  ...person(228, { ...who.nancy, top: ['#5D9F8C', '#468272'] }, { faces: 'left', arms: '56,86 20,40', mouth: 'smile' }, 0.8, 248),
  ...table(148, '#C98B5A', '#E5B487'),
  ...at(158, 150, lamp('#F2B84B', '#D99A2B'), { scale: 1.1 }),
  ...at(126, 46, [...dot(0, 0, 14, color.white), ...gold]),
  ...[188, 202, 195].flatMap((x, index) => at(x, 48 - (index > 1 ? 12 : 0), [...dot(0, 0, 13, color.white), ...gold])),
])
const tag = (fill: string, deep: string): Drawing => [
  ...path('M-34 0L-16 -20L44 -20C48 -20 50 -18 50 -14L50 14C50 18 48 20 44 20L-16 20Z', fill),
  ...path('M-16 20L44 20C48 20 50 18 50 14L50 8L-27 8Z', deep),
  ...dot(-16, 0, 5, color.white),
]
const discount = word('green', [
  ...line('M60 44C90 30 110 66 124 76', 3, '#8C97AB'),
  ...at(
    168,
    88,
    [
      ...tag('#E9604A', '#C8442F'),
      ...dot(6, -8, 5.4, color.white),
      ...dot(6, -8, 2, '#E9604A'),
      ...dot(30, 8, 5.4, color.white),
      ...dot(30, 8, 2, '#E9604A'),
      ...line('M28 -12L8 12', 4, color.white),
    ],
    { scale: 1.5, turn: 10 },
  ),
  ...at(48, 168, lamp('#8FA6F5', '#6F8BF0'), { scale: 1.2 }),
  ...at(276, 168, lamp('#F2B84B', '#D99A2B'), { scale: 1.2 }),
])
/** Two for the price of one. */
const bargain = word('warm', [
  ...box(0, 150, 312, 30, 0, '#E0B48A'),
  ...at(112, 160, chair, { scale: 0.82 }),
  ...at(184, 160, chair, { scale: 0.82 }),
  ...line('M78 92C110 104 170 104 214 96', 5, color.accent),
  ...at(148, 100, [
    ...path('M0 0C-10 -16 -28 -14 -26 -2C-24 8 -10 6 0 0Z', color.accent),
    ...path('M0 0C10 -16 28 -14 26 -2C24 8 10 6 0 0Z', color.accentDeep),
    ...dot(0, 0, 5, color.accentDeep),
  ]),
  ...at(262, 140, gold, { scale: 1.8 }),
])
const receipt = word('day', [
  ...table(150),
  ...box(96, 92, 122, 60, 9, '#6F83AE'),
  ...box(186, 92, 32, 60, 9, '#55689A'),
  ...path('M110 92L124 70L196 70L206 92Z', '#8394B8'),
  ...each(3).flatMap((row) =>
    each(4).flatMap((column) => box(108 + column * 18, 102 + row * 14, 13, 9, 3, column === 3 ? '#F2B84B' : '#DCE4FF')),
  ),
  ...path('M134 74L134 34C134 14 186 16 186 36L186 74Z', color.white),
  ...path('M134 34C134 14 186 16 186 36C180 26 142 24 134 34Z', '#DDE3EC'),
  ...[42, 52, 62].flatMap((y, index) => [
    ...line(`M141 ${y}L${160 - index * 3} ${y}`, 3, '#B9C4D9'),
    ...line(`M172 ${y}L179 ${y}`, 3, color.accent),
  ]),
])

const gull: Drawing = [
  ...path('M-8 -4C-26 -34 -56 -36 -74 -26C-56 -24 -38 -8 -20 8Z', '#DDE3EC'),
  ...path('M-30 8C-20 -10 16 -12 26 0C22 14 -14 20 -30 8Z', color.white),
  ...path('M-30 8C-44 2 -52 6 -56 12C-46 16 -38 16 -28 12Z', '#DDE3EC'),
  ...dot(28, -8, 12, color.white),
  ...path('M38 -11L54 -6L39 -2Z', '#F2A83B'),
  ...dot(32, -11, 2.2, color.dark),
  ...path('M0 -2C-6 -38 14 -60 36 -62C34 -40 26 -14 14 4Z', '#EEF2FB'),
  ...path('M24 -58C28 -62 32 -62 36 -62C35 -52 33 -44 30 -36Z', '#6B7390'),
]
const sandwich: Drawing = [
  ...path('M-16 8L0 -14L17 8Z', '#F7DDB0'),
  ...path('M-16 8L17 8L15 13L-14 13Z', '#5FAE78'),
  ...path('M-14 13L15 13L14 18L-13 18Z', '#E5A860'),
]
/** It was cheese. */
const seagull = word('day', [
  ...box(0, 112, 312, 30, 0, '#7FAEDF'),
  ...line('M20 122L70 122M220 118L280 118M120 132L170 132', 3, color.white, 0.7),
  ...hill('0,138 160,132 312,140', 180, '#F0DDB8'),
  ...person(
    92,
    { ...who.kevin, top: ['#E08468', '#C26A50'] },
    { faces: 'right', eyes: 'wide', mouth: 'open', arms: '110,20 100,10' },
    0.76,
    250,
  ),
  ...at(198, 72, gull),
  ...at(262, 74, sandwich, { turn: 16 }),
])
const souvenir = word('rose', [
  ...box(30, 142, 252, 10, 4, '#C98B5A'),
  ...at(156, 142, [
    ...path('M-34 0L-28 -18L28 -18L34 0Z', '#8E6B58'),
    ...dot(0, -48, 37, '#DCEFFB'),
    ...within(dot(0, -48, 35, ''), [
      ...hill('-40,-30 0,-36 40,-28', 0, color.white),
      ...at(2, -30, lighthouse.slice(2), { scale: 0.24 }),
      ...each(12).flatMap((index) => dot(-28 + ((index * 23) % 58), -78 + ((index * 17) % 44), 1.8, color.white)),
    ]),
    ...path('M-26 -58C-24 -68 -18 -74 -10 -76C-16 -68 -20 -62 -20 -54C-21 -51 -27 -53 -26 -58Z', color.white, 0.9),
  ]),
  ...at(72, 142, [
    ...path('M-24 0C-32 -26 -12 -40 0 -40C12 -40 32 -26 24 0Z', '#F7C9A8'),
    ...line('M0 -36L0 -4M-10 -34L-14 -4M10 -34L14 -4', 2.4, '#E0A07C'),
  ]),
  ...at(240, 142, [
    ...path('M-16 0L-13 -40L13 -40L16 0Z', color.white),
    ...line('M15 -30C28 -32 28 -10 15 -12', 5, '#DDE3EC'),
    ...path('M-9 -14C-6 -24 0 -24 2 -16C5 -22 10 -22 10 -12Z', color.accent),
  ]),
])
/** She had kept her glasses on. */
const sunburn = word('warm', [
  ...at(44, 96, raySun(17, 60)),
  ...person(
    156,
    { ...who.joy, top: ['#4F9BC4', '#3A7FA5'], sleeves: 'short' },
    { view: 'front', mouth: 'calm', arms: '14,-8 14,-8' },
    1.06,
    318,
  ),
  ...within(at(156, 86.7, path(outlines.front, ''), { scale: 1.1 }), box(120, 75, 72, 44, 0, '#E8402A', 0.42)),
  ...[145, 167].flatMap((x) => [
    ...oval(x, 88.6, 9.4, 8, '#FBE0C8'),
    ...oval(x, 88.4, 3.4, 4.6, color.dark),
    ...dot(x + 1, 86.6, 1.3, color.white),
  ]),
  ...line('M153 86L159 86', 3, '#FBE0C8'),
])
const ferry = word('day', [
  ...at(70, 70, heapedCloud(), { scale: 0.34 }),
  ...hill('0,104 60,86 120,102', 130, '#AFC6E8'),
  ...box(0, 104, 312, 76, 0, '#7FAEDF'),
  ...at(172, 116, [
    ...box(6, -72, 17, 24, 3, '#E08468'),
    ...box(6, -66, 17, 6, 0, color.white),
    ...box(-34, -50, 86, 18, 4, color.white),
    ...box(-52, -33, 116, 20, 4, '#EEF2FB'),
    ...each(6).flatMap((index) => [
      ...box(-44 + index * 18, -28, 10, 9, 2, '#6F9CD8'),
      ...(index < 4 ? box(-26 + index * 18, -46, 10, 8, 2, '#6F9CD8') : []),
    ]),
    ...path('M-72 -14L84 -14C80 4 70 12 58 12L-50 12C-62 12 -70 2 -72 -14Z', color.accent),
    ...path('M-71 -8L83 -8L84 -14L-72 -14Z', color.white),
    ...dot(30, -82, 7, color.white, 0.8),
    ...dot(44, -94, 10, color.white, 0.6),
  ]),
  ...line('M64 130L108 130M200 136L262 136M120 142L170 142', 3, color.white, 0.8),
  ...box(-4, 150, 130, 30, 3, '#C98B5A'),
  ...each(5).flatMap((index) => line(`M${20 + index * 26} 152L${20 + index * 26} 178`, 2, '#A86C40')),
  ...person(84, who.ling, { view: 'back', arms: '20,0 150,10' }, 0.44, 156),
  ...at(52, 156, suitcase('#F2B84B', '#D99A2B'), { scale: 0.38 }),
])

export const freeTime: Record<string, Picture> = {
  pencil_in: pencilIn,
  clash,
  run_late: runLate,
  get_back_to: getBackTo,
  speak_up: speakUp,
  catch_up: catchUp,
  day_off: dayOff,
  just_in_case: justInCase,
  take_turns: takeTurns,
  wash_up: washUp,
  groceries,
  cabin,
  haggle,
  discount,
  bargain,
  receipt,
  seagull,
  souvenir,
  sunburn,
  ferry,
}
