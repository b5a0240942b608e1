// Finds the words of a sentence that a lesson teaches, also where they are bent.

/** What a comparison of words leaves out. */
export const SYMBOL_REX = /[`~!@#$%^&*()_+=<>?:"{}|,./;'\\[\]·！￥…（）—《》？：“”【】、；‘，。]/g
const plain = (word: string) => word.replace(SYMBOL_REX, '')
const fold = (word: string) => plain(word).toLowerCase()

export const splitWords = (text = '') => text.split(/[-\s]+/).filter(Boolean)

const irregular: Record<string, string[] | undefined> = { buy: ['bought'], begin: ['began', 'begun'] }

/** The words, and the forms in which they come along. */
export const getSimilarWords = (words: string[]) => [
  ...words,
  ...words.flatMap((word) => [
    ...['s', 'es', 'd', 'ed', 'ing'].map((ending) => word + ending),
    ...(/(f|fe|y)$/i.test(word) ? [word.replace(/(f|fe|y)$/, 'ies')] : []),
    ...(/e$/i.test(word) ? [word.replace(/e$/, 'ing')] : []),
    ...(/ap$/i.test(word) ? [`${word}ped`] : []),
    ...(irregular[word] ?? []),
  ]),
]

/** Whether a word of a sentence belongs to the keyword, whose words and their `similar` forms are known. */
export const isKeyword = (index: number, word: string, similar: string[], keyword: string[] = [], sentence: string[]) => {
  const folded = fold(word)
  const isClose = (form: string) => folded.length > 3 && form.length - folded.length < 3 && form.includes(folded)
  const matches = similar.map((form) => form.toLowerCase()).some((form) => form === folded || isClose(form))
  if (!matches || keyword.length < 2) return matches
  const place = keyword.indexOf(plain(word))
  if (place < 0) return true
  // Of several words, each counts only where all of them stand.
  const start = index - place
  const span = start < 0 ? [] : sentence.slice(start, start + keyword.length)
  return span.map(fold).join(' ') === keyword.map(fold).join(' ')
}

/** The words of a sentence, with those of its keyword marked. */
export const markKeywords = (name: string, sentence?: string) => {
  const keyword = splitWords(name)
  const similar = getSimilarWords(keyword)
  return splitWords(sentence).map((word, index, words) => ({
    word,
    isMarked: isKeyword(index, word, similar, keyword, words),
  }))
}
