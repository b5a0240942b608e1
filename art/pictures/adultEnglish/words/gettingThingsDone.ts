import { color } from '../../../palette'
import { cat } from '../../../pieces/animals/cat'
import { duckling } from '../../../pieces/animals/ducks'
import { bowl } from '../../../pieces/everyday'
import { each } from '../../../pieces/landscape/chance'
import { heapedCloud, rain, raySun } from '../../../pieces/landscape/sky'
import { steam, teacup } from '../../../pieces/props/teaThings'
import { openUmbrella } from '../../../pieces/props/umbrella'
import { bubble } from '../../../pieces/things'
import { at, box, type Drawing, dot, line, oval, path } from '../../../shapes'
import type { Picture } from '../../../svg'
import { person, phone, table, who, word } from './stage'

const sounds = (x: number, y: number, highs: readonly number[], fill: string = color.accent): Drawing =>
  highs.flatMap((high, index) => box(x + index * 8, y - high / 2, 4.4, high, 2.2, fill))

/** Everybody hears her, except the one she calls. */
const voicemail = word('day', [
  ...person(100, who.joy, { faces: 'right', arms: '8,10 60,110', mouth: 'open', holds: [[], at(0, -6, phone, { scale: 1.5 })] }),
  ...at(214, 74, [...bubble(120, 60, color.white), ...sounds(-44, 0, [10, 24, 34, 18, 30, 38, 22, 12, 26, 16, 8])]),
  ...table(150),
  ...at(236, 138, phone, { scale: 1.5, turn: 84 }),
  ...dot(254, 127, 8, '#E04A3A'),
  ...dot(254, 127, 3, color.white),
])
const callBack = word('rose', [
  ...table(142, '#E7B7A4'),
  ...at(156, 100, [
    ...at(0, 0, phone, { scale: 4.6 }),
    ...dot(0, -14, 13, '#A9BAFF'),
    ...path('M-15 16C-15 2 15 2 15 16Z', '#A9BAFF'),
  ]),
  ...[-1, 1].flatMap((side) =>
    line(
      `M${156 + side * 36} 74C${156 + side * 46} 86 ${156 + side * 46} 102 ${156 + side * 36} 114M${156 + side * 50} 62C${156 + side * 66} 82 ${156 + side * 66} 106 ${156 + side * 50} 126`,
      4.5,
      '#E08468',
    ),
  ),
  ...at(262, 142, teacup([color.white, '#D3DCE8']), { scale: 0.7 }),
  ...at(260, 112, steam(0.8), { scale: 0.6 }),
])
const receiver: Drawing = path(
  'M-58 6C-64 -18 -44 -34 0 -34C44 -34 64 -18 58 6C57 12 53 14 48 14L32 14C27 14 25 11 25 7L25 -6C10 -11 -10 -11 -25 -6L-25 7C-25 11 -27 14 -32 14L-48 14C-53 14 -57 12 -58 6Z',
  '#C8442F',
)
/** The one that could still be slammed. */
const hangUp = word('warm', [
  ...table(148, '#C98B5A', '#E5B487'),
  ...line('M106 90C82 92 78 106 90 112C100 117 82 122 92 130C99 136 108 136 116 136', 4, '#C8442F'),
  ...path('M104 148L118 96C120 88 126 84 134 84L178 84C186 84 192 88 194 96L208 148Z', '#E9604A'),
  ...path('M186 88C190 90 193 92 194 96L208 148L184 148Z', '#C8442F'),
  ...dot(156, 118, 21, color.white),
  ...each(9).flatMap((index) =>
    dot(156 + Math.cos(index * 0.66 - 0.6) * 14, 118 + Math.sin(index * 0.66 - 0.6) * 14, 3, '#C8442F'),
  ),
  ...dot(156, 118, 5, '#E9604A'),
  ...at(
    156,
    66,
    [...receiver, ...path('M-52 0C-54 -16 -36 -27 0 -28C-30 -22 -42 -14 -44 2C-45 6 -51 6 -52 0Z', color.white, 0.4)],
    { turn: -12 },
  ),
  ...line('M222 66L236 60M222 78L238 82', 4, '#F2B84B'),
])
/** He has called three times already. */
const urgent = word('rose', [
  ...table(146, '#E7B7A4'),
  ...at(116, 148, cat({ does: 'sit', faces: 'right', mouth: 'open', shadow: false }), { scale: 1.25 }),
  ...at(214, 146, [
    ...path('M-34 -18L34 -18L42 0L-42 0Z', '#6F8BF0'),
    ...path('M-34 -18L18 -18L24 0L-42 0Z', color.accentLight),
    ...oval(0, -18, 34, 5, '#3F5FE0'),
  ]),
  ...at(212, 64, [...bubble(62, 56, '#E04A3A'), ...line('M0 -14L0 3', 7, color.white), ...dot(0, 14, 4, color.white)]),
])

