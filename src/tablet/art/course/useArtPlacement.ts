import { AppId } from '@/core/constants/subjects'
import { userModel } from '@/core/models/userModel'
import { getAge, showPlacementResult } from '@/core/utils'

export const isSuitableAge = (age: number) => !showPlacementResult(age, true, AppId.Art)

/** Whether a learner can begin with art, by the profile as it is now. */
export const useArtPlacement = () => {
  const { birthday, userApps } = userModel.use()
  return {
    isUnsuitable: !!birthday && !isSuitableAge(getAge(birthday)),
    /** Nobody has found out this learner's level yet. */
    hasNoLevel: !userApps?.[AppId.Art]?.level,
  }
}
