import { readAloud } from '@/core/sound/readAloud'
import { formatTimeBase, type WordTiming } from '../words'
import { pageWordModel } from './pageWords'

/** A sentence's recording, and how many words stand before it on the page. */
export type SentenceSound = { url: string; timeBase?: WordTiming[]; wordsBefore: number }

/** Lights up the words that are still to be heard. */
const light = (words: number[]) => {
  if (words.length !== pageWordModel.get().reading.length) pageWordModel.initReadingIndex(words)
}

type Reading = {
  /** Of these words of the page alone, and those of other sentences keep their light. */
  span?: number[]
  waiting?: number[]
  /** `isRead`: to its end. */
  onEnd(isRead: boolean): void
}

/** Reads a sentence aloud, word by word lit. Answers with what stops it. */
export const readSentence = ({ url, timeBase, wordsBefore }: SentenceSound, { span, waiting = [], onEnd }: Reading) => {
  const words = formatTimeBase(timeBase)
    .map(({ begin, end }, index) => ({ index: index + wordsBefore, begin: Number(begin), end: Number(end) }))
    .filter(({ index }) => !span || span.includes(index))
  // Nobody knows where single words of it are to be found.
  if (span && !words.length) {
    const skipping = setTimeout(() => onEnd(true))
    return () => clearTimeout(skipping)
  }
  light([...words.map(({ index }) => index), ...waiting])
  return readAloud(url, {
    ...(span && { from: words[0]!.begin, until: words.at(-1)!.end }),
    onTime: (time) => light([...words.filter(({ end }) => end > time).map(({ index }) => index), ...waiting]),
    onEnd: (isRead) => {
      light(waiting)
      onEnd(isRead)
    },
  })
}
