import { useEffect, useState } from 'react'
import { StyleSheet } from 'react-native'
import { passportModel } from '@/core/account/passportModel'
import { verifyCodeModel } from '@/core/account/verifyCodeModel'
import { countryIsChinaMainland, getCodeFromCountry, getCountryIdFromCountry, getValidateKeyFromCountry, useTexts } from '@/i18n'
import { Text } from '../components/text'
import { theme } from '../components/theme'
import { Form } from './Form'
import { PhoneInput } from './inputs'
import { logIn } from './logIn'
import { formLoginTitle, type LoginFormProps, LoginType } from './loginTypes'
import { LoginButton, LoginTitle } from './parts'
import { CodeType, VerifyCodeInput } from './VerifyCodeInput'
import { VoiceCodeLine } from './VoiceCodeLine'

/** A phone number and a code, in mainland China. A number without an account is registered by it. */
export const SmsLoginForm = ({ isAgreed, account, onChangeAccount, onSelectType, onSuccess }: LoginFormProps) => {
  const t = useTexts()
  const [code, setCode] = useState('')
  const [isVoiceOffered, setIsVoiceOffered] = useState(false)
  // A code is for the number of one country.
  const countryCode = getCodeFromCountry()
  // biome-ignore lint/correctness/useExhaustiveDependencies: it goes with the country
  useEffect(() => setCode(''), [countryCode])
  const timestamp = verifyCodeModel.use((locks) => locks.timeStampLoginCode)

  const submit = () =>
    logIn({
      account,
      accountRule: getValidateKeyFromCountry(),
      secret: code,
      secretRule: 'verify',
      isAgreed,
      send: (force) =>
        passportModel.smsCodeLoginWithSubAccount({
          mobile: `${countryCode}${account}`,
          smsCode: code,
          countryId: getCountryIdFromCountry(),
          mobileToRemember: account,
          force,
        }),
      onSuccess,
    })

  return (
    <Form>
      <LoginTitle titles={formLoginTitle} current={LoginType.sms} onSelect={onSelectType} />
      <PhoneInput value={account} onChangeText={onChangeAccount} />
      <VerifyCodeInput
        account={account}
        value={code}
        onChangeText={setCode}
        type={CodeType.SmsLogin}
        timestamp={timestamp}
        onSubmit={submit}
        onOfferVoice={setIsVoiceOffered}
      />
      <Text style={styles.hint}>{t('login:smsCodeLoginHint')}</Text>
      <LoginButton title={t('login:login')} isReady={!!account} onPress={submit} />
      {isVoiceOffered && countryIsChinaMainland() && <VoiceCodeLine phone={account} />}
    </Form>
  )
}

const styles = StyleSheet.create({ hint: { color: theme.text_color_normal, fontSize: theme.font_size_sm } })
