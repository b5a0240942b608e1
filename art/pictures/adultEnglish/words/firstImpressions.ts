import { color } from '../../../palette'
import { sheep } from '../../../pieces/animals/sheep'
import { each } from '../../../pieces/landscape/chance'
import { heapedCloud, rain, raySun } from '../../../pieces/landscape/sky'
import { steam, teacup } from '../../../pieces/props/teaThings'
import { openUmbrella } from '../../../pieces/props/umbrella'
import { bubble } from '../../../pieces/things'
import { boat } from '../../../pieces/world'
import { at, box, type Drawing, dot, down, line, path, within } from '../../../shapes'
import type { Picture } from '../../../svg'
import { skyline } from '../city'
import { person, phone, who, word } from './stage'

const roofs = (seed: number, fill: string, top: number, lit = '') => at(0, 0, skyline(seed, fill, top, 420, lit), { scale: 0.42 })

/** Somebody holds the umbrella, somebody else holds the conversation. */
const smallTalk = word('rain', [
  ...roofs(3, '#9DB0D0', 130),
  ...rain(312, 150, 42, color.white, 0.55, 4),
  ...line('M166 60L166 150', 4, '#6B5148'),
  ...person(120, who.vera, { arms: '44,40 10,20', faces: 'right' }, 0.74, 256),
  ...at(163, 70, openUmbrella, { scale: 0.38 }),
  ...person(200, who.tao, { faces: 'left', arms: '10,20 10,14', mouth: 'open' }, 0.74, 256),
  ...at(272, 50, [...bubble(62, 44), ...at(0, 0, raySun(8, 18, '#FFD574'))]),
])
const breakTheIce = word('day', [
  ...person(82, who.joy, { faces: 'right', eyes: 'happy', mouth: 'open', arms: '40,60 30,50' }),
  ...person(232, who.zhou, { faces: 'left', eyes: 'happy', mouth: 'open', arms: '40,60 30,50' }),
  ...box(0, 148, 312, 40, 0, '#8FA6F5'),
  ...box(0, 144, 312, 9, 4, color.white),
  ...path('M122 144L126 92L150 84L146 112L154 120L148 144Z', '#BFE3F7'),
  ...path('M126 92L150 84L149 92L132 100L129 144L122 144Z', color.white, 0.7),
  ...path('M156 144L162 120L154 110L158 82L186 90L192 144Z', '#A5D5F0'),
  ...path('M158 82L186 90L188 104L166 96Z', color.white, 0.7),
  ...line('M152 72L150 60M164 70L170 58M140 74L132 64', 3, color.white),
])
const clearUp = word('day', [
  ...at(206, 62, raySun(24, 110)),
  ...at(92, 84, heapedCloud('#C6D0E4', '#A9B7D2', 3), { scale: 0.86 }),
  ...at(270, 40, heapedCloud(), { scale: 0.3 }),
  ...rain(110, 60, 9, '#8FA6D0', 0.7, 2).flatMap((shape) => at(36, 84, [shape])),
  ...roofs(5, '#AFC2FF', 270),
  ...roofs(12, '#8FA6F5', 320, '#FFE9B0'),
])
/** Too little for an umbrella, too much for the newspaper. */
const drizzle = word('rain', [
  ...roofs(8, '#9DB0D0', 150),
  ...person(160, who.hugo, { view: 'front', arms: '150,30 20,-20', eyes: 'open', mouth: 'calm' }),
  ...path('M104 38L160 22L216 38L210 50L160 36L110 50Z', color.white),
  ...path('M160 22L216 38L210 50L160 36Z', '#DDE3EC'),
  ...line('M120 41L148 32M172 32L202 41', 2, '#B4BDCB'),
  ...each(34).flatMap((index) => {
    const [x, y] = [(index * 53) % 312, 6 + ((index * 37) % 160)]
    return line(`M${x} ${y}L${x - 3} ${y + 9}`, 1.2, color.white, 0.75)
  }),
])

