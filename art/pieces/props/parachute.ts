import { color } from '../../palette'
import { type Drawing, line, path, within } from '../../shapes'
import { gleam } from '../lit'

const canopy =
  'M-92 -26C-92 -70 -52 -94 0 -94C52 -94 92 -70 92 -26C80 -38 62 -38 50 -26C38 -38 14 -38 0 -26C-14 -38 -38 -38 -50 -26C-62 -38 -80 -38 -92 -26Z'
/** 184 wide; its cords meet at 0, 34. */
export const parachute = (cords = '#8FA3B5'): Drawing => [
  ...line('M-91 -27L-6 34M-50 -27L-3 34M0 -27L0 34M50 -27L3 34M91 -27L6 34', 2.4, cords),
  ...path(canopy, color.redDeep),
  ...within(path(canopy, ''), [
    ...path('M-100 0L-100 -100L0 -94C-40 -80 -52 -54 -50 0Z', color.red),
    ...path('M-50 0C-52 -54 -30 -84 0 -94C30 -84 52 -54 50 0Z', color.white),
    ...path('M0 0L0 -94C30 -84 52 -54 50 0Z', '#DCE8F2'),
  ]),
  ...gleam('M-76 -50C-70 -66 -58 -76 -42 -82', 7, 0.5),
]
