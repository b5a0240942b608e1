import type { GiftAttribute, GiftAttributeOption, GiftDetail, GiftSku } from '../giftModels'

// Which variant of a gift is chosen: one option of each attribute. Not every combination exists.

export type Choice = {
  /** The chosen option of each attribute, by their ids. */
  options: Record<number, number | undefined>
  /** The last variant that a whole choice led to; it stays in view while another is chosen. */
  sku?: GiftSku
}

/** The first variant that has all these options. */
export const findSku = ({ skuList = [] }: GiftDetail, options: Choice['options']) => {
  const chosen = Object.values(options).filter((id) => id !== undefined)
  return skuList.find(({ attributes }) => chosen.every((id) => attributes.some(({ optionId }) => optionId === id)))
}

/** Whether a variant has this option together with those chosen of the other attributes. */
export const isAvailable = (gift: GiftDetail, { options }: Choice, attribute: GiftAttribute, option: GiftAttributeOption) =>
  !!findSku(gift, { ...options, [attribute.id]: option.id })

/** The attribute that is asked for next. */
export const findUnchosen = ({ attributes = [] }: GiftDetail, { options }: Choice) =>
  attributes.filter(({ id }) => options[id] === undefined).sort((a, b) => a.id - b.id)[0]

/** Chooses an option, or takes the choice back at the second tap. */
export const tapOption = (gift: GiftDetail, choice: Choice, attribute: GiftAttribute, option: GiftAttributeOption): Choice => {
  if (!isAvailable(gift, choice, attribute, option)) return choice
  const isTakenBack = choice.options[attribute.id] === option.id
  const options = { ...choice.options, [attribute.id]: isTakenBack ? undefined : option.id }
  const next = { ...choice, options }
  return findUnchosen(gift, next) ? next : { ...next, sku: findSku(gift, options) ?? choice.sku }
}

/** Where there is only one option, it is chosen already. */
export const startChoice = (gift: GiftDetail): Choice => {
  const { attributes = [] } = gift
  const [attribute] = attributes
  const [option] = attribute?.options ?? []
  const isOnly = attributes.length === 1 && attribute?.options.length === 1
  return isOnly && option ? tapOption(gift, { options: {} }, attribute, option) : { options: {} }
}

/** The chosen options, in the order in which they are asked for. */
export const listOptions = ({ attributes = [] }: GiftDetail, { options }: Choice) =>
  attributes.flatMap((attribute) => attribute.options.filter(({ id }) => id === options[attribute.id]))

/** What the options of a variant are called. */
export const nameOptions = ({ attributes = [] }: GiftDetail, sku: GiftSku) =>
  sku.attributes.flatMap(({ attributeId, optionId }) => {
    const { options = [] } = attributes.find(({ id }) => id === attributeId) ?? {}
    return options.filter(({ id }) => id === optionId).map(({ option }) => option)
  })
