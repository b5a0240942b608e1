import { clamp, sum } from 'es-toolkit'
import { align, type Pronunciations, STRAY_SOUND } from './alignment'
import type { Heard } from './phonemes'

/** So far off, for each of its sounds, a word is half right. Well-read words stay below 2, wrong ones lie above 4. */
const HALF_RIGHT = 3.1
const SOFTNESS = 0.55

/** What was heard beside a word can make it this much worse: the end of "window" would else be a passable "door". */
const MOST_BLAME = 10

/** What was heard between two words is blamed on the one that went wrong, or on both alike. */
const blameStrays = (distances: number[], strays: number[]) => {
  const faults = [1, ...distances.map((distance) => distance + 1), 1]
  const blames = strays.map((stray, gap) => Math.min(MOST_BLAME, stray) / (faults[gap]! + faults[gap + 1]!))
  return distances.map((distance, word) => distance + faults[word + 1]! * (blames[word]! + blames[word + 1]!))
}

/** How wrong each word of a sentence was read: from 0, as it should be, to 1, not heard at all. */
export const scoreReading = (heard: Heard, sentence: Pronunciations[]) => {
  // Not even time to leave out every word.
  if (heard.length < sentence.length) return sentence.map(() => 1)
  const { distances, strays, spoken } = align(heard, sentence)
  const lengths = sentence.map(([usual]) => usual!.length)
  const ratios = blameStrays(distances, strays).map((distance, word) => {
    // One sound more than it has: where words meet, each may lose a little to the other.
    const perSound = distance / (lengths[word]! + 1)
    // Noise can lie near every sound, and nobody has spoken.
    return spoken[word] ? 1 / (1 + Math.exp((HALF_RIGHT - perSound) / SOFTNESS)) : 1
  })

  // In any other sentence a word or two seem to fit. Where less than a fifth of all that was said does, none was read.
  const fitting = sum(ratios.map((ratio, word) => (1 - ratio) * lengths[word]!))
  const said = sum(lengths) + sum(strays) / STRAY_SOUND
  const trust = clamp((fitting / said - 0.2) * 10, 0, 1)
  return ratios.map((ratio) => 1 - trust * (1 - ratio))
}
