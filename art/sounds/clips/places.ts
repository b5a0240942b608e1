/*
 * Holds the people and settings that the scenes share, so that a child or a room looks the same
 * wherever it appears. Children are known by their index in one list, and seats by a number from
 * the top down. Settings that move take the beat and return a complete background, on which a
 * scene puts its own drawings; the class takes the seated children as a drawing and lays them over
 * the teacher's panel.
 */
import { color } from '../../palette'
import { classroom } from '../../pictures/classroom'
import { ben, lin, mia } from '../../pieces/figures/cast'
import type { Person } from '../../pieces/figures/index'
import { type Features, portrait } from '../../pieces/figures/portrait'
import { raySun } from '../../pieces/landscape/sky'
import { greens, leafyBush, leafyTree } from '../../pieces/landscape/trees'
import { cloud, firTree, flower, hill } from '../../pieces/nature'
import { standingBook } from '../../pieces/things'
import { house } from '../../pieces/world'
import { at, box, type Drawing, dot, down, oval, within } from '../../shapes'
import { sway } from './motion'

const leo: Person = { hairColor: 'fair', top: [color.grape, color.grapeDeep] }
const amy: Person = { hair: 'ponytail', skin: 'dark', hairColor: 'black', top: [color.leaf, color.leafDeep] }
/**
 * Each child with the background color of the portrait. Scenes pick children by index and the ring
 * around the earth counts on five, so a new order or length changes those pictures.
 */
export const friends: readonly (readonly [Person, string])[] = [
  [mia, color.skySoft],
  [ben, color.leafSoft],
  [lin, color.honeySoft],
  [leo, color.redSoft],
  [amy, color.grapeSoft],
]
/**
 * An index outside 0 to 4 finds no entry, and spreading undefined throws.
 */
export const friend = (index: number, radius: number, mouth: Features['mouth'] = 'smile') =>
  portrait(radius, ...friends[index]!, { mouth })

/** Hills with a house, under moving clouds. */
export const hills = (beat: number): Drawing => [
  ...box(0, 0, 960, 540, 0, down(0, 400, '#8FDBFF', '#E3F7FF')),
  ...at(820, 106, raySun(44, 190)),
  ...at(180 + beat * 2.4, 130, cloud(color.white, 0.9), { scale: 1.3 }),
  ...at(560 + beat * 1.6, 96, cloud(color.white, 0.8)),
  ...hill('0,370 240,320 520,366 760,310 960,336', 540, '#A6EBD2'),
  ...at(742, 420, house(), { scale: 2.3 }),
  ...at(890, 426, leafyTree('round', greens.summer, 2), { scale: 1.1 }),
  ...at(610, 404, firTree(), { scale: 1.3 }),
  ...hill('0,446 280,414 600,444 960,410', 540, color.leaf),
  ...at(560, 478, leafyBush(greens.summer, 3), { scale: 1 }),
  ...at(76, 506, flower(), { scale: 1.6 }),
  ...at(470, 512, flower(color.white, color.red), { scale: 1.5 }),
  ...at(846, 496, flower(), { scale: 1.5 }),
]

/** Tuki's room, by day or in the evening. */
export const room = (isEvening = false): Drawing => [
  ...box(0, 0, 960, 540, 0, isEvening ? '#C9C3F2' : '#FFEFD3'),
  ...box(0, 430, 960, 110, 0, isEvening ? '#A79BDF' : '#F3CE9B'),
  ...box(0, 424, 960, 12, 0, isEvening ? '#B9B0EA' : '#FFF8EA'),
  // a window
  ...box(52, 48, 172, 150, 18, color.white),
  ...within(box(62, 58, 152, 130, 10, ''), [
    ...box(62, 58, 152, 130, 0, isEvening ? color.night : '#BFEBFB'),
    ...(isEvening ? dot(176, 92, 15, color.sunLight) : at(176, 92, raySun(15, 60))),
    ...(isEvening ? [...dot(92, 84, 2.4, color.white), ...dot(128, 108, 2, color.white)] : at(110, 112, cloud(), { scale: 0.6 })),
    ...hill('50,170 110,146 170,164 230,150', 200, isEvening ? '#3F63A8' : color.leaf),
  ]),
  ...box(134, 58, 8, 130, 0, color.white),
  ...oval(230, 492, 210, 26, isEvening ? '#9186CF' : '#FFDCA8'),
]
/**
 * Books stand 2 apart: the first takes 14 to 34, the next begins at 36 and the last ends at 76, so
 * the right half of the board stays free.
 */
export const shelf: Drawing = [
  ...box(0, 0, 150, 10, 5, color.woodDeep),
  ...at(14, 0, standingBook(20, 58, color.red, color.redDeep)),
  ...at(36, 0, standingBook(16, 48, color.sky, color.skyDeep)),
  ...at(54, 0, standingBook(22, 64, color.leaf, color.leafDeep)),
]

/** A class on the whole screen: the teacher large, four seats for children beside her. */
export const lesson = (beat: number, seats: Drawing): Drawing => [
  ...box(0, 0, 960, 540, 0, down(0, 540, '#CFC4FF', '#EDE9FF')),
  ...box(34, 40, 664, 460, 34, color.white),
  ...within(box(46, 52, 640, 436, 24, ''), [
    ...box(46, 52, 640, 436, 0, '#BFEBFB'),
    ...dot(600, 90, 120, color.white, 0.3),
    ...at(252, 508, at(-130, -360, classroom.teacher.drawing), { scale: 1.36, turn: sway(beat, 1.2, 4) }),
  ]),
  ...seats,
]
/**
 * Centres at y 92, 210, 328 and 446. Portraits of radius 50 leave 18 between them, and a fifth
 * seat at 564 would lie below the picture's edge at 540.
 */
export const seat = (index: number): readonly [x: number, y: number] => [828, 92 + index * 118]
