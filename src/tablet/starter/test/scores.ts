import type { StarterQuestionResult } from './types'

const getPoints = ({ correct, starCount = 0 }: StarterQuestionResult) => (correct ? 3 : starCount)

/** A part's score by what its questions told: 0, 34, 67 or 100. Where nothing is asked, having been there is enough. */
export const getScore = (results: StarterQuestionResult[]) => {
  if (!results.length) return 100
  const points = results.reduce((sum, result) => sum + getPoints(result), 0) / results.length
  return Math.ceil((100 / 3) * Math.round(points))
}

export const getStars = (score: number) => (score > 67 ? 3 : score > 34 ? 2 : score ? 1 : 0)

/** A small hand taps twice: on the same picture, and within so many milliseconds, that is one mistake. */
const doubleTapTime = 500

/** Takes a star away for the first wrong answer to a thing, and one more for all that follow. The worst thing counts. */
export const createStarCounter = (full = 3) => {
  const left = new Map<number | undefined, number>()
  let last = { touched: -1, at: 0 }
  return {
    /** `expected` was asked for, and `touched` taken for it. */
    minusStar: (expected: number | undefined, touched: number) => {
      if (touched === last.touched && Date.now() - last.at < doubleTapTime) return
      last = { touched, at: Date.now() }
      left.set(expected, Math.max(1, (left.get(expected) ?? full) - 1))
    },
    getStarCount: () => Math.min(full, ...left.values()),
  }
}
