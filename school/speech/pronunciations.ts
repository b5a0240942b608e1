import { dictionary } from 'cmu-pronouncing-dictionary'
import { once } from 'es-toolkit'

/** The phonetic alphabet's signs, and what the dictionary writes for them. Of several that fit, the first counts. */
const sounds = new Map(
  [
    'aɪ AY|aʊ AW|eɪ EY|oʊ OW|ɔɪ OY|ɚɹ ER|ɜɹ ER|tʃ CH|dʒ JH|n̩ AH N',
    'æ AE|a AE|ʌ AH|ə AH|ɐ AH|ɑ AA|ɒ AA|ɔ AO|o AO|ɛ EH|e EH|ɜ ER|ɚ ER|ɪ IH|ᵻ IH|i IY|ʊ UH|u UW',
    'b B|d D|ð DH|f F|ɡ G|h HH|j Y|k K|x K|l L|m M|n N|ŋ NG|p P|ɹ R|r R|s S|ʃ SH|t T|ɾ T|ʔ T|θ TH|v V|w W|z Z|ʒ ZH',
  ]
    .flatMap((line) => line.split('|'))
    .map((entry) => {
      const [sign, ...phonemes] = entry.split(' ')
      return [sign!, phonemes.join(' ')]
    }),
)
const anySign = new RegExp([...sounds.keys()].join('|'), 'gu')

const loadSpeaker = once(async () => {
  const { phonemize } = await import('phonemizer')
  // The package listens for failures of whatever runs here, and would print all of itself with each.
  for (const event of ['uncaughtException', 'unhandledRejection']) {
    const [listener] = process.listeners(event as 'uncaughtException').slice(-1)
    if (listener) process.off(event, listener)
  }
  return phonemize
})

/** For names, numbers and whatever else the dictionary lacks. */
const spell = async (word: string) => {
  const phonemize = await loadSpeaker()
  const signs = (await phonemize(word, 'en-us')).join('').replace(/[ˈˌː]/g, '')
  return (signs.match(anySign) ?? []).map((sign) => sounds.get(sign)).join(' ')
}

/** Picture books ask for words without their apostrophes. */
const contractions = new Map(
  Object.keys(dictionary).flatMap((word) => (/^[a-z]+'[a-z]+$/.test(word) ? [[word.replace("'", ''), word]] : [])),
)

const lookUp = (word: string) =>
  [word, `${word}(2)`, `${word}(3)`, `${word}(4)`].flatMap((key) => dictionary[key]?.replace(/\d/g, '') ?? [])

/** The phonemes of a word, once for each way to say it, the usual one first. Empty for what is no English word. */
export const pronounce = async (text: string): Promise<string[][]> => {
  const word = text
    .toLowerCase()
    .replaceAll('’', "'")
    .replace(/^[^\p{L}\d]+|[^\p{L}\d]+$/gu, '')
  if (!/[a-z\d]/.test(word)) return []
  const known = lookUp(word)
  if (!known.length) known.push(...lookUp(contractions.get(word) ?? ''))
  if (!known.length) known.push(await spell(word))
  return [...new Set(known)].filter(Boolean).map((phonemes) => phonemes.split(' '))
}
