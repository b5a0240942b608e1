import { clamp, sum } from 'es-toolkit'
import { align, type Pronunciations, STRAY_SOUND } from './alignment'
import type { Heard } from './phonemes'

/** As much as this a word may suffer from what was said beside it, so that "caterpillar" is no good "cat". */
const MOST_BLAME = 10

/** What was heard between two words belongs to the one that went wrong. To both, when both are right. */
const blameWords = (distances: number[], strays: number[]) =>
  distances.map((distance, word) => {
    const getBlame = (gap: number, other = Number.NEGATIVE_INFINITY) => ...
  })
