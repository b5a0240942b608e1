import { bell, mallet, pad, pluck, shaker, tap } from './instruments'
import { inRoom, mix, type Placed, type Samples, trim } from './samples'
import { play, pulse } from './score'

const half = pulse / 2

/** Parts that sound together in one room. */
export const lasting = (seconds: number | undefined, ...parts: Placed[][]): Samples => trim(inRoom(mix(parts.flat())), seconds)
const together = (...parts: Placed[][]) => lasting(undefined, ...parts)

export const click = () => trim(mix(play(tap, 'C5')))

/** The first notes of Tuki's song. */
export const success = () =>
  together(
    play(mallet, 'G4 C5 E5:4', { step: half, loud: 0.7 }),
    play(bell, 'G5 C6 E6:4', { step: half, loud: 0.3 }),
    play(pluck, '. . C4+G4:5', { step: half, loud: 0.3 }),
  )

/** "Oh-oh", low and short: nobody is told off. */
export const error = () =>
  together(play(tap, 'G4:2 E4:2', { step: half, loud: 0.7 }), play(pluck, 'G3:2 E3:2', { step: half, loud: 0.4 }))

/** Asks a question that the stars answer, 900 ms later. */
export const recognitionComplete = () =>
  lasting(0.9, play(mallet, 'B4 D5 G5', { step: half, loud: 0.5 }), play(bell, '. . G6', { step: half, loud: 0.15 }))

const starNotes = ['C5', 'D5', 'E5', 'G5', 'C6']
const anOctaveUp = (note: string) => note[0] + String(Number(note[1]) + 1)
/** One note for each star, in the moment when it pops up. The fifth brings the scale home. */
export const stars = (count: number, { from = 0.12, step = pulse } = {}) => {
  const notes = starNotes.slice(0, count)
  const end = from + (count - 1) * step
  const isGood = count >= 3
  return together(
    play(mallet, notes.join(' '), { from, step, loud: 0.6 }),
    play(bell, notes.map(anOctaveUp).join(' '), { from, step, loud: 0.3 }),
    isGood ? play(pluck, count === 5 ? 'C4+E4+G4+C5:4' : 'C4+G4:4', { from: end, loud: 0.5 }) : [],
    count === 5 ? play(bell, '. E6 G6 C7', { from: end, step: half, loud: 0.16 }) : [],
  )
}

/** Three coins fall into a purse. */
export const coins = () =>
  together(play(bell, 'G6 E6 . C7:4', { step: half * 0.8, loud: 0.4 }), play(tap, 'G5 E5 . C6', { step: half * 0.8, loud: 0.3 }))

/** The song's first bar at double pace, and a chord on which the stars arrive. */
export const win = () => {
  const arrival = 12 * half
  return together(
    play(mallet, 'G4:2 C5 C5:2 D5 E5:3 D5:2 E5 C5+E5+G5:8', { step: half, loud: 0.65 }),
    play(mallet, 'C3:6 G3:6 C3:8', { step: half, loud: 0.5 }),
    play(pluck, '.:3 E4+G4+C5:3 .:3 D4+G4+B4:3 C4+E4+G4+C5:10', { step: half, loud: 0.4 }),
    play(shaker, 'C4:2 C4 '.repeat(4), { step: half, loud: 0.4 }),
    play(bell, 'C6 D6 E6 G6 C7:4', { from: arrival, loud: 0.3 }),
    play(pad, 'C4+E4+G4:6', { from: arrival, loud: 0.3 }),
  )
}

/** The same way, only slower, and it ends looking up: next time. */
export const notYet = () => {
  const arrival = 12 * half
  return together(
    play(mallet, 'E5:3 D5:3 C5:3 A4:3 G4+C5:8', { step: half, loud: 0.55 }),
    play(mallet, 'A3:6 F3:6 C3:8', { step: half, loud: 0.45 }),
    play(pluck, '.:3 E4+A4:3 .:3 F4+A4:3 C4+E4+G4:8', { step: half, loud: 0.35 }),
    play(bell, 'E5:2 G5:4', { from: arrival + pulse, loud: 0.25 }),
  )
}
