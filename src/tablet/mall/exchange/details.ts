import type { MallAddress } from '../address/addressModels'
import type { GiftAttributeOption, GiftDetail } from '../giftModels'
import { AddressDefaultStatus } from '../ids'
import type { MallOrderGift } from '../orders/orderModels'

/** Where it goes: what was chosen, else the default. One that was deleted meanwhile is chosen no more. */
export const getShownAddress = (addresses: MallAddress[], chosenId: number) =>
  addresses.find(({ id }) => id === chosenId) ??
  addresses.find(({ isDefault }) => isDefault === AddressDefaultStatus.Yes) ??
  addresses[0]

/** The option that an order names already. */
export const findPresetOption = ({ properties = [] }: Pick<MallOrderGift, 'properties'>, { attributes = [] }: GiftDetail) => {
  const [preset] = properties
  const attribute = attributes.find(({ name }) => name === preset?.property)
  return attribute?.options.find(({ option }) => option === preset?.value)
}

/** An option as the school wants to hear of it. A gift without any comes in one variant only. */
export const describeOption = ({ attributes = [], skuList = [] }: GiftDetail, chosen?: GiftAttributeOption) => {
  if (!chosen) return { property: '', value: '', skuId: skuList[0]?.id ?? 0 }
  const { id, option } = chosen
  return {
    property: attributes.find(({ options }) => options.some((other) => other.id === id))?.name ?? '',
    value: option,
    skuId: skuList.find((sku) => sku.attributes.some(({ optionId }) => optionId === id))?.attributes[0]?.skuId ?? 0,
  }
}
