/*
 * Composes a five-page story about a cake whose cherry goes missing and turns up in a tail.
 * `kitchen` draws one room in night or day colours, so the last page shows the same place in the
 * morning. The night scenes at the table depend on a sandwich: face and figure first, then
 * `table`, then the paws and fingers that rest on it. `tukiLooks` supplies the two outer layers
 * for one character, `benLooks` and `hold` those for the other. Any other order would put the paws
 * under the table or the bodies on top of it.
 */
import { color } from '../palette'
import { fingers, lampshade } from '../pictures/library/covers/secretCake'
import { cat } from '../pieces/animals/cat'
import { figure } from '../pieces/figures'
import { ben, mother } from '../pieces/figures/cast'
import { glow, moon, stars } from '../pieces/landscape/sky'
import { tukiAtEdge } from '../pieces/mascot/atEdge'
import { tukiAt } from '../pieces/mascot/standing'
import { cherry } from '../pieces/props/picnic'
import { bigCake } from '../pieces/props/teaThings'
import { at, box, type Drawing, down, line, oval, path, within } from '../shapes'
import { tell } from './tell'

// They look for the cherry everywhere. The reader has seen where it went.

const kitchen = (isDay = false): Drawing => [
  ...box(0, 0, 2001, 1125, 0, isDay ? down(0, 900, '#FFE9C7', '#FFF6E3') : down(0, 900, '#2C2458', '#56437F')),
  ...box(300, 350, 230, 280, 20, isDay ? color.white : '#6A589B'),
  ...within(box(318, 368, 194, 244, 10, ''), [
    ...box(318, 368, 194, 244, 0, isDay ? '#9EDDF7' : '#171F4B'),
    ...(isDay ? [] : [...at(318, 368, stars(190, 240, 16, 3)), ...at(440, 450, moon(30))]),
  ]),
  ...box(410, 368, 10, 244, 0, isDay ? color.white : '#6A589B'),
  ...box(1440, 470, 290, 16, 5, isDay ? color.wood : '#6A589B'),
  ...[1470, 1560, 1650].flatMap((x, index) =>
    box(
      x,
      390 + index * 14,
      50,
      80 - index * 14,
      10,
      (isDay ? [color.grapeLight, color.pink, color.skyLight] : ['#7F6DB3', '#8F5F92', '#5F7DB3'])[index]!,
    ),
  ),
]
/**
 * Both colours of the beam are the same; only the opacity falls, from 0.5 at 330 to 0.04 at 900,
 * so the light fades out towards the table. The shade is painted last and belongs to the narrow
 * top of the beam.
 */
const lamp: Drawing = [
  ...path('M900 330L1100 330L1500 900L500 900Z', {
    from: [0, 330],
    to: [0, 900],
    colors: ['#FFD98A', '#FFD98A'],
    opacities: [0.5, 0.04],
  }),
  ...at(1000, 250, lampshade, { scale: 0.8 }),
]
/**
 * The top runs from its far edge at 850 to 1060, and the front board fills the remaining 65 units
 * to the bottom of the page. It hides whatever was painted there before, which is how the bodies
 * come to be behind it.
 */
const table: Drawing = [
  ...path('M330 850L1670 850L1830 1060L170 1060Z', '#E0A065'),
  ...path('M330 850L1670 850L1684 870L316 870Z', '#F2BE85'),
  ...box(170, 1060, 1660, 65, 0, '#A86C40'),
]
/**
 * Gives one pose in two layers: `face` goes before the table and `paws` after it. Take both from
 * the same result, because `paws` is the same drawing cut to a strip.
 */
const tukiLooks = (look: readonly [number, number]) => {
  // The height 850 is the far edge of the table. The strip for the paws starts at 848, 2 units
  // above that edge, and ends at 908, so it has to move along with the table.
  const face = at(560, 850, tukiAtEdge({ eyes: 'wide', look, mouth: 'oh' }), { scale: 1.7 })
  return { face, paws: within(box(300, 848, 520, 60, 0, ''), face) }
}
const first = tukiLooks([10, -4])
const second = tukiLooks([12, 6])
/**
 * Placed at 1140, below the end of the page, and meant to be painted before the table, which
 * covers the lower part. The hands on the edge come from `hold`.
 */
const benLooks = (mouth: 'oh' | 'calm'): Drawing =>
  at(1440, 1140, figure(ben, { view: 'front', eyes: 'wide', mouth, arms: '30,0 30,0', shadow: false }), { scale: 3 })
/**
 * The fingers lie 80 to either side of 1440, where `benLooks` places the figure; move them
 * together.
 */
const hold: Drawing = [...at(1360, 858, fingers), ...at(1520, 858, fingers)]

