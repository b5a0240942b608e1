import { useIsFocused } from '@react-navigation/native'
import { useEffect, useReducer, useRef } from 'react'
import { useVisit } from '@/core/account/useLogin'
import { deviceBus } from '@/core/events'
import type { FetchState } from '@/core/useFetch'

/**
 * Asks the school again for what a screen shows: after a class and for each visit, once somebody looks at it. What is on screen stays
 * until the answer has come, and when none does. A load that has failed, or is still on its way, begins anew instead.
 */
export const useAskAnew = (ask: () => unknown, load?: FetchState) => {
  const visit = useVisit()
  const [classes, countClass] = useReducer((count: number) => count + 1, 0)
  useEffect(() => deviceBus.on('EVENT_EXIT_CLASSROOM', countClass), [])

  const isInFront = useIsFocused()
  const last = useRef({ visit, classes })
  useEffect(() => {
    if (!isInFront || (last.current.visit === visit && last.current.classes === classes)) return
    last.current = { visit, classes }
    const isThere = !load || (load.ready && !load.loading)
    if (visit) Promise.allSettled([isThere ? ask() : load.onRetryFetch()])
  })
}
