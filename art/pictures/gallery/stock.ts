import { color } from '../../palette'
import { each } from '../../pieces/landscape/chance'
import { autumn, fallenLeaf } from '../../pieces/landscape/leaves'
import { flower, leaf } from '../../pieces/nature'
import { brush, openBox, pencil } from '../../pieces/things'
import { at, box, type Drawing, dot, line, oval, path } from '../../shapes'
import { type Picture, picture } from '../../svg'

// What lies in the house of materials: each thing around 0, 0, about 100 × 100, standing on 44.

const floor = oval(0, 45, 44, 5, '#7A5236', 0.14)
const gleam = (x: number, y: number, length = 12) => line(`M${x} ${y}L${x} ${y + length}`, 3.4, color.white, 0.6)

export const waxCrayon = (fill: string, deep: string): Drawing => [
  ...path('M-9 -26L-4 -42C-3 -45 3 -45 4 -42L9 -26Z', fill),
  ...box(-10, -28, 20, 70, 3, fill),
  ...box(3, -28, 7, 70, 2, deep),
  ...box(-10, -14, 20, 36, 0, color.white, 0.35),
]
export const feltPen = (fill: string, deep: string): Drawing => [
  ...path('M-3 -46L3 -46L5 -34L-5 -34Z', fill),
  ...box(-8, -36, 16, 10, 2, deep),
  ...box(-10, -28, 20, 56, 2, color.white),
  ...box(-10, -28, 20, 56, 2, fill, 0.34),
  ...box(3, -28, 7, 56, 2, deep, 0.3),
  ...box(-11, 22, 22, 22, 5, fill),
  ...box(4, 22, 7, 22, 3, deep),
]
const chalk = (fill: string): Drawing => [...box(-8, -34, 16, 68, 7, fill), ...box(2, -32, 6, 64, 3, color.ink, 0.08)]

const jar = (fill: string, deep: string, lid: string = color.white): Drawing => [
  ...box(-21, -24, 42, 68, 8, '#E9F6FB'),
  ...path('M-21 -6C-8 -14 8 2 21 -6L21 36C21 41 18 44 13 44L-13 44C-18 44 -21 41 -21 36Z', fill),
  ...path('M8 -4C13 -3 17 -4 21 -6L21 36C21 41 18 44 13 44L8 44Z', deep),
  ...box(-24, -38, 48, 17, 5, lid),
  ...box(10, -38, 14, 17, 4, color.ink, 0.08),
  ...gleam(-14, 8, 18),
]
const ball = (x: number, y: number, r: number, fill: string, deep: string): Drawing => [
  ...dot(x, y, r, deep),
  ...dot(x - r * 0.1, y - r * 0.1, r * 0.88, fill),
  ...oval(x - r * 0.38, y - r * 0.42, r * 0.24, r * 0.15, color.white, 0.6, -30),
]
const sheet = (fill: string, shade = color.ink): Drawing => [
  ...box(-30, -40, 60, 80, 3, fill),
  ...path('M12 40L30 20L30 37C30 39 29 40 27 40Z', shade, 0.12),
]
const stone = (x: number, y: number, w: number, h: number, fill: string, deep: string): Drawing => [
  ...oval(x, y, w, h, deep),
  ...oval(x - 2, y - 2.4, w * 0.9, h * 0.84, fill),
  ...oval(x - w * 0.3, y - h * 0.4, w * 0.26, h * 0.14, color.white, 0.5, -12),
]
const button = (x: number, y: number, r: number, fill: string, deep: string): Drawing => [
  ...dot(x, y + 2, r, deep),
  ...dot(x, y, r, fill),
  ...dot(x, y, r * 0.68, deep, 0.35),
  ...[-1, 1].flatMap((side) => [
    ...dot(x + side * r * 0.22, y - r * 0.2, r * 0.12, color.ink, 0.7),
    ...dot(x + side * r * 0.22, y + r * 0.22, r * 0.12, color.ink, 0.7),
  ]),
]
const cap = (x: number, y: number, fill: string, deep: string): Drawing => [
  ...path(
    `M${x - 17} ${y}L${x + 17} ${y}L${x + 17} ${y + 12}C${x + 17} ${y + 17} ${x - 17} ${y + 17} ${x - 17} ${y + 12}Z`,
    deep,
  ),
  ...oval(x, y, 17, 7, fill),
  ...oval(x, y, 11, 4, color.white, 0.35),
]
const cloth = (fill: string, dots: string): Drawing => [
  ...path('M-26 -22L-8 -26L6 -20L24 -25L28 -4L22 12L27 24L4 22L-12 27L-28 20L-22 2Z', fill),
  ...[
    [-14, -12],
    [6, -8],
    [-8, 8],
    [14, 8],
  ].flatMap(([x, y]) => dot(x!, y!, 3.6, dots)),
]
const cone: Drawing = [
  ...oval(0, 8, 26, 36, '#8A5632'),
  ...each(6).flatMap((row) =>
    each(row % 2 ? 4 : 3).flatMap((place) => {
      const x = (place - (row % 2 ? 1.5 : 1)) * 13
      const y = -18 + row * 10
      return path(`M${x - 8} ${y}C${x - 7} ${y + 13} ${x + 7} ${y + 13} ${x + 8} ${y}Z`, row % 2 ? '#C98B5A' : '#B5774A')
    }),
  ),
  ...line('M0 -27L3 -38', 5, '#8A5632'),
]

