import { $api } from '@/core/http'
import { createModel } from '@/core/model/createModel'

export const exchangeModel = createModel('exchange', {}).requests({
  exchange: (addressId: number, giftId: number, skuId: number, amount: number) =>
    $api.post('/s/zcoins/exchange', { body: { addressId, giftId, skuId, amount } }),
})
