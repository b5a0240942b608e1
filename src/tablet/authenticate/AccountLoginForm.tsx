import { Linking, StyleSheet } from 'react-native'
import { passportModel } from '@/core/account/passportModel'
import { getPasswordStorageKey } from '@/core/account/rememberedLogin'
import { SITE_URL } from '@/core/config'
import { countryIsOthers, getCountryIdFromCountry, useTexts } from '@/i18n'
import { Text } from '../components/text'
import { theme } from '../components/theme'
import { Form } from './Form'
import { AccountInput, PasswordInput } from './inputs'
import { logIn } from './logIn'
import type { LoginFormProps } from './loginTypes'
import { LoginButton, LoginTitle, RememberPasswordLine, TextLink } from './parts'
import { useRememberedPassword } from './useRememberedPassword'

/** An account name and a password, in Turkey and where no country of our own applies. */
export const AccountLoginForm = ({ isAgreed, account, onChangeAccount, onSuccess }: LoginFormProps) => {
  const t = useTexts()
  const { password, setPassword, keep, toggleKeep, remember } = useRememberedPassword(
    account ? getPasswordStorageKey(account) : undefined,
  )

  const submit = () =>
    logIn({
      account,
      accountRule: 'account',
      secret: password,
      secretRule: 'accountPassword',
      isAgreed,
      send: (force) =>
        passportModel.accountLoginWithSubAccount({
          username: `${account}@turkey`,
          password,
          countryId: getCountryIdFromCountry(),
          accountToRemember: account,
          force,
        }),
      remember,
      onSuccess,
    })

  return (
    <Form>
      <LoginTitle titles={[{ name: 'login:accountLogin' }]} />
      <AccountInput placeholder={t('login:accountPlaceholder')} value={account} onChangeText={onChangeAccount} />
      <PasswordInput value={password} onChangeText={setPassword} onSubmit={submit} />
      <RememberPasswordLine keep={keep} onToggle={toggleKeep} />
      <LoginButton title={t('login:login')} isReady={!!account} onPress={submit} />
      {countryIsOthers() && (
        <>
          <Text style={styles.help}>{t('login:visitWeb')}</Text>
          <TextLink text={SITE_URL} onPress={() => Linking.openURL(SITE_URL)} />
        </>
      )}
    </Form>
  )
}

const styles = StyleSheet.create({ help: { color: theme.text_color_normal, fontSize: theme.font_size_md } })
