import { getRealSize, getScenePositionX, getScenePositionY } from '@/core/utils/scenes'
import { size } from '../../../components/theme'
import type { Point } from '../types'

export enum SceneOptionMove {
  Freeze = 0,
  Outside = 1,
  TranslateRotation = 2,
  TranslateStraight = 3,
}
const { Freeze, Outside, TranslateRotation, TranslateStraight } = SceneOptionMove

/** How a chosen object leaves its place. */
export const getMoveKind = (point: Point, away: Point | undefined, mode?: string) => {
  if (!away) return Outside
  if (Math.abs(away.x - point.x) < 10 && Math.abs(away.y - point.y) < 10) return Freeze
  return mode === 'straight' ? TranslateStraight : TranslateRotation
}

export const toPage = ({ x, y }: Point) => ({ x: getScenePositionX(x), y: getScenePositionY(y) })

type Course = { at: number[]; to: number[] }
export type Move = { x: Course; y: Course; turn: number; scale: number }

/** The way from one point to another, over a time from 0 to 1. `height` is that of the object. */
export const getMove = (point: Point, away: Point | undefined, kind: SceneOptionMove, height: number): Move => {
  const from = toPage(point)
  if (!away) {
    const x = point.x < 0 ? -50 : 50
    const y = -(from.y - height / 2) - height
    return { x: { at: [0, 0.7, 1], to: [0, 0.7 * x, x] }, y: { at: [0, 0.25, 1], to: [0, 0.25 * y, y] }, turn: 0, scale: 0 }
  }
  const to = toPage(away)
  const [x, y] = [to.x - from.x, to.y - from.y]
  if (kind !== TranslateRotation) {
    return { x: { at: [0, 0.7, 1], to: [0, 0.7 * x, x] }, y: { at: [0, 0.25, 1], to: [0, 0.25 * y, y] }, turn: 0, scale: 1 }
  }
  // It rises first where it has to go up, never out of sight, and dips where it has not.
  const first = y < 0 ? -Math.min(from.y - height / 2, 2 * height - y) : size(50)
  return {
    x: { at: [0, 0.7, 1], to: [0, 0.85 * x, x] },
    y: { at: [0, 0.25, 1], to: [0, first, y] },
    turn: 720,
    scale: 1,
  }
}

/** Animations of a scene are drawn at half its size. */
export const toRealSize = (length = 0) => 2 * getRealSize(length)
