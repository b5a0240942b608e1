import { retry } from 'es-toolkit'
import { lazy, Suspense, useEffect } from 'react'
import { loadCurrentAccountStorage, loadUserIdWithAccount, saveUserIdWithAccount } from '@/core/account/rememberedLogin'
import { learnerLeft, tokenModel } from '@/core/account/tokenModel'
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

type ChildCheckProps = { isAsking: boolean; onAsk(isAsking: boolean): void; onLoading(isLoading: boolean): void }

/** Asks which child is learning when a login lands on one that this account has not been used with here. */
export const ChildCheck = ({ isAsking, onAsk, onLoading }: ChildCheckProps) => {
  const userId = userModel.use((user) => user.id)
  const appVersion = userModel.use((user) => user.appVersion)
  useEffect(() => {
    if (!userId) return
    needsChoice(userId, appVersion).then(
      (isNeeded) => isNeeded && tokenModel.isLogin() && onAsk(true),
      () => {},
    )
  }, [userId, appVersion, onAsk])
  // Whoever signs in next may be another family.
  useEffect(() => learnerLeft.on(() => onAsk(false)), [onAsk])
  return (
    isAsking && (
      <Suspense fallback={null}>
        <SwitchChildSheet visible onHide={() => onAsk(false)} onLoading={onLoading} />
      </Suspense>
    )
  )
}
