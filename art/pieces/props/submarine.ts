import { color } from '../../palette'
import { at, box, type Drawing, dot, line, path, within } from '../../shapes'
import { figure, type Person } from '../figures'

/** Two friends in a submarine that goes to the right; 520 long around 0, 0. */
export const submarine = (...crew: [Person, Person]): Drawing => [
  ...line('M60 -96L60 -142L96 -142', 12, '#D98A12'),
  ...path('M-190 6C-190 -60 -120 -84 0 -84C110 -84 170 -50 180 6C170 62 110 92 0 92C-120 92 -190 66 -190 6Z', '#E9A11E'),
  ...path('M-190 2C-190 -60 -120 -84 0 -84C100 -84 150 -58 160 -8C150 40 100 70 -10 72C-120 72 -186 50 -190 2Z', color.sun),
  ...box(6, -108, 90, 34, 12, '#E9A11E'),
  ...crew.flatMap((who, index) => {
    const x = index * 100 - 96
    return [
      ...dot(x, 0, 42, '#E9A11E'),
      ...dot(x, 0, 33, '#BFEFFB'),
      ...within(dot(x, 0, 33, ''), at(x, 134, figure(who, { view: 'front', mouth: 'open', shadow: false }), { scale: 0.95 })),
    ]
  }),
  ...path('M-182 -8L-246 -52L-246 66L-182 22Z', color.red),
  ...path('M184 6L330 -70L330 80Z', '#FFF3C4', 0.35),
  ...dot(170, 6, 15, '#FFF3C4'),
]
