import { useNavigation } from '@react-navigation/native'
import { useState } from 'react'
import { passportModel } from '@/core/account/passportModel'
import { verifyCodeModel } from '@/core/account/verifyCodeModel'
import { FIREBASE_SCREEN_LOGIN } from '@/core/analytics'
import { getKeyFromCountry } from '@/i18n'
import { icons } from '../components/icon'
import { AuthPage } from './AuthPage'
import { CountrySelect } from './CountrySelect'
import { LoginSection } from './LoginSection'

/** Whether one of the forms waits for the school. */
const useIsBusy = () =>
  [
    passportModel.login.useLoading(),
    passportModel.smsCodeLogin.useLoading(),
    passportModel.accountLogin.useLoading(),
    passportModel.emailLogin.useLoading(),
    verifyCodeModel.loginSmsCode.useLoading(),
    verifyCodeModel.loginVoiceCode.useLoading(),
  ].includes(true)

const LoginPage = () => {
  const navigation = useNavigation()
  const [countryKey, setCountryKey] = useState(getKeyFromCountry)
  return (
    <AuthPage
      firebaseScreen={FIREBASE_SCREEN_LOGIN}
      isBusy={useIsBusy()}
      room={100}
      leftIcon={icons.ic_page_close}
      above={<CountrySelect onChange={setCountryKey} />}
    >
      <LoginSection countryKey={countryKey} onSuccess={() => navigation.isFocused() && navigation.goBack()} />
    </AuthPage>
  )
}

export default LoginPage
