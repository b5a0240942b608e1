import { type ReactNode, useState } from 'react'
import { Keyboard, StyleSheet } from 'react-native'
import { validate } from '@/core/constants/validation'
import { isEmailAccount } from '@/core/utils'
import { i18n, type TextKey, useTexts } from '@/i18n'
import { Text } from '../components/text'
import { size, theme } from '../components/theme'
import { Toast } from '../components/toast'
import { Form } from './Form'
import { type InputType, PasswordInput } from './inputs'
import { LoginButton, LoginTitle } from './parts'
import { type CodeType, VerifyCodeInput } from './VerifyCodeInput'

type VerificationFormProps = {
  title: TextKey
  account: string
  accountError?: TextKey
  codeType: CodeType
  codeLength?: number
  /** When the next code may be sent. */
  timestamp: number
  passwordType: InputType
  submitTitle: TextKey
  onSubmit(code: string, password: string): void
  /** The field for the account. */
  children: ReactNode
}

/** Whose account it is, a code that proves it, and a new password. */
export const VerificationForm = ({
  title,
  account,
  accountError,
  codeType,
  codeLength,
  timestamp,
  passwordType,
  submitTitle,
  onSubmit,
  children,
}: VerificationFormProps) => {
  const t = useTexts()
  const [code, setCode] = useState('')
  const [password, setPassword] = useState('')

  const submit = () => {
    Keyboard.dismiss()
    const codeRule = isEmailAccount(account) ? 'mailVerify' : 'verify'
    const error = accountError ?? validate(codeRule, code) ?? validate('password', password)
    if (error) Toast.show(i18n.t(error))
    else onSubmit(code, password)
  }

  return (
    <Form>
      <LoginTitle titles={[{ name: title }]} />
      {children}
      <VerifyCodeInput
        account={account}
        type={codeType}
        timestamp={timestamp}
        maxLength={codeLength}
        value={code}
        onChangeText={setCode}
      />
      <PasswordInput type={passwordType} value={password} onChangeText={setPassword} onSubmit={submit} />
      <Text style={styles.tip}>{t('login:passwordResetTips')}</Text>
      <LoginButton title={t(submitTitle)} isReady={!!account} onPress={submit} />
    </Form>
  )
}

const styles = StyleSheet.create({
  tip: { marginTop: size(-8), color: theme.text_color_normal, fontSize: theme.font_size_sm },
})
