/** Which of `count` stops, `step` apart, is nearest. Exactly between two it is the earlier one. */
export const getNearestStop = (offset: number, step: number, count: number) =>
  Math.max(0, Math.min(Math.ceil(offset / step - 0.5), count - 1))
