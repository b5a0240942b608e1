import { color } from '../palette'
import { flowers, grove, land, landHeight, lands, landWidth } from '../pieces/lands'
import { cloud, hill } from '../pieces/nature'
import { openBook, sparkle } from '../pieces/things'
import { house } from '../pieces/world'
import { at, box, type Drawing, dot, down, line, path, scatter, within } from '../shapes'
import { picture } from '../svg'
import { tuki } from '../tuki'
import { waving } from '../tuki/poses'

/** A school's board, on which a film is shown. */
const board = (frame: string, inside: Drawing): Drawing => [
  ...box(-150, -88, 300, 176, 18, frame),
  ...within(box(-138, -76, 276, 152, 10, ''), [...box(-138, -76, 276, 152, 0, '#2E6E62'), ...inside]),
]
const banner = (ground: readonly [string, string], near: string, things: Drawing) =>
  picture(
    856,
    280,
    within(box(0, 0, 856, 280, 28, ''), [
      ...box(0, 0, 856, 280, 0, down(0, 280, ...ground)),
      ...at(120, 82, cloud(color.white, 0.9), { scale: 0.9 }),
      ...at(740, 74, cloud(color.white, 0.8), { scale: 0.8 }),
      ...hill('0,214 220,190 480,214 700,196 856,206', 280, near),
      ...things,
    ]),
  )

export const localClass = {
  ground: picture(
    landWidth,
    landHeight,
    land(
      { ...lands.meadow, sky: ['#C4E7FF', '#EAF7FF'] },
      [],
      [...grove(), ...at(908, 756, house(), { scale: 0.8 }), ...flowers('180,744 300,750 760,748 960,742')],
    ),
  ),
  /** Stands for the film of a lesson. */
  lesson_banner: banner(['#8FDBFF', '#DDF5FF'], color.leaf, [
    ...at(428, 134, board(color.woodLight, [])),
    ...dot(428, 134, 44, color.white),
    ...path('M414 112C414 107 419 105 423 108L452 128C457 131 457 137 452 140L423 160C419 163 414 161 414 156Z', color.sky),
    ...at(84, 62, tuki({ mouth: 'open', right: waving }), { scale: 0.88 }),
    ...at(690, 226, openBook(color.red, color.redDeep), { scale: 0.9 }),
    ...scatter('640,60 236,40 800,150', sparkle(color.white), { scale: 0.6 }),
  ]),
  no_video: banner(['#DCE6EE', '#F1F5F8'], '#D3DDE6', [
    ...at(428, 134, board('#B9C6D2', box(-138, -76, 276, 152, 0, '#8FA1B0'))),
    ...line(
      'M410 152L410 120L440 120C444 120 446 122 446 126L446 142M446 132L462 122L462 148L450 141M402 108L468 164',
      6,
      color.white,
      0.9,
    ),
    ...at(84, 62, tuki({ eyes: 'asleep', legs: 'sit', tilt: 6 }), { scale: 0.88 }),
  ]),
  /** In the corner of a day whose class is over. */
  finished: picture(16, 16, [
    ...path('M0 0L8 0C13 0 16 3 16 8L16 16C7 16 0 9 0 0Z', '#C4C8D0'),
    ...line('M6 5.6L8.6 8L12.6 3.8', 1.8, color.white),
  ]),
}
