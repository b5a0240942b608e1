/*
 * Draws the scenes for a set of speech lessons, built once on loading and keyed by lesson. Order
 * does much of the telling, as later pieces cover earlier ones: in lesson_surprise the face is put
 * within the same box as the window pane, while the hand comes afterwards and so lies across the
 * frame. Those two boxes must keep equal numbers. The rain in lesson_puddle looks strewn but comes
 * from remainders, so it falls alike each time: drop 8 stands at 536 % 470 = 66 and 344 % 170 = 4.
 */
import { color } from '../../palette'
import { cat } from '../../pieces/animals/cat'
import { dog } from '../../pieces/animals/dog'
import { rabbit } from '../../pieces/animals/rabbit'
import { outside, room } from '../../pieces/classes/grounds'
import { lectern, listener, standingMicrophone } from '../../pieces/classes/stage'
import { bed, boots, bowl, chair, spoon } from '../../pieces/everyday'
import { figure } from '../../pieces/figures'
import { ben, grandmother, lin, mia } from '../../pieces/figures/cast'
import { hairs } from '../../pieces/figures/hair'
import { running, seated, walking } from '../../pieces/figures/poses'
import { each } from '../../pieces/landscape/chance'
import { glow, heapedCloud, stars } from '../../pieces/landscape/sky'
import { hill } from '../../pieces/nature'
import { bubble, quaver, talk } from '../../pieces/things'
import { house } from '../../pieces/world'
import { at, box, type Drawing, dot, down, line, oval, path, scatter, within } from '../../shapes'
import { lesson } from './lesson'

/**
 * A ground for scenes after dark, handed to lesson where other stories pass a room or outside().
 * The sky has to come first: its box fills the whole 480 by 300 and would hide the stars and the
 * hill if it came later. The hill follows the stars, so it covers any that reach down to it. It is
 * a finished list and not a function, so whatever uses it shares this one; spread it into a new
 * list to add something, and leave this one as it is.
 */
const night: Drawing = [
  ...box(0, 0, 480, 300, 0, down(0, 300, '#1E2B62', '#4A4F96')),
  ...stars(480, 130, 34, 3),
  ...hill('0,214 200,200 480,216', 300, '#3A4A80'),
]

/** Its point is at 0, 0. */
const carrot: Drawing = [
  ...line('M-3 -56L-12 -76M0 -56L1 -80M4 -56L13 -75', 5, color.leafDeep),
  ...path('M-12 -52C-12 -60 13 -60 13 -52C12 -30 6 -8 0 0C-6 -8 -12 -30 -12 -52Z', color.coatShade),
  ...path('M-12 -52C-12 -60 7 -60 7 -52C6 -30 2 -10 0 0C-6 -8 -12 -30 -12 -52Z', color.coat),
]
/**
 * The hand and thumb are one outline, with the thumb on the right, reaching past x = 30. The cuff
 * comes second and starts at 22, while the outline ends at 26, so it covers the lower edge and no
 * seam shows. In lesson_mitten it is placed after the speech bubble, to lie on top of it, and by
 * an at of its own: the bubble is mirrored with a scale of -1, and inside that the thumb would
 * point the other way. At 0.84 the cuff ends near y = 100.
 */
const mitten: Drawing = [
  ...path('M-18 26L-20 -6C-20 -34 18 -34 18 -6L18 0C24 -10 36 -6 32 6C28 16 22 18 18 20L18 26Z', color.red),
  ...box(-22, 22, 44, 14, 5, color.redLight),
]

