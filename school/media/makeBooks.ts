// Records the sentences and the single words of the picture books, and notes when each word is heard:
// `npx tsx school/media/makeBooks.ts`. Needs ffmpeg and festival. What has been recorded stays; delete a file to record it anew.
import { existsSync } from 'node:fs'
import { join } from 'node:path'
import { timeEnglish } from '../../art/sounds/speech'
import { getWordCollection, sentenceToWords } from '../../src/tablet/library/words'
import { toSoundPath } from '../demo/english/topics'
import { allBooks, toSpokenText } from '../demo/library'
import knownTimes from '../demo/library/times.json'
import { record, writeTimes } from './say'

const sentences = Object.values(allBooks).flatMap(({ pages }) => pages.flatMap((page) => page.sentences))

const isRecorded = (text: string) => existsSync(join(__dirname, toSoundPath(text)))
const times = sentences.map(({ englishSentence }) => {
  const text = toSpokenText(englishSentence)
  if (text in knownTimes && isRecorded(text)) return [text, knownTimes[text as keyof typeof knownTimes]]
  const seconds = record(text)
  const spoken = timeEnglish(text)
  const words = getWordCollection(englishSentence).flat()
  if (words.length !== spoken.length) throw new Error(`${text}: ${words.length} words, ${spoken.length} spoken`)
  const toTime = (share = 1) => Number((share * seconds).toFixed(2))
  return [text, spoken.map(({ begin }, index) => [toTime(begin), toTime(spoken[index + 1]?.begin)])]
})
writeTimes('library/times.json', Object.fromEntries(times))

for (const { summary } of Object.values(allBooks)) {
  const text = toSpokenText(summary)
  if (!isRecorded(text)) record(text)
}
/** Looked up without their apostrophes, and spoken with them. */
const words = new Map<string, string>(
  sentences
    .flatMap(({ englishSentence }) => getWordCollection(englishSentence).flat())
    .flatMap((token) => sentenceToWords(token).map((word) => [word, token.toLowerCase().replace(/^[^a-z]+|[^a-z]+$/g, '')])),
)
for (const [word, spoken] of words) if (!isRecorded(word)) record(spoken, word)
console.log(`${times.length} sentences, ${words.size} words`)
