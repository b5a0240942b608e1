export { EnglishWritingLines } from './EnglishWritingLines'
export { HighlightWord, HighlightWordInSentence } from './HighlightWord'
export { RunningHighlightSentence, SentenceWithWritingLines } from './SentenceWithWritingLines'
export type { WordTime } from './timing'
