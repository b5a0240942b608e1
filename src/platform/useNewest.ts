import { useRef } from 'react'

/** For whoever keeps a callback for longer than one drawing: holds the one that was given last. */
export const useNewest = <T>(value: T) => {
  const newest = useRef(value)
  newest.current = value
  return newest
}