const loaf = (fill: string, deep: string): Drawing => [
  ...path('M-22 0C-26 -18 -12 -22 0 -22C12 -22 26 -18 22 0Z', deep),
  ...path('M-22 0C-26 -16 -14 -20 -3 -20C8 -20 16 -14 15 0Z', fill),
  ...line('M-10 -15L-5 -8M1 -16L6 -9', 2.4, '#FBE3B8'),
]
/** The tie is from the bank, the bread from this morning. */
const careerChange = word('warm', [
  ...each(2).flatMap((row) => [
    ...box(0, 58 + row * 46, 312, 6, 0, '#C98B5A'),
    ...each(7).flatMap((index) => at(26 + index * 46, 58 + row * 46, loaf('#E5A860', '#C98440'), { scale: 0.78 })),
  ]),
  ...person(156, who.kevin, { view: 'front', arms: '34,-84 34,-84', eyes: 'happy', mouth: 'open' }, 0.9, 268),
  ...path('M151 103L161 103L165 126L156 138L147 126Z', color.accentDeep),
  ...path('M124 138L188 138L190 180L122 180Z', '#E08468'),
  ...path('M174 138L188 138L190 180L176 180Z', '#C26A50'),
  ...at(156, 164, loaf('#F2B765', '#D18E3E'), { scale: 1.4 }),
])
const deadline = word('evening', [
  ...box(0, 140, 312, 36, 0, '#46549E'),
  ...box(0, 136, 312, 8, 0, '#6F7FC4'),
  ...box(108, 30, 96, 106, 8, color.white),
  ...path('M108 52L108 38C108 33 111 30 116 30L196 30C201 30 204 33 204 38L204 52Z', '#E08468'),
  ...each(4).flatMap((row) =>
    each(5).flatMap((column) => {
      const isOver = row * 5 + column < 12
      return [
        ...box(116 + column * 17, 60 + row * 18, 12, 11, 3, isOver ? '#E3E7F0' : '#C9D3F5'),
        ...(isOver
          ? line(
              `M${118 + column * 17} ${62 + row * 18}l8 7`.replace('l8 7', `L${126 + column * 17} ${69 + row * 18}`),
              2,
              '#9AA6C8',
            )
          : []),
      ]
    }),
  ),
  ...line('M156 92C176 90 176 114 157 112C142 111 142 92 160 91', 3.4, '#E04A3A'),
  ...each(4).flatMap((index) =>
    at(34 + index * 20 - (index > 2 ? 30 : 0), index > 2 ? 123 : 140, teacup([color.white, '#CBD7FF']), { scale: 0.46 }),
  ),
  ...at(248, 140, teacup(['#F2B84B', '#D99A2B']), { scale: 0.7 }),
  ...at(246, 110, steam(0.5), { scale: 0.6 }),
])
/** The others get up, she goes to bed. */
const shift = word('evening', [
  ...at(232, 96, raySun(20, 90, '#FFE1B0')),
  ...roofs(4, '#7A7FBE', 250, '#FFE1B0'),
  ...roofs(11, '#5A64AC', 300),
  ...person(
    146,
    { ...who.rita, top: [color.white, '#D3DCE8'] },
    { view: 'front', eyes: 'closed', mouth: 'oh', arms: '128,60 20,-10', nod: -6 },
  ),
  ...box(168, 146, 40, 34, 8, '#E08468'),
  ...line('M176 148C176 130 200 130 200 148', 4, '#C26A50'),
  ...box(184, 154, 8, 16, 1, color.white),
  ...box(180, 158, 16, 8, 1, color.white),
])
const commute = word('day', [
  ...within(box(18, 38, 276, 92, 14, ''), [
    ...box(0, 30, 312, 110, 0, down(30, 130, '#BFD0FF', '#F2F5FF')),
    ...roofs(7, '#B3C4FF', 190),
    ...roofs(13, '#96ACFB', 230),
  ]),
  ...box(150, 38, 10, 92, 0, color.white),
  ...line(
    'M32 38L280 38C288 38 294 44 294 52L294 116C294 124 288 130 280 130L32 130C24 130 18 124 18 116L18 52C18 44 24 38 32 38',
    8,
    color.white,
  ),
  ...box(0, 146, 312, 30, 0, color.accent),
  ...box(0, 142, 312, 6, 0, color.accentDeep),
  ...person(186, who.jing, { faces: 'left', arms: '34,60 40,56', nod: 10, eyes: 'open', mouth: 'smile' }),
  ...at(136, 134, [
    ...path('M0 -4L-26 -14L-26 -42L0 -32Z', '#E08468'),
    ...path('M0 -4L26 -14L26 -42L0 -32Z', '#C26A50'),
    ...path('M0 -32L-23 -41L0 -36L23 -41Z', color.white),
  ]),
])

