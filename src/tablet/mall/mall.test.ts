/*
 * Checks the mall's logic without drawing anything: gift prices, the paging of orders, paying for
 * a gift exactly once, the coin history, the choice of address and variant, and the regions.
 * `answerWith` plays the school: it takes replies by path, a list of them being used in turn, and
 * counts what was asked. A reply with `isLost` stands for a request that got no answer. The
 * modules keep state between tests, such as the ids of listed orders, so the exchange tests vary
 * amounts and ids to stay apart.
 */
import dayjs from 'dayjs'
import { learnerLeft } from '@/core/account/tokenModel'
import { setLanguage } from '@/i18n'
import { answerWith } from '@/testing/school'
import type { MallAddress } from './address/addressModels'
import { chooseRegion, listRegions, popularCities, startRegion } from './address/regions'
import type { CoinRecord } from './coins/coinHistoryModel'
import { describe as describeRecord, getKind, groupByMonth } from './coins/coinRecords'
import { describeChoice, findPreset, getShownAddress } from './exchange/details'
import { exchangeOnce } from './exchange/exchangeModel'
import { giftCreditModel } from './giftModels'
import { loadOrders } from './orders/listOrders'

beforeAll(() => setLanguage('cn'))

// The second request brings only gift 1, so its price goes from 0 to 3 while gift 2 keeps its 2:
// replies are merged into the model, not put in its place. When the learner leaves, the model is
// empty again.
test('the prices of one gift leave those of the others, and go with the learner', async () => {
  answerWith({ '/s/my/products/zmallItems': [{ body: { 1: { price: 0 }, 2: { price: 2 } } }, { body: { 1: { price: 3 } } }] })
  await giftCreditModel.getGiftCredit([1, 2])
  await giftCreditModel.getGiftCredit([1])
  expect(giftCreditModel.get()).toEqual({ 1: { price: 3 }, 2: { price: 2 } })
  learnerLeft.emit()
  expect(giftCreditModel.get()).toEqual({})
})

test('orders are looked for behind those that nobody asked for, until the pages end', async () => {
  // None of these five kinds is in the list that loadOrders lets through. Five is also its page
  // size, so such a page counts as full and the search goes on.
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
  // Page 1 yields nothing, so page 2 is asked for within the same call. It is full and has one
  // order of the mall, id 9, so the call stops there and reports page 2, not the page it was
  // given.
  expect(await loadOrders(1)).toEqual({ items: [{ id: 9, eventTypeId: 2 }], isLast: false, page: 2 })
  // Page 3 is full of hidden orders and page 4 is empty. Fewer than five entries mean the end, so
  // the result is empty and last.
  expect(await loadOrders(3)).toEqual({ items: [], isLast: true, page: 4 })
  expect(asked.map(({ query }) => [query.page, query.pageSize])).toEqual([1, 2, 3, 4].map((page) => [String(page), '5']))
})

const home = { id: 1, name: '林妈妈', mobile: '13800000001', address: '梧桐路 8 号' } as MallAddress
const exchange = (address = home, amount = 1) =>
  exchangeOnce(address, { giftId: 502, skuId: 50_201, amount, options: ['珊瑚红'] })

// The last column is how many payments have been sent after the second attempt. Only an order that
// matches in time, variant and receiver proves that the first attempt arrived; then nothing is
// paid again.
test.each([
  ['the same gift of last week', { createdAt: dayjs().subtract(7, 'day').unix() }, 2],
  ['another variant of it', { value: '天空蓝' }, 2],
  ['the same gift for somebody else', { name: '外婆' }, 2],
  ['the gift itself', {}, 1],
])('an exchange that was never answered is tried again where the newest order is %s', async (_, order, paid) => {
  // An empty row gives an order made just now, of the same variant and without a name. A list may
  // leave the receiver out, and isOrderOf then takes the wanted one as given.
  const { createdAt = dayjs().unix(), value = '珊瑚红', name } = order as { createdAt?: number; value?: string; name?: string }
  const gift = { giftId: 502, amount: 1, properties: [{ property: '颜色', value }] }
  // Both the payment and the first look at the orders are lost, so the first call cannot tell
  // whether it was paid and has to fail. The second call is the one that finds the order.
  const school = answerWith({
    '/s/zcoins/exchange': [{ isLost: true }, { body: {} }],
    '/s/zmallExpress/my/express': [{ isLost: true }, { body: { result: [{ id: 1, createdAt, name, expressGifts: [gift] }] } }],
  })
  await expect(exchange()).rejects.toThrow()
  await exchange()
  expect(school.count('/s/zcoins/exchange')).toBe(paid)
  // One more is a new wish.
  await exchange()
  // Once an attempt is settled it no longer holds back the next, so the same gift can be bought
  // again on purpose.
  expect(school.count('/s/zcoins/exchange')).toBe(paid + 1)
})

