import { color } from '../../art/palette'
import { greens, leafyBush, leafyTree } from '../../art/pieces/landscape/trees'
import { flower, hill } from '../../art/pieces/nature'
import { at, type Drawing, scatter } from '../../art/shapes'
import { height } from './film'

// Where the films in Tuki's world play.

/** Swings between -1 and 1, once in `period` seconds. */
export const swing = (time: number, period: number) => Math.sin((time / period) * 2 * Math.PI)

export const meadow: Drawing = [
  ...hill('0,236 160,204 340,240 500,200 640,222', height, '#A6EBD2'),
  ...at(546, 236, leafyTree('round', greens.summer, 2), { scale: 0.87 }),
  ...hill('0,292 190,262 400,290 640,258', height, color.leaf),
  ...at(470, 300, leafyBush(greens.summer, 3), { scale: 0.7 }),
  ...scatter('40,330 420,338 590,322', flower()),
]
