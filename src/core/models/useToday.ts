import dayjs from 'dayjs'
import { useEffect, useMemo, useReducer } from 'react'
import { AppState } from 'react-native'
import { onReturn } from '@/platform/onReturn'
import { tokenModel } from '../account/tokenModel'
import { getCurMoment } from '../utils'
import { userModel } from './userModel'

/** The school's day at this moment. */
export const getToday = (timestampDiff = userModel.get().timestampDiff) =>
  dayjs.unix(getCurMoment(timestampDiff)).format('YYYY-MM-DD')

/**
 * The school's day, like "2026-03-31". It turns at midnight, and for whoever comes back the next morning. What then loads at once
 * needs a login that still holds, so that is looked after first.
 */
export const useToday = () => {
  const timestampDiff = userModel.use((user) => user.timestampDiff)
  const [turns, turn] = useReducer((count: number) => count + 1, 0)
  // biome-ignore lint/correctness/useExhaustiveDependencies: the clock tells another day after each turn
  const today = useMemo(() => getToday(timestampDiff), [timestampDiff, turns])
  useEffect(() => {
    const look = async () => {
      // Behind another tab of a browser, it waits for the return.
      if (AppState.currentState === 'background' || getToday(timestampDiff) === today) return
      await tokenModel.checkLogin().catch(() => {})
      turn()
    }
    const timer = setInterval(look, 10_000)
    const stopWatching = onReturn(look)
    return () => {
      clearInterval(timer)
      stopWatching()
    }
  }, [timestampDiff, today])
  return today
}
