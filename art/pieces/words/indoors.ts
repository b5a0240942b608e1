import { color } from '../../palette'
import { at, both, box, type Drawing, dot, line, oval, path, scatter, within } from '../../shapes'
import * as everyday from '../everyday'
import { groundShadow, type Paint } from '../form'
import { each } from '../landscape/chance'
import { gleam, lit } from '../lit'
import { bathtub } from '../props/bathtub'
import { cube as toyCube } from '../props/cube'
import { schoolBag } from '../props/schoolBag'
import { openBox, brush as paintBrush } from '../things'

// What lies about in a house, for cards of 200 × 200, around 0, 0; what stands has its foot at 76.

const silver: Paint = ['#D6DFE9', '#9FB0C2']
const gold: Paint = [color.sun, color.honeyDeep]

export const hat: Drawing = at(0, 50, everyday.sunHat, { scale: 1.38 })
export const bed: Drawing = at(0, 56, everyday.bed(), { scale: 0.6 })
export const chair: Drawing = at(0, 84, everyday.chair, { scale: 1.2 })
export const bag: Drawing = at(0, 74, [...groundShadow(110), ...schoolBag], { scale: 1.38 })
const cardboard: Drawing = at(0, 60, [...groundShadow(90), ...openBox], { scale: 1.5 })

export { cardboard as box }
export const cube: Drawing = at(-12, 62, toyCube([color.sky, color.skyDeep, color.skyLight]), { scale: 3.6 })
export const brush: Drawing = at(0, 0, paintBrush(), { scale: 1.66, turn: 34 })
export const spoon: Drawing = at(
  0,
  0,
  [
    ...line('M0 0L0 78', 13, silver[1]),
    ...line('M-2 0L-2 76', 8, silver[0]),
    ...lit('M0 -88C24 -88 32 -64 30 -42C28 -16 14 2 0 2C-14 2 -28 -16 -30 -42C-32 -64 -24 -88 0 -88Z', silver, 6),
    ...oval(-1, -46, 19, 28, silver[1], 0.5),
    ...gleam('M-12 -62C-14 -52 -13 -42 -10 -34', 6, 0.9),
  ],
  { turn: 36 },
)

export const mat: Drawing = [
  ...line('M-84 62L-90 76M-58 62L-62 76M-32 62L-34 76M-6 62L-6 76M20 62L21 76M46 62L49 76M72 62L78 76', 5, '#B9793E'),
  ...line('M-56 -46L-52 -58M-28 -46L-26 -58M0 -46L0 -58M28 -46L26 -58M56 -46L52 -58', 5, '#B9793E'),
  ...lit('M-66 -48L66 -48L88 64L-88 64Z', [color.honey, '#D88E2C'], 6),
  ...path('M-62 -28L62 -28L67 -8L-67 -8ZM-72 22L72 22L77 44L-77 44Z', color.red),
  ...path('M-67 -4L67 -4L69 6L-69 6ZM-70 10L70 10L71 18L-71 18Z', color.cream),
]

const woollen = 'M-40 -82L22 -82L20 6C20 20 32 28 52 34C78 42 74 76 48 76L-2 74C-30 72 -42 52 -42 26Z'
export const sock: Drawing = at(-6, 0, [
  ...lit(woollen, [color.leaf, color.leafDeep], 8),
  ...within(path(woollen, ''), [
    ...box(-50, -34, 90, 15, 0, color.cream),
    ...box(-50, -6, 90, 15, 0, color.cream),
    ...dot(66, 66, 28, color.red),
    ...dot(-42, 64, 26, color.red),
  ]),
  ...box(-46, -90, 74, 26, 9, color.redDeep),
  ...box(-46, -90, 64, 22, 9, color.red),
])

export const pen: Drawing = [
  ...line('M-86 70C-70 54 -62 86 -46 70', 6, color.skyDark),
  ...at(
    8,
    -8,
    [
      ...box(-14, -92, 28, 106, 12, color.skyDark),
      ...box(-14, -92, 18, 106, 9, color.sky),
      ...box(10, -84, 9, 58, 4.5, '#B9C4D2'),
      ...box(-14, 8, 28, 12, 0, color.sun),
      ...path('M-14 20L14 20L6 66L-6 66Z', color.skyDark),
      ...path('M-14 20L4 20L1 66L-6 66Z', color.sky),
      ...path('M-5 66L5 66L1 86C0 88 0 88 -1 86Z', '#8F9CAE'),
    ],
    { turn: 38 },
  ),
]

