import type { Drawing } from '../../shapes'
import { round } from './line'
import { crayon, crayonIn } from './tools'

// What stands along a road of wax.

export const drawnCar = (x: number, y: number, fill: string): Drawing => [
  ...crayonIn(
    `${x - 34},${y} ${x - 30},${y - 18} ${x - 14},${y - 20} ${x - 6},${y - 36} ${x + 18},${y - 36} ${x + 26},${y - 18} ${x + 38},${y - 14} ${x + 38},${y}`,
    fill,
    { gap: 5 },
  ),
  ...crayon(round(x - 16, y + 2, 7, 7, 7), '#3A3A44', 5, { closed: true }),
  ...crayon(round(x + 20, y + 2, 7, 7, 7), '#3A3A44', 5, { closed: true }),
]
export const drawnHouse = (x: number, y: number, fill: string): Drawing => [
  ...crayon(`${x - 26},${y} ${x - 26},${y - 40} ${x + 26},${y - 40} ${x + 26},${y} ${x - 26},${y}`, '#3A5AA8', 4.6),
  ...crayonIn(`${x - 36},${y - 40} ${x},${y - 74} ${x + 36},${y - 40}`, fill, { gap: 5 }),
  ...crayon(`${x - 6},${y} ${x - 6},${y - 20} ${x + 8},${y - 20} ${x + 8},${y}`, '#8A4A34', 4),
]
