import { color } from '../../palette'
import { type Drawing, dot, line, oval, path } from '../../shapes'
import { form, type Paint, roundTube, type Side, toBalls } from '../form'
import { type AnimalPose, quadruped } from './quadruped'

const head = (coat: Paint, mane: Paint, pose: AnimalPose, side: Side): Drawing => [
  ...form(toBalls('8,-47,3.4 11,-38,5'), [coat[1], coat[1]]),
  ...roundTube(
    [
      [-16, -14],
      [-9, -30],
      [2, -44],
    ],
    [8, 9, 8],
    mane,
    side,
  ),
  ...form(toBalls('-7,12,14 3,-20,10'), coat, 0.13, side),
  ...form(toBalls('6,-25,13 25,-11,8'), coat, 0.13, side),
  ...form(toBalls('25,-11,8.4 30,-8,7.4'), [color.cream, color.creamShade], 0.14, side),
  ...(pose.mouth === 'open'
    ? path('M22 -5C27 -4 32 -4 36 -7C35 1 25 3 22 -5Z', color.mouth)
    : line('M24 -4C28 -2 32 -3 35 -6', 1.8, color.dark)),
  ...dot(33, -13, 1.5, color.dark),
  ...oval(12, -27, 3.2, 4.2, color.dark),
  ...dot(13.2, -28.8, 1.2, color.white),
  ...oval(15, -17, 4.4, 3, color.blush, 0.4),
  ...form(toBalls('1,-49,3.4 3,-38,5.4'), coat, 0.16, side),
  ...form(toBalls('1,-42,5 7,-40,4'), mane, 0.16, side),
]

/** A foal on long legs, about 125 high. */
export const foal = (
  pose: AnimalPose = {},
  coat: Paint = ['#C98B5A', '#A86C40'],
  mane: Paint = ['#6B4632', '#4E3124'],
): Drawing =>
  quadruped(
    {
      coat,
      socks: ['#6B4632', '#4E3124'],
      leg: 38,
      limb: 5.4,
      body: [16, 14, 15.5],
      tail: [
        [0, 0],
        [-13, 2],
        [-15, 26],
      ],
      tailWidths: [4, 6, 3],
      headSize: 1.2,
      head: (given, side) => head(coat, mane, given, side),
    },
    pose,
  )
