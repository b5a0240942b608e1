import { color } from '../palette'
import { teacher } from '../pieces/figures/cast'
import type { Person } from '../pieces/figures/index'
import { learners } from '../pieces/figures/learners'
import { type Features, portrait } from '../pieces/figures/portrait'
import { tutors } from '../pieces/figures/tutors'
import { flower, leaf } from '../pieces/nature'
import { quaver, star } from '../pieces/things'
import { at, both, type Drawing, dot, line, path } from '../shapes'
import { picture } from '../svg'
import { tukiPortrait } from '../tuki'

const avatar = (person: Person, ground: string, features?: Features) =>
  picture(96, 96, at(48, 48, portrait(48, person, ground, features)))

const woman: Person = learners.vera.person
const man: Person = { age: 'grown', hairColor: 'brown', top: [color.accentLight, color.accent] }
const boy: Person = { skin: 'tan', hairColor: 'brown', top: [color.sky, color.skyDeep] }
const girl: Person = { hair: 'pigtails', hairColor: 'chestnut', top: [color.pink, '#F0729A'] }
const isGlad = { mouth: 'open' } as const

/** A learner without a picture gets Tuki's. */
const tuki = picture(96, 96, at(48, 48, tukiPortrait(48, color.skySoft)))

export const avatars = {
  default: tuki,
  default_girl: avatar(girl, color.honeySoft),
  default_boy: avatar(boy, color.skySoft),
  default_adult: avatar(woman, color.accentSoft),
  teacher: avatar(teacher, color.leafSoft),
  // Who teaches in the demo school. Grown-ups meet Omar and Ida again, among their tutors.
  daisy: avatar({ age: 'grown', hair: 'long', hairColor: 'fair', top: [color.sky, color.skyDeep] }, color.honeySoft, isGlad),
  omar: avatar(tutors.omar.person, '#FFE8D6', tutors.omar.features),
  ida: avatar(tutors.ida.person, color.leafSoft, tutors.ida.features),
  lin: avatar({ age: 'grown', hair: 'bun', skin: 'tan', hairColor: 'black', top: [color.red, color.redDeep] }, color.skySoft, {
    eyes: 'happy',
  }),
}

/** To choose from when a learner tells about themself. */
const chosen = (person: Person, ground: string, features?: Features) =>
  picture(80, 80, at(40, 40, portrait(40, person, ground, features)))
export const genders = {
  girl: chosen(girl, color.pinkSoft, isGlad),
  boy: chosen(boy, color.skySoft, isGlad),
  woman: chosen(woman, color.accentSoft),
  man: chosen(man, color.accentSoft),
}

// A frame lies on an avatar that is 96 units wide, in the middle of a card's picture.
const ring = (width: number, fill: string): Drawing =>
  line('M64 13C92.2 13 115 35.8 115 64C115 92.2 92.2 115 64 115C35.8 115 13 92.2 13 64C13 35.8 35.8 13 64 13Z', width, fill)
const around = (turns: readonly number[], drawing: Drawing, scale: number, radius = 51) =>
  turns.flatMap((turn) => at(64, 64, at(0, -radius, drawing, { scale }), { turn }))
const frame = (drawing: Drawing) => picture(200, 142, at(36, 4, drawing))

export const headFrames = {
  leaves: frame([
    ...ring(6, color.leafDeep),
    ...around([-160, -135, -110, -85, -60, 60, 85, 110, 135, 160], at(0, 12, leaf(color.leaf)), 0.42),
    ...around([0], flower(color.white, color.sun), 1.5),
  ]),
  stars: frame([
    ...ring(8, color.skyDeep),
    ...ring(3, color.skyLight),
    ...around([-60, -30, 30, 60], star(), 0.14),
    ...around([0], star(), 0.26),
  ]),
  crown: frame([
    ...ring(8, color.honey),
    ...ring(3, color.sunLight),
    ...path('M40 21L37 2L51 11L64 -1L77 11L91 2L88 21Z', color.sun),
    ...[37, 64, 91].flatMap((x, index) => dot(x, index === 1 ? 3 : 5, 3.4, color.red)),
  ]),
  ears: frame([
    ...both(
      [
        ...path('M25 36C10 24 6 4 16 1C29 -1 44 6 55 15Z', color.coat),
        ...path('M28 30C18 21 14 9 20 7C29 6 39 11 47 17Z', color.cream),
      ],
      64,
    ),
    ...ring(9, color.coat),
  ]),
  snow: frame([
    ...ring(8, '#5FB8FF'),
    ...around([-140, -100, -60, 0, 60, 100, 140], dot(0, 0, 6, color.white), 1),
    ...around([-120, -80, -30, 30, 80, 120], dot(0, 0, 3.5, color.white), 1),
    ...path('M14 62C8 30 36 6 64 12C50 22 32 32 26 58Z', color.red),
    ...path('M8 60C10 52 34 50 32 60C32 70 10 70 8 60Z', color.white),
    ...dot(68, 12, 8, color.white),
  ]),
  music: frame([
    ...ring(8, color.grape),
    ...around([-26, 26], at(0, -8, quaver(color.pink)), 0.3),
    ...path('M4 52C4 42 22 42 22 52L22 78C22 88 4 88 4 78Z', color.grapeDeep),
    ...path('M106 52C106 42 124 42 124 52L124 78C124 88 106 88 106 78Z', color.grapeDeep),
  ]),
}
