import { color } from '../../palette'
import { type Drawing, dot, line, oval, path } from '../../shapes'
import { form, type Paint, roundTube, type Side, toBalls } from '../form'
import { type AnimalPose, quadruped } from './quadruped'

const white: Paint = ['#FFFDF8', '#DCD6CC']

const head = (_: AnimalPose, side: Side): Drawing => [
  ...roundTube(
    [
      [0, -18],
      [-4, -34],
      [-18, -40],
    ],
    [5, 4, 2],
    ['#C9AE88', '#9C815C'],
    side,
  ),
  ...form(toBalls('-8,-12,4 -22,-6,5'), white, 0.16, side),
  ...path('M14 16C15 26 11 34 5 38C3 30 4 22 5 14Z', white[1]),
  ...form(toBalls('0,-4,14 18,8,8'), white, 0.13, side),
  ...oval(4, -6, 2.9, 3.9, color.dark),
  ...dot(5, -7.4, 1.1, color.white),
  ...line('M15 13C18 15 22 14 24 11', 1.8, color.dark),
  ...dot(23, 5, 1.5, color.dark),
]
export const goat = (pose: AnimalPose = {}): Drawing =>
  quadruped(
    {
      coat: white,
      socks: ['#A79C8E', '#857A6C'],
      leg: 28,
      limb: 5.4,
      body: [16, 16, 16],
      tail: [
        [0, 0],
        [-8, -8],
        [-12, -14],
      ],
      tailWidths: [4, 3.4, 2.4],
      head,
      headSize: 1.25,
    },
    pose,
  )
