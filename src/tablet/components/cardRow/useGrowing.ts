import { useEffect, useRef, useState } from 'react'

/**
 * Shows the beginning of a long list, and `step` more `wait` ms after its end was reached last. Another list starts anew. One
 * that has only been loaded again is known by its `id`, and keeps its length.
 */
export const useGrowing = <T>(list: T[], step: number, wait = 0, id: unknown = list) => {
  const [grown, setGrown] = useState({ id, count: step })
  const count = grown.id === id ? grown.count : step
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  // biome-ignore lint/correctness/useExhaustiveDependencies: a step that was meant for the last list is dropped
  useEffect(() => () => clearTimeout(timer.current), [id])

  const grow = () => {
    clearTimeout(timer.current)
    if (count < list.length) timer.current = setTimeout(() => setGrown({ id, count: count + step }), wait)
  }
  return { shown: list.slice(0, count), grow }
}
