import { readFileSync } from 'node:fs'
import { join } from 'node:path'
import { followReader } from './followReader'
import { createPhonemeModel } from './phonemeModel'
import { PHONEMES, spell } from './phonemes'
import { scoreReading } from './scoreReading'

const read = (path: string) => new Uint8Array(readFileSync(join(__dirname, path))).buffer

describe('the model', () => {
  const model = createPhonemeModel(read('../../static/speech/phonemes.bin'))
  const cats = new Int16Array(read('samples/cats.wav').slice(44))
  const iLikeCats = 'AY L AY K K AE T S'

  test('hears the sounds of a recording', () => {
    expect(spell(model.hear(cats)).join(' ')).toBe(iLikeCats)
  })

  test('follows a reader window by window, and begins anew with a new reading', async () => {
    const follow = followReader(model)
    const windows = Array.from({ length: 5 }, (_, index) => cats.slice(5120 * index, 5120 * index + 6480))
    const followAll = async () => (await Promise.all(windows.map(follow))).flat()
    const first = await followAll()
    const phonemes = first.filter((phoneme, index) => phoneme && phoneme !== first[index - 1]).map((phoneme) => PHONEMES[phoneme])
    expect(phonemes.join(' ')).toBe(iLikeCats)
    expect(await followAll()).toEqual(first)
  })
})

describe('a reading of "The cat likes milk"', () => {
  const sentence = ['DH AH,DH IY', 'K AE T', 'L AY K S', 'M IH L K'].map((word) => word.split(',').map((way) => way.split(' ')))
  /** Each sound for a frame, and two frames of quiet. */
  const say = (phonemes: string) =>
    phonemes.split(' ').flatMap((phoneme) =>
      [phoneme, ' ', ' '].map((sound) => {
        const frame = new Float32Array(PHONEMES.length).fill(-20)
        frame[PHONEMES.indexOf(sound)] = 0
        return frame
      }),
    )

  test.each([
    ['as it should be', 'DH AH K AE T L AY K S M IH L K', [0, 0, 0, 0]],
    ['said in another way', 'DH IY K AE T L AY K S M IH L K', [0, 0, 0, 0]],
    ['begun twice', 'DH AH K AE T DH AH K AE T L AY K S M IH L K', [0, 0, 0, 0]],
    ['a word replaced', 'DH AH D AO G L AY K S M IH L K', [0, 1, 0, 0]],
    ['a word left out', 'DH AH K AE T M IH L K', [0, 0, 1, 0]],
    ['only begun', 'DH AH K AE T', [0, 0, 1, 1]],
    ['another sentence', 'W EY R IH Z M AY N UW R EH D B AO L', [1, 1, 1, 1]],
    ['hardly a sound', 'AH', [1, 1, 1, 1]],
  ])('%s', (_, phonemes, wrong) => {
    const ratios = scoreReading(say(phonemes), sentence)
    expect(ratios.map((ratio) => (ratio < 0.3 ? 0 : ratio > 0.6 ? 1 : ratio))).toEqual(wrong)
  })

  test('noise that could be any sound, but most of all none', () => {
    const noise = Array.from({ length: 100 }, () => Float32Array.from(PHONEMES, (_, phoneme) => (phoneme ? -1 : 0)))
    expect(scoreReading(noise, sentence)).toEqual([1, 1, 1, 1])
  })
})
