import type { PhonemeModel } from './phonemeModel'
import { BLANK } from './phonemes'

/** In samples: what a window has in common with the one before. */
const OVERLAP = 1360
/** Whoever follows a reader does better with a sound too many than with one too few. */
const BLANK_HANDICAP = 2

/**
 * Follows a reader window by window, each of them 6480 samples long, and tells the number of the phoneme for every 20 ms. A
 * window that does not begin as the last one ended begins a new reading.
 */
export const followReader = (model: PhonemeModel) => {
  let hear = model.listen()
  let end: Int16Array | undefined
  return (window: Int16Array) => {
    const goesOn = end?.every((sample, index) => sample === window[index])
    if (!goesOn) hear = model.listen()
    end = window.slice(-OVERLAP)
    return hear(goesOn ? window.subarray(OVERLAP) : window).map((frame) => {
      const weighed = frame.map((likelihood, phoneme) => likelihood - (phoneme === BLANK ? BLANK_HANDICAP : 0))
      return weighed.indexOf(Math.max(...weighed))
    })
  }
}
