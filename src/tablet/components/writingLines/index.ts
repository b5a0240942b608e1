export { EnglishWritingLines } from './EnglishWritingLines'
export { HighlightWord, HighlightWordInSentence } from './HighlightWord'
export { writeOnLines } from './handwriting'
export { RunningHighlightSentence, SentenceWithWritingLines } from './SentenceWithWritingLines'
