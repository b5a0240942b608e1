import { useEffect, useState } from 'react'
import { Keyboard, StyleSheet } from 'react-native'
import { verifyCodeModel } from '@/core/account/verifyCodeModel'
import { validate } from '@/core/constants/validation'
import { isEmailAccount } from '@/core/utils'
import {
  getClientTypeFromCountry,
  getCodeFromCountry,
  getCountryIdFromCountry,
  getValidateKeyFromCountry,
  i18n,
  useTexts,
} from '@/i18n'
import { useNewest } from '@/platform/useNewest'
import { Text } from '../components/text'
import { size, theme } from '../components/theme'
import { Toast } from '../components/toast'
import { Touchable } from '../components/touchable'
import { Field } from './inputs'

export enum CodeType {
  SmsLogin = 0,
  SmsPasswordRest = 1,
  SmsRegister = 2,
  EmailRegister = 3,
  EmailPasswordRest = 4,
}

const sendCode = (type: CodeType, account: string) => {
  const target = {
    mobile: `${getCodeFromCountry()}${account}`,
    clientType: getClientTypeFromCountry(),
    countryId: getCountryIdFromCountry(),
  }
  switch (type) {
    case CodeType.EmailRegister:
      return verifyCodeModel.registerEmailCode(account)
    case CodeType.EmailPasswordRest:
      return verifyCodeModel.resetPasswordEmailCode(account)
    case CodeType.SmsPasswordRest:
      return verifyCodeModel.resetPasswordCode(target)
    default:
      return verifyCodeModel.loginSmsCode(target, type === CodeType.SmsRegister)
  }
}

/** What is wrong with an e-mail address or a phone number of the current country. */
export const findAccountError = (account: string) =>
  account.trim() ? validate(isEmailAccount(account) ? 'mail' : getValidateKeyFromCountry(), account) : 'error:invalidMobileOrMail'

const getSecondsLeft = (timestamp: number) => Math.max(0, Math.round((timestamp - Date.now()) / 1000))

/** How many seconds the next code has to wait; `onChange` hears them too, the last one included. */
const useCountdown = (timestamp: number, onChange: (secondsLeft: number) => void) => {
  const [secondsLeft, setSecondsLeft] = useState(() => getSecondsLeft(timestamp))
  const tell = useNewest(onChange)
  useEffect(() => {
    const count = () => {
      const left = getSecondsLeft(timestamp)
      setSecondsLeft(left)
      tell.current(left)
      if (!left) clearInterval(timer)
    }
    const timer = setInterval(count, 1000)
    count()
    return () => clearInterval(timer)
  }, [timestamp])
  return secondsLeft
}

type VerifyCodeInputProps = {
  account: string
  value: string
  onChangeText(code: string): void
  type: CodeType
  /** When the next code may be sent. */
  timestamp: number
  maxLength?: number
  onSubmit?(): void
  /** Comes before anything else when a code is asked for. */
  onBeforeSend?(): void
  /** A voice call is offered in the second half of the wait. */
  onOfferVoice?(isOffered: boolean): void
}

export const VerifyCodeInput = ({
  account,
  type,
  timestamp,
  maxLength = 4,
  onBeforeSend,
  onOfferVoice,
  ...input
}: VerifyCodeInputProps) => {
  const t = useTexts()
  const [isSending, setIsSending] = useState(false)
  const secondsLeft = useCountdown(timestamp, (left) => onOfferVoice?.(left > 0 && left <= 30))

  const send = async () => {
    onBeforeSend?.()
    Keyboard.dismiss()
    if (getSecondsLeft(timestamp) > 1) return
    const error = findAccountError(account)
    if (error) return Toast.show(i18n.t(error))
    setIsSending(true)
    await sendCode(type, account).then(
      () => Toast.show(i18n.t(isEmailAccount(account) ? 'login:emailVerifyTip' : 'login:phoneVerifyTip')),
      () => {},
    )
    setIsSending(false)
  }

  return (
    <Field
      placeholder={t('login:smsCodePlaceholder')}
      keyboardType="number-pad"
      autoComplete="one-time-code"
      maxLength={maxLength}
      {...input}
      after={
        <Touchable onPress={send} style={styles.send} disabled={isSending || secondsLeft > 1}>
          <Text style={[styles.sendText, secondsLeft > 0 && styles.waiting]}>
            {secondsLeft > 0 ? t('login:secondCount', { second: secondsLeft }) : t('login:sendSmsCode')}
          </Text>
        </Touchable>
      }
    />
  )
}

const styles = StyleSheet.create({
  send: { paddingLeft: size(16), paddingVertical: size(12) },
  sendText: { color: theme.adultPrimary, fontSize: theme.font_size_md },
  waiting: { color: theme.text_color_normal },
})