const { sky, skyDeep, red, redDeep, honey, honeyDeep, leaf: green, leafDeep, grape, grapeDeep, pink, sun, white } = color

/** In the order in which the school lists them, by the number of their kind. */
const kinds: Record<number, Drawing[]> = {
  223: [
    at(0, 0, pencil(), { scale: 0.94, turn: 24 }),
    [...at(-14, 0, waxCrayon(red, redDeep), { turn: -12 }), ...at(18, 2, waxCrayon(sky, skyDeep), { turn: 14 })],
    [
      ...at(-24, 2, pencil(sky, skyDeep), { scale: 0.8, turn: 18 }),
      ...at(0, -4, pencil(green, leafDeep), { scale: 0.8 }),
      ...at(24, 2, pencil(red, redDeep), { scale: 0.8, turn: -18 }),
    ],
    [...at(-16, 0, feltPen(grape, grapeDeep), { turn: -14 }), ...at(18, 0, feltPen(honey, honeyDeep), { turn: 12 })],
    [
      ...at(-6, 20, chalk('#FFE08A'), { turn: 78 }),
      ...at(-16, -6, chalk('#FFFFFF'), { turn: -22 }),
      ...at(18, -4, chalk('#BFE6FF'), { turn: 16 }),
    ],
  ],
  224: [
    [
      ...box(-46, -20, 92, 56, 8, '#E9EEF3'),
      ...box(-46, 26, 92, 12, 6, '#CBD5DE'),
      ...[red, honey, sun, green, sky, grape].flatMap((fill, index) => [
        ...dot(-30 + (index % 3) * 30, index < 3 ? -4 : 16, 9, fill),
        ...oval(-33 + (index % 3) * 30, index < 3 ? -7 : 13, 3, 2, white, 0.6),
      ]),
      ...at(8, -18, brush(skyDeep), { scale: 0.62, turn: 76 }),
    ],
    [...at(-20, 4, jar(red, redDeep), { scale: 0.84 }), ...at(20, 8, jar(sun, honeyDeep, color.stoneSoft), { scale: 0.76 })],
    [
      ...path(
        'M-22 44C-34 26 -34 8 -26 4L-18 16L-20 -26C-20 -33 -10 -33 -9 -26L-6 -2L-4 -36C-4 -43 7 -43 7 -36L7 -2L13 -28C15 -34 24 -32 23 -25L18 6L28 -6C33 -11 40 -5 36 1L20 28C16 40 10 44 2 44Z',
        color.woodLight,
      ),
      ...[
        [-14.5, -28, red],
        [1.5, -37, sun],
        [18.5, -27, sky],
        [33, -5, green],
      ].flatMap(([x, y, fill]) => dot(+x!, +y!, 7, fill as string)),
    ],
    [
      ...path(
        'M-14 -28L14 -28L14 -18C28 -12 32 0 32 14L32 34C32 40 28 44 22 44L-22 44C-28 44 -32 40 -32 34L-32 14C-32 0 -28 -12 -14 -18Z',
        '#4A5568',
      ),
      ...path('M14 -18C28 -12 32 0 32 14L32 34C32 40 28 44 22 44L12 44Z', '#2D3748'),
      ...box(-17, -42, 34, 16, 4, red),
      ...box(-20, 4, 40, 24, 4, '#FFF7E6'),
      ...dot(0, 16, 7, '#2D3748'),
      ...gleam(-24, 2, 14),
    ],
    [
      ...oval(0, 26, 44, 18, '#B98950'),
      ...oval(0, 18, 44, 18, '#E3B97E'),
      ...oval(0, 16, 34, 12, redDeep),
      ...oval(-2, 14, 32, 10, red),
      ...at(16, -14, [...box(-10, -26, 20, 30, 5, '#E3B97E'), ...box(-15, 2, 30, 12, 3, '#B98950')], { turn: 18 }),
    ],
  ],
  225: [
    [...at(6, 4, sheet('#E6ECF2')), ...at(-4, -2, sheet(white))],
    each(4).flatMap((index) =>
      at(0, 36, at(0, -38, sheet([sky, green, sun, red][index]!), { scale: 0.86 }), { turn: -27 + index * 18 }),
    ),
    [
      ...path('M-36 -30L4 -40L4 36L-36 44Z', honey),
      ...path('M4 -40L36 -26L36 42L4 36Z', honeyDeep),
      ...path('M-26 -14L-6 -19L-6 6L-26 10Z', white, 0.5),
    ],
    [
      ...each(7).flatMap((index) => {
        const x = -36 + index * 12
        return path(
          `M${x} -34C${x + 5} -10 ${x - 5} 10 ${x} 40L${x + 12} 40C${x + 7} 10 ${x + 17} -10 ${x + 12} -34Z`,
          index % 2 ? pink : '#F2769B',
        )
      }),
    ],
    [
      ...at(
        0,
        0,
        [
          ...box(-38, -34, 76, 72, 3, '#E4E0D6'),
          ...path('M20 38L38 18L38 36C38 37 37 38 36 38Z', '#B9B3A5'),
          ...box(-30, -26, 60, 10, 2, '#8D8778'),
          ...box(-30, -10, 26, 24, 2, '#B9B3A5'),
          ...each(5).flatMap((row) => box(2, -10 + row * 7, 28, 3, 1.5, '#B9B3A5')),
          ...each(2).flatMap((row) => box(-30, 20 + row * 7, 44, 3, 1.5, '#B9B3A5')),
        ],
        { turn: -5 },
      ),
    ],
  ],
  226: [
    [...ball(-20, 22, 22, red, redDeep), ...ball(22, 24, 20, sky, skyDeep), ...ball(2, -8, 21, sun, honeyDeep)],
    [
      ...path('M-34 44C-42 20 -30 4 -20 -4C-26 -14 -22 -26 -10 -28L12 -28C22 -26 26 -14 20 -4C32 4 42 20 34 44Z', '#C97B52'),
      ...path('M12 -28C22 -26 26 -14 20 -4C32 4 42 20 34 44L12 44C22 22 18 0 8 -6C14 -14 16 -22 12 -28Z', '#A85F3A'),
      ...oval(1, -28, 12, 4, '#7C4328'),
      ...line('M-28 16C-10 22 10 22 29 16', 3, '#E5A27C'),
    ],
    [
      ...ball(-4, 10, 34, '#F7F2E8', '#DDD4C2'),
      ...dot(-14, 4, 3, color.ink),
      ...dot(6, 4, 3, color.ink),
      ...line('M-12 16C-7 22 0 22 4 16', 3, color.ink),
    ],
    [
      ...path('M-42 34C-46 8 -24 -14 2 -14C30 -14 46 8 42 34C41 40 36 44 30 44L-30 44C-36 44 -41 40 -42 34Z', '#F8DFA8'),
      ...path('M14 -12C34 -6 45 12 42 34C41 40 36 44 30 44L10 44C30 32 30 6 14 -12Z', '#EBC884'),
      ...line('M-16 4C-6 -2 6 -2 14 4', 4, '#E0B870'),
      ...oval(-22, 4, 7, 4, white, 0.6, -30),
    ],
    [
      ...path('M-40 44L-34 2L-22 2L-22 -12L-12 -12L-12 2L-4 2L-4 -22L8 -22L8 2L16 2L16 -12L26 -12L26 2L34 2L40 44Z', '#EBC77C'),
      ...path('M20 2L34 2L40 44L18 44Z', '#D2A755'),
      ...path('M-9 44L-9 26C-9 14 9 14 9 26L9 44Z', '#B98A3E'),
      ...line('M2 -22L2 -42', 2.6, color.wood),
      ...path('M2 -42L20 -36L2 -30Z', red),
    ],
  ],
  227: [
    [
      ...at(-20, 4, fallenLeaf(autumn[1], autumn[3]), { scale: 1.5, turn: -24 }),
      ...at(20, 12, fallenLeaf(autumn[3], autumn[4], 'oval'), { scale: 1.4, turn: 26 }),
      ...at(4, -20, leaf(green), { scale: 1 }),
    ],
    [
      ...line('M-40 36C-14 20 8 4 38 -34', 8, '#A86C40'),
      ...line('M-10 18C-12 4 -20 -8 -30 -14M10 0C22 4 32 4 40 12', 6, '#C98B5A'),
      ...at(-30, -20, fallenLeaf(green, leafDeep, 'oval'), { scale: 0.7, turn: -40 }),
      ...at(42, 6, fallenLeaf(green, leafDeep, 'oval'), { scale: 0.7, turn: 60 }),
    ],
    cone,
    [
      ...at(-16, 8, flower(pink, sun), { scale: 2.1 }),
      ...at(24, -16, flower(white, sun), { scale: 1.5 }),
      ...at(26, 26, flower('#BDB2FF', sun), { scale: 1.3 }),
    ],
    [
      ...stone(-14, 28, 30, 16, '#AEB7C4', '#8E98A8'),
      ...stone(24, 32, 20, 12, '#D9C3A5', '#BBA27F'),
      ...stone(2, 4, 24, 12, '#C4CCD6', '#A2ADBA'),
      ...stone(-2, -14, 15, 8, '#E3E7EC', '#BFC7D1'),
    ],
  ],
  228: [
    at(0, 42, openBox, { scale: 0.96 }),
    [...cap(-20, 16, red, redDeep), ...cap(20, 20, sky, skyDeep), ...cap(0, -14, sun, honeyDeep)],
    [...button(-16, -8, 25, sky, skyDeep), ...button(22, 8, 19, red, redDeep), ...button(-10, 30, 14, sun, honeyDeep)],
    [
      ...ball(-2, 4, 38, pink, '#E0668C'),
      ...line(
        'M-34 -4C-14 -20 12 -20 32 0M-38 10C-16 -6 12 -6 34 14M-32 24C-14 12 8 12 26 28M-20 -28C-6 8 -6 20 -14 38M4 -34C20 -6 20 18 10 40',
        3,
        '#FFC2D4',
        0.9,
      ),
      ...line('M26 30C44 40 20 48 48 44', 3.4, pink),
    ],
    [...at(-14, -8, cloth(sky, white)), ...at(18, 14, cloth(honey, redDeep), { scale: 0.9, turn: 20 })],
  ],
}

/** Lies on a pale tile, so it needs no ground of its own. */
export const stock: Record<string, Picture> = Object.fromEntries(
  Object.entries(kinds).flatMap(([kind, things]) =>
    things.map((thing, index) => [`${kind}_${index + 1}`, picture(135, 135, at(67.5, 70, [...floor, ...thing]))]),
  ),
)
