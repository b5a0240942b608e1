/*
 * Composes a five-page story that goes from a night platform through the sky to a bedroom in the
 * morning. The drawings above the book are shared parts: `night` lies under the first four pages,
 * directly or through `platform`, and `train` couples a carriage with the given riders to the
 * engine, so one function serves the station, the flight and the tiny train in the bedroom window.
 * The ticket is drawn for the second page and again for the last, which ties the dream to the
 * morning. Lists are painted in order, from back to front.
 */
import { color } from '../palette'
import { cat } from '../pieces/animals/cat'
import { rabbit } from '../pieces/animals/rabbit'
import { bed } from '../pieces/everyday'
import { figure } from '../pieces/figures'
import { grandmother, lin } from '../pieces/figures/cast'
import { glow, heapedCloud, moon, stars } from '../pieces/landscape/sky'
import { tukiAt } from '../pieces/mascot/standing'
import { cab, carriage, engine } from '../pieces/props/train'
import { clock, town } from '../pieces/world'
import { at, box, type Drawing, dot, down, line, scatter, within } from '../shapes'
import { tuki } from '../tuki'
import { tell } from './tell'

// A ticket in the morning says that it was no dream.

const night: Drawing = [...box(0, 0, 2001, 1125, 0, down(0, 1125, '#161A4A', '#7B5FA8')), ...stars(2001, 800, 130, 7)]
/**
 * Riders are moved relative to the origin that `carriage` gives them, so each has its own drop:
 * 172 here, 8 for the cat and 104 for the girl. Their shadows are off because no ground lies under
 * them. This one rides on both the first and the third page.
 */
const granny = at(0, 172, figure(grandmother, { view: 'front', shadow: false }), { scale: 0.92 })
const kitty = at(0, 8, cat({ does: 'sit', shadow: false }), { scale: 0.92 })
const girl = at(0, 104, figure(lin, { view: 'front', mouth: 'open', eyes: 'happy', shadow: false }))
/**
 * Each row is x, y, radius and opacity. The puffs trail to the left as they rise, growing from 30
 * to 66 and fading from 0.85 to 0.3, which makes the engine seem to move to the right. The rows
 * have the type of plain number lists, hence the `!` on each value: a row needs all four.
 */
const puffs: Drawing = [
  [110, -350, 30, 0.85],
  [60, -400, 42, 0.7],
  [-20, -436, 54, 0.5],
  [-120, -456, 66, 0.3],
].flatMap(([x, y, r, opacity]) => dot(x!, y!, r!, '#E9E2FF', opacity))
/** Engine and carriage, 870 wide; the engine stands on 0, 0. */
const train = (riders: readonly Drawing[]): Drawing => [
  ...puffs,
  ...at(-440, 0, carriage(riders), { scale: 0.96 }),
  ...line('M-250 -50L-200 -50', 14, '#2E3350'),
  ...engine,
  ...cab(at(-224, -300, tuki({ eyes: 'happy', mouth: 'open', shadow: false }), { scale: 0.72 })),
]
/**
 * The towns stand on 900 but the platform begins at 890, so it covers their lowest 10 units and no
 * gap shows. The pale edge comes last and spans 884 to 900, over the seam.
 */
const platform: Drawing = [
  ...night,
  ...at(420, 900, town('#3B2F74', '#2D2460', '#FFE58A'), { scale: 1.8 }),
  ...at(1560, 900, town('#3B2F74', '#2D2460', '#FFE58A'), { scale: 2 }),
  ...box(0, 890, 2001, 235, 0, down(890, 1125, '#6B5A94', '#463866')),
  ...box(0, 884, 2001, 16, 0, '#B9AEE0'),
]
/**
 * Centred on 0, 0, from -52 to 52 across and -26 to 26 down, so that a turn tips it about its own
 * middle wherever it is placed.
 */
const ticket: Drawing = [
  ...box(-52, -26, 104, 52, 8, color.sun),
  ...box(-42, -17, 60, 8, 4, color.honeyDeep),
  ...box(-42, -2, 44, 8, 4, color.honeyDeep),
  ...dot(34, 0, 9, '#FFF6D8'),
]

/**
 * White text suits the night pages; the last page sets `white: false` because its room is pale. On
 * the second page the carriage window is given twice with the same numbers, once as the lit pane
 * and once as the cut for the grandmother, who stands at 960, far below the pane's end at 680.
 * Change both together. The bedroom window works alike: its cut lies 20 units inside the white
 * frame, and the train in it is about 870 × 0.13 = 113 wide, so it fits the 290 of the pane.
 */