// Each row has its own amount, which is also the order's id. Ids that were listed stay known to
// the module, so a shared id would let the second row change the outcome of the third. In that
// third row the clock jumps 7,200,000 ms, two hours.
test.each([
  ['it goes elsewhere', 2, () => {}, { ...home, address: '桂花路 9 号' }],
  ['it has been seen in the list', 3, () => loadOrders(1), home],
  ['hours have gone by', 4, () => jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 7_200_000), home],
])('a gift whose order was never answered is ordered once more when %s', async (_, amount, wait, address) => {
  // This order names neither receiver nor properties, so isOrderOf accepts it for any address and
  // any options. What leads to the second payment must therefore be the new address, the listing
  // or the time gone by.
  const order = { id: amount, eventTypeId: 2, createdAt: dayjs().unix(), expressGifts: [{ giftId: 502, amount }] }
  const school = answerWith({
    '/s/zcoins/exchange': [{ isLost: true }, { body: {} }],
    '/s/zmallExpress/my/express': [{ isLost: true }, { body: { result: [order] } }],
  })
  await expect(exchange(home, amount)).rejects.toThrow()
  await wait()
  await exchange(address, amount)
  expect(school.count('/s/zcoins/exchange')).toBe(2)
  // Gives the real clock back; otherwise later tests would go on in the time of the last row.
  jest.restoreAllMocks()
})

/**
 * In seconds, like the school's timestamps.
 */
const hour = 3600
test.each([
  ['once', {}, 1],
  ['once, though the clock was set forward', { lead: 5 * hour }, 1],
  ['once, though the clock was set back', { firstLead: 5 * hour }, 1],
  ['again when an hour has gone by', { wait: hour + 1 }, 2],
  ['again when the attempt lies in the future', { wait: -2 * hour }, 2],
  ['again for a sibling', { learner: 2 }, 2],
  ['again for another gift', { gift: 503 }, 2],
  ['again when the order was seen in the list', { isSeen: true }, 2],
])('whoever closes the app after an exchange that was never answered, and comes again, pays %s', async (_, next, paid) => {
  // `wait` is the true time between the two starts of the app. `firstLead` and `lead` say how far
  // the tablet's clock runs ahead of the school's at the first and the second start. With `lead`
  // at 5 hours and `wait` at 60, the tablet sees 18,060 seconds go by, yet only one payment may
  // follow: the age of an attempt has to be reckoned in the school's time.
  const { firstLead = 0, lead = 0, wait = 60, learner = 1, gift = 502, isSeen } = next as Record<string, number | undefined>
  const began = 1_800_000_000
  const order = { id: 1, eventTypeId: 2, createdAt: began, expressGifts: [{ giftId: 502, amount: 1 }] }
  const replies = {
    '/s/user': {},
    '/s/zcoins/exchange': [{ isLost: true }, { body: {} }],
    '/s/zmallExpress/my/express': [{ isLost: true }, { body: { result: [order] } }],
  }
  // openApp later replaces the `/s/user` entry in this same object, so it must be handed over
  // itself, not as a copy.
  const school = answerWith(replies)
  const openApp = async (id: number, timestamp: number, ahead: number) => {
    // Fresh modules stand for a restart: what was held in memory is gone and only localStorage
    // carries over. Hence the imports below are dynamic; those at the top would still give the old
    // instances.
    jest.resetModules()
    jest.spyOn(Date, 'now').mockReturnValue((timestamp + ahead) * 1000)
    replies['/s/user'] = { body: { id, timestamp } }
    // Comes before any payment, since this reply brings both the learner's id and the school's
    // time.
    await (await import('@/core/models/userModel')).userModel.getUserInfo()
    const mall = await import('./exchange/exchangeModel')
    return (giftId: number) => mall.exchangeOnce(home, { giftId, skuId: 1, amount: 1, options: [] })
  }
  localStorage.clear()
  const pay = await openApp(1, began, firstLead)
  await expect(pay(502)).rejects.toThrow()
  // What is kept for the next start must not hold the address in plain text.
  expect(JSON.stringify(localStorage)).not.toContain(home.address)
  // Runs before the restart, with the modules of the first start. The set of listed ids is lost
  // with them, so the effect must reach the second start through storage.
  if (isSeen) await (await import('./orders/listOrders')).loadOrders(1)

  const payAgain = await openApp(learner, began + wait, lead)
  await payAgain(gift)
  expect(school.count('/s/zcoins/exchange')).toBe(paid)
  jest.restoreAllMocks()
})