/** What single lessons tell. */
export const speechStories = {
  /** The last one hears it, too. */
  lesson_last_row: lesson(room('#E3DCFF', '#BFB2F2'), [
    ...box(40, 190, 150, 34, 6, color.grapeDeep),
    ...box(40, 184, 150, 12, 6, color.grape),
    ...at(112, 186, figure(ben, { faces: 'right', arms: '10,10 104,14', mouth: 'open', nod: -8 }), { scale: 0.72 }),
    ...[34, 56, 78].flatMap((r) =>
      line(
        `M${150 + r} ${96 - r * 0.5}C${162 + r * 1.2} ${96 - r * 0.2} ${162 + r * 1.2} ${96 + r * 0.2} ${150 + r} ${96 + r * 0.5}`,
        5,
        color.white,
        0.8,
      ),
    ),
    ...at(96, 266, listener(hairs.fair, [color.sky, color.skyDeep]), { scale: 0.66 }),
    ...at(176, 266, listener(hairs.black, [color.honey, color.honeyDeep], 'curls'), { scale: 0.66 }),
    ...at(256, 270, listener(hairs.chestnut, [color.leaf, color.leafDeep], 'pigtails'), { scale: 0.66 }),
    ...at(364, 282, chair, { scale: [-1, 1] }),
    ...at(356, 286, figure(grandmother, { ...seated, faces: 'left', arms: '70,60 74,54', eyes: 'happy' }), { scale: 0.78 }),
  ]),
  /** Not one more page. Or perhaps one. */
  lesson_and_then: lesson(room('#B9C6F2', '#8C9BD6'), [
    ...box(46, 34, 92, 92, 8, color.white),
    ...box(54, 42, 76, 76, 4, '#2B3A78'),
    ...dot(100, 74, 13, color.sunLight),
    ...at(
      286,
      270,
      bed([
        ...at(-74, -66, figure(mia, { faces: 'left', legs: '89,2 89,2', arms: '20,20 30,20', mouth: 'oh' }), { scale: 0.74 }),
        ...at(56, -84, cat({ does: 'sit', faces: 'left', shadow: false }), { scale: 0.66 }),
      ]),
      { scale: 1.06 },
    ),
    ...at(92, 278, figure(grandmother, { faces: 'right', arms: '20,30 70,70', mouth: 'open' }), { scale: 0.72 }),
    ...at(206, 56, talk(84, 54, color.white, color.red)),
  ]),
  /** He is very large, and he brings back the salt. */
  lesson_surprise: lesson(room('#FFD9C9', '#EBAE93'), [
    ...box(206, 18, 236, 212, 8, color.woodDeep),
    ...box(220, 32, 208, 198, 4, '#2B3A78'),
    ...scatter('240,54 412,60 404,96 236,88', dot(0, 0, 2.6, color.sunLight)),
    ...within(box(220, 32, 208, 198, 4, ''), [
      ...oval(324, 262, 150, 70, '#4E7FC4'),
      ...oval(324, 146, 82, 88, '#F3C09A'),
      ...path(
        'M238 150C232 60 290 40 324 44C360 40 416 60 410 150C398 120 388 106 372 98C340 108 300 106 276 98C260 106 250 120 238 150Z',
        '#B5532E',
      ),
      ...path('M246 160C262 190 386 190 402 160C408 216 372 246 324 246C276 246 240 216 246 160Z', '#C9653A'),
      ...oval(324, 152, 17, 13, '#E5A179'),
      ...path('M296 186C310 200 338 200 352 186C350 210 298 210 296 186Z', color.mouth),
    ]),
    ...[294, 354].flatMap((x) => [...oval(x, 130, 8, 11, color.dark), ...dot(x + 2, 126, 3, color.white)]),
    ...oval(222, 212, 40, 25, '#F3C09A'),
    ...box(200, 170, 30, 38, 6, color.white),
    ...box(200, 170, 30, 12, 5, color.sky),
    ...[208, 220, 232].flatMap((y, index) => oval(192 + index * 4, y - 6, 17, 8, '#EBB088')),
    ...at(112, 272, figure(mia, { faces: 'right', arms: '10,10 92,20', nod: -10, mouth: 'oh' }), { scale: 1.08 }),
  ]),
  /** Nobody asks what there was for breakfast. */
  lesson_big_wave: lesson(
    [
      ...box(0, 0, 480, 300, 0, down(0, 260, '#8AD8F7', '#E4F7FA')),
      ...at(392, 66, heapedCloud(), { scale: 0.5 }),
      ...box(0, 232, 480, 68, 0, '#F6E2B4'),
    ],
    [
      ...path(
        'M0 300L0 92C40 20 158 -2 226 62C246 82 250 110 236 128C226 96 190 82 162 104C128 134 150 196 214 226C250 244 300 246 330 250L300 300Z',
        '#2E9FD8',
      ),
      ...path('M0 300L0 130C36 70 96 62 128 84C86 120 106 196 176 232C214 252 262 258 296 262L270 300Z', '#54BDEB'),
      ...scatter('226,60 240,84 238,110 200,48 170,40 332,250 304,246', dot(0, 0, 11, color.white)),
      ...scatter('270,70 262,44 290,104', dot(0, 0, 5, color.white)),
      ...at(340, 280, figure(ben, { ...running, faces: 'right', eyes: 'happy' }), { scale: 1.05 }),
    ],
  ),
  /** Reading is for when the boots are full. */
  lesson_puddle: lesson(
    [...outside(), ...box(0, 0, 480, 300, 0, '#9DB7CC', 0.28)],
    [
      ...each(16).flatMap((index) => at((index * 67) % 470, (index * 43) % 170, line('M0 0L-6 20', 3, color.white, 0.7))),
      ...oval(240, 262, 128, 22, '#6FB9DF'),
      ...oval(236, 258, 104, 14, '#A6DCF2'),
      ...at(176, 256, figure(lin, { view: 'front', jump: 30, arms: '96,30 96,30', eyes: 'happy', mouth: 'open' }), {
        scale: 1.02,
      }),
      ...at(306, 258, figure(ben, { faces: 'left', arms: '20,80 96,20', mouth: 'open' }), { scale: 1.02 }),
      ...scatter('116,222 96,240 232,232 214,214 368,242', path('M0 -10C7 0 6 8 0 8C-6 8 -7 0 0 -10Z', '#54BDEB')),
    ],
  ),
  /** It had two feet, and wellingtons. */
  lesson_footprints: lesson(outside(), [
    ...each(6).flatMap((index) =>
      at(
        70 + index * 42,
        272 - index * 7 + (index % 2) * 15,
        [...oval(0, 0, 13, 7, '#5DB87C'), ...oval(-18, 1, 6, 5, '#5DB87C')],
        { turn: -8 },
      ),
    ),
    ...at(366, 248, boots, { scale: 1 }),
    ...at(176, 238, figure(ben, { faces: 'right', arms: '10,10 66,6', nod: 14, mouth: 'open' }), { scale: 1 }),
    ...at(96, 236, figure(lin, { faces: 'right', arms: '30,120 20,20', nod: 8 }), { scale: 1 }),
  ]),
  /** Over there, it looks quite different. */
  lesson_swap: lesson(room('#CFEFFB', '#9FD8EE'), [
    ...at(92, 246, lectern([color.red, color.redDeep]), { scale: 1 }),
    ...at(388, 246, lectern([color.sky, color.skyDeep]), { scale: 1 }),
    ...line('M150 74C196 44 284 44 330 74M330 74L326 54M330 74L310 74', 6, color.white),
    ...at(198, 266, figure(lin, { ...walking, faces: 'right', eyes: 'happy' }), { scale: 1.08 }),
    ...at(290, 276, figure(ben, { ...walking, faces: 'left', eyes: 'happy' }), { scale: 1.08 }),
  ]),
  /** It was the sound. */
  lesson_carrot: lesson(room('#FFEBC2', '#F3CB8C'), [
    ...at(
      166,
      270,
      figure(lin, {
        faces: 'right',
        arms: '10,10 84,96',
        holds: [[], at(4, 8, carrot, { scale: 0.9, turn: 70 })],
        eyes: 'happy',
      }),
      {
        scale: 1.22,
      },
    ),
    ...line('M244 96L262 82M250 118L272 118M244 140L260 152', 5, color.red),
    ...at(338, 270, figure(ben, { faces: 'left', arms: '20,20 30,120', mouth: 'oh' }), { scale: 1.14 }),
  ]),
  /** If only somebody let her finish. */
  lesson_mitten: lesson(room('#D5F2FB', '#A7DDF0'), [
    ...at(104, 74, bubble(112, 88), { scale: [-1, 1] }),
    ...at(102, 70, mitten, { scale: 0.84 }),
    ...at(206, 274, figure(lin, { view: 'front', arms: '24,20 100,60', mouth: 'open' }), { scale: 1.04 }),
    ...at(334, 274, figure(ben, { faces: 'left', arms: '30,130 34,128', eyes: 'open' }), { scale: 1.08 }),
  ]),
  /** The new one has a window more. */
  lesson_paper_house: lesson(room('#FFE0EA', '#F7B7CB'), [
    ...at(240, 262, house(color.white, color.sky, color.skyDeep), { scale: 1.7 }),
    ...at(118, 270, figure(ben, { faces: 'right', arms: '20,20 70,30', mouth: 'open' }), { scale: 1.04 }),
    ...at(366, 270, figure(lin, { faces: 'left', arms: '10,10 96,20', eyes: 'happy' }), { scale: 1.04 }),
    ...scatter('196,278 292,282 300,270', box(-9, -6, 18, 12, 1, color.white)),
  ]),
  /** Lunch! Lunch! Here, Lunch! */
  lesson_dog_name: lesson(outside(), [
    ...at(110, 232, figure(lin, { faces: 'right', arms: '40,40 70,20', mouth: 'open' }), { scale: 0.9 }),
    ...at(182, 226, figure(mia, { view: 'front', arms: '96,30 96,30', mouth: 'open' }), { scale: 0.9 }),
    ...at(270, 278, dog({ does: 'run', mouth: 'open' }), { scale: 1.3 }),
    ...at(396, 276, bowl([color.red, color.redDeep], '#A86C40'), { scale: 0.9 }),
  ]),
  /** That was a piece of quiet music. */
  lesson_on_air: lesson(room('#4A5596', '#363F78'), [
    ...box(196, 28, 88, 34, 10, color.red),
    ...dot(240, 45, 8, color.white),
    ...[80, 400].flatMap((x) => [
      ...box(x - 34, 84, 68, 88, 8, '#2B3366'),
      ...dot(x, 112, 15, '#5B67AE'),
      ...dot(x, 148, 10, '#5B67AE'),
    ]),
    ...at(226, 286, figure(ben, { view: 'front', arms: '24,20 24,20', mouth: 'oh' }), { scale: 1.14 }),
    ...line('M184 146C184 92 268 92 268 146', 8, color.honey),
    ...scatter('184,152 268,152', box(-8, -14, 16, 28, 7, color.honeyDeep)),
    ...at(302, 288, standingMicrophone, { scale: 1.2 }),
  ]),
  /** And here she is! */
  lesson_spoons: lesson(
    [
      ...box(0, 0, 480, 300, 0, down(0, 300, '#7B3FA0', '#B868C9')),
      ...path('M250 -10L330 -10L420 264L180 264Z', '#FFE9A8', 0.32),
      ...oval(300, 256, 128, 18, '#FFE9A8', 0.5),
    ],
    [
      ...at(136, 270, figure(ben, { faces: 'right', arms: '10,10 92,10', mouth: 'open' }), { scale: 1.02 }),
      ...at(
        300,
        264,
        figure(lin, {
          view: 'front',
          arms: '76,60 76,60',
          holds: [at(0, -6, spoon), at(0, -6, spoon)],
          eyes: 'happy',
          mouth: 'open',
        }),
        {
          scale: 1.12,
        },
      ),
      ...at(390, 92, quaver(color.sun), { scale: 0.7 }),
      ...at(214, 76, quaver(color.sun), { scale: 0.56 }),
    ],
  ),
  /** Hush, it is about to cough. */
  lesson_street_lamp: lesson(night, [
    ...at(240, 92, glow(130, '#FFE9A8', 0.6)),
    ...box(235, 92, 10, 178, 3, '#2B3366'),
    ...box(222, 262, 36, 14, 5, '#2B3366'),
    ...path('M216 62L264 62L256 104L224 104Z', color.sunLight),
    ...path('M208 62L240 42L272 62Z', '#2B3366'),
    ...at(150, 280, figure(ben, { faces: 'right', arms: '10,10 136,6', nod: -14, mouth: 'open' }), { scale: 1 }),
    ...at(330, 280, figure(mia, { faces: 'left', arms: '10,10 20,20', nod: -16, mouth: 'oh' }), { scale: 1 }),
    ...at(404, 282, rabbit({ faces: 'left' }), { scale: 0.9 }),
  ]),
}
