import { color } from '../../../palette'
import { smallBird } from '../../../pieces/animals/birds'
import { cat } from '../../../pieces/animals/cat'
import { dog } from '../../../pieces/animals/dog'
import { brown, duckling } from '../../../pieces/animals/ducks'
import { rabbit } from '../../../pieces/animals/rabbit'
import { solidPaints } from '../../../pieces/classes/solids'
import { figure } from '../../../pieces/figures'
import { ben, lin, mia } from '../../../pieces/figures/cast'
import type { Paint } from '../../../pieces/form'
import { each } from '../../../pieces/landscape/chance'
import { daisy, tufts } from '../../../pieces/landscape/plants'
import { heapedCloud, raySun } from '../../../pieces/landscape/sky'
import { greens, leafyBush, leafyTree } from '../../../pieces/landscape/trees'
import { lettering } from '../../../pieces/lettering'
import { tukiAt } from '../../../pieces/mascot/standing'
import { hill } from '../../../pieces/nature'
import { cab, engine } from '../../../pieces/props/train'
import { quaver } from '../../../pieces/things'
import { at, box, type Drawing, dot, down, line, oval, scatter, within } from '../../../shapes'
import { picture } from '../../../svg'
import { singing } from '../../../tuki/poses'

// What belongs to everybody: square tiles, three times as large as on the shelf, and the meadow on which they lie.

const side = 630
/** The name stands over the lowest 138 units. */
const tile = (drawing: Drawing) => picture(side, side, drawing)
const { red, honey, sky, leaf, grape } = solidPaints

const letterBrick = (letter: string, [light, deep]: Paint): Drawing => [
  ...box(-52, -48, 104, 106, 20, deep),
  ...box(-52, -56, 104, 104, 20, light),
  ...oval(-36, -42, 9, 5, color.white, 0.6, -35),
  ...at(0, -4, lettering(letter, letter === 'I' ? 2 : 46, color.white, light)),
]

const songs = tile([
  ...box(0, 0, side, side, 0, down(0, 500, '#B9A5FF', '#FFE3EC')),
  ...at(315, 330, raySun(1, 620, color.white)),
  ...hill('0,470 200,440 420,470 630,436', side, down(430, side, '#93DC8C', '#4DB87B')),
  ...scatter('70,150 566,120', quaver(color.red), { scale: 1.15, turn: -8 }),
  ...scatter('196,86 440,70', quaver(color.sky), { scale: 0.9, turn: 10 }),
  ...[130, 316, 506].flatMap((x) => oval(x, 494, 76, 12, '#1F6B4A', 0.3)),
  ...at(
    124,
    424,
    figure(lin, { view: 'front', eyes: 'happy', mouth: 'open', arms: '150,10 150,10', legs: '30,40 30,40', shadow: false }),
    {
      scale: 1.6,
    },
  ),
  ...at(
    510,
    430,
    figure(ben, { view: 'front', eyes: 'happy', mouth: 'open', arms: '150,10 150,10', legs: '34,50 24,30', shadow: false }),
    {
      scale: 1.6,
    },
  ),
  ...tukiAt(316, 420, 1.42, { ...singing, shadow: false, legs: [24, 24], wag: 14 }),
])

const firstSounds = tile([
  ...box(0, 0, side, side, 0, down(0, 500, '#7FD6F7', '#F0FBEA')),
  ...at(110, 130, heapedCloud(color.white, '#D3ECF6', 2), { scale: 0.7 }),
  ...hill('0,440 240,400 630,446', side, down(410, side, '#A5E08F', '#56BF80')),
  ...line('M170 290C190 90 440 60 474 290', 5, color.white, 0.7),
  ...at(180, 190, letterBrick('A', red), { turn: -14 }),
  ...at(318, 92, letterBrick('B', honey), { turn: 6 }),
  ...at(462, 184, letterBrick('C', grape), { turn: 16 }),
  ...tukiAt(318, 500, 1.36, {
    eyes: 'wide',
    mouth: 'open',
    look: [0, -8],
    left: { raise: 104, bend: 30, hand: 'open' },
    right: { raise: 104, bend: 30, hand: 'open' },
    wag: 14,
  }),
  ...at(96, 486, duckling({ eyes: 'wide', beak: 'open', nod: -16 }), { scale: 1.3 }),
  ...at(548, 486, duckling({ faces: 'left', eyes: 'happy', beak: 'open', nod: -10 }, brown), { scale: 1.2 }),
])

