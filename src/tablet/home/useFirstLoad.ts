import { useEffect, useState } from 'react'
import { learnerLeft, tokenModel } from '@/core/account/tokenModel'
import type { RequestAction } from '@/core/model/createModel'
import { userModel } from '@/core/models/userModel'

type List = Pick<RequestAction<never[], unknown>, 'useMeta' | 'succeeded'>

/**
 * Whether a list that belongs to the learner is still on its way, or could not be had. The profile comes before it.
 * Once it is there, later loads leave it on screen. A profile that could not be had is asked for again and again: the failure stays
 * until it comes, so that a button to try again does not go away under the finger. `beginAnew` is for that button.
 */
export const useFirstLoad = (list: List) => {
  const userId = userModel.use((user) => user.id)
  const [loadedFor, setLoadedFor] = useState<number>()
  const [hasMissed, setHasMissed] = useState(false)
  useEffect(() => list.succeeded.on(() => setLoadedFor(userModel.get().id)), [list])
  // The last question about whoever has left fails for nobody.
  useEffect(() => userModel.getUserInfo.failed.on(() => setHasMissed(tokenModel.isLogin())), [])
  useEffect(() => learnerLeft.on(() => setHasMissed(false)), [])

  const own = list.useMeta()
  const profile = userModel.getUserInfo.useMeta()
  const isUnknown = hasMissed && !userId
  const hasLoaded = !!userId && loadedFor === userId
  const isLoading = !hasLoaded && !isUnknown && (own.loading || profile.loading)
  const hasFailed = !isLoading && !hasLoaded && (isUnknown || !!(own.message || profile.message))
  return { isLoading, hasFailed, beginAnew: () => setHasMissed(false) }
}
