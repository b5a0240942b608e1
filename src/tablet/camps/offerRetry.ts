import { tokenModel } from '@/core/account/tokenModel'
import { i18n } from '@/i18n'
import { Alert, AlertType } from '../components/alert'

/** For what has been booked or paid already: a gap in the line must not look as if it had not. */
export const offerRetry = (onPress: () => void) => {
  if (!tokenModel.isLogin()) return
  Alert.show({
    type: AlertType.Despair,
    content: i18n.t('common:netError3'),
    buttons: [{ text: i18n.t('common:refresh'), onPress }],
  })
}
