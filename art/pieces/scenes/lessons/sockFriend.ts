import { color } from '../../../palette'
import { at, box, type Drawing, dot, down, line, oval, path, scatter, within } from '../../../shapes'
import { picture } from '../../../svg'
import { glow, moon, stars } from '../../landscape/sky'
import { lit } from '../../lit'
import { tukiAt } from '../../mascot/standing'

// Bob is a sock, and nobody sleeps better beside Tuki.

const woollen = 'M40 92L-22 92L-20 -6C-20 -20 -32 -28 -52 -34C-78 -42 -74 -76 -48 -76L2 -74C30 -72 42 -52 42 -26Z'
const bob: Drawing = [
  ...lit(woollen, [color.red, color.redDeep], 8),
  ...within(path(woollen, ''), [
    ...box(-60, 16, 120, 13, 0, color.cream),
    ...box(-60, 42, 120, 13, 0, color.cream),
    ...dot(-70, -58, 24, color.cream),
    ...dot(48, -70, 26, color.cream),
  ]),
  ...box(-28, 72, 74, 26, 9, '#C8432A'),
  ...box(-28, 72, 66, 22, 8, color.redDeep),
  ...line('M-38 -56C-34 -52 -28 -52 -24 -56M-10 -56C-6 -52 0 -52 4 -56', 3.6, color.dark),
  ...line('M-28 -42C-22 -36 -14 -36 -8 -42', 3.2, color.dark),
]

const window: Drawing = [
  ...box(372, 14, 92, 104, 12, '#7F8FD0'),
  ...within(box(380, 22, 76, 88, 6, ''), [
    ...box(380, 22, 76, 88, 0, '#1C2B5E'),
    ...at(380, 22, stars(76, 88, 10, 3)),
    ...at(420, 56, moon(14)),
  ]),
]

const blanket = 'M40 246C120 220 360 220 440 246L452 310L28 310Z'
export const sockFriend = picture(480, 300, [
  ...box(0, 0, 480, 300, 0, down(0, 300, '#34448C', '#5A69B4')),
  ...window,
  ...at(70, 120, glow(170, '#FFE0A0', 0.6)),
  ...box(40, 96, 400, 240, 40, '#9A6338'),
  ...box(40, 96, 392, 240, 40, color.wood),
  ...lit(
    'M84 142C80 112 96 108 124 114C200 124 280 124 356 114C384 108 400 112 396 142C392 180 392 210 396 250L84 250C88 210 88 180 84 142Z',
    ['#E1ECF9', '#B9CCE4'],
    8,
  ),
  ...tukiAt(174, 326, 1, { eyes: 'asleep', tilt: 4, shadow: false }),
  ...path(blanket, color.leafDeep),
  ...within(path(blanket, ''), [
    ...path('M28 240C120 212 350 212 436 240L440 310L20 310Z', color.leaf),
    ...scatter('90,262 150,284 214,254 276,284 338,256 396,282', dot(0, 0, 10, color.white, 0.45)),
  ]),
  ...path('M34 242C120 214 360 214 446 242C452 250 450 262 444 266C360 240 120 240 36 266C30 262 28 250 34 242Z', '#DCE8F2'),
  ...path('M34 239C120 211 360 211 446 239C450 246 448 256 442 260C360 234 120 234 38 260C32 256 30 246 34 239Z', color.white),
  ...oval(338, 250, 40, 6, '#1E5A4E', 0.2),
  ...at(334, 170, bob, { scale: 0.86, turn: 4 }),
])
