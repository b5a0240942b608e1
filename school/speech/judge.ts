import { readFileSync } from 'node:fs'
import { join } from 'node:path'
import { groupBy, mapValues, mean, round } from 'es-toolkit'
import { RECOGNITION_SEPARATE } from '../../src/core/constants/tests'
import type { RecognitionResult } from '../../src/core/models/recognitionModel'
import { createPhonemeModel } from '../../src/core/speech/phonemeModel'
import { spell } from '../../src/core/speech/phonemes'
import { scoreReading } from '../../src/core/speech/scoreReading'
import { pronounce } from './pronunciations'
import { readRecording } from './recordings'

const weights = readFileSync(join(__dirname, '../../src/static/speech/phonemes.bin'))
export const model = createPhonemeModel(new Uint8Array(weights).buffer)

/** The words that can be read aloud, parted as the app parts a sentence to colour it, and how they are said. */
const readSentence = async (sentence: string) => {
  const words = sentence.toLowerCase().split(RECOGNITION_SEPARATE)
  const said = await Promise.all(words.map(async (word) => ({ word, pronunciations: await pronounce(word) })))
  return said.filter(({ pronunciations }) => pronunciations.length)
}

const average = (ratios: number[]) => round(mean(ratios), 2)

/** Hears how a sentence was read. Nothing, when there is no word to be read or no sound to be heard. */
export const judge = async (file: Buffer, text: string): Promise<RecognitionResult | undefined> => {
  const [recording, sentence] = await Promise.all([readRecording(file), readSentence(text)])
  if (!recording || !sentence.length) return undefined
  const heard = model.hear(recording)
  const pronunciations = sentence.map((word) => word.pronunciations)
  const ratios = scoreReading(heard, pronunciations)
  const readings = sentence.map(({ word }, index) => ({ word, ratio: ratios[index]! }))
  const sameWords = groupBy(readings, ({ word }) => word)
  const ratio = average(ratios)
  return {
    word_ratio: mapValues(sameWords, (same) => average(same.map((reading) => reading.ratio))),
    ratio,
    score: ratio,
    predict: spell(heard).join(' '),
    server_version: 'phonemes-1.0.0',
  }
}
