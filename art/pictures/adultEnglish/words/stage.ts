import { figure, type Person, type Pose } from '../../../pieces/figures'
import { learners } from '../../../pieces/figures/learners'
import { at, box, type Drawing, down } from '../../../shapes'
import { type Picture, picture } from '../../../svg'

// What the advanced lessons teach, 312 × 176. On the lesson's page the word stands over the upper left, on the card of a class the
// course, and the tutor over the lower right.

const air = {
  day: ['#D3DEFF', '#F4F7FF'],
  rain: ['#A9BAD6', '#DCE5F2'],
  warm: ['#FFE3BE', '#FFF6E8'],
  evening: ['#5A68B8', '#F2BC98'],
  night: ['#26336F', '#4C60AE'],
  green: ['#CDE9E0', '#F3FAF7'],
  rose: ['#F8DAD0', '#FDF3EF'],
} as const
export const word = (ground: keyof typeof air, drawing: Drawing): Picture => {
  const [from, to] = air[ground]
  return picture(312, 176, [...box(0, 0, 312, 176, 0, down(0, 176, from, to)), ...drawing])
}

export const who = Object.fromEntries(Object.entries(learners).map(([name, { person }]) => [name, person])) as Record<
  keyof typeof learners,
  Person
>
/** Somebody who is seen from the waist up, unless `y` lifts them. */
export const person = (x: number, someone: Person, pose: Pose = {}, scale = 0.82, y = 252): Drawing =>
  at(x, y, figure(someone, { shadow: false, ...pose }), { scale })

/** Held upright; 10 × 24. */
export const phone: Drawing = [...box(-5, -14, 10, 24, 3, '#2E3A55'), ...box(-3.4, -11, 6.8, 17, 1, '#8FA6F5')]
/** A table or a counter, from `y` on. */
export const table = (y: number, fill = '#8FA6F5', top = '#FFFFFF'): Drawing => [
  ...box(0, y + 4, 312, 180 - y, 0, fill),
  ...box(-4, y, 320, 9, 4, top),
]
