import { color } from '../../palette'
import { at, box, type Drawing, dot, line, oval, path, within } from '../../shapes'
import { figure } from '../figures'
import { mia } from '../figures/cast'
import { suitPaint as orange, spaceman } from '../figures/spaceman'
import { each } from '../landscape/chance'
import { lit } from '../lit'
import { parachute as openParachute } from '../props/parachute'
import { apple, cheese } from './food'
import { foot } from './foot'
import { basket } from './shopping'

// What belongs to a journey, for cards of 200 × 200, around 0, 0; what stands has its foot at 76.

/** For one who flies into space. */
export const suit: Drawing = [
  ...foot(90),
  ...box(-46, 62, 42, 18, 8, '#3E4657'),
  ...box(4, 62, 42, 18, 8, '#3E4657'),
  ...lit('M-38 0L38 0L44 66L6 66L0 24L-6 66L-44 66Z', orange, 6),
  ...dot(-76, 18, 12, '#5B6680'),
  ...dot(76, 18, 12, '#5B6680'),
  ...lit('M-30 -66C-58 -62 -76 -24 -88 8L-64 18L-34 -16Z', orange, 5),
  ...lit('M30 -66C58 -62 76 -24 88 8L64 18L34 -16Z', [orange[1], '#C9620F'], 5),
  ...lit('M-34 -68L34 -68C44 -50 46 -20 42 12L-42 12C-46 -20 -44 -50 -34 -68Z', orange, 7),
  ...oval(0, -68, 32, 12, '#9FB0C2'),
  ...oval(0, -70, 30, 10, '#DCE6F0'),
  ...oval(0, -70, 21, 6, '#3E4657'),
  ...box(-42, 4, 84, 10, 3, '#5B6680'),
  ...dot(-15, -32, 12, color.white),
  ...dot(-15, -32, 9, color.skyDeep),
  ...line('M-22 -28L-8 -36', 3.4, color.white),
  ...line('M14 -40C34 -36 30 -16 12 -14', 6, '#DCE6F0'),
]

export const parachute: Drawing = [
  ...openParachute(),
  ...at(0, 92, figure(spaceman, { view: 'front', arms: '150,20 150,20', shadow: false }), { scale: 0.3 }),
]

export const platform: Drawing = [
  ...line('M-60 24L-60 -62M60 24L60 -62', 8, '#4E5A78'),
  ...lit('M-96 -80L96 -80L84 -58L-84 -58Z', [color.red, color.redDeep], 5),
  ...line('M0 -58L0 -48', 4, '#4E5A78'),
  ...dot(0, -34, 17, '#4E5A78'),
  ...dot(0, -34, 13, color.white),
  ...line('M0 -34L0 -43M0 -34L6 -31', 3, color.ink),
  ...at(-20, 26, figure(mia, { view: 'front', shadow: false }), { scale: 0.4 }),
  ...box(2, 4, 26, 20, 4, color.leafDeep),
  ...box(2, 4, 23, 18, 4, color.leaf),
  ...line('M10 4L10 -2L20 -2L20 4', 3, '#8A5632'),
  ...box(-98, 24, 196, 32, 3, '#AEBBC9'),
  ...box(-98, 24, 196, 12, 3, '#DCE4EC'),
  ...box(-98, 29, 196, 5, 0, color.sun),
  ...each(9).flatMap((step) => box(-95 + step * 23, 72, 10, 8, 2, '#8A5632')),
  ...box(-98, 66, 196, 6, 2, '#6C7A8E'),
]

const blanket = 'M-70 10L70 10L98 76L-98 76Z'
export const picnic: Drawing = [
  ...path(blanket, '#D9C7AE'),
  ...at(0, -4, [
    ...path(blanket, color.cream),
    ...within(path(blanket, ''), [
      ...each(6).flatMap((step) =>
        path(`M${step * 25 - 69} 6L${step * 25 - 57} 6L${step * 35 - 80} 80L${step * 35 - 97} 80Z`, color.red, 0.5),
      ),
      ...[16, 37, 62].flatMap((y, index) => box(-100, y, 200, 9 + index * 2, 0, color.red, 0.5)),
    ]),
  ]),
  ...line('M-52 -14L-74 -66', 18, '#C98237'),
  ...line('M-54 -18L-75 -67', 11, '#E7A356'),
  ...at(-30, 0, basket, { scale: 0.62 }),
  ...at(58, 18, cheese, { scale: 0.34 }),
  ...at(34, 44, apple, { scale: 0.3 }),
]

export const backpack: Drawing = [
  ...foot(120),
  ...lit('M-60 -82L60 -82C72 -82 72 -58 60 -58L-60 -58C-72 -58 -72 -82 -60 -82Z', [color.sky, color.skyDeep], 5),
  ...line('M-34 -84L-34 -54M34 -84L34 -54', 6, '#8A5632'),
  ...lit(
    'M-36 -56L36 -56C54 -52 60 -30 60 -6L62 60C62 72 56 78 44 78L-44 78C-56 78 -62 72 -62 60L-60 -6C-60 -30 -54 -52 -36 -56Z',
    [color.leaf, color.leafDeep],
    9,
  ),
  ...lit('M-52 -34C-40 -52 40 -52 52 -34L50 0C30 10 -30 10 -50 0Z', ['#7BE8BA', '#2A9F68'], 5),
  ...lit('M-42 24L42 24L42 60C42 66 38 68 34 68L-34 68C-38 68 -42 66 -42 60Z', ['#7BE8BA', '#2A9F68'], 5),
  ...[-24, 24].flatMap((x) => [...line(`M${x} -10L${x} 14`, 7, '#8A5632'), ...box(x - 7, 2, 14, 11, 3, color.sun)]),
  ...line('M-42 38L42 38', 4, '#2A9F68'),
]

export const torch: Drawing = at(
  0,
  0,
  [
    ...path('M-34 -40L34 -40L74 -116L-74 -116Z', '#FFE99A', 0.75),
    ...path('M-26 -40L26 -40L44 -116L-44 -116Z', '#FFF6CF'),
    ...lit('M-20 -8L20 -8L18 80C18 92 -18 92 -18 80Z', [color.red, color.redDeep], 6),
    ...lit('M-34 -38L34 -38L20 0L-20 0Z', [color.red, color.redDeep], 6),
    ...box(-38, -48, 76, 13, 6, '#5B6680'),
    ...box(-7, 16, 14, 24, 7, color.ink),
    ...dot(0, 22, 5, color.white),
    ...line('M-14 62L14 62M-14 72L14 72', 4, color.redDeep),
  ],
  { turn: 38 },
)
