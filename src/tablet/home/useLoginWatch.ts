import { StackActions, useNavigation } from '@react-navigation/native'
import { useEffect } from 'react'
import { tokenModel } from '@/core/account/tokenModel'
import { FIREBASE_SCREEN_HOME, zarvoAnalytic } from '@/core/analytics'
import { setSentryUserId } from '@/core/diagnostics/crashReports'
import { userModel } from '@/core/models/userModel'
import { i18n } from '@/i18n'
import { Alert, AlertType } from '../components/alert'
import type { Navigation } from '../routes'
import { useWelcome } from './useWelcome'

/** Keeps the login alive while the app is used, and tells the learner when it has ended. */
export const useLoginWatch = () => {
  useWelcome()
  const navigation = useNavigation<Navigation>()
  const hasEnded = tokenModel.use((token) => token.refreshFail)
  const userId = userModel.use((user) => user.id)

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
