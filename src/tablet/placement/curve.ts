export type Point = { x: number; y: number }

/** Where a rising curve stands above each x. The curve is told by its start, the point that bends it, and its end. */
export const bezierCalculate = ([start, control, end]: [Point, Point, Point], xs: number[]): Point[] => {
  const slope = start.x - control.x
  const bend = start.x - 2 * control.x + end.x
  return xs.map((x) => {
    const t = slope / bend - Math.sqrt(x / bend + (slope / bend) ** 2 - start.x / bend)
    return { x, y: (1 - t) ** 2 * start.y + 2 * t * (1 - t) * control.y + t ** 2 * end.y }
  })
}
