import { color } from '../../palette'
import { type Drawing, dot, line, oval, path } from '../../shapes'
import { facing, form, groundShadow, type Paint, type Side, toBalls } from '../form'
import { type AnimalPose, quadruped } from './quadruped'

const pink: Paint = ['#FFB9C8', '#EE8FA6']
const pigHead = (pose: AnimalPose, side: Side): Drawing => [
  ...form(toBalls('13,-17,4 17,-6,8'), [pink[1], pink[1]]),
  ...form([[0, 0, 21]], pink, 0.13, side),
  ...(pose.mouth === 'open'
    ? path('M8 12C14 13 20 12 25 10C23 18 12 20 8 12Z', color.mouth)
    : line('M9 13C13 16 19 16 23 13', 1.9, color.dark)),
  ...form([[23, 2, 8.5]], ['#FF9DB2', '#E07A94'], 0.16, side),
  ...[20.5, 26].flatMap((x) => oval(x, 2, 1.5, 2.6, '#A84E66')),
  ...oval(8, -5, 2.9, 3.9, color.dark),
  ...dot(9, -6.4, 1.1, color.white),
  ...form(toBalls('-14,-18,3 -6,-12,9'), pink, 0.16, side),
]
export const pig = (pose: AnimalPose = {}): Drawing =>
  quadruped(
    {
      coat: pink,
      socks: ['#D98098', '#B9647C'],
      leg: 15,
      limb: 6.6,
      body: [19, 20, 20],
      tail: [
        [0, 0],
        [-13, -12],
        [-4, -16],
      ],
      tailWidths: [2.8, 2.6, 2],
      head: pigHead,
    },
    pose,
  )

/** A hen on 0, 0, about 110 high. */
export const hen = ({ faces, shadow = true }: Pick<AnimalPose, 'faces' | 'shadow'> = {}): Drawing => {
  const coat: Paint = ['#FFF6E6', '#E9CFA6']
  return facing(faces, (side) => [
    ...(shadow ? groundShadow(60) : []),
    ...line('M-6 -14L-6 -2L4 0M8 -14L8 -2L18 0', 4, color.honeyDeep),
    ...form(toBalls('-38,-94,8 -22,-46,17'), [coat[1], coat[1]]),
    ...form(toBalls('-54,-82,8 -24,-38,18'), coat, 0.14, side),
    ...form(toBalls('-10,-38,27 12,-40,25'), coat, 0.13, side),
    ...path('M20 -104C16 -116 26 -118 28 -110C30 -120 40 -118 38 -108C46 -112 48 -102 42 -98L22 -96Z', color.red),
    ...form(toBalls('16,-50,18 28,-84,15'), coat, 0.13, side),
    ...path('M40 -92L56 -85L40 -78Z', color.honey),
    ...path('M38 -78C46 -78 46 -66 40 -66C35 -66 35 -74 38 -78Z', color.red),
    ...oval(32, -88, 2.8, 3.8, color.dark),
    ...dot(33, -89.4, 1.1, color.white),
    ...path('M10 -50C-6 -58 -28 -50 -36 -36C-24 -22 8 -22 10 -50Z', coat[1]),
    ...path('M7 -50C-6 -56 -26 -49 -33 -37C-20 -28 2 -28 7 -50Z', coat[0], 0.7),
  ])
}

/** Hangs on nothing here: its feet are on 0, 0. */
export const bat: Drawing = [
  ...path(
    'M-4 -16C-22 -44 -44 -40 -62 -30C-54 -26 -52 -20 -52 -12C-42 -18 -36 -14 -32 -6C-24 -12 -14 -10 -6 -2ZM4 -16C22 -44 44 -40 62 -30C54 -26 52 -20 52 -12C42 -18 36 -14 32 -6C24 -12 14 -10 6 -2Z',
    '#5D4A8A',
  ),
  ...path('M-13 -34L-12 -54L-1 -41L1 -41L12 -54L13 -34Z', '#7A64AE'),
  ...form([[0, -18, 18]], ['#8B74C2', '#6B559C'], 0.13),
  ...[-6, 6].flatMap((x) => [...oval(x, -22, 3.6, 4.6, color.white), ...oval(x + 0.6, -21.4, 2, 2.8, color.dark)]),
  ...line('M-4 -12C-1 -9 1 -9 4 -12', 1.8, color.dark),
]
