// Makes the film of the first starter lesson: `npx tsx school/media/makeDuckWeather.ts`. Needs ffmpeg and festival.
import { color } from '../../art/palette'
import { bigDuck, duckling } from '../../art/pieces/animals/ducks'
import { heapedCloud, rain } from '../../art/pieces/landscape/sky'
import { puddle } from '../../art/pieces/landscape/water'
import { wetBoots } from '../../art/pieces/props/wetThings'
import { at, box, type Drawing, down } from '../../art/shapes'
import { scratchFile, writeSound } from '../../art/sounds/files'
import { inRoom, mix, record, trim } from '../../art/sounds/samples'
import { sayEnglish } from '../../art/sounds/speech'
import { tuki } from '../../art/tuki'
import { cheering } from '../../art/tuki/poses'
import { height, width, writeFilm } from './film'
import { meadow, swing } from './meadow'

const lines = ['Oh no! It is raining.', 'Oh yes! says the duck.', 'Put on your boots!', 'One, two, three, jump!']
const scene = 5
const seconds = scene * lines.length

const puddles = [...at(420, 330, puddle(230, '#8FD6F5', '#D9F3FE')), ...at(130, 342, puddle(150, '#8FD6F5', '#D9F3FE'))]
/** Drops fall with the wind, over and over. */
const falling = (time: number): Drawing => {
  const fall = (time * 300) % height
  const drops = rain(width + 120, height, 70, color.white, 0.7, 3)
  return [...at(-fall * 0.26, fall, drops), ...at(height * 0.26 - fall * 0.26, fall - height, drops)]
}

const sad = { eyes: 'sad', mouth: 'sad' } as object
const actors: ((time: number) => Drawing)[] = [
  (time) => at(190, 96, tuki({ ...sad, tilt: 4 * swing(time, 3), look: [0, -5], wag: 3 * swing(time, 2) })),
  (time) => [
    ...at(60, 130, tuki({ look: [7, 0], wag: 4 * swing(time, 2) }), { scale: 0.8 }),
    ...at(
      420,
      320 - Math.abs(14 * swing(time, 1.2)),
      bigDuck({ faces: 'left', eyes: 'happy', beak: time % 1 < 0.5 ? 'open' : 'closed' }),
      { scale: 1.3 },
    ),
  ],
  (time) => [
    ...at(190, 96, tuki({ look: [2, 6], tilt: 5 * swing(time, 2.5), wag: 5 * swing(time, 1.5) })),
    ...at(450, 320 - Math.abs(8 * swing(time, 1)), wetBoots, { scale: 0.8 }),
  ],
  (time) => {
    const leap = time > 2.4 ? Math.abs(70 * swing(time - 2.4, 1.6)) : 0
    return [
      ...at(250, 100, tuki({ ...cheering, jump: leap, wag: 8 * swing(time, 1) })),
      ...at(150, 330 - 0.6 * leap, duckling({ eyes: 'happy', wings: leap > 10 ? 'spread' : 'closed' }), { scale: 1.2 }),
      ...at(530, 330 - 0.8 * leap, duckling({ faces: 'left', eyes: 'happy', wings: leap > 10 ? 'spread' : 'closed' }), {
        scale: 1.2,
      }),
    ]
  },
]

const draw = (time: number): Drawing => [
  ...box(0, 0, width, height, 0, down(0, 260, '#9CC4DE', '#DDEFF7')),
  ...[70, 270, 480, 640].flatMap((x, index) =>
    at(x + 8 * swing(time + index, 6), 50 + 12 * (index % 2), heapedCloud('#EEF4F8', '#C3D6E2', index + 1), { scale: 0.6 }),
  ),
  ...meadow,
  ...puddles,
  ...actors[Math.min(lines.length - 1, Math.floor(time / scene))]!(time % scene),
  ...falling(time),
]

const make = async () => {
  const said = lines.map((line, index) => ({ at: scene * index + 0.8, sound: inRoom(sayEnglish(line), 0.08), loud: 1 }))
  const patter = record(seconds, () => 0.012 * (Math.random() - 0.5))
  const sound = scratchFile('duck_weather.wav')
  writeSound(sound, trim(mix([...said, { at: 0, sound: patter, loud: 1 }]), seconds), -18)
  await writeFilm('ryv/video/duck_weather', seconds, draw, sound)
}
make()
