/*
 * Builds one round badge for each school subject while the module loads, by laying small pieces on
 * a coloured disc. The three solids are exported as well, because the tabs of the maths course
 * show them too.
 */
import { color } from '../palette'
import { bubble, bulb, jigsaw, microphone, note, openBook, palette, pencil, talk } from '../pieces/things'
import { at, type Drawing, dot, path } from '../shapes'
import { picture } from '../svg'

/**
 * The disc has a radius of 32 in a picture of 64, so it touches all four sides and leaves the
 * corners empty. It comes first, or it would cover the drawing. Nothing here moves or shrinks the
 * drawing: callers give places between 0 and 64.
 */
const round = (ground: string, drawing: Drawing) => picture(64, 64, [...dot(32, 32, 32, ground), ...drawing])

/** A cube, a triangle and a ball, all 100 × 100 around 0, 0. */
export const solids: Drawing = [
  ...path('M-46 8L-20 -4L8 8L8 38L-19 50L-46 38Z', color.sky),
  ...path('M-46 8L-20 -4L8 8L-19 20Z', color.skyLight),
  ...path('M-19 20L8 8L8 38L-19 50Z', color.skyDeep),
  ...path('M6 -48C8 -51 12 -51 14 -48L42 0C44 3 42 6 39 6L-19 6C-22 6 -24 3 -22 0Z', color.honey),
  ...path('M10 -50C12 -50 13 -49.5 14 -48L42 0C44 3 42 6 39 6L14 6Z', color.honeyDeep, 0.6),
  ...dot(31, 28, 20, color.red),
  ...dot(25, 22, 7, color.white, 0.4),
]

/**
 * The scales bring big pieces down to the disc: the solids, 100 across, become 40 at 0.4, which
 * leaves about 12 on either side. In adult_english the inner at only mirrors the bubble around its
 * own 0, 0, and the outer one then shrinks and places it, so the flip does not disturb its
 * position.
 */
export const subjects = {
  english: round(color.skySoft, at(32, 33, openBook(), { scale: 0.42 })),
  art: round(color.redSoft, [
    ...at(31, 33, palette, { scale: 0.42 }),
    ...at(44, 28, pencil(color.leaf, color.leafDeep), { scale: 0.32, turn: 32 }),
  ]),
  speech: round('#FFE8D6', [
    ...at(26, 33, microphone(), { scale: 0.42, turn: -14 }),
    ...at(45, 23, talk(44, 34, color.white, color.red), { scale: 0.42 }),
  ]),
  piano: round(color.grapeSoft, at(33, 33, note(), { scale: 0.42 })),
  math: round('#FFF3C4', at(32.5, 32, solids, { scale: 0.4 })),
  speculative: round(color.leafSoft, [
    ...at(26, 38, jigsaw(color.leaf), { scale: 0.34 }),
    ...at(42, 25, bulb, { scale: 0.34, turn: 14 }),
  ]),
  adult_english: round(color.accentSoft, [
    ...at(27, 27, bubble(70, 50, color.accent), { scale: 0.44 }),
    ...at(40, 39, at(0, 0, talk(64, 46, color.accentLight, color.white), { scale: [-1, 1] }), { scale: 0.44 }),
  ]),
}