export const nightTrain = tell('night_train', { x: 400, y: 60, width: 1290, size: 57, white: true }, () => [
  [
    [
      ...platform,
      ...line('M1560 900L1560 470', 16, '#2E3350'),
      ...at(1560, 430, clock(color.red), { scale: 1.5 }),
      ...at(1250, 920, train([granny]), { scale: 0.98 }),
      ...at(420, 1080, figure(lin, { view: 'turned', arms: '10,14 20,30', eyes: 'wide' }), { scale: 2.3 }),
      ...at(620, 1090, cat({ does: 'walk' }), { scale: 1.6 }),
    ],
    ['Every night at ten, a train leaves the station.', 'Lin has looked for its rails. There are none.'],
  ],
  [
    [
      ...platform,
      ...box(900, 240, 1101, 700, 40, color.grapeDeep),
      ...box(900, 240, 1101, 560, 40, color.grape),
      ...box(900, 780, 1101, 20, 0, color.sunLight, 0.85),
      ...box(1060, 330, 330, 610, 30, '#FFE9A8'),
      ...box(1480, 380, 360, 300, 34, '#FFE9A8'),
      ...within(
        box(1480, 380, 360, 300, 34, ''),
        at(1660, 960, figure(grandmother, { view: 'front', eyes: 'happy', shadow: false }), { scale: 2 }),
      ),
      ...tukiAt(1225, 930, 1.8, { eyes: 'happy', mouth: 'open', right: { raise: 100, bend: 20, hand: 'open' }, shadow: false }),
      ...at(600, 1080, figure(lin, { view: 'turned', eyes: 'happy', mouth: 'open', arms: '10,14 74,20' }), { scale: 3.2 }),
      ...at(808, 850, ticket, { turn: -12 }),
      ...at(380, 1090, cat({ does: 'sit' }), { scale: 2.1 }),
    ],
    ['“Tickets, please!” says Tuki.', "There is one in Lin's pocket."],
  ],
  [
    [
      ...night,
      ...at(470, 480, moon(130)),
      ...at(700, 1150, town('#3B2F74', '#2D2460', '#FFE58A'), { scale: 2 }),
      ...at(1350, 1150, town('#3B2F74', '#2D2460', '#FFE58A'), { scale: 2 }),
      ...at(420, 960, heapedCloud('#7D6AB5', '#6A58A3', 5), { scale: 2 }),
      ...at(1180, 700, glow(480, '#FFD98A', 0.3)),
      ...at(1330, 720, train([granny, kitty, girl]), { turn: -13, scale: 1.05 }),
      ...at(1000, 1000, heapedCloud('#B9A6E3', '#9C87CF', 4), { scale: 1.8 }),
      ...at(1640, 900, heapedCloud('#D6C8F3', '#B5A3DF', 6), { scale: 1.5 }),
    ],
    ['The train does not need any rails.', 'It goes over the roofs, and past the moon.'],
  ],
  [
    [
      ...night,
      ...at(1400, 690, moon(190)),
      ...at(1400, 520, rabbit({ faces: 'left', shadow: false }, ['#FFFFFF', '#B9C6EE']), { scale: 1.4 }),
      ...at(330, 980, heapedCloud('#B9A6E3', '#9C87CF', 4), { scale: 3 }),
      ...at(1000, 1060, heapedCloud('#C9B8EC', '#A996D8', 2), { scale: 3.6 }),
      ...at(1680, 1000, heapedCloud('#D6C8F3', '#B5A3DF', 6), { scale: 3.2 }),
      ...at(
        700,
        860,
        figure(lin, { view: 'turned', eyes: 'happy', mouth: 'open', arms: '10,14 130,20', nod: -6, shadow: false }),
        { scale: 2.6 },
      ),
      ...at(930, 880, cat({ does: 'sit', shadow: false }), { scale: 2 }),
      ...scatter('560,520 1120,450 1660,520', dot(0, 0, 6, '#FFF3C4')),
    ],
    ['At the last station, everybody gets out.', 'The clouds are as soft as a bed.'],
  ],
  [
    [
      ...box(0, 0, 2001, 1125, 0, down(0, 900, '#FFE3C2', '#FFF6E3')),
      ...box(0, 900, 2001, 225, 0, down(900, 1125, '#E0AE82', '#C98F62')),
      ...box(0, 890, 2001, 14, 0, color.white),
      ...box(1360, 330, 330, 300, 20, color.white),
      ...within(box(1380, 350, 290, 260, 10, ''), [
        ...box(1380, 350, 290, 260, 0, '#9EDDF7'),
        ...at(1500, 520, heapedCloud('#D6C8F3', '#B5A3DF', 6), { scale: 0.8 }),
        ...at(1580, 480, train([]), { scale: 0.13, turn: -8 }),
      ]),
      ...at(
        900,
        1040,
        bed(at(0, -78, figure(lin, { view: 'front', eyes: 'open', mouth: 'smile', shadow: false }), { turn: -84, scale: 0.86 }), [
          color.grape,
          color.grapeDeep,
        ]),
        {
          scale: 3.4,
        },
      ),
      ...at(1000, 740, ticket, { turn: 8, scale: 1.3 }),
      ...at(1480, 1080, cat({ does: 'sit', faces: 'left', mouth: 'open' }), { scale: 2.2 }),
    ],
    ['In the morning, Lin wakes up in her own bed.', 'It was only a dream. But what is this?'],
    { white: false },
  ],
])
