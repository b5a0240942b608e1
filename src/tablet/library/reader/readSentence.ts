import { readAloud } from '@/core/sound/readAloud'
import { formatTimeBase, type WordTiming } from '../words'

/** A sentence's recording, and how many words stand before it on the page. */
export type SentenceSound = { url: string; timeBase?: WordTiming[]; wordsBefore: number }

type Reading = {
  /** Of these words of the page alone. */
  span?: number[]
  /** The words that are still to be heard, each time that they become fewer. */
  onWords(words: number[]): void
  /** `isRead`: to its end. */
  onEnd(isRead: boolean): void
}

/** Reads a sentence aloud, and follows it word by word. Answers with what stops it. */
export const readSentence = ({ url, timeBase, wordsBefore }: SentenceSound, { span, onWords, onEnd }: Reading) => {
  const words = formatTimeBase(timeBase)
    .map(({ begin, end }, index) => ({ index: index + wordsBefore, begin: Number(begin), end: Number(end) }))
    .filter(({ index }) => !span || span.includes(index))
  // Nobody knows where single words of it are to be found.
  if (span && !words.length) {
    const skipping = setTimeout(() => onEnd(true))
    return () => clearTimeout(skipping)
  }
  let amount = -1
  const follow = (time: number) => {
    const left = words.filter(({ end }) => end > time)
    if (left.length === amount) return
    amount = left.length
    onWords(left.map(({ index }) => index))
  }
  follow(0)
  return readAloud(url, {
    ...(span && { from: words[0]!.begin, until: words.at(-1)!.end }),
    onTime: follow,
    onEnd: (isRead) => {
      follow(Number.POSITIVE_INFINITY)
      onEnd(isRead)
    },
  })
}
