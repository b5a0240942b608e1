import { useEffect, useState } from 'react'
import type { RequestAction } from '@/core/model/createModel'
import { userModel } from '@/core/models/userModel'

type List = Pick<RequestAction<never[], unknown>, 'useMeta' | 'succeeded'>

/**
 * Whether a list that belongs to the learner is still on its way, or could not be had. The profile comes before it.
 * Once it is there, later loads leave it on screen.
 */
export const useFirstLoad = (list: List) => {
  const userId = userModel.use((user) => user.id)
  const [loadedFor, setLoadedFor] = useState<number>()
  useEffect(() => list.succeeded.on(() => setLoadedFor(userModel.get().id)), [list])

  const own = list.useMeta()
  const profile = userModel.getUserInfo.useMeta()
  const hasLoaded = !!userId && loadedFor === userId
  const isLoading = !hasLoaded && (own.loading || profile.loading)
  return { isLoading, hasFailed: !isLoading && !hasLoaded && !!(own.message || profile.message) }
}
