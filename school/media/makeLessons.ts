// Records the words and sentences of the English lessons, and draws the banners over their recorded classes:
// `npx tsx school/media/makeLessons.ts`. Needs ffmpeg and festival.
import { mkdirSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'
import { Resvg } from '@resvg/resvg-js'
import { color } from '../../art/palette'
import { upperBody } from '../../art/pieces/figures/portrait'
import { type Tutor, tutors } from '../../art/pieces/figures/tutors'
import { heapedCloud } from '../../art/pieces/landscape/sky'
import { hill } from '../../art/pieces/nature'
import { sparkle, talk } from '../../art/pieces/things'
import { at, box, type Drawing, down, scatter } from '../../art/shapes'
import { timeEnglish } from '../../art/sounds/speech'
import { picture, toSvg } from '../../art/svg'
import { tuki } from '../../art/tuki'
import { waving } from '../../art/tuki/poses'
import { advancedWords } from '../demo/adultEnglish/advancedWords'
import { praise, recordings } from '../demo/english/readings'
import { sentences } from '../demo/english/topics'
import { words } from '../demo/english/words'
import { record, writeTimes } from './say'

for (const word of Object.keys(words)) record(word)
for (const text of [praise, ...Object.values(recordings).map(({ text }) => text)]) record(text)
/** Over these the voice stumbles when they are written as they should be. */
const soundsLike: Record<string, string | undefined> = { mishear: 'miss hear', refund: 'ree fund' }
for (const [word] of Object.values(advancedWords).flatMap((taught) => taught ?? [])) record(soundsLike[word] ?? word, word)

/** When each word is heard: until the next one begins, pauses included. */
const times = sentences.map((sentence) => {
  const seconds = record(sentence)
  const spoken = timeEnglish(sentence)
  const toTime = (share = 1) => Number((share * seconds).toFixed(2))
  return [
    sentence,
    spoken.map(({ name, begin }, index) => ({ name, begin: toTime(begin), end: toTime(spoken[index + 1]?.begin) })),
  ]
})
writeTimes('english/wordTimes.json', Object.fromEntries(times))
console.log(`${sentences.length} sentences`)

/** A teacher and Tuki, before and after a lesson's own class. */
const drawBanner = (name: string, sky: readonly [string, string], land: string, { person, features }: Tutor) => {
  const drawing: Drawing = [
    ...box(0, 0, 794, 345, 0, down(0, 345, ...sky)),
    ...at(120, 80, heapedCloud(), { scale: 0.7 }),
    ...at(660, 110, heapedCloud(color.white, '#DCEFF5', 4), { scale: 0.56 }),
    ...hill('0,276 220,250 480,280 794,246', 345, land),
    ...at(590, 226, upperBody(person, features), { scale: 2.4 }),
    ...at(100, 90, tuki({ mouth: 'open', look: [8, -2], tilt: 3, left: waving }), { scale: 1.05 }),
    ...at(326, 92, talk(104, 70, color.white, color.red)),
    ...scatter('60,170 720,200 620,50', sparkle(color.white), { scale: 0.8 }),
  ]
  const png = new Resvg(toSvg(picture(794, 345, drawing))).render().asPng()
  for (const ending of ['', '_en']) writeFileSync(join(__dirname, `ryv/lesson-review/pic_${name}${ending}.png`), png)
}
mkdirSync(join(__dirname, 'ryv/lesson-review'), { recursive: true })
drawBanner('reinforcement', ['#8FDBFF', '#E3F7FF'], color.leaf, tutors.ida)
drawBanner('application', ['#FFD7B0', '#FFF4E3'], color.honey, tutors.mei)
