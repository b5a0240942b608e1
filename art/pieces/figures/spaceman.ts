import { color } from '../../palette'
import { type Drawing, dot, line } from '../../shapes'
import type { Paint } from '../form'
import type { Person } from './index'

const round = (r: number) => `M0 ${-r}C${r * 1.33} ${-r} ${r * 1.33} ${r} 0 ${r}C${-r * 1.33} ${r} ${-r * 1.33} ${-r} 0 ${-r}`
/** Open in front. */
const helmet: Drawing = [...line(round(29), 13, '#C4D6E6'), ...line(round(30), 9, color.white), ...dot(0, -31, 4.4, color.red)]

export const suitPaint: Paint = ['#FF9A3D', '#E2761B']
/** Just back from space. */
export const spaceman: Person = {
  age: 'grown',
  hairColor: 'brown',
  hat: helmet,
  top: suitPaint,
  bottom: suitPaint,
  shoes: ['#5B6680', '#3E4657'],
}
