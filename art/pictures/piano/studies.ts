import type { Song } from '../../pieces/music/song'
import { accompany } from './tunes'

// Small pieces of our own, in the manner of those that a small hand can't reach yet. Their names say so.

const common = [4, 4] as const

/** A figure that climbs a step with each bar, and comes back down upside down. Both hands play it, an octave apart. */
const climb = (figure: readonly number[], steps: number): Pick<Song, 'right' | 'left'> => {
  const play = (octave: number) => {
    const tone = (step: number) => `${'cdefgab'[(step + 7) % 7]}${octave + Math.floor(step / 7)}`
    const finger = (step: number) => `/${octave === 4 ? step + 1 : 5 - step}`
    const up = Array.from({ length: steps }, (_, from) => figure.map((step) => tone(from + step) + (from ? '' : finger(step))))
    const down = Array.from({ length: steps }, (_, from) => figure.map((step) => tone(steps + 3 - from - step)))
    const bars = [...up, ...down].map((tones) => tones.join(' ')).join(' | ')
    return `${bars.replace(' ', ':.5 ')} | c${octave}:4`
  }
  return { right: play(4), left: play(3) }
}

const alberti = {
  C: 'c3:.5 g3 e3 g3 c3 g3 e3 g3',
  G: 'b2:.5 g3 f3 g3 b2 g3 f3 g3',
  A: 'a2:.5 e3 c3 e3 a2 e3 c3 e3',
  H: 'd3:.5 g3 b2 g3 d3 g3 b2 g3',
  M: 'c3:.5 g3 e3 g3 b2 g3 f3 g3',
  Z: 'c3:1 g3 c3 r',
}
const sonatina =
  'e5:1 c5:.5 g4 e5:1 c5 | d5:.5 e5 f5 d5 b4:1 g4 | c5:.5 d5 e5 c5 a4:1 c5 | b4:.5 c5 d5 b4 g4:2 | e5:1 c5:.5 g4 e5:1 c5 | f5:.5 e5 d5 c5 b4:1 d5 | c5:.5 e5 g5 e5 d5 f5 d5 b4 | c5:1 e5 c5 r'

const rondo =
  'g4:.5 b4 d5 g5 d5 b4 | c5 e5 c5 a4:1.5 | f4:.5 a4 c5 d5 c5 a4 | b4 d5 b4 g4:1.5 | g4:.5 b4 d5 g5 d5 b4 | c5 e5 g5 e5:1.5 | d5:.5 b4 g4 a4 c5 f4 | g4:3'

