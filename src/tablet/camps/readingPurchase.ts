import { tokenModel } from '@/core/account/tokenModel'
import { eventEmitter } from '@/core/events'
import { $staticApi, type ApiFailure } from '@/core/http'
import { createModel } from '@/core/model/createModel'
import { productModel } from '@/core/models/productModel'
import { STORAGE_READING_VIP_POPOVER, storage } from '@/core/storage'
import { getUrlSymbol } from '@/core/utils/url'
import { i18n } from '@/i18n'
import bannerUnlock from '@/static/camp/banner_unlock.svg'
import { PurchasePopover } from '../components/purchasePopover'
import { ifUnpaid } from '../components/purchasePopover/ifUnpaid'
import { hasReadingRight, loadReadingRights } from './useReadingRight'

// The reading camp is bought by a parent, on a phone.

/** The page to buy on, and what the learner has to be given before it sells to them. */
type ReadingProduct = { url: string; productId?: number | '' }

export const readingProductModel = createModel('readingProduct', {} as Partial<ReadingProduct>).requests({
  getProduct: () =>
    $staticApi.get<ReadingProduct>('/app/student/reading_product.json', { throttle: 300_000 }).into((_, product) => product),
})

const grantPrivilege = (productId: number) =>
  productModel.activeProductPrivilege(productId).catch((failure: ApiFailure) => {
    if (failure.businessCode !== 'privilege.created') throw failure
  })

/** The page knows the learner by the token in its address, which therefore belongs in no log. */
const getPurchaseAddress = async () => {
  const { url, productId } = (await readingProductModel.getProduct()).response
  if (productId) await grantPrivilege(productId)
  const token = JSON.stringify({ access_token: tokenModel.get().access_token })
  return `${url}${getUrlSymbol(url)}accessToken=${token}`
}

const showCode = (code: string) =>
  PurchasePopover.show({
    code,
    banner: bannerUnlock,
    title: i18n.t('readingCamp:unlockTitle'),
    subtitle: i18n.t('readingCamp:unlockSubtitle'),
    buttonTitle: i18n.t('readingCamp:completePurchase'),
    onPurchased: () => eventEmitter.emit('EVENT_READING_VIP_REFRESH'),
  })

/** For a learner who asks. Nothing shows to one who has left in the meantime. */
export const showPurchaseCode = (isWanted: () => boolean) => {
  let address = ''
  const isPaid = async () => {
    await loadReadingRights()
    if (hasReadingRight()) return true
    address = await getPurchaseAddress()
    return false
  }
  const offer = () => isWanted() && showCode(address)
  return ifUnpaid(isPaid, offer, () => eventEmitter.emit('EVENT_READING_VIP_REFRESH'))
}

const mostOffers = 3

/** Without being asked, and only three times on a tablet, whoever learns on it. */
export const offerPurchase = async (isWanted: () => boolean) => {
  const offers = await storage.load<number>(STORAGE_READING_VIP_POPOVER).catch(() => 0)
  if (offers >= mostOffers) return
  const address = await getPurchaseAddress().catch(() => '')
  if (!isWanted()) return
  if (address) showCode(address)
  storage.save({ key: STORAGE_READING_VIP_POPOVER, data: offers + 1, expires: null })
}
