/*
 * Builds the background pictures of the home screen, an upper and a lower one for each subject,
 * and one tall ground for the appointment list. A subject's entry pairs a description of its land,
 * which `top` paints when the exported table is made, with a lower picture that `bottom` has
 * already drawn. Drawings are flat lists painted in order, so a later piece covers an earlier one,
 * and the order of the spreads decides what stands in front. The sky and the flowers are shared
 * between the subjects' pictures and the appointment ground.
 */
import { color } from '../palette'
import { cloud, firTree, flower, hill, roundTree } from '../pieces/nature'
import {
  airBalloon,
  brush,
  bulb,
  jigsaw,
  microphone,
  note,
  palette,
  paperPlane,
  quaver,
  sparkle,
  star,
  talk,
} from '../pieces/things'
import { at, box, type Drawing, dot, line, path, toPoints, within } from '../shapes'
import { picture } from '../svg'
import type { Face } from '../tuki'
import { beret, headphones, mortarboard } from '../tuki/hats'
import { head } from '../tuki/head'
import { adultBanner } from './adultBanner'
import { solids } from './subjects'

// A home screen is 1112 × 834. Its upper picture ends where the band of colour begins, 156 above the lower edge. Wide
// screens cut a little off all edges, so nothing stands on the seam but water.
const [width, upper, band] = [1112, 678, 156]
/**
 * The last hill of `top` and the whole ground of `bottom` both take this colour, so the two
 * pictures meet at y 678 without a visible edge. Giving either of them a colour of its own would
 * draw a line across the screen.
 */
const water = '#06ABFF'

/**
 * The blue fades to opacity 0 at y 420, above the highest crest of the far land at 464, so its
 * lower end leaves no hard edge. The glow needs the frame around it: a disc of radius 190 at 1010,
 * 50 reaches x 1200 and y -140, beyond the picture. `appointments` uses the same list on a taller
 * picture, so moving a cloud here moves it there too.
 */
const sky: Drawing = [
  ...box(0, 0, width, 420, 0, { from: [0, 0], to: [0, 420], colors: ['#6FD3FF', '#BFE8FF'], opacities: [1, 0] }),
  ...within(box(0, 0, width, upper, 0, ''), [...dot(1010, 50, 190, color.white, 0.13), ...dot(1010, 50, 118, color.white, 0.15)]),
  ...at(520, 122, cloud(color.white, 0.9)),
  ...at(806, 108, cloud(color.white, 0.7), { scale: 0.72 }),
  ...at(392, 96, cloud(color.white, 0.6), { scale: 0.5 }),
  ...at(80, 330, cloud(color.white, 0.85), { scale: 1.1 }),
  ...at(1050, 380, cloud(color.white, 0.85), { scale: 0.9 }),
]

/**
 * Hearts alternate by position in the string, starting with red: '64,584 196,583' gives a red one
 * at 64 and a sun-coloured one at 196. Adding a point at the front therefore swaps the colours of
 * all that follow.
 */
const flowers = (points: string) =>
  toPoints(points).flatMap(([x, y], index) => at(x, y, flower(color.white, index % 2 ? color.sun : color.red), { scale: 0.75 }))

/** Cards lie on the land and hide most of it. Nothing stands where only a corner of it would look out. */
type Land = { far: string; near: string; trees: Drawing; things: Drawing }
/**
 * Painted from back to front. Trees come between the two hills, so the near land can cover their
 * feet but not the far land. The things come after both hills and are never hidden by them. The
 * pale hill runs about 8 units above the water, 598 against 606 at the left edge, and what the
 * water leaves uncovered is the bright line of the shore. The flowers at y 582 to 584 stand just
 * above that line and have to move with it.
 */
const top = ({ far, near, trees, things }: Land) =>
  picture(width, upper, [
    ...sky,
    ...hill('0,520 150,474 330,484 560,530 800,504 980,464 1112,488', upper, far),
    ...trees,
    ...hill('0,566 200,540 460,566 720,576 940,544 1112,552', upper, near),
    ...things,
    ...flowers('64,584 196,583 930,582 1080,584'),
    ...hill('0,598 180,590 400,602 640,608 880,594 1112,600', upper, '#8BDCFF'),
    ...hill('0,606 200,599 420,610 660,616 900,603 1112,609', upper, water),
  ])

/**
 * Drawn around 0, 0 with the keel at y 6 and the tip of the sail at y -34. The last path repeats
 * the right half of the hull in a darker tint, so it must come after the hull and follow any
 * change to those corners.
 */
const paperBoat: Drawing = [
  ...path('M-34 -14L0 -8L34 -14L22 6L-22 6Z', color.white),
  ...path('M0 -34L16 -11L0 -8L-16 -11Z', '#DDF3FF'),
  ...path('M0 -8L34 -14L22 6L0 6Z', '#C6E9FC'),
]