export const crayon: Drawing = [
  ...line('M-88 78C-74 54 -64 88 -50 70C-44 62 -40 70 -34 66', 10, color.leaf, 0.8),
  ...at(
    10,
    -10,
    [
      ...path('M-24 -90L24 -90L24 44L-24 44Z', color.leafDeep),
      ...path('M-24 -90L8 -90L8 44L-24 44Z', color.leaf),
      ...box(-24, -70, 48, 94, 0, '#2A9F68'),
      ...line(
        'M-18 -44C-10 -56 -4 -32 4 -44C10 -54 14 -40 20 -46M-18 0C-10 -12 -4 12 4 0C10 -10 14 4 20 -2',
        5,
        color.white,
        0.8,
      ),
      ...path('M-24 44L24 44L10 78C6 84 -6 84 -10 78Z', color.leafDeep),
      ...path('M-24 44L8 44L2 82C-4 83 -8 82 -10 78Z', color.leaf),
    ],
    { turn: 38, scale: 0.96 },
  ),
]

export const tray: Drawing = [
  ...at(0, 50, groundShadow(160)),
  ...lit(
    'M-70 -40L70 -40C78 -40 82 -36 84 -30L96 32C98 44 92 50 82 50L-82 50C-92 50 -98 44 -96 32L-84 -30C-82 -36 -78 -40 -70 -40Z',
    [color.woodLight, color.woodDeep],
    7,
  ),
  ...path('M-62 -28L62 -28L76 34L-76 34Z', color.wood),
  ...path('M-62 -28L62 -28L64 -20L-64 -20Z', color.woodDeep),
  ...line('M-80 -20L-88 24M80 -20L88 24', 8, '#7A4A30'),
]

export const coat: Drawing = [
  ...lit('M-34 -70C-60 -60 -78 -14 -88 34C-84 44 -68 46 -62 38L-36 -16Z', [color.red, color.redDeep], 5),
  ...lit('M34 -70C60 -60 78 -14 88 34C84 44 68 46 62 38L36 -16Z', [color.redDeep, '#C8432A'], 5),
  ...lit('M-36 -72L36 -72C46 -30 50 30 60 78C30 90 -30 90 -60 78C-50 30 -46 -30 -36 -72Z', [color.red, color.redDeep], 8),
  ...line('M2 -60L2 84', 4, '#C8432A'),
  ...scatter('-14,-22 -14,10 -14,42', [...dot(0, 0, 7, color.sunLight), ...dot(0, 0, 2.4, color.honeyDeep)]),
  ...path('M-36 -74C-20 -92 20 -92 36 -74L22 -48L2 -62L-18 -48Z', '#FFE0B0'),
  ...line('M24 34L44 32', 6, '#C8432A'),
]

const pane = (x: number, y: number): Drawing => [
  ...box(x, y, 54, 62, 4, '#8FD3F2'),
  ...path(`M${x + 6} ${y + 6}L${x + 30} ${y + 6}L${x + 10} ${y + 50}L${x + 6} ${y + 50}Z`, '#D6F1FC'),
]
const window: Drawing = [
  ...lit('M-70 -84L70 -84L70 68L-70 68Z', [color.woodLight, color.woodDeep], 6),
  ...[-60, 6].flatMap((x) => [-74, -4].flatMap((y) => pane(x, y))),
  ...lit('M-84 62L84 62L84 80L-84 80Z', [color.woodLight, color.woodDeep], 5),
]

export { window }

export const dish: Drawing = [
  ...at(0, 52, groundShadow(130)),
  ...path('M-88 4C-80 40 -40 54 0 54C40 54 80 40 88 4Z', '#B4CADB'),
  ...path('M-88 4C-80 34 -46 46 -8 46C30 46 68 34 78 4Z', color.white),
  ...oval(0, 2, 90, 34, color.skyDeep),
  ...oval(0, 1, 84, 30, color.white),
  ...oval(0, 6, 62, 20, '#DCE8F1'),
  ...oval(0, 10, 54, 14, color.white),
]

export const bath: Drawing = [
  ...at(0, 62, groundShadow(140)),
  ...at(4, -6, bathtub, { scale: 0.23 }),
  ...line('M74 -10L74 -52C74 -68 48 -68 48 -50', 8, '#9FB0C2'),
  ...at(-22, -14, everyday.foam, { scale: 1.05 }),
  ...scatter('-46,-54 -20,-68', everyday.bubbleRing(9)),
]

export const flute: Drawing = at(
  0,
  0,
  [
    ...box(-98, -11, 196, 22, 9, silver[1]),
    ...box(-98, -11, 196, 14, 7, silver[0]),
    ...[-62, 24, 70].flatMap((x) => box(x, -13, 7, 26, 3, gold[1])),
    ...oval(-78, -4, 8, 5, '#5F6F82'),
    ...[-34, -14, 6, 42, 58].flatMap((x) => [...dot(x, -2, 8, '#7C8DA1'), ...dot(x - 1, -3.4, 6, color.white)]),
  ],
  { turn: -34 },
)

const ring: Drawing = [
  ...line('M0 -30C66 -30 66 76 0 76C-66 76 -66 -30 0 -30', 17, gold[1]),
  ...line('M0 -32C62 -32 62 72 0 72C-62 72 -62 -32 0 -32', 8, color.sunLight),
  ...path('M-34 -66L-18 -86L18 -86L34 -66L0 -24Z', color.skyDeep),
  ...path('M-34 -66L-18 -86L0 -86L-8 -66L0 -24Z', color.skyLight),
  ...path('M-8 -66L0 -86L18 -86L12 -66L0 -24Z', color.sky),
]