/**
 * On the third page `bigCake.slice(0, -4)` leaves out the last four parts of the cake, and a loose
 * cherry is drawn at 748, 800 instead. This relies on the order of the parts inside `bigCake`; the
 * slice is a copy, so the other pages keep the whole cake. In the tail, the cherry is placed by
 * hand: 166 / 1.9 on the fourth page and 176 / 2 on the fifth both give about 88 units to the
 * right at Tuki's own scale. Whoever moves Tuki must move the cherry too.
 */
export const secretCake = tell('secret_cake', { x: 400, y: 70, width: 1250, size: 70, white: true }, () => [
  [
    [
      ...kitchen(),
      ...lamp,
      ...first.face,
      ...benLooks('oh'),
      ...table,
      ...first.paws,
      ...hold,
      ...oval(1010, 1010, 250, 30, '#8A5632', 0.5),
      ...at(1000, 1002, bigCake, { scale: 2.1 }),
    ],
    ['Everybody is asleep.', 'Tuki and Ben are looking at the cake.'],
  ],
  [
    [
      ...box(0, 0, 2001, 1125, 0, down(0, 1125, '#3A2F68', '#6A5596')),
      ...at(1000, 700, glow(700, '#FFD98A', 0.6)),
      ...at(1000, 1500, bigCake, { scale: 4.4 }),
      ...at(440, 900, tukiAtEdge({ eyes: 'happy', mouth: 'smile', look: [12, -6] }), { scale: 2 }),
      ...path('M0 900L760 900L760 1125L0 1125Z', '#E0A065'),
      ...box(0, 900, 760, 18, 0, '#F2BE85'),
      ...within(
        box(100, 898, 660, 80, 0, ''),
        at(440, 900, tukiAtEdge({ eyes: 'happy', mouth: 'smile', look: [12, -6] }), { scale: 2 }),
      ),
      ...at(1560, 1260, figure(ben, { faces: 'left', eyes: 'wide', mouth: 'oh', arms: '110,20 100,30', shadow: false }), {
        scale: 4,
      }),
    ],
    ['“Do not touch it!” says Ben.', '“I only want to smell it,” says Tuki.'],
    { size: 66 },
  ],
  [
    [
      ...kitchen(),
      ...lamp,
      ...second.face,
      ...benLooks('oh'),
      ...table,
      ...second.paws,
      ...hold,
      ...oval(1010, 1010, 250, 30, '#8A5632', 0.5),
      ...at(1000, 1002, bigCake.slice(0, -4), { scale: 2.1 }),
      ...line('M900 560C800 560 760 640 750 740', 7, color.white, 0.6),
      ...at(748, 800, cherry, { scale: 2.2, turn: -40 }),
    ],
    ['Oh no! One cherry rolls away.'],
  ],
  [
    [
      ...box(0, 0, 2001, 1125, 0, down(0, 900, '#241D4C', '#47376F')),
      ...box(0, 800, 2001, 325, 0, down(800, 1125, '#5B4678', '#463562')),
      ...box(120, 330, 1760, 60, 10, '#A86C40'),
      ...[260, 1640].flatMap((x) => box(x, 380, 70, 560, 10, '#8A5632')),
      ...at(1000, 900, glow(560, '#FFD98A', 0.28)),
      ...tukiAt(700, 980, 1.9, { eyes: 'wide', look: [8, 6], mouth: 'wavy', wag: 14 }),
      // it has caught in the tail
      ...at(866, 862, cherry, { scale: 1.5, turn: 20 }),
      ...at(1280, 990, figure(ben, { view: 'turned', faces: 'left', legs: '8,96 78,80', arms: '40,40 52,30', nod: 14 }), {
        scale: 3.1,
      }),
      ...at(1520, 1040, cat({ does: 'sit', faces: 'left' }, ['#8C93A8', '#6D748A']), { scale: 2 }),
    ],
    ['They look under the table.', 'They ask the cat. No cherry!'],
  ],
  [
    [
      ...kitchen(true),
      ...box(0, 880, 2001, 245, 0, down(880, 1125, '#F0BE8A', '#D99C62')),
      ...at(1330, 1040, figure(mother, { view: 'turned', faces: 'left', eyes: 'happy', arms: '20,10 74,30', lean: 6, nod: 8 }), {
        scale: 2.4,
      }),
      ...tukiAt(760, 1050, 2, { eyes: 'wide', look: [6, -6], mouth: 'wavy', wag: 14 }),
      ...at(936, 930, cherry, { scale: 1.6, turn: 20 }),
      ...at(460, 1060, figure(ben, { eyes: 'wide', mouth: 'oh', arms: '130,60 10,14' }), { scale: 2.7 }),
    ],
    ['“Good morning, Tuki,” says Mum.', '“What do you have in your tail?”'],
    { white: false },
  ],
])
