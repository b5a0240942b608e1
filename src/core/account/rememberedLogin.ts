import dayjs from 'dayjs'
import {
  countryIsChinaMainland,
  countryIsOthers,
  countryIsTr,
  getCountryByKey,
  getKeyFromCountry,
  setCountryByStorage,
} from '@/i18n'
import { validate } from '../constants/validation'
import {
  STORAGE_COUNTRY,
  STORAGE_LAST_LOGIN_ACCOUNT,
  STORAGE_LAST_LOGIN_TYPE,
  STORAGE_LOGIN_ACCOUNT,
  STORAGE_LOGIN_ACCOUNT_OTHERS,
  STORAGE_LOGIN_EMAIL_OR_MOBILE,
  STORAGE_MOBILE,
  STORAGE_MOBILE_BY_COUNTRY,
  STORAGE_PASSWORD,
  STORAGE_PROTOCOL_AGREEMENT,
  STORAGE_PROTOCOL_AGREEMENT_INT,
  STORAGE_USER_ID_WITH_ACCOUNT,
  STORAGE_USER_ID_WITH_MOBILE,
  storage,
} from '../storage'
import { deleteCodeByMobile } from '../utils/account'

// What the login page fills in the next time, and which child of a family was here last. A failed read is never an error.

const load = <T>(key: string, id?: string) => storage.load<T>(key, id).catch(() => undefined)
const keep = (key: string, data: unknown, id?: string) => storage.save({ key, id, data, expires: null })

export enum LastLoginType {
  Account = 'account',
  QrCode = 'qrCode',
}
export const loadLastLoginType = () => load<LastLoginType>(STORAGE_LAST_LOGIN_TYPE)
export const saveLastLoginType = (type: LastLoginType) => keep(STORAGE_LAST_LOGIN_TYPE, type)
export const saveLastLoginAccount = (account: string) => keep(STORAGE_LAST_LOGIN_ACCOUNT, account)

// The country

export const saveCountry = (key: string) => {
  setCountryByStorage(key)
  keep(STORAGE_COUNTRY, key)
}

// The account

/** Accounts are names in Turkey and where no country of our own applies; each of the two has its own memory. */
export const getAccountStorageKey = () => (countryIsTr() ? STORAGE_LOGIN_ACCOUNT : STORAGE_LOGIN_ACCOUNT_OTHERS)
export const getEmailOrMobileStorageKey = () => `${STORAGE_LOGIN_EMAIL_OR_MOBILE}-${getKeyFromCountry()}`

export const saveMobileStorage = (mobile: string) => keep(STORAGE_MOBILE_BY_COUNTRY, mobile, getKeyFromCountry())
export const saveEmailOrMobileStorage = (text: string) => keep(getEmailOrMobileStorageKey(), text)
export const saveAccountStorage = (account: string) => keep(getAccountStorageKey(), account)

export const loadMobileStorage = async (countryKey = getKeyFromCountry()) => {
  const mobile = await load<string>(STORAGE_MOBILE_BY_COUNTRY, countryKey)
  if (mobile !== undefined) return mobile
  const older = deleteCodeByMobile(String((await load(STORAGE_MOBILE)) ?? ''))
  return validate(getCountryByKey(countryKey).validateKey, older) ? '' : older
}

/** The account last used to sign in; none after a login by QR code. Older versions remembered it for each country alone. */
export const loadCurrentAccountStorage = async (): Promise<string | undefined> => {
  if ((await loadLastLoginType()) === LastLoginType.QrCode) return undefined
  const last = await load<string>(STORAGE_LAST_LOGIN_ACCOUNT)
  if (last) return last
  if (countryIsChinaMainland()) return (await loadMobileStorage()) || undefined
  const account = await load(countryIsTr() || countryIsOthers() ? getAccountStorageKey() : getEmailOrMobileStorageKey())
  return account === undefined ? undefined : String(account)
}

// The child last used with an account

export const saveUserIdWithAccount = async (userId: number) => {
  const account = await loadCurrentAccountStorage()
  if (account) keep(STORAGE_USER_ID_WITH_ACCOUNT, userId, account)
}
export const loadUserIdWithAccount = async (account: string) => {
  const userId = await load(STORAGE_USER_ID_WITH_ACCOUNT, account)
  return userId === undefined ? undefined : Number(userId)
}
export const saveUserIdWithMobileEmail = async (userId: number, mobile?: string) => {
  if (mobile && countryIsChinaMainland()) keep(STORAGE_USER_ID_WITH_MOBILE, userId, mobile)
}

// The agreement box: to be ticked in mainland China, ticked from the start elsewhere

const getAgreementKey = () => (countryIsChinaMainland() ? STORAGE_PROTOCOL_AGREEMENT : STORAGE_PROTOCOL_AGREEMENT_INT)
export const loadAgreement = async () => (await load<boolean>(getAgreementKey())) ?? !countryIsChinaMainland()
export const saveAgreement = (agreed: boolean) => keep(getAgreementKey(), agreed)
export const removeAgreement = () => storage.remove(STORAGE_PROTOCOL_AGREEMENT_INT)

/** Under which name the password of an account or e-mail login is remembered. */
export const getPasswordStorageKey = (account = '') => STORAGE_PASSWORD + account.replaceAll('_', '/')

// Tips that show only so often

export type CountLimit = { count?: number; intervalDay?: number; stopCheckTimestamp?: number }
type Showings = { clickTimestamp: string; count: number }
const isSet = (limit?: number): limit is number => limit !== undefined && limit !== -1

export const checkCountByStorage = async (key: string, { count, intervalDay, stopCheckTimestamp }: CountLimit = {}) => {
  const shown = await load<Showings>(key)
  if (!shown) return true
  const lastDay = dayjs.unix(Number(shown.clickTimestamp))
  const longEnough = !isSet(intervalDay) || dayjs().diff(lastDay, 'day') >= intervalDay
  const seldomEnough = !isSet(count) || count > shown.count
  return longEnough && seldomEnough && !(stopCheckTimestamp && lastDay.valueOf() >= stopCheckTimestamp)
}

export const saveCountToStorage = async (key: string) => {
  const shown = await load<Showings>(key)
  keep(key, { clickTimestamp: String(dayjs().startOf('day').unix()), count: (shown?.count ?? 0) + 1 })
}
