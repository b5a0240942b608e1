import 'dayjs/locale/en-gb'
import 'dayjs/locale/zh-cn'
import dayjs from 'dayjs'
import { upperFirst } from 'es-toolkit'
import { getLocales } from 'expo-localization'
import { setPageLanguage } from '@/platform/pageLanguage'
import { COUNTRY_LIST, type CountryInfo, DEFAULT_COUNTRY, DEFAULT_EMAIL } from './countries'
import { isLanguage, LANGUAGE_LIST, type Language } from './languages'
import { i18n } from './texts'

export * from './countries'
export * from './languages'
export * from './texts'

// Two settings that are independent of each other: the language of the interface and the country of the account.

let country = DEFAULT_COUNTRY
/** The device's own region, which only orders the list of countries. */
let nativeCountry = 'CN'

// The language

export const getLanguage = i18n.getLanguage
const languageIs =
  (...languages: Language[]) =>
  () =>
    languages.includes(getLanguage())
export const isCn = languageIs('cn')
export const isKo = languageIs('ko')
export const isTr = languageIs('tr')
export const isEn = languageIs('en')
export const isJa = languageIs('ja')
/** Spanish, Indonesian, Portuguese and Vietnamese follow the Thai variants. */
export const isTh = languageIs('th', 'es', 'id', 'pt', 'vi')

export const setLanguage = (language: Language) => {
  dayjs.locale(language === 'cn' ? 'zh-cn' : 'en-gb')
  setPageLanguage(language)
  return i18n.changeLanguage(language)
}

export const getSystemLanguage = () => getLocales()[0]?.languageCode?.toLowerCase()
export const checkSystemLanguage = (key: string) => !!getSystemLanguage()?.includes(key)

export const setLanguageBySystem = () => {
  const match = LANGUAGE_LIST.findLast(
    ({ lang, systemKey }) => checkSystemLanguage(lang) || (systemKey && checkSystemLanguage(systemKey)),
  )
  return setLanguage(match?.lang ?? 'en')
}

export const setLanguageByStorage = (language?: string) => {
  if (isLanguage(language)) return setLanguage(language)
  setCountryBySystem()
  return setLanguageBySystem()
}

// The country

const countryIs =
  (...keys: string[]) =>
  () =>
    keys.includes(country.country)
export const countryIsChinaMainland = countryIs('CN')
export const countryIsCn = countryIs('CN', 'HK', 'MO', 'TW')
export const countryIsHMT = countryIs('HK', 'MO', 'TW')
export const countryIsTr = countryIs('TR')
export const countryIsJp = countryIs('JP')
export const countryIsUs = countryIs('US', 'CA')
export const countryIsKr = countryIs('KR')
export const countryIsTh = countryIs('TH')
export const countryIsOthers = countryIs('OTHERS')
export const countryIsMn = countryIs('MN')
export const countryIsTrOrOthers = countryIs('TR', 'OTHERS')
export const nativeIsCn = () => ['CN', 'HK', 'MO', 'TW'].includes(nativeCountry)

export const getCountry = (): CountryInfo => ({ ...country })
export const getCodeFromCountry = () => country.code
export const getKeyFromCountry = () => country.country
export const getNameEnFromCountry = () => country.nameEn
export const getClientTypeFromCountry = () => country.clientType
export const getCountryIdFromCountry = () => country.countryId
export const getPhoneLengthFromCountry = () => country.phoneLength
export const getServiceFromCountry = () => country.service || DEFAULT_EMAIL
export const getValidateKeyFromCountry = () => country.validateKey
export const getAppIdsFromCountry = () => country.appIds
export const getNativeCountry = () => nativeCountry

export const getCountryByKey = (key?: string) => COUNTRY_LIST.find((row) => row.country === key) ?? DEFAULT_COUNTRY

/** Two pairs of countries share an id: the current country stays when the id is its own. */
export const getCountryByCountryId = (id: unknown) => {
  const countryId = id === 86 ? 0 : id
  if (country.countryId === countryId) return country
  return COUNTRY_LIST.find((row) => row.countryId === countryId) ?? DEFAULT_COUNTRY
}

export const setCountryByStorage = (key?: string) => {
  country = getCountryByKey(key)
}

export const getSystemCountry = () => getLocales()[0]?.regionCode?.toUpperCase()
export const checkSystemCountry = (key: string) => !!getSystemCountry()?.includes(key)

export const setCountryBySystem = () => {
  country = COUNTRY_LIST.findLast((row) => checkSystemCountry(row.country)) ?? country
}

export const setNativeCountryBySystem = () => {
  nativeCountry = getSystemCountry() ?? DEFAULT_COUNTRY.country
}

export const setNativeCountryByStorage = (key?: string) => {
  if (key) nativeCountry = key
  else setNativeCountryBySystem()
}

const chineseOrder = 'CN HK MO TW KR JP TR US CA TH MY ES ID BR VN MN OTHERS'.split(' ')
const internationalOrder = 'US CA TR ES BR KR JP CN HK MO TW TH MY ID VN MN OTHERS'.split(' ')

/** The table itself, put into the order that suits the device's region. */
export const getCountryList = (nativeKey: string) => {
  const order = ['CN', 'HK', 'MO', 'TW'].includes(nativeKey) ? chineseOrder : internationalOrder
  return COUNTRY_LIST.sort((a, b) => order.indexOf(a.country) - order.indexOf(b.country))
}

// Which variant of a server field or a style entry to read

const latinAsThai: Language[] = ['es', 'id', 'pt', 'vi']

/** `title` in Chinese, else `titleEn`, `titleKo` …; without `byLanguage` every other language reads the English one. */
export function formatField<N extends string>(name: N, byLanguage: false): N | `${N}En`
export function formatField<N extends string>(
  name: N,
  byLanguage?: boolean,
  thForLatin?: boolean,
): N | `${N}${Capitalize<Language>}`
export function formatField(name: string, byLanguage = true, thForLatin = true) {
  const language = getLanguage()
  if (language === 'cn') return name
  if (!byLanguage) return `${name}En`
  return `${name}${upperFirst(thForLatin && latinAsThai.includes(language) ? 'th' : language)}`
}

/** The same by the account's country: `lectureNote` for the Chinese regions, else `lectureNoteUs`, `lectureNoteKr` … */
export const formatFieldByCountry = (name: string, byCountry = true) => {
  if (countryIsCn()) return name
  return `${name}${byCountry ? upperFirst(country.country.toLowerCase()) : 'En'}`
}

/** For fields whose plain name is the English one: `paymentUrlZh` in Chinese. */
export const formatFieldWithDefaultEn = (name: string, byLanguage = false) => {
  if (isCn()) return `${name}Zh`
  return byLanguage ? `${name}${upperFirst(getLanguage())}` : name
}
