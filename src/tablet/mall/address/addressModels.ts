import { memoize } from 'es-toolkit'
import { learnerLeft } from '@/core/account/tokenModel'
import { $api, createOnceOnly } from '@/core/http'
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

const isSame = (a: MallAddress, b: MallAddress) =>
  (['name', 'mobile', 'province', 'city', 'district', 'address'] as const).every((field) => a[field] === b[field])

const getAttempt = memoize((_address: string) => createOnceOnly())
/** A new address is made once, an old one takes the same change as often as it comes. */
export const saveAddress = (address: MallAddress): Promise<unknown> => {
  if (address.id) return addressModel.updateAddress(address)
  return getAttempt(JSON.stringify(address))(
    () => addressModel.createAddress(address),
    async () => (await addressListModel.getAddressList(false)).response.some((own) => isSame(own, address)),
  )
}
