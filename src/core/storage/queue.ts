/** Runs operations one after the other, also for callers who don't wait; a failed one holds up none. */
export const createQueue = () => {
  let last: Promise<unknown> = Promise.resolve()
  return <T>(operation: () => Promise<T>): Promise<T> => {
    const result = last.then(operation)
    last = result.catch(() => {})
    return result
  }
}
