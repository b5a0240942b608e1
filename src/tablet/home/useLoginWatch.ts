import { StackActions, useNavigation } from '@react-navigation/native'
import { useEffect } from 'react'
import { tokenModel } from '@/core/account/tokenModel'
import { FIREBASE_SCREEN_HOME, zarvoAnalytic } from '@/core/analytics'
import { setSentryUserId } from '@/core/diagnostics/crashReports'
import { userModel } from '@/core/models/userModel'
import { i18n } from '@/i18n'
import { onReturn } from '@/platform/onReturn'
import { restartApp } from '@/platform/scriptUpdates'
import { Alert, AlertType } from '../components/alert'
import type { Navigation } from '../routes'

const checkLogin = () => tokenModel.checkLogin().catch(() => {})

/** The token is another one than before, and nobody has looked yet whose it is. */
let isUnknown = false
/** In a browser, another tab may have let in another child meanwhile. */
const comeBack = async () => {
  const { access_token, login } = tokenModel.get()
  const { id } = userModel.get()
  await checkLogin()
  isUnknown ||= tokenModel.get().access_token !== access_token
  if (!id || !isUnknown) return
  const profile = await userModel.getUserInfo().catch(() => undefined)
  isUnknown = !profile
  if (profile && profile.response.id !== id && tokenModel.get().login === login) restartApp()
}

/** Keeps the login alive while the app is used, and tells the learner when it has ended. */
export const useLoginWatch = () => {
  const navigation = useNavigation<Navigation>()
  const hasEnded = tokenModel.use((token) => token.refreshFail)
  const userId = userModel.use((user) => user.id)

  useEffect(() => {
    checkLogin()
    return onReturn(comeBack, tokenModel.clearRefreshInterval)
  }, [])

  useEffect(() => {
    if (!hasEnded) return
    const goToLogin = () => {
      navigation.dispatch(StackActions.popToTop())
      setTimeout(() => navigation.navigate('LoginPage'), 500)
    }
    Alert.show({
      type: AlertType.Despair,
      content: i18n.t('error:refreshTokenFail'),
      buttons: [{ text: i18n.t('common:confirm'), onPress: goToLogin }],
    })
  }, [hasEnded, navigation])

  useEffect(() => {
    if (!userId) return
    setSentryUserId(userId)
    zarvoAnalytic.setStudentId(userId)
    zarvoAnalytic.sendAnalyticsEvent({ event: 'p_pages', props: { page: FIREBASE_SCREEN_HOME } })
  }, [userId])
}
