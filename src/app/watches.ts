import { tokenModel } from '@/core/account/tokenModel'
import { appointmentModel } from '@/core/models/appointmentModel'
import { isRecent } from '@/core/utils'
import { i18n } from '@/i18n'
import { exitApp } from '@/platform/exit'
import { checkAgreementAndPolicyVisible } from '@/tablet/agreement'
import { Toast } from '@/tablet/components/toast'
import { syncCodePush } from '@/tablet/updates'

/** The second of two presses that no screen wanted leaves the app. */
export const createExitGuard = () => {
  let lastPress = 0
  return () => {
    if (isRecent(lastPress, 2500)) {
      exitApp()
      return false
    }
    lastPress = Date.now()
    Toast.show(i18n.t('home:android_hard_back'), { position: -60 })
    return true
  }
}

/** Looks for a newer script, once nobody has to be asked for consent any more. */
export const syncScriptWithConsent = async () => {
  if (!(await checkAgreementAndPolicyVisible())) syncCodePush()
}

/** Coming back to the app looks for a newer script, and asks for the booked classes again, at most every ten seconds. */
export const createReturnWatch = () => {
  let lastRefresh = Number.NEGATIVE_INFINITY
  return () => {
    syncScriptWithConsent()
    if (!tokenModel.isLogin() || isRecent(lastRefresh, 10_000)) return
    lastRefresh = Date.now()
    appointmentModel.getAppointment()
  }
}