const printer = (lamp: string): Drawing => [
  ...box(-44, -84, 88, 26, 4, color.white),
  ...box(-58, -62, 116, 54, 10, '#E3E7F0'),
  ...box(34, -62, 24, 54, 8, '#C3CCDD'),
  ...box(-42, -30, 84, 8, 4, '#8C97AB'),
  ...box(-36, -28, 72, 26, 2, color.white),
  ...dot(40, -48, 4.5, lamp),
]
/** Ninety pages, and the last one says: ask somebody. */
const manual = word('day', [
  ...table(146),
  ...at(238, 146, printer('#E04A3A')),
  ...at(262, 60, heapedCloud('#C6CDDB', '#AEB7C9', 5), { scale: 0.24 }),
  ...person(118, who.zhou, { view: 'front', eyes: 'wide', mouth: 'calm', arms: '40,-70 40,-70' }, 0.78, 236),
  ...path('M118 104L34 92L34 160L118 174Z', color.white),
  ...path('M118 104L202 92L202 160L118 174Z', '#EEF2FB'),
  ...each(4).flatMap((row) => [
    ...line(`M46 ${108 + row * 12}L106 ${116 + row * 12}`, 2.4, '#C3CCE0'),
    ...(row < 2 ? line(`M130 ${116 + row * 12}L190 ${108 + row * 12}`, 2.4, '#C3CCE0') : []),
  ]),
  ...at(160, 144, [...box(-16, -9, 32, 20, 4, color.accentLight), ...line('M16 2C26 2 22 -10 32 -10', 2.6, color.accent)]),
  ...[50, 186].flatMap((x) => dot(x, 126, 8, '#FAD7BA')),
])
const plugIn = word('green', [
  ...box(0, 140, 312, 40, 0, '#A9CFC2'),
  ...box(0, 134, 312, 8, 0, color.white),
  ...at(96, 136, printer('#B9C4D9')),
  ...box(214, 60, 46, 46, 9, color.white),
  ...dot(237, 83, 16, '#E3E7F0'),
  ...dot(231, 83, 3, '#4B5B7C'),
  ...dot(243, 83, 3, '#4B5B7C'),
  ...line('M154 122C176 120 168 158 192 156C206 155 200 146 214 144', 5, '#4B5B7C'),
  ...at(222, 140, [...box(-12, -9, 24, 18, 6, '#4B5B7C'), ...line('M12 -4L21 -4M12 4L21 4', 3.4, '#B9C4D9')], { turn: -30 }),
  ...[121, 113].flatMap((y) => dot(240, y, 1.8, '#E08468')),
])
/** Somebody at least is pleased. */
const leak = word('day', [
  ...box(60, 12, 190, 16, 6, color.white),
  ...path('M96 28L214 28C212 54 196 62 172 62L138 62C114 62 98 54 96 28Z', '#E3E7F0'),
  ...path('M186 28L214 28C212 54 196 62 172 62C182 54 186 44 186 28Z', '#C3CCDD'),
  ...line('M155 62L155 76C155 100 186 100 186 84C186 72 204 72 250 72L250 180', 11, '#9AA6BE'),
  ...box(145, 70, 20, 9, 3, '#7C8BAE'),
  ...[92, 108, 122].flatMap((y) => at(142, y, path('M0 -8C6 0 6 6 0 6C-6 6 -6 0 0 -8Z', '#4FB0EA'))),
  ...at(172, 138, duckling({ faces: 'left', feet: 'swim', shadow: false, nod: -14 }), { scale: 0.52 }),
  ...path('M108 134L194 134L186 178L116 178Z', '#E9604A'),
  ...path('M172 134L194 134L186 178L170 178Z', '#C8442F'),
  ...oval(151, 134, 43, 6, '#7CC6EE'),
  ...line('M114 150C128 154 174 154 188 150', 3, '#F7A08E'),
])
const restart = word('evening', [
  ...table(144, '#46549E', '#6F7FC4'),
  ...box(92, 42, 128, 88, 9, '#2E3A55'),
  ...box(99, 49, 114, 74, 4, '#DCE4FF'),
  ...line('M176 74C166 62 144 64 138 80C132 98 148 112 164 106C172 103 177 97 179 90', 7, color.accent),
  ...path('M186 62L184 86L164 76Z', color.accent),
  ...path('M82 130L230 130L242 144L70 144Z', '#B9C4D9'),
  ...path('M70 144L242 144L238 149L74 149Z', '#8C97AB'),
  ...each(3).flatMap((index) =>
    at(
      268,
      144 - index * 15,
      teacup(
        [
          ['#F2B84B', '#D99A2B'],
          [color.white, '#CBD7FF'],
          ['#E08468', '#C26A50'],
        ][index] as [string, string],
      ),
      { scale: 0.44 },
    ),
  ),
])

