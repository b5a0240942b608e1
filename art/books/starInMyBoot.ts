/*
 * Composes a five-page story about a star that falls into a boot and is sent home with balloons.
 * `night`, `land` and `grass` are the back, middle and front of the scenery, kept apart so that a
 * page can slip things in between them. `boot` paints the star before the boot, so the boot covers
 * its lower part and the two can be placed and scaled as one. `warmLin` is a copy of the cast
 * member with another top and hat, which leaves the shared original as it was.
 */
import { color } from '../palette'
import { oneBoot, shining } from '../pictures/library/covers/starInMyBoot'
import { figure } from '../pieces/figures'
import { lin } from '../pieces/figures/cast'
import { scarf } from '../pieces/figures/winter'
import { cottage } from '../pieces/landscape/cottage'
import { blades } from '../pieces/landscape/plants'
import { glow, heapedCloud, stars } from '../pieces/landscape/sky'
import { hill } from '../pieces/nature'
import { balloon, sparkle } from '../pieces/things'
import { at, box, type Drawing, down, line, scatter } from '../shapes'
import { tell } from './tell'

// It cannot fly by itself, and Lin cannot throw that high.

const warmLin = { ...lin, top: [color.red, color.redDeep] as const, hat: scarf([color.sun, color.honeyDeep]) }
/**
 * The stars are given a height of 760, which ends above the ridge, whose highest point is 790.
 */
const night: Drawing = [...box(0, 0, 2001, 1125, 0, down(0, 1100, '#1C1F56', '#7A4E9A')), ...stars(2001, 760, 130, 11)]
/**
 * The farther hill comes first and the nearer, darker one after it, with a ridge 110 to 130 units
 * lower, so a band of the first stays visible.
 */
const land: Drawing = [
  ...hill('0,860 520,800 1200,880 2001,790', 1125, '#3A2E74'),
  ...hill('0,980 600,930 1280,990 2001,920', 1125, '#2C2360'),
]
/**
 * Painted last on each page. Its foot is at 1134, below the bottom edge at 1125, and it reaches
 * past both sides.
 */
const grass = at(-20, 1134, blades(2060, 110, 110, '#1E1848', 4))
/** The star looks out of the boot that stands on 0, 0. */
const boot: Drawing = [...at(-26, -100, shining, { scale: 0.345 }), ...oneBoot]

/**
 * On the fourth page the strings meet at 1262, 660 by the boot and end 70 below each balloon's own
 * point, for example at 360 + 70 = 430 for the red one. They are painted before their balloon, so
 * it covers the end. The rows mix numbers and strings, which is why the values are cast. On the
 * last page the line has five corners but only four sparkles: the corner at 1330, 520 is left to
 * the boot, which is painted there. The boot comes before the land on that page because it is up
 * in the sky.
 */
export const starInMyBoot = tell('star_in_my_boot', { x: 400, y: 80, width: 1280, size: 70, white: true }, () => [
  [
    [
      ...night,
      ...land,
      ...at(430, 900, cottage({ panes: '#FFE9A8' }), { scale: 1.5 }),
      ...line('M1640 330L1180 760M1690 400L1240 800', 7, '#FFF3C4', 0.5),
      ...at(1160, 800, shining, { scale: 0.8 }),
      ...at(1110, 1040, oneBoot, { scale: 2.1 }),
      ...at(800, 1050, figure(warmLin, { view: 'turned', eyes: 'wide', mouth: 'oh', arms: '40,60 50,50' }), { scale: 2.6 }),
      ...grass,
    ],
    ['Lin puts on one boot.', 'Plop! Something falls into the other one.'],
    { size: 64 },
  ],
  [
    [
      ...night,
      ...land,
      ...at(1240, 640, glow(560, '#FFE58A', 0.5)),
      ...at(1240, 1050, boot, { scale: 5 }),
      ...at(640, 1400, figure(warmLin, { view: 'turned', mouth: 'open', eyes: 'happy', arms: '50,40 60,30', shadow: false }), {
        scale: 5.4,
      }),
      ...grass,
    ],
    ['“Hello! I am a star,” it says.', '“I want to go home.”'],
  ],
  [
    [
      ...night,
      ...land,
      ...at(
        1000,
        1040,
        figure(warmLin, {
          view: 'turned',
          jump: 60,
          legs: '-30,50 30,40',
          arms: '-30,10 140,6',
          mouth: 'open',
          lean: 6,
          nod: -10,
        }),
        { scale: 2.9 },
      ),
      ...at(1160, 500, shining, { scale: 0.8 }),
      ...line('M1080 620L1060 690M1150 640L1150 700M1230 610L1250 670', 8, color.white, 0.6),
      ...at(620, 1050, oneBoot, { scale: 2.3 }),
      ...grass,
    ],
    ['Lin jumps as high as she can.', 'It is not high enough.'],
  ],
  [
    [
      ...night,
      ...at(420, 640, heapedCloud('#6A4E9E', '#593F8C', 4), { scale: 1.6 }),
      ...land,
      ...[
        [1130, 360, color.red, color.redDeep],
        [1270, 320, color.sky, color.skyDeep],
        [1400, 380, color.sun, color.honeyDeep],
      ].flatMap(([x, y, fill, deep]) => [
        ...line(`M1262 660L${x} ${(y as number) + 70}`, 4, color.white, 0.8),
        ...at(x as number, y as number, balloon(fill as string, deep as string), { scale: 1.5 }),
      ]),
      ...at(1290, 860, boot, { scale: 2 }),
      ...at(760, 1060, figure(warmLin, { view: 'turned', eyes: 'happy', mouth: 'open', arms: '10,14 136,20', nod: -12 }), {
        scale: 2.8,
      }),
      ...grass,
    ],
    ['But Lin has three balloons.'],
  ],
  [
    [
      ...night,
      ...line('M1040 500L1180 400L1330 520L1490 430L1640 470', 4, '#BBAEE8', 0.6),
      ...scatter('1040,500 1180,400 1490,430 1640,470', sparkle('#FFF3C4'), { scale: 1.5 }),
      ...at(1330, 570, boot, { scale: 1.2 }),
      ...land,
      ...at(1560, 930, cottage({ panes: '#FFE9A8' }), { scale: 1.2 }),
      ...at(700, 1080, figure(warmLin, { view: 'back', arms: '14,-8 140,20' }), { scale: 2.8 }),
      ...grass,
    ],
    ['“Good night, star!” says Lin.', '“And good night, boot!”'],
  ],
])
