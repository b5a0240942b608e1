/*
 * Checks what the credit pages say of lesson packages, who sells them, and how a summary of
 * credits is asked for and read. Clock, country and language are set anew before a test starts,
 * because the functions under test read them from their surroundings instead of taking them as
 * arguments.
 */
import { setCountryByStorage, setLanguage } from '@/i18n'
import { answerWith } from '@/testing/school'
import { BUSINESS_ENTITY_IDS } from '../constants/app'
import { AppId } from '../constants/subjects'
import {
  getConsumptionBusinessEntityIds,
  getConsumptionName,
  getProductItemExpireDate,
  getProductItemStatus,
  groupStatusProductList,
} from './credits'
import { productSummaryModel } from './productSummaryModel'

/**
 * A time without a zone is read in the machine's own, and dayjs formats in that zone too, so 18:30
 * comes out wherever the tests run.
 */
const now = new Date('2026-03-05T18:30:00').getTime() / 1000
const day = 86_400

beforeEach(async () => {
  setCountryByStorage('CN')
  await setLanguage('cn')
  jest.useFakeTimers({ now: now * 1000 })
})
afterEach(() => jest.useRealTimers())

/**
 * `start` and `finish` are days from now: 1 and 9 make a package that begins tomorrow, -9 and -1
 * one that ended yesterday.
 */
const product = (status: number, start: number, finish: number, lessonCountLeft = 5) => ({
  status,
  createdAt: now,
  validStartAt: now + start * day,
  validFinishAt: now + finish * day,
  lessonCountLeft,
})

// Text and place are judged apart: the running package and the unknown kind both have no text, yet
// the first is shown and the second hidden.
test.each([
  ['not begun', product(0, 1, 9), '未开始', true],
  ['running', product(0, -1, 9), '', true],
  ['used up', product(0, -1, 9, 0), '已用完', false],
  ['over', product(0, -9, -1), '已结束', false],
  ['refunded', product(1, -1, 9), '已退款', false],
  ['being refunded', product(2, -1, 9), '退款中', true],
  ['locked', product(4, -1, 9), '未解锁', true],
  ['of an unknown kind', product(9, -1, 9), '', false],
])('a package that is %s', (_, item, text, isShown) => {
  expect(getProductItemStatus(item)).toBe(text)
  expect(groupStatusProductList([item])).toEqual(
    isShown ? { normalShowData: [item], hiddenData: [] } : { normalShowData: [], hiddenData: [item] },
  )
})

test('packages are named and dated for the reader', async () => {
  const names = [
    { lang: 'zh-cn', name: '学习包' },
    { lang: 'en', name: 'Package' },
  ]
  expect(getConsumptionName(names)).toBe('学习包')
  await setLanguage('ko')
  // There is no Korean name, so the English one steps in; with that cut off as well, the Chinese
  // one does.
  expect(getConsumptionName(names)).toBe('Package')
  expect(getConsumptionName(names.slice(0, 1))).toBe('学习包')
  expect(getProductItemExpireDate(product(0, 1, 2))).toBe('2026.03.06 - 2026.03.07')
  // With the time, the range starts when the package was created, 5 March, and not when it becomes
  // valid, 6 March.
  expect(getProductItemExpireDate(product(0, 1, 2), true)).toBe('2026-03-05 18:30 - 2026-03-07 18:30')
})

test('English has other sellers in Mongolia, math had two', () => {
  const { z_arvo_math, z_arvo_math_k12, z_arvo_mongolia, z_arvo_cn } = BUSINESS_ENTITY_IDS
  expect(getConsumptionBusinessEntityIds([AppId.Math])).toEqual([z_arvo_math, z_arvo_math_k12])
  setCountryByStorage('MN')
  // Reading has no row among the sellers and adds nothing; both ids come from English.
  expect(getConsumptionBusinessEntityIds([AppId.English, AppId.Reading])).toEqual([z_arvo_mongolia, z_arvo_cn])
})

test('the school is asked for what was said, and no more', async () => {
  const school = answerWith({ '/s/my/products/summary': { body: { left: 2, frozen: 1, used: 9, trialLeft: 2 } } })
  await productSummaryModel.getProductSummary({ appId: AppId.Reading, seriesId: 41, lessonId: 0, trial: false })
  const { __t__, ...query } = school.asked[0]!.query
  // The lesson id 0 is left out of the query, while `trial: false` is sent as 0.
  expect(query).toEqual({ appIds: '19', seriesId: '41', isTrial: '0' })
  const { hasCredit, hasFormalCredit, hasTrialCredit } = productSummaryModel
  expect([hasCredit, hasFormalCredit, hasTrialCredit].map((ask) => ask(AppId.Reading))).toEqual([true, false, true])
})