const wave = (from: number, count: number, highs: readonly number[], fill: string): Drawing =>
  each(count).flatMap((index) => {
    const high = highs[index % highs.length]!
    return box(from + index * 8, 84 - high / 2, 4.4, high, 2.2, fill)
  })
/** What leaves her as a sentence arrives as crumbs. */
const badLine = word('day', [
  ...box(156, 0, 156, 176, 0, '#FBE9D4', 0.75),
  ...person(62, who.ling, { faces: 'right', arms: '8,10 60,110', mouth: 'open', holds: [[], at(0, -6, phone, { scale: 1.5 })] }),
  ...person(252, who.liu, {
    faces: 'left',
    arms: '8,10 60,110',
    mouth: 'oh',
    eyes: 'wide',
    holds: [[], at(0, -6, phone, { scale: 1.5 })],
  }),
  ...wave(122, 5, [18, 34, 24, 30, 14], color.accent),
  ...[
    [164, 76, 8],
    [173, 92, 6],
    [182, 78, 5],
    [190, 90, 4],
  ].flatMap(([x, y, high]) => box(x!, y! - high! / 2, 4.4, high!, 2.2, '#E08468')),
])
/** One said ship. */
const mishear = word('green', [
  ...person(92, who.mia, { faces: 'right', arms: '20,60 10,20', mouth: 'open' }, 0.74, 244),
  ...person(226, who.zhou, { faces: 'left', arms: '20,110 10,20', mouth: 'oh', eyes: 'wide' }, 0.74, 244),
  ...at(146, 44, [...bubble(56, 44), ...at(0, 10, boat, { scale: 0.3 })]),
  ...at(268, 36, [
    ...dot(0, 0, 27, color.white),
    ...dot(-22, 26, 5, color.white),
    ...dot(-27, 37, 3, color.white),
    ...at(-3, 15, sheep({ shadow: false }), { scale: 0.36 }),
  ]),
])
const noteDown = word('rose', [
  ...box(96, 26, 118, 160, 6, '#C9B29C'),
  ...box(102, 32, 106, 160, 4, color.white),
  ...each(6).flatMap((index) => line(`M110 ${56 + index * 20}L200 ${56 + index * 20}`, 1.4, '#D3DBEE')),
  ...each(7).flatMap((index) => [
    ...dot(112 + index * 14.5, 34, 3, '#B99A80'),
    ...line(`M${112 + index * 14.5} 34L${112 + index * 14.5} 22`, 2.4, '#8C97AB'),
  ]),
  ...line('M112 70C118 58 122 76 128 66C134 58 136 74 142 68C150 60 152 72 158 68', 3, color.accentDeep),
  ...line('M112 90C120 80 122 96 130 88C136 82 140 94 146 88', 3, color.accentDeep),
  ...at(
    168,
    64,
    [
      ...box(-6, -86, 12, 70, 4, color.accent),
      ...box(1, -86, 5, 70, 2, color.accentDeep),
      ...path('M-6 -18L6 -18L0 0Z', '#F0D0A0'),
      ...path('M-2 -6L2 -6L0 0Z', color.ink),
    ],
    { turn: 38 },
  ),
  ...at(262, 150, phone, { scale: 3.4, turn: 16 }),
])
const mumble = word('rain', [
  ...person(134, who.tao, { view: 'front', eyes: 'open', mouth: 'calm', arms: '12,-8 12,-8' }, 1, 292),
  ...path('M104 92C112 108 156 108 164 92L168 114C150 128 118 128 100 114Z', '#E08468'),
  ...path('M146 112L168 108L176 156L152 160Z', '#C26A50'),
  ...line('M104 102C118 114 150 114 164 102', 2.4, '#F4B9A4'),
  ...at(222, 62, [
    ...bubble(96, 54),
    ...line('M-32 2C-26 -10 -22 10 -16 0C-12 -8 -8 8 -2 0C4 -6 8 6 14 0C18 -4 22 4 30 0', 3.6, '#9AA6C8'),
  ]),
])

