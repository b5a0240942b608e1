/** The sounds of English that the model tells apart, each at its number. The blank stands for none of them. */
export const PHONEMES = [
  ' ',
  ...'AA AE AH AO AW AY B CH D DH EH ER EY F G HH IH IY JH K L M N NG OW OY P R S SH T TH UH UW V W Y Z ZH'.split(' '),
]
export const BLANK = 0
