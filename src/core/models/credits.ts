import dayjs from 'dayjs'
import { partition } from 'es-toolkit'
import { countryIsMn, getLanguage, i18n } from '@/i18n'
import { BUSINESS_ENTITY_IDS } from '../constants/app'
import {
  USER_PRODUCT_STATUS,
  USER_PRODUCT_STATUS_LOCK,
  USER_PRODUCT_STATUS_NORMAL,
  USER_PRODUCT_STATUS_REFUNDING,
} from '../constants/credits'
import { AppId } from '../constants/subjects'

// Lesson packages and the credits in them, as the credit pages show them. Times are Unix seconds.

export type ProductItem = {
  status: number
  createdAt: number
  validStartAt: number
  validFinishAt: number
  lessonCountLeft: number
}
export type ProductName = { lang: string; name: string }

/** Math was sold by two entities, one after the other, which is why it stands here twice. */
const getSellers = (): [appId: AppId, ...entityIds: number[]][] => {
  const ids = BUSINESS_ENTITY_IDS
  const english = countryIsMn()
    ? [ids.z_arvo_mongolia, ids.z_arvo_cn]
    : [ids.z_arvo, ids.z_arvo_cn, ids.z_arvo_hongkong, ids.z_arvo_school, ids.z_arvo_training_camp, ids.z_arvo_read_book]
  return [
    [AppId.Math, ids.z_arvo_math],
    [AppId.Art, ids.z_arvo_art],
    [AppId.Speech, ids.z_arvo_eloquence],
    [AppId.Math, ids.z_arvo_math_k12],
    [AppId.Speculative, ids.z_arvo_read_speculative],
    [AppId.Piano, ids.z_arvo_piano],
    [AppId.English, ...english],
  ]
}

/** Whose credits count for these subjects. */
export const getConsumptionBusinessEntityIds = (appIds: AppId[]) =>
  getSellers().flatMap(([appId, ...entityIds]) => (appIds.includes(appId) ? entityIds : []))

/** A package's name in the interface's language, else in English, else in Chinese. */
export const getConsumptionName = (productLangNames: ProductName[]) => {
  const findName = (language: string) => productLangNames.find(({ lang }) => (lang === 'zh-cn' ? 'cn' : lang) === language)?.name
  return findName(getLanguage()) ?? findName('en') ?? findName('cn')
}

export const getProductItemExpireDate = ({ createdAt, validStartAt, validFinishAt }: ProductItem, withTime = false) => {
  const [from, format] = withTime ? [createdAt, 'YYYY-MM-DD HH:mm'] : [validStartAt, 'YYYY.MM.DD']
  return [from, validFinishAt].map((time) => dayjs.unix(time).format(format)).join(' - ')
}

/** What there is to say of a package; nothing of one that can be used. */
export const getProductItemStatus = ({ status, validStartAt, validFinishAt, lessonCountLeft }: ProductItem) => {
  if (status !== USER_PRODUCT_STATUS_NORMAL) {
    const known = USER_PRODUCT_STATUS.find(({ value }) => value === status)
    return known ? i18n.t(known.text) : ''
  }
  const now = dayjs().unix()
  if (now < validStartAt) return i18n.t('credit:statusNotStarted')
  if (lessonCountLeft === 0) return i18n.t('credit:statusUsedUp')
  return now > validFinishAt ? i18n.t('credit:statusClosed') : ''
}

/** Puts the packages aside that are of no more use. */
export const groupStatusProductList = <T extends ProductItem>(items: T[]) => {
  const now = dayjs().unix()
  const isOfUse = ({ status, validStartAt, validFinishAt, lessonCountLeft }: T) =>
    status === USER_PRODUCT_STATUS_NORMAL
      ? now < validStartAt || (now < validFinishAt && lessonCountLeft !== 0)
      : status === USER_PRODUCT_STATUS_REFUNDING || status === USER_PRODUCT_STATUS_LOCK
  const [normalShowData, hiddenData] = partition(items, isOfUse)
  return { normalShowData, hiddenData }
}
