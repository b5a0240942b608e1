import { type ComponentType, useEffect, useRef, useState } from 'react'
import { View } from 'react-native'
import {
  getAccountStorageKey,
  getEmailOrMobileStorageKey,
  loadAgreement,
  loadMobileStorage,
  removeAgreement,
  saveAgreement,
} from '@/core/account/rememberedLogin'
import { validate } from '@/core/constants/validation'
import { STORAGE_LANGUAGE, storage } from '@/core/storage'
import { countryIsChinaMainland, getLanguage, getValidateKeyFromCountry } from '@/i18n'
import { AccountLoginForm } from './AccountLoginForm'
import { EmailLoginForm } from './EmailLoginForm'
import { getLoginType, type LoginFormProps, LoginType } from './loginTypes'
import { PasswordLoginForm } from './PasswordLoginForm'
import { AgreementLine } from './parts'
import { SmsLoginForm } from './SmsLoginForm'

const forms: [LoginType, ComponentType<LoginFormProps>][] = [
  [LoginType.password, PasswordLoginForm],
  [LoginType.sms, SmsLoginForm],
  [LoginType.account, AccountLoginForm],
  [LoginType.email, EmailLoginForm],
]

/** The account with which somebody last signed in this way in this country. */
const loadLastAccount = async (type: LoginType) => {
  if (type === LoginType.password || type === LoginType.sms) {
    const mobile = await loadMobileStorage()
    return validate(getValidateKeyFromCountry(), mobile) ? '' : mobile
  }
  const key = type === LoginType.account ? getAccountStorageKey() : getEmailOrMobileStorageKey()
  return String(await storage.load(key).catch(() => ''))
}

/** What the login panel holds: the form that the country asks for, and the agreement. The other forms keep what was typed. */
export const LoginSection = ({ countryKey, onSuccess }: { countryKey: string; onSuccess(): void }) => {
  const [type, setType] = useState(getLoginType)
  const [account, setAccount] = useState('')
  const [isAgreed, setIsAgreed] = useState(() => !countryIsChinaMainland())
  /** What the learner says counts more than the remembered answer, which may come after it. */
  const hasAnswered = useRef(false)
  const hasTyped = useRef(false)
  const typeAccount = (typed: string) => {
    hasTyped.current = true
    setAccount(typed)
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: another country may sign in another way
  useEffect(() => {
    setType(getLoginType)
    setAccount('')
    hasTyped.current = false
  }, [countryKey])

  // biome-ignore lint/correctness/useExhaustiveDependencies: each country remembers an account and an answer of its own
  useEffect(() => {
    let isStale = false
    hasAnswered.current = false
    loadAgreement().then((agreed) => !isStale && !hasAnswered.current && setIsAgreed(agreed))
    // A number that was typed for the password serves for the code too.
    loadLastAccount(type).then((last) => !isStale && !hasTyped.current && last && setAccount(last))
    return () => {
      isStale = true
    }
  }, [countryKey, type])

  useEffect(
    () => () => {
      removeAgreement()
    },
    [],
  )

  const toggleAgreement = () => {
    hasAnswered.current = true
    saveAgreement(!isAgreed)
    setIsAgreed(!isAgreed)
  }
  const succeed = () => {
    storage.save({ key: STORAGE_LANGUAGE, data: getLanguage(), expires: null })
    onSuccess()
  }

  return (
    <>
      {forms.map(([formType, Form]) => (
        <View key={formType} style={formType !== type && { display: 'none' }}>
          <Form isAgreed={isAgreed} account={account} onChangeAccount={typeAccount} onSelectType={setType} onSuccess={succeed} />
        </View>
      ))}
      <AgreementLine isAgreed={isAgreed} onToggle={toggleAgreement} />
    </>
  )
}
