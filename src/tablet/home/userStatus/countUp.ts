/** The next number on the way to a new balance: in large steps at first, and coin by coin at the end. */
export const countUp = (shown: number, target: number) => {
  const gap = target - shown
  const step = gap > 1000 ? 500 : gap > 100 ? 70 : gap > 40 ? 20 : gap > 10 ? 5 : 1
  return Math.min(shown + step, target)
}
