import { useEffect, useRef, useState } from 'react'

/**
 * Shows the beginning of a long list, and `step` more `wait` ms after its end was reached last. Another list starts anew.
 */
export const useGrowing = <T>(list: T[], step: number, wait = 0) => {
  const [grown, setGrown] = useState({ list, count: step })
  const count = grown.list === list ? grown.count : step
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  // biome-ignore lint/correctness/useExhaustiveDependencies: a step that was meant for the last list is dropped
  useEffect(() => () => clearTimeout(timer.current), [list])

  const grow = () => {
    clearTimeout(timer.current)
    if (count < list.length) timer.current = setTimeout(() => setGrown({ list, count: count + step }), wait)
  }
  return { shown: list.slice(0, count), grow }
}
