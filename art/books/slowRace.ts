/*
 * Composes a five-page story about two snails in a race that lasts a week. `track` gives each page
 * its sky and sand, so weather and time of day are a matter of colours, and `grass` closes each
 * list as the foreground. The two colour pairs tell the snails apart, and their x positions tell
 * who is ahead. `tape` marks the finish on the last two pages.
 */
import { color } from '../palette'
import { ladybird, mushroom } from '../pictures/library/covers/slowRace'
import { snail } from '../pieces/animals/snail'
import { each } from '../pieces/landscape/chance'
import { bigLeaf, blades, daisy, poppy } from '../pieces/landscape/plants'
import { heapedCloud, moon, rain, stars } from '../pieces/landscape/sky'
import { greens } from '../pieces/landscape/trees'
import { puddle } from '../pieces/landscape/water'
import { at, box, type Drawing, down, line, path } from '../shapes'
import { tell } from './tell'

// From Monday to Sunday, over the length of a garden path.

const blue = [color.sky, color.skyDeep] as const
/**
 * Shell colours in the order light, deep. `as const` keeps this a fixed pair instead of a list of
 * any length.
 */
const purple = [color.grape, color.grapeDeep] as const
/**
 * The path starts at -20 and ends at 2021, so no edge of it shows at the sides. Its gradient
 * begins at 840; the crest of the curve lies a little higher, near 829, and simply keeps the first
 * sand colour.
 */
const track = (from: string, to: string, sand: readonly [string, string] = ['#E2B984', '#BF8E58']): Drawing => [
  ...box(0, 0, 2001, 1125, 0, down(0, 900, from, to)),
  ...path('M-20 850C500 820 1400 820 2021 860L2021 1125L-20 1125Z', down(840, 1125, sand[0], sand[1])),
]
/**
 * Built once with the default sand and shared by the first, third and fifth pages.
 */
const day = track('#CFF0A8', '#F6FBE0')
/**
 * The strip is wider than the page and its foot, at 1136, lies 11 units below the bottom edge, so
 * the roots stay hidden. Each page passes another seed.
 */
const grass = (seed: number, fill = '#5E9A3C') => at(-20, 1136, blades(2060, 130, 90, fill, seed))
/**
 * Stands on the foot of its left post. Eight squares of 40 run from 5 to 325 and so tuck slightly
 * into the posts, which reach 8 and 322. Colours alternate by the sum of column and row: 0 + 0 is
 * even and white, 1 + 0 is odd and ink.
 */
const tape: Drawing = [
  ...line('M0 0L0 -420M330 0L330 -420', 16, '#8A5632'),
  ...each(8).flatMap((column) =>
    each(2).flatMap((row) => box(5 + column * 40, -420 + row * 40, 40, 40, 0, (column + row) % 2 ? color.ink : color.white)),
  ),
]

/**
 * The finish decides the story, so check the numbers together. On the fourth page the blue snail
 * sleeps at 980, before the tape at 1380, with the purple one behind at 560. On the fifth the tape
 * stands at 1180, the purple snail is at 1340, between the posts, and the blue one still at 760.
 * The sleep marks are in the same list as the snail, so they grow with it: 100, -126 at scale 2.8
 * lands near 1260, 687.
 */
export const slowRace = tell('slow_race', { x: 400, y: 80, width: 1250, size: 76 }, () => [
  [
    [
      ...day,
      ...at(330, 850, bigLeaf(greens.lime, 60), { scale: 2.7 }),
      ...at(1600, 860, mushroom(color.red, color.redDeep), { scale: 2 }),
      ...at(1600, 490, ladybird(), { scale: 1.5 }),
      ...line('M1100 848L980 1125', 16, color.white, 0.9),
      ...at(900, 900, snail({}, purple), { scale: 1.6 }),
      ...at(740, 1100, snail({}, blue), { scale: 2.4 }),
      ...grass(4),
    ],
    ['On Monday, the race begins.', 'Ready, steady, go!'],
  ],
  [
    [
      ...track('#8FA3C8', '#D5E2E6', ['#B99B7C', '#8F7355']),
      ...at(1300, 300, heapedCloud('#DCE4EC', '#B9C6D6', 4), { scale: 2 }),
      ...at(1560, 850, bigLeaf(greens.summer, -60), { scale: 3 }),
      ...at(1180, 1040, puddle(620, '#8FB4D6', '#C9DCEC')),
      ...at(1060, 1040, snail({ eyes: 'happy' }, blue), { scale: 2.8 }),
      ...at(520, 930, snail({ eyes: 'happy' }, purple), { scale: 1.8 }),
      ...rain(2001, 1125, 90, color.white, 0.5, 4),
      ...grass(7, '#4F7F4A'),
    ],
    ['On Wednesday, it rains.', 'Snails like rain.'],
  ],
  [
    [
      ...day,
      ...at(1480, 880, poppy(440, 30), { scale: 1.2 }),
      ...at(1620, 880, daisy(330, -20), { scale: 1.3 }),
      ...at(1000, 1040, snail({}, blue), { scale: 3.2 }),
      ...at(440, 900, snail({}, purple), { scale: 1.1 }),
      ...at(942, 718, ladybird(), { scale: 1.5 }),
      ...at(1400, 1060, ladybird(), { scale: 1.7 }),
      ...grass(2),
    ],
    ['On Friday, a ladybird goes past.', 'Then she comes back again.'],
  ],
  [
    [
      ...track('#1C2B5E', '#6A7CC4', ['#6A6A9E', '#47487A']),
      ...stars(2001, 600, 80, 4),
      ...at(1630, 330, moon(80)),
      ...at(1380, 930, tape),
      ...at(
        980,
        1040,
        [
          ...snail({ eyes: 'happy' }, blue),
          ...line('M100 -126L114 -126L100 -112L114 -112M122 -150L142 -150L122 -130L142 -130', 4, color.white, 0.9),
        ],
        {
          scale: 2.8,
        },
      ),
      ...at(560, 930, snail({}, purple), { scale: 1.7 }),
      ...grass(9, '#27376F'),
    ],
    ['On Saturday, the blue snail is first.', 'It has time for a sleep.'],
    { white: true, size: 70 },
  ],
  [
    [
      ...day,
      ...at(1180, 940, tape),
      ...at(1340, 1010, snail({ eyes: 'happy' }, purple), { scale: 2.4 }),
      ...at(760, 1060, snail({ eyes: 'open' }, blue), { scale: 2.8 }),
      ...at(1640, 850, mushroom(color.honey, color.honeyDeep), { scale: 1.3 }),
      ...at(1640, 606, ladybird(), { scale: 1.3 }),
      ...grass(5),
    ],
    ['On Sunday, it wakes up.', 'Oh! Who is that?'],
  ],
])
