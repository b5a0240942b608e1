import { useEffect, useRef } from 'react'

/** Something that happens in a moment: only the latest start counts, and none once the screen has gone. */
export const useTimer = () => {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  const actions = useRef({
    start: (run: () => void, delay: number) => {
      clearTimeout(timer.current)
      timer.current = setTimeout(run, delay)
    },
    cancel: () => clearTimeout(timer.current),
  }).current
  useEffect(() => actions.cancel, [actions])
  return actions
}
