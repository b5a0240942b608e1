import { useEffect, useRef } from 'react'
import { useNewest } from '@/platform/useNewest'

/**
 * What a pause does to a wait: it `passes` like the rest of the time, it `stands` still, or the wait is over with the pause.
 */
type InPause = 'passes' | 'stands' | 'ends'
type Wait = { run(): void; endsAt: number; rest: number; inPause: InPause }

/** Nothing begins in the very moment in which a child goes on. */
const leastRest = 100

/** So long a sound that hangs on the line holds a question up, in milliseconds. */
export const longestSilence = 5000

/** One wait at a time, which a pause holds up. */
export const useWait = (isPaused: boolean) => {
  const wait = useRef<Wait>(undefined)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  const paused = useNewest(isPaused)
  const isGone = useRef(false)

  const { start, cancel, go } = useRef({
    cancel: () => {
      clearTimeout(timer.current)
      wait.current = undefined
    },
    go: (time: number) => {
      clearTimeout(timer.current)
      timer.current = setTimeout(() => {
        const over = wait.current
        wait.current = undefined
        over?.run()
      }, time)
    },
    start: (time: number, run: () => void, inPause: InPause = 'passes') => {
      if (isGone.current) return
      wait.current = { run, endsAt: Date.now() + time, rest: time, inPause }
      if (paused.current) clearTimeout(timer.current)
      else go(time)
    },
  }).current

  useEffect(() => {
    const held = wait.current
    if (!held) return
    if (isPaused) {
      clearTimeout(timer.current)
      held.rest = held.endsAt - Date.now()
      return
    }
    if (held.inPause === 'ends') return go(0)
    const rest = Math.max(leastRest, held.inPause === 'stands' ? held.rest : held.endsAt - Date.now())
    held.endsAt = Date.now() + rest
    go(rest)
  }, [isPaused, go])
  useEffect(() => {
    isGone.current = false
    return () => {
      isGone.current = true
      cancel()
    }
  }, [cancel])
  return { start, cancel }
}

/** What happens during a pause is kept, and done in its order when the learner goes on. */
export const useKeeping = (isPaused: boolean) => {
  const kept = useRef<(() => void)[]>([])
  const paused = useNewest(isPaused)
  useEffect(() => {
    if (isPaused) return
    const due = kept.current
    kept.current = []
    for (const act of due) act()
  }, [isPaused])
  return useRef((act: () => void) => {
    if (paused.current) kept.current.push(act)
    else act()
  }).current
}
