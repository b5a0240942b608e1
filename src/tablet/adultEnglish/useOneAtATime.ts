import { useRef } from 'react'

/** Runs what a button does. The second half of a double press comes before anything can cover the button, and counts for nothing. */
export const useOneAtATime = () => {
  const isBusy = useRef(false)
  return async (run: () => Promise<unknown>) => {
    if (isBusy.current) return
    isBusy.current = true
    await run()
    isBusy.current = false
  }
}
