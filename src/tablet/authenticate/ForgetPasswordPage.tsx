import { useEffect, useState } from 'react'
import { passportModel } from '@/core/account/passportModel'
import { verifyCodeModel } from '@/core/account/verifyCodeModel'
import { FIREBASE_SCREEN_FORGET_PASSWORD } from '@/core/analytics'
import { validate } from '@/core/constants/validation'
import { STORAGE_PASSWORD } from '@/core/storage'
import { getCodeFromCountry, getCountryIdFromCountry, getValidateKeyFromCountry } from '@/i18n'
import type { RouteParams } from '../routes'
import { AuthPage } from './AuthPage'
import { InputType, PhoneInput } from './inputs'
import { useReset } from './useReset'
import { VerificationForm } from './VerificationForm'
import { CodeType } from './VerifyCodeInput'

/** A new password for a phone account, with a code by SMS. */
const ForgetPasswordPage = ({ phone: typedBefore = '' }: Partial<RouteParams['ForgetPasswordPage']>) => {
  const reset = useReset()
  const [phone, setPhone] = useState(typedBefore)
  const timestamp = verifyCodeModel.use((locks) => locks.timeStampResetCode)
  const isBusy = [passportModel.passwordReset.useLoading(), passportModel.tryPassword.useLoading()].includes(true)
  useEffect(() => () => verifyCodeModel.resetTimeStampResetCode(), [])

  const submit = (smsCode: string, password: string) => {
    const account = { mobile: `${getCodeFromCountry()}${phone}`, countryId: getCountryIdFromCountry() }
    const send = () => passportModel.passwordReset({ ...account, smsCode, password })
    reset({ account, password, send, passwordEntry: STORAGE_PASSWORD + account.mobile })
  }

  return (
    <AuthPage firebaseScreen={FIREBASE_SCREEN_FORGET_PASSWORD} isBusy={isBusy} room={170}>
      <VerificationForm
        title="login:forgetPasswordPageTitle"
        account={phone}
        accountError={validate(getValidateKeyFromCountry(), phone)}
        codeType={CodeType.SmsPasswordRest}
        timestamp={timestamp}
        passwordType={InputType.reset}
        submitTitle="login:done"
        onSubmit={submit}
      >
        <PhoneInput value={phone} onChangeText={setPhone} />
      </VerificationForm>
    </AuthPage>
  )
}

export default ForgetPasswordPage
