import { color } from '../../palette'
import { at, box, type Drawing, dot, line, oval, path, scatter, within } from '../../shapes'
import { each } from '../landscape/chance'
import { gleam, lit } from '../lit'
import { note, quaver } from '../things'
import { cake } from './food'
import { foot } from './foot'

// What a party is made of, for cards of 200 × 200, around 0, 0; what stands has its foot at 76.

/** Of paper. */
const shade = 'M-30 -56L30 -56C92 -44 92 44 30 56L-30 56C-92 44 -92 -44 -30 -56Z'
export const lantern: Drawing = [
  ...line('M-96 -86C-50 -72 50 -72 96 -86', 4, '#8FA3B5'),
  ...line('M0 -76L0 -56', 4, '#8FA3B5'),
  ...path(shade, color.redDeep),
  ...within(path(shade, ''), [
    ...oval(0, 0, 66, 70, color.red),
    ...oval(0, 0, 42, 70, '#FF8A62'),
    ...oval(0, 0, 18, 70, '#FFB37E'),
    ...line('M-100 -34L100 -34M-100 -12L100 -12M-100 12L100 12M-100 34L100 34', 2.4, color.redDeep, 0.5),
  ]),
  ...box(-32, -64, 64, 12, 4, color.sun),
  ...box(-32, 52, 64, 12, 4, color.sun),
  ...line('M-10 64L-10 88M0 64L0 94M10 64L10 88', 5, color.honeyDeep),
]

export const invitation: Drawing = [
  ...foot(150),
  ...path('M-84 0L0 -60L84 0L84 20L-84 20Z', '#E2B877'),
  ...lit('M-62 -92L62 -92L62 50L-62 50Z', [color.white, '#C9DCEA'], 5),
  ...at(0, -36, cake, { scale: 0.56 }),
  ...lit('M-84 0L-10 46C-4 50 4 50 10 46L84 0L84 70C84 76 82 78 76 78L-76 78C-82 78 -84 76 -84 70Z', ['#FFE9C2', '#EBC68B'], 6),
  ...line('M-80 74L-14 44M80 74L14 44', 4, '#E2B877'),
]

const lemon: Drawing = [
  ...dot(0, 0, 17, color.honey),
  ...dot(0, 0, 14, '#FFF6CF'),
  ...each(6).flatMap((step) => at(0, 0, path('M0 -2L-5 -11C-2 -13 2 -13 5 -11Z', color.sun), { turn: step * 60 })),
]
export const lemonade: Drawing = [
  ...foot(150),
  ...line('M26 -34C70 -38 66 36 22 34', 11, '#BFE0F0'),
  ...path('M-74 -62L26 -62C20 -30 34 20 24 70C22 76 18 78 12 78L-60 78C-66 78 -70 76 -72 70C-82 20 -68 -30 -74 -62Z', '#D6EEF9'),
  ...path('M-72 -30L23 -30C22 -2 32 30 23 66C21 72 17 74 11 74L-59 74C-65 74 -68 72 -70 66C-79 30 -70 -2 -72 -30Z', '#FFE37A'),
  ...scatter('-44,4 -8,32 -42,52', lemon),
  ...path('M-84 -66L30 -66L26 -56L-72 -56Z', '#BFE0F0'),
  ...gleam('M-62 -18L-64 40', 6, 0.8),
  ...line('M64 20L80 -34', 6, color.red),
  ...path('M40 0L92 0L86 72C86 76 84 78 80 78L52 78C48 78 46 76 46 72Z', '#D6EEF9'),
  ...path('M43 18L89 18L84 70C84 73 82 75 79 75L53 75C50 75 48 73 48 70Z', '#FFE37A'),
  ...at(88, 2, lemon, { scale: 0.8 }),
]

const lines = [-56, -12, 32]
export const song: Drawing = at(
  0,
  0,
  [
    ...lit('M-68 -90L68 -90L68 90L-68 90Z', [color.white, '#BED2E2'], 6),
    ...lines.flatMap((y) => each(4).flatMap((step) => line(`M-56 ${y + step * 8}L54 ${y + step * 8}`, 1.6, '#8FA3B5'))),
    ...at(-34, -50, note(color.red, color.redDeep), { scale: 0.46 }),
    ...at(14, -46, quaver(color.skyDeep), { scale: 0.46 }),
    ...at(-36, -2, quaver(color.leafDeep), { scale: 0.46 }),
    ...at(12, -4, note(color.grape, color.grapeDeep), { scale: 0.46 }),
    ...at(-30, 42, note(color.honeyDeep, '#D98F12'), { scale: 0.46 }),
    ...at(26, 42, quaver(color.redDeep), { scale: 0.46 }),
  ],
  { turn: -7 },
)
