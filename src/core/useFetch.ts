import { useEffect, useRef, useState } from 'react'

export type FetchState = { loading: boolean; ready: boolean; netError: boolean; onRetryFetch(): void }

/**
 * Loads what a screen needs as soon as it shows, and tells the page's frame how that goes.
 * Every run uses the functions of the first drawing. Only the last run counts, and none once the screen has gone.
 */
export const useFetch = <T>(fetcher?: () => Promise<T>, onData?: (data: T) => void): FetchState => {
  const [state, setState] = useState({ loading: true, ready: false, netError: false })
  const runs = useRef(0)

  const onRetryFetch = useRef(async () => {
    if (!fetcher) return
    runs.current += 1
    const run = runs.current
    const counts = () => run === runs.current
    setState(({ netError }) => ({ loading: true, ready: false, netError }))
    try {
      const data = await fetcher()
      if (!counts()) return
      onData?.(data)
      setState({ loading: false, ready: true, netError: false })
    } catch (error) {
      console.log('use fetch error=', error)
      if (counts()) setState({ loading: false, ready: false, netError: true })
    }
  }).current

  useEffect(() => {
    onRetryFetch()
    return () => {
      runs.current += 1
    }
  }, [onRetryFetch])

  return { ...state, onRetryFetch }
}