export { ring }

const twine = (d: string): Drawing => [...line(d, 9, color.redDeep), ...line(d, 5, color.redLight)]
/** Wound up, and tied in the middle. */
export const string: Drawing = at(0, -10, [
  ...at(0, 86, groundShadow(120)),
  ...twine('M0 10C4 50 -44 44 -40 66C-36 84 6 66 30 76C48 84 62 78 66 66'),
  ...both(
    each(6).flatMap((turn) => {
      const [x, y] = [92 - turn * 12, 52 - turn * 7]
      return twine(
        `M0 ${turn * 2 - 10}C${-x * 0.4} ${-y} ${-x} ${-y * 1.1} ${-x} 0C${-x} ${y * 1.1} ${-x * 0.4} ${y} 0 ${10 - turn * 2}`,
      )
    }),
    0,
  ),
  ...[-12, -4, 4, 12].flatMap((x) => twine(`M${x} -17C${x + 3} -8 ${x + 3} 8 ${x} 17`)),
])

export const straw: Drawing = at(0, 8, [
  ...line('M-14 84L14 -44L62 -70', 22, '#C9DCEA'),
  ...line('M-16 84L12 -45L60 -71', 15, color.white),
  ...each(6).flatMap((step) => line(`M${-20 + step * 4.6} ${68 - step * 21}L${-4 + step * 4.6} ${64 - step * 21}`, 9, color.red)),
  ...line('M26 -62L35 -47M44 -72L52 -57', 9, color.red),
])

/** A piece of cloth has them. */
export const stripes: Drawing = at(
  0,
  0,
  [
    ...lit('M-78 -78L78 -78L78 78L-78 78Z', [color.white, '#C9DCEA'], 6),
    ...[-78, -34, 10, 54].flatMap((x, index) => box(x, -78, 22, 156, 0, [color.red, color.sky, color.honey, color.leaf][index]!)),
  ],
  { turn: -6 },
)

export const knife: Drawing = at(
  0,
  0,
  [
    ...lit('M-12 6L-12 -78C-10 -94 16 -88 17 -58L17 6Z', silver, 5),
    ...lit('M-13 6L17 6L15 82C14 92 -10 92 -11 82Z', [color.red, color.redDeep], 5),
    ...scatter('2,28 2,60', dot(0, 0, 4, color.cream)),
  ],
  { turn: 36 },
)

const rope: Paint = ['#EBC07A', '#B98338']
const strand = (shade: string, light = shade): Drawing => [...line(shade, 22, rope[1]), ...line(light, 14, rope[0])]
export const knot: Drawing = [
  ...strand(
    'M92 44C84 42 53 41 42 34C31 27 34 13 25 -1C16 -15 1 -43 -13 -50C-26 -58 -48 -54 -54 -46C-61 -38 -60 -14 -51 -3C-42 8 -17 21 0 21C17 21 42 8 51 -3C60 -14 61 -38 54 -46C48 -54 26 -58 13 -50C-1 -43 -16 -15 -25 -1C-34 13 -31 27 -42 34C-53 41 -84 42 -92 44',
  ),
  // Where it lies above itself.
  ...strand('M33 21C32 16 30 9 27 3', 'M38 31C31 22 32 10 22 -6'),
  ...strand('M-38 8C-33 11 -28 14 -22 16', 'M-47 1C-39 9 -24 16 -11 20'),
  ...strand('M7 -46C2 -42 -2 -37 -6 -31', 'M16 -52C7 -48 -3 -36 -12 -22'),
]

export const knob: Drawing = [
  ...lit('M-84 -92L60 -92L60 92L-84 92Z', ['#5AA7D6', '#3C84B4'], 8),
  ...box(-66, -76, 90, 62, 8, '#3C84B4', 0.6),
  ...box(-66, 8, 90, 70, 8, '#3C84B4', 0.6),
  ...dot(36, 2, 34, '#2E6A94', 0.5),
  ...dot(32, -2, 32, gold[1]),
  ...dot(29, -5, 27, gold[0]),
  ...gleam('M14 -10C16 -20 24 -24 32 -24', 7, 0.8),
]

export const wrench: Drawing = at(
  0,
  0,
  [
    ...lit(
      'M-13 -34C-36 -44 -38 -76 -18 -90L-14 -64L0 -56L14 -64L18 -90C38 -76 36 -44 13 -34L13 40C32 50 34 80 0 88C-34 80 -32 50 -13 40Z',
      silver,
      7,
    ),
    ...dot(0, 62, 11, '#F4FCFF'),
    ...gleam('M-4 -20L-4 26', 5, 0.7),
  ],
  { turn: 38 },
)
