import { color } from '../palette'
import { cloud } from '../pieces/nature'
import { checkmark, pad, screen, steps } from '../pieces/school'
import { bulb, medal, openBook, pencil, sparkle, star, tablet, trophy } from '../pieces/things'
import { magnifier } from '../pieces/world'
import { at, box, type Drawing, dot, mirror, within } from '../shapes'
import { picture } from '../svg'
import { tuki } from '../tuki'

const icon = (ground: string, drawing: Drawing) =>
  picture(64, 64, [...dot(32, 32, 32, ground), ...at(32, 32, drawing, { scale: 0.42 })])

/** A row to press. Its title stands at the left, in dark letters; a narrower row shows less of that side. */
const strip = (from: string, to: string, things: Drawing) =>
  picture(900, 96, [
    ...box(0, 0, 900, 96, 0, { from: [0, 0], to: [900, 0], colors: [from, to] }),
    ...within(
      box(0, 0, 900, 96, 0, ''),
      at(320, 0, [
        ...dot(470, 110, 120, color.white, 0.28),
        ...dot(470, 110, 78, color.white, 0.32),
        ...at(330, 40, cloud(color.white, 0.7), { scale: 0.4 }),
        ...things,
      ]),
    ),
  ])

export const tasks = {
  class: icon(color.skySoft, screen),
  preview: icon('#FFF3C4', [
    ...at(-2, 4, openBook(color.honey, color.honeyDeep), { scale: 0.9 }),
    ...at(22, -8, magnifier(color.red, color.white), { scale: 0.62 }),
  ]),
  practice: icon(color.redSoft, [...at(-6, 0, pad()), ...at(28, 6, pencil(), { scale: 0.85, turn: 28 })]),
  unit_review: icon(color.grapeSoft, [
    ...at(-10, -6, pad(color.grapeLight), { scale: 0.85, turn: -12 }),
    ...at(8, 4, pad(color.grape), { scale: 0.85, turn: 6 }),
  ]),
  unit_test: icon(color.leafSoft, medal()),
  upgrade_review: icon('#FFE8D6', [...steps, ...at(24, -32, star(), { scale: 0.36 })]),
  upgrade_test: icon('#FFF3C4', trophy),
  key_points: icon(color.leafSoft, bulb),
  done: picture(64, 64, [...dot(32, 32, 32, '#DDF6E0'), ...at(32, 32, checkmark('#69D26E'), { scale: 0.5 })]),
  /** The strip below as a row's icon. */
  device: icon(
    '#D9F3FF',
    at(0, 0, tablet([...box(-48, -34, 96, 66, 5, color.white), ...at(0, -1, checkmark('#69D26E'), { scale: 0.54 })]), {
      scale: 0.88,
    }),
  ),
  device_check: strip('#D9F3FF', '#9FDFFB', [
    ...at(372, 2, mirror(tuki({ eyes: 'happy', mouth: 'open', shadow: false, left: { raise: 40, bend: -30 } }), 120), {
      scale: 0.56,
    }),
    ...at(520, 50, tablet([...box(-48, -34, 96, 66, 5, color.white), ...at(0, -2, checkmark('#69D26E'), { scale: 0.5 })]), {
      scale: 0.72,
      turn: 6,
    }),
    ...at(350, 74, sparkle(color.sun), { scale: 0.5 }),
  ]),
  survey: strip('#FFF1CF', '#FFDB8A', [
    ...at(372, 2, mirror(tuki({ mouth: 'open', shadow: false, look: [-4, 0] }), 120), { scale: 0.56 }),
    ...at(522, 52, pad(color.red), { scale: 0.8, turn: 8 }),
    ...at(552, 54, pencil(color.leaf, color.leafDeep), { scale: 0.62, turn: 30 }),
    ...at(350, 74, sparkle(color.white), { scale: 0.5 }),
  ]),
}
