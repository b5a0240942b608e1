// Makes the films that the players are tried with: `npx tsx school/media/make.ts`, or only those that are named after it. Needs ffmpeg; the school itself only
// serves the results.
import { spawnSync } from 'node:child_process'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { Resvg } from '@resvg/resvg-js'
import { color } from '../../art/palette'
import { helloGrace } from '../../art/pictures/adultEnglish/photos'
import { heapedCloud, raySun } from '../../art/pieces/landscape/sky'
import { airBalloon, balloon } from '../../art/pieces/things'
import { at, box, type Drawing, down } from '../../art/shapes'
import { writeSound } from '../../art/sounds/files'
import { inRoom, trim } from '../../art/sounds/samples'
import { sayEnglish } from '../../art/sounds/speech'
import { picture, toSvg } from '../../art/svg'
import { tuki } from '../../art/tuki'
import { cheering, waving } from '../../art/tuki/poses'
import { height, isWanted, takePoster, width, writeFilm } from './film'
import { meadow, swing } from './meadow'

/** From 0 to 1 within half a second, a little beyond on the way. */
const pop = (time: number) => {
  const share = Math.min(1, Math.max(0, time * 2))
  return share * (1 + 0.6 * Math.sin(share * Math.PI))
}

/** A balloon crosses the sky, and Tuki follows it with the eyes. */
const dayOnTheHill = (time: number): Drawing => {
  const share = time / 90
  const x = 40 + 560 * share
  const isNear = Math.abs(x - 300) < 110
  return [
    ...box(0, 0, width, height, 0, down(0, 260, '#8FDBFF', '#E3F7FF')),
    ...at(560 - 60 * share, 60 + 50 * share, raySun(28, 110)),
    ...at(((120 + time * 3) % 760) - 60, 64, heapedCloud(), { scale: 0.5 }),
    ...at(((470 + time * 2) % 760) - 60, 112, heapedCloud(color.white, '#DCEFF5', 4), { scale: 0.38 }),
    ...at(x, 96 + 8 * swing(time, 7), airBalloon([color.red, color.honey, color.white]), { scale: 0.7 }),
    ...meadow,
    ...at(
      204,
      150,
      tuki({
        ...(isNear && { ...cheering, jump: Math.max(0, 14 * swing(time, 1)) }),
        look: [12 * share - 6, -3],
        tilt: 10 * share - 5,
        wag: 5 * swing(time, 3),
      }),
      { scale: 0.8 },
    ),
  ]
}

const balloons = [
  [color.red, color.redDeep],
  [color.sky, color.skyDeep],
  [color.sun, color.honeyDeep],
] as const

/** As many balloons as the film's number, one after the other. */
const drawCount =
  (total: number) =>
  (time: number): Drawing => {
    const beat = time % 5
    return [
      ...box(0, 0, width, height, 0, down(0, height, color.grapeSoft, color.skySoft)),
      ...balloons.slice(0, total).flatMap(([fill, deep], index) => {
        const size = pop(beat - 0.6 - index)
        return size ? at(330 + 100 * index, 120 + 8 * swing(time + index, 3), balloon(fill, deep), { scale: size * 1.6 }) : []
      }),
      ...at(
        50,
        90,
        tuki({
          eyes: beat > 4 ? 'happy' : undefined,
          mouth: 'open',
          look: [6, -2],
          right: { ...waving, raise: 100 + 12 * swing(beat, 1) },
          wag: 5 * swing(time, 2.5),
        }),
      ),
    ]
  }

const count = async (total: number) => {
  await writeFilm(`ryv/video/count_${total}`, 10, drawCount(total))
  takePoster(`ryv/video/count_${total}`, 4)
}

/** A tutor says hello. A still of it lies beside the film. */
const introduceGrace = async () => {
  const voice = join(tmpdir(), 'grace.mp3')
  const text = 'Hello, I am Grace. I can talk to anybody about anything, and I will teach you how. See you in class!'
  writeSound(voice, trim(inRoom(sayEnglish(text), 0.08)), -18, '48k')
  await writeFilm('ryv/video/hello_grace', 8, (time) => helloGrace(time < 7.4 && (time * 5) % 2 < 1.2 ? 'open' : 'smile'), voice)
  const { pixels } = new Resvg(toSvg(picture(width, height, helloGrace('open')))).render()
  const still = ['-f', 'rawvideo', '-pix_fmt', 'rgba', '-s', `${width}x${height}`, '-i', '-', '-q:v', '4']
  spawnSync('ffmpeg', ['-v', 'error', '-y', ...still, join(__dirname, 'ryv/video/hello_grace.jpg')], { input: pixels })
}

const films: Record<string, () => Promise<void>> = {
  count_1: () => count(1),
  count_2: () => count(2),
  count_3: () => count(3),
  day_on_the_hill: () => writeFilm('ryv/video/day_on_the_hill', 90, dayOnTheHill),
  hello_grace: introduceGrace,
}
const make = async () => {
  for (const [name, film] of Object.entries(films)) if (isWanted(name)) await film()
}
make()
