import { useNavigation } from '@react-navigation/native'
import { passportModel } from '@/core/account/passportModel'
import { validate } from '@/core/constants/validation'
import { STORAGE_PASSWORD } from '@/core/storage'
import { getCodeFromCountry, getCountryIdFromCountry, getValidateKeyFromCountry, useTexts } from '@/i18n'
import type { Navigation } from '../routes'
import { Form, FormRow } from './Form'
import { PasswordInput, PhoneInput } from './inputs'
import { logIn } from './logIn'
import { formLoginTitle, type LoginFormProps, LoginType } from './loginTypes'
import { LoginButton, LoginTitle, RememberPasswordLine, TextLink } from './parts'
import { useRememberedPassword } from './useRememberedPassword'

/** A phone number and a password, in mainland China. */
export const PasswordLoginForm = ({ isAgreed, account, onChangeAccount, onSelectType, onSuccess }: LoginFormProps) => {
  const t = useTexts()
  const { navigate } = useNavigation<Navigation>()
  const accountRule = getValidateKeyFromCountry()
  const mobile = `${getCodeFromCountry()}${account}`
  const { password, setPassword, keep, toggleKeep, remember } = useRememberedPassword(
    validate(accountRule, account) ? undefined : STORAGE_PASSWORD + mobile,
  )

  const submit = () =>
    logIn({
      account,
      accountRule,
      secret: password,
      secretRule: 'password',
      isAgreed,
      send: (force) =>
        passportModel.loginWithSubAccount({
          mobile,
          password,
          countryId: getCountryIdFromCountry(),
          mobileToRemember: account,
          force,
        }),
      remember,
      onSuccess,
    })

  return (
    <Form>
      <LoginTitle titles={formLoginTitle} current={LoginType.password} onSelect={onSelectType} />
      <PhoneInput value={account} onChangeText={onChangeAccount} />
      <PasswordInput value={password} onChangeText={setPassword} onSubmit={submit} />
      <FormRow>
        <RememberPasswordLine keep={keep} onToggle={toggleKeep} />
        <TextLink text={t('login:forgetPassword')} onPress={() => navigate('ForgetPasswordPage', { phone: account })} />
      </FormRow>
      <LoginButton title={t('login:login')} isReady={!!account} onPress={submit} />
    </Form>
  )
}