// With storage refusing every write, the attempt can only be remembered in memory. That must
// neither stop the payment nor allow a second one.
test('a tablet that is full pays, and once for as long as the app is open', async () => {
  jest.spyOn(Storage.prototype, 'setItem').mockImplementation(() => {
    throw new Error('no room')
  })
  const order = { id: 77, eventTypeId: 2, createdAt: dayjs().unix(), expressGifts: [{ giftId: 502, amount: 7 }] }
  const school = answerWith({
    '/s/zcoins/exchange': [{ isLost: true }, { body: {} }],
    '/s/zmallExpress/my/express': [{ isLost: true }, { body: { result: [order] } }],
  })
  await expect(exchange(home, 7)).rejects.toThrow()
  await exchange(home, 7)
  expect(school.count('/s/zcoins/exchange')).toBe(1)
  jest.restoreAllMocks()
})

const record = (id: number, date: string, facts: Partial<CoinRecord> = {}) =>
  ({ id, awardedTime: dayjs(date).unix(), amount: 1, type: 1, awardType: 1, ...facts }) as CoinRecord

// Entry 3 of October comes after the one of September, yet joins entry 5 in October's group. Entry
// 4 comes twice, as it can when pages shift, and is kept once.
test('a month is one group, whichever pages its entries come on, and an entry shows once', () => {
  const history = [record(5, '2021-10-02'), record(4, '2021-09-30'), record(4, '2021-09-30'), record(3, '2021-10-01')]
  expect(groupByMonth(history).map(({ date, data }) => [date, data.map(({ id }) => id)])).toEqual([
    ['2021年10月', [5, 3]],
    ['2021年9月', [4]],
  ])
})

// A blank lesson name adds no word, and a remark shows for coins of award type 2 but not beside a
// gift's name. The same gift is an exchange or a return depending on the award type.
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

// Id 0 and the unknown id 99 both fall back to the default, id 2. Without a default the first
// address is taken, and an empty list gives undefined.
test('an order goes to the address that was chosen, else to the default, else to the first', () => {
  const [first, home, chosen] = [1, 2, 3].map((id) => ({ id, isDefault: id === 2 ? 1 : 0 }) as MallAddress)
  const all = [first, home, chosen] as MallAddress[]
  expect([getShownAddress(all, 3), getShownAddress(all, 0), getShownAddress(all, 99)]).toEqual([chosen, home, home])
  expect([getShownAddress([first!], 0), getShownAddress([], 3)]).toEqual([first, undefined])
})

test('the school hears of the variant that was chosen, and of one that the order names in part', () => {
  // Option ids are ten times the attribute's id plus the index: attribute 1 has 10 and 11,
  // attribute 2 has 20 and 21. toSku gets the attribute back by dividing by ten.
  const toAttribute = (id: number, name: string, options: string[]) => ({
    id,
    name,
    options: options.map((option, index) => ({ id: 10 * id + index, attributeId: id, option })),
  })
  const toSku = (id: number, ...optionIds: number[]) => {
    const attributes = optionIds.map((optionId) => ({ attributeId: Math.floor(optionId / 10), optionId, skuId: id }))
    return { id, giftId: 1, coin: 0, attributes }
  }
  const attributes = [toAttribute(1, '琴弦', ['彩色弦', '夜光弦']), toAttribute(2, '尺寸', ['21 寸', '23 寸'])]
  const gift = { name: '', coin: 0, attributes, skuList: [toSku(7, 10, 21), toSku(8, 11, 20), toSku(9, 11, 21)] }
  // Options 11 and 21 together occur only in sku 9. Of the two attributes only the first is named,
  // so the skuId is what tells the sizes apart.
  expect(describeChoice(gift, { options: { 2: 21, 1: 11 } })).toEqual({ property: '琴弦', value: '夜光弦', skuId: 9 })
  // The order names only the size, option 21, which skus 7 and 9 share; the first of them is
  // taken.
  const preset = findPreset({ properties: [{ property: '尺寸', value: '23 寸' }] }, gift)
  expect(describeChoice(gift, preset)).toEqual({ property: '尺寸', value: '23 寸', skuId: 7 })
  expect(describeChoice({ ...gift, attributes: [] })).toEqual({ property: '', value: '', skuId: 7 })
})

// `step` is the level to choose next: 0 province, 1 city, 2 district. A level that does not fit
// its parent drops everything below it, so the district survives only in the last row.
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
  // The first character of this name has two readings; the city belongs under C.
  expect(provinces.find(({ letter }) => letter === 'C')?.names).toEqual(['重庆市'])
  expect(provinces.flatMap(({ names }) => names)).toEqual(expect.arrayContaining(['台湾省', '香港特别行政区', '澳门特别行政区']))
  // A popular city missing from the region data would give no group, and toHaveLength fails on
  // undefined even behind `not`.
  for (const { province, city } of popularCities)
    expect(listRegions({ step: 2, province, city, district: '' })[0]?.names).not.toHaveLength(0)
  const moved = chooseRegion({ step: 0, province: '浙江省', city: '杭州市', district: '西湖区' }, '四川省')
  expect(moved).toEqual({ step: 1, province: '四川省', city: '', district: '' })
})
