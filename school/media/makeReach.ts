import { join } from 'node:path'
import { writeSound } from '../../art/sounds/files'
import { mallet, shaker } from '../../art/sounds/instruments'
import { inRoom, mix, type Placed, rate, type Samples, trim } from '../../art/sounds/samples'
import { play } from '../../art/sounds/score'
import { sayEnglish } from '../../art/sounds/speech'
import { dictionary, reachLessons, reachMaterials, sceneDialogs } from '../demo/reach/content'
import { chantPath, reachReadings, toReadingPath } from '../demo/reach/readings'
import { record, writeTimes } from './say'

const times: Record<string, [begin: number, end: number][]> = {}
const toSeconds = (sound: Samples) => sound.length / rate
const round = (seconds: number) => Number(seconds.toFixed(2))
const write = (path: string, placed: Placed[]) => writeSound(join(__dirname, path), trim(inRoom(mix(placed), 0.08)), -18, '48k')

for (const { vocabulary, dialogs, materials } of Object.values(reachLessons)) {
  for (const { name } of vocabulary) record(name)
  for (const { text } of materials.phonics.cards ?? []) record(text.replaceAll('*', ''))
  for (const { sentence } of dialogs.flatMap(({ sentences }) => sentences)) record(sentence)
}
for (const [name] of dictionary) record(name)
for (const { sentence } of Object.values(sceneDialogs)
  .flat()
  .flatMap(({ sentences }) => sentences))
  record(sentence)
for (const sentence of reachMaterials.book.pages.flatMap(({ sentences }) => sentences)) record(sentence)

/** A breath after a sentence, and a longer one after a paragraph. */
for (const [name, paragraphs] of Object.entries(reachReadings)) {
  let at = 0.2
  const placed: Placed[] = []
  times[name] = paragraphs.flatMap((sentences) => {
    at += 0.35
    return sentences.map((sentence): [number, number] => {
      const sound = sayEnglish(sentence)
      placed.push({ at, sound, loud: 1 })
      const begin = at
      at += toSeconds(sound) + 0.35
      return [round(begin - 0.05), round(at - 0.2)]
    })
  })
  write(toReadingPath(name as keyof typeof reachReadings), placed)
}

/** Spoken to a beat: a bar for each line, and one to come in. */
const lines = reachMaterials.chant.lines.map((line) => sayEnglish(line))
const bar = Math.max(...lines.map(toSeconds)) + 0.4
const beat = { step: bar / 8, loud: 0.5 }
const bars = Array.from({ length: lines.length + 2 }, (_, index) => index * bar)
write(chantPath, [
  ...bars.flatMap((from) => [
    ...play(mallet, 'C3:2 G3:2 C3:2 G3 G3', { ...beat, from }),
    ...play(mallet, '. E4+G4 . E4+G4 . E4+G4 . E4+G4', { ...beat, from, loud: 0.16 }),
    ...play(shaker, 'C4 C4 C4 C4 C4 C4 C4 C4', { ...beat, from }),
  ]),
  ...lines.map((sound, index) => ({ at: (index + 1) * bar, sound, loud: 1 })),
])
times.chant = lines.map((_, index) => [round((index + 1) * bar), round((index + 2) * bar - 0.1)])

writeTimes('reach/times.json', times)
