/** Which of `count` stops, `step` apart, is nearest. Exactly between two it is the earlier one. */
export const getNearestStop = (offset: number, step: number, count: number) =>
  Math.max(0, Math.min(Math.ceil(offset / step - 0.5), count - 1))

/** Where a glide from `offset` ends: at least one stop further. */
export const getStopAhead = (offset: number, glide: number, step: number, count: number) => {
  const next = glide > 0 ? Math.floor(offset / step) + 1 : Math.ceil(offset / step) - 1
  const nearest = getNearestStop(offset + glide, step, count)
  return Math.max(0, Math.min(glide > 0 ? Math.max(next, nearest) : Math.min(next, nearest), count - 1))
}
