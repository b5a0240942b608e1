import { color } from '../../palette'
import { type Drawing, dot, line, oval } from '../../shapes'
import { form, type Paint, roundTube, type Side, toBalls } from '../form'
import { type AnimalPose, quadruped } from './quadruped'

const ear: Paint = ['#C3CBDE', '#98A3BF']

const head = (coat: Paint, side: Side): Drawing => [
  ...form(toBalls('10,-14,9 16,4,10'), [coat[1], coat[1]]),
  ...form([[0, 0, 25]], coat, 0.13, side),
  ...roundTube(
    [
      [20, 8],
      [38, 20],
      [42, -12],
    ],
    [11, 8, 5.5],
    coat,
    side,
  ),
  ...line('M14 17C17 20 21 21 25 19', 1.9, color.dark),
  ...oval(11, -4, 2.9, 3.9, color.dark),
  ...dot(12, -5.4, 1.1, color.white),
  ...oval(9, 6, 4.4, 3, color.blush, 0.4),
  ...form(toBalls('-10,-14,13 -20,2,15 -12,16,9'), ear, 0.14, side),
]

/** A young one with its trunk up, about 120 high. */
export const elephant = (pose: AnimalPose = {}, coat: Paint = ['#A9B5CF', '#8592B1']): Drawing =>
  quadruped(
    {
      coat,
      socks: coat,
      leg: 22,
      limb: 9,
      body: [22, 21, 23],
      tail: [
        [0, 0],
        [-12, 4],
        [-14, 20],
      ],
      tailWidths: [3, 2.4, 3.6],
      head: (_, side) => head(coat, side),
    },
    pose,
  )
