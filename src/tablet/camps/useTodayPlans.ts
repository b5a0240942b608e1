import { useEffect } from 'react'
import { useVisit } from '@/core/account/useLogin'
import { userModel } from '@/core/models/userModel'
import { getCurMoment } from '@/core/utils'
import type { lessonPlansModel } from './plansModels'

/** Today's classes of a reading course or a camp. When all that the school has named are over, there may be more. */
export const useTodayPlans = ({ use, getTodayPlans }: typeof lessonPlansModel, id?: number) => {
  const today = use()
  const now = getCurMoment(userModel.use((user) => user.timestampDiff))
  const areOver = !!today.isAllow && !!today.plans?.length && today.plans.every(({ endAt }) => endAt <= now)
  const visit = useVisit()
  // biome-ignore lint/correctness/useExhaustiveDependencies: on waking, the line may come late, and with it another visit
  useEffect(() => {
    if (areOver && id) getTodayPlans(id)
  }, [areOver, id, getTodayPlans, visit])
  return today
}
