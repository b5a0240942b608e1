import { retry } from 'es-toolkit'
import { lazy, Suspense, useEffect, useState } from 'react'
import { loadCurrentAccountStorage, loadUserIdWithAccount, saveUserIdWithAccount } from '@/core/account/rememberedLogin'
import { switchChildModel } from '@/core/models/switchChildModel'
import { userModel } from '@/core/models/userModel'
import { isMultiSubject } from '@/core/utils'

const SwitchChildSheet = lazy(async () => {
  const { SwitchChildSheet } = await retry(() => import('../user-center'), { delay: 1000 })
  return { default: SwitchChildSheet }
})

/** Whether a family has to say which child is here. From then on the account comes back to the child it was last used with. */
const needsChoice = async (userId: number, appVersion?: string) => {
  const account = await loadCurrentAccountStorage()
  if (!account || !isMultiSubject(appVersion)) return false
  if ((await loadUserIdWithAccount(account)) === userId) return false
  saveUserIdWithAccount(userId)
  const { response: children } = await switchChildModel.getChildList()
  return children.length > 1
}

/** Asks which child is learning when a login lands on one that this account has not been used with here. */
export const ChildCheck = ({ onLoading }: { onLoading(isLoading: boolean): void }) => {
  const userId = userModel.use((user) => user.id)
  const appVersion = userModel.use((user) => user.appVersion)
  const [isAsking, setIsAsking] = useState(false)
  useEffect(() => {
    if (!userId) return
    needsChoice(userId, appVersion).then(
      (isNeeded) => isNeeded && setIsAsking(true),
      () => {},
    )
  }, [userId, appVersion])
  return (
    isAsking && (
      <Suspense fallback={null}>
        <SwitchChildSheet visible onHide={() => setIsAsking(false)} onLoading={onLoading} />
      </Suspense>
    )
  )
}
