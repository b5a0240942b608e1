import { memoize } from 'es-toolkit'
import { $api, createOnceOnly } from '@/core/http'
import { createModel } from '@/core/model/createModel'
import { coinModel } from '@/core/models/coinModel'
import { userModel } from '@/core/models/userModel'
import { type MallAddress, toReceiver } from '../address/addressModels'
import { wasListed } from '../orders/listOrders'
import { isOrderOf, type MallOrder, orderExpressModel } from '../orders/orderModels'
import { createMemory, wishLasts } from './doubts'

export const exchangeModel = createModel('exchange', {}).requests({
  exchange: (addressId: number, giftId: number, skuId: number, amount: number) =>
    $api.post('/s/zcoins/exchange', { body: { addressId, giftId, skuId, amount } }),
})

/** `options`: what is special about the variant. */
type Exchange = { giftId: number; skuId: number; amount: number; options: string[] }

/** Whether one of the newest orders is just that, and made since then. Whoever has seen it in the list wants another one. */
const isOrdered = async (address: MallAddress, { giftId, amount, options }: Exchange, since: number) => {
  const { response } = await orderExpressModel.getOrderExpress(1, 5)
  // Both clocks are known to the second only.
  const from = since / 1000 - (userModel.get().timestampDiff ?? 0) - 2
  const isNews = (order: MallOrder) => (order.createdAt ?? 0) >= from && !wasListed(order)
  return (response.result ?? []).filter(isNews).some((order) => {
    const [gift] = order.expressGifts ?? []
    return gift?.giftId === giftId && gift.amount === amount && isOrderOf(order, address, options)
  })
}

/** Whoever goes back and comes again with the same wish is still told apart from somebody with a new one. */
const getAttempt = memoize((wish: string) => createOnceOnly(wishLasts, createMemory(wish)))

/** Pays once, also where the first attempt was never answered. */
export const exchangeOnce = async (address: MallAddress, exchange: Exchange) => {
  const { giftId, skuId, amount } = exchange
  const pay = getAttempt([userModel.get().id, giftId, skuId, amount, toReceiver(address)].join())
  try {
    await pay(
      () => exchangeModel.exchange(address.id, giftId, skuId, amount),
      (since) => isOrdered(address, exchange, since),
    )
  } finally {
    coinModel.getCoins()
  }
}
