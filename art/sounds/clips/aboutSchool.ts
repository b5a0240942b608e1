/*
 * Builds eight scenes that play one after another, 48 beats in all. A scene keeps no state: its
 * draw gets the beats since the scene began and returns the whole picture, so all movement is
 * worked out from that one number. Drawings later in a list cover earlier ones, which is why the
 * backgrounds come first. The beat runs up to 0.9 past a scene's end while the next scene slides
 * over it, so a drawing must still look right there.
 */
import { color } from '../../palette'
import { cloud } from '../../pieces/nature'
import { brush, bulb, confetti, jigsaw, note, openBook, palette, quaver, sparkle, star, talk } from '../../pieces/things'
import { earth } from '../../pieces/world'
import { at, box, type Drawing, dot, down, type Gradient, line, oval } from '../../shapes'
import { type Pose, tuki, tukiPortrait } from '../../tuki'
import { beret, mortarboard } from '../../tuki/hats'
import { cheering, reading, singing, waving } from '../../tuki/poses'
import * as effects from '../effects'
import type { Scene } from './film'
import { between, bounce, glide, popUp, sway } from './motion'
import { friend, friends, hills, lesson, seat } from './places'

// What the school is: children from everywhere, many subjects, one teacher who knows them.

const welcome: Scene = {
  bars: 2,
  // Tuki slides in during the first 1.6 beats and hops twice on the way: bounce gets beat * 1.25,
  // which is exactly 2 at beat 1.6, so the last hop ends on the ground. The waving arm is added
  // only after beat 2.
  draw: (beat) => [
    ...hills(beat),
    ...at(
      between(glide(beat, 0, 1.6), -380, 110),
      120,
      tuki({
        mouth: 'open',
        look: [7, -2],
        jump: beat < 1.6 ? bounce(beat * 1.25, 26) : 0,
        wag: sway(beat, 12),
        ...(beat > 2 && { left: { ...waving, raise: waving.raise! + sway(beat, 13, 1) } }),
      }),
      { scale: 1.65 },
    ),
  ],
}

/** Children all around the earth, and lines that join them. */
const everywhere: Scene = {
  bars: 2,
  sounds: friends.map((_, index) => [1 + index / 2, effects.click()] as const),
  draw: (beat) => {
    // Five friends stand 72 degrees apart, the first at the top because of the -90, and the ring
    // turns 3 degrees a beat. At beat 0 the second is at -18 degrees, about 784, 225. A sixth
    // friend would come full circle and cover the first.
    const places = friends.map((_, index) => {
      const angle = ((index * 72 - 90 + beat * 3) * Math.PI) / 180
      return [480 + 320 * Math.cos(angle), 282 + 186 * Math.sin(angle)] as const
    })
    // Lines and oval grow from beat 4 to 5.5, when the last friend, who pops up at beat 3, is
    // already there.
    const joined = glide(beat, 4, 1.5)
    return [
      ...box(0, 0, 960, 540, 0, down(0, 540, '#3C63B8', '#8FB4F5')),
      ...[90, 250, 700, 880].flatMap((x, index) =>
        at(x, 60 + index * 116, sparkle(color.white, 0.55 + sway(beat + index, 0.3)), { scale: 0.5 }),
      ),
      ...oval(480, 282, 320 * joined, 186 * joined, color.white, 0.16),
      ...places.flatMap(([x, y]) =>
        line(`M480 282L${between(joined, 480, x)} ${between(joined, 282, y)}`, 5, color.white, 0.5 * joined),
      ),
      ...at(480, 282, earth, { scale: 2.7, turn: beat * 6 }),
      ...places.flatMap(([x, y], index) => popUp(beat, 1 + index / 2, x, y, friend(index, 62, 'open'))),
    ]
  },
}

