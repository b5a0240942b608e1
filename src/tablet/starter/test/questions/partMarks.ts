import { SCALE_SIZE } from '@/core/utils/scenes'
import type { Area } from '../types'
import { toBox } from './sceneGeometry'

export enum Direction {
  Left = 0,
  Right = 1,
}

type Point = { x: number; y: number }
export type Mark = { id: number; word: string; direction: Direction; from: Point; to: Point }

/** How far a word stands from its thing, and from another word. */
const lineLength = 140 * SCALE_SIZE

/** On which side of a thing its word stands: of two alike each has its own side, and two words in a row share none. */
const chooseDirection = (areas: Area[], touched: Area, marks: Mark[]) => {
  const [first, second] = areas
  const { x = 0 } = touched
  if (second) return x >= Math.max(first?.x ?? 0, second.x ?? 0) ? Direction.Right : Direction.Left
  const preferred = x > 0 ? Direction.Right : Direction.Left
  const isTaken = marks.some(({ direction }) => direction === preferred)
  return isTaken ? 1 - preferred : preferred
}

type Found = { id: number; word?: string; areas?: Area[] }
/** `limits` are the outermost places for a word, `pitch` the room that one needs. */
export const createMark = (
  { id, word = '', areas = [] }: Found,
  touched: Area,
  marks: Mark[],
  { limits, pitch }: { limits: [left: number, right: number]; pitch: number },
): Mark => {
  const direction = chooseDirection(areas, touched, marks)
  const box = toBox(touched)
  const from = { x: direction === Direction.Right ? box.x + box.width : box.x, y: box.y + box.height / 2 }
  const x = direction === Direction.Right ? Math.min(from.x + lineLength, limits[1]) : Math.max(from.x - lineLength, limits[0])
  // The words of one side stand apart.
  const last = marks.findLast((mark) => mark.direction === direction)
  const isClose = last && Math.abs(last.from.y - from.y) < pitch
  const y = isClose ? last.to.y + (from.y < last.from.y ? -pitch : pitch) : from.y
  return { id, word, direction, from, to: { x, y } }
}