export const studies: Record<string, Song> = {
  five_fingers: {
    time: common,
    breath: 4,
    right:
      'c4/1 d4/2 e4/3 f4/4 | g4/5:2 e4 | f4:1 e4 d4 e4 | d4:4 | c4:1 d4 e4 f4 | g4:2 e4 | f4:1 d4 e4 d4 | c4:4 | e4/3:1 g4 e4 g4 | f4:2 d4 | d4:1 f4 d4 f4 | e4:2 c4 | c4:1 d4 e4 f4 | g4:2 e4 | f4:1 d4 e4 d4 | c4:4',
    left: 'c3/5:4 | e3/3 | g3/1 | g3 | c3 | e3 | g3 | c3 | c3:2 e3 | d3/4:4 | g3 | c3 | c3 | e3 | g3 | c3',
  },
  talking_hands: {
    time: [3, 4],
    right:
      'r:3 | r | e4/3:1 g4 e4 | d4:3 | r | r | f4/4:1 e4 d4 | c4:3 | g4/5:1 f4 e4 | f4:2 d4:1 | r:3 | r | g4/5:1 f4 e4 | f4:2 d4:1 | e4 f4 d4 | c4:3',
    left: 'c3/5 e3 g3 | f3:2 d3:1 | c3:3 | g3 | c3:1 e3 g3 | f3:2 d3:1 | g3:3 | c3 | r | r | e3/3:1 d3 c3 | d3:2 g3:1 | r:3 | r | g3 | c3',
  },
  little_waltz: {
    time: [3, 4],
    breath: 2,
    right:
      'g4/5:2 e4:1 | g4:2 e4:1 | f4 d4 f4 | e4:3 | g4:2 e4:1 | g4:2 e4:1 | f4 f4 d4 | c4:3 | d4/2:2 g4:1 | f4:2 d4:1 | e4:2 c4:1 | g4:3 | g4:2 e4:1 | f4:2 d4:1 | e4 f4 d4 | c4:3',
    left: `${accompany('CCGCCCGCGGCCCGG', { C: 'c3:1 e3+g3 e3+g3', G: 'b2:1 f3+g3 f3+g3' })} | c3:1 e3+g3 c3`,
  },
  two_ahead: { time: common, ...climb([0, 2, 1, 3, 2, 4, 3, 2], 4) },
  little_frog: { time: common, ...climb([0, 4, 1, 4, 2, 4, 3, 4], 4) },
  brook: {
    time: common,
    right:
      'c5/3:.5 b4 c5 d5 e5 d5 c5 g4/1 | a4 g4 a4 b4 c5 g4 e4 g4 | f4 e4 f4 g4 a4 g4 f4 d4 | e4 d4 e4 f4 g4:2 | c5:.5 b4 c5 d5 e5 d5 c5 g4 | a4 g4 a4 b4 c5 g4 e4 g4 | f4 a4 g4 f4 e4 g4 f4 d4 | c4:2 r | ' +
      'd5:.5 c5 b4 c5 d5 b4 g4 b4 | c5 b4 c5 d5 e5 c5 g4 c5 | f5 e5 d5 c5 b4 a4 g4 f4 | e4 f4 g4 a4 g4:2 | c5:.5 b4 c5 d5 e5 d5 c5 g4 | a4 g4 a4 b4 c5 g4 e4 g4 | f4 a4 g4 f4 e4 g4 f4 d4 | c4:2 r',
    left: 'c3+g3:4 | c3+a3:2 c3+g3 | b2+g3:4 | c3+g3 | c3+g3 | c3+a3:2 c3+g3 | f3 g3 | c3 r | b2+g3:4 | c3+g3 | b2+g3 | c3+g3 | c3+g3 | c3+a3:2 c3+g3 | f3 g3 | c3 r',
  },
  hopscotch: {
    time: [2, 4],
    key: 1,
    right:
      'g4:.5 b4 d5 b4 | c5 a4 f4 a4 | b4 g4 b4 d5 | a4:1 d4 | g4:.5 b4 d5 b4 | c5 a4 f4 a4 | c5 a4 b4 f4 | g4:2 | d5:.5 c5 b4 a4 | b4 g4 d4 g4 | e4 g4 c5 g4 | b4:1 a4 | g4:.5 b4 d5 b4 | c5 a4 f4 a4 | c5 a4 b4 f4 | g4:2',
    left: `${accompany('GDGDGDDGDGCHGDD', { G: 'g2:1 d3', D: 'a2:1 d3', C: 'c3:1 e3', H: 'd3:1 d3' })} | g2:2`,
  },
  birthday_minuet: {
    time: [3, 4],
    key: -1,
    right:
      'c5/5 a4/3 f4/1 | f5:2 c5:1 | d5 b4 g4 | c5:3 | b4:1 g4 e4 | a4:2 f4:1 | g4:.5 a4 g4:1 e4 | f4:3 : | : c5:1 c5 c5 | d5:2 b4:1 | b4 b4 b4 | c5:2 a4:1 | c5 a4 f4 | d5:2 b4:1 | a4:.5 b4 a4:1 g4 | f4:3 :',
    left: 'f3:3 | a3 | b3 | a3 | g3 | f3 | c3 | f3:1 c3 f2 | a3:3 | b3 | e3 | f3 | a3 | b3 | c3 | f3:1 c3 f2',
  },
  wooden_soldiers: {
    time: [2, 4],
    key: 1,
    right:
      'd5:.75 b4:.25 d5:.5 b4 | c5:.75 a4:.25 c5:.5 a4 | b4 g4 a4 b4 | a4:1 d4 | d5:.75 b4:.25 d5:.5 b4 | c5:.75 a4:.25 c5:.5 a4 | b4 g4 a4 f4 | g4:1 r | ' +
      'e4:.75 f4:.25 g4:.5 e4 | b4:1 b4 | a4:.75 g4:.25 f4:.5 a4 | g4:1 e4 | e4:.75 f4:.25 g4:.5 e4 | a4:1 c5 | d5:.5 c5 b4 a4 | d5:1 d4 | ' +
      'd5:.75 b4:.25 d5:.5 b4 | c5:.75 a4:.25 c5:.5 a4 | b4 g4 a4 b4 | a4:1 d4 | d5:.75 b4:.25 d5:.5 b4 | c5:.75 a4:.25 c5:.5 a4 | b4 g4 a4 f4 | g4:1 g4',
    left: `${accompany('GDGDGDHGEEBEEADDGDGDGDH', { G: 'g2:1 d3', D: 'a2:1 d3', H: 'd3:1 d3', E: 'e3:1 b2', B: 'b2:1 d#3', A: 'a2:1 e3' })} | g2 g2`,
  },
  sonatina: {
    time: common,
    right: `${sonatina} | a4:.5 b4 c5 a4 e5:1 c5 | g#4:.5 a4 b4 g4 e5:1 b4 | a4:.5 b4 c5 d5 e5:1 c5 | b4:2 e4 | d5:.5 e5 f5 d5 a5:1 f5 | c5:.5 d5 e5 c5 g5:1 e5 | d5:.5 c5 b4 a4 g4 a4 b4 d5 | g5:1 f5 e5 d5 | ${sonatina}`,
    left: accompany('CGAHCGMZaeaedcggCGAHCGMZ', {
      ...alberti,
      a: 'a2+e3:4',
      e: 'g#2+e3:4',
      d: 'd3+f3:4',
      c: 'c3+e3:4',
      g: 'b2+g3:4',
    }),
  },
  polka: {
    time: [2, 4],
    key: 1,
    right:
      'd5:.5 b4:.25 c5 d5:.5 b4 | e5 c5:.25 d5 e5:.5 c5 | d5:.25 c5 b4 a4 f4:.5 a4 | b4 g4 d5:1 | d5:.5 b4:.25 c5 d5:.5 b4 | e5 c5:.25 d5 e5:.5 c5 | d5:.25 c5 b4 a4 c5:.5 f4 | g4 b4 g4:1 : | ' +
      ': a4:.5 f4 a4 d5 | b4 g4 b4 d5 | c5:.25 b4 a4 b4 c5:.5 a4 | b4 d5 b4:1 | e5:.5 c5 e5 c5 | d5 b4 d5 b4 | a4:.25 b4 c5 a4 f4:.5 d4 | g4 d5 g4:1 :',
    left: `${accompany('GCDGGCDEDGDGCGD', { G: 'g2:.5 b2+d3 g2 b2+d3', C: 'g2:.5 c3+e3 g2 c3+e3', D: 'a2:.5 c3+d3 a2 c3+d3', E: 'g2:.5 d3 g2:1' })} | g2:.5 d3 g2:1`,
  },
  four_swans: {
    time: [2, 4],
    right:
      'r:2 | r | c5:.5 b4:.25 c5 e5:.5 c5 | b4 g#4 e4:1 | a4:.5 a4:.25 b4 c5:.5 a4 | d5 d5:.25 e5 f5:.5 d5 | c5 b4:.25 c5 e5:.5 c5 | b4 g#4 e4:1 | a4:.5 e4 a4 b4 | a4:1 r | ' +
      'e5:.5 g4:.25 g4 e5:.5 g4 | d5 g4:.25 g4 d5:.5 g4 | c5:.25 d5 e5 f5 g5:.5 e5 | d5 c5 b4:1 | c5:.5 b4:.25 c5 e5:.5 c5 | b4 g#4 e4:1 | a4:.5 e4 a4 b4 | a4:1 r',
    left: accompany('AAAEADAEFACGCEAEFA', {
      A: 'a2:.5 e3 a2 e3',
      E: 'g#2:.5 e3 g2 e3',
      D: 'a2:.5 f3 a2 f3',
      F: 'a2:.5 e3 a2 g#3',
      C: 'c3:.5 g3 c3 g3',
      G: 'b2:.5 g3 b2 g3',
    }),
  },
  parade: {
    time: [2, 4],
    key: 2,
    right:
      'd5:.5 d5:.25 d5 d5:.5 f5 | e5:.25 d5 c5 d5 a4:1 | b4:.5 b4:.25 b4 b4:.5 d5 | c5:.25 b4 a4 b4 a4:1 | d5:.5 d5:.25 d5 d5:.5 f5 | g5 f5 e5 d5 | c5 e5 a4 c5 | d5:1 d5 | ' +
      'a4:.75 b4:.25 c5:.5 a4 | d5:.75 e5:.25 f5:.5 d5 | e5 c5 e5 a5 | a5 g5 f5 e5 | d5 d5:.25 d5 d5:.5 f5 | g5 f5 e5 d5 | c5 e5 a4 c5 | d5:1 d5',
    left: `${accompany('DAGADGADADAADGA', { D: 'd3:1 a2', A: 'a2:1 e3', G: 'g2:1 d3' })} | d3 d3`,
  },
  barcarolle: {
    time: [6, 8],
    key: -2,
    breath: 2,
    right:
      'd4:1 g4:.5 b4:1 a4:.5 | g4:1.5 d4 | e4:1 g4:.5 c5:1 b4:.5 | a4:3 | b4:1 c5:.5 d5:1 b4:.5 | c5:1 b4:.5 g4:1.5 | a4:1 g4:.5 f#4:1 a4:.5 | g4:3 | ' +
      'f5:1.5 d5:1 b4:.5 | c5:1 d5:.5 c5:1.5 | d5 b4:1 f4:.5 | a4:3 | b4:1 c5:.5 d5:1 b4:.5 | c5:1 b4:.5 g4:1.5 | a4:1 g4:.5 f#4:1 a4:.5 | g4:3',
    left: accompany('GGCDGCDGBFBDGCDG', {
      G: 'g2:.5 d3 g3 b3 g3 d3',
      C: 'c3:.5 e3 g3 c4 g3 e3',
      D: 'd3:.5 f#3 a3 c4 a3 f3',
      B: 'b2:.5 d3 f3 b3 f3 d3',
      F: 'a2:.5 c3 f3 a3 f3 c3',
    }),
  },
  mazurka: {
    time: [3, 4],
    key: -1,
    right:
      'c5:.75 d5:.25 c5:1 a4 | b4:.75 c5:.25 b4:1 g4 | a4:.75 b4:.25 c5:1 f5 | e5 c5:2 | c5:.75 d5:.25 c5:1 a4 | b4:.75 c5:.25 b4:1 g4 | b4:.75 a4:.25 g4:1 e4 | f4:3 | ' +
      'd5:.75 e5:.25 f5:1 a4 | c#5:.75 d5:.25 e5:1 a4 | d5:.75 e5:.25 f5:1 d5 | a4 a4:2 | c5:.75 d5:.25 c5:1 a4 | b4:.75 c5:.25 b4:1 g4 | b4:.75 a4:.25 g4:1 e4 | f4:3',
    left: `${accompany('FCFCFCCFDADAFCC', { F: 'a2:1 c3+f3 c3+f3', C: 'g2:1 c3+e3 c3+e3', D: 'a2:1 d3+f3 d3+f3', A: 'a2:1 c#3+e3 c3+e3' })} | f3 c3 f2`,
  },
  falling_leaf: {
    time: [3, 4],
    key: -1,
    breath: 4,
    right:
      'a4:2 d5:1 | c#5:2 a4:1 | d5 d5 f5 | e5:3 | g5:2 d5:1 | f5:2 a4:1 | e5 d5 c#5 | d5:3 | f5:2 c5:1 | e5:2 c5:1 | d5:2 b4:1 | c5:3 | b4:1 a4 g4 | a4:2 d5:1 | e5 c#5 a4 | d5:3',
    left: `${accompany('DADAGDADFCGFGDA', { D: 'd3:1 f3+a3 f3+a3', A: 'a2:1 e3+g3 e3+g3', G: 'g2:1 d3+g3 d3+g3', F: 'a2:1 c3+f3 c3+f3', C: 'g2:1 c3+e3 c3+e3' })} | d3 a3 d3`,
  },
  hungarian_dance: {
    time: [2, 4],
    key: -2,
    right:
      'g4:1.5 a4:.5 | b4:1.5 g4:.5 | c5 c5 d5:.25 c5 b4 c5 | d5:2 | e5:1.5 d5:.5 | d5:1.5 b4:.5 | a4 a4 b4:.25 a4 g4 f#4 | g4:2 | ' +
      'f5:.5 f5 d5 b4 | c5:.25 d5 c5 b4 a4:.5 f4 | b4 b4 g4 b4 | a4:.25 b4 a4 g4 f#4:.5 d4 | e5:1.5 d5:.5 | d5:1.5 b4:.5 | a4 a4 b4:.25 a4 g4 f#4 | g4:1 g4',
    left: `${accompany('GGCGCGDGBFGDCGD', { G: 'g2:.5 d3+g3 g2 d3+g3', C: 'c3:.5 e3+g3 c3 e3+g3', D: 'd3:.5 f#3+a3 d3 f3+a3', B: 'b2:.5 d3+f3 b2 d3+f3', F: 'a2:.5 c3+f3 a2 c3+f3' })} | g2:1 g2`,
  },
  three_voices: {
    time: common,
    right:
      'c5:.5 d5 e5 c5 d5 e5 f5 d5 | g4 a4 b4 g4 a4 b4 c5 a4 | e4+c5:2 f4+b4 | e4+c5:1 e4+c5 d4+b4:2 | a4:.5 b4 c5 a4 b4 c5 d5 b4 | c5+e5:2 b4+d5 | f4:.5 g4 a4 f4 g4 a4 b4 g4 | c5 b4 a4 g4 f4 e4 d4 b4 | e4+c5:4',
    left: 'r:4 | r | c3:.5 d3 e3 c3 d3 e3 f3 d3 | e3:1 c3 g3 g2 | a2:2 e3 | a2:.5 b2 c3 a2 b2 c3 d3 b2 | d3:2 g3 | c3:1 f3 d3 g3 | c3:4',
  },
  sonata_e_flat: {
    time: common,
    key: -3,
    right:
      'e5:1 e5:.75 f5:.25 g5:1 e5 | d5:.5 e5 f5 d5 b4:2 | c5:1 c5:.75 d5:.25 e5:1 c5 | b4:.5 c5 d5 b4 f4:2 | e5:1 e5:.75 f5:.25 g5:1 e5 | a5:1.5 g5:.5 f5:1 e5 | d5:.5 f5 e5 d5 c5 b4 c5 d5 | e5:1 g5 e5 r | ' +
      'f5 d5 b4 d5 | e5 g5 e5:2 | c5:.5 d5 e5 c5 f5:1 d5 | b4:4 | e5:1 e5:.75 f5:.25 g5:1 e5 | a5:1.5 g5:.5 f5:1 e5 | d5:.5 f5 e5 d5 c5 b4 c5 d5 | e5:1 g5 e5 r',
    left: accompany('EBABEABZBEFbEABZ', {
      E: 'e3:1 g3+b3 g3+b3 g3+b3',
      B: 'd3:1 f3+b3 f3+b3 f3+b3',
      A: 'c3:1 e3+a3 e3+a3 e3+a3',
      F: 'c3:1 e3+a3 d3 f3+b3',
      b: 'b2:1 d3 f3 b2',
      Z: 'e3:1 b2 e3 r',
    }),
  },
  tea_pickers: {
    time: [2, 4],
    key: 1,
    right:
      'd5:.5 b4 d5 e5 | d5:1 b4 | a4:.5 b4 d5 b4 | a4:2 | g4:.5 a4 b4 d5 | b4 a4 g4 e4 | d4 e4 g4 a4 | g4:2 | e5:.5 e5 d5 b4 | d5:1 d5 | b4:.5 b4 a4 g4 | a4:1 e4 | d5:.5 b4 d5 e5 | b4 a4 g4 e4 | d4 e4 g4 a4 | g4:2',
    left: accompany('GGDDGEDGEGGDGEDG', { G: 'g2:1 d3', D: 'd3:1 a3', E: 'e3:1 b3' }),
  },
  over_the_hills: {
    time: common,
    breath: 2,
    right:
      'd5:1.5 c5:.5 g4:2 | c5:.5 d5 g5:1 d5:2 | d5:.5 c5 a4 c5 d5:1 c5:.5 a4 | g4:4 | c5:1.5 d5:.5 g4:1 a4:.5 c5 | d5 c5 a4 g4 d4:2 | g4:.5 a4 c5 d5 c5:1 a4:.5 f4 | g4:4',
    left: 'g2+d3:4 | c3+g3 | d3+a3 | g2+d3 | c3+g3 | d3+a3 | c3+g3:2 d3+a3 | g2+d3:4',
  },
  little_bridge: {
    time: common,
    breath: 2,
    right:
      'e5:1 d5:.5 e5 c5:1 a4 | g4:.5 a4 c5 d5 e5:2 | g5:1 e5:.5 d5 c5:1 d5:.5 e5 | d5:4 | e5:.5 g5 e5 d5 c5:1 a4:.5 c5 | d5 e5 c5 a4 g4:2 | a4:.5 c5 g4 a4 c5:1 d5:.5 e5 | c5:4',
    left: accompany('ACCGCGAC', { A: 'a2:1 e3 g3 e3', C: 'c3:1 g3 a3 g3', G: 'g2:1 d3 g3 d3' }),
  },
  grassland: {
    time: common,
    breath: 2,
    right: 'a4:2 c5:1 d5 | e5:3 g5:1 | e5:1.5 d5:.5 c5:1 d5 | a4:4 | c5:2 d5:1 e5 | g5:2 e5 | d5:1.5 c5:.5 a4:1 g4 | a4:4',
    left: accompany('AACACCGA', { A: 'a2:1 e3 a3 e3', C: 'c3:1 g3 a3 g3', G: 'd3:1 a3 e3 g3' }),
  },
  riddle: {
    time: [2, 4],
    right:
      'g4:.5 g4 e4 g4 | a4 g4 e4:1 | r:2 | r | a4:.5 a4 g4 a4 | c5 a4 g4:1 | r:2 | r | c5:.5 a4 g4 e4 | d4 e4 g4:1 | a4:.5 g4 e4 d4 | c4:2',
    left: 'r:2 | r | c3:.5 c3 e3 g3 | e3 d3 c3:1 | r:2 | r | g3:.5 e3 g3 a3 | g3 e3 d3:1 | c3 g3 | g2 d3 | c3 g3 | c3:2',
  },
  flower_drum: {
    time: [2, 4],
    key: 1,
    right:
      'd5:.5 d5 b4 d5 | e5 d5 b4:1 | a4:.5 b4 d5 b4 | a4 g4 e4:1 | g4:.5 g4 a4 b4 | d5 b4 a4:1 | b4:.5 a4 g4 e4 | g4:1 g4 | ' +
      'g4:.5 r g4 r | g4:.25 g4 g4:.5 g4:1 | d5:.5 r d5 r | d5:.25 d5 d5:.5 d5:1 | d5:.5 d5 b4 d5 | e5 d5 b4:1 | b4:.5 a4 g4 e4 | g4:1 g4',
    left: accompany('GHDEGDEGGHGHGHEG', {
      G: 'g2+d3:1 g2+d3',
      H: 'g2+d3:.5 g2+d3 g2+d3:1',
      D: 'd3+a3:1 d3+a3',
      E: 'e3+b3:1 e3+b3',
    }),
  },
  sugar_drops: {
    time: [2, 4],
    key: 1,
    right:
      'b5:.5 g5:.25 a5 b5:.5 e5 | c6 a5:.25 b5 c6:.5 e5 | b5:.25 a5 g5 f5 d#5:.5 f5 | g5 e5 b4:1 | b5:.5 g5:.25 a5 b5:.5 e5 | c6 a5:.25 b5 c6:.5 e5 | b5:.25 a5 g5 f5 d#5:.5 b4 | e5:1 r | ' +
      'd5:.5 d5:.25 d5 g5:.5 b5 | a5 a5:.25 a5 f5:.5 d5 | c5 c5:.25 c5 e5:.5 a5 | g5 f5 d#5:1 | b5:.5 g5:.25 a5 b5:.5 e5 | c6 a5:.25 b5 c6:.5 e5 | b5:.25 a5 g5 f5 d#5:.5 b4 | e5:1 r',
    left: accompany('EABEEABZGDABEABZ', {
      E: 'e3:.5 r b3 r',
      A: 'a2:.5 r e3 r',
      B: 'b2:.5 r f3 r',
      G: 'g2:.5 r d3 r',
      D: 'd3:.5 r a3 r',
      Z: 'e3:1 r',
    }),
  },
  sleigh_ride: {
    time: common,
    key: 1,
    right:
      'd5 b4 e5:1.5 d5:.5 | b4:1 g4 a4:2 | b4:1 g4 c5:1.5 b4:.5 | a4:1 f4 d4:2 | d5:1 b4 e5:1.5 d5:.5 | g5:1 e5 d5:2 | c5:1 a4 b4:.5 a4 g4 f4 | g4:4 | ' +
      'g5:.5 d5 g5 d5 e5:1 d5 | g5:.5 d5 g5 d5 b4:2 | e5:.5 c5 e5 c5 d5:1 b4 | a4 b4 a4:2 | d5:1 b4 e5:1.5 d5:.5 | g5:1 e5 d5:2 | c5:1 a4 b4:.5 a4 g4 f4 | g4:4',
    left: accompany('YXYDYCDZGGCDYCDZ', {
      Y: 'g2:1 d3 c3 e3',
      X: 'g2:1 b2 d3 a2',
      D: 'd3:1 a2 d3 a2',
      C: 'c3:1 e3 g2 d3',
      G: 'g2:1 d3 g3 d3',
      Z: 'g2:1 d3 g2:2',
    }),
  },
  rondo: {
    time: [6, 8],
    key: 1,
    right: `${rondo} | e5:.5 b4 g4 e4 g4 b4 | a4 c5 e5 c5:1.5 | f4:.5 a4 b4 d#5:1.5 | e5:.5 b4 g4 e4:1.5 | d5:.5 a4 f4 d4 f4 a4 | g4 b4 d5 b4:1.5 | c5:.5 b4 a4 f4 a4 c5 | d5:3 | ${rondo}`,
    left: accompany('GADGGCHZEABFDGDYGADGGCHZ', {
      G: 'g2:1.5 d3',
      A: 'a2:1.5 e3',
      B: 'b2:1.5 f3',
      C: 'c3:1.5 e3',
      D: 'd3:1.5 a2',
      E: 'e3:1.5 b2',
      F: 'e3:3',
      H: 'd3:1.5 d3',
      Y: 'd3:3',
      Z: 'g2:3',
    }),
  },
  sheep_come_home: {
    time: [2, 4],
    right:
      'c5:.5 c5 d5 f5 | g5:1 d5 | f5:.5 d5 c5 a4 | g4:2 | c5:.5 d5 g5 f5 | d5 c5 a4:1 | g4:.5 a4 c5 d5 | c5:2 | g5:.5 g5 f5 d5 | f5:1 c5 | d5:.5 f5 d5 c5 | a4:1 g4 | c5:.5 c5 d5 f5 | g5:1 d5 | c5:.5 a4 g4 a4 | c5:2',
    left: `${accompany('CGFGCDGCGFDGCGF', { C: 'c3:1 g3', G: 'g2:1 d3', F: 'f3:1 c3', D: 'd3:1 a3' })} | c3:2`,
  },
  lotus_song: {
    time: [2, 4],
    key: 1,
    breath: 4,
    right:
      'b4:.5 d5 e5 d5 | b4:1 a4 | g4:.5 a4 b4 d5 | a4:2 | e5:.5 d5 e5 g5 | e5 d5 b4:1 | a4:.5 b4 a4 g4 | e4:2 | g4:.5 a4 b4 a4 | d5:1 b4 | a4:.5 g4 e4 g4 | a4:2 | b4:.5 d5 e5 d5 | b4 a4 g4:1 | e4:.5 g4 a4 b4 | g4:2',
    left: `${accompany('GGGDEEDEGGEDGGD', { G: 'g2:1 d3', D: 'd3:1 a3', E: 'e3:1 b2' })} | g2:2`,
  },
  little_horse: {
    time: [2, 4],
    right:
      'a4:.5 a4:.25 c5 e5:.5 e5 | g5 e5 d5:1 | e5:.5 d5:.25 e5 c5:.5 a4 | g4 c5 a4:1 | a4:.5 a4:.25 c5 e5:.5 e5 | a5 g5 e5:1 | d5:.5 e5:.25 d5 c5:.5 g4 | a4:1 a4 | ' +
      'e5:.5 e5:.25 g5 a5:.5 g5 | e5 d5 e5:1 | d5:.5 d5:.25 e5 g5:.5 e5 | d5 c5 d5:1 | a4:.5 a4:.25 c5 e5:.5 e5 | a5 g5 e5:1 | d5:.5 e5:.25 d5 c5:.5 g4 | a4:1 a4',
    left: accompany('AGAAAAGZAAGGAAGZ', {
      A: 'a2:.5 e3:.25 e3 a2:.5 e3',
      G: 'g2:.5 d3:.25 d3 g2:.5 d3',
      Z: 'a2:1 a2',
    }),
  },
  fire_dance: {
    time: [6, 8],
    right:
      'g4:1 a4:.5 c5:1 a4:.5 | g4:1 e4:.5 g4:1.5 | a4:1 g4:.5 e4:1 d4:.5 | e4:3 | g4:1 a4:.5 c5:1 d5:.5 | e5:1 d5:.5 c5:1.5 | a4:1 c5:.5 g4:1 e4:.5 | d4:1 e4:.5 c4:1.5 | ' +
      'e5:1 e5:.5 d5:1 c5:.5 | d5:1 c5:.5 a4:1.5 | c5:1 c5:.5 a4:1 g4:.5 | a4:1 g4:.5 e4:1.5 | g4:1 a4:.5 c5:1 d5:.5 | e5:1 d5:.5 c5:1.5 | a4:1 c5:.5 g4:1 e4:.5 | d4:1 e4:.5 c4:1.5',
    left: accompany('CCACCCAGCAAACCAG', { C: 'c3:1.5 g3', A: 'a2:1.5 e3', G: 'g2:1.5 c3' }),
  },
  lion_dance: {
    time: [2, 4],
    right:
      'g4:.25 a4 g4 a4 c5:.5 c5 | a4 g4 e4:1 | g4:.25 a4 g4 a4 c5:.5 d5 | e5 d5 c5:1 | e5:.5 e5:.25 d5 c5:.5 d5 | a4 c5 g4:1 | a4:.25 c5 a4 g4 e4:.5 d4 | e4 d4 c4:1 | ' +
      'c4+g4:.5 r c4+g4 r | c4+g4:.25 c4+g4 c4+g4:.5 c4+g4:1 | d4+a4:.5 r d4+a4 r | d4+a4:.25 d4+a4 d4+a4:.5 d4+a4:1 | e5:.5 e5:.25 d5 c5:.5 d5 | a4 c5 g4:1 | a4:.25 c5 a4 g4 e4:.5 d4 | e4 d4 c4:1',
    left: accompany('CACCCCACHHDDCCAC', {
      C: 'c3+g3:1 c3+g3',
      A: 'a2+e3:1 a2+e3',
      H: 'c3+g3:.5 c3+g3 c3+g3:1',
      D: 'd3+a3:.5 d3+a3 d3+a3:1',
    }),
  },
}
