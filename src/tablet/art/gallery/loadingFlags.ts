import { useEffect, useRef, useState } from 'react'

/** True once something has taken longer than a second: what is quick needs no spinner. */
export const useDelayLoading = (isLoading: boolean, delay = 1000) => {
  const [isLong, setIsLong] = useState(false)
  useEffect(() => {
    if (!isLoading) return
    const timer = setTimeout(() => setIsLong(true), delay)
    return () => {
      clearTimeout(timer)
      setIsLong(false)
    }
  }, [isLoading, delay])
  return isLong
}

/**
 * A curtain before a screen's first seconds, in which much comes and goes. It opens when `windowMs` have passed since the last
 * of the changes, of which those within the first `windowMs` count.
 */
export const usePolymerizeLoading = (changes: unknown[], windowMs = 2000) => {
  const [isClosed, setIsClosed] = useState(true)
  const [begunAt] = useState(Date.now)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  const openLater = () => {
    if (Date.now() - begunAt > windowMs) return
    clearTimeout(timer.current)
    timer.current = setTimeout(() => setIsClosed(false), windowMs)
  }
  // biome-ignore lint/correctness/useExhaustiveDependencies: the caller says what counts as a change
  useEffect(openLater, changes)
  useEffect(() => () => clearTimeout(timer.current), [])
  return isClosed
}
