import { useNavigation } from '@react-navigation/native'
import { passportModel } from '@/core/account/passportModel'
import { getPasswordStorageKey, saveCountry, saveEmailOrMobileStorage } from '@/core/account/rememberedLogin'
import { MAX_EMAIL_LENGTH } from '@/core/constants/app'
import type { UserProfile } from '@/core/models/userModel'
import { isEmailAccount } from '@/core/utils'
import { getCodeFromCountry, getCountryByCountryId, getCountryIdFromCountry, getValidateKeyFromCountry, useTexts } from '@/i18n'
import type { Navigation } from '../routes'
import { Form, FormRow } from './Form'
import { AccountInput, PasswordInput } from './inputs'
import { logIn } from './logIn'
import { type LoginFormProps, VerificationType } from './loginTypes'
import { LoginButton, LoginTitle, RememberPasswordLine, TextLink } from './parts'
import { useRememberedPassword } from './useRememberedPassword'

/** An e-mail account belongs to the country of its profile, whatever the login page showed. */
const moveToOwnCountry = (email: string, { countryId, areaCode }: Pick<UserProfile, 'countryId' | 'areaCode'>) => {
  saveCountry(getCountryByCountryId(countryId || areaCode).country)
  saveEmailOrMobileStorage(email)
}

/** An e-mail address or a phone number, and a password: everywhere else. */
export const EmailLoginForm = ({ isAgreed, account, onChangeAccount, onSuccess }: LoginFormProps) => {
  const t = useTexts()
  const { navigate } = useNavigation<Navigation>()
  const { password, setPassword, keep, toggleKeep, remember } = useRememberedPassword(
    account ? getPasswordStorageKey(account) : undefined,
  )
  const isEmail = isEmailAccount(account)
  const openVerification = (type: VerificationType) => navigate('EmailVerificationPage', { account, type })

  const submit = () =>
    logIn({
      account,
      accountRule: isEmail ? 'mail' : getValidateKeyFromCountry(),
      secret: password,
      secretRule: 'accountPassword',
      isAgreed,
      send: (force) =>
        isEmail
          ? passportModel.emailLoginWithSubAccount({ email: account, password, force })
          : passportModel.loginWithSubAccount({
              mobile: `${getCodeFromCountry()}${account}`,
              password,
              countryId: getCountryIdFromCountry(),
              emailOrMobileToRemember: account,
              force,
            }),
      remember: (profile) => {
        remember()
        if (isEmail)
          profile.then(
            ({ response }) => moveToOwnCountry(account, response),
            () => {},
          )
      },
      onSuccess,
    })

  return (
    <Form>
      <LoginTitle titles={[{ name: 'login:login' }]} />
      <AccountInput
        placeholder={t('login:emailPlaceholder')}
        keyboardType="email-address"
        maxLength={MAX_EMAIL_LENGTH}
        value={account}
        onChangeText={onChangeAccount}
      />
      <PasswordInput value={password} onChangeText={setPassword} onSubmit={submit} />
      <FormRow>
        <RememberPasswordLine keep={keep} onToggle={toggleKeep} />
        <TextLink text={t('login:forgetPassword')} onPress={() => openVerification(VerificationType.ResetPassword)} />
      </FormRow>
      <LoginButton title={t('login:login')} isReady={!!account} onPress={submit} />
      <TextLink text={t('login:emailRegister')} onPress={() => openVerification(VerificationType.Register)} />
    </Form>
  )
}
