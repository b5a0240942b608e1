/*
 * Draws the app's small icons and controls. Glyph helpers return bare shapes around the origin;
 * frame helpers move a glyph to the middle of a square, scale it and put a disc behind it where
 * needed; the exported table combines the two with colours. One shape thus serves many icons, and
 * changing a glyph changes every entry built on it.
 */
import { color } from '../palette'
import { coin, sparkle, star } from '../pieces/things'
import { at, box, type Drawing, dot, line, path } from '../shapes'
import { picture } from '../svg'
import { arm, armLength, hands } from '../tuki/body'
import { logo } from './app'

/**
 * Shared by the outline and the inner lines of the calendar, so that both stay one tone.
 */
const grey = '#8A909C'

/**
 * The origin is the upper left corner and nothing is centred here: the caller moves a glyph to
 * half the size, such as 8, 8 for 16.
 */
const icon = (size: number, drawing: Drawing) => picture(size, size, drawing)

// Glyphs lie around 0, 0 and are about 24 units large; `weight` is the width of their line.
const left = (weight: number, fill: string) => line('M4 -8L-4 0L4 8', weight, fill)
/**
 * Spans y -3.5 to 3.5, so it sits exactly in the middle. At scale 0.72 it is about 10 wide and 5
 * high.
 */
const down24 = (weight: number, fill: string) => line('M-7 -3.5L0 3.5L7 -3.5', weight, fill)
/**
 * A filled triangle pointing down, with a curve at each corner. Its halves mirror each other
 * across x 0, so a change on one side needs its twin.
 */
const triangle = (fill: string) =>
  path('M-7 -4.5C-8.5 -4.5 -9.3 -3 -8.3 -1.8L-1.5 5.8C-0.7 6.7 0.7 6.7 1.5 5.8L8.3 -1.8C9.3 -3 8.5 -4.5 7 -4.5Z', fill)
/**
 * Both strokes belong to one path, so their crossing is painted once.
 */
const cross = (weight: number, fill: string) => line('M-7 -7L7 7M7 -7L-7 7', weight, fill)
/**
 * Its farthest point, 6, -4, lies about 7.2 from the origin, so even at scale 1.2 it stays well
 * inside the radio disc of 14.
 */
const tick = (weight: number, fill: string) => line('M-5.5 0.5L-1.5 4.5L6 -4', weight, fill)
/** Soft triangles and bars, for sound and film. */
const play = (fill: string) => path('M-6 -9C-6 -11 -4 -12 -2 -11L10 -3C13 -1 13 1 10 3L-2 11C-4 12 -6 11 -6 9Z', fill)
/**
 * The bars lie at -9 to -2 and 2 to 9, even around the origin, and are about as high as `play`, so
 * swapping the two does not make a button jump.
 */
const pause = (fill: string) => [...box(-9, -11, 7, 22, 3, fill), ...box(2, -11, 7, 22, 3, fill)]
/**
 * An open ring whose upper left end runs into a solid arrowhead. `weight` thickens only the ring;
 * the head keeps its size.
 */
const refresh = (weight: number, fill: string) => [
  ...line('M-7.5 3.5C-5 10 5 11 8 4C11 -3 5 -10 -2 -8.5C-4.5 -8 -6 -6.5 -7.5 -4.5', weight, fill),
  ...path(
    'M-10.5 -10.5C-11.5 -10.5 -12 -9.5 -11.8 -8.5L-10 -1.5C-9.7 -0.5 -8.5 -0.2 -7.7 -0.8L-2.2 -5C-1.4 -5.7 -1.5 -7 -2.5 -7.4Z',
    fill,
  ),
]

/** Reads on every coloured ground, light or dark. */
const onDisc = (glyph: Drawing) => icon(56, [...dot(28, 28, 26, '#0B4F7A', 0.26), ...at(28, 28, glyph, { scale: 1.3 })])
/**
 * The darker disc goes first and sits 3 units lower, so a rim of it shows below the upper one and
 * touches the icon's lower edge at 56. The glyph follows the upper disc's centre at y 27, not the
 * icon's.
 */
const button = (glyph: Drawing, top: string, bottom: string) =>
  icon(56, [...dot(28, 30, 26, bottom), ...dot(28, 27, 26, top), ...at(28, 27, glyph, { scale: 1.05 })])
/**
 * Has no scale of its own; callers that need one wrap the glyph in `at(0, 0, …)` first.
 */
const small = (glyph: Drawing) => icon(24, at(12, 12, glyph))

/**
 * Drawn in the icon's own coordinates from 0 to 20, not around the origin. The three bars share a
 * foot at 13.5 and are 2.5, 5 and 3.5 high.
 */
const report = (ink: string) =>
  icon(20, [
    ...line(
      'M5 2.5L12 2.5L16 6.5L16 15.5C16 16.7 15.3 17.5 14 17.5L6 17.5C4.7 17.5 4 16.7 4 15.5L4 4.5C4 3.2 4.3 2.5 5 2.5Z',
      1.7,
      ink,
    ),
    ...line('M7 13.5L7 11M10 13.5L10 8.5M13 13.5L13 10', 1.7, ink),
  ])

/**
 * Arrows to the right are `left` with a negative horizontal scale. Small scales go with heavy
 * lines to keep strokes alike: 4.4 × 0.6 is 2.64, close to the 2.6 of an unscaled glyph. Empty
 * boxes and radios are a white disc on a grey one, so the difference of the radii, 11 - 9.2 = 1.8,
 * is the ring. `star` and `star_shadow` share position and scale and cover each other exactly.
 * `finger` hangs a hand at the end of an arm and turns both by 172 degrees, so that it points up
 * from the lower edge.
 */
