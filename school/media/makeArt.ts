// Makes what is heard and seen in the art lessons: `npx tsx school/media/makeArt.ts`, or only those that are named.
// Needs ffmpeg and espeak-ng.
import { join } from 'node:path'
import { bigCat } from '../../art/pieces/childrensHands/bigCat'
import type { Drawing, Shape } from '../../art/shapes'
import { at, box, within } from '../../art/shapes'
import { writeSound } from '../../art/sounds/files'
import { rate, type Samples } from '../../art/sounds/samples'
import { sayChinese } from '../../art/sounds/speech'
import voices from './artVoices.json'
import { fill, isWanted, takePoster, writeFilm } from './film'
import { pen } from './materials/lines'
import { followHand, hold, share, table } from './materials/stage'
import { strips } from './materials/strips'

type Name = keyof typeof voices

/** A step of the cat: first where it leads, with all that is still to come faint, then how the hand gets there. */
const drawStep = (step: number, seconds: number) => {
  const place = (drawing: Drawing) => at(100, 15, drawing, { scale: 1.1 })
  const isNow = (part: (typeof bigCat)[number]) => part.step === step
  const hand = followHand(bigCat.filter(isNow).flatMap(({ drawing }) => place(drawing) as Shape[]))
  return (time: number): Drawing => {
    const done = time < 1 ? 1 : Math.min(1, Math.max(0, (time - 1.3) / (seconds - 2.8)))
    const drawn = hand.draw(done)
    const shown = bigCat.flatMap((part) => {
      if (isNow(part)) return drawn.splice(0, part.drawing.length).flat()
      if (part.step < step) return place(part.drawing)
      return time < 1 ? at(100, 15, part.drawing, { scale: 1.1, opacity: 0.16 }) : []
    })
    const away = share(time, seconds - 1.4, 0.6)
    return [
      ...table('yellow'),
      ...box(107, 25, 440, 330, 3, '#4A3A2A', 0.18),
      ...box(100, 15, 440, 330, 3, '#FFFFFF'),
      ...within(box(100, 15, 440, 330, 3, ''), shown),
      ...(time < 1 || away === 1 ? [] : hold(...hand.tip(done, away), pen(hand.fill(done)), { scale: 1.3 })),
    ]
  }
}

const film = async (name: Name, voice: Samples) => {
  const strip = strips[name]
  const seconds = strip?.seconds ?? Math.max(8, Math.ceil(voice.length / rate + 2))
  await writeFilm(`ryv/art/${name}`, seconds, strip?.draw ?? drawStep(Number(name.split('_')[1]), seconds), fill(voice, seconds))
  takePoster(`ryv/art/${name}`)
}

const make = async () => {
  for (const name of Object.keys(voices) as Name[]) {
    if (!isWanted(name)) continue
    const voice = sayChinese(voices[name])
    if (/^(cat|strip)/.test(name)) await film(name, voice)
    else writeSound(join(__dirname, `app/art/${name}.mp3`), voice, -18, '32k')
  }
}
make()
