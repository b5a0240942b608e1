import { color } from '../palette'
import { cloud, firTree, hill } from '../pieces/nature'
import { snowman } from '../pieces/props/snowman'
import { confetti, sparkle, star } from '../pieces/things'
import { gift } from '../pieces/world'
import { at, box, type Drawing, dot, down, line, path, scatter, within } from '../shapes'
import { picture } from '../svg'
import { type Face, tuki, tukiPortrait } from '../tuki'
import { winterHat } from '../tuki/hats'
import { head } from '../tuki/head'
import { cheering, waving } from '../tuki/poses'
import { code, texts } from './codes'

const face = (wears: Drawing, options: Face = {}) => [...head(options), ...wears]

const winter: Drawing = [
  ...box(0, 0, 610, 480, 0, down(0, 480, '#2F4FA8', '#7FA6EC')),
  ...scatter('60,120 330,90 570,70 280,40', dot(0, 0, 6.5, color.white, 0.85)),
  ...scatter('130,60 220,150 430,50 520,140 90,220 480,220 30,40', dot(0, 0, 4, color.white, 0.85)),
  ...hill('0,360 170,326 360,360 610,320', 480, '#C9DCF7'),
  ...at(78, 372, firTree('#6CC4A6', '#4CA88A'), { scale: 2 }),
  ...at(540, 364, firTree('#6CC4A6', '#4CA88A'), { scale: 1.7 }),
  ...hill('0,416 200,392 420,414 610,390', 480, '#EEF5FD'),
]

const holidayButton = (deep: string, fill: string, wears: Drawing) =>
  picture(150, 52, [
    ...box(0, 4, 150, 48, 24, deep),
    ...box(0, 0, 150, 48, 24, fill),
    ...within(box(0, -20, 150, 68, 24, ''), [
      ...dot(34, 30, 34, color.white, 0.22),
      ...at(6, 12, face(wears, { mouth: 'open' }), { scale: 0.32 }),
    ]),
  ])

export const campaigns = {
  activity: picture(58, 58, [
    ...dot(29, 31, 27, color.redDeep),
    ...dot(29, 28, 27, color.red),
    ...at(29, 47, gift(color.white, color.sun), { scale: 0.42 }),
  ]),
  activity_poster: picture(
    610,
    480,
    within(box(0, 0, 610, 480, 36, ''), [
      ...box(0, 0, 610, 480, 0, down(0, 480, '#FFD25E', '#FFF1C9')),
      ...Array.from({ length: 12 }, (_, index) =>
        at(305, 260, path('M-34 -460L34 -460L0 0Z', color.white, 0.28), { turn: index * 30 }),
      ).flat(),
      ...dot(305, 260, 150, color.white, 0.55),
      ...hill('0,410 200,386 400,412 610,388', 480, '#FFB52E'),
      ...at(120, 442, gift(), { scale: 1.3 }),
      ...at(492, 442, gift(color.sky, color.white), { scale: 1.45 }),
      ...at(126, 72, tuki(cheering), { scale: 1.5 }),
      ...confetti('70,90 150,50 250,40 380,36 470,70 540,120 60,210 552,230', 2),
    ]),
  ),
  course_button: picture(146, 48, [
    ...box(0, 3, 146, 45, 22.5, '#E08A14'),
    ...box(0, 0, 146, 45, 22.5, color.honey),
    ...within(box(0, 0, 146, 45, 22.5, ''), [
      ...dot(24, 26, 30, color.white, 0.25),
      ...at(-3, 9, face([], { mouth: 'open' }), { scale: 0.32 }),
    ]),
    ...[70, 88, 106].flatMap((x, index) => at(x, 22, star(color.white, 0), { scale: [0.12, 0.16, 0.12][index]! })),
    ...line('M124 16L130 22.5L124 29', 3.4, color.white),
  ]),
  /** They lead to the code of a holiday's courses; the app writes their name beside Tuki. */
  winter_button: holidayButton('#2F7BE0', '#5AA8F8', winterHat),
  summer_button: holidayButton('#E08A14', color.honey, []),
  winter: picture(74, 64, [...at(2, 14, face(winterHat), { scale: 0.39 })]),
  winter_poster: picture(
    610,
    480,
    within(box(0, 0, 610, 480, 36, ''), [
      ...winter,
      ...at(482, 448, snowman({ shadow: false }), { scale: 0.8 }),
      ...at(128, 118, tuki({ eyes: 'happy', mouth: 'open', left: waving, wears: winterHat, wag: 20 }), { scale: 1.4 }),
    ]),
  ),
  winter_code: picture(
    468,
    420,
    within(box(0, 0, 468, 420, 36, ''), [
      ...at(-70, -40, winter),
      ...at(114, 96, code(texts.account, 240)),
      ...at(152, 20, face(winterHat, { eyes: 'happy' }), { scale: 0.9 }),
    ]),
  ),
  course_code: picture(260, 260, code(texts.courses, 260)),
  // the class-dress page
  head_default: picture(450, 320, at(225, 153, tukiPortrait(108, color.skySoft))),
  head_default_sample: picture(400, 400, [
    ...box(30, 70, 340, 230, 24, color.ink),
    ...within(box(42, 82, 316, 206, 14, ''), [
      ...box(42, 82, 316, 206, 0, '#BFEBFB'),
      ...at(110, 130, cloud(color.white), { scale: 0.7 }),
      ...hill('42,240 150,220 260,238 358,220', 288, color.leaf),
      ...dot(290, 148, 44, color.white),
      ...at(290, 148, tukiPortrait(39, color.honeySoft)),
      ...at(90, 116, tuki({ mouth: 'open', right: waving }), { scale: 0.72 }),
    ]),
    ...path('M170 300L230 300L240 332L160 332Z', color.stoneDeep),
    ...box(130, 328, 140, 12, 6, color.stone),
  ]),
  dress_ground: picture(1112, 834, [
    ...box(0, 0, 1112, 834, 0, down(0, 834, '#52B0F0', '#C4E8FF')),
    ...dot(556, 400, 330, color.white, 0.16),
    ...dot(556, 400, 470, color.white, 0.12),
    ...at(150, 180, cloud(color.white, 0.8), { scale: 1.2 }),
    ...at(960, 240, cloud(color.white, 0.7)),
    ...hill('0,740 280,700 620,742 1112,700', 834, '#8AD3FF'),
    ...scatter('90,420 210,610 930,130 1030,560 330,110', sparkle(color.white, 0.9), { scale: 0.8 }),
  ]),
}
