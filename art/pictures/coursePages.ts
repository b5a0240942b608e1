import { range } from 'es-toolkit'
import { color } from '../palette'
import { sprig } from '../pieces/nature'
import { pad } from '../pieces/school'
import { confetti, sparkle } from '../pieces/things'
import { at, type Drawing, dot, type Gradient, mirror, oval, path } from '../shapes'
import { picture } from '../svg'
import { head, tuki } from '../tuki'
import { hands } from '../tuki/body'
import { cheering, waving } from '../tuki/poses'

/** Fades towards the rim of the stage. */
const ray: Gradient = { from: [0, 0], to: [0, -160], colors: [color.sunLight, color.sunLight], opacities: [0.95, 0] }

export const coursePages = {
  /** Finding out where to begin. */
  survey_english: picture(350, 260, [
    ...oval(175, 240, 150, 14, color.skySoft),
    ...path('M36 236C26 140 92 44 178 44C266 44 326 142 314 236Z', color.skySoft, 0.6),
    ...at(62, 238, sprig(), { scale: 1 }),
    ...at(252, 162, pad(color.honey), { scale: 1.7, turn: 6 }),
    ...at(
      16,
      22,
      mirror(tuki({ mouth: 'open', look: [-8, -1], tilt: -4, left: { raise: 78, hand: 'point' }, right: waving }), 120),
      {
        scale: 0.95,
      },
    ),
    ...at(302, 74, sparkle(color.sun), { scale: 0.7 }),
    ...at(222, 40, sparkle(color.white), { scale: 0.6 }),
  ]),
  /** Looks over the edge of a note. */
  unit_note: picture(80, 72, [
    ...at(3, 8, head({ eyes: 'happy', mouth: 'open' }), { scale: 0.41 }),
    ...at(16, 50, hands.hold, { scale: 0.6 }),
    ...at(64, 50, mirror(hands.hold), { scale: 0.6 }),
  ]),
  level_up_light: picture(320, 320, [
    ...range(12).flatMap((index): Drawing => at(160, 160, path('M-9 0L-32 -160L32 -160L9 0Z', ray, 0.75), { turn: index * 30 })),
    ...dot(160, 160, 104, color.sunLight, 0.35),
  ]),
  level_up_tuki: picture(188, 188, [
    ...at(4, 2, tuki({ ...cheering, jump: 10, legs: [16, 16], wag: 20 }), { scale: 0.75 }),
    ...confetti('10,40 30,14 158,14 178,44', 0.8),
  ]),
}