/** The hair is curly. So is the waiter's. */
const complain = word('warm', [
  ...person(
    234,
    { ...who.hugo, beard: false, top: [color.white, '#DDE3EC'] },
    { faces: 'left', mouth: 'oh', eyes: 'wide', arms: '20,100 8,10' },
    0.8,
    236,
  ),
  ...path('M221 92L229 96L237 92L237 102L229 98L221 102Z', color.ink),
  ...person(92, who.nancy, { faces: 'right', mouth: 'calm', arms: '60,76 30,40' }, 0.84, 248),
  ...table(146, '#E08468'),
  ...at(166, 146, bowl(['#8FA6F5', '#6F8BF0'], '#F0A35C'), { scale: 0.62 }),
  ...line('M136 88L166 74', 4, '#9AA6BE'),
  ...line('M166 74C176 72 172 84 166 82C160 80 174 90 168 94C160 100 174 100 169 116', 2.4, '#3B3140'),
])
const refund = word('green', [
  ...person(224, who.ling, { faces: 'left', arms: '40,46 20,30', mouth: 'smile' }),
  ...table(138, '#5D9F8C'),
  ...at(92, 138, [
    ...path('M-20 0C-34 -24 -30 -46 -12 -56L-14 -74L14 -74L12 -56C30 -46 34 -24 20 0Z', '#8FA6F5'),
    ...path('M8 -74L14 -74L12 -56C30 -46 34 -24 20 0L6 0C22 -20 20 -46 6 -56Z', '#6F8BF0'),
    ...line('M-6 -74L2 -58L-8 -44L4 -30L-4 -12', 3, color.white),
    ...path('M24 0L34 -14L42 0Z', '#6F8BF0'),
  ]),
  ...[0, 1, 2].flatMap((index) =>
    at(160, 130 - index * 9, [
      ...oval(0, 3, 17, 7, '#C98A1C'),
      ...oval(0, 0, 17, 7, color.honey),
      ...oval(0, 0, 11, 4, color.sun),
    ]),
  ),
  ...line('M116 48C140 30 166 34 176 52', 5, '#E08468'),
  ...path('M168 52L186 48L180 66Z', '#E08468'),
])
const overcooked = word('rose', [
  ...at(150, 56, heapedCloud('#8B8F9C', '#757A88', 2), { scale: 0.62 }),
  ...at(198, 40, heapedCloud('#A5A9B5', '#8B8F9C', 6), { scale: 0.4 }),
  ...line('M128 92C120 82 136 76 128 64M156 90C148 80 164 74 156 62M184 92C176 82 192 76 184 66', 5, '#8B8F9C', 0.7),
  ...line('M214 128L296 118', 11, '#4B5B7C'),
  ...path('M84 112L224 112C222 140 206 148 186 148L122 148C102 148 86 140 84 112Z', '#3A4763'),
  ...oval(154, 112, 70, 12, '#4B5B7C'),
  ...oval(154, 112, 60, 9, '#2E3A55'),
  ...path('M106 108C122 90 168 90 186 104L204 94L202 118L186 110C168 120 122 122 106 108Z', '#2A2230'),
  ...line('M118 106L124 112M124 106L118 112M142 100L146 114M156 99L160 114', 2.4, '#6B5B68'),
  ...box(40, 150, 240, 26, 6, '#C3CCDD'),
  ...[110, 200].flatMap((x) =>
    path(`M${x - 12} 152C${x - 12} 146 ${x - 4} 146 ${x} 140C${x + 4} 146 ${x + 12} 146 ${x + 12} 152Z`, '#5C9DFE'),
  ),
])
/** Three courses, and somehow two metres. */
const bill = word('warm', [
  ...person(156, who.jing, { view: 'front', eyes: 'wide', mouth: 'oh', arms: '34,-76 34,-76' }, 0.82, 240),
  ...table(148, '#E08468'),
  ...path('M124 108L188 108L188 158L194 178L130 178L124 158Z', color.white),
  ...path('M124 158L188 158L194 178L130 178Z', '#E3E7F0'),
  ...each(4).flatMap((row) => [
    ...line(`M132 ${118 + row * 10}L${158 - (row % 2) * 8} ${118 + row * 10}`, 3, '#B9C4D9'),
    ...line(`M172 ${118 + row * 10}L180 ${118 + row * 10}`, 3, color.accent),
  ]),
  ...[122, 190].flatMap((x) => dot(x, 114, 8, '#FAD7BA')),
  ...at(250, 148, [
    ...path('M-17 -62L17 -62C18 -38 10 -28 0 -28C-10 -28 -18 -38 -17 -62Z', '#DCE9F7', 0.9),
    ...path('M-15 -46L15 -46C13 -34 8 -30 0 -30C-8 -30 -13 -34 -15 -46Z', '#C8442F'),
    ...line('M0 -28L0 -4', 3, '#DCE9F7'),
    ...oval(0, -2, 14, 3, '#DCE9F7'),
  ]),
  ...at(62, 146, [
    ...oval(0, 0, 34, 5, '#DDE3EC'),
    ...oval(0, -2, 32, 4, color.white),
    ...line('M-8 -4L4 -6M8 -3L12 -5', 2.4, '#C98B5A'),
  ]),
])

