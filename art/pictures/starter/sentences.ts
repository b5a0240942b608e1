import { color } from '../../palette'
import { smallBird } from '../../pieces/animals/birds'
import { dog } from '../../pieces/animals/dog'
import { bigDuck, duckling } from '../../pieces/animals/ducks'
import { rabbit } from '../../pieces/animals/rabbit'
import { egg, sunHat, teddy } from '../../pieces/everyday'
import { figure } from '../../pieces/figures'
import { ben, lin, mia } from '../../pieces/figures/cast'
import { daisy, tufts } from '../../pieces/landscape/plants'
import { reed, rings, splash } from '../../pieces/landscape/pond'
import { heapedCloud, moon, raySun, stars } from '../../pieces/landscape/sky'
import { greens, leafyBush, leafyTree } from '../../pieces/landscape/trees'
import { glints, puddle } from '../../pieces/landscape/water'
import { mum } from '../../pieces/mascot/mum'
import { hill } from '../../pieces/nature'
import { apple, quaver } from '../../pieces/things'
import { at, box, type Drawing, dot, down, line, oval, path, scatter, within } from '../../shapes'
import { picture } from '../../svg'
import { head, tuki } from '../../tuki'
import { cheering, waving } from '../../tuki/poses'

// A sentence is read aloud beside its picture: who can't read yet must know from it what is being said.

const [width, height] = [501, 562]
const garden = (things: Drawing, sky: readonly [string, string] = ['#A5E3FA', '#E6F8F6']) =>
  picture(width, height, [
    ...box(0, 0, width, height, 0, down(0, 420, ...sky)),
    ...hill('0,400 160,366 330,398 501,370', height, '#B9EBD0'),
    ...hill('0,446 190,424 360,446 501,432', height, '#8ADDB4'),
    ...at(0, 450, tufts(width, 104, 16, '#5FC796', 3)),
    ...things,
  ])
const room = (wall: string, floor: string, things: Drawing) =>
  picture(width, height, [
    ...box(0, 0, width, height, 0, wall),
    ...[30, 118, 206, 294, 382, 470].flatMap((x) => box(x - 20, 0, 40, 440, 0, color.white, 0.16)),
    ...box(0, 434, width, 128, 0, floor),
    ...box(0, 427, width, 10, 0, color.white, 0.75),
    ...things,
  ])

const [, ...hatAlone] = sunHat

const laugh = 'M-62 -136C-30 -124 30 -124 62 -136C64 -86 36 -60 0 -60C-36 -60 -64 -86 -62 -136Z'
/** A bus from the front is a face already. */
const singingBus: Drawing = [
  ...oval(0, 4, 176, 16, '#123B4A', 0.16),
  ...[-112, 112].flatMap((x) => box(x - 26, -50, 52, 56, 14, '#3E4657')),
  ...[-1, 1].flatMap((side) => [
    ...line(`M${side * 140} -236L${side * 172} -246L${side * 172} -220`, 9, '#5B6478'),
    ...box(side * 172 - 16, -222, 32, 58, 12, '#5B6478'),
    ...box(side * 172 - 10, -215, 18, 44, 8, '#A9DDF5'),
  ]),
  ...box(-150, -330, 300, 306, 54, color.honeyDeep),
  ...box(-150, -330, 286, 298, 54, color.sun),
  ...box(-84, -316, 168, 32, 14, '#FFF3C4'),
  ...box(-126, -270, 252, 116, 30, '#5FBBE6'),
  ...path(
    'M-96 -270L-30 -270L-84 -154L-100 -154C-116 -154 -126 -166 -126 -184L-126 -240C-126 -258 -114 -270 -96 -270Z',
    '#A9DDF5',
  ),
  ...[-54, 54].flatMap((x) => [
    ...oval(x, -208, 36, 40, color.white),
    ...line(`M${x - 20} -196C${x - 12} -222 ${x + 12} -222 ${x + 20} -196`, 10, color.dark),
  ]),
  ...[-108, 108].flatMap((x) => [
    ...dot(x, -104, 25, color.honeyDeep),
    ...dot(x, -106, 20, '#FFF7DC'),
    ...dot(x - 5, -111, 7, color.white),
  ]),
  ...path(laugh, color.mouth),
  ...within(path(laugh, ''), oval(0, -56, 44, 24, color.tongue)),
  ...box(-150, -48, 300, 22, 11, color.red),
]

