import { SYMBOL_REX } from '../courses/keywords'

// How a page's sentences fall into words. The page, the ear that follows a reader and the finger that sweeps over the words
// all count with these, so that their numbers agree.

const strip = (text: string) => text.replace(SYMBOL_REX, '')

/** The words as they are heard: "Tom's well-known cat!" gives "toms", "well", "known", "cat". */
export const sentenceToWords = (text = '') =>
  strip(text)
    .split(/[-\s]+/)
    .filter(Boolean)
    .map((word) => word.toLowerCase())

/** "well-known" gives "well" and "-known", which stands close to it. */
const splitAtHyphens = (piece: string) =>
  piece
    .split('-')
    .map((part, index) => (index ? `-${part}` : part))
    .filter((part, index) => index > 0 || part)

/** Whether a token goes on with the word before it. */
export const isSplitWord = (token = '') => token.includes('-')

/** What stands on the page, line by line. An empty token is a gap that a dash leaves, and no word. */
export const getWordCollection = (text = ''): string[][] =>
  text
    ? text.split('\n').map((line) => {
        const tokens: string[] = []
        for (const piece of line.replace(/^\s/, '').split(/\s/)) {
          if (piece.includes('--')) tokens.push(...piece.split('--'))
          else if (piece.includes('-')) tokens.push(...splitAtHyphens(piece))
          else if (strip(piece)) tokens.push(piece)
          // Punctuation by itself belongs to the word before it.
          else if (tokens.length) tokens.push(tokens.pop()! + piece)
        }
        return tokens
      })
    : []

/** Whether a token is heard: a lone dash or quotation mark is not. */
export const isWord = (token: string) => sentenceToWords(token).length > 0

/** The number of a token in its sentence. */
export const getWordIndex = (lines: string[][], line: number, position: number) =>
  [...lines.slice(0, line).flat(), ...lines[line]!.slice(0, position)].filter(isWord).length

/** How many words stand on the page before a sentence. */
export const getWordCountBeforeIndex = (sentence: number, sentences: string[] = []) =>
  sentences.slice(0, sentence).flatMap(sentenceToWords).length

/** When a word is spoken, in seconds from the start of its sentence. Several words may share an entry, with a time for each. */
export type WordTiming = { name?: string; begin?: string; end?: string }

/** One entry for each word; none when the sentence has not been timed. */
export const formatTimeBase = (timings: WordTiming[] = []): WordTiming[] => {
  const words: WordTiming[] = []
  for (const timing of timings) {
    const { name: text = '', begin, end } = timing
    if (!begin || !end) {
      const last = words.at(-1)
      words.push(last ? { ...last } : timing)
      continue
    }
    const names = text.split(/\s+/).filter(Boolean)
    if (names.length < 2) words.push(timing)
    else words.push(...names.map((name, index) => ({ name, begin: begin.split(',')[index], end: end.split(',')[index] })))
  }
  const last = words.at(-1)
  return last?.begin === '0' && last.end === '0' ? [] : words
}
