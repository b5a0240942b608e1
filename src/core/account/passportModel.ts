import { getKeyFromCountry } from '@/i18n'
import { REGISTER_CHANNEL_PAD } from '../constants/app'
import { $api, type ApiPayload, ApiShowType, LOGIN_HANDLING_EXCEPTIONS_CODE } from '../http'
import { createModel } from '../model/createModel'
import { getLoginAppInfo } from './appInfo'
import {
  LastLoginType,
  loadUserIdWithAccount,
  saveAccountStorage,
  saveCountry,
  saveEmailOrMobileStorage,
  saveLastLoginAccount,
  saveLastLoginType,
  saveMobileStorage,
} from './rememberedLogin'

/** In replies `expires_in` counts the seconds from now; once stored it is the moment itself, in Unix seconds. */
export type TokenInfo = { access_token: string; refresh_token: string; expires_in: number }

/** What every login may say besides who it is. */
type LoginOptions = {
  /** 1 once the learner has confirmed to unfreeze the account. */
  force?: 0 | 1
  /** The child to enter. */
  subAccountId?: number
}
type MobileLogin = LoginOptions & {
  mobile: string
  countryId: number
  /** What the login page fills in the next time. */
  mobileToRemember?: string
  emailOrMobileToRemember?: string
}
export type PasswordLogin = MobileLogin & { password: string }
export type SmsCodeLogin = MobileLogin & { smsCode: string; password?: string; channel?: string }
export type AccountLogin = LoginOptions & {
  username: string
  password: string
  countryId: number
  accountToRemember?: string
  installationId?: string
  isEnglishRequired?: 0 | 1
}
export type EmailLogin = LoginOptions & { email: string; password: string; installationId?: string }
type EmailRegistration = {
  email: string
  code: string
  password: string
  countryId: number
  installationId?: string
  channel?: string
}

const getApp = () => {
  const { appType, appVersion, appSubVersion } = getLoginAppInfo()
  return { app: appType, appVersion, appSubVersion }
}

const showingFailure = (echo: ApiPayload) => ({ showType: ApiShowType.Modal, ...echo })
/** A frozen account is a question that the login page asks itself. */
const loggingIn = (echo: ApiPayload) => ({ ...showingFailure(echo), skipCodeList: LOGIN_HANDLING_EXCEPTIONS_CODE })
/** The child who learns is filed under this account, whatever country the profile turns out to name. */
const rememberLogin = (account?: string) => {
  saveLastLoginType(LastLoginType.Account)
  if (account) saveLastLoginAccount(account)
}

/**
 * What a login leaves on the device belongs to the country for which it was sent. Whoever has left the login page since is in
 * the country of before.
 */
const inItsCountry = (remember: () => void) => {
  const country = getKeyFromCountry()
  return () => {
    saveCountry(country)
    remember()
  }
}

/** Signing in and out. The gateway reads the credentials of a login from the query. */
export const passportModel = createModel('passport', {})
  .requests({
    login: ({ mobileToRemember, emailOrMobileToRemember, force = 0, ...login }: PasswordLogin) =>
      $api
        .post<TokenInfo>('/s/user/login', {
          query: { ...login, force, ...getApp() },
          payload: loggingIn({ mobile: login.mobile }),
        })
        .followedBy(
          inItsCountry(() => {
            if (mobileToRemember) saveMobileStorage(mobileToRemember)
            else if (emailOrMobileToRemember) saveEmailOrMobileStorage(emailOrMobileToRemember)
            rememberLogin(emailOrMobileToRemember ?? mobileToRemember)
          }),
        ),

    /** A number without an account is registered by this login. */
    smsCodeLogin: ({ mobileToRemember, emailOrMobileToRemember, force = 0, password = '', ...login }: SmsCodeLogin) =>
      $api
        .post<TokenInfo>('/s/user/login/sms', {
          query: { channel: REGISTER_CHANNEL_PAD, ...login, password, force, ...getApp() },
          payload: loggingIn({ mobile: login.mobile }),
        })
        .followedBy(
          inItsCountry(() => {
            if (mobileToRemember) saveMobileStorage(mobileToRemember)
            if (emailOrMobileToRemember) saveEmailOrMobileStorage(emailOrMobileToRemember)
            rememberLogin(emailOrMobileToRemember ?? mobileToRemember)
          }),
        ),

    accountLogin: ({ accountToRemember, force = 0, ...login }: AccountLogin) =>
      $api
        .post<TokenInfo>('/s/user/loginByName', {
          query: { installationId: '', isEnglishRequired: 0, ...login, force, ...getApp() },
          payload: loggingIn({ username: login.username }),
        })
        .followedBy(
          inItsCountry(() => {
            saveAccountStorage(accountToRemember || login.username)
            rememberLogin(accountToRemember || login.username)
          }),
        ),

    emailLogin: ({ force = 0, ...login }: EmailLogin) =>
      $api
        .post<TokenInfo>('/s/user/loginByEmail', {
          query: { installationId: '', ...login, force, ...getApp() },
          payload: loggingIn({ email: login.email }),
        })
        .followedBy(inItsCountry(() => rememberLogin(login.email))),

    logout: () => $api.get('/s/user/logout'),

    passwordReset: (body: { mobile: string; smsCode: string; password: string; countryId: number }) =>
      $api.post('/s/user/password/reset', { body, hideError: true }),

    passwordResetByEmail: (body: { email: string; code: string; password: string }) =>
      $api.post('/s/user/password/email/reset', { body, hideError: true }),

    /** Succeeds where the password holds. Nobody is signed in. */
    tryPassword: (account: { mobile: string; countryId: number } | { email: string }, password: string) =>
      $api.post('email' in account ? '/s/user/loginByEmail' : '/s/user/login', {
        query: { ...account, password, force: 0, ...getApp() },
        hideError: true,
      }),

    registerByEmail: (body: EmailRegistration) =>
      $api
        .post<TokenInfo>('/s/user/registerByEmail/complete', {
          body: { installationId: '', channel: REGISTER_CHANNEL_PAD, ...body, ...getApp() },
          payload: showingFailure({ email: body.email }),
        })
        .followedBy(
          inItsCountry(() => {
            saveEmailOrMobileStorage(body.email)
            rememberLogin(body.email)
          }),
        ),
  })
  .methods((passport) => {
    /** Sends the child last used with the account along, so that a family comes back to the same one. */
    const asLastChild =
      <L extends LoginOptions, R>(login: (details: L) => Promise<R>, getAccount: (details: L) => string | undefined) =>
      async (details: L) => {
        const account = getAccount(details)
        const subAccountId = details.subAccountId ?? (account ? await loadUserIdWithAccount(account) : undefined)
        return login({ ...details, subAccountId })
      }
    const getRemembered = (login: MobileLogin) => login.emailOrMobileToRemember ?? login.mobileToRemember
    return {
      loginWithSubAccount: asLastChild(passport.login, getRemembered),
      smsCodeLoginWithSubAccount: asLastChild(passport.smsCodeLogin, getRemembered),
      accountLoginWithSubAccount: asLastChild(passport.accountLogin, (login) => login.accountToRemember ?? login.username),
      emailLoginWithSubAccount: asLastChild(passport.emailLogin, (login) => login.email),
    }
  })
