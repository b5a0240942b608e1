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

/** Sends a login; `force` 1 also unfreezes the account, if its owner wants that. */
export const enterAccount = (send: (force: 0 | 1) => Promise<unknown>, onSuccess: () => void) =>
  send(0).then(onSuccess, (failure: ApiFailure) => showUserCancellingConfirm(failure, () => send(1).then(onSuccess, () => {})))

type LoginAttempt = {
  account: string
  accountRule: RuleName
  secret: string
  secretRule: RuleName
  isAgreed: boolean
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
  await enterAccount(login.send, succeed)
}
