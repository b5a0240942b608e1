import { useNavigation } from '@react-navigation/native'
import { useState } from 'react'
import { KeyboardAvoidingView, StyleSheet } from 'react-native'
import { passportModel } from '@/core/account/passportModel'
import { verifyCodeModel } from '@/core/account/verifyCodeModel'
import { FIREBASE_SCREEN_LOGIN } from '@/core/analytics'
import { getKeyFromCountry } from '@/i18n'
import ground from '@/static/login/ground.svg'
import side from '@/static/login/side.svg'
import { icons } from '../components/icon'
import { BasePage } from '../components/page'
import { Picture } from '../components/picture'
import { screenScale } from '../components/theme'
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
    <BasePage
      backgroundProps={{ color: '#E6EBFF', image: ground }}
      navBarProps={{ leftIcon: icons.ic_page_close }}
      firebaseScreen={FIREBASE_SCREEN_LOGIN}
      showSpin={useIsBusy()}
      spinType="system"
      showContent
      onlyChild
    >
      <KeyboardAvoidingView behavior="padding" keyboardVerticalOffset={-100 * screenScale} style={styles.content}>
        <Picture source={side} style={styles.side} />
        <LoginSection countryKey={countryKey} onSuccess={navigation.goBack} />
      </KeyboardAvoidingView>
      <CountrySelect onChange={setCountryKey} />
    </BasePage>
  )
}

export default LoginPage

const styles = StyleSheet.create({
  content: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 64 * screenScale },
  side: { width: 400 * screenScale, height: 540 * screenScale },
})
