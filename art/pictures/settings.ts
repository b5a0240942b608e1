import { color } from '../palette'
import { at, box, type Drawing, dot, line, path } from '../shapes'
import { picture } from '../svg'

type Tone = readonly [glyph: string, ground: string]
const blue: Tone = [color.skyDeep, color.skySoft]
const green: Tone = [color.leafDeep, color.leafSoft]
const yellow: Tone = [color.honeyDeep, color.honeySoft]
const violet: Tone = [color.grape, color.grapeSoft]
const coral: Tone = [color.red, color.redSoft]

const weight = 2.3
/** A sign on a pale disc, at the head of a line of the user centre. */
const sign = ([fill, ground]: Tone, draw: (fill: string) => Drawing) =>
  picture(40, 40, [...dot(20, 20, 20, ground), ...at(20, 20, draw(fill), { scale: 1.05 })])

const screen = (fill: string) =>
  line('M-7 -7L7 -7C8.3 -7 9 -6.3 9 -5L9 5C9 6.3 8.3 7 7 7L-7 7C-8.3 7 -9 6.3 -9 5L-9 -5C-9 -6.3 -8.3 -7 -7 -7Z', weight, fill)
const person = (fill: string) => [
  ...line('M0 -8.5C5 -8.5 5 -1.5 0 -1.5C-5 -1.5 -5 -8.5 0 -8.5Z', weight, fill),
  ...line('M-7.5 8C-7.5 1.5 7.5 1.5 7.5 8', weight, fill),
]

export const settings = {
  eye_shield: sign(green, (fill) => [
    ...line('M-9.5 0C-5 -7.5 5 -7.5 9.5 0C5 7.5 -5 7.5 -9.5 0Z', weight, fill),
    ...dot(0, 0, 2.8, fill),
  ]),
  send_log: sign(blue, (fill) => [
    ...line('M8.5 -8L-8.5 -1.5L-1.5 1.5L1.5 8.5Z', weight, fill),
    ...line('M8.5 -8L-1.5 1.5', weight, fill),
  ]),
  beginner_guide: sign(yellow, (fill) => [
    ...line(
      'M0 -5.5C-2.5 -7.5 -6 -7.5 -8.5 -6.5L-8.5 6C-6 5 -2.5 5 0 7C2.5 5 6 5 8.5 6L8.5 -6.5C6 -7.5 2.5 -7.5 0 -5.5Z',
      weight,
      fill,
    ),
    ...line('M0 -5.5L0 7', weight, fill),
  ]),
  check_update: sign(violet, (fill) => [
    ...line('M0 5L0 -8M-5 -3.5L0 -8.5L5 -3.5', weight, fill),
    ...line('M-8 4L-8 6C-8 7.5 -7 8.5 -5.5 8.5L5.5 8.5C7 8.5 8 7.5 8 6L8 4', weight, fill),
  ]),
  settings: sign(coral, (fill) => [
    ...line('M-9 -4.5L9 -4.5M-9 4.5L9 4.5', weight, fill),
    ...[
      [-3, -4.5],
      [4, 4.5],
    ].flatMap(([x, y]) => [...dot(x!, y!, 3.9, fill), ...dot(x!, y!, 1.7, color.white)]),
  ]),
  system: sign(green, (fill) => [
    ...line('M0 -9L7.5 -6L7.5 0C7.5 5 4 7.8 0 9.5C-4 7.8 -7.5 5 -7.5 0L-7.5 -6Z', weight, fill),
    ...line('M-3 0L-0.8 2.4L3.4 -2.4', weight, fill),
  ]),
  account: sign(blue, person),
  language: sign(violet, (fill) => [
    ...line('M0 -8.8C12 -8.8 12 8.8 0 8.8C-12 8.8 -12 -8.8 0 -8.8Z', weight, fill),
    ...line('M0 -8.5C-5 -4 -5 4 0 8.5M0 -8.5C5 -4 5 4 0 8.5M-8.5 0L8.5 0', 1.9, fill),
  ]),
  clear_cache: sign(yellow, (fill) => [
    ...line('M-8.5 -5.5L8.5 -5.5M-3 -5.5L-3 -8.5L3 -8.5L3 -5.5', weight, fill),
    ...line('M-6.5 -5.5L-5.5 7C-5.4 8.2 -4.8 8.8 -3.6 8.8L3.6 8.8C4.8 8.8 5.4 8.2 5.5 7L6.5 -5.5', weight, fill),
  ]),
  sound: sign(coral, (fill) => [
    ...line('M-8.5 -3L-5 -3L0 -7L0 7L-5 3L-8.5 3Z', weight, fill),
    ...line('M4 -3.5C6 -1.5 6 1.5 4 3.5M6.5 -6.5C10.5 -3 10.5 3 6.5 6.5', weight, fill),
  ]),
  device_check: sign(blue, (fill) => [...screen(fill), ...line('M-3.5 0L-0.8 2.6L4 -2.6', weight, fill)]),
  contact: sign(green, (fill) => [
    ...line(
      'M-6 -7.5L6 -7.5C7.7 -7.5 8.7 -6.5 8.7 -5L8.7 2C8.7 3.5 7.7 4.5 6 4.5L0 4.5L-4.5 8.5L-4.5 4.5L-6 4.5C-7.7 4.5 -8.7 3.5 -8.7 2L-8.7 -5C-8.7 -6.5 -7.7 -7.5 -6 -7.5Z',
      weight,
      fill,
    ),
    ...[-3.6, 0, 3.6].flatMap((x) => dot(x, -1.5, 1.3, fill)),
  ]),
  film: sign(coral, (fill) => [...screen(fill), ...path('M-2.5 -3.6L4 0L-2.5 3.6Z', fill)]),
  unsubscribe: sign(coral, (fill) => [...at(-2, 0, person(fill), { scale: 0.92 }), ...box(3.5, -4, 7, weight, weight / 2, fill)]),
  camera: sign(blue, (fill) => [
    ...line(
      'M-7 -5L-4.5 -5L-3 -7.5L3 -7.5L4.5 -5L7 -5C8.3 -5 9 -4.3 9 -3L9 5.5C9 6.8 8.3 7.5 7 7.5L-7 7.5C-8.3 7.5 -9 6.8 -9 5.5L-9 -3C-9 -4.3 -8.3 -5 -7 -5Z',
      weight,
      fill,
    ),
    ...line('M0 -2.2C4.6 -2.2 4.6 4.6 0 4.6C-4.6 4.6 -4.6 -2.2 0 -2.2Z', weight, fill),
  ]),
  photos: sign(yellow, (fill) => [
    ...screen(fill),
    ...dot(-4, -2.6, 1.7, fill),
    ...line('M-8 5.5L-2.5 0.5L1 3.5L4 0.5L8.5 4.5', weight, fill),
  ]),
  microphone: sign(violet, (fill) => [
    ...line(
      'M0 -9C3.4 -9 3.6 -7 3.6 -5.5L3.6 -1C3.6 0.5 3.4 2.5 0 2.5C-3.4 2.5 -3.6 0.5 -3.6 -1L-3.6 -5.5C-3.6 -7 -3.4 -9 0 -9Z',
      weight,
      fill,
    ),
    ...line('M-7.5 -1C-7.5 8.5 7.5 8.5 7.5 -1M0 6L0 9.5', weight, fill),
  ]),
}
