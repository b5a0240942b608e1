/*
 * Draws one wide picture per lesson. An entry chooses a ground, either from `meadow` or `room` or
 * painted on the spot, and sets figures and objects on it; `scene` joins the two into a picture.
 * `mascot` and `person` convert a point on the ground into the position their drawings need, so
 * entries can say where somebody stands whatever the scale. Within a list later pieces cover
 * earlier ones, and much of the depth, such as people behind tables, rests on that order alone.
 */
import { color } from '../palette'
import { bush, cloud, firTree, flower, hill, roundTree, sun } from '../pieces/nature'
import { bust, type Person } from '../pieces/people'
import { apple, confetti, openBook, paperPlane, quaver, sparkle, standingBook, star, talk } from '../pieces/things'
import * as world from '../pieces/world'
import { at, box, type Drawing, dot, down, line, oval, path, scatter } from '../shapes'
import { picture } from '../svg'
import { type Pose, tuki } from '../tuki'
import { reading, singing, waving } from '../tuki/poses'

// Lesson pictures are cut to circles, upright cards and wide covers: what matters stands in the middle 200 units.
const [width, height] = [480, 300]
/**
 * Every lesson goes through here, so all share one size, and the ground is always painted before
 * the things. A piece of scenery that must cover a figure, such as a table top or a wave,
 * therefore belongs in `things` after that figure and not in `ground`.
 */
const scene = (ground: Drawing, things: Drawing) => picture(width, height, [...ground, ...things])

/**
 * Called without arguments it is a green summer field; weekend passes four warm colours and gets
 * an autumn one. The gradient ends at y 220, below the far crest, which lies between 168 and 200,
 * so the last of the fade is hidden by the land and the sky never ends in a visible edge. Both
 * hills fill down to the lower edge, the near one over the far one. `near` is typed as a plain
 * string so that callers may pass any colour, not just one from the palette.
 */
const meadow = (top = '#9FE0FB', low = '#DDF5FE', far = '#A6EBD2', near: string = color.leaf): Drawing => [
  ...box(0, 0, width, height, 0, down(0, 220, top, low)),
  ...at(92, 84, cloud(color.white, 0.9), { scale: 0.7 }),
  ...at(396, 70, cloud(color.white, 0.85), { scale: 0.85 }),
  ...hill('0,200 120,176 250,196 380,168 480,184', height, far),
  ...hill('0,240 140,226 300,240 480,224', height, near),
]
/**
 * The window takes x 330 to 438 and y 40 to 136, so a scene that hangs something there passes
 * false, as my_family does for its right-hand picture at x 372. The pane is inset by 8, which
 * leaves the white frame, and the bars come after the cloud so that it appears to be outside. They
 * cross in the middle of the pane, at 384, 88. The floor starts at 226, and the pale strip from
 * 222 to 230 is painted last to cover the joint between wall and floor.
 */
const room = (wall: string, floor: string, window = true): Drawing => [
  ...box(0, 0, width, height, 0, wall),
  ...(window
    ? [
        ...box(330, 40, 108, 96, 10, color.white),
        ...box(338, 48, 92, 80, 6, '#BFEBFB'),
        ...at(372, 112, cloud(color.white), { scale: 0.45 }),
        ...box(381, 48, 6, 80, 0, color.white),
        ...box(338, 85, 92, 6, 0, color.white),
      ]
    : []),
  ...box(0, 226, width, 74, 0, floor),
  ...box(0, 222, width, 8, 0, color.white, 0.6),
]
/**
 * Puts the point 120, 228 of Tuki's own drawing on x, y. The offset is multiplied by the scale
 * because the drawing is scaled as well: for 196, 278 at 0.82 the origin goes to 97.6, 91.04, and
 * 97.6 + 120 × 0.82 is 196 again. Resizing a figure thus keeps it standing on the same spot.
 * `back` and `front` in a pose, like the school bag, are in Tuki's coordinates and not the
 * scene's.
 */
const mascot = (x: number, y: number, scale: number, pose: Pose) => at(x - 120 * scale, y - 228 * scale, tuki(pose), { scale })
/**
 * A bust is drawn around its own origin, and the point 62 below that lands on y, so y is where the
 * figure ends at the bottom. With 300 and a scale of 1.5 the origin goes to 300 - 93 = 207, and
 * the bust ends at the picture's lower edge, as in my_family. A smaller y needs something painted
 * over the lower end: in work_week it is 262, and the table that starts at 248 covers it.
 */
const person = (x: number, y: number, scale: number, who: Person) => at(x, y - 62 * scale, bust(who), { scale })

