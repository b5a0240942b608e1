/**
 * The tab that a bar with room for `room` tabs shows first, after the choice moved from one tab to another.
 * Undefined where the bar stays as it is. The result may lie beyond the ends, which the scroll view does not leave.
 */
export const getFirstTab = (from: number, to: number, count: number, room: number) => {
  if (count <= room) return
  const half = room / 2 - 1
  if (from <= to) return to > half ? to - half : undefined
  return count - to > half ? to - half - 1 : undefined
}
