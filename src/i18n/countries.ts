/*
 * Builds the table of countries from compact rows, and names the default country. Each row is a
 * tuple that `map` turns into a `CountryInfo`, adding the client type on the way. The resulting
 * array and its objects are shared: the country settings keep a reference to a row, and the
 * sorting works on this very array.
 */
import { SUPPORT_EMAIL } from '@/core/config'
import { AppId } from '@/core/constants/subjects'
import type { RuleName } from '@/core/constants/validation'
import type { Language } from './languages'
import type { TextKey } from './texts'

/**
 * The two-letter keys are compared with the device's region code in capitals, so they have to stay
 * in capitals.
 */
export const COUNTRY_CN = 'CN'
export const COUNTRY_KR = 'KR'
export const COUNTRY_TR = 'TR'
export const COUNTRY_JP = 'JP'
export const COUNTRY_US = 'US'
export const COUNTRY_CA = 'CA'
export const COUNTRY_MO = 'MO'
export const COUNTRY_HK = 'HK'
export const COUNTRY_TW = 'TW'
export const COUNTRY_TH = 'TH'
export const COUNTRY_ES = 'ES'
export const COUNTRY_ID = 'ID'
export const COUNTRY_PT = 'PT'
export const COUNTRY_VN = 'VN'
export const COUNTRY_MY = 'MY'
export const COUNTRY_BR = 'BR'
export const COUNTRY_MN = 'MN'
export const COUNTRY_OTHERS = 'OTHERS'

/**
 * Stands in where a row's `service` is empty.
 */
export const DEFAULT_EMAIL = SUPPORT_EMAIL.general
/** The school's channel on the messenger that families in Korea use. */
export const KAKAO_LINE = 'zarvo'

/** What a country or region decides: how a learner signs in, what is offered, whom to ask. */
export type CountryInfo = {
  country: string
  /** The server's id; two pairs of rows share one. */
  countryId: number
  /** Dialling code; 0 where accounts are names. */
  code: number
  /**
   * Describes the country and does not switch the interface, whose language is set separately.
   */
  language: Language
  /**
   * A key of the texts, not derived from `country`: KR has `country:ko`, MN has `country:mgl`.
   */
  name: TextKey
  nameEn: string
  /**
   * 0 for mainland China, 2 for all other rows.
   */
  clientType: number
  /**
   * Left out altogether where the account is a name instead of a phone number.
   */
  phoneLength?: number
  /** The rule that the account field has to pass. */
  validateKey: RuleName
  service: string
  appIds: AppId[]
}

/**
 * Rows with the same offer share one of these arrays. Changing an array in place would change it
 * for all of them, so give a row a new array instead.
 */
const two = [AppId.AdultEnglish, AppId.English]
const three = [AppId.AdultEnglish, AppId.Speech, AppId.English]
const all = [
  AppId.AdultEnglish,
  AppId.Reading,
  AppId.Speculative,
  AppId.Piano,
  AppId.Speech,
  AppId.Art,
  AppId.Math,
  AppId.English,
]

/**
 * The order has to match the destructuring in `COUNTRY_LIST`. `countryId` and `code` are both
 * numbers, so the compiler does not notice when they are swapped.
 */
type Row = [
  country: string,
  countryId: number,
  code: number,
  language: Language,
  name: TextKey,
  nameEn: string,
  phoneLength: number | undefined,
  validateKey: RuleName,
  service: string,
  appIds: AppId[],
]

const { general, greaterChina, korea, japan, northAmerica, otherMarkets } = SUPPORT_EMAIL
/**
 * The first row becomes the default country and has to stay first. Mainland China has id 0 but
 * dialling code 86, which the lookup by id turns into 0.
 */
const rows: Row[] = [
  [COUNTRY_OTHERS, 90, 0, 'tr', 'country:others', 'others', undefined, 'account', general, two],
  [COUNTRY_CN, 0, 86, 'cn', 'country:cn', 'china', 11, 'mobile', greaterChina, all],
  [COUNTRY_HK, 852, 852, 'cn', 'country:hk', 'hongkong', 8, 'mobileHk', greaterChina, all],
  [COUNTRY_MO, 853, 853, 'cn', 'country:mo', 'macao', 8, 'mobileMo', greaterChina, all],
  [COUNTRY_TW, 886, 886, 'cn', 'country:tw', 'taiwan', 10, 'mobileTw', greaterChina, all],
  [COUNTRY_KR, 82, 82, 'ko', 'country:ko', 'korea', 11, 'mobileKr', korea, three],
  [COUNTRY_JP, 81, 81, 'ja', 'country:jp', 'japan', 11, 'mobileJp', japan, three],
  [COUNTRY_TR, 90, 0, 'tr', 'country:tr', 'turkey', undefined, 'account', general, two],
  [COUNTRY_US, 1, 1, 'en', 'country:us', 'america', 10, 'mobileUs', northAmerica, three],
  [COUNTRY_CA, 1, 1, 'en', 'country:ca', 'canada', 10, 'mobileCa', northAmerica, three],
  [COUNTRY_TH, 66, 66, 'th', 'country:th', 'thailand', 10, 'mobileTh', otherMarkets, three],
  [COUNTRY_MY, 60, 60, 'cn', 'country:my', 'malaysia', 11, 'mobileOthers', otherMarkets, three],
  [COUNTRY_ES, 34, 34, 'es', 'country:es', 'spain', 11, 'mobileOthers', otherMarkets, three],
  [COUNTRY_ID, 62, 62, 'id', 'country:id', 'indonesia', 10, 'mobileOthers', otherMarkets, three],
  [COUNTRY_BR, 55, 55, 'pt', 'country:br', 'brazil', 10, 'mobileOthers', otherMarkets, three],
  [COUNTRY_VN, 84, 84, 'vi', 'country:vn', 'vietnam', 10, 'mobileOthers', otherMarkets, three],
  [COUNTRY_MN, 976, 976, 'en', 'country:mgl', 'mongolia', 8, 'mobileOthers', otherMarkets, two],
]

/** Start-up trims each row's `appIds` to what the installed app offers; the login page puts the rows in its order. */
export const COUNTRY_LIST: CountryInfo[] = rows.map(
  ([country, countryId, code, language, name, nameEn, phoneLength, validateKey, service, appIds]) => ({
    country,
    countryId,
    code,
    language,
    name,
    nameEn,
    clientType: country === COUNTRY_CN ? 0 : 2,
    ...(phoneLength && { phoneLength }),
    validateKey,
    service,
    appIds,
  }),
)

/**
 * Taken while the table still has its first order. It holds the row itself, not a position, so
 * later sorting does not change it.
 */
export const DEFAULT_COUNTRY = COUNTRY_LIST[0]!