type Subject = { ground: Gradient; pose: Pose; things: readonly Drawing[] }
const subjects: readonly Subject[] = [
  {
    ground: down(0, 540, '#8FE3FF', '#D4F1FA'),
    pose: { ...reading(openBook(color.red, color.redDeep)), mouth: 'open', look: [0, 2] },
    things: [talk(110, 78, color.white, color.sky), at(0, 0, star(), { scale: 0.8 }), talk(110, 78, color.red, color.white)],
  },
  {
    ground: down(0, 540, '#FFC9B5', '#FFF0E8'),
    pose: {
      wears: beret,
      mouth: 'open',
      eyes: 'happy',
      left: { ...waving, hand: 'hold', holds: at(0, 26, brush(), { scale: 0.62 }) },
    },
    things: [palette, at(0, 0, brush(color.sky), { turn: 30 }), at(0, 0, brush(color.leaf), { turn: -24 })],
  },
  { ground: down(0, 540, '#CFC4FF', '#F1EEFF'), pose: singing, things: [note(), quaver(color.pink), quaver(color.sky)] },
  {
    ground: down(0, 540, '#A4F0CF', '#EAFBF3'),
    pose: { wears: mortarboard, mouth: 'smile', look: [6, -4], right: { raise: 120, bend: 20, hand: 'point' } },
    things: [bulb, jigsaw(color.honey), jigsaw(color.grape)],
  },
]
const subjectScene = ({ ground, pose, things }: Subject): Scene => ({
  bars: 1,
  // Tilt and wag follow the spread pose, so they win over any values in it.
  draw: (beat) => [
    ...box(0, 0, 960, 540, 0, ground),
    ...dot(480, 300, 236, color.white, 0.35),
    ...at(288, 124, tuki({ ...pose, tilt: sway(beat, 4), wag: sway(beat, 12) }), { scale: 1.6 }),
    ...things.flatMap((thing, index) => {
      // There are places for three things. A fourth would get undefined here, and taking it apart
      // would throw.
      const [x, y] = [
        [190, 190],
        [764, 160],
        [800, 390],
      ][index]!
      // A sway lasts two beats, so adding the index shifts it by half a turn and neighbours float
      // in opposite directions.
      return popUp(beat, 0.6 + index * 0.5, x!, y! + sway(beat + index, 8), thing, { scale: 1.25 })
    }),
  ],
})

const together: Scene = {
  bars: 2,
  sounds: [[4, effects.success()]],
  // The open mouth passes from child to child on each beat: at beat 4, 4 % 3 gives child 1.
  draw: (beat) => [
    ...lesson(beat, [
      ...[0, 1, 2].flatMap((index) => at(...seat(index), friend(index, 50, index === Math.floor(beat) % 3 ? 'open' : 'smile'))),
      ...at(...seat(3), tukiPortrait(52, color.honeySoft, { mouth: 'open', tilt: sway(beat, 5) })),
    ]),
    ...popUp(beat, 1, 530, 150, talk(150, 108, color.white, color.honey)),
    ...popUp(beat, 4, 560, 350, star(), { scale: 1.4 }),
  ],
}

const bits = '90,80 210,40 330,110 470,50 600,96 730,44 860,100 150,200 820,210 60,320 900,330 280,260 690,270'
const comeIn: Scene = {
  bars: 2,
  // In the row of friends, index picks who it is and place picks the spot and the time, from beat
  // 0.8 to 2. Half a beat of shift per place lets one friend stand on the ground while the next is
  // highest.
  draw: (beat) => [
    ...hills(beat),
    ...at(60, 60, cloud(color.white, 0.8), { scale: 0.8 }),
    ...[1, 0, 4, 2].flatMap((index, place) =>
      popUp(beat, 0.8 + place * 0.4, [120, 270, 690, 840][place]!, 424 - bounce(beat + place / 2, 14), friend(index, 74, 'open')),
    ),
    ...at(300, 124 - bounce(beat, 16), tuki({ ...cheering, wag: sway(beat, 14, 1) }), { scale: 1.6 }),
    ...at(0, between(glide(beat, 3.5, 5), -360, 30), confetti(bits, 2)),
  ],
}

export const aboutSchool: readonly Scene[] = [welcome, everywhere, ...subjects.map(subjectScene), together, comeIn]
