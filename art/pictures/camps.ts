import { color } from '../palette'
import { cloud, firTree, hill } from '../pieces/nature'
import { openBook, pencil, sparkle, standingBook } from '../pieces/things'
import { tent } from '../pieces/world'
import { at, box, type Drawing, dot, scatter, within } from '../shapes'
import { picture } from '../svg'
import { tuki } from '../tuki'
import { reading } from '../tuki/poses'

const books: Drawing = [
  ...standingBook(22, 76, color.red, color.redDeep),
  ...at(24, 0, standingBook(18, 62, color.sky, color.skyDeep)),
  ...at(44, 0, standingBook(24, 84, color.grape, color.grapeDeep)),
]
const blocks: Drawing = [
  ...box(0, -34, 34, 34, 7, color.red),
  ...box(38, -34, 34, 34, 7, color.sky),
  ...box(19, -70, 34, 34, 7, color.sun),
  ...scatter('17,-17 55,-17 36,-53', sparkle(color.white), { scale: 0.5 }),
]

/** Behind the text of a camp's small cards, on the camp's own colour. */
const ground = (things: Drawing) =>
  picture(400, 206, [
    ...within(box(0, 0, 400, 206, 0, ''), [
      ...dot(316, 112, 92, color.white, 0.18),
      ...hill('60,206 180,184 300,172 400,206', 206, color.white, 0.25),
    ]),
    ...things,
  ])

/** The roof over a camp's large card. */
const roof = (from: string, to: string, near: string, things: Drawing) =>
  picture(
    368,
    150,
    within(box(0, 0, 368, 180, 30, ''), [
      ...box(0, 0, 368, 150, 0, { from: [0, 0], to: [368, 0], colors: [from, to] }),
      ...dot(300, 70, 96, color.white, 0.2),
      ...at(206, 48, cloud(color.white, 0.6), { scale: 0.5 }),
      ...hill('0,132 120,116 250,132 368,112', 150, near),
      ...things,
    ]),
  )

export const camps = {
  camp_reading: ground([
    ...at(328, 180, tent(color.white, color.honeySoft), { scale: 1.05 }),
    ...at(236, 182, books, { scale: 0.6 }),
  ]),
  camp_spelling: ground([
    ...at(290, 180, blocks, { scale: 1.1 }),
    ...at(262, 140, pencil(color.white, color.leafSoft), { scale: 0.75, turn: 24 }),
  ]),
  camp_top_reading: roof('#FFD25E', '#FFB52E', '#F7A21B', [
    ...at(250, 142, firTree(), { scale: 0.7 }),
    ...at(242, 26, tuki({ eyes: 'happy', shadow: false, ...reading(openBook(color.red, color.redDeep)) }), { scale: 0.54 }),
  ]),
  camp_top_spelling: roof('#8BE3A5', '#58CF7D', '#43BC69', [
    ...at(216, 142, blocks, { scale: 0.62 }),
    ...at(242, 26, tuki({ mouth: 'open', look: [-6, 0], shadow: false, left: { raise: 64, hand: 'point' } }), { scale: 0.54 }),
  ]),
}
