import type { MallAddress } from '../address/addressModels'
import { type Choice, findSku, listOptions } from '../gift/choice'
import type { GiftDetail } from '../giftModels'
import { AddressDefaultStatus } from '../ids'
import type { MallOrderGift } from '../orders/orderModels'

/** Where it goes: what was chosen, else the default. One that was deleted meanwhile is chosen no more. */
export const getShownAddress = (addresses: MallAddress[], chosenId: number) =>
  addresses.find(({ id }) => id === chosenId) ??
  addresses.find(({ isDefault }) => isDefault === AddressDefaultStatus.Yes) ??
  addresses[0]

/** What an order names already. */
export const findPreset = ({ properties = [] }: Pick<MallOrderGift, 'properties'>, gift: GiftDetail): Choice | undefined => {
  const named = (gift.attributes ?? []).flatMap(({ id: attributeId, name, options }) => {
    const { value } = properties.find(({ property }) => property === name) ?? {}
    return options.filter(({ option }) => option === value).map(({ id }) => [attributeId, id])
  })
  return named.length ? { options: Object.fromEntries(named) } : undefined
}

/** A choice as the school wants to hear of it: the variant, and one option by name. A gift without any comes in one variant only. */
export const describeChoice = (gift: GiftDetail, choice: Choice = { options: {} }) => {
  const [first] = listOptions(gift, choice)
  return {
    property: gift.attributes?.find(({ id }) => id === first?.attributeId)?.name ?? '',
    value: first?.option ?? '',
    skuId: findSku(gift, choice.options)?.id ?? 0,
  }
}
