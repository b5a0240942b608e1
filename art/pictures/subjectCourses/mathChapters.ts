/*
 * Draws the scenes for a set of maths lessons and keeps them in one object, keyed by lesson. The
 * scenes are built once, while the module loads, so the helper constants have to stand above the
 * object that calls them. A drawing is a flat list: pieces are spread into it one after another,
 * and what comes later lies on top of what came before. lesson takes the ground first and the
 * things on it second, in a space 480 wide and 300 high. The pieces are drawn around their own 0,
 * 0, and at carries them to their place.
 */
import { color } from '../../palette'
import { smallBird } from '../../pieces/animals/birds'
import { cat } from '../../pieces/animals/cat'
import { dog } from '../../pieces/animals/dog'
import { rabbit } from '../../pieces/animals/rabbit'
import { outside, room } from '../../pieces/classes/grounds'
import { cube, solidPaints } from '../../pieces/classes/solids'
import { figure } from '../../pieces/figures'
import { ben, lin, mia } from '../../pieces/figures/cast'
import { walking } from '../../pieces/figures/poses'
import type { Paint } from '../../pieces/form'
import { each } from '../../pieces/landscape/chance'
import { cottage } from '../../pieces/landscape/cottage'
import { flower } from '../../pieces/nature'
import { numerals } from '../../pieces/numerals'
import { cherry, pie, plate } from '../../pieces/props/picnic'
import { pad } from '../../pieces/school'
import { brush, quaver } from '../../pieces/things'
import { clock, suitcase } from '../../pieces/world'
import { at, box, type Drawing, dot, line, oval, path, scatter, within } from '../../shapes'
import { lesson } from './lesson'

/** Seen from above. */
const tablecloth = (ground: string): Drawing => [
  ...box(0, 0, 480, 300, 0, ground),
  ...each(8).flatMap((index) => box(index * 60, 0, 30, 300, 0, color.white, 0.3)),
  ...each(5).flatMap((index) => box(0, index * 60, 480, 30, 0, color.white, 0.25)),
]

/** A piece of something round, from one angle to another, at most half of it; 0 is up. */
const slice = (from: number, to: number, r: number): Drawing => {
  // How far the two control points stand off the ends of the curve, so that a single cubic curve
  // follows the circle. It is 4/3 of the tangent of a quarter of the sweep, times the radius. For
  // 180 to 360 the quarter is 45 degrees, its tangent is 1, and with r = 119 the reach is 158.67.
  // For 240 to 300 it is about 42.5. The tangent shoots up towards a full turn, which is why one
  // curve serves for half a circle at most.
  const reach = (4 / 3) * Math.tan((((to - from) / 4) * Math.PI) / 180) * r
  // Finds the point on the rim at an angle. With aside it then steps along the tangent: a positive
  // step goes on clockwise, a negative one goes back. That gives both the ends of the curve and
  // its control points from one formula.
  const spot = (angle: number, aside = 0) => {
    // Angles come in as degrees, but Math.sin and Math.cos want radians: 180 becomes 3.14159.
    const turn = (angle * Math.PI) / 180
    // Sine serves x and minus cosine serves y, because y grows downwards in the picture; so 0
    // points up and 90 points right. With r = 119, the angle 240 gives -103.06 and 59.50, to the
    // left and below the middle. Two decimals also turn the tiny remainders of sine and cosine,
    // such as 1.5e-14 at 180, into a plain 0.00.
    return [r * Math.sin(turn) + aside * Math.cos(turn), -r * Math.cos(turn) + aside * Math.sin(turn)].map((place) =>
      place.toFixed(2),
    )
  }
  // Starts at the tip, goes straight out to the rim, bends along it and closes back to the tip.
  // The pairs from spot turn into text with a comma between x and y, which path data accepts. The
  // second control point takes minus reach, since it has to lie before the end of the curve; with
  // a plus the rim would bulge out past it. For 180 to 360 both control points lie at x = -158.67,
  // and the curve just touches -119 halfway: the left half of the circle.
  return path(`M0 0L${spot(from)}C${spot(from, reach)} ${spot(to, -reach)} ${spot(to)}Z`, '')
}
/**
 * The radius for all the slices, so that pieces of one pie fit together and can be compared. In
 * lesson_bigger, half a pie (180 degrees) and a sixth (60 degrees) share this radius and the scale
 * 0.6, so only the angle differs. In lesson_eaten, 60 and 180 degrees leave 120 of 360 open, a
 * third of the pie from straight up round to the lower right, and the crumbs are scattered there.
 */
const crust = 119

