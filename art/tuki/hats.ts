import { color } from '../palette'
import { box, type Drawing, dot, line, path } from '../shapes'

// Hats sit on the head's box of 180 × 110.
export const beret: Drawing = [
  ...path('M42 30C34 8 66 -8 96 -6C130 -4 146 14 136 28C112 16 68 16 42 30Z', color.red),
  ...path('M104 -5.5C132 -2 146 14 136 28C128 24 118 21 108 20C116 12 114 2 104 -5.5Z', color.redDeep, 0.6),
  ...line('M92 -6L96 -14', 5, color.redDeep),
]
export const headphones: Drawing = [
  ...line('M24 56C20 -12 160 -12 156 56', 7, color.grape),
  ...box(10, 44, 20, 34, 9, color.grapeDeep),
  ...box(150, 44, 20, 34, 9, color.grapeDeep),
]
export const mortarboard: Drawing = [
  ...path('M58 22C60 10 120 10 122 22L122 6L58 6Z', '#34508F'),
  ...path('M90 -16L146 2L90 20L34 2Z', '#3F62B0'),
  ...line('M90 2L136 8L137 24', 2.6, color.sun),
  ...dot(137, 27, 4, color.sun),
]
export const winterHat: Drawing = [
  ...path('M38 32C38 -12 76 -22 112 -14C134 -10 150 4 158 30C148 18 140 16 134 20L136 34Z', color.red),
  ...dot(158, 34, 10, color.white),
  ...path('M30 34C30 22 150 22 150 34C150 46 30 46 30 34Z', color.white),
]
