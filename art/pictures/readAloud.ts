import { color } from '../palette'
import { ben, teacher } from '../pieces/figures/cast'
import { portrait } from '../pieces/figures/portrait'
import { tutors } from '../pieces/figures/tutors'
import { at, box, type Drawing, dot, line } from '../shapes'
import { picture } from '../svg'
import { tukiPortrait } from '../tuki'
import { waving } from '../tuki/poses'

const { white } = color

/** A round button that stands out a little. */
const button = (fill: string, deep: string, sign: Drawing) =>
  picture(100, 100, [...dot(50, 53, 47, deep), ...dot(50, 49, 47, fill), ...at(50, 49, sign)])

const microphone: Drawing = [
  ...box(-10.5, -26, 21, 35, 10.5, white),
  ...line('M-18 -3C-18 21 18 21 18 -3', 4.6, white),
  ...line('M0 16L0 25M-9 25L9 25', 4.6, white),
]
const stop = box(-14, -14, 28, 28, 7, white)

/** Turns around a button while it listens: a dark quarter goes round on a pale circle. */
const ring = (fill: string) =>
  picture(122, 122, [
    ...line('M61 5C92 5 117 30 117 61C117 92 92 117 61 117C30 117 5 92 5 61C5 30 30 5 61 5', 3.4, fill, 0.25),
    ...line('M61 5C92 5 117 30 117 61', 4.6, fill),
  ])

export const readAloud = {
  record: button(color.sky, color.skyDeep, microphone),
  record_adult: button(color.accent, color.accentDeep, microphone),
  recording: button(color.red, color.redDeep, stop),
  ring: ring(color.red),

  // Who speaks in a dialogue: the other one, and the learner.
  asks: picture(90, 90, at(45, 45, tukiPortrait(45, color.honeySoft, { ...waving, mouth: 'open' }))),
  asks_adult: picture(90, 90, at(45, 45, portrait(45, teacher, color.accentSoft))),
  answers: picture(90, 90, at(45, 45, portrait(45, ben, color.skySoft))),
  answers_adult: picture(90, 90, at(45, 45, portrait(45, tutors.mei.person, color.skySoft))),
}
