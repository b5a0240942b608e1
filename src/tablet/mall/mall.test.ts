import dayjs from 'dayjs'
import { learnerLeft } from '@/core/account/tokenModel'
import { setLanguage } from '@/i18n'
import { answerWith } from '@/testing/school'
import type { MallAddress } from './address/addressModels'
import { chooseRegion, listRegions, popularCities, startRegion } from './address/regions'
import type { CoinRecord } from './coins/coinHistoryModel'
import { describe as describeRecord, getKind, groupByMonth } from './coins/coinRecords'
import { describeOption, getShownAddress } from './exchange/details'
import { giftCreditModel } from './giftModels'
import { loadOrders } from './orders/listOrders'

beforeAll(() => setLanguage('cn'))

test('the prices of one gift leave those of the others, and go with the learner', async () => {
  answerWith({ '/s/my/products/zmallItems': [{ body: { 1: { price: 0 }, 2: { price: 2 } } }, { body: { 1: { price: 3 } } }] })
  await giftCreditModel.getGiftCredit([1, 2])
  await giftCreditModel.getGiftCredit([1])
  expect(giftCreditModel.get()).toEqual({ 1: { price: 3 }, 2: { price: 2 } })
  learnerLeft.emit()
  expect(giftCreditModel.get()).toEqual({})
})

test('orders are looked for behind those that nobody asked for, until the pages end', async () => {
  const hidden = [0, 1, 3, 5, 1].map((eventTypeId, id) => ({ id, eventTypeId }))
  const path = '/s/zmallExpress/my/express'
  const { asked } = answerWith({
    [path]: [
      { body: { page: 1, result: hidden } },
      { body: { page: 2, result: [...hidden.slice(1), { id: 9, eventTypeId: 2 }] } },
      { body: { page: 3, result: hidden } },
      { body: { page: 4, result: [] } },
    ],
  })
  expect(await loadOrders(1)).toEqual({ items: [{ id: 9, eventTypeId: 2 }], isLast: false, page: 2 })
  expect(await loadOrders(3)).toEqual({ items: [], isLast: true, page: 4 })
  expect(asked.map(({ query }) => [query.page, query.pageSize])).toEqual([1, 2, 3, 4].map((page) => [String(page), '5']))
})

const record = (id: number, date: string, facts: Partial<CoinRecord> = {}) =>
  ({ id, awardedTime: dayjs(date).unix(), amount: 1, type: 1, awardType: 1, ...facts }) as CoinRecord

test('a month is one group, whichever pages its entries come on, and an entry shows once', () => {
  const history = [record(5, '2021-10-02'), record(4, '2021-09-30'), record(4, '2021-09-30'), record(3, '2021-10-01')]
  expect(groupByMonth(history).map(({ date, data }) => [date, data.map(({ id }) => id)])).toEqual([
    ['2021年10月', [5, 3]],
    ['2021年9月', [4]],
  ])
})

test.each<[Partial<CoinRecord>, string, string[]]>([
  [{ taskId: 7, courseName: '英语 L4', lessonName: '12' }, 'task:practiceTitle', ['英语 L4', 'Lesson 12']],
  [{ taskId: 999, courseName: '英语 L4', lessonName: '' }, 'mall:activityCoin', ['英语 L4']],
  [{ giftId: 1, giftName: '风筝', remark: '不显示' }, 'mall:exchangeGift', ['风筝']],
  [{ giftId: 1, giftName: '风筝', awardType: 3 }, 'mall:returnCoin', ['风筝']],
  [{ awardType: 2, remark: '生日快乐' }, 'mall:backstage', ['生日快乐']],
])('coins of %j', (facts, label, words) => {
  const entry = record(1, '2021-09-17 08:05', facts)
  expect([getKind(entry).label, describeRecord(entry)]).toEqual([label, ['09-17 08:05', ...words]])
})

test('an order goes to the address that was chosen, else to the default, else to the first', () => {
  const [first, home, chosen] = [1, 2, 3].map((id) => ({ id, isDefault: id === 2 ? 1 : 0 }) as MallAddress)
  const all = [first, home, chosen] as MallAddress[]
  expect([getShownAddress(all, 3), getShownAddress(all, 0), getShownAddress(all, 99)]).toEqual([chosen, home, home])
  expect([getShownAddress([first!], 0), getShownAddress([], 3)]).toEqual([first, undefined])
})

test('an option is told with the name of its own attribute', () => {
  const toAttribute = (id: number, name: string) => ({
    id,
    name,
    options: [{ id: 10 * id, attributeId: id, option: `${name} A` }],
  })
  const attributes = [
    { attributeId: 1, optionId: 10, skuId: 7 },
    { attributeId: 2, optionId: 20, skuId: 7 },
  ]
  const gift = {
    name: '',
    coin: 0,
    attributes: [toAttribute(1, '颜色'), toAttribute(2, '级别')],
    skuList: [{ id: 7, giftId: 1, coin: 0, attributes }],
  }
  expect(describeOption(gift, gift.attributes[1]!.options[0]!)).toEqual({ property: '级别', value: '级别 A', skuId: 7 })
  expect(describeOption({ ...gift, attributes: [] })).toEqual({ property: '', value: '', skuId: 7 })
})

test.each([
  ['nothing', '', '', 0, ''],
  ['a province that is not known', '蓬莱省', '杭州市', 0, ''],
  ['a city that is elsewhere', '浙江省', '成都市', 1, ''],
  ['a whole region', '浙江省', '杭州市', 2, '西湖区'],
])('the choice of a region goes on from %s', (_, province, city, step, district) => {
  expect(startRegion({ province, city, district: '西湖区' })).toMatchObject({ step, district })
})

test('every place can be reached: by its letter, or as a city that many live in', () => {
  const provinces = listRegions(startRegion({ province: '', city: '', district: '' }))
  expect(provinces.find(({ letter }) => letter === 'C')?.names).toEqual(['重庆市'])
  expect(provinces.flatMap(({ names }) => names)).toEqual(expect.arrayContaining(['台湾省', '香港特别行政区', '澳门特别行政区']))
  for (const { province, city } of popularCities)
    expect(listRegions({ step: 2, province, city, district: '' })[0]?.names).not.toHaveLength(0)
  const moved = chooseRegion({ step: 0, province: '浙江省', city: '杭州市', district: '西湖区' }, '四川省')
  expect(moved).toEqual({ step: 1, province: '四川省', city: '', district: '' })
})