/** Water with slow waves, and Tuki looking up from the corner below the buttons. */
const bottom = (face: Face, wears: Drawing = [], floats: Drawing = []) =>
  picture(width, band, [
    ...box(0, 0, width, band, 0, water),
    ...hill('0,62 240,40 520,66 800,44 1112,60', band, '#0A9FF0', 0.6),
    ...hill('0,116 300,92 620,118 900,96 1112,112', band, '#0B90DF', 0.55),
    ...floats,
    ...at(962, 84, [...head(face), ...wears], { scale: 0.72 }),
  ])

/**
 * Keeps the trees of the left and the right edge apart in the tables. The groups do not touch, so
 * their order has no effect on the picture.
 */
const both = (left: Drawing, right: Drawing) => [...left, ...right]
/**
 * Gives large things a slight transparency so that the sky tints them. `turn` is in degrees and
 * defaults to upright; lines that need another opacity go into the list without this helper.
 */
const soft = (x: number, y: number, drawing: Drawing, scale: number, turn = 0) =>
  at(x, y, drawing, { scale, turn, opacity: 0.95 })

/**
 * Shared by english and speculative, so a change shows in both. The trees' feet lie a little below
 * the crest of the far land, which has the same points for every subject: at x 1056 the crest is
 * near 478 and the tree stands at 494. Raising a foot above the crest would leave the tree
 * floating.
 */
const meadow = both(
  [...at(52, 510, roundTree(), { scale: 1.25 }), ...at(112, 502, firTree(), { scale: 0.8 })],
  [
    ...at(1056, 494, roundTree(), { scale: 1.15 }),
    ...at(1000, 490, firTree(), { scale: 0.8 }),
    ...at(962, 494, roundTree(), { scale: 0.55 }),
  ],
)
/**
 * The key becomes part of two picture names, so renaming a subject renames both. Large things keep
 * to the sides, around x 180 and 960, and the small ones between them stay high up, which leaves
 * the middle free. In speculative, the rays are one short line turned in steps of 60 degrees, from
 * 20 to 320, around 952, 242; that centre must move together with the bulb.
 */