/** A hundred small squares. */
const hundred = ([light, deep]: Paint): Drawing => [
  ...box(-41, -37, 84, 84, 5, deep),
  ...box(-43, -41, 84, 84, 5, light),
  ...each(9).flatMap((index) => {
    // The face is 84 wide, so ten columns take 8.4 each, and nine lines part them. The first lies
    // at -34.6, the last at 32.6, and none falls on the outer edge. ten is divided the same way:
    // 132 high, in steps of 13.2.
    const place = -43 + (index + 1) * 8.4
    // One path holds an upright line and a level one. The face starts at -43 across but at -41
    // down, so the level line needs 2 more than the upright one: the first pair is x = -34.6 and y
    // = -32.6. Without that the rows would sit too high, and the bottom row would be taller than
    // the others.
    return line(`M${place} -41L${place} 43M-43 ${place + 2}L41 ${place + 2}`, 1.3, color.white, 0.55)
  }),
]
/** Ten of them on top of each other; 0, 0 is where a hand holds them. */
const ten = ([light, deep]: Paint): Drawing => [
  ...box(-8, -74, 18, 132, 4, deep),
  ...box(-10, -76, 16, 132, 4, light),
  ...each(9).flatMap((index) => line(`M-10 ${-62.8 + index * 13.2}L6 ${-62.8 + index * 13.2}`, 1.6, color.white, 0.7)),
]

/** Somebody made of four sides, who stands on 0, 0. */
const quadrangle = (width: number, height: number, [light, deep]: Paint): Drawing => [
  ...line(`M${-width * 0.22} -24L${-width * 0.22} -3M${width * 0.22} -24L${width * 0.22} -3`, 6, deep),
  ...[-1, 1].flatMap((side) => oval(side * width * 0.22 + 3, -3, 9, 4.4, deep)),
  ...box(-width / 2, -22 - height, width, height, 4, light),
  ...box(width / 2 - 9, -22 - height, 9, height, 4, deep, 0.7),
  ...[-1, 1].flatMap((side) => dot(side * 12 - 2, -22 - height * 0.6, 4.6, color.dark)),
  ...line(
    `M-11 ${-22 - height * 0.6 + 13}C-8 ${-22 - height * 0.6 + 22} 4 ${-22 - height * 0.6 + 22} 7 ${-22 - height * 0.6 + 13}`,
    3.4,
    color.dark,
  ),
]

/**
 * A board with a digit on it. The deep box goes first and lies 2 to the right and 4 lower, so it
 * shows as an edge beside and below the light one. The shift of the digit belongs to its scale:
 * -25.5 is -15 × 1.7 and -30.6 is -18 × 1.7, which brings the point 15, 18 of the numeral to the
 * middle of the light box. Change one and the other has to follow. The digit must have an entry in
 * numerals, as the exclamation mark only quiets the type check.
 */
const sign = (digit: number, [light, deep]: Paint): Drawing => [
  ...box(-38, -42, 80, 92, 12, deep),
  ...box(-40, -46, 80, 92, 12, light),
  ...at(-25.5, -30.6, line(numerals[digit]!, 5.6, color.white), { scale: 1.7 }),
]

