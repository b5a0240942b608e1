import { memoize } from 'es-toolkit'
import { learnerLeft } from '@/core/account/tokenModel'
import { $api, createOnceOnly } from '@/core/http'
import { createModel } from '@/core/model/createModel'
import type { MallAddress } from '../address/addressModels'
import { type EventTypeId, OrderStatus } from '../ids'

export type MallOrderGift = {
  giftId: number
  name: string
  logoUri?: string
  amount: number
  /** Which one it is: a property for each attribute that was chosen. */
  properties?: { property: string; value: string }[]
}

export type MallOrder = {
  id: number
  status?: OrderStatus
  eventTypeId?: EventTypeId
  /** In Unix seconds. */
  createdAt?: number
  expressGifts?: MallOrderGift[]
  name?: string
  mobile?: string
  address?: string
  /** The courier, and the number of the parcel. */
  company?: string
  expressNum?: string
}

export type Page<T> = { result?: T[]; page?: number }

const path = '/s/zmallExpress'

export const orderExpressModel = createModel('orderExpress', {} as Page<MallOrder>)
  .requests({
    getOrderExpress: (page: number, pageSize: number, eventTypeId?: EventTypeId) =>
      $api
        .get<Page<MallOrder>>(`${path}/my/express`, { query: { page, pageSize, eventTypeId }, hideError: true })
        .into((_, list) => list),
  })
  .clearOn(learnerLeft)

type Details = { giftId: number; addressId: number; property: string; value: string; skuId: number }

type Orders = Record<number, MallOrder | undefined>

export const orderDetailModel = createModel('orderDetail', {} as Orders)
  .requests({
    getOrderDetail: (id: number) =>
      $api.get<MallOrder>(`${path}/my/express/${id}`, { hideError: true }).into((orders: Orders, order) => {
        orders[id] = order
      }),
    /** Says what an order still lacked. */
    fillOrderDetail: (id: number, details: Details) => $api.put(`${path}/fill/${id}`, { body: details, hideError: true }),
  })
  .clearOn(learnerLeft)

/** Whether an order goes to that address, and holds what was chosen. In a list it may leave its receiver out. */
export const isOrderOf = (order: Partial<MallOrder>, receiver: MallAddress, options: string[]) => {
  const { name = receiver.name, mobile = receiver.mobile, address = receiver.address, expressGifts: [gift] = [] } = order
  const isThere = name === receiver.name && mobile === receiver.mobile && address.includes(receiver.address)
  return isThere && (!options.length || (gift?.properties ?? []).every(({ value }) => options.includes(value)))
}

const getAttempt = memoize((_orderId: number) => createOnceOnly())
/**
 * The school takes details only for as long as they are missing, and none for an order that it has given up. `options`: what the
 * learner has chosen.
 */
export const fillOnce = (id: number, address: MallAddress, options: string[], details: Omit<Details, 'addressId'>) =>
  getAttempt(id)(
    () => orderDetailModel.fillOrderDetail(id, { ...details, addressId: address.id }),
    async () => {
      const order = (await orderDetailModel.getOrderDetail(id)).response
      return order.status !== OrderStatus.ToFill && order.status !== OrderStatus.Canceled && isOrderOf(order, address, options)
    },
  )
