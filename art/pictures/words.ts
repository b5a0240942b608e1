import { color } from '../palette'
import { cloud, flower, leaf, roundTree, sun } from '../pieces/nature'
import { bust } from '../pieces/people'
import { piano, ruler } from '../pieces/school'
import { apple, balloon, bulb, microphone, openBook, paperPlane, pencil, star } from '../pieces/things'
import * as world from '../pieces/world'
import { at, box, type Drawing, dot } from '../shapes'
import { picture } from '../svg'
import { head } from '../tuki'

// The words that lessons teach, each with one thing to look at.

const grounds = [color.skySoft, color.leafSoft, color.honeySoft, color.redSoft, color.grapeSoft, color.pinkSoft]
/** Around 0, 0. */
const lying =
  (thing: Drawing, scale = 1.1) =>
  (ground: string, width = 200) =>
    picture(width, 200, [
      ...box(0, 0, width, 200, 0, ground),
      ...dot(width / 2, 100, 78, color.white, 0.5),
      ...at(width / 2, 100, thing, { scale }),
    ])
/** On 0, 0. */
const standing = (thing: Drawing, scale = 1.3) => lying(at(0, 42, thing), scale)

const things = {
  apple: lying(at(0, 44, apple), 1.05),
  ball: lying(world.ball, 1.5),
  balloon: lying(balloon(color.red, color.redDeep), 1.1),
  bird: standing(world.bird()),
  boat: standing(world.boat, 1.2),
  book: lying(openBook(), 1.25),
  brother: standing(bust({ hair: 'swept', child: true, mouth: 'open', top: color.leaf, topDeep: color.leafDeep }), 1.4),
  burger: standing(world.burger),
  bus: standing(world.bus(), 1.1),
  cake: standing(world.cake, 1.2),
  calendar: standing(world.calendar(), 1.3),
  camera: standing(world.camera, 1.3),
  car: standing(world.car()),
  cat: standing(world.cat(), 1.5),
  clock: lying(world.clock(), 1.4),
  cloud: lying(at(0, 12, cloud(color.skyLight)), 1.25),
  cup: standing(world.cup(), 1.4),
  dad: standing(bust({ hair: 'short', beard: true }), 1.4),
  dog: standing(world.dog(), 1.5),
  earth: lying(world.earth, 1.4),
  fish: lying(world.fish(), 1.2),
  flower: lying(flower(color.pink), 5.2),
  gift: standing(world.gift(), 1.35),
  grandma: standing(bust({ hair: 'bun', hairColor: '#C4C8D0', glasses: true, top: color.grape, topDeep: color.grapeDeep }), 1.4),
  house: standing(world.house(), 1.25),
  kite: lying(at(0, -20, world.kite), 1.05),
  leaf: lying(at(0, 21, leaf(color.leaf), { turn: 20 }), 2.8),
  letter: standing(world.letter(), 1.3),
  light: lying(bulb, 1.1),
  microphone: lying(microphone(), 1.2),
  mountain: standing(world.mountains(), 0.85),
  mum: standing(bust({ hair: 'long', mouth: 'open', top: color.red, topDeep: color.redDeep }), 1.4),
  panda: lying(at(-90, -56, head({ mouth: 'open' })), 0.85),
  pencil: lying(at(0, 0, pencil(), { turn: 35 }), 1.3),
  piano: lying(piano, 1.2),
  plane: lying(paperPlane(), 1.2),
  planet: lying(world.planet(), 1.4),
  rocket: lying(at(0, 0, world.rocket, { turn: 20 }), 1.2),
  ruler: lying(ruler, 1.2),
  snowman: standing(world.snowman, 1.3),
  star: lying(star(), 1.3),
  suitcase: standing(world.suitcase(), 1.3),
  sun: lying(sun(40), 1.3),
  tent: standing(world.tent(), 1.25),
  tree: standing(roundTree(), 1.2),
  umbrella: standing(world.umbrella(), 1.2),
}

const drawAll = (width?: number) =>
  Object.fromEntries(Object.entries(things).map(([name, draw], index) => [name, draw(grounds[index % grounds.length]!, width)]))

export const words = drawAll()
/** The same as wide as the card of a story. */
export const wordCards = drawAll(406)
