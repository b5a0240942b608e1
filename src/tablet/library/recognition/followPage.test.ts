import { PHONEMES } from '@/core/speech/phonemes'
import { followPage, getDistance } from './followPage'

const toNumbers = (sounds: string) => sounds.split(' ').map((sound) => Math.max(0, PHONEMES.indexOf(sound)))

/** What a reader is told, window by window: the words that were read, and the one that is waited for. */
const read = (words: string[], ...windows: string[]) => {
  const recognized: number[] = []
  let awaited = 0
  const hear = followPage(
    words.map((word) => word.split(' ').filter(Boolean)),
    { onRecognized: (word) => recognized.push(word), onRecognizing: (word) => (awaited = word) },
  )
  for (const window of windows) hear(toNumbers(window))
  return { recognized, awaited }
}

const [the, cat, sleeps, now] = ['DH AH', 'K AE T', 'S L IY P S', 'N AW']

test.each([
  ['each word after the other', [the, cat, sleeps, now], ['DH _ AH', 'K AE T', 'S L IY P S', 'N AW'], [0, 1, 2, 3], 4],
  ['no word in silence', [cat, now], ['_ _ _', '_'], [], 0],
  ['a word that was left out as soon as it is read', [cat, sleeps, now], ['S L IY P S', 'K AE T'], [1, 0], 2],
  ['a sound that runs on into the next window once', ['S IY IY D EH', now], ['S IY', 'IY'], [], 0],
  ['a word of five sounds two places ahead only when all are right', ['HH AE P IY N AH S', the, sleeps], ['M L IY P S'], [], 0],
  ['no word that has no sounds', ['', cat], ['K AE T'], [1], 2],
])('a reader is followed: %s', (_, words, windows, recognized, awaited) =>
  expect(read(words, ...windows)).toEqual({ recognized, awaited }),
)

test('T passes for D, and not the other way round', () => {
  expect([getDistance(['T'], ['D']), getDistance(['D'], ['T']), getDistance([], ['D', 'T'])]).toEqual([0, 1, 2])
})
