import { Keyboard } from 'react-native'
import { type RuleName, validate } from '@/core/constants/validation'
import type { ApiFailure } from '@/core/http'
import { userModel } from '@/core/models/userModel'
import { i18n } from '@/i18n'
import { Alert } from '../components/alert'
import { Toast } from '../components/toast'

/** A frozen account asks whether it is to come back; every other failure has been shown already. */
const showUserCancellingConfirm = ({ businessCode, message }: ApiFailure, onConfirm: () => void) => {
  if (businessCode !== 'user.cancelling') return
  Alert.show({
    content: message,
    buttons: [{ text: i18n.t('common:cancel') }, { text: i18n.t('common:confirm'), onPress: onConfirm }],
  })
}

type LoginAttempt = {
  account: string
  accountRule: RuleName
  secret: string
  secretRule: RuleName
  isAgreed: boolean
  /** Sends the login; `force` 1 also unfreezes the account. */
  send(force: 0 | 1): Promise<unknown>
  /** What the form itself keeps, such as the password; the profile is on its way. */
  remember?(profile: ReturnType<typeof userModel.getUserInfo>): void
  onSuccess(): void
}

/** Every form signs in the same way: the account is checked first, then the secret, then the agreement. */
export const logIn = async ({ account, accountRule, secret, secretRule, isAgreed, ...login }: LoginAttempt) => {
  Keyboard.dismiss()
  const error = validate(accountRule, account) ?? validate(secretRule, secret) ?? (isAgreed ? undefined : 'error:notAgreement')
  if (error) return Toast.show(i18n.t(error))

  const succeed = () => {
    const profile = userModel.getUserInfo()
    login.remember?.(profile)
    login.onSuccess()
  }
  await login
    .send(0)
    .then(succeed, (failure: ApiFailure) => showUserCancellingConfirm(failure, () => login.send(1).then(succeed, () => {})))
}
