import { delay } from 'es-toolkit'
import type { PhonemeModel } from './phonemeModel'
import { BLANK } from './phonemes'

/** In samples: what a window has in common with the one before. */
const OVERLAP = 1360
/** Whoever follows a reader does better with a sound too many than with one too few. */
const BLANK_HANDICAP = 2

/** In samples. A tablet needs a third of the time that a window lasts, so it hears it in pieces and lets touches pass between them. */
const PIECE = 1280

/**
 * Follows a reader window by window, each of them 6480 samples long, and tells the number of the phoneme for every 20 ms. A
 * window that does not begin as the last one ended begins a new reading.
 */
export const followReader = (model: PhonemeModel) => {
  let hear = model.listen()
  let end: Int16Array | undefined
  const follow = async (window: Int16Array) => {
    const goesOn = end?.every((sample, index) => sample === window[index])
    if (!goesOn) hear = model.listen()
    end = window.slice(-OVERLAP)
    const heard: number[] = []
    for (let at = goesOn ? OVERLAP : 0; at < window.length; at += PIECE) {
      await delay(0)
      for (const frame of hear(window.subarray(at, at + PIECE))) {
        const weighed = frame.map((likelihood, phoneme) => likelihood - (phoneme === BLANK ? BLANK_HANDICAP : 0))
        heard.push(weighed.indexOf(Math.max(...weighed)))
      }
    }
    return heard
  }

  let last: Promise<unknown> = Promise.resolve()
  /** Windows may come before the last one is done; each is heard after those before it. */
  return (window: Int16Array) => {
    const answer = last.then(() => follow(window))
    last = answer
    return answer
  }
}