/** Lies over whoever stands behind it. */
const table: Drawing = [
  ...box(-20, 484, 541, 90, 0, color.red),
  ...path('M-10 384L511 384L531 486L-30 486Z', '#FFF8EC'),
  ...box(-20, 480, 541, 14, 5, '#F1DFC4'),
]

export const sentences = {
  /** The puddle is still there, the cloud is leaving. */
  the_sun_is_out: garden([
    ...at(352, 128, raySun(66, 560, '#FFF4C4')),
    ...at(70, 132, heapedCloud('#D5E3EE', '#B5CBDC', 3), { scale: 0.8 }),
    ...at(410, 520, puddle(190, '#7CC6EA', '#CDEBF8')),
    ...at(24, 196, tuki({ ...cheering, look: [10, -6], tilt: 7, wag: 10, shadow: false }), { scale: 1.4 }),
    ...at(408, 524, duckling({ faces: 'left', eyes: 'happy', beak: 'open', feet: 'swim' }), { scale: 1.35 }),
  ]),
  i_like_my_hat: garden([
    ...at(416, 92, heapedCloud(color.white, '#D6EFF8', 3), { scale: 0.7 }),
    ...at(
      34,
      150,
      tuki({
        eyes: 'happy',
        mouth: 'open',
        tilt: -5,
        wag: 10,
        wears: at(90, 32, hatAlone, { scale: 1.62 }),
        left: { raise: 152, bend: -18, hand: 'hold' },
        right: { raise: 20 },
        shadow: false,
      }),
      { scale: 1.66 },
    ),
  ]),
  an_apple_please: garden([
    ...at(440, 96, heapedCloud(color.white, '#D6EFF8', 3), { scale: 0.6 }),
    ...at(206, 204, tuki({ look: [-9, 2], tilt: -5, wag: 6, left: { raise: 76, bend: 30, hand: 'open' }, shadow: false }), {
      scale: 1.4,
    }),
    ...at(258, 398, apple, { scale: 0.82 }),
    ...at(110, 524, figure(ben, { view: 'turned', mouth: 'open', arms: '62,26 74,22' }), { scale: 2 }),
  ]),
  /** The same two, a moment later. */
  thank_you: garden([
    ...at(440, 96, heapedCloud(color.white, '#D6EFF8', 3), { scale: 0.6 }),
    ...at(206, 204, tuki({ eyes: 'happy', mouth: 'open', look: [-9, 2], tilt: -8, wag: 16, shadow: false }), { scale: 1.4 }),
    ...at(116, 524, figure(ben, { view: 'turned', mouth: 'open', eyes: 'happy', arms: '34,66 40,62' }), { scale: 2 }),
    ...at(214, 358, apple, { scale: 0.66 }),
  ]),
  one_two_three: room('#FFE9C4', '#E9B27A', [
    ...at(62, 56, tuki({ mouth: 'open', look: [5, 6], tilt: 5, left: waving, shadow: false }), { scale: 1.56 }),
    ...table,
    ...[90, 250, 410].flatMap((x) => [
      ...oval(x, 446, 72, 20, '#E4CFAE'),
      ...oval(x, 440, 72, 20, color.leafDeep),
      ...oval(x, 438, 66, 17, color.leafSoft),
      ...at(x, 440, egg, { scale: 1.6 }),
    ]),
  ]),
  hello_tuki: garden([
    ...at(420, 96, heapedCloud(color.white, '#D6EFF8', 3), { scale: 0.7 }),
    ...at(200, 128, tuki({ eyes: 'happy', mouth: 'open', left: waving, wag: 12, look: [-5, 2], tilt: -5, shadow: false }), {
      scale: 1.3,
    }),
    ...at(112, 716, figure(mia, { view: 'back', arms: '12,-6 112,34' }), { scale: 2.9 }),
  ]),
  this_is_my_dog: garden([
    ...at(404, 112, heapedCloud(color.white, '#D6EFF8', 3), { scale: 0.7 }),
    ...at(60, 440, leafyBush(undefined, 4), { scale: 1.3 }),
    ...at(336, 516, dog({ does: 'sit', mouth: 'open', faces: 'left' }), { scale: 2.7 }),
    ...at(168, 520, figure(lin, { view: 'turned', mouth: 'open', eyes: 'happy', arms: '14,10 84,8' }), { scale: 2.1 }),
  ]),
  good_night_teddy: picture(width, height, [
    ...box(0, 0, width, height, 0, down(0, height, '#34468C', '#5D6FB8')),
    ...box(300, 40, 158, 178, 16, '#8594D4'),
    ...within(box(312, 52, 134, 154, 8, ''), [
      ...box(312, 52, 134, 154, 0, '#1C2B5E'),
      ...at(312, 52, stars(134, 154, 18, 3)),
      ...at(392, 116, moon(30)),
    ]),
    ...box(376, 52, 6, 154, 0, '#8594D4'),
    ...box(14, 236, 473, 300, 40, color.woodDeep),
    ...box(14, 236, 461, 300, 40, color.wood),
    ...box(42, 318, 417, 140, 56, '#DCE6F5'),
    ...box(42, 312, 410, 130, 56, color.white),
    ...at(362, 490, teddy(), { scale: 1.75 }),
    ...at(46, 262, head({ eyes: 'asleep', look: [8, 2] }), { scale: 1.45 }),
    ...path('M-10 434C90 404 180 452 262 430C350 408 430 414 511 432L511 562L-10 562Z', color.grapeDeep),
    ...path(
      'M-10 434C90 404 180 452 262 430C350 408 430 414 511 432L511 474C430 456 350 450 262 472C180 494 90 446 -10 476Z',
      color.white,
    ),
    ...line('M-10 434C90 404 180 452 262 430C350 408 430 414 511 432', 4, '#C3D0E6'),
    ...scatter('40,520 130,536 220,520 310,538 400,516 480,534', dot(0, 0, 11, color.grapeLight, 0.6)),
  ]),
  a_bird_is_in_the_tree: garden([
    ...at(236, 520, leafyTree('wide', greens.summer, 5), { scale: 3.5 }),
    ...path('M232 372C262 322 320 300 392 292C400 292 400 302 392 304C330 314 284 336 250 392Z', '#9A6A42'),
    ...at(316, 306, smallBird({}), { scale: 3.2 }),
    ...at(420, 520, rabbit({ faces: 'left' }), { scale: 1.7 }),
  ]),
  a_flower_for_you: garden([
    ...at(
      138,
      98,
      tuki({
        ...mum,
        eyes: 'happy',
        mouth: 'open',
        look: [-8, 5],
        tilt: -6,
        left: { raise: 34, bend: -40 },
        right: { raise: 34, bend: -40 },
        shadow: false,
      }),
      { scale: 1.72 },
    ),
    ...at(
      -46,
      252,
      tuki({ mouth: 'open', look: [9, -5], tilt: 5, right: { raise: 82, bend: 30, hand: 'hold' }, shadow: false }),
      { scale: 1.14 },
    ),
    ...at(158, 440, daisy(110, 8), { scale: 1.3 }),
  ]),
  the_bus_can_sing: garden([
    ...path('M150 562C180 500 210 470 222 446L288 446C304 470 360 510 420 562Z', '#C9D3DE'),
    ...at(250, 520, singingBus, { scale: 1.06 }),
    ...at(64, 132, quaver(color.red), { scale: 0.95, turn: -12 }),
    ...at(440, 96, quaver(color.grape), { scale: 1.05, turn: 10 }),
    ...at(236, 66, quaver(color.skyDeep), { scale: 0.7, turn: -4 }),
  ]),
  mum_jumps_in: picture(width, height, [
    ...box(0, 0, width, 330, 0, down(0, 320, '#A5E3FA', '#E6F8F6')),
    ...at(400, 84, heapedCloud(color.white, '#D6EFF8', 3), { scale: 0.7 }),
    ...hill('0,280 160,250 330,280 501,256', 360, '#B9EBD0'),
    ...at(30, 300, leafyBush(undefined, 4), { scale: 1.2 }),
    ...box(0, 306, width, 256, 0, down(306, height, '#8FE0E0', '#3AA6C4')),
    ...at(0, 320, glints(width, 230, 18, color.white, 0.45, 3)),
    ...at(250, 448, rings(330, 0.2)),
    ...at(250, 446, splash(250, 84, [color.white, '#BFE6F5'], 4)),
    ...at(236, 380, bigDuck({ eyes: 'happy', beak: 'open', wings: 'spread', feet: 'kick', shadow: false }), {
      scale: 1.95,
      turn: 6,
    }),
    ...at(416, 520, duckling({ faces: 'left', eyes: 'happy', beak: 'open', feet: 'swim' }), { scale: 1.2 }),
    ...at(20, 590, reed(300, 26)),
    ...at(70, 596, reed(220, 16)),
  ]),
}
