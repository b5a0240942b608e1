import type { Paint } from '../../../pieces/form'
import { lettering } from '../../../pieces/lettering'
import { numerals } from '../../../pieces/numerals'
import { at, box, type Drawing, line, within } from '../../../shapes'
import { type Picture, picture } from '../../../svg'

// A textbook as the shelf shows it, four times as large. Its title is drawn, in the language that the course speaks.

export const [faceWidth, faceHeight] = [728, 896]
/** Of what the spine and a lock in the corner leave. */
const middle = 400

const face = box(0, 0, faceWidth, faceHeight, 34, '')

/** Its lines, and how wide each of them is. */
export type Title = Readonly<Record<string, number>>
const write = (words: string, width: number, rim: string): Drawing => {
  const share = width / words.length
  let start = -width / 2
  return words.split(' ').flatMap((word) => {
    const own = share * word.length
    const place = start + own / 2
    start += own + share
    return at(place, 0, lettering(word, own, '#FFFFFF', rim, 0.02))
  })
}
/** A scene fills the whole cover; its upper quarter lies under the title. */
export const textbook = ([light, deep]: Paint, title: Title, scene: Drawing): Picture => {
  let y = 62
  const name = Object.entries(title).flatMap(([words, width]) => {
    const high = (width / words.length) * 1.2
    y += high / 2
    const drawn = at(middle, y, write(words, width, deep))
    y += high / 2 + (words.endsWith(',') ? 50 : 26)
    return drawn
  })
  return picture(768, 944, [
    ...box(24, 34, faceWidth, faceHeight, 38, '#0B2A44', 0.14),
    ...box(22, 24, faceWidth, faceHeight, 36, deep),
    ...box(16, 18, faceWidth - 6, faceHeight - 4, 30, '#FFFDF6'),
    ...box(16, 18, faceWidth - 10, faceHeight - 10, 30, '#E4DCCB'),
    ...at(8, 8, [
      ...within(face, [
        ...scene,
        ...box(0, 0, 38, faceHeight, 0, deep, 0.55),
        ...box(38, 0, 7, faceHeight, 0, '#FFFFFF', 0.35),
        ...line(`M6 6L${faceWidth} 6`, 6, light, 0.5),
      ]),
      ...name,
    ]),
  ])
}

/** The number of a level, `size` high around 0, 0. */
export const numeral = (value: number, size: number, fill: string): Drawing =>
  at(0, 0, at(-15, -18, line(numerals[value]!, 7.5, fill)), { scale: size / 36 })
