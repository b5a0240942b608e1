import { useIsFocused } from '@react-navigation/native'
import { useEffect, useReducer, useRef } from 'react'
import { useVisit } from '@/core/account/useLogin'
import { deviceBus } from '@/core/events'

/**
 * Asks the school again for what a screen shows: after a class and for each visit, once somebody looks at it. What is on screen stays
 * until the answer has come, and when none does.
 */
export const useAskAnew = (ask: () => unknown) => {
  const visit = useVisit()
  const [classes, countClass] = useReducer((count: number) => count + 1, 0)
  useEffect(() => deviceBus.on('EVENT_EXIT_CLASSROOM', countClass), [])

  const isInFront = useIsFocused()
  const last = useRef({ visit, classes })
  useEffect(() => {
    if (!isInFront || (last.current.visit === visit && last.current.classes === classes)) return
    last.current = { visit, classes }
    if (visit) Promise.allSettled([ask()])
  })
}
