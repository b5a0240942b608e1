import { color } from '../palette'
import { cloud, hill } from '../pieces/nature'
import { openBook, sparkle, talk } from '../pieces/things'
import { bird, cat, dog, earth, fish, magnifier, rocket } from '../pieces/world'
import { at, box, type Drawing, dot, down, path, within } from '../shapes'
import { picture } from '../svg'
import { tuki } from '../tuki'
import { reading } from '../tuki/poses'

/** A tag over the upper right corner of a card; its text stands on the ribbon, its end folds behind the card. */
const tag = (width: number, height: number, fill: string, deep: string) => {
  const band = height - 12
  return picture(width, height, [
    ...path(`M${width - 12} ${band}L${width} ${band}L${width - 12} ${height}Z`, deep),
    ...path(
      `M${width} ${band}L6 ${band}C2 ${band} 1 ${band - 3} 3 ${band - 6}L12 ${band / 2}L3 6C1 3 2 0 6 0L${width - 10} 0C${width - 4} 0 ${width} 4 ${width} 10Z`,
      fill,
    ),
    ...path(`M${width} 10C${width} 4 ${width - 4} 0 ${width - 10} 0L6 0C3 0 1.5 1.5 2 4L${width} 10Z`, color.white, 0.18),
  ])
}
export const levelTags = {
  studying: tag(74, 55, '#FF9F3D', '#C96F14'),
  studying_en: tag(104, 53, '#FF9F3D', '#C96F14'),
  studied: tag(74, 55, '#5CCF86', '#2E9C5A'),
  studied_en: tag(104, 53, '#5CCF86', '#2E9C5A'),
}

/** The upright cards of short courses; the lower fifth stays calm for a name. */
const card = (from: string, to: string, near: string, things: Drawing) =>
  picture(290, 377, [
    ...within(box(0, 0, 290, 377, 32, ''), [
      ...box(0, 0, 290, 377, 0, down(0, 377, from, to)),
      ...dot(145, 160, 112, color.white, 0.32),
      ...at(62, 66, cloud(color.white, 0.8), { scale: 0.6 }),
      ...at(236, 92, cloud(color.white, 0.7), { scale: 0.5 }),
      ...hill('0,286 90,266 190,288 290,264', 377, near),
      ...things,
    ]),
  ])

export const courseCards = {
  phonics_1: card('#9CE3B5', '#DDF7E6', '#61D685', [
    ...at(130, 282, cat(), { scale: 1.8 }),
    ...at(224, 128, talk(74, 50, color.white, color.red)),
  ]),
  phonics_2: card('#CDB8F2', '#F1EAFC', '#B295E6', [
    ...at(126, 282, dog(), { scale: 1.8 }),
    ...at(224, 128, talk(74, 50, color.white, color.grape)),
  ]),
  phonics_3: card('#FFD2AE', '#FFF1E5', '#F4AC75', [
    ...at(130, 278, bird(), { scale: 1.7 }),
    ...at(232, 120, talk(74, 50, color.white, color.red)),
  ]),
  phonics_4: card('#A9DDFB', '#EAF7FF', '#74BDF0', [
    ...at(124, 206, fish(), { scale: 1.8 }),
    ...at(224, 122, talk(74, 50, color.white, color.sky)),
  ]),
  science: card('#BFE6A3', '#EEF9E5', '#98D56C', [
    ...at(126, 176, rocket, { scale: 1.5, turn: 16 }),
    ...at(214, 252, earth, { scale: 0.8 }),
    ...at(60, 248, magnifier(color.red, color.white), { scale: 0.7 }),
  ]),
  sight_words: card('#A2E0FF', '#E8F8FF', '#62CBFE', [
    ...at(40, 72, tuki({ eyes: 'wide', mouth: 'open', ...reading(openBook(color.red, color.redDeep)) }), { scale: 0.9 }),
    ...at(234, 130, sparkle(color.sun), { scale: 0.9 }),
    ...at(54, 120, sparkle(color.white), { scale: 0.7 }),
  ]),
}
