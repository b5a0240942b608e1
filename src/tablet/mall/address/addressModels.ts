import { learnerLeft } from '@/core/account/tokenModel'
import { $api } from '@/core/http'
import { createModel } from '@/core/model/createModel'
import type { AddressDefaultStatus } from '../ids'

/** Where gifts are sent. Regions are known by their names alone. What else the school keeps of it goes back to the school. */
export type MallAddress = {
  id: number
  name: string
  mobile: string
  province: string
  city: string
  district: string
  /** Street, house and door. */
  address: string
  isDefault: AddressDefaultStatus
}

const path = '/s/zmall/my/addresses'

export const addressListModel = createModel('addressList', [] as MallAddress[])
  .requests({
    getAddressList: (useThrottle = true) =>
      $api.get<MallAddress[]>(path, { hideError: true, throttle: useThrottle ? 300_000 : 0 }).into((_, addresses) => addresses),
  })
  .clearOn(learnerLeft)

export const addressModel = createModel('address', {}).requests({
  createAddress: (address: MallAddress) => $api.post(path, { body: address }),
  updateAddress: ({ id, ...address }: MallAddress) => $api.post(`${path}/${id}`, { body: address }),
  deleteAddress: (id: number) => $api.delete(`${path}/delete/${id}`),
})
