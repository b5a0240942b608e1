/*
 * Makes the pictures for the tab bars: colourful round ones for the sections of a subject, plain
 * two-toned ones for adults, and the white sheets that lie under a chosen tab. All of them are
 * built once on loading. The two kinds of tab count differently: pieces for tab are drawn around
 * 0, 0 and moved to the middle, while pieces for plain use places from 0 to 56 as they are.
 */
import { color } from '../palette'
import { frame, peak, piano, pictureBook, ruler, sprout } from '../pieces/school'
import {
  bubble,
  bulb,
  closedBook,
  microphone,
  note,
  openBook,
  palette,
  pencil,
  quaver,
  star,
  talk,
  trophy,
} from '../pieces/things'
import { magnifier, rocket, tent } from '../pieces/world'
import { at, box, type Drawing, dot, line, path } from '../shapes'
import { picture } from '../svg'
import { solids } from './subjects'

/**
 * Moves the drawing to the middle of the disc and shrinks it to 0.53. Something 100 by 100 around
 * 0, 0 then has its corners about 37.5 from the middle, just inside the radius of 40.
 */
const tab = (ground: string, drawing: Drawing) =>
  picture(80, 80, [...dot(40, 40, 40, ground), ...at(40, 40, drawing, { scale: 0.53 })])

/**
 * Three books from the bottom up, 21 apart, with a star on top. Only their width is scaled, to
 * 0.95, 0.84 and 0.76, so they stay equally thick and the steps of 21 still fit.
 */
const books: Drawing = [
  ...at(-2, 34, closedBook(color.sky, color.skyDeep), { scale: [0.95, 1] }),
  ...at(4, 13, closedBook(color.honey, color.honeyDeep), { scale: [0.84, 1] }),
  ...at(-4, -8, closedBook(color.red, color.redDeep), { scale: [0.76, 1] }),
  ...at(0, -33, star(), { scale: 0.34 }),
]

/** The sections of a subject's home. */
export const homeTabs = {
  starter_course: tab(color.leafSoft, sprout),
  major_course: tab(color.skySoft, openBook()),
  minor_course: tab('#FFE8D6', magnifier(color.red, color.white)),
  reach_course: tab(color.leafSoft, at(0, 4, peak)),
  advanced_course: tab(color.grapeSoft, at(0, 0, rocket, { scale: 0.86, turn: 32 })),
  textbook: tab(color.redSoft, books),
  book: tab(color.honeySoft, pictureBook),
  reading: tab('#FFF3C4', [...at(0, 32, tent()), ...at(32, -32, star(), { scale: 0.22 })]),
  art_course: tab(color.redSoft, [...palette, ...at(30, -8, pencil(color.leaf, color.leafDeep), { scale: 0.76, turn: 32 })]),
  gallery: tab(color.skySoft, frame),
  comments: tab(color.honeySoft, [
    ...at(0, -6, bubble(92, 66, color.honey)),
    ...at(0, -7, star(color.white, 0), { scale: 0.42 }),
  ]),
  speech_course: tab('#FFE8D6', [
    ...at(-12, 2, microphone(), { turn: -14 }),
    ...at(30, -26, talk(48, 36, color.white, color.red)),
  ]),
  piano_base: tab(color.grapeSoft, piano),
  piano_test: tab(color.honeySoft, [...at(-6, 2, trophy, { scale: 0.95 }), ...at(34, -24, quaver(), { scale: 0.5, turn: 8 })]),
  piano_others: tab(color.pinkSoft, at(4, 2, note(color.pink, '#F0729A'), { scale: 0.95 })),
  math_course: tab('#FFF3C4', at(1, 0, solids, { scale: 0.94 })),
  math_course_intro: tab(color.skySoft, at(0, 0, ruler, { scale: 0.9 })),
  speculative_course: tab(color.leafSoft, bulb),
}

