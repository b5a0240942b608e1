// Makes the films in which the painting of an art lesson grows: `npx tsx school/media/makePaintings.ts`, or only those that are named.
// Needs ffmpeg and espeak-ng.
import { details } from '../../art/pictures/artCourse/lessons'
import { waxCrayon } from '../../art/pictures/gallery/stock'
import { paintings } from '../../art/pictures/paintings'
import { brush, pencil } from '../../art/pieces/things'
import { at, box, type Drawing, type Shape, within } from '../../art/shapes'
import { rate } from '../../art/sounds/samples'
import { sayChinese } from '../../art/sounds/speech'
import { fill, isWanted, takePoster, writeFilm } from './film'
import { finger } from './materials/colours'
import { pen } from './materials/lines'
import { followHand, hold, isSeen, share, table } from './materials/stage'
import voices from './paintingVoices.json'

type Tool = (x: number, y: number, fill: string) => Drawing
const upright =
  (draw: (fill: string) => Drawing, scale = 1.3): Tool =>
  (x, y, fill) =>
    hold(x, y, draw(fill), { scale })
const crayons = upright((fill) => at(0, 4, waxCrayon(fill, fill), { turn: 180 }), 1.5)
const pens = upright(pen)
const brushes = upright(brush, 1.5)
const fingers: Tool = (x, y, fill) => finger(x, y, fill)
const scraps: Tool = () => []
/** What each is painted with. Paper is laid down piece by piece. */
const tools: Record<string, Tool> = {
  a_long_road: crayons,
  my_family: crayons,
  our_house: crayons,
  to_the_moon: crayons,
  owl_at_night: crayons,
  my_cat: pens,
  long_neck: pens,
  the_match: pens,
  drawn_from_life: upright((fill) => pencil(fill, fill)),
  big_fish: scraps,
  in_its_sunday_best: scraps,
  our_city: scraps,
  caterpillar: fingers,
  apple_tree: fingers,
}

/** A sheet of 400 × 300, seen whole or, for a second lesson, from near by. */
const grow = (name: string, seconds: number) => {
  const isNear = name.endsWith('_2')
  const painting = name.replace(/_2$/, '')
  const scale = isNear ? 2.1 : 1.1
  const [x, y] = isNear ? details[painting]! : [200, 150]
  const left = Math.min(0, Math.max(640 - 400 * scale, 320 - x * scale))
  const top = Math.min(0, Math.max(360 - 300 * scale, 180 - y * scale))
  const [dx, dy] = isNear ? [left, top] : [100, 15]
  const [ground, ...rest] = at(dx, dy, paintings[painting]!.drawing, { scale }) as Shape[]
  const edge = rest.pop()!
  const hand = followHand(rest.filter((shape) => isSeen(shape, [640, 360])))
  const frame = isNear ? box(0, 0, 640, 360, 0, '') : box(100, 15, 440, 330, 0, '')

  return (time: number): Drawing => {
    const done =
      time < 1 ? 1 : share(time, 1.3, seconds - 2.5) * 0.5 + 0.5 * Math.min(1, Math.max(0, (time - 1.3) / (seconds - 2.5)))
    const away = share(time, seconds - 1.3, 0.6)
    return [
      ...(isNear ? [] : [...table('yellow'), ...box(107, 25, 440, 330, 3, '#4A3A2A', 0.18)]),
      ...within(frame, [ground!, ...hand.draw(done).flat(), edge]),
      ...(time < 1 || away === 1 ? [] : (tools[painting] ?? brushes)(...hand.tip(done, away), hand.fill(done))),
    ]
  }
}

const make = async () => {
  for (const [name, words] of Object.entries(voices)) {
    if (!isWanted(name)) continue
    const voice = sayChinese(words)
    const seconds = Math.max(8, Math.ceil(voice.length / rate + 2))
    await writeFilm(`ryv/art/making_${name}`, seconds, grow(name, seconds), fill(voice, seconds))
    takePoster(`ryv/art/making_${name}`)
  }
}
make()
