import type { Instrument } from './instruments'
import type { Placed } from './samples'

/**
 * All sounds are in C major and move at one pace: a pulse is the time between two stars that pop up on the screen.
 * Three pulses are a beat, twelve are a bar.
 */
export const pulse = 0.18
export const bar = 12 * pulse

const steps = { C: 0, D: 2, E: 4, F: 5, G: 7, A: 9, B: 11 }
export const toFrequency = (pitch: string) => {
  const semitones = steps[pitch[0] as keyof typeof steps] + 12 * Number(pitch[1])
  return 440 * 2 ** ((semitones - 57) / 12)
}

type Manner = { from?: number; step?: number; loud?: number }

/**
 * Notes one after another: "G4:2 C5 . C4+E4" is a G for two steps, a C for one, a rest and a chord.
 * `from` is in seconds, a step is a pulse unless told otherwise.
 */
export const play = (instrument: Instrument, notes: string, { from = 0, step = pulse, loud = 1 }: Manner = {}): Placed[] => {
  let at = from
  return notes
    .trim()
    .split(/\s+/)
    .flatMap((note) => {
      const [pitches = '', length = '1'] = note.split(':')
      const seconds = Number(length) * step
      const start = at
      at += seconds
      if (pitches === '.') return []
      const chord = pitches.split('+')
      return chord.map((pitch) => ({
        at: start,
        sound: instrument(toFrequency(pitch), seconds),
        loud: loud / Math.sqrt(chord.length),
      }))
    })
}
