// Makes what is heard and seen in the art lessons: `npx tsx school/media/makeArt.ts`. Needs ffmpeg and espeak-ng.
import { join } from 'node:path'
import { lessonParts } from '../../art/pictures/artCourse/lessonParts'
import { steps } from '../../art/pictures/artCourse/steps'
import { sparkle } from '../../art/pieces/things'
import { at, box, type Drawing, down, scatter, within } from '../../art/shapes'
import { writeSound } from '../../art/sounds/files'
import { rate, type Samples } from '../../art/sounds/samples'
import { sayChinese } from '../../art/sounds/speech'
import voices from './artVoices.json'
import { fill, height, takePoster, width, writeFilm } from './film'

const toFile = (path: string) => join(__dirname, path)

/** What is said, in pinyin, by the name of its file. */
const say = (name: string) => {
  const sound = sayChinese(voices[name as keyof typeof voices])
  writeSound(toFile(`app/art/${name}.mp3`), sound, -18, '32k')
  return sound
}
const film = async (name: string, seconds: number, draw: (time: number) => Drawing, voice: Samples | undefined) => {
  await writeFilm(`ryv/art/${name}`, seconds, draw, voice && fill(voice, seconds))
  takePoster(`ryv/art/${name}`)
}

/** First the goal, then how the hand gets there from the step before. */
const showStep = (goal: Drawing, before: Drawing, seconds: number) => (time: number) => {
  if (time < 1) return goal
  const share = Math.min(1, Math.max(0, (time - 1.4) / (seconds - 2.4)))
  return [...before, ...within(box(0, 0, Math.max(1, width * share), height, 0, ''), goal)]
}

/** The material comes to life. */
const dance =
  (material: Drawing, seconds: number) =>
  (time: number): Drawing => {
    const beat = Math.sin((time / seconds) * 6 * Math.PI)
    return [
      ...box(0, 0, width, height, 0, down(0, height, '#FFF3CF', '#FFDE93')),
      ...scatter('90,70 560,90 500,300 130,290', sparkle('#FFFFFF', 0.6 + 0.3 * beat), { scale: 1.4 }),
      ...at(width / 2 - 210 + 30 * beat, height / 2 - 135 - 24 * Math.abs(beat), material, { scale: 3, turn: 7 * beat }),
    ]
  }

const make = async () => {
  const spoken = Object.fromEntries(Object.keys(voices).map((name) => [name, say(name)]))
  for (const [name, { drawing }] of Object.entries(steps)) {
    const [subject, number] = name.split('_')
    const before = steps[`${subject}_${Number(number) - 1}`]?.drawing ?? drawing
    const seconds = Math.ceil(spoken[name]!.length / rate + 2)
    await film(name, seconds, showStep(drawing, before, seconds), spoken[name])
  }
  const animate = (name: string, material: string) => film(name, 6, dance(lessonParts[material]!.drawing, 6), spoken[name])
  await animate('strip_1', 'material_pencils')
  await animate('strip_2', 'material_crayons')
}
make()