const grey = ['#8E9CBD', '#7C8BAE'] as const
const passerBy = { age: 'grown', hairColor: 'black', top: grey, bottom: grey, shoes: grey, below: 'trousers' } as const
const standOut = word('rain', [
  ...roofs(3, '#B7C5DE', 120),
  ...[-4, 46, 262, 312].flatMap((x, index) =>
    person(x, { ...passerBy, hair: index % 2 ? 'bob' : 'short' }, { view: 'back', arms: '8,0 8,0' }, 0.74, 250 + (index % 2) * 8),
  ),
  ...person(
    156,
    { ...who.joy, hair: 'curly', below: 'coat', top: ['#FFC93C', '#E8A520'] },
    { view: 'front', arms: '12,-6 130,30', eyes: 'happy', mouth: 'open' },
    0.86,
    262,
  ),
  ...[98, 216].flatMap((x, index) =>
    person(x, { ...passerBy, hair: index ? 'short' : 'bun' }, { view: 'back', arms: '8,0 8,0' }, 0.8, 288),
  ),
])
/** The whole bus knows his name. */
const outgoing = word('warm', [
  ...[34, 92, 220, 278].flatMap((x, index) =>
    person(
      x,
      [who.nancy, who.ling, who.mia, who.kevin][index]!,
      { faces: index < 2 ? 'right' : 'left', eyes: 'happy', mouth: index % 2 ? 'open' : 'smile', arms: '10,20 10,20' },
      0.66,
      276,
    ),
  ),
  ...person(156, who.hugo, { view: 'front', arms: '92,6 92,6', eyes: 'happy', mouth: 'open' }, 0.88, 268),
  ...line('M0 30L312 30', 6, '#C98B5A'),
  ...[196, 250, 296].flatMap((x) => line(`M${x} 32L${x - 6} 46L${x + 6} 46Z`, 3, color.white)),
])
const twin = { ...who.mia, hair: 'short', hairColor: 'chestnut', glasses: true } as const
const lookAlike = word('green', [
  ...person(108, twin, { view: 'front', arms: '14,-8 60,-140', mouth: 'calm' }),
  ...person(208, twin, { view: 'front', arms: '14,-70 14,-8', eyes: 'happy', mouth: 'open' }),
  ...at(212, 144, teacup(['#F2B84B', '#D99A2B']), { scale: 0.5 }),
  ...line('M156 40L156 60M156 72L156 74', 5, color.accentLight),
])
/** The comb has given up. */
const curly = word('rose', [
  ...each(11).flatMap((index) => {
    const angle = Math.PI * (0.86 + index * 0.128)
    return dot(156 + Math.cos(angle) * 50, 90 + Math.sin(angle) * 46, 21, index % 2 ? '#523124' : '#6B4332')
  }),
  ...person(
    156,
    { ...who.rita, skin: 'brown', hair: 'curly', hairColor: 'brown' },
    { view: 'front', mouth: 'smile', arms: '12,-8 12,-8' },
    1.12,
    338,
  ),
  ...at(
    206,
    54,
    [
      ...box(-24, -5, 48, 9, 3, color.accent),
      ...each(6).flatMap((index) => (index === 2 || index === 3 ? [] : box(-22 + index * 8, 2, 4, 15, 1.6, color.accent))),
    ],
    { turn: -32 },
  ),
])

export const firstImpressions: Record<string, Picture> = {
  small_talk: smallTalk,
  break_the_ice: breakTheIce,
  clear_up: clearUp,
  drizzle,
  career_change: careerChange,
  deadline,
  shift,
  commute,
  bad_line: badLine,
  mishear,
  note_down: noteDown,
  mumble,
  stand_out: standOut,
  outgoing,
  look_alike: lookAlike,
  curly,
}