/** What single lessons are about. */
export const mathChapters = {
  /** Clap once. That was it. */
  lesson_second: lesson(room('#FFE1D8', '#FFB9A3'), [
    ...at(138, 146, [...box(-8, -60, 16, 16, 4, color.redDeep), ...clock(color.red)], { scale: 1.6 }),
    ...line('M222 110L213 98M240 102L238 87M257 104L263 91', 5, color.white),
    ...at(302, 268, figure(mia, { faces: 'left', arms: '70,60 74,54', eyes: 'happy', mouth: 'open' }), { scale: 1.14 }),
    ...at(400, 272, dog({ does: 'sit', faces: 'left', mouth: 'open' }), { scale: 0.9 }),
  ]),
  /** It goes on behind the end. */
  lesson_longer: lesson(room('#DDF1FB', '#A9D9EF'), [
    ...at(240, 176, rabbit(), { scale: 1.1 }),
    ...box(122, 214, 236, 40, 6, color.honeyDeep),
    ...box(120, 210, 236, 40, 6, color.honey),
    ...each(23).flatMap((index) =>
      line(`M${130 + index * 9.8} 211L${130 + index * 9.8} ${index % 5 ? 220 : 228}`, 2.2, color.woodDeep),
    ),
    ...line(
      'M56 186C92 150 118 222 160 190C200 158 222 222 262 190C300 160 326 220 366 188C384 174 398 170 416 172',
      26,
      color.leafDeep,
    ),
    ...line(
      'M56 184C92 148 118 220 160 188C200 156 222 220 262 188C300 158 326 218 366 186C384 172 398 168 416 170',
      20,
      color.leaf,
    ),
    ...line('M436 170L456 168L464 162M456 168L464 174', 3, color.red),
    ...oval(420, 168, 22, 16, color.leaf),
    ...dot(424, 162, 4, color.dark),
    ...line('M422 176C428 180 434 178 438 174', 2.8, color.dark),
  ]),
  /** The house looks near. It is not. */
  lesson_road: lesson(outside(), [
    ...path(
      'M176 300L330 300C318 262 150 258 196 222C226 200 344 204 336 180L318 180C306 194 190 192 150 218C92 258 206 262 176 300Z',
      '#FFF1CF',
    ),
    ...at(330, 182, cottage(), { scale: 0.44 }),
    ...(
      [
        [352, 288, 1],
        [136, 238, 0.8],
        [364, 214, 0.6],
      ] as const
    ).flatMap(([x, y, scale]) =>
      at(x, y, [...box(-6, -44, 12, 44, 3, color.white), ...box(-6, -44, 12, 14, 3, color.red)], { scale }),
    ),
    ...at(236, 286, figure(ben, { ...walking, faces: 'right', mouth: 'open' }), { scale: 0.92 }),
  ]),
  /** Everything is on the list, except the dog. */
  lesson_packed: lesson(room('#D9F3DE', '#A5DDB2'), [
    ...at(310, 270, suitcase(color.sky, color.skyDeep), { scale: 1.6 }),
    ...at(310, 162, dog({ does: 'sit', faces: 'left', shadow: false, mouth: 'open' }), { scale: 0.86 }),
    ...at(
      172,
      268,
      figure(lin, {
        faces: 'right',
        arms: '10,10 60,50',
        holds: [[], at(12, -4, pad(color.honey), { scale: 0.4 })],
        mouth: 'open',
      }),
      {
        scale: 1.16,
      },
    ),
  ]),
  /** Three and two, only larger. */
  lesson_hundreds: lesson(room('#FFEBC2', '#F3CB8C'), [
    ...[66, 118, 170].flatMap((x, index) => at(x, 122 + index * 16, hundred(solidPaints.sky))),
    ...line('M240 126L240 158M224 142L256 142', 8, color.white),
    ...[316, 368].flatMap((x, index) => at(x, 130 + index * 16, hundred(solidPaints.red))),
    ...at(246, 276, cat({ does: 'walk' }), { scale: 1 }),
  ]),
  /** She has three. He has ten more. */
  lesson_borrow: lesson(outside(), [
    ...at(
      154,
      262,
      figure(ben, { faces: 'right', arms: '10,10 84,10', holds: [[], at(8, -8, ten(solidPaints.honey), { scale: 0.9 })] }),
      {
        scale: 1.14,
      },
    ),
    ...at(334, 262, figure(mia, { faces: 'left', arms: '10,10 96,10', eyes: 'happy', mouth: 'open' }), { scale: 1.14 }),
    ...box(212, 232, 68, 8, 3, color.white),
    ...box(212, 254, 68, 8, 3, color.white),
    ...[214, 238, 262].flatMap((x) => path(`M${x} 280L${x} 224L${x + 8} 216L${x + 16} 224L${x + 16} 280Z`, color.white)),
    ...[390, 414, 402].flatMap((x, index) => at(x, index === 2 ? 254 : 280, cube(20, solidPaints.leaf))),
  ]),
  /** It is nothing, and without it the others fall. */
  lesson_zero: lesson(room('#E3DCFF', '#BFB2F2'), [
    ...at(134, 178, cat({ does: 'sit', shadow: false }), { scale: 1.1 }),
    ...at(242, 166, rabbit({ shadow: false }), { scale: 1.15 }),
    ...at(350, 178, dog({ does: 'sit', faces: 'left', shadow: false }), { scale: 1.05 }),
    ...at(134, 222, sign(3, solidPaints.sky)),
    ...at(240, 214, sign(0, solidPaints.red)),
    ...at(346, 222, sign(5, solidPaints.leaf)),
  ]),
  /** There were twenty-four. */
  lesson_left: lesson(tablecloth('#BFE3F7'), [
    ...at(240, 150, [
      ...path('M-122 -86L118 -92L126 84L-114 92Z', color.redDeep),
      ...path('M-112 -78L108 -82L114 76L-104 82Z', '#E3E7EE'),
      ...each(24).flatMap((index) => {
        // Six to a row, in four rows: index 10 is column 4, row 1. The test below then clears a
        // staircase, three from the top row, two from the second, one from the third and none from
        // the last, so 18 of the 24 stay. Column 4, row 1 goes, because 4 - 1 is 3; column 3, row
        // 1 stays with 2. An empty list adds nothing, and the others keep their places, since
        // these come from the index and not from what has been drawn.
        const [column, row] = [index % 6, Math.floor(index / 6)]
        // Somebody began at the upper right corner.
        if (column - row > 2) return []
        // Steps of 34 match the 34 of the dark square, so neighbours touch without a gap or an
        // overlap. The middles run from -84, -51 to 86, 51, which keeps the whole block inside the
        // grey sheet. The lighter square sits 3 from the left and top but 5 from the right and
        // bottom, and that makes the lower edges look thicker.
        return at(-84 + column * 34, -51 + row * 34, [
          ...box(-17, -17, 34, 34, 3, '#6B412B'),
          ...box(-14, -14, 26, 26, 4, '#8C5A3C'),
          ...box(-10, -10, 14, 5, 2.5, color.white, 0.25),
        ])
      }),
    ]),
    ...scatter('296,92 318,108 334,86 322,130', dot(0, 0, 4.4, '#6B412B')),
  ]),
  /** All four are right, and none is like the other. */
  lesson_four_sides: lesson(room('#CFEFFB', '#9FD8EE'), [
    ...line('M136 206L176 214M268 214L312 200', 6, color.skyDark),
    ...at(104, 268, quadrangle(64, 112, solidPaints.leaf)),
    ...at(222, 268, quadrangle(92, 92, solidPaints.red)),
    ...at(356, 268, quadrangle(120, 66, solidPaints.honey)),
  ]),
  /** He knows how long it takes. Ask him how far it is. */
  lesson_around: lesson(outside(), [
    ...path('M92 268L156 178L330 178L402 268Z', '#FFF1CF'),
    ...path('M134 252L176 194L310 194L358 252Z', '#58C98A'),
    ...each(15).flatMap((index) =>
      at(
        176 + (index % 5) * 34 + Math.floor(index / 5) * -6,
        208 + Math.floor(index / 5) * 17,
        flower([color.white, color.pink, color.sun][index % 3]!),
        {
          scale: 0.6,
        },
      ),
    ),
    ...at(330, 276, dog({ does: 'run', mouth: 'open' }), { scale: 0.95 }),
    ...at(136, 206, figure(lin, { faces: 'right', arms: '10,10 96,10', mouth: 'open' }), { scale: 0.84 }),
  ]),
  /** Both are one piece of the same pie. */
  lesson_bigger: lesson(tablecloth('#FFE0EA'), [
    ...at(142, 150, plate(92, color.sky)),
    ...at(168, 150, within(slice(180, 360, crust), pie), { scale: 0.6 }),
    ...at(336, 150, plate(92, color.leaf)),
    ...at(366, 150, within(slice(240, 300, crust), pie), { scale: 0.6 }),
  ]),
  /** It was very good. */
  lesson_eaten: lesson(tablecloth('#D9F7EA'), [
    ...at(240, 150, plate(124, color.honey)),
    ...[slice(120, 180, crust), slice(180, 360, crust)].flatMap((part) => at(240, 150, within(part, pie), { scale: 0.78 })),
    ...scatter('270,92 306,120 288,136 322,150', dot(0, 0, 4, '#D9984A')),
    ...scatter('60,60 424,244', cherry, { scale: 1.1 }),
  ]),
  /** One of them does both, and is counted once. */
  lesson_hoops: lesson(room('#FFE7B8', '#F3C98A'), [
    ...line('M60 236C60 190 300 190 300 236C300 282 60 282 60 236Z', 9, color.red),
    ...line('M180 236C180 190 420 190 420 236C420 282 180 282 180 236Z', 9, color.sky),
    ...at(120, 240, smallBird(), { scale: 1.5 }),
    ...at(136, 136, quaver(color.red), { scale: 0.7 }),
    ...at(240, 250, rabbit(), { scale: 1.2 }),
    ...at(204, 116, quaver(color.red), { scale: 0.7 }),
    ...at(282, 134, brush(color.sky), { scale: 0.7, turn: 20 }),
    ...at(358, 248, cat({ does: 'sit', faces: 'left' }), { scale: 1.1 }),
    ...at(394, 136, brush(color.sky), { scale: 0.7, turn: 20 }),
  ]),
}
