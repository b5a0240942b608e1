import { omit } from 'es-toolkit'
import { learnerLeft } from '@/core/account/tokenModel'
import { $api } from '@/core/http'
import { createModel } from '@/core/model/createModel'
import type { BusinessEntityId } from './ids'

export type MallGift = {
  id: number
  name: string
  description?: string
  logoUri?: string
  /** The price, unless the gift is paid with lessons. */
  coin: number
  new?: number
  /** Its place among the others. */
  sequence?: number
}

/** What a gift costs this learner in lessons: 0 for one that is paid with coins. */
export type GiftCredit = { price: number; roomTypeId?: number; afford?: boolean }

export type GiftAttributeOption = { id: number; attributeId: number; option: string }
export type GiftAttribute = { id: number; name: string; options: GiftAttributeOption[] }
/** One variant of a gift. */
export type GiftSku = {
  id: number
  giftId: number
  coin: number
  logoUri?: string
  attributes: { attributeId: number; optionId: number; skuId: number }[]
}
export type GiftDetail = Pick<MallGift, 'name' | 'description' | 'coin' | 'logoUri'> & {
  descriptions?: { uri: string }[]
  attributes?: GiftAttribute[]
  skuList?: GiftSku[]
}

export const giftListModel = createModel('giftList', {} as { result?: MallGift[] }).requests({
  getGiftList: (businessEntityId: BusinessEntityId, categoryId = 1) =>
    $api
      .get<{ result?: MallGift[] }>('/s/zcoins/gifts', {
        query: { businessEntityId, categoryId, pageSize: 50 },
        hideError: true,
      })
      .into((_, list) => list),
})

/** By gift. Each reply replaces what was known of the gifts that it was asked for. */
export const giftCreditModel = createModel('giftCredit', {} as Record<number, GiftCredit | undefined>)
  .requests({
    getGiftCredit: (ids: number[]) =>
      $api
        .get<Record<number, GiftCredit>>('/s/my/products/zmallItems', { query: { zmallItemIds: ids.join() } })
        .into((known, prices) => ({ ...omit(known, ids), ...prices })),
  })
  .clearOn(learnerLeft)

/** Each gift as its own page shows it. */
export const giftModel = createModel('gift', {} as Record<number, GiftDetail | undefined>).requests({
  getGift: (id: number) =>
    $api.get<GiftDetail>(`/s/zcoins/gifts/${id}`, { hideError: true }).into((gifts, gift) => ({ ...gifts, [id]: gift })),
})
