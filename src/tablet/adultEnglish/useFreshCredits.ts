import { useEffect } from 'react'
import { tokenModel } from '@/core/account/tokenModel'
import { eventEmitter } from '@/core/events'
import { productSummaryModel } from '@/core/models/productSummaryModel'
import { isRecent } from '@/core/utils'
import { onReturn } from '@/platform/onReturn'
import { useNewest } from '@/platform/useNewest'

/** Calls each time the learner comes back to the app after at least so many milliseconds. */
export const useAppForeground = (comeBack: () => void, longAway = 0) => {
  const newest = useNewest(comeBack)
  useEffect(() => {
    let leftAt = Date.now()
    return onReturn(
      () => !isRecent(leftAt, longAway) && newest.current(),
      () => {
        leftAt = Date.now()
      },
    )
  }, [longAway])
}

/** Keeps the learner's credits current: with every class that is booked or cancelled, and after a while away. */
export const useFreshCredits = (longAway = 0) => {
  const refresh = () => {
    if (tokenModel.isLogin()) productSummaryModel.getTotalProductSummary()
  }
  useAppForeground(refresh, longAway)
  // biome-ignore lint/correctness/useExhaustiveDependencies: it is the same each time
  useEffect(() => eventEmitter.on('EVENT_UPDATE_APPOINTMENT_STATUS', refresh), [])
}
