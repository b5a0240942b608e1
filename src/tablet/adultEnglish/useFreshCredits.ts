import { useEffect } from 'react'
import { tokenModel } from '@/core/account/tokenModel'
import { longAway } from '@/core/account/useLogin'
import { eventEmitter } from '@/core/events'
import { productSummaryModel } from '@/core/models/productSummaryModel'
import { isRecent } from '@/core/utils'
import { onReturn } from '@/platform/onReturn'
import { useNewest } from '@/platform/useNewest'
import { useAskAnew } from '../components/page'

/** Calls whenever the learner comes back to the app: at once after a moment, and with the new visit after a while. */
export const useAppForeground = (comeBack: () => void) => {
  useAskAnew(comeBack)
  const newest = useNewest(comeBack)
  useEffect(() => {
    let leftAt = 0
    return onReturn(
      () => isRecent(leftAt, longAway) && newest.current(),
      () => {
        leftAt = Date.now()
      },
    )
  }, [])
}

export const refreshCredits = () => {
  if (tokenModel.isLogin()) productSummaryModel.getTotalProductSummary()
}

/** Keeps the learner's credits current with every class that is booked or cancelled. */
export const useFreshCredits = () => useEffect(() => eventEmitter.on('EVENT_UPDATE_APPOINTMENT_STATUS', refreshCredits), [])
