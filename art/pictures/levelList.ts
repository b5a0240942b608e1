import { color } from '../palette'
import { flowers, grove, land, landHeight, lands, landWidth } from '../pieces/lands'
import { sun } from '../pieces/nature'
import { airBalloon, balloon, bulb, note, openBook, paperPlane, sparkle, star, trophy } from '../pieces/things'
import * as world from '../pieces/world'
import { at, type Drawing, dot, line } from '../shapes'
import { picture } from '../svg'
import { tuki } from '../tuki'
import { cheering, waving } from '../tuki/poses'

// Level by level the way leads from a meadow over the sea into the mountains.

const { meadow, sea, peaks, orchard } = lands
const ground = (...parts: Parameters<typeof land>) => picture(landWidth, landHeight, land(...parts))
const flying = (thing: Drawing, scale: number) => at(196, 124, thing, { scale })

export const levelGrounds = {
  ground_basic: ground(meadow, flying(airBalloon([color.red, color.sun, color.white]), 0.5), [
    ...grove(),
    ...at(880, 754, world.house(), { scale: 0.8 }),
    ...flowers('180,744 300,750 760,748 960,742'),
  ]),
  ground_middle: ground(sea, flying(paperPlane(), 0.5), [
    ...at(92, 742, world.boat, { scale: 0.95 }),
    ...at(1030, 744, world.boat, { scale: 0.7 }),
    ...at(870, 740, world.fish(), { scale: 0.5 }),
  ]),
  ground_high: ground(
    peaks,
    [
      ...flying(airBalloon([color.grape, color.white, color.grapeLight]), 0.5),
      ...at(255, 640, world.mountains('#F3C9B4', '#E6AE98'), { scale: 1.6 }),
      ...at(856, 636, world.mountains('#F3C9B4', '#E6AE98'), { scale: 1.5 }),
    ],
    [...grove('#E7A97A', '#D9935F'), ...at(196, 756, world.tent(), { scale: 0.8 })],
  ),
  ground_starter_1: ground(meadow, flying(sun(34), 0.9), [
    ...grove(),
    ...at(186, 746, world.ball, { scale: 0.7 }),
    ...flowers('300,750 760,748 900,742 960,742'),
  ]),
  ground_starter_2: ground(sea, flying(balloon(color.red, color.redDeep), 0.7), [
    ...at(92, 742, world.boat, { scale: 0.95 }),
    ...at(1020, 738, world.fish(), { scale: 0.7 }),
  ]),
  ground_starter_3: ground(orchard, flying(world.kite, 0.7), [
    ...grove(color.pink, '#F27398'),
    ...flowers('190,744 300,750 760,748 930,742'),
  ]),
  ground_starter_4: ground(peaks, flying(airBalloon([color.red, color.sun, color.white]), 0.5), [
    ...grove('#E7A97A', '#D9935F'),
    ...at(196, 756, world.tent(), { scale: 0.8 }),
  ]),
  /** Tells more about a level. */
  detail: picture(58, 58, [
    ...dot(29, 29, 29, color.white, 0.5),
    ...dot(29, 29, 25, color.white),
    ...at(29, 27, openBook(), { scale: 0.36 }),
  ]),
}

/** The upper half of a level's card, over the level's own colour. The text stands on the left. */
const card = (thing: Drawing) =>
  picture(448, 200, [
    ...dot(356, 108, 92, color.white, 0.2),
    ...dot(356, 108, 66, color.white, 0.2),
    ...line('M-20 176C80 150 150 196 260 176', 20, color.white, 0.1),
    ...at(268, 44, sparkle(color.white, 0.9), { scale: 0.5 }),
    ...at(420, 170, sparkle(color.white, 0.8), { scale: 0.4 }),
    ...thing,
  ])
const standing = (thing: Drawing, scale = 1.2) => at(356, 166, thing, { scale })
const floating = (thing: Drawing, scale = 1.1, turn = 0) => at(356, 108, thing, { scale, turn })
const mascot = (pose: Parameters<typeof tuki>[0]) => at(268, 12, tuki(pose), { scale: 0.74 })

export const levelCards = {
  base_starter: card(mascot({ mouth: 'open', right: waving })),
  base_1: card(floating(world.kite, 1.2)),
  base_2: card(standing(world.cat(), 1.25)),
  base_3: card(standing(world.house(), 1.3)),
  base_4: card(standing(world.bus(), 1.1)),
  base_5: card(floating(world.rocket, 1.15, 18)),
  base_6: card(floating(world.earth, 1.3)),
  base_7: card(standing(world.camera, 1.15)),
  base_8: card(floating(note(), 1.2)),
  base_9: card(standing(world.suitcase(color.white, '#F5E5D8'), 1.2)),
  base_10: card(floating(bulb, 1.15)),
  base_11: card(floating(world.planet(), 1.35)),
  base_12: card(floating(trophy, 1.15)),
  starter_1: card(mascot({ ...cheering })),
  starter_2: card(floating(star(), 1.1)),
}
