import { color } from '../../../palette'
import { cat } from '../../../pieces/animals/cat'
import { figure } from '../../../pieces/figures'
import { seated } from '../../../pieces/figures/poses'
import { each } from '../../../pieces/landscape/chance'
import { moon, stars } from '../../../pieces/landscape/sky'
import { firTree, hill } from '../../../pieces/nature'
import { steam, teacup } from '../../../pieces/props/teaThings'
import { bus, suitcase } from '../../../pieces/world'
import { at, box, type Drawing, dot, line, oval, path } from '../../../shapes'
import type { Picture } from '../../../svg'
import { skyline } from '../city'
import { person, phone, who, word } from './stage'

// A unit test puts everything into one evening that nearly goes wrong.

const glass = (fill: string): Drawing => [
  ...path('M-6 -18L6 -18L4 0L-4 0Z', '#EAF3FB', 0.9),
  ...path('M-5.4 -11L5.4 -11L4 0L-4 0Z', fill),
]
/** Somebody has to begin, and it will have to be her. */
const party = word('evening', [
  ...line('M-6 34C60 58 110 56 156 36C204 58 262 56 318 32', 2.4, '#3B4788'),
  ...each(13).flatMap((index) => {
    const x = 8 + index * 24.6
    const y = 46 + Math.sin(((x % 156) / 156) * Math.PI) * 7 - 6
    return [...dot(x, y + 4, 8, '#FFF0C0', 0.3), ...dot(x, y + 4, 4, '#FFF0C0')]
  }),
  ...person(34, who.kevin, { faces: 'right', eyes: 'happy', mouth: 'open', arms: '20,90 10,10' }, 0.64, 224),
  ...person(84, who.ling, { faces: 'left', eyes: 'happy', mouth: 'open', arms: '10,10 20,80' }, 0.64, 224),
  ...person(232, who.liu, { faces: 'right', eyes: 'happy', mouth: 'open', arms: '20,90 10,10' }, 0.64, 224),
  ...person(282, who.rita, { faces: 'left', eyes: 'happy', mouth: 'open', arms: '10,10 20,80' }, 0.64, 224),
  ...person(158, who.vera, { view: 'front', eyes: 'open', mouth: 'calm', arms: '20,-90 14,-8' }, 0.84, 262),
  ...at(150, 144, glass('#F2B84B'), { scale: 1.3 }),
])
/** The third call. The cat has found the only warm place. */
const coldHeater = word('rain', [
  ...box(204, 70, 92, 82, 8, '#EEF2FB'),
  ...each(5).flatMap((index) => [
    ...box(209 + index * 17, 64, 14, 92, 7, color.white),
    ...box(218 + index * 17, 68, 5, 84, 2.5, '#D3DCEB'),
  ]),
  ...[214, 248, 282].flatMap((x, index) => path(`M${x - 5} 154L${x + 5} 154L${x} ${170 - (index % 2) * 5}Z`, '#BFE3F7')),
  ...person(126, who.zhou, { view: 'front', mouth: 'calm', arms: '14,-8 64,150' }, 0.86, 260),
  ...path('M84 118C92 96 120 100 126 112C132 100 160 96 168 118L178 180L74 180Z', '#E08468'),
  ...each(4).flatMap((index) => line(`M${90 + index * 24} 112L${84 + index * 27} 180`, 3, '#F0A58E')),
  ...line('M78 140L174 140M76 160L176 160', 3, '#F0A58E'),
  ...path('M100 62C98 34 154 34 152 62Z', color.accent),
  ...box(96, 56, 60, 11, 5, color.accentLight),
  ...dot(126, 36, 8, color.accentLight),
  ...at(161, 84, phone, { scale: 1.4, turn: 10 }),
  ...at(122, 168, cat({ does: 'sit', mouth: 'open', shadow: false }), { scale: 0.62 }),
])
/** It was the wrong bus, but the right bench. */
const firstWeek = word('day', [
  ...at(0, 0, skyline(9, '#C6D4FF', 180, 420), { scale: 0.42 }),
  ...box(0, 146, 312, 34, 0, '#96ACFB'),
  ...at(266, 146, bus('#E9805E', '#C8644A'), { scale: 0.86 }),
  ...line('M190 122L206 122M184 134L202 134', 3.4, color.white),
  ...box(34, 132, 172, 8, 4, '#C98B5A'),
  ...line('M50 138L50 168M190 138L190 168', 6, '#8E6B58'),
  ...(
    [
      [66, who.hugo, { faces: 'right', eyes: 'happy', mouth: 'open', arms: '36,60 40,44' }],
      [122, who.joy, { faces: 'right', mouth: 'open', arms: '50,70 30,60' }],
      [178, who.mia, { faces: 'left', eyes: 'happy', mouth: 'open', arms: '36,70 40,44' }],
    ] as const
  ).flatMap(([x, someone, pose]) => at(x, 170, figure(someone, { ...seated, ...pose, shadow: false }), { scale: 0.56 })),
  ...at(24, 172, suitcase('#F2B84B', '#D99A2B'), { scale: 0.42 }),
])
const socks = [
  ['#E08468', '#C26A50'],
  ['#8FA6F5', '#6F8BF0'],
  [color.white, '#DDE3EC'],
  ['#5FAE78', '#4E9468'],
] as const
const sole = 'M1 -11C5 -11 6 -6 5 -2C4.4 1 4.6 3 4.8 6C5 11 -3.4 11 -3.6 6C-3.8 2 -5.6 -3 -4.8 -7C-4 -10 -2 -11 1 -11Z'
const foot = (sock: string, deep: string): Drawing => [
  ...path(sole, sock),
  ...oval(0.4, -6, 3.4, 3.2, deep, 0.8),
  ...oval(0.6, 6.4, 2.6, 2.8, deep, 0.8),
]
/** The plan said: room for four. */
const oneTent = word('night', [
  ...at(0, 0, stars(312, 100, 26, 3)),
  ...at(252, 42, moon(14)),
  ...hill('0,112 100,94 220,110 312,92', 180, '#34468A'),
  ...[
    [24, 138, 0.9],
    [290, 136, 1],
    [262, 130, 0.6],
    [52, 132, 0.6],
  ].flatMap(([x, y, scale]) => at(x!, y!, firTree('#3F6A8C', '#305676'), { scale: scale! })),
  ...hill('0,134 160,128 312,136', 180, '#2F5C66'),
  ...path('M156 38L236 152L76 152Z', '#F2B84B'),
  ...path('M156 38L236 152L186 152Z', '#D99A2B'),
  ...path('M156 62L198 152L114 152Z', '#5B3F4A'),
  ...each(4).flatMap((index) => {
    const [sock, deep] = socks[index]!
    return [-1, 1].flatMap((side) =>
      at(125 + index * 20.6 + side * 5, 146, at(0, 0, foot(sock, deep), { scale: [side * 1.12, 1.2] }), { turn: side * 8 }),
    )
  }),
  ...at(258, 160, teacup([color.white, '#CBD7FF']), { scale: 0.42 }),
  ...at(257, 142, steam(0.5), { scale: 0.4 }),
])

export const unitTests: Record<string, Picture> = {
  test_party: party,
  test_cold_heater: coldHeater,
  test_first_week: firstWeek,
  test_one_tent: oneTent,
}
