import { color } from '../palette'
import { cloud, hill, sprig } from '../pieces/nature'
import { closedBook, pencil, sparkle, star, talk } from '../pieces/things'
import { at, box, type Drawing, dot, down, oval, path } from '../shapes'
import { picture } from '../svg'
import { tuki } from '../tuki'
import { withTablet } from '../tuki/poses'

const lesson: Drawing = [...box(-48, -34, 96, 66, 5, color.skySoft), ...at(0, -2, star(), { scale: 0.46 })]

const side = picture(420, 560, [
  ...path('M214 78C318 60 404 148 398 282C396 394 330 470 214 474C92 476 20 398 22 282C24 160 104 92 214 78Z', color.white, 0.72),
  ...dot(390, 150, 15, color.accentLight, 0.5),
  ...dot(52, 156, 13, color.honey, 0.5),
  ...at(70, 96, cloud(color.white, 0.95), { scale: 0.8 }),
  ...oval(210, 520, 172, 17, color.accent, 0.14),
  ...at(56, 518, sprig(color.leaf), { scale: 1.5 }),
  ...at(372, 518, sprig(color.leafDeep), { scale: 1.15 }),
  ...at(352, 462, pencil(), { turn: -162, scale: 1.1 }),
  // a pile of books to sit on
  ...at(206, 502, closedBook(color.accent, color.accentDeep), { scale: [2.7, 1.75] }),
  ...at(218, 468, closedBook(color.honey, color.honeyDeep), { scale: [2.35, 1.7] }),
  ...at(204, 435, closedBook(color.leaf, color.leafDeep), { scale: [2.05, 1.6] }),
  ...at(
    22,
    92,
    tuki({
      eyes: 'open',
      mouth: 'open',
      look: [0, 1],
      legs: 'sit',
      shadow: false,
      ...withTablet(lesson),
      wag: 8,
    }),
    { scale: 1.5 },
  ),
  ...at(352, 64, talk(100, 64, color.accent, color.white)),
  ...at(54, 210, sparkle(color.honey), { scale: 0.7 }),
  ...at(384, 236, sparkle(color.accentLight), { scale: 0.55 }),
])

const ground = picture(1112, 834, [
  ...box(0, 0, 1112, 834, 0, down(0, 834, '#DCE5FF', '#F3F6FF')),
  ...dot(1030, 70, 220, color.white, 0.28),
  ...dot(1030, 70, 136, color.white, 0.3),
  ...at(180, 130, cloud(color.white, 0.75), { scale: 1.3 }),
  ...at(860, 190, cloud(color.white, 0.6), { scale: 0.9 }),
  ...at(560, 84, cloud(color.white, 0.5), { scale: 0.7 }),
  ...hill('0,660 210,600 470,650 760,690 960,630 1112,640', 834, '#D3DDFF'),
  ...hill('0,742 300,700 620,742 900,712 1112,736', 834, '#C4D1FF'),
  ...hill('0,800 260,778 600,806 1112,780', 834, '#B5C5FF'),
])

export const login = { side, ground }
