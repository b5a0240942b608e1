import { color } from '../palette'
import { cloud, firTree, hill, roundTree, sun } from '../pieces/nature'
import { airBalloon, bulb, confetti, note, openBook, paperPlane, quaver, sparkle, talk, trophy } from '../pieces/things'
import * as world from '../pieces/world'
import { at, box, type Drawing, dot, down, type Point, scatter } from '../shapes'
import { picture } from '../svg'
import { type Pose, tuki } from '../tuki'
import { cheering, singing, waving } from '../tuki/poses'
import { solids } from './subjects'

// The right-hand page of an open book.
const [width, height] = [508, 682]

type Mood = { sky: readonly [string, string]; far: string; near: string; night?: boolean }
const day: Mood = { sky: ['#8FDBFF', '#E3F7FF'], far: '#A6EBD2', near: color.leaf }
const evening: Mood = { sky: ['#FFC99A', '#FFF0DB'], far: '#F6B98B', near: '#E58F63' }
const night: Mood = { sky: ['#2B3A7A', '#6A5FC4'], far: '#4B4AA3', near: '#3A3B88', night: true }
const snow: Mood = { sky: ['#BFDDF7', '#F2F9FF'], far: '#D3E6F7', near: '#E4F0FB' }
const sea: Mood = { sky: ['#9FE3FF', '#EAF9FF'], far: color.skyLight, near: color.sky }
const lilac: Mood = { sky: ['#CFC4FF', '#F3F0FF'], far: '#BDB2FF', near: '#A596FA' }
const rose: Mood = { sky: ['#FFC7D6', '#FFF1F5'], far: '#FFAFC4', near: '#FF93AF' }
const honey: Mood = { sky: ['#FFE08A', '#FFF8DF'], far: '#FFD25E', near: '#FFBF3A' }

const cover = ({ sky, far, near, night: isNight }: Mood, things: Drawing) =>
  picture(width, height, [
    ...box(0, 0, width, height, 0, down(0, 520, ...sky)),
    ...dot(254, 292, 190, color.white, isNight ? 0.08 : 0.35),
    ...(isNight
      ? scatter('70,90 170,50 330,80 440,150 60,260 450,330', sparkle(color.sunLight), { scale: 0.5 })
      : [...at(104, 118, cloud(color.white, 0.9), { scale: 1.05 }), ...at(404, 168, cloud(color.white, 0.85), { scale: 0.9 })]),
    ...hill('0,500 130,462 290,492 508,448', height, far),
    ...hill('0,566 170,540 350,566 508,536', height, near),
    ...things,
  ])

const mascot = (x: number, y: number, scale: number, pose: Pose) => at(x - 120 * scale, y - 228 * scale, tuki(pose), { scale })
/** Somebody who makes a sound. */
const speaks = (who: Drawing, [x, y]: Point): Drawing => [...who, ...at(x, y, talk(130, 86, color.white, color.red))]