const lands: Record<string, [Land, ReturnType<typeof picture>]> = {
  english: [
    {
      far: '#A6EBD2',
      near: color.leaf,
      trees: meadow,
      things: [
        ...soft(196, 262, airBalloon([color.red, color.sun, color.white]), 1.25),
        ...soft(958, 236, airBalloon([color.sky, color.white, color.skyLight]), 0.9),
        ...soft(676, 96, paperPlane(), 0.62, -6),
        ...line('M558 120C584 132 612 128 636 114', 2.4, color.white, 0.8),
      ],
    },
    bottom({ eyes: 'open' }, [], at(118, 62, paperBoat)),
  ],
  art: [
    {
      far: '#FFD3B8',
      near: '#8FE3C4',
      trees: both(
        [
          ...at(56, 510, roundTree(color.redLight, color.red), { scale: 1.25 }),
          ...at(116, 502, firTree(color.sunLight, color.honey), { scale: 0.85 }),
        ],
        [
          ...at(1056, 494, roundTree(color.grapeLight, color.grape), { scale: 1.15 }),
          ...at(1000, 490, firTree(color.skyLight, color.sky), { scale: 0.85 }),
        ],
      ),
      things: [
        ...line('M-20 300C120 130 300 190 380 120', 15, color.red, 0.5),
        ...line('M-20 322C126 152 306 212 388 138', 15, color.sun, 0.55),
        ...line('M-20 344C132 174 312 234 396 156', 15, color.leaf, 0.5),
        ...soft(420, 116, brush(color.leaf), 0.85, 62),
        ...soft(962, 262, palette, 1.3, -8),
        ...soft(700, 92, star(color.sunLight), 0.3, 12),
      ],
    },
    bottom({ eyes: 'happy' }, beret),
  ],
  speech: [
    {
      far: '#FFDDB0',
      near: '#FFC169',
      trees: both(
        [...at(56, 510, roundTree(color.leaf, color.leafDeep), { scale: 1.25 }), ...at(116, 502, firTree(), { scale: 0.85 })],
        [...at(1056, 494, roundTree(), { scale: 1.15 }), ...at(1000, 490, firTree(), { scale: 0.85 })],
      ),
      things: [
        ...line('M336 6C470 78 640 78 776 6', 2.4, color.white, 0.9),
        ...[370, 434, 500, 566, 632, 698].flatMap((x, index) => {
          // Hangs the flag on the white cord above. The cord sags from y 6 at x 336 and 776 to
          // about 60 near x 556, and this parabola follows it: x 370 gives 6 + 54 × (1 - 0.626),
          // about 26, and x 566 gives about 59.5. If the cord's ends or its depth change, 556, 220
          // and 54 must change too.
          const y = 6 + 54 * (1 - ((x + 12 - 556) / 220) ** 2)
          // A flag is 30 wide and points 30 down. Its colour is picked by position, and the `!`
          // silences the check for a missing one, so the list of colours must be at least as long
          // as the list of x values.
          return path(
            `M${x} ${y}L${x + 30} ${y}L${x + 15} ${y + 30}Z`,
            [color.red, color.sun, color.leaf, color.white, color.grape, color.honey][index]!,
            0.9,
          )
        }),
        ...soft(170, 290, microphone(), 1.35, -16),
        ...soft(262, 204, talk(92, 62, color.white, color.red), 1),
        ...soft(958, 250, talk(150, 96, color.white, color.honey), 1),
      ],
    },
    bottom({ eyes: 'open', mouth: 'open' }),
  ],
  piano: [
    {
      far: '#D6CEFF',
      near: '#B3A5FF',
      trees: both(
        [
          ...at(56, 510, roundTree(color.grapeLight, color.grape), { scale: 1.25 }),
          ...at(116, 502, firTree('#CBB8FF', '#9C86F5'), { scale: 0.85 }),
        ],
        [
          ...at(1056, 494, roundTree(color.pink, '#F0729A'), { scale: 1.15 }),
          ...at(1000, 490, firTree(color.grapeLight, color.grape), { scale: 0.85 }),
        ],
      ),
      things: [
        ...[0, 1, 2, 3].flatMap((row) =>
          line(`M330 ${40 + row * 15}C520 ${row * 15 - 4} 700 ${100 + row * 15} 900 ${40 + row * 15}`, 1.8, color.white, 0.75),
        ),
        ...soft(470, 46, quaver(), 0.5, -6),
        ...soft(640, 62, note(color.pink, '#F0729A'), 0.5, 4),
        ...soft(790, 62, quaver(color.grapeDeep), 0.5, 4),
        ...soft(180, 270, note(), 1.2, -8),
        ...soft(950, 250, quaver(), 1.2, 8),
      ],
    },
    bottom({ eyes: 'happy', mouth: 'sing' }, headphones),
  ],
  math: [
    {
      far: '#FFE9A6',
      near: '#9BE4C2',
      trees: both(
        [
          ...path('M20 510L62 412L104 510Z', color.leafDeep),
          ...path('M20 510L62 412L62 510Z', color.leaf),
          ...path('M92 506L120 444L148 506Z', color.sky),
          ...path('M92 506L120 444L120 506Z', color.skyLight),
        ],
        [
          ...path('M1014 490L1056 394L1098 490Z', color.grape),
          ...path('M1014 490L1056 394L1056 490Z', color.grapeLight),
          ...path('M972 488L1000 428L1028 488Z', color.honeyDeep),
          ...path('M972 488L1000 428L1000 488Z', color.honey),
        ],
      ),
      things: [
        ...soft(180, 280, solids, 1.6, -6),
        ...soft(960, 250, solids, 1.2, 10),
        ...soft(610, 92, box(-26, -26, 52, 52, 12, color.white, 0.75), 0.7, 18),
        ...soft(690, 66, dot(0, 0, 18, color.sunLight), 0.8),
        ...soft(446, 42, path('M0 -22L22 16L-22 16Z', color.white, 0.85), 0.8, -10),
      ],
    },
    bottom({ eyes: 'open', look: [-8, 0] }, mortarboard),
  ],
  speculative: [
    {
      far: '#BDEBDD',
      near: '#6FDDB4',
      trees: meadow,
      things: [
        ...soft(184, 270, jigsaw(color.grape), 1.15, -10),
        ...soft(258, 206, jigsaw(color.sun), 0.72, 14),
        ...soft(954, 256, bulb, 1.25, 8),
        ...[0, 60, 120, 180, 240, 300].flatMap((turn) =>
          at(952, 242, line('M0 -74L0 -86', 5, color.sunLight), { turn: turn + 20 }),
        ),
        ...soft(640, 80, jigsaw(color.white, 0.8), 0.5, 20),
        ...soft(470, 34, sparkle(color.white), 0.8),
      ],
    },
    bottom({ eyes: 'wide', look: [-8, -2] }),
  ],
}

/** The list of booked classes lies on it, from side to side. */
const appointments = picture(width, upper + band, [
  ...sky,
  ...hill('0,660 210,620 470,662 760,640 1112,612', upper + band, '#A6EBD2'),
  ...at(64, 660, roundTree(), { scale: 1.2 }),
  ...at(1046, 640, firTree(), { scale: 1.2 }),
  ...hill('0,728 260,700 560,734 860,708 1112,720', upper + band, color.leaf),
  ...flowers('120,760 420,770 760,764 1010,756'),
])

/**
 * The upper pictures are painted here, while the lower ones are only passed on. The key english
 * yields pic_english_bg_top and pic_english_bg_bottom. Since these names are computed, the
 * compiler does not know them one by one and will not notice a misspelt subject.
 */
export const home = {
  appointment_ground: appointments,
  ...Object.fromEntries(
    Object.entries(lands).flatMap(([subject, [land, lower]]) => [
      [`pic_${subject}_bg_top`, top(land)],
      [`pic_${subject}_bg_bottom`, lower],
    ]),
  ),
  adult_banner: adultBanner,
}
