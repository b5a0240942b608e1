import type { Drawing } from '../../shapes'
import { round } from './line'
import { felt, feltIn } from './tools'

/** In which step of its lesson a part of the cat is drawn: the head, its ears, the face, the body, and the colours. */
type Part = { step: 1 | 2 | 3 | 4 | 5; drawing: Drawing }

const ink = '#2B2B33'
const orange = '#F49A35'
const brown = '#C8701A'

/** From back to front. */
export const bigCat: readonly Part[] = [
  {
    step: 5,
    drawing: feltIn('250,118 300,104 350,120 380,176 376,262 330,288 236,288 214,236 222,160', orange, { gap: 7, turn: 84 }),
  },
  { step: 4, drawing: felt('250,118 300,104 350,120 380,176 376,262 330,288 236,288 214,236', ink, 4.6) },
  { step: 5, drawing: felt('366,252 398,210 386,150 356,128 366,100', orange, 15) },
  { step: 4, drawing: felt('366,252 398,210 386,150 356,128 366,100', brown, 2.6) },
  {
    step: 5,
    drawing: feltIn('64,112 58,34 104,66 168,62 216,26 218,108 234,158 212,214 146,238 76,216 48,164', orange, {
      gap: 7,
      turn: 70,
    }),
  },
  // A circle with two gaps, for the ears.
  {
    step: 1,
    drawing: [
      ...felt('104,66 136,70 168,62', ink, 4.8),
      ...felt('218,108 234,158 212,214 146,238 76,216 48,164 64,112', ink, 4.8),
    ],
  },
  { step: 2, drawing: ['64,112 58,34 104,66', '168,62 216,26 218,108'].flatMap((ear) => felt(ear, ink, 4.8)) },
  {
    step: 5,
    drawing: [
      ...feltIn('72,74 70,50 92,68', '#F7A8B4', { gap: 4 }),
      ...feltIn('190,66 206,44 206,76', '#F7A8B4', { gap: 4 }),
      ...['120,66 124,94', '140,62 141,100', '160,64 158,92'].flatMap((stripe) => felt(stripe, brown, 6)),
      ...['262,124 256,156', '290,112 286,150', '318,110 318,148', '344,124 350,158'].flatMap((stripe) =>
        felt(stripe, brown, 6.4),
      ),
      ...feltIn(round(108, 134, 19, 23), '#7CC84F', { gap: 4 }),
      ...feltIn(round(178, 132, 22, 21), '#7CC84F', { gap: 4 }),
    ],
  },
  {
    step: 3,
    drawing: [
      ...felt(round(108, 134, 19, 23), ink, 3.6, { closed: true }),
      ...felt(round(178, 132, 22, 21), ink, 3.6, { closed: true }),
      ...felt('108,122 108,146', ink, 7),
      ...felt('179,120 178,144', ink, 7),
      ...feltIn('132,162 156,160 145,176', '#EE6E8C', { gap: 3.4 }),
      ...felt('145,176 144,190 126,198 112,188', ink, 3.8),
      ...felt('144,190 162,198 178,186', ink, 3.8),
      ...[
        '88,172 14,150',
        '86,180 6,180',
        '88,188 12,212',
        '90,194 30,236',
        '202,168 268,146',
        '204,178 282,178',
        '204,186 274,208',
        '200,194 256,232',
      ].flatMap((whisker) => felt(whisker, ink, 2.6)),
    ],
  },
  { step: 5, drawing: [244, 292].flatMap((x) => feltIn(round(x, 284, 24, 15), '#FFE2BE', { gap: 4.6 })) },
  { step: 4, drawing: [244, 292].flatMap((x) => felt(round(x, 284, 24, 15), ink, 3.8, { closed: true })) },
]
