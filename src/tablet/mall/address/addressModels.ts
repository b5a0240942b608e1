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

/** Who gets a parcel, and where. */
export const toReceiver = ({ name, mobile, province, city, district, address }: MallAddress) =>
  [name, mobile, province, city, district, address].join('\n')

const getAttempt = memoize((_address: string) => createOnceOnly())
/** A new address is made once, an old one takes the same change as often as it comes. */
export const saveAddress = (address: MallAddress): Promise<unknown> => {
  if (address.id) return addressModel.updateAddress(address)
  return getAttempt(JSON.stringify(address))(
    () => addressModel.createAddress(address),
    async () => {
      const { response } = await addressListModel.getAddressList(false)
      return response.some((own) => toReceiver(own) === toReceiver(address) && own.isDefault >= address.isDefault)
    },
  )
}

/** The list says afterwards what became of it. */
export const deleteAddress = (id: number) =>
  createOnceOnly()(
    () => addressModel.deleteAddress(id),
    async () => (await addressListModel.getAddressList(false)).response.every((own) => own.id !== id),
  ).finally(() => void addressListModel.getAddressList(false))
