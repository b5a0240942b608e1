import { color } from '../../palette'
import { at, type Drawing, dot, line, path } from '../../shapes'
import { facing, form, groundShadow, type Paint, toBalls } from '../form'

/** Stands on 0, 0, about 135 long and 75 high; `stride` sets its legs apart. */
export const tortoise = (
  { faces, eyes = 'open', stride = 0 }: { faces?: 'left' | 'right'; eyes?: 'open' | 'happy'; stride?: number } = {},
  shell: Paint = ['#B98A4E', '#94673A'],
  coat: Paint = ['#9BCB6B', '#74A84B'],
): Drawing =>
  facing(faces, (side) => [
    ...groundShadow(100),
    ...form(toBalls('-48,-20,4 -61,-14,1.6'), coat, 0.14, side),
    ...form(toBalls(`${-24 - stride},-6,6 -26,-22,8`), [coat[1], coat[1]], 0.1, side),
    ...form(toBalls(`${24 + stride},-6,6 24,-22,8`), [coat[1], coat[1]], 0.1, side),
    ...form(toBalls('36,-26,8 56,-44,8'), coat, 0.14, side),
    ...form(toBalls('60,-46,13 66,-43,10'), coat, 0.13, side),
    ...form(toBalls(`${-30 + stride},-6,6.4 -28,-22,8`), coat, 0.14, side),
    ...form(toBalls(`${16 - stride},-6,6.4 18,-22,8`), coat, 0.14, side),
    ...at(0, -9, [
      ...path('M-50 -14C-52 -46 -30 -66 -4 -66C24 -66 44 -44 42 -14C20 -8 -30 -8 -50 -14Z', shell[1]),
      ...path('M-48 -18C-48 -46 -28 -63 -6 -63C16 -63 32 -46 32 -20C10 -15 -28 -14 -48 -18Z', shell[0]),
      ...line('M-16 -61L-26 -40L-8 -28L14 -38L10 -60M-26 -40L-46 -34M-8 -28L-10 -16M14 -38L34 -32', 3.4, color.white, 0.4),
      ...path('M-54 -16C-30 -8 20 -8 46 -16C46 -8 42 -7 36 -6C14 -2 -26 -2 -46 -6C-52 -7 -54 -10 -54 -16Z', '#E9C98C'),
    ]),
    ...(eyes === 'happy' ? line('M60 -48C62 -52 67 -52 69 -48', 2.4, color.dark) : dot(65, -49, 2.9, color.dark)),
    ...(eyes === 'happy' ? [] : dot(66, -50, 1, color.white)),
    ...dot(58, -41, 3.4, color.blush, 0.5),
    ...line('M66 -38C70 -36 74 -38 75 -42', 1.8, color.dark),
  ])
