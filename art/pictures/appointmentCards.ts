import { color } from '../palette'
import { hill, sprig } from '../pieces/nature'
import { bulb, microphone, note, openBook, palette, pencil, quaver, sparkle, standingBook, talk } from '../pieces/things'
import { at, box, type Drawing, dot, within } from '../shapes'
import { picture } from '../svg'
import { solids } from './subjects'

// They lie on the colour of the subject's card, in any size. Text stands to the left and along the upper edge, so there
// nothing may end at the picture's border.
const course = (things: Drawing) =>
  picture(400, 206, [
    ...within(box(0, 0, 400, 206, 0, ''), [
      ...dot(322, 112, 92, color.white, 0.16),
      ...dot(322, 112, 64, color.white, 0.2),
      ...hill('60,206 180,184 300,170 400,206', 206, color.white, 0.24),
      ...at(232, 92, sparkle(color.white, 0.8), { scale: 0.42 }),
      ...at(382, 62, sparkle(color.white, 0.7), { scale: 0.3 }),
    ]),
    ...things,
  ])

export const appointmentCards = {
  english: course([
    ...at(320, 136, openBook(), { scale: 1.12, turn: -4 }),
    ...at(288, 74, talk(56, 38, color.white, color.sky), { scale: 0.85 }),
  ]),
  art: course([...at(316, 124, palette, { scale: 1.1 }), ...at(362, 104, pencil(), { scale: 0.85, turn: 28 })]),
  speech: course([
    ...at(312, 124, microphone(), { scale: 1.05, turn: -14 }),
    ...at(360, 84, talk(62, 42, color.white, color.red), { scale: 0.85 }),
  ]),
  piano: course([
    ...at(312, 124, note('#6F5BE8', '#5845CC'), { scale: 1.1 }),
    ...at(372, 92, quaver(color.white), { scale: 0.5, turn: 10 }),
  ]),
  math: course(at(320, 122, solids, { scale: 1.15 })),
  reading: course([
    ...at(270, 172, [
      ...standingBook(24, 84, color.red, color.redDeep),
      ...at(26, 0, standingBook(20, 70, color.leaf, color.leafDeep)),
      ...at(48, 0, standingBook(26, 92, color.sky, color.skyDeep)),
      ...at(78, 0, standingBook(22, 76, color.grape, color.grapeDeep), { turn: 12 }),
    ]),
  ]),
  other: course([
    ...at(316, 118, bulb, { scale: 1.1, turn: 8 }),
    ...at(272, 176, sprig(color.white), { scale: 0.7, opacity: 0.75 }),
  ]),
}
