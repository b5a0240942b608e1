import { countryIsChinaMainland, countryIsTrOrOthers } from '@/i18n'

export enum LoginType {
  password = 0,
  sms = 1,
  qrcode = 2,
  account = 3,
  email = 4,
}

/** The two ways of mainland China, between which a learner chooses. */
export const formLoginTitle = [
  { id: LoginType.password, name: 'login:passwordLogin' },
  { id: LoginType.sms, name: 'login:smsLogin' },
] as const

/** How the current country signs in; in mainland China the way last chosen stays. */
export const getLoginType = (current = LoginType.password) => {
  if (countryIsTrOrOthers()) return LoginType.account
  if (!countryIsChinaMainland()) return LoginType.email
  return current === LoginType.sms ? LoginType.sms : LoginType.password
}

/** What the page for codes by e-mail or SMS is opened for. */
export enum VerificationType {
  ResetPassword = 0,
  Register = 1,
}

/** What the login panel gives every form. */
export type LoginFormProps = {
  isAgreed: boolean
  /** One text for all forms: a phone number, an account name or an e-mail address. */
  account: string
  onChangeAccount(account: string): void
  onSelectType(type: LoginType): void
  onSuccess(): void
}
