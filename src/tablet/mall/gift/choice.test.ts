/*
 * Checks the rules of choosing on a ukulele with two attributes and three variants. In the first
 * test the taps build on one another, each starting from the choice the last one returned, so
 * their order matters.
 */
import type { GiftDetail } from '../giftModels'
import { findUnchosen, isAvailable, nameOptions, startChoice, tapOption } from './choice'

/**
 * An option's id carries its attribute: 21 is the second option of attribute 2, and toSku gets the
 * 2 back as floor(21 / 10). This holds for up to ten options in each attribute.
 */
const toAttribute = (id: number, name: string, ...options: string[]) => ({
  id,
  name,
  options: options.map((option, index) => ({ id: 10 * id + index, attributeId: id, option })),
})
const toSku = (id: number, ...optionIds: number[]) => ({
  id,
  giftId: 1,
  coin: id,
  attributes: optionIds.map((optionId) => ({ attributeId: Math.floor(optionId / 10), optionId, skuId: id })),
})
/**
 * The strings are listed first but have the higher id, so the tests can tell that the next
 * attribute is found by id and not by place.
 */
const strings = toAttribute(2, '琴弦', '彩色弦', '透明弦', '夜光弦')
const sizes = toAttribute(1, '尺寸', '21 寸', '23 寸')
/** There is no clear string at 23 inches, and no glowing one at all. */
const ukulele: GiftDetail = {
  name: '尤克里里',
  coin: 650,
  attributes: [strings, sizes],
  skuList: [toSku(101, 20, 10), toSku(102, 20, 11), toSku(103, 21, 10)],
}
const [colourful, clear, glowing] = strings.options as [(typeof strings.options)[0], ...typeof strings.options]
const [small, large] = sizes.options

test('what no variant has together cannot be chosen together', () => {
  let choice = startChoice(ukulele)
  expect(findUnchosen(ukulele, choice)?.name).toBe('尺寸')
  expect(tapOption(ukulele, choice, strings, glowing!)).toBe(choice)

  choice = tapOption(ukulele, choice, strings, clear!)
  expect([small, large].map((size) => isAvailable(ukulele, choice, sizes, size!))).toEqual([true, false])
  choice = tapOption(ukulele, choice, sizes, small!)
  expect(choice.sku?.id).toBe(103)
  expect(nameOptions(ukulele, choice.sku!)).toEqual(['透明弦', '21 寸'])

  // A second tap takes it back, and the other sizes are free again. The last variant stays in view.
  choice = tapOption(ukulele, choice, strings, clear!)
  expect([choice.sku?.id, findUnchosen(ukulele, choice)?.name]).toEqual([103, '琴弦'])
  // The small size is still chosen here; tapping the large one replaces it without taking it back
  // first.
  choice = tapOption(ukulele, tapOption(ukulele, choice, sizes, large!), strings, colourful)
  expect(choice.sku?.id).toBe(102)
})

test('the only option is chosen already, unless no variant has it', () => {
  const only = { ...ukulele, attributes: [toAttribute(2, '琴弦', '彩色弦')] }
  // Variants 101 and 102 both have this option, and the first in the list is taken.
  expect(startChoice(only).sku?.id).toBe(101)
  expect(startChoice({ ...only, skuList: [] })).toEqual({ options: {} })
  expect(startChoice(ukulele)).toEqual({ options: {} })
})