const wagon = (letter: string, paint: Paint): Drawing => [
  ...line('M-76 -26L76 -26', 9, '#4B5570'),
  ...box(-60, -40, 120, 20, 8, '#6A4A36'),
  ...[-34, 34].flatMap((x) => [...dot(x, -16, 18, '#3E4657'), ...dot(x, -16, 8, color.stone)]),
  ...at(0, -98, letterBrick(letter, paint)),
]
const soundTrain = tile([
  ...box(0, 0, side, side, 0, down(0, 500, '#FFB48F', '#FFF3D6')),
  ...at(470, 300, raySun(60, 460)),
  ...hill('0,380 200,320 420,390 630,330', side, '#F7C98B'),
  ...hill('0,420 300,390 630,420', side, down(390, side, '#9BD98A', '#55BB7C')),
  ...at(70, 400, leafyTree('round', greens.summer, 3), { scale: 1 }),
  ...at(0, -52, [
    ...line('M-10 500L640 500', 9, '#7A6A80'),
    ...each(13).flatMap((index) => box(index * 52 - 8, 502, 24, 12, 3, '#A86C40')),
    ...scatter('572,262 540,220 484,190', dot(0, 0, 20, color.white, 0.85)),
    ...at(506, 496, [...engine, ...cab(at(-142, -170, cat({ does: 'sit', mouth: 'open', shadow: false }), { scale: 0.92 }))], {
      scale: 0.54,
    }),
    ...at(328, 498, wagon('T', leaf), { scale: 0.84 }),
    ...at(200, 498, wagon('A', honey), { scale: 0.84 }),
    ...at(72, 498, wagon('C', sky), { scale: 0.84 }),
  ]),
])

// The meadow fills the box of a free series; its tiles cover it from the left.
const [width, height] = [508, 496]
const meadow = (behind: Drawing, things: Drawing) =>
  picture(
    width,
    height,
    within(box(0, 0, width, height, 16, ''), [
      ...behind,
      ...hill('0,392 130,366 300,398 508,350', height, '#CFE9A6'),
      ...hill('0,440 180,418 360,436 508,410', height, down(410, height, '#A9DC8E', '#7CC983')),
      ...at(10, 440, tufts(490, 56, 26, '#5DB673', 4)),
      ...things,
    ]),
  )
const dance = meadow(
  [
    ...at(420, 96, raySun(34, 210)),
    ...at(318, 150, heapedCloud(color.white, '#FBE6BC', 3), { scale: 0.44 }),
    ...scatter('286,236 470,210', quaver(color.red), { scale: 0.7, turn: -8 }),
    ...scatter('330,208 424,190', quaver(color.grape), { scale: 0.56, turn: 8 }),
  ],
  [
    ...at(476, 424, leafyBush(greens.summer, 3), { scale: 0.9 }),
    ...tukiAt(366, 470, 1.02, { ...singing, wag: 12 }),
    ...at(86, 460, rabbit({ ears: 10 }), { scale: 1.15 }),
    ...at(176, 464, duckling({ faces: 'left', eyes: 'happy', beak: 'open', wings: 'spread' }), { scale: 0.9 }),
    ...at(262, 486, daisy(34, 4)),
  ],
)
const listen = meadow(
  [
    ...at(300, 100, heapedCloud(color.white, '#FBE6BC', 5), { scale: 0.5 }),
    ...at(440, 420, leafyTree('wide', greens.lime, 4), { scale: 1.9 }),
    ...at(330, 250, smallBird({ wings: 'up', shadow: false }), { scale: 1.1 }),
  ],
  [
    ...at(400, 470, figure(mia, { view: 'turned', faces: 'left', eyes: 'happy', mouth: 'open', arms: '30,60 120,20' }), {
      scale: 1.1,
    }),
    ...at(300, 474, dog({ does: 'sit', mouth: 'open', nod: -14 }), { scale: 1 }),
    ...at(120, 458, cat({ does: 'sit' }), { scale: 1.1 }),
    ...at(476, 488, daisy(34, -4)),
  ],
)

export const free = {
  free_songs: songs,
  free_phonics: firstSounds,
  free_phonics_2: soundTrain,
  free_ground: dance,
  free_ground_2: listen,
}