export const unitCovers = {
  base_1: cover(day, [
    ...at(392, 520, world.house(), { scale: 1.7 }),
    ...at(72, 560, roundTree(), { scale: 1.6 }),
    ...mascot(220, 630, 1.35, { mouth: 'open', left: waving }),
  ]),
  base_2: cover(night, [
    ...at(266, 280, world.rocket, { scale: 3.1, turn: 18 }),
    ...at(412, 150, world.planet(), { scale: 1.2 }),
    ...at(92, 600, world.earth, { scale: 1.9 }),
  ]),
  base_3: cover(evening, [
    ...at(254, 470, world.mountains('#D9A0A8', '#C5828F'), { scale: 2.1 }),
    ...at(390, 150, sun(42)),
    ...at(132, 616, world.tent(), { scale: 1.9 }),
    ...mascot(336, 634, 1.05, { eyes: 'happy', mouth: 'open', right: waving }),
  ]),
  base_4: cover(lilac, [
    ...mascot(254, 632, 1.5, singing),
    ...at(92, 270, note(), { scale: 1.2, turn: -10 }),
    ...at(424, 240, quaver(color.pink), { scale: 1.3, turn: 10 }),
  ]),
  base_5: cover(sea, [
    ...at(254, 540, world.boat, { scale: 3.2 }),
    ...hill('0,590 90,572 180,590 270,572 360,590 508,574', height, color.skyDeep),
    ...at(116, 640, world.fish(), { scale: 0.9 }),
    ...at(400, 84, sun(34)),
  ]),
  base_6: cover(honey, [
    ...at(254, 590, world.burger, { scale: 2.7 }),
    ...at(92, 610, world.cup(color.red, color.redDeep), { scale: 1.2 }),
    ...at(412, 604, world.cake, { scale: 1.15 }),
  ]),
  base_7: cover(day, [
    ...at(254, 500, world.town('#B9DDF0', '#93C5E2', color.white), { scale: 1.6 }),
    ...at(210, 612, world.bus(), { scale: 2 }),
    ...at(418, 640, world.car(), { scale: 1.3 }),
  ]),
  base_8: cover(snow, [
    ...at(86, 560, firTree('#7FCFB5', '#5DB79A'), { scale: 2 }),
    ...at(424, 550, firTree('#7FCFB5', '#5DB79A'), { scale: 1.6 }),
    ...at(338, 622, world.snowman, { scale: 1.9 }),
    ...mascot(178, 636, 1.15, { eyes: 'happy', mouth: 'open', right: waving }),
  ]),
  base_9: cover(rose, [
    ...at(254, 590, world.gift(), { scale: 2.5 }),
    ...at(120, 612, world.gift(color.sky, color.white), { scale: 1.3 }),
    ...at(392, 610, world.gift(color.leaf, color.sun), { scale: 1.2 }),
    ...confetti('80,240 160,180 260,130 350,200 430,260 120,330 400,350', 2),
  ]),
  base_10: cover(lilac, [
    ...at(254, 300, bulb, { scale: 2.8 }),
    ...mascot(150, 640, 1.05, { eyes: 'wide', mouth: 'oh', look: [5, -5], right: { raise: 132, hand: 'point' } }),
    ...at(384, 610, openBook(color.red, color.redDeep), { scale: 1.3 }),
  ]),
  base_11: cover(day, [
    ...at(266, 262, airBalloon([color.red, color.sun, color.white]), { scale: 3.1 }),
    ...at(92, 380, airBalloon([color.sky, color.white, color.skyLight]), { scale: 1 }),
    ...at(424, 420, paperPlane(), { scale: 0.8 }),
  ]),
  base_12: cover(honey, [
    ...mascot(254, 636, 1.55, cheering),
    ...at(96, 610, trophy, { scale: 1.4 }),
    ...confetti('70,240 150,160 250,110 350,160 440,250 110,340 420,360', 2),
  ]),
  phonics_1: cover(rose, speaks(at(220, 628, world.cat(), { scale: 3.3 }), [392, 300])),
  phonics_2: cover(day, speaks(at(214, 628, world.dog(), { scale: 3.3 }), [392, 300])),
  phonics_3: cover(honey, speaks(at(206, 618, world.bird(), { scale: 2.9 }), [402, 290])),
  phonics_4: cover(sea, speaks(at(232, 430, world.fish(), { scale: 3 }), [402, 262])),
  phonics_5: cover(evening, speaks(at(230, 616, world.bus(), { scale: 2.6 }), [392, 330])),
  phonics_6: cover(lilac, [
    ...mascot(200, 634, 1.4, { ...singing, eyes: 'open' }),
    ...at(392, 226, talk(130, 86, color.white, color.grape)),
  ]),
  math: cover(day, [...at(254, 430, solids, { scale: 3.4 }), ...at(92, 250, world.clock(color.grape), { scale: 0.9 })]),
}