/**
 * A single raindrop around the origin with its tip upwards; rainy_day sets it at eight points and
 * enlarges it there. It is partly see-through, so clouds and hills show behind it.
 */
const drops: Drawing = path('M0 -8C3 -3 4 0 4 2.5C4 8 -4 8 -4 2.5C-4 0 -3 -3 0 -8Z', color.skyDeep, 0.7)

/**
 * Order carries the depth. In flying_fish the two nearer waves come after the fish and its splash,
 * and the boat after the waves. In good_story the moon is a crescent because a second disc in the
 * colour of the sky covers part of it; the two colours must change together. The market's awning
 * has eight stripes of 42 units, from 72 to 408, with accent on even steps and white on odd ones,
 * and is painted after the posts to hide their tops. Where `reading` or `singing` is spread into a
 * pose, properties written after it win over its own.
 */
export const lessons = {
  hello: scene(meadow(), [
    ...at(66, 236, roundTree(), { scale: 1.1 }),
    ...at(414, 234, firTree(), { scale: 1.05 }),
    ...mascot(196, 278, 0.82, { mouth: 'open', look: [6, -1], tilt: 3, left: waving, shadow: true }),
    ...at(330, 278, world.dog(), { scale: 1.15 }),
    ...at(300, 66, talk(72, 48, color.white, color.sky)),
    ...scatter('120,268 390,272', flower()),
  ]),
  red_kite: scene(meadow('#8FDBFF', '#E3F7FF'), [
    ...at(56, 240, firTree(), { scale: 1.1 }),
    ...line('M262 170C300 160 318 132 322 112', 2.2, color.white),
    ...at(330, 66, at(0, 0, world.kite), { scale: 1.1, turn: 16 }),
    ...mascot(210, 282, 0.86, {
      eyes: 'happy',
      mouth: 'open',
      look: [6, -4],
      tilt: 6,
      right: { raise: 112, bend: 20, hand: 'hold' },
      legs: [14, 10],
    }),
    ...at(416, 246, bush()),
    ...scatter('110,270 340,274', flower(color.white, color.red)),
  ]),
  busy_week: scene(room('#FFF0C4', '#F4CE8E', false), [
    ...at(344, 238, world.calendar(), { scale: 1.7 }),
    ...at(92, 84, world.clock(color.red), { scale: 0.95 }),
    ...mascot(206, 284, 0.9, {
      mouth: 'open',
      look: [7, -2],
      tilt: 4,
      right: { raise: 76, bend: 12, hand: 'point' },
      left: { raise: 20 },
      wag: 34,
    }),
    ...at(62, 276, [
      ...standingBook(18, 64, color.sky, color.skyDeep),
      ...at(20, 0, standingBook(22, 54, color.leaf, color.leafDeep)),
      ...at(44, 0, standingBook(16, 60, color.red, color.redDeep)),
    ]),
  ]),
  rainy_day: scene(
    [
      ...box(0, 0, width, height, 0, down(0, 240, '#8FB9D8', '#CFE5F2')),
      ...at(110, 92, cloud('#F1F6FA'), { scale: 1.35 }),
      ...at(372, 84, cloud('#E2ECF4'), { scale: 1.5 }),
      ...hill('0,206 160,186 320,206 480,190', height, '#8CCFB9'),
      ...hill('0,244 200,230 480,242', height, '#5DBE9C'),
    ],
    [
      ...scatter('60,130 110,160 150,124 330,130 376,164 420,128 440,190 40,190', drops, { scale: 1.5 }),
      ...oval(140, 278, 60, 9, '#BFE4F5', 0.8),
      ...oval(372, 270, 46, 7, '#BFE4F5', 0.8),
      ...at(286, 186, at(0, 0, world.umbrella(color.red, color.redLight)), { scale: 1.75, turn: 8 }),
      ...mascot(232, 284, 0.84, { eyes: 'happy', right: { raise: 66, bend: 66, hand: 'hold' }, left: { raise: 26 } }),
    ],
  ),
  flying_fish: scene(
    [
      ...box(0, 0, width, height, 0, down(0, 200, '#9FE3FF', '#E9F9FF')),
      ...at(400, 58, sun(24)),
      ...at(96, 92, cloud(color.white, 0.95), { scale: 0.9 }),
      ...hill('0,214 80,200 160,214 240,200 320,214 400,200 480,214', height, color.skyLight),
    ],
    [
      ...at(
        236,
        118,
        [...path('M4 -18C-6 -62 -34 -74 -50 -66C-46 -44 -30 -22 -8 -14Z', color.white), ...at(0, 0, world.fish())],
        { scale: 1.75, turn: -18 },
      ),
      ...scatter('168,200 184,184 206,178 228,184 244,200', dot(0, 0, 4, color.white, 0.85)),
      ...hill('0,240 80,226 160,240 240,226 320,240 400,226 480,240', height, color.sky),
      ...hill('0,268 100,256 220,268 340,256 480,268', height, color.skyDeep),
      ...at(384, 232, world.boat, { scale: 0.62 }),
    ],
  ),
  good_story: scene(
    [
      ...box(0, 0, width, height, 0, '#3D4C8F'),
      ...dot(390, 66, 30, color.sunLight),
      ...dot(402, 58, 26, '#3D4C8F'),
      ...scatter('60,60 130,34 300,40 440,130 40,140', sparkle(color.sunLight), { scale: 0.4 }),
      ...hill('0,220 160,198 330,218 480,200', height, '#34427D'),
      ...hill('0,252 240,238 480,250', height, '#2C386B'),
    ],
    [
      ...at(92, 252, world.tent(), { scale: 1.15 }),
      ...mascot(240, 288, 0.92, { mouth: 'open', look: [0, 2], ...reading(openBook(color.red, color.redDeep)) }),
      ...at(
        352,
        268,
        [
          ...path('M0 -58C18 -36 26 -22 18 -8C12 2 -12 2 -18 -8C-26 -22 -10 -28 0 -58Z', color.red),
          ...path('M0 -34C10 -20 13 -12 8 -4C5 1 -6 1 -9 -4C-13 -12 -4 -18 0 -34Z', color.sun),
          ...line('M-24 2L24 -6M-24 -6L24 2', 7, color.woodDeep),
        ],
        { scale: 0.95 },
      ),
    ],
  ),
  sharing_cake: scene(room('#FFE3EA', '#F3BFCB'), [
    ...confetti('70,60 120,100 180,40 270,56 300,110 60,150', 1.3),
    ...mascot(168, 262, 0.86, { eyes: 'happy', mouth: 'open', left: waving, right: { raise: 40, bend: 20 }, shadow: false }),
    ...box(0, 240, width, 60, 0, color.white),
    ...box(0, 240, width, 8, 0, color.pinkSoft),
    ...at(288, 266, world.cake, { scale: 1.3 }),
    ...at(118, 272, [
      ...oval(0, 0, 34, 7, color.skySoft),
      ...path('M-20 -2L22 -2L22 -24L-20 -10Z', '#FFD9A8'),
      ...path('M-20 -10L22 -24L22 -15L-20 -6Z', color.pink),
    ]),
  ]),
  weekend: scene(meadow('#FFD9A8', '#FFF3DF', '#F2B98A', '#E58F63'), [
    ...at(240, 70, sun(30)),
    ...at(96, 246, firTree('#F0A878', '#C76C46'), { scale: 1.1 }),
    ...at(392, 244, firTree('#F0A878', '#C76C46'), { scale: 1.25 }),
    ...at(176, 258, world.suitcase(color.accent, color.accentDeep), { scale: 1.05 }),
    ...person(262, 300, 1.55, {
      hair: 'ponytail',
      hairColor: '#6B4230',
      eyes: 'happy',
      top: color.white,
      topDeep: color.accentLight,
    }),
  ]),
  market: scene(
    [...box(0, 0, width, height, 0, '#DCE5FF'), ...at(240, 210, world.town('#C4D1FF', '#A9BAFF', color.white), { scale: 1.7 })],
    [
      ...person(240, 268, 1.3, {
        hair: 'short',
        skin: 'tan',
        beard: true,
        hairColor: '#2E2320',
        top: color.white,
        topDeep: color.accentLight,
      }),
      ...box(86, 24, 8, 236, 3, color.woodDeep),
      ...box(386, 24, 8, 236, 3, color.woodDeep),
      ...[0, 1, 2, 3, 4, 5, 6, 7].flatMap((step) =>
        path(
          `M${72 + step * 42} 18L${114 + step * 42} 18L${114 + step * 42} 50C${114 + step * 42} 70 ${72 + step * 42} 70 ${72 + step * 42} 50Z`,
          step % 2 ? color.white : color.accent,
        ),
      ),
      ...box(64, 216, 352, 84, 8, color.wood),
      ...box(64, 216, 352, 10, 5, color.woodLight),
      ...scatter('104,218 128,218 152,218 116,200 140,200', apple, { scale: 0.22 }),
      ...scatter('328,208 350,208 372,208 339,192 361,192', dot(0, 0, 11, color.honey)),
      ...scatter('208,217 236,217 264,217', [...oval(0, -10, 15, 12, color.leafDeep), ...oval(-3, -13, 8, 6, color.leaf)]),
    ],
  ),
  letter_home: scene(room('#D9F0E6', '#A9D6C2'), [
    ...person(176, 262, 1.45, { hair: 'long', hairColor: '#4A3128', skin: 'brown', top: color.red, topDeep: color.redDeep }),
    ...box(0, 248, width, 52, 0, color.wood),
    ...box(0, 248, width, 8, 0, color.woodLight),
    ...at(300, 262, world.letter(), { scale: 1.25, turn: -8 }),
    ...at(400, 262, world.cup(color.accent, color.accentDeep), { scale: 0.9 }),
    ...at(298, 110, paperPlane(color.white, color.leafLight), { scale: 0.55 }),
  ]),
  work_week: scene(room('#DCE5FF', '#B9C7F5'), [
    ...at(92, 96, world.calendar(color.accent, color.accentDeep), { scale: 0.9 }),
    ...person(166, 262, 1.4, {
      hair: 'bun',
      hairColor: '#3A2A26',
      skin: 'tan',
      top: color.sun,
      topDeep: color.honeyDeep,
      mouth: 'open',
    }),
    ...person(312, 262, 1.4, {
      hair: 'swept',
      hairColor: '#6B4230',
      glasses: true,
      top: color.accent,
      topDeep: color.accentDeep,
    }),
    ...at(242, 92, talk(72, 48, color.white, color.accent), { scale: 0.9 }),
    ...box(0, 248, width, 52, 0, color.wood),
    ...box(0, 248, width, 8, 0, color.woodLight),
    ...at(240, 264, world.cup(color.leaf, color.leafDeep), { scale: 0.85 }),
  ]),
  my_family: scene(room('#FFE8D6', '#F0BE97', false), [
    ...box(50, 34, 70, 54, 6, color.white),
    ...at(85, 80, world.house(), { scale: 0.42 }),
    ...box(372, 34, 56, 66, 6, color.white),
    ...at(400, 92, world.cat(), { scale: 0.5 }),
    ...person(148, 300, 1.5, { hair: 'grey', hairColor: '#D5D8DE', glasses: true, top: color.grape, topDeep: color.grapeDeep }),
    ...person(332, 300, 1.55, { hair: 'swept', hairColor: '#3A2A26', top: color.sky, topDeep: color.skyDeep, mouth: 'open' }),
    ...person(240, 300, 1.25, {
      child: true,
      hair: 'pigtails',
      hairColor: '#3A2A26',
      top: color.sun,
      topDeep: color.honeyDeep,
      mouth: 'open',
    }),
  ]),
  at_school: scene(meadow(), [
    ...at(352, 232, world.house(color.cream, color.sky, color.skyDeep), { scale: 1.5 }),
    ...at(104, 262, world.bus(), { scale: 1.25 }),
    ...mascot(244, 286, 0.78, {
      mouth: 'open',
      look: [-5, 0],
      left: waving,
      back: box(74, 134, 92, 64, 24, color.red),
      front: line('M101 130C98 146 98 158 101 172M139 130C142 146 142 158 139 172', 6, color.redDeep),
    }),
  ]),
  animals: scene(meadow('#A9E6D8', '#E9FBF5'), [
    ...at(400, 240, roundTree(), { scale: 1.3 }),
    ...at(240, 270, world.cat(), { scale: 1.6 }),
    ...at(132, 272, world.dog(), { scale: 1.35 }),
    ...at(340, 268, world.bird(), { scale: 1.15 }),
    ...scatter('60,268 420,278', flower()),
  ]),
  space: scene(
    [
      ...box(0, 0, width, height, 0, down(0, height, '#2B3A7A', '#5B54B8')),
      ...scatter('40,50 100,200 170,40 330,36 430,90 400,230 60,130 300,250', sparkle(color.sunLight), { scale: 0.34 }),
    ],
    [
      ...at(392, 116, world.planet(), { scale: 1.15 }),
      ...at(84, 236, world.earth, { scale: 1.25 }),
      ...at(240, 150, at(0, 0, world.rocket), { scale: 1.7, turn: 24 }),
    ],
  ),
  songs: scene(
    [
      ...box(0, 0, width, height, 0, '#E8E3FF'),
      ...dot(240, 150, 130, color.white, 0.5),
      ...hill('0,250 240,230 480,250', height, '#CFC4FF'),
    ],
    [
      ...at(96, 110, quaver(), { scale: 0.9, turn: -10 }),
      ...at(392, 100, quaver(color.pink), { scale: 1, turn: 10 }),
      ...at(430, 190, star(), { scale: 0.3 }),
      ...at(56, 200, star(), { scale: 0.26 }),
      ...mascot(240, 288, 0.98, { ...singing, tilt: -4 }),
    ],
  ),
}
