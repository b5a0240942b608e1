import type { Song } from '../../pieces/music/song'

// Old tunes that belong to everybody, set for small hands. What they are called stands beside the page.

const common = [4, 4] as const

/** The left hand's bars by the letters of their chords. */
export const accompany = (chords: string, bars: Record<string, string>) => [...chords].map((chord) => bars[chord]).join(' | ')

/** Two deep tones and three high ones, like a stone that skips twice. A chord is written from below. */
const rippling = (chords: string) => {
  const bars = chords.split(' | ').map((chord) => chord.split(' '))
  const unsigned = (tone: string) => tone[0]! + tone.at(-1)
  const right = bars.map(([, , ...high]) => `r:1 ${high[0]}:.5 ${high.slice(1).join(' ')} ${high.map(unsigned).join(' ')}`)
  const left = bars.map(([low, next]) => `${low}:.5 ${next} r:1 r:2`)
  return { right: `${right.join(' | ')} | e4+c5:4`, left: `${left.join(' | ')} | c3+g3:4` }
}

export const tunes: Record<string, Song> = {
  ode_to_joy: {
    time: common,
    right:
      'e4/3 e4 f4 g4 | g4 f4 e4 d4 | c4 c4 d4 e4 | e4:1.5 d4:.5 d4:2 | e4:1 e4 f4 g4 | g4 f4 e4 d4 | c4 c4 d4 e4 | d4:1.5 c4:.5 c4:2 | d4:1 d4 e4 c4 | d4 e4:.5 f4 e4:1 c4 | d4 e4:.5 f4 e4:1 d4 | c4/2 d4 g3/1:2 | e4/3:1 e4 f4 g4 | g4 f4 e4 d4 | c4 c4 d4 e4 | d4:1.5 c4:.5 c4:2',
    left: 'c3/2:4 | g2/5 | c3 | g2 | c3 | g2 | c3 | g2:2 c3 | g2:4 | g2:2 c3 | g2 c3 | a2 g2 | c3:4 | g2 | c3 | g2:2 c3',
  },
  little_star: {
    time: common,
    right:
      'c4/1 c4 g4/4 g4 | a4/5 a4 g4:2 | f4/4:1 f4 e4 e4 | d4 d4 c4:2 | g4/5:1 g4 f4 f4 | e4 e4 d4:2 | g4:1 g4 f4 f4 | e4 e4 d4:2 | c4/1:1 c4 g4/4 g4 | a4 a4 g4:2 | f4/4:1 f4 e4 e4 | d4 d4 c4:2',
    left: 'c3/2:4 | f3/1:2 c3 | f3 c3 | g2/5 c3 | c3 f3 | c3 g2 | c3 f3 | c3 g2 | c3:4 | f3:2 c3 | f3 c3 | g2 c3',
  },
  brother_john: {
    time: common,
    right:
      'c4/1 d4 e4 c4 | c4 d4 e4 c4 | e4/3 f4 g4:2 | e4:1 f4 g4:2 | g4/4:.5 a4 g4 f4 e4:1 c4 | g4:.5 a4 g4 f4 e4:1 c4 | d4/3 g3/1 c4/2:2 | d4:1 g3 c4:2',
    left: 'c3/2:2 g2/5 | c3 g2 | c3 e3 | c3 e3 | c3 g2 | c3 g2 | g2 c3 | g2 c3',
  },
  by_moonlight: {
    time: common,
    right:
      'c5/1 c5 c5 d5 | e5:2 d5 | c5:1 e5 d5 d5 | c5:4 | c5:1 c5 c5 d5 | e5:2 d5 | c5:1 e5 d5 d5 | c5:4 | d5/4:1 d5 d5 d5 | a4/1:2 a4 | d5/5:1 c5 b4 a4 | g4/1:4 | c5/1:1 c5 c5 d5 | e5:2 d5 | c5:1 e5 d5 d5 | c5:4',
    left: 'c3/2:4 | c3:2 g2 | c3 g2 | c3:4 | c3 | c3:2 g2 | c3 g2 | c3:4 | g2 | d3 | g2:2 d3 | g2:4 | c3 | c3:2 g2 | c3 g2 | c3:4',
  },
  lightly_row: {
    time: common,
    right:
      'g4/5 e4/3 e4:2 | f4:1 d4 d4:2 | c4:1 d4 e4 f4 | g4 g4 g4:2 | g4:1 e4 e4:2 | f4:1 d4 d4:2 | c4:1 e4 g4 g4 | c4:4 | d4:1 d4 d4 d4 | d4 e4 f4:2 | e4:1 e4 e4 e4 | e4 f4 g4:2 | g4:1 e4 e4:2 | f4:1 d4 d4:2 | c4:1 e4 g4 g4 | c4:4',
    left: 'c3/2:4 | g2/5 | c3 | c3 | c3 | g2 | c3 | c3 | g2 | g2 | c3 | c3 | c3 | g2 | c3 | c3',
  },
  london_bridge: {
    time: common,
    right:
      'g4/4:1.5 a4:.5 g4:1 f4 | e4 f4 g4:2 | d4/1:1 e4 f4:2 | e4/2:1 f4 g4:2 | g4:1.5 a4:.5 g4:1 f4 | e4 f4 g4:2 | d4 g4 | e4:1 c4:3',
    left: 'c3/2:4 | c3 | g2/5 | c3 | c3 | c3 | g2 | c3',
  },
  cuckoo: {
    time: [3, 4],
    right:
      'g4/5 e4/3 r | g4 e4 r | d4 c4 d4 | c4:2 r:1 | d4 d4 e4 | f4:2 d4:1 | e4 e4 f4 | g4:2 e4:1 | g4 e4 r | g4 e4 r | f4 e4 d4 | c4:3',
    left: 'c3/2:3 | c3 | g2/5 | c3 | g2 | g2 | c3 | c3 | c3 | c3 | g2 | c3',
  },
  sleigh_bells: {
    time: common,
    right:
      'e4/3 e4 e4:2 | e4:1 e4 e4:2 | e4:1 g4 c4/1:1.5 d4:.5 | e4:4 | f4:1 f4 f4:1.5 f4:.5 | f4:1 e4 e4 e4:.5 e4 | e4:1 d4 d4 e4 | d4:2 g4 | e4:1 e4 e4:2 | e4:1 e4 e4:2 | e4:1 g4 c4:1.5 d4:.5 | e4:4 | f4:1 f4 f4:1.5 f4:.5 | f4:1 e4 e4 e4:.5 e4 | g4:1 g4 f4 d4 | c4:4',
    left: 'c3/2:4 | c3 | c3 | c3 | f3 | c3 | g2 | g2 | c3 | c3 | c3 | c3 | f3 | c3 | g2 | c3',
  },
  marys_lamb: {
    time: common,
    right: 'e4/3 d4 c4 d4 | e4 e4 e4:2 | d4:1 d4 d4:2 | e4:1 g4 g4:2 | e4:1 d4 c4 d4 | e4 e4 e4 e4 | d4 d4 e4 d4 | c4:4',
    left: 'c3/2:4 | c3 | g2/5 | c3 | c3 | c3 | g2 | c3',
  },
  birds: {
    time: common,
    right:
      'c4/1:1.5 e4/2:.5 g4/3:1 c5/5 | a4 c5:.5 a4 g4:2 | f4:1.5 g4:.5 e4:1 c4 | d4:2 c4 | g4:1 g4 f4 f4 | e4 g4:.5 e4 d4:2 | g4:1 g4 f4 f4 | e4 g4:.5 e4 d4:2 | c4:1.5 e4:.5 g4:1 c5 | a4 c5:.5 a4 g4:2 | f4:1.5 g4:.5 e4:1 c4 | d4:2 c4',
    left: 'c3/2:4 | f3/1:2 c3 | f3 c3 | g2 c3 | c3 g2 | c3 g2 | c3 g2 | c3 g2 | c3:4 | f3:2 c3 | f3 c3 | g2 c3',
  },
  lullaby: {
    time: [3, 4],
    upbeat: 1,
    breath: 2,
    right:
      'e4/1:.5 e4 | g4/2:1.5 e4:.5 e4:1 | g4:2 e4:.5 g4 | c5/5:1 b4:1.5 a4:.5 | a4:1 g4 d4/1:.5 e4 | f4:1 d4 d4:.5 e4 | f4:2 d4:.5 f4 | b4 a4 g4:1 b4 | c5:2 c4/1:.5 c4 | c5/5:2 a4:.5 f4 | g4:2 e4:.5 c4 | f4:1 g4 a4 | g4:2 c4:.5 c4 | c5:2 a4:.5 f4 | g4:2 e4:.5 c4 | f4:1 e4 d4 | c4:2',
    left: 'r | c3:3 | c3 | c3 | g2 | g2 | g2 | g2 | c3 | f3 | c3 | g2 | c3 | f3 | c3 | g2 | c3:2',
  },
  silent_night: {
    time: [3, 4],
    breath: 2,
    right:
      'g4/3:1.5 a4:.5 g4:1 | e4:3 | g4:1.5 a4:.5 g4:1 | e4:3 | d5/5:2 d5:1 | b4/3:3 | c5:2 c5:1 | g4:3 | a4:2 a4:1 | c5:1.5 b4:.5 a4:1 | g4:1.5 a4:.5 g4:1 | e4:3 | a4:2 a4:1 | c5:1.5 b4:.5 a4:1 | g4:1.5 a4:.5 g4:1 | e4:3 | d5:2 d5:1 | f5:1.5 d5:.5 b4:1 | c5:3 | e5 | c5:1 g4 e4 | g4:1.5 f4:.5 d4:1 | c4~:3 | c4',
    left: 'c3:3 | c3 | c3 | c3 | g2 | g2 | c3 | c3 | f3 | f3 | c3 | c3 | f3 | f3 | c3 | c3 | g2 | g2 | c3 | c3 | c3 | g2 | c3 | c3',
  },
  oh_susanna: {
    time: common,
    upbeat: 1,
    right:
      'c4/1:.5 d4 | e4:1 g4 g4:1.5 a4:.5 | g4:1 e4 c4:1.5 d4:.5 | e4:1 e4 d4 c4 | d4:3 c4:.5 d4 | e4:1 g4 g4:1.5 a4:.5 | g4:1 e4 c4:1.5 d4:.5 | e4:1 e4 d4 d4 | c4:4 | f4:2 f4 | a4:1 a4:2 a4:1 | g4 g4 e4 c4 | d4:3 c4:.5 d4 | e4:1 g4 g4:1.5 a4:.5 | g4:1 e4 c4:1.5 d4:.5 | e4:1 e4 d4 d4 | c4:3',
    left: 'r | c3:4 | c3 | c3 | g2 | c3 | c3 | g2 | c3 | f3 | f3 | c3 | g2 | c3 | c3 | g2 | c3:3',
  },
  yankee_doodle: {
    time: common,
    key: 1,
    right:
      'g4/1 g4 a4 b4 | g4 b4 a4:2 | g4:1 g4 a4 b4 | g4:2 f4 | g4:1 g4 a4 b4 | c5 b4 a4 g4 | f4 d4 e4 f4 | g4:2 g4 | e4/2:1.5 f4:.5 e4:1 d4 | e4 f4 g4:2 | d4:1.5 e4:.5 d4:1 c4 | b3:2 d4 | e4:1.5 f4:.5 e4:1 d4 | e4 f4 g4 e4 | d4 g4 f4 a4 | g4:2 g4',
    left: 'g2:4 | g2:2 d3 | g2:4 | g2:2 d3 | g2:4 | c3 | d3 | g2 | c3 | c3:2 g2 | g2:4 | g2 | c3 | c3 | d3 | g2',
  },
  minuet: {
    time: [3, 4],
    key: 1,
    right:
      'd5/5 g4/1:.5 a4 b4 c5 | d5:1 g4 g4 | e5/3 c5/1:.5 d5 e5 f5 | g5:1 g4 g4 | c5 d5:.5 c5 b4 a4 | b4:1 c5:.5 b4 a4 g4 | f4:1 g4:.5 a4 b4 g4 | a4:3 | d5:1 g4:.5 a4 b4 c5 | d5:1 g4 g4 | e5 c5:.5 d5 e5 f5 | g5:1 g4 g4 | c5 d5:.5 c5 b4 a4 | b4:1 c5:.5 b4 a4 g4 | a4:1 b4:.5 a4 g4 f4 | g4:3 | ' +
      'b5:1 g5:.5 a5 b5 g5 | a5:1 d5:.5 e5 f5 d5 | g5:1 e5:.5 f5 g5 d5 | c#5:1 b4:.5 c5 a4:1 | a4:.5 b4 c#5 d5 e5 f5 | g5:1 f5 e5 | f5 a4 c#5 | d5:3 | d5:1 g4:.5 f4 g4:1 | e5 g4:.5 f4 g4:1 | d5 c5 b4 | a4:.5 g4 f4 g4 a4:1 | d4:.5 e4 f4 g4 a4 b4 | c5:1 b4 a4 | b4:.5 d5 g4:1 f4 | g4:3',
    left:
      'g3:2 a3:1 | b3:3 | c4 | b3 | a3 | g3 | d4:1 b3 g3 | d3:3 | g3:2 a3:1 | b3:3 | c4 | b3 | a3:2 f3:1 | g3:2 b3:1 | c4 d4 d3 | g3:3 | ' +
      'g3 | f3 | e3:1 g3 e3 | a3:3 | a3 | b3:1 d4 c#4 | d4 f3 a3 | d3:3 | b3:2 g3:1 | c4:2 g3:1 | b3 a3 g3 | d3:3 | d3:2 f3:1 | e3 g3 f3 | g3 b2 d3 | g2:3',
  },
  jasmine: {
    time: common,
    breath: 2,
    right:
      'e4 e4:.5 g4 a4 c5 c5 a4 | g4:1 g4:.5 a4 g4:2 | e4:1 e4:.5 g4 a4 c5 c5 a4 | g4:1 g4:.5 a4 g4:2 | g4:1 g4 g4 e4:.5 g4 | a4:1 a4 g4:2 | e4:1 d4:.5 e4 g4:1 e4:.5 d4 | c4:1 c4:.5 d4 c4:2 | e4:.5 d4 c4 e4 d4:1.5 e4:.5 | g4:1 a4:.5 c5 g4:2 | d4:1 e4:.5 g4 d4 e4 c4 a3 | g3:2 a3:1 c4 | d4:1.5 e4:.5 c4 d4 c4 a3 | g3:4',
    left: 'c3:2 a2 | g2:4 | c3:2 a2 | g2:4 | c3 | a2:2 g2 | c3 g2 | c3:4 | c3:2 g2 | c3:4 | g2 | c3:2 a2 | g2 c3 | g2:4',
  },
  row_boat: {
    time: [6, 8],
    right:
      'c4/1:1.5 c4 | c4:1 d4:.5 e4:1.5 | e4:1 d4:.5 e4:1 f4:.5 | g4:3 | c5/5:.5 c5 c5 g4/3 g4 g4 | e4/2 e4 e4 c4/1 c4 c4 | g4/5:1 f4:.5 e4:1 d4:.5 | c4:3',
    left: 'c3/5:3 | c3 | c3 | e3/3 | c3 | c3 | g2 | c3',
  },
  christmas_tree: {
    time: [3, 4],
    key: 1,
    upbeat: 1,
    right:
      'd4/1 | g4/2:.75 g4:.25 g4:1 a4 | b4:.75 b4:.25 b4:1.5 b4:.5 | a4 b4 c5:1 f4 | a4 g4 d4 | g4:.75 g4:.25 g4:1 a4 | b4:.75 b4:.25 b4:1.5 b4:.5 | a4 b4 c5:1 f4 | a4 g4 r:.5 d5 | d5 b4 e5:1.5 d5:.5 | d5 c5 c5:1.5 c5:.5 | c5 a4 d5:1.5 c5:.5 | c5 b4 b4:1 d4 | g4:.75 g4:.25 g4:1 a4 | b4:.75 b4:.25 b4:1.5 b4:.5 | a4 b4 c5:1 f4 | a4 g4',
    left: 'r | g3:3 | g3 | d3 | d3:1 g2 r | g3:3 | g3 | d3 | d3:1 g2 r | g3:3 | d3 | d3 | g3 | g3 | g3 | d3 | d3:1 g2',
  },
  hanon: {
    time: [2, 4],
    right:
      'c4/1:.25 e4/2 f4/3 g4/4 a4/5 g4/4 f4/3 e4/2 | d4/1 f4 g4 a4 b4 a4 g4 f4 | e4/1 g4 a4 b4 c5 b4 a4 g4 | f4 a4 b4 c5 d5 c5 b4 a4 | g4 b4 c5 d5 e5 d5 c5 b4 | ' +
      'd5/5 b4/4 a4/3 g4/2 f4/1 g4/2 a4/3 b4/4 | c5/5 a4 g4 f4 e4 f4 g4 a4 | b4/5 g4 f4 e4 d4 e4 f4 g4 | a4 f4 e4 d4 c4 d4 e4 f4 | g4 e4 d4 c4 b3 c4 d4 e4 | c4:2',
    left:
      'c3/5:.25 e3/4 f3/3 g3/2 a3/1 g3/2 f3/3 e3/4 | d3/5 f3 g3 a3 b3 a3 g3 f3 | e3/5 g3 a3 b3 c4 b3 a3 g3 | f3 a3 b3 c4 d4 c4 b3 a3 | g3 b3 c4 d4 e4 d4 c4 b3 | ' +
      'd4/1 b3/2 a3/3 g3/4 f3/5 g3/4 a3/3 b3/2 | c4/1 a3 g3 f3 e3 f3 g3 a3 | b3/1 g3 f3 e3 d3 e3 f3 g3 | a3 f3 e3 d3 c3 d3 e3 f3 | g3 e3 d3 c3 b2 c3 d3 e3 | c3:2',
  },
  ode_left: {
    time: common,
    right: accompany('TDTHTDTSSSDHTDTS', {
      D: 'r:1 d4+g4 r d4+g4',
      T: 'r:1 e4+g4 r e4+g4',
      H: 'r:1 e4+g4 r d4+g4',
      S: 'r:1 d4+g4 r e4+g4',
    }),
    left: 'e3/3 e3 f3 g3 | g3 f3 e3 d3 | c3 c3 d3 e3 | e3:1.5 d3:.5 d3:2 | e3:1 e3 f3 g3 | g3 f3 e3 d3 | c3 c3 d3 e3 | d3:1.5 c3:.5 c3:2 | d3:1 d3 e3 c3 | d3 e3:.5 f3 e3:1 c3 | d3 e3:.5 f3 e3:1 d3 | c3 d3 g2:2 | e3:1 e3 f3 g3 | g3 f3 e3 d3 | c3 c3 d3 e3 | d3:1.5 c3:.5 c3:2',
  },
  prelude: {
    time: common,
    ...rippling(
      'c4 e4 g4 c5 e5 | c4 d4 a4 d5 f5 | b3 d4 g4 d5 f5 | c4 e4 g4 c5 e5 | c4 e4 a4 e5 a5 | c4 d4 f#4 a4 d5 | b3 d4 g4 d5 g5 | b3 c4 e4 g4 c5 | a3 c4 e4 g4 c5 | d3 a3 d4 f#4 c5 | g3 b3 d4 g4 b4 | g3 bb3 e4 g4 c#5 | f3 a3 d4 a4 d5 | f3 ab3 d4 f4 b4 | e3 g3 c4 g4 c5 | e3 f3 a3 c4 f4 | d3 f3 a3 c4 f4 | g2 d3 g3 b3 f4 | c3 e3 g3 c4 e4',
    ),
  },
  andante: {
    time: [6, 8],
    key: 3,
    right:
      'c5/3:.75 d5:.25 c5:.5 e5:1 e5:.5 | b4:.75 c5:.25 b4:.5 d5:1 d5:.5 | a4:1 a4:.5 b4:1 b4:.5 | c5:1 e5:.5 d5 c5 b4 | c5:.75 d5:.25 c5:.5 e5:1 e5:.5 | b4:.75 c5:.25 b4:.5 d5:1 d5:.5 | a4:1 b4:.5 c5:1 d5:.5 | c5:1 b4:.5 a4:1.5 :',
    left: 'a3:.75 b3:.25 a3:.5 c4:1 c4:.5 | g3:.75 a3:.25 g3:.5 b3:1 b3:.5 | f3:1 f3:.5 g3:1 g3:.5 | a3:1.5 e3 | a3:.75 b3:.25 a3:.5 c4:1 c4:.5 | g3:.75 a3:.25 g3:.5 b3:1 b3:.5 | f3:1 g3:.5 a3:1 d3:.5 | e3:1.5 a2',
  },
  macdonald: {
    time: common,
    key: 1,
    right:
      'g4/4 g4 g4 d4/1 | e4 e4 d4:2 | b4:1 b4 a4 a4 | g4:3 d4:1 | g4 g4 g4 d4 | e4 e4 d4:2 | b4:1 b4 a4 a4 | g4:3 d4:.5 d4 | g4:1 g4 g4 d4:.5 d4 | g4:1 g4 g4:2 | g4:.5 g4 g4:1 g4:.5 g4 g4:1 | g4:.5 g4 g4 g4 g4:1 g4 | g4 g4 g4 d4 | e4 e4 d4:2 | b4:1 b4 a4 a4 | g4:4',
    left: 'g2:4 | c3:2 g2 | g2 d3 | g2:4 | g2 | c3:2 g2 | g2 d3 | g2:4 | g2:2 d3 | g2 d3 | g2 d3 | g2 d3 | g2:4 | c3:2 g2 | g2 d3 | g2:4',
  },
  dell: {
    time: [6, 8],
    key: 1,
    upbeat: 0.5,
    right:
      'd4:.5 | g4:1 g4:.5 g4:1 g4:.5 | g4~:1.5 g4:1 a4:.5 | b4:1 b4:.5 b4:1 b4:.5 | b4:3 | d5:1.5 d5:1 e5:.5 | d5:1 b4:.5 g4:1 a4:.5 | b4:1 b4:.5 a4:1 a4:.5 | g4~:1.5 g4:1',
    left: 'r:.5 | g2:1.5 d3 | g2 d3 | g2 d3 | g2 d3 | b2 d3 | g2 d3 | d3 d3 | g2 r:1',
  },
  weasel: {
    time: [6, 8],
    right:
      'c4:1 c4:.5 d4:1 d4:.5 | e4 g4 e4 c4:1 g3:.5 | c4:1 c4:.5 d4:1 d4:.5 | e4:1.5 c4:1 g3:.5 | c4:1 c4:.5 d4:1 d4:.5 | e4 g4 e4 c4:1.5 | a4 d4:1 f4:.5 | e4:1.5 c4',
    left: 'c3:1.5 g2 | c3 c3 | c3 g2 | c3 c3 | c3 g2 | c3 c3 | f3 g3 | c3:3',
  },
  can_can: {
    time: [2, 4],
    right:
      'c4:2 | d4:.5 f4 e4 d4 | g4:1 g4 | g4:.5 a4 e4 f4 | d4:1 d4 | d4:.5 f4 e4 d4 | c4 c5 b4 a4 | g4 f4 e4 d4 | c4:2 | d4:.5 f4 e4 d4 | g4:1 g4 | g4:.5 a4 e4 f4 | d4:1 d4 | d4:.5 f4 e4 d4 | c4 c5 b4 a4 | g4 f4 e4 d4 | c4:1 r',
    left: `${accompany('CGCCGGCGCGCCGGCG', { C: 'c3:1 g3', G: 'b2:1 g3' })} | c3 r`,
  },
  swan_lake: {
    time: common,
    breath: 2,
    right:
      'e5:2 a4:.5 b4 c5 d5 | e5:1.5 c5:.5 e5:1.5 c5:.5 | e5:1.5 a4:.5 c5 a4 f4 c5 | a4:2 r:.5 d5 c5 b4 | e5:2 a4:.5 b4 c5 d5 | e5:1.5 c5:.5 e5:1.5 c5:.5 | e5:1.5 a4:.5 c5 a4 f4 c5 | a4:4',
    left: 'a2 e3 a3 e3 | a2 e3 a3 e3 | a2 e3 f3:2 | a2:1 e3 e3 e3 | a2 e3 a3 e3 | a2 e3 a3 e3 | a2 e3 f3:2 | a2+e3:4',
  },
  turkish_march: {
    time: [2, 4],
    upbeat: 1,
    right:
      'b4:.25 a4 g#4 a4 | c5:.5 r d5:.25 c5 b4 c5 | e5:.5 r f5:.25 e5 d#5 e5 | b5 a5 g#5 a5 b5 a5 g5 a5 | c6:1 a5:.5 c6 | b5 a5 g5 a5 | b5 a5 g5 a5 | b5 a5 g5 f#5 | e5:1 ' +
      'e5:.5 f5 | g5 g5 a5:.25 g5 f5 e5 | d5:1 e5:.5 f5 | g5 g5 a5:.25 g5 f5 e5 | d5:1 c5:.5 d5 | e5 e5 f5:.25 e5 d5 c5 | b4:1 c5:.5 d5 | e5 e5 f5:.25 e5 d5 c5 | b4:1 ' +
      'b4:.25 a4 g#4 a4 | c5:.5 r d5:.25 c5 b4 c5 | e5:.5 r f5:.25 e5 d#5 e5 | b5 a5 g#5 a5 b5 a5 g5 a5 | c6:1 a5:.5 b5 | c6 b5 a5 g#5 | a5 e5 f5 d5 | c5:1 b4 | a4',
    left: `r | ${accompany('AAAAEEBLCGCGALALAAAFDSD', {
      A: 'a2:.5 c3+e3 c3+e3 c3+e3',
      E: 'e3:.5 g3+b3 g3+b3 g3+b3',
      B: 'e3:.5 g3+b3 b2 b3',
      L: 'e3:1 r',
      C: 'c3:.5 e3+g3 e3+g3 e3+g3',
      G: 'g2:1 r',
      F: 'f3:1 d3',
      D: 'e3:1 e3',
      S: 'a2:1 d3',
    })} | a2`,
  },
  nocturne: {
    time: [6, 8],
    upbeat: 0.5,
    breath: 2,
    right:
      'g4:.5 | e5:1.5 d5:.5 e5 d5 | c5~:1.5 c5:1 g4:.5 | e5:1 a4:.5 a5:1 e5:.5 | g5:1.5 f5:1 e5:.5 | d5:1.5 e5:1 b4:.5 | c5:1.5 a4 | g4:.5 b5 a5 g5:.25 f5 e5 f5 a4 b4 | c5~:1.5 c5:1',
    left: 'r:.5 | c3 e3+g3 e3+g3 g2 d3+f3 d3+f3 | c3 e3+g3 e3+g3 c3 e3+g3 e3+g3 | a2 c#3+e3 c3+e3 a2 c3+e3 c3+e3 | d3 f3+a3 f3+a3 d3 f3+a3 f3+a3 | g2 d3+f3 d3+f3 g2 d3+f3 d3+f3 | c3 e3+g3 e3+g3 a2 c3+e3 c3+e3 | g2:1.5 b2 | c3:.5 e3+g3 e3+g3 c3:1',
  },
  canon: {
    time: common,
    right:
      'e5:2 d5 | c5 b4 | a4 g4 | a4 b4 | c5 b4 | a4 g4 | f4 e4 | f4 d4 | c4:1 e4 g4 f4 | e4 c4 e4 d4 | c4 a3 c4 g4 | f4 a4 g4 f4 | e4 c4 d4 b4 | c5 e5 g5 g4 | a4 f4 g4 e4 | c4 c5 c5:1.5 b4:.5 | c5 b4 c5 c4 b3 g4 d4 e4 | c4 c5 b4 a4 b4 e5 g5 a5 | f5 e5 d5 f5 e5 d5 c5 b4 | a4 g4 f4 e4 d4 f4 e4 d4 | c4:4',
    left: `${accompany('CAFGCAFGCAFGCAFGCAFG', { C: 'c3:2 g2', A: 'a2:2 e3', F: 'f3:2 c3', G: 'f3:2 g3' })} | c3:4`,
  },
  sonata_c: {
    time: common,
    right:
      'c5:2 e5:1 g5 | b4:1.5 c5:.25 d5 c5:1 r | a5:2 g5:1 c6 | g5 f5:.5 e5:.25 f5 e5:1 r | ' +
      'a4:.5 b4:.25 c5 d5 e5 f5 g5 a5 g5 f5 e5 d5 c5 b4 a4 | g4:.5 a4:.25 b4 c5 d5 e5 f5 g5 f5 e5 d5 c5 b4 a4 g4 | f4:.5 g4:.25 a4 b4 c5 d5 e5 f5 e5 d5 c5 b4 a4 g4 f4 | e4:.5 f4:.25 g4 a4 b4 c5 d5 e5 d5 c5 b4 a4 g4 f4 e4 | ' +
      'd4:.5 e4:.25 f4 g4 a4 b4 c#5 d5 a4 b4 c5 d5 e5 f5 g5 | a5 b5 c6 b5 a5 g5 f5 e5 f5 g5 a5 g5 f5 e5 d5 c5 | b4:.5 g5 e5 c5 d5 g5 e5 c5 | d5:1 g5 g4 r',
    left: 'c3:.5 g3 e3 g3 c3 g3 e3 g3 | d3 g3 f3 g3 c3 g3 e3 g3 | c3 a3 f3 a3 c3 g3 e3 g3 | b2 g3 d3 g3 c3 g3 e3 g3 | f3:4 | e3 | d3 | c3 | d3 | f3:2 d3 | g3 g3 | g3:1 b2 g2 r',
  },
  surprise: {
    time: [2, 4],
    right:
      'c4:.5 c4 e4 e4 | g4 g4 e4:1 | f4:.5 f4 d4 d4 | b3 b3 g3:1 | c4:.5 c4 e4 e4 | g4 g4 e4:1 | c5:.5 c5 f#4 f4 | g4:1 r | c4:.5 c4 e4 e4 | g4 g4 e4:1 | f4:.5 f4 d4 d4 | b3 b3 g3:1 | c4:.5 c4 e4 e4 | g4 g4 e4:1 | c5:.5 c5 f#4 f4 | g4:1 b3+d4+g4',
    left: 'c3:2 | c3 | g2 | g2 | c3 | c3 | d3 | g2 | c3:1 g2 | c3 g2 | g2 d3 | g2 d3 | c3 g2 | c3 g2 | d3 d3 | g2 g2+d3',
  },
  for_elise: {
    time: [3, 8],
    upbeat: 0.5,
    right:
      'e5/5:.25 d#5/4 | e5 d#5 e5 b4 dn5 c5 | a4:.5 r:.25 c4 e4 a4 | b4:.5 r:.25 e4 g#4 b4 | c5:.5 r:.25 e4 e5 d#5 | e5 d#5 e5 b4 dn5 c5 | a4:.5 r:.25 c4 e4 a4 | b4:.5 r:.25 e4 c5 b4 | a4:.5 r:.25 b4 c5 d5 | ' +
      'e5:.75 g4:.25 f5 e5 | d5:.75 f4:.25 e5 d5 | c5:.75 e4:.25 d5 c5 | b4:.5 r:.25 e4 e5 e4 | e5 d#5 e5 d5 e5 d5 | ' +
      'e5 d#5 e5 b4 dn5 c5 | a4:.5 r:.25 c4 e4 a4 | b4:.5 r:.25 e4 g#4 b4 | c5:.5 r:.25 e4 e5 d#5 | e5 d#5 e5 b4 dn5 c5 | a4:.5 r:.25 c4 e4 a4 | b4:.5 r:.25 e4 c5 b4 | a4:1',
    left: `r:.5 | ${accompany('RAEARAEACGAeRRAEARAE', {
      R: 'r:1.5',
      A: 'a2:.25 e3 a3 r:.75',
      E: 'e2:.25 e3 g#3 r:.75',
      C: 'c3:.25 g3 c4 r:.75',
      G: 'g2:.25 g3 b3 r:.75',
      e: 'e3:.5 r r',
    })} | a2:.25 e3 a3:.5`,
  },
  auld_lang_syne: {
    time: common,
    key: -1,
    upbeat: 1,
    breath: 2,
    right:
      'c4/1 | f4/2:1.5 f4:.5 f4:1 a4 | g4:1.5 f4:.5 g4:1 a4 | f4:1.5 f4:.5 a4:1 c5 | d5:3 d5:1 | c5:1.5 a4:.5 a4:1 f4 | g4:1.5 f4:.5 g4:1 a4 | f4:1.5 d4:.5 d4:1 c4 | f4:3 d5:1 | c5:1.5 a4:.5 a4:1 f4 | g4:1.5 f4:.5 g4:1 d5 | c5:1.5 a4:.5 a4:1 c5 | d5:3 d5:1 | c5:1.5 a4:.5 a4:1 f4 | g4:1.5 f4:.5 g4:1 a4 | f4:1.5 d4:.5 d4:1 c4 | f4:3',
    left: 'r | f3:2 a3 | c3 e3 | f3 a3 | b3 f3 | f3 a3 | c3 e3 | b2 c3 | f3 a3 | f3 a3 | c3 e3 | f3 a3 | b3 f3 | f3 a3 | c3 e3 | b2 c3 | f3:3',
  },
}