/** It would be her fourth piece. */
const turnDown = word('rose', [
  ...person(88, who.nancy, { faces: 'right', eyes: 'happy', mouth: 'open', arms: '58,34 54,40' }),
  ...person(236, who.tao, { faces: 'left', eyes: 'closed', mouth: 'smile', arms: '30,112 52,84', lean: -10 }),
  ...table(150, '#E59AB4'),
  ...oval(150, 118, 30, 5, '#B9C4D9'),
  ...oval(149, 116, 28, 4, color.white),
  ...path('M128 114L128 88L172 96L172 114Z', '#F7C27E'),
  ...path('M128 88L128 80L172 88L172 96Z', '#F58FB0'),
  ...path('M128 101L172 105L172 108L128 104Z', color.white),
  ...dot(140, 78, 6, '#DC3545'),
  ...each(3).flatMap((index) => oval(196, 148 - index * 5, 24, 4, index % 2 ? color.white : '#DDE3EC')),
])
/** Very ill, he says. */
const excuse = word('day', [
  ...at(266, 44, raySun(15, 60)),
  ...box(0, 88, 312, 44, 0, '#7FAEDF'),
  ...line('M30 102L90 102M180 98L236 98M120 116L170 116', 3, color.white, 0.7),
  ...path('M0 130C90 120 220 134 312 124L312 176L0 176Z', '#F0DDB8'),
  ...at(110, 168, [...line('M-62 0L24 -4M-50 -2L-62 -66M22 -4L22 14', 6, '#C98B5A')]),
  ...person(
    140,
    { ...who.kevin, glasses: false, top: ['#E08468', '#C26A50'], sleeves: 'short', below: 'shorts' },
    {
      view: 'turned',
      faces: 'right',
      lean: -30,
      legs: '84,4 88,10',
      arms: '100,80 20,30',
      mouth: 'oh',
      eyes: 'closed',
      holds: [at(0, -4, phone, { scale: 1.4 })],
    },
    0.78,
    168,
  ),
  ...at(232, 70, [
    ...bubble(76, 50),
    ...box(-24, 2, 48, 8, 2, '#C98B5A'),
    ...box(-24, -8, 4, 22, 2, '#A86C40'),
    ...box(20, -2, 4, 16, 2, '#A86C40'),
    ...box(-18, -6, 14, 8, 4, '#E3E7F0'),
    ...path('M-6 2C0 -10 18 -10 20 2Z', color.accentLight),
  ]),
])
const rainCheck = word('rain', [
  ...rain(312, 170, 46, color.white, 0.6, 7),
  ...line('M156 40L156 128', 5, '#6B5148'),
  ...at(156, 70, openUmbrella, { scale: 0.4 }),
  ...box(0, 164, 312, 14, 0, '#8394B8'),
  ...line('M156 126L156 166M134 167L178 167', 6, '#4B5B7C'),
  ...box(96, 118, 120, 9, 4, color.white),
  ...[118, 194].flatMap((x) => [...oval(x, 116, 15, 3.4, '#DDE3EC'), ...oval(x, 114.6, 10, 2, '#F7FAFF')]),
  ...box(153, 100, 6, 18, 2, '#F7E9C8'),
  ...path('M156 88C161 96 160 101 156 101C152 101 151 96 156 88Z', '#F2B84B'),
  ...[-1, 1].flatMap((side) =>
    line(
      `M${156 + side * 96} 96L${156 + side * 92} 136L${156 + side * 66} 136M${156 + side * 90} 136L${156 + side * 94} 166M${156 + side * 68} 136L${156 + side * 66} 166`,
      5,
      '#4B5B7C',
    ),
  ),
])
/** One shoe has made it off. */
const exhausted = word('evening', [
  ...box(24, 84, 264, 62, 22, '#8FA6C8'),
  ...box(12, 116, 288, 44, 18, '#A7BAD6'),
  ...box(30, 156, 12, 14, 3, '#6B5148'),
  ...box(270, 156, 12, 14, 3, '#6B5148'),
  ...at(
    98,
    128,
    at(
      0,
      0,
      person(0, who.vera, { view: 'side', eyes: 'closed', mouth: 'calm', arms: '60,10 20,10', legs: '4,4 -4,8' }, 0.62, 0),
      { turn: 90 },
    ),
    {},
  ),
  ...at(176, 112, cat({ does: 'sit', shadow: false }), { scale: 0.8 }),
])

export const gettingThingsDone: Record<string, Picture> = {
  voicemail,
  call_back: callBack,
  hang_up: hangUp,
  urgent,
  manual,
  plug_in: plugIn,
  leak,
  restart,
  complain,
  refund,
  overcooked,
  bill,
  turn_down: turnDown,
  excuse,
  rain_check: rainCheck,
  exhausted,
}
