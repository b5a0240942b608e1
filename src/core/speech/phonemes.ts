/** The sounds of English that the model tells apart, each at its number. The first stands for none of them. */
export const PHONEMES = [
  ' ',
  ...'AA AE AH AO AW AY B CH D DH EH ER EY F G HH IH IY JH K L M N NG OW OY P R S SH T TH UH UW V W Y Z ZH'.split(' '),
]
export const BLANK = 0

/** For each frame, how much speaks for each phoneme: logarithms, of which only the differences count. */
export type Heard = Float32Array[]

/** What was heard, one phoneme after the other. */
export const spell = (heard: Heard) => {
  const best = heard.map((frame) => frame.indexOf(Math.max(...frame)))
  return best.filter((phoneme, index) => phoneme !== BLANK && phoneme !== best[index - 1]).map((phoneme) => PHONEMES[phoneme]!)
}