// The adult look: two tones of one colour, no ground.
const { accent, accentLight, white } = color
/**
 * No shift and no scale here, so a drawing made around 0, 0 would end up in the upper left corner.
 */
const plain = (drawing: Drawing) => picture(56, 56, drawing)
/**
 * The right page mirrors the left one around x = 28: 8 becomes 48 and 22 becomes 34. Both share
 * the fold from 14 to 46, so a change on one side needs its twin on the other.
 */
const openPages = [
  ...path('M28 14C22 9 13 9 8 11L8 43C14 41 22 41 28 46Z', accent),
  ...path('M28 14C34 9 43 9 48 11L48 43C42 41 34 41 28 46Z', accentLight),
]

/**
 * The paler tone mostly goes first and the strong one over it, as with the two people in
 * general1v1. The bars in advanced grow upwards from a common floor: 34 + 14, 25 + 23 and 16 + 32
 * all make 48.
 */
export const adultTabs = {
  general: plain(openPages),
  general1v1: plain([
    ...dot(39, 22, 8, accentLight),
    ...path('M36 46C38 40 36 36 33 34C42 30 52 36 52 46Z', accentLight),
    ...dot(20, 20, 10, accent),
    ...path('M4 46C4 29 36 29 36 46Z', accent),
  ]),
  advanced: plain([
    ...box(8, 34, 10, 14, 3, accentLight),
    ...box(23, 25, 10, 23, 3, accentLight),
    ...box(38, 16, 10, 32, 3, accent),
    ...line('M9 23L21 13L27 18L37 8', 4, accent),
  ]),
  timetable: plain([
    ...box(7, 11, 42, 37, 8, accentLight),
    ...path('M7 24L7 19C7 15 11 11 15 11L41 11C45 11 49 15 49 19L49 24Z', accent),
    ...box(16, 6, 5, 11, 2.5, accent),
    ...box(35, 6, 5, 11, 2.5, accent),
    ...box(15, 30, 8, 7, 2, white),
    ...box(27, 30, 8, 7, 2, white),
  ]),
  credit: plain([...box(6, 13, 44, 31, 8, accentLight), ...box(6, 20, 44, 7, 0, accent), ...box(12, 34, 14, 4.5, 2.2, white)]),
  following: plain([
    ...path('M28 47C10 35 5 27 7 19C9 9 22 8 28 18C34 8 47 9 49 19C51 27 46 35 28 47Z', accent),
    ...path('M14 20C15 16 19 15 22 17C18 18 16 20 15 24C14 23 14 21 14 20Z', white, 0.7),
  ]),
}

/** The white sheet under the chosen tab of a tab bar; its feet reach under the neighbours as far as its corners are round. */
const slider = (width: number, feet = 20) => {
  // The upright sides stand one foot in from either end: a width of 184 with feet of 20 puts them
  // at 20 and 164. The upper corners are round by the same amount, so the flat top runs from 40 to
  // 144, and the width must be more than four times feet for any of it to remain. The 0.45 places
  // the control points so that the corner comes close to a quarter circle. The flare at the bottom
  // is always 20 high, from 40 to 60, whatever feet is.
  const [left, right] = [feet, width - feet]
  return picture(
    width,
    60,
    path(
      `M0 60C12 60 ${left} 52 ${left} 40L${left} ${feet}C${left} ${feet * 0.45} ${left + feet * 0.45} 0 ${left + feet} 0L${right - feet} 0C${right - feet * 0.45} 0 ${right} ${feet * 0.45} ${right} ${feet}L${right} 40C${right} 52 ${width - 12} 60 ${width} 60Z`,
      white,
    ),
  )
}
/**
 * The width counts the feet on both sides, so the sheet between its upright sides is narrower: 144
 * for slider, 154 for slider_en and 80 for number_slider, which has feet of 16.
 */
export const sliders = { slider: slider(184), slider_en: slider(194), number_slider: slider(112, 16) }
