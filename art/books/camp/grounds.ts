import { color } from '../../palette'
import { tufts } from '../../pieces/landscape/plants'
import { heapedCloud, moon, stars } from '../../pieces/landscape/sky'
import { hill } from '../../pieces/nature'
import { at, box, type Drawing, down, scatter, within } from '../../shapes'

// Where the short books of the reading camp take place: outside, and at home.

const airs = {
  day: ['#6CCBF5', '#DDF6FB', '#A5E3B4', '#7FD59A', '#4DB37F'],
  morning: ['#FFD98A', '#FFF6DD', '#BDE59A', '#9AD67F', '#62B765'],
  rain: ['#7E9BB5', '#C3D5DF', '#8FB8A6', '#77A792', '#4E8674'],
  snow: ['#AFC8EC', '#F0F6FF', '#E4EEFB', '#F8FBFF', '#D3E2F6'],
  night: ['#1C2B5E', '#6A7CC4', '#3A4E96', '#33468C', '#22306B'],
} as const
export const outside = (air: keyof typeof airs, inSky: Drawing = []): Drawing => {
  const [above, below, far, near, front] = airs[air]
  return [
    ...box(0, 0, 2001, 1125, 0, down(0, 900, above, below)),
    ...(air === 'night' ? stars(2001, 640, 90, 5) : []),
    ...(air === 'day' ? at(1530, 470, heapedCloud(), { scale: 1.1 }) : []),
    ...inSky,
    ...hill('0,780 600,720 1200,780 2001,730', 1125, far),
    ...hill('0,890 500,850 1200,890 2001,860', 1125, down(850, 1125, near, front)),
    ...(air === 'snow' ? [] : at(60, 910, tufts(1880, 190, 50, front, 5))),
  ]
}

/** A room whose window shows the day or the moon. */
export const inside = (isNight = false, [wall, light]: readonly [string, string] = ['#FFE3C2', '#FFF3E0']): Drawing => [
  ...box(0, 0, 2001, 1125, 0, isNight ? down(0, 900, '#4A4C93', '#8E7FC4') : down(0, 900, wall, light)),
  ...scatter('120,0 420,0 720,0 1020,0 1320,0 1620,0 1920,0', box(-34, 0, 68, 890, 0, color.white, isNight ? 0.05 : 0.25)),
  ...box(0, 880, 2001, 245, 0, isNight ? down(880, 1125, '#6B5A94', '#54457C') : down(880, 1125, '#E6B98A', '#CF9A66')),
  ...box(0, 870, 2001, 16, 0, isNight ? '#B9AEE0' : color.white),
  ...box(1390, 300, 300, 300, 20, isNight ? '#B9AEE0' : color.white),
  ...within(box(1410, 320, 260, 260, 10, ''), [
    ...box(1410, 320, 260, 260, 0, isNight ? down(320, 580, '#1C2B5E', '#5C6FB8') : down(320, 580, '#8FD8F7', '#DDF6FB')),
    ...(isNight
      ? [...at(1410, 320, stars(250, 220, 20, 4)), ...at(1590, 410, moon(36))]
      : at(1550, 470, heapedCloud(), { scale: 0.7 })),
  ]),
]
