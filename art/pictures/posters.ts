import { color } from '../palette'
import { ben, lin, mia, teacher } from '../pieces/figures/cast'
import { portrait, upperBody } from '../pieces/figures/portrait'
import { heapedCloud, raySun } from '../pieces/landscape/sky'
import { greens, leafyBush, leafyTree } from '../pieces/landscape/trees'
import { flower, hill } from '../pieces/nature'
import { openBook, star, talk } from '../pieces/things'
import { house } from '../pieces/world'
import { at, box, type Drawing, dot, down, scatter, within } from '../shapes'
import { picture } from '../svg'
import { tuki } from '../tuki'
import { waving } from '../tuki/poses'

// Film posters, 16 to 9. A button to play lies on their middle.

const land: Drawing = [
  ...box(0, 0, 960, 540, 0, down(0, 400, '#8FDBFF', '#E3F7FF')),
  ...at(820, 110, raySun(44, 190)),
  ...at(180, 140, heapedCloud(), { scale: 0.9 }),
  ...at(600, 110, heapedCloud(color.white, '#DCEFF5', 4), { scale: 0.7 }),
  ...hill('0,370 240,320 520,366 760,310 960,336', 540, '#A6EBD2'),
]

const school: Drawing = [
  ...land,
  ...at(716, 424, house(), { scale: 2.5 }),
  ...at(890, 430, leafyTree('round', greens.summer, 2), { scale: 1.16 }),
  ...hill('0,446 280,414 600,444 960,410', 540, color.leaf),
  ...at(560, 470, leafyBush(greens.summer, 3), { scale: 1 }),
  ...at(76, 110, tuki({ mouth: 'open', look: [6, 0], tilt: 3, left: waving }), { scale: 1.7 }),
  ...scatter('60,500 480,506 820,490', flower(), { scale: 1.4 }),
]

const lesson: Drawing = [
  ...box(0, 0, 960, 540, 0, down(0, 540, '#CFC4FF', '#F1EEFF')),
  ...box(0, 440, 960, 100, 0, '#B7A8F5'),
  ...box(196, 60, 568, 356, 30, color.ink),
  ...within(box(214, 78, 532, 320, 18, ''), [
    ...box(214, 78, 532, 320, 0, '#BFEBFB'),
    ...at(360, 256, upperBody(teacher, { mouth: 'open' }), { scale: 1.9 }),
    ...at(470, 142, talk(104, 68, color.white, color.red)),
    ...[mia, ben, lin].flatMap((child, row) => [
      ...box(626, 92 + row * 102, 106, 92, 14, color.white),
      ...at(679, 138 + row * 102, portrait(38, child, [color.skySoft, color.leafSoft, color.honeySoft][row]!)),
    ]),
  ]),
  ...at(480, 428, box(-70, -12, 140, 26, 8, color.stoneDeep)),
  ...at(24, 236, tuki({ eyes: 'happy', mouth: 'open', right: waving, wag: 20 }), { scale: 1.25 }),
  ...at(846, 470, openBook(), { scale: 1.5, turn: -4 }),
  ...at(854, 150, star(), { scale: 0.6, turn: 10 }),
  ...dot(100, 120, 16, color.white, 0.7),
]

export const posters = {
  about_school: picture(960, 540, school),
  class_guide: picture(960, 540, lesson),
}
