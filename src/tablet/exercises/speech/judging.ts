import { RECOGNITION_CORRECT_SCORE, RECOGNITION_FIVE_STAR_SCORE, RECOGNITION_FOUR_STAR_SCORE } from '@/core/constants/tests'
import type { Judgement } from '@/core/models/recognitionModel'
import { convertToPercent } from '../scores'

/** One word as it was read. */
export type WordResult = {
  word: string
  score: number
  /** -1 needs practice, 0 is good, 1 is excellent. */
  type: -1 | 0 | 1
}

/** What the school keeps of a reading. */
export type RecognitionAnswer = {
  score: number
  correct: boolean
  results: WordResult[]
  recognizeType: 12
}

export const getStars = (score: number) => {
  if (score >= RECOGNITION_FIVE_STAR_SCORE) return 5
  if (score >= RECOGNITION_FOUR_STAR_SCORE) return 4
  return score < 10 ? 0 : Math.ceil(score / 20)
}

const getType = (score: number): WordResult['type'] => {
  if (score < RECOGNITION_FOUR_STAR_SCORE) return -1
  return score >= RECOGNITION_FIVE_STAR_SCORE ? 1 : 0
}

/** How much is forgiven at the first attempt, the second, and so on: nobody shall get stuck at a sentence. */
const allowances = [0, 0.4, 0.6, 1]

/** `attempt`: how often the learner has spoken by now; 0 when nothing could be heard. */
export const judgeReading = (
  { avgRatio, word_ratio }: Pick<NonNullable<Judgement['result']>, 'avgRatio' | 'word_ratio'>,
  attempt: number,
): RecognitionAnswer => {
  const allowance = attempt ? allowances[Math.min(attempt, allowances.length) - 1]! : 0
  const toScore = (ratio: number) => convertToPercent(Math.max(0, ratio - allowance))
  const score = toScore(avgRatio)
  const results = Object.entries(word_ratio).map(([word, ratio]) => ({
    word,
    score: toScore(ratio),
    type: getType(toScore(ratio)),
  }))
  return { score, correct: score >= RECOGNITION_CORRECT_SCORE, results, recognizeType: 12 }
}

/** A silence ends a reading, once it has taken about as long as the prompt. All in milliseconds. */
export const isReadingOver = (silence: number, elapsed: number, promptSeconds: number, isDialogue = false) => {
  const [longSilence, extraTime] = isDialogue ? [2000, 3000] : [1000, 500]
  return silence >= longSilence && elapsed >= 1000 * promptSeconds + extraTime
}

export type SentencePiece = { text: string; result?: WordResult }

/** The words and marks of a sentence, with the spaces between them; each word with what was heard of it. */
export const splitSentence = (sentence: string, results: WordResult[] = []): SentencePiece[] => {
  let position = 0
  return (sentence.trimEnd().match(/\s+|[,.;?!"“”]|[^\s,.;?!"“”]+/g) ?? []).map((text) => {
    if (/^[\s,.;?!"“”]/.test(text)) return { text }
    const word = text.toLowerCase()
    // A word that stands twice has one result, so the places do not agree.
    const result = results.find((entry) => entry.word.toLowerCase() === word) ?? results[position]
    position += 1
    return { text, result }
  })
}
