import { useEffect, useRef, useState } from 'react'

export type LoadState = { loading: boolean; ready: boolean; netError: boolean }

/** How a screen's load goes. It may be run again: only the newest run counts, and none once the screen has gone. */
export const useLoad = (initial: LoadState) => {
  const [state, setState] = useState(initial)
  const runs = useRef(0)
  useEffect(
    () => () => {
      runs.current += 1
    },
    [],
  )

  const run = useRef(async <T>(load: () => Promise<T>, meanwhile: Partial<LoadState>, onData?: (data: T) => void) => {
    runs.current += 1
    const number = runs.current
    const counts = () => number === runs.current
    setState((last) => ({ ...last, ...meanwhile }))
    try {
      const data = await load()
      if (!counts()) return
      onData?.(data)
      setState({ loading: false, ready: true, netError: false })
    } catch (error) {
      console.log('load failed, error=', error)
      if (counts()) setState({ loading: false, ready: false, netError: true })
    }
  }).current

  return { state, run }
}
