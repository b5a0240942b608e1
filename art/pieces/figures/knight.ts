import { color } from '../../palette'
import { type Drawing, dot, path } from '../../shapes'
import { lit } from '../lit'
import { lin } from './cast'
import type { Person } from './index'

const helmet: Drawing = [
  ...path('M2 -42C-4 -62 -26 -66 -36 -54C-26 -54 -16 -46 -8 -38Z', color.red),
  ...lit(
    'M-31 4C-35 -24 -20 -42 2 -42C22 -42 34 -26 31 -6L12 -10L6 -2L-8 -4L-12 18C-24 20 -30 14 -31 4Z',
    ['#D6DFE9', '#9FB0C2'],
    4,
  ),
  ...[-22, -14].flatMap((x) => dot(x, -16, 1.8, '#7C8DA1')),
]
/** Lin, in armour. */
export const knight: Person = {
  ...lin,
  hat: helmet,
  top: ['#C3CEDA', '#93A3B6'],
  below: 'skirt',
  bottom: [color.red, color.redDeep],
}