export const icons = {
  audio_play: button(play(color.white), color.honey, color.honeyDeep),
  audio_pause: button(pause(color.white), color.honey, color.honeyDeep),
  page_back: onDisc(left(4.2, color.white)),
  page_close: onDisc(at(0, 0, cross(4.2, color.white), { scale: 0.95 })),
  close_white: icon(40, [
    ...line('M20 2C44 2 44 38 20 38C-4 38 -4 2 20 2Z', 2.6, color.white),
    ...at(20, 20, cross(3.4, color.white), { scale: 0.85 }),
  ]),
  page_back_sm: small(left(2.6, '#282B31')),
  page_close_sm: small(cross(2.6, '#282B31')),
  video_play: icon(56, at(28, 28, play(color.white), { scale: 1.5 })),
  video_pause: icon(56, at(28, 28, pause(color.white), { scale: 1.4 })),
  video_play_pl: icon(56, at(28, 28, play(color.grape), { scale: 1.5 })),
  video_pause_pl: icon(56, at(28, 28, pause(color.grape), { scale: 1.4 })),
  arrow_right: small(at(0, 0, left(3, color.sky), { scale: [-0.85, 0.85] })),
  arrow_down: small(triangle(color.sky)),
  arrow_down_adult: small(triangle(color.accent)),
  arrow_right_white: icon(16, at(8, 8, left(4.4, color.white), { scale: [-0.6, 0.6] })),
  arrow_right_dark: icon(16, at(8, 8, left(4.4, '#282B31'), { scale: [-0.6, 0.6] })),
  gray_arrow_right: small(at(0, 0, left(2.6, color.stoneDeep), { scale: [-0.85, 0.85] })),
  gray_arrow_down: small(down24(2.8, color.stoneDeep)),
  arrow_fold: small(down24(2.4, '#B9BDC3')),
  coin: icon(48, at(24, 24, coin, { scale: 0.47 })),
  star: icon(48, at(24, 23, star(), { scale: 0.44 })),
  star_shadow: icon(48, at(24, 23, star('#D5DBE5', 0.5), { scale: 0.44 })),
  sparkle: icon(16, at(8, 8, sparkle(color.white), { scale: 0.4 })),
  brand_logo: icon(120, logo(120)),
  refresh: icon(56, [
    ...dot(28, 28, 28, color.white, 0.3),
    ...dot(28, 28, 24, color.white),
    ...at(28, 28, refresh(3.6, color.sky), { scale: 1.2 }),
  ]),
  refresh_adult: icon(38, at(19, 19, refresh(3.2, color.accent), { scale: 1.05 })),
  check_on: icon(24, [...dot(12, 12, 11, color.sky), ...at(12, 12, tick(2.8, color.white))]),
  check_on_adult: icon(24, [...dot(12, 12, 11, color.accent), ...at(12, 12, tick(2.8, color.white))]),
  check_off: icon(24, [...dot(12, 12, 11, '#C4C8D0'), ...dot(12, 12, 9.2, color.white)]),
  radio_on: icon(30, [...dot(15, 15, 14, color.sky), ...at(15, 15, tick(2.8, color.white), { scale: 1.2 })]),
  radio_on_adult: icon(30, [...dot(15, 15, 14, color.accent), ...at(15, 15, tick(2.8, color.white), { scale: 1.2 })]),
  radio_off: icon(30, [...dot(15, 15, 14, '#D5D9E0'), ...dot(15, 15, 11.8, color.white)]),
  finished: icon(18, [
    ...dot(9, 9, 8.6, color.white),
    ...dot(9, 9, 7.4, '#5CCF86'),
    ...at(9, 9, tick(3.2, color.white), { scale: 0.62 }),
  ]),
  tick: icon(32, at(16, 16, tick(2.9, '#68D68A'), { scale: 1.7 })),
  dropdown_arrow: icon(16, at(8, 8, down24(3.4, color.white), { scale: 0.72 })),
  dropdown_arrow_solid: icon(16, at(8, 8, triangle(color.white), { scale: 0.8 })),
  playback: icon(18, [...dot(9, 9, 8.5, '#68D68A'), ...at(9, 9, play(color.white), { scale: 0.42 })]),
  new: picture(24, 18, [
    ...box(0, 0, 24, 18, 9, color.red),
    ...at(9.6, 9.6, sparkle(color.white), { scale: 0.36 }),
    ...at(17.8, 5.8, sparkle(color.white), { scale: 0.19 }),
  ]),
  finger: icon(72, at(40, 72, [...arm(), ...at(0, armLength, hands.point)], { turn: 172 })),
  calendar: icon(20, [
    ...line(
      'M5 4.5L15 4.5C16.5 4.5 17.5 5.5 17.5 7L17.5 14.5C17.5 16 16.5 17 15 17L5 17C3.5 17 2.5 16 2.5 14.5L2.5 7C2.5 5.5 3.5 4.5 5 4.5Z',
      1.7,
      grey,
    ),
    ...line('M2.8 8.8L17.2 8.8M6.5 2.5L6.5 5.5M13.5 2.5L13.5 5.5', 1.7, grey),
  ]),
  report: report(color.accent),
  report_seen: report('#B9BDC3'),
  globe: small([
    ...line('M0 -8.8C12 -8.8 12 8.8 0 8.8C-12 8.8 -12 -8.8 0 -8.8Z', 1.8, '#676B75'),
    ...line('M0 -8.5C-5 -4 -5 4 0 8.5M0 -8.5C5 -4 5 4 0 8.5M-8.5 0L8.5 0', 1.6, '#676B75'),
  ]),
}
