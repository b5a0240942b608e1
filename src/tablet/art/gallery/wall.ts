import { cellSize, cellWidth } from './PaintingCell'

type Rect = { x: number; y: number; width: number; height: number }

export const overlaps = (a: Rect, b: Rect) =>
  a.x < b.x + b.width && b.x < a.x + a.width && a.y < b.y + b.height && b.y < a.y + a.height

const toFrameMiddle = cellSize.before + cellSize.frame / 2

/** How far the wall has to be moved for a painting to hang in the middle of the window. */
export const getWallOffset = (index: number, windowWidth: number) =>
  Math.max(0, index * cellWidth + toFrameMiddle - windowWidth / 2)

/** The painting that hangs nearest to the middle of the window. */
export const getCentredPainting = (offset: number, windowWidth: number, amount: number) => {
  const index = Math.round((offset + windowWidth / 2 - toFrameMiddle) / cellWidth)
  return Math.max(0, Math.min(index, amount - 1))
}
