import { PHONEMES } from '@/core/speech/phonemes'

// Finds the words of a page in what the learner says, sound by sound. Words may be left out and read later.

/** These are told apart badly: what is heard on the left may have been meant on the right, but not the other way round. */
const similar: Record<string, string | undefined> = { T: 'D', P: 'B', K: 'G' }
const isSame = (heard: string, expected: string) => heard === expected || similar[heard] === expected

/** In how many sounds two words differ. */
export const getDistance = (heard: string[], expected: string[]) => {
  let row = expected.map((_, index) => index + 1)
  row.unshift(0)
  for (const [index, sound] of heard.entries()) {
    const next = [index + 1]
    for (const [place, other] of expected.entries()) {
      next.push(Math.min(next[place]! + 1, row[place + 1]! + 1, row[place]! + (isSame(sound, other) ? 0 : 1)))
    }
    row = next
  }
  return row.at(-1)!
}

/** How well the awaited word has to be heard, and, better, the two after it. */
const ACCURACY = [0.5, 0.66, 0.8]
/** For a word that was left out: short ones and longer ones. */
const getFixAccuracy = (length: number) => (length > 4 ? 0.6 : 0.5)

type Report = {
  /** The word that is waited for now; behind the last one the page is read. */
  onRecognizing(word: number): void
  onRecognized(word: number): void
}

/** Follows a reader through the words of a page, each given by its sounds. */
export const followPage = (words: string[][], { onRecognizing, onRecognized }: Report) => {
  const heard: string[] = []
  /** The sounds before it belong to words that were found. */
  let answered = 0
  let awaited = 0
  let lastWindow: number[] = []
  const leftOut = new Set<number>()

  const passes = (part: string[], expected: string[], accuracy: number) =>
    expected.length > 0 && getDistance(part, expected) / expected.length <= 1 - accuracy

  /** Looks for the awaited word and the two after it. Answers with the word and where the next one may begin. */
  const find = () => {
    const first = words[0]?.[0]
    // The very first sound is often lost.
    if (first && heard[0] !== first) heard.unshift(first)
    const rest = heard.slice(answered)
    const lengths: number[] = []
    for (const [ahead, accuracy] of ACCURACY.entries()) {
      const word = awaited + ahead
      const expected = words[word]
      if (!expected) continue
      const { length } = expected
      if (length > 1 && passes(heard.slice(-length), expected, accuracy)) return { word, next: heard.length - 1 }
      if (rest.length < length - 1) break
      lengths.push(length)
      for (const start of rest.keys()) {
        const part = rest.slice(start, start + length)
        if (passes(part, expected, accuracy)) return { word, next: answered + start + length - getDistance(part, expected) }
      }
    }
    // Nobody will come back to what was said so long ago.
    if (lengths.length && rest.length >= Math.max(...lengths)) answered += Math.min(...lengths)
    return undefined
  }

  const findLeftOut = () => {
    const rest = heard.slice(answered)
    for (const word of leftOut) {
      const expected = words[word]!
      const isHeard = rest.some((_, start) =>
        passes(rest.slice(start, start + expected.length), expected, getFixAccuracy(expected.length)),
      )
      if (!isHeard) continue
      leftOut.delete(word)
      onRecognized(word)
    }
  }

  /** Takes the sounds of a window, by their numbers. Windows overlap, so that a sound may go on from the last one. */
  return (window: number[]) => {
    if (awaited >= words.length) return
    const merged = window.filter((sound, index) => sound !== window[index - 1])
    if (!merged.some((sound) => sound > 0)) return
    lastWindow = lastWindow.at(-1) === merged[0] ? merged.slice(1) : merged
    heard.push(...lastWindow.filter((sound) => sound > 0).map((sound) => PHONEMES[sound]!))
    if (!heard.length) return

    const found = find()
    if (found) {
      for (let word = awaited; word < found.word; word += 1) leftOut.add(word)
      awaited = found.word + 1
      answered = found.next
      onRecognized(found.word)
      onRecognizing(awaited)
    }
    findLeftOut()
  }
}
