import { color } from '../palette'
import { at, both, box, type Drawing, dot, line, path } from '../shapes'
import { picture } from '../svg'

const icon = (size: number, drawing: Drawing) => picture(size, size, drawing)
const grey = '#8A909C'

/** A small coloured disc with a white sign, beside a line of text. */
const badge = (fill: string, sign: Drawing) => icon(32, [...dot(16, 16, 16, fill), ...at(16, 16, sign)])

const female = [
  ...line('M0 2L0 10M-3.5 6.5L3.5 6.5', 2.4, color.white),
  ...line('M0 -8C7 -8 7 2 0 2C-7 2 -7 -8 0 -8Z', 2.4, color.white),
]
const male = [
  ...line('M-2 -4C5 -4 5 7 -2 7C-9 7 -9 -4 -2 -4Z', 2.4, color.white),
  ...line('M2 -2L7.5 -7.5M3 -8L8 -8L8 -3', 2.4, color.white),
]

export const diamond: Drawing = [
  ...path(
    'M9 6L23 6C24 6 24.5 6.3 25 7L29 13C29.5 13.8 29.4 14.5 28.8 15.2L17 28C16.4 28.6 15.6 28.6 15 28L3.2 15.2C2.6 14.5 2.5 13.8 3 13L7 7C7.5 6.3 8 6 9 6Z',
    '#4FC6FF',
  ),
  ...path('M11 13.5L21 13.5L16 28.4C15.6 28.4 15.3 28.3 15 28Z', color.skyLight),
  ...path('M9 6L16 6L11 13.5L2.8 13.5L7 7C7.5 6.3 8 6 9 6Z', color.white, 0.55),
  ...path('M21 13.5L29.2 13.5C29.4 14.1 29.2 14.7 28.8 15.2L17 28C16.7 28.3 16.4 28.4 16 28.4Z', color.skyDark, 0.45),
]

const addPhoto = (fill: string) =>
  icon(32, [...dot(16, 16, 16, color.white), ...dot(16, 16, 13.5, fill), ...line('M16 10L16 22M10 16L22 16', 3.2, color.white)])

export const userCenter = {
  edit: icon(24, [
    ...line('M5 19L6.2 14.8L15.8 5.2C17.6 3.6 20.4 6.4 18.8 8.2L9.2 17.8Z', 2, grey),
    ...line('M13.6 7.4L16.6 10.4', 2, grey),
  ]),
  switch_child: icon(24, [...line('M4 9.5L19 9.5L15 5.5', 2.2, color.sky), ...line('M20 14.5L5 14.5L9 18.5', 2.2, color.sky)]),
  arrow: icon(24, line('M9.5 6L15.5 12L9.5 18', 2.4, '#B9BDC3')),
  girl: badge(color.pink, female),
  boy: badge('#5FB8FF', male),
  birthday: badge(color.honey, [
    ...box(-8, -1, 16, 9, 2.5, color.white),
    ...line('M-8 3C-5 6 -3 0 0 3C3 6 5 0 8 3', 1.8, color.honey),
    ...both(box(-5, -6, 2, 5, 1, color.white), 0),
    ...box(-1, -7, 2, 6, 1, color.white),
  ]),
  diamond: icon(32, diamond),
  phone: badge(
    color.leaf,
    path(
      'M-7 -6.5C-6 -8.5 -3.5 -9 -2.5 -7L-1 -4C-0.5 -2.8 -1.5 -2 -2.5 -1.2C-1.5 1 0.5 3 2.8 3.8C3.5 2.8 4.5 1.6 5.6 2.2L8.2 3.8C9.8 5 8.8 7.4 6.8 8.2C1.5 10 -9.5 -0.5 -7 -6.5Z',
      color.white,
    ),
  ),
  mail: badge(color.sky, [...box(-8.5, -6, 17, 12.5, 3, color.white), ...line('M-6.5 -3L0 2L6.5 -3', 1.8, color.sky)]),
  chat: badge('#FFD84A', [
    ...dot(0, -1, 8, '#4A3128'),
    ...path('M-5 4L-6 9L1 6.5Z', '#4A3128'),
    ...[-3.4, 0, 3.4].flatMap((x) => dot(x, -1, 1.1, '#FFD84A')),
  ]),
  add_photo: addPhoto(color.sky),
  add_photo_adult: addPhoto(color.accent),
}
