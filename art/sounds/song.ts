import { bell, type Instrument, mallet, pad, pluck, shaker } from './instruments'
import type { Placed } from './samples'
import { bar, play } from './score'

// Tuki's song. A line is a bar of twelve pulses. All other sounds take their notes from its beginning.
const verse = `
  G4:2 C5 C5:2 D5 E5:5 G4
  A4:2 C5 C5:2 D5 C5:5 G4
  G4:2 C5 D5:2 E5 G5:3 E5:2 C5
  D5:2 E5 D5:2 C5 D5:5 G4
  G4:2 C5 C5:2 D5 E5:5 G4
  A4:2 C5 D5:2 F5 E5:2 D5 C5:3
  D5:2 E5 F5:2 D5 B4:2 C5 D5:3
  C5:9 .:3`
const verseChords = ['C', 'F', 'C', 'G', 'C', 'F', 'G', 'C'] as const

const middle = `
  E5:3 E5:2 D5 C5:3 A4:3
  G4:3 A4:2 C5 E5:6
  F5:3 F5:2 E5 D5:3 C5:3
  B4:3 C5:2 D5 D5:6
  E5:3 E5:2 D5 C5:3 A4:3
  G4:3 A4:2 C5 E5:6
  F5:3 E5:2 D5 F5:3 A5:3
  G5:3 F5:2 D5 B4:3 G4:3`
const middleChords = ['Am', 'C', 'F', 'G', 'Am', 'C', 'F', 'G'] as const

type Chord = 'C' | 'F' | 'G' | 'Am'
const chords: Record<Chord, readonly [bass: string, fifth: string, strummed: string]> = {
  C: ['C3', 'G3', 'E4+G4+C5'],
  F: ['F3', 'C3', 'F4+A4+C5'],
  G: ['G3', 'D3', 'D4+G4+B4'],
  Am: ['A3', 'E3', 'E4+A4+C5'],
}

/** Bass on the beat, strings between, a shaker that skips along. */
const band = (named: readonly Chord[], from: number, { isSoft = false } = {}): Placed[] => {
  const each = (write: (chord: readonly [string, string, string]) => string) => named.map((name) => write(chords[name])).join(' ')
  return [
    ...play(
      mallet,
      each(([bass, fifth]) => `${bass}:6 ${fifth}:6`),
      { from, loud: 0.55 },
    ),
    ...(isSoft
      ? play(
          pad,
          each(([, , strummed]) => `${strummed}:12`),
          { from, loud: 0.3 },
        )
      : play(
          pluck,
          each(([, , strummed]) => `.:3 ${strummed}:2 ${strummed} .:3 ${strummed}:3`),
          { from, loud: 0.16 },
        )),
    ...play(
      shaker,
      each(() => 'C4:2 . C4:2 C4 '.repeat(2)),
      { from, loud: isSoft ? 0.5 : 0.9 },
    ),
  ]
}

type Part = 'opening' | 'greeting' | 'verse' | 'middle' | 'end'
const parts: Record<Part, { bars: number; write: (from: number, lead: Instrument) => Placed[] }> = {
  opening: {
    bars: 2,
    write: (from) => [...band(['C', 'G'], from), ...play(bell, '.:6 E5 G5 C6:4 .:6 D5 G5 B5:4', { from, loud: 0.25 })],
  },
  greeting: {
    bars: 1,
    write: (from, lead) => [...band(['C'], from), ...play(lead, 'G4:2 C5 C5:2 D5 E5:6', { from, loud: 0.6 })],
  },
  verse: {
    bars: 8,
    write: (from, lead) => [...band(verseChords, from), ...play(lead, verse, { from, loud: 0.6 })],
  },
  middle: {
    bars: 8,
    write: (from, lead) => [...band(middleChords, from, { isSoft: true }), ...play(lead, middle, { from, loud: 0.7 })],
  },
  end: {
    bars: 2,
    write: (from) => [
      ...band(['F', 'G'], from).filter(({ at }) => at < from + bar),
      ...play(mallet, 'A4:2 C5 D5:2 F5 E5:2 D5 B4:3 C4+E4+G4+C5:9', { from, loud: 0.5 }),
      ...play(bell, '.:12 G5 C6 E6 G6:6', { from, loud: 0.25 }),
    ],
  },
}

/** The song from its parts. A mallet leads, unless told otherwise. */
export const song = (order: readonly (readonly [Part, Instrument?])[], from = 0): Placed[] =>
  order.flatMap(([name, lead = mallet], index) => {
    const barsBefore = order.slice(0, index).reduce((sum, [earlier]) => sum + parts[earlier].bars, 0)
    return parts[name].write(from + barsBefore * bar, lead)
  })
