import { getLoginAppInfo } from '@/core/account/appInfo'
import { passportModel } from '@/core/account/passportModel'
import { saveUserIdWithAccount, saveUserIdWithMobileEmail } from '@/core/account/rememberedLogin'
import { tokenModel } from '@/core/account/tokenModel'
import { coinModel } from '@/core/models/coinModel'
import { diamondModel } from '@/core/models/diamondModel'
import { switchChildModel } from '@/core/models/switchChildModel'
import { userModel } from '@/core/models/userModel'
import { i18n } from '@/i18n'
import { CoverSpin } from '../components/coverSpin'
import { Toast } from '../components/toast'

const askForLogin = (childId: number) => {
  const { appType, appVersion, appSubVersion } = getLoginAppInfo()
  return switchChildModel.switchChild(childId, appType, appVersion, appSubVersion)
}

const takeOver = async (childId: number) => {
  const { mobile } = userModel.get()
  const login = await askForLogin(childId).catch(() => undefined)
  if (!login) {
    Toast.show(i18n.t('common:netError3'))
    return false
  }
  saveUserIdWithAccount(childId)
  saveUserIdWithMobileEmail(childId, mobile)
  await passportModel.logout().catch(() => {})
  tokenModel.setToken(login.response)
  await userModel.getUserInfo().catch(() => {})
  return true
}

/**
 * Another child of the family takes the tablet: the one before leaves, and all that was theirs goes along. Nothing can be opened
 * until then, since it would stay, and the next child would hand it in.
 */
export const switchToChild = async (childId: number, onLoading: (isLoading: boolean) => void) => {
  onLoading(true)
  // The page that asked has a spinner of its own.
  CoverSpin.show({ animating: false, isOverDialogs: true })
  const isThere = await takeOver(childId).finally(CoverSpin.hide)
  onLoading(false)
  if (!isThere) return
  await coinModel.getCoins().catch(() => {})
  await diamondModel.getDiamonds().catch(() => {})
  switchChildModel.getChildList()
}
