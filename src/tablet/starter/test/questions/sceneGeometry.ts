import { getItemPositionX, getItemPositionY, SCALE_SIZE } from '@/core/utils/scenes'
import type { Area } from '../types'

// The scenes of the quiz are 375 units high. Places in them are counted from the middle.

export const sceneHeight = 375
export const narrowScene = 334
export const wideScene = 480

export type Box = { x: number; y: number; width: number; height: number }

/** Where something of a scene is, from the scene's upper left corner. */
export const toBox = ({ x = 0, y = 0, width = 0, height = 0 }: Area, sceneWidth = wideScene): Box => ({
  x: getItemPositionX(x, sceneWidth) * SCALE_SIZE,
  y: getItemPositionY(y) * SCALE_SIZE,
  width: width * SCALE_SIZE,
  height: height * SCALE_SIZE,
})

export const isInside = ({ x, y, width, height }: Box, point: { x: number; y: number }) =>
  point.x > x && point.x < x + width && point.y > y && point.y < y + height

/** The upper left corner of something that lies in the middle of a box. */
export const centreIn = (box: Box, width: number, height: number) => ({
  x: box.x + (box.width - width) / 2,
  y: box.y + (box.height - height) / 2,
})
