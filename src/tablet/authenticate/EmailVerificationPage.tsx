import { StackActions, useNavigation } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { passportModel } from '@/core/account/passportModel'
import { getPasswordStorageKey } from '@/core/account/rememberedLogin'
import { saveRememberedPassword } from '@/core/account/rememberedPassword'
import { verifyCodeModel } from '@/core/account/verifyCodeModel'
import { FIREBASE_SCREEN_REGISTER } from '@/core/analytics'
import { MAX_EMAIL_LENGTH } from '@/core/constants/app'
import { STORAGE_LANGUAGE, storage } from '@/core/storage'
import { isEmailAccount } from '@/core/utils'
import { getCodeFromCountry, getCountryIdFromCountry, getLanguage, i18n, useTexts } from '@/i18n'
import { Toast } from '../components/toast'
import type { RouteParams } from '../routes'
import { AuthPage } from './AuthPage'
import { AccountInput, InputType } from './inputs'
import { enterAccount } from './logIn'
import { VerificationType } from './loginTypes'
import { AgreementLine } from './parts'
import { useReset } from './useReset'
import { VerificationForm } from './VerificationForm'
import { CodeType, findAccountError } from './VerifyCodeInput'

const { ResetPassword, Register } = VerificationType
const looks = {
  [ResetPassword]: {
    title: 'login:forgetPasswordPageTitle',
    submitTitle: 'login:done',
    passwordType: InputType.reset,
    emailCode: CodeType.EmailPasswordRest,
    smsCode: CodeType.SmsPasswordRest,
    lock: 'timeStampResetCode',
    room: 180,
  },
  [Register]: {
    title: 'login:emailRegisterPageTitle',
    submitTitle: 'login:emailRegisterPageTitle',
    passwordType: InputType.register,
    emailCode: CodeType.EmailRegister,
    smsCode: CodeType.SmsRegister,
    lock: 'timeStampRegisterCode',
    room: 160,
  },
} as const

const useIsBusy = () =>
  [
    passportModel.passwordReset.useLoading(),
    passportModel.passwordResetByEmail.useLoading(),
    passportModel.tryPassword.useLoading(),
    passportModel.registerByEmail.useLoading(),
    passportModel.smsCodeLogin.useLoading(),
  ].includes(true)

/** An e-mail address or a phone number, proven by a code: for a new account, or a new password. */
const EmailVerificationPage = ({ account: typedBefore, type }: RouteParams['EmailVerificationPage']) => {
  const t = useTexts()
  const navigation = useNavigation()
  const isRegister = type === Register
  const look = looks[isRegister ? Register : ResetPassword]
  const [account, setAccount] = useState(isRegister ? '' : typedBefore)
  const [isAgreed, setIsAgreed] = useState(true)
  const reset = useReset()
  const timestamp = verifyCodeModel.use((locks) => locks[look.lock])
  const isEmail = isEmailAccount(account)
  useEffect(
    () => () => {
      verifyCodeModel.resetTimeStampResetCode()
      verifyCodeModel.resetTimeStampRegisterCode()
    },
    [],
  )

  const getPhone = () => ({ mobile: `${getCodeFromCountry()}${account}`, countryId: getCountryIdFromCountry() })

  const resetPassword = (code: string, password: string) => {
    const send = () =>
      isEmail
        ? passportModel.passwordResetByEmail({ email: account, code, password })
        : passportModel.passwordReset({ ...getPhone(), smsCode: code, password })
    const owner = isEmail ? { email: account } : getPhone()
    reset({ account: owner, password, send, passwordEntry: getPasswordStorageKey(account) })
  }

  /** A phone number is registered by its first login, which brings the password along. */
  const register = (code: string, password: string) => {
    if (!isAgreed) return Toast.show(i18n.t('error:notAgreement'))
    const send = (force: 0 | 1) =>
      isEmail
        ? passportModel.registerByEmail({ email: account, code, password, countryId: getCountryIdFromCountry() })
        : passportModel.smsCodeLogin({ ...getPhone(), smsCode: code, password, emailOrMobileToRemember: account, force })
    enterAccount(send, () => {
      saveRememberedPassword(getPasswordStorageKey(account), password, true)
      storage.save({ key: STORAGE_LANGUAGE, data: getLanguage(), expires: null })
      Toast.show(i18n.t('login:registerSuccess'))
      navigation.dispatch(StackActions.popToTop())
    })
  }

  return (
    <AuthPage firebaseScreen={FIREBASE_SCREEN_REGISTER} isBusy={useIsBusy()} room={look.room}>
      <VerificationForm
        title={look.title}
        account={account}
        accountError={findAccountError(account)}
        codeType={isEmail ? look.emailCode : look.smsCode}
        codeLength={6}
        timestamp={timestamp}
        passwordType={look.passwordType}
        submitTitle={look.submitTitle}
        onSubmit={isRegister ? register : resetPassword}
      >
        <AccountInput
          placeholder={t('login:emailPlaceholder')}
          keyboardType="email-address"
          maxLength={MAX_EMAIL_LENGTH}
          value={account}
          onChangeText={setAccount}
        />
      </VerificationForm>
      {isRegister && <AgreementLine isAgreed={isAgreed} onToggle={() => setIsAgreed(!isAgreed)} />}
    </AuthPage>
  )
}

export default EmailVerificationPage
