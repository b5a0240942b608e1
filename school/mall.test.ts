/** @jest-environment node */
import { sumBy } from 'es-toolkit'
import { createVisitor } from './visitor'

beforeEach(() => jest.spyOn(console, 'log').mockImplementation())

const kite = { addressId: 1, giftId: 501, skuId: 50_101, amount: 1 }

test.each([
  ['more than there are coins', { amount: 3 }, 400],
  ['less than one', { amount: -1 }, 400],
  ['a variant of another gift', { skuId: 50_201 }, 404],
  ['a gift that costs lessons', { giftId: 508, skuId: 50_801 }, 404],
  ['to an address that is not hers', { addressId: 99 }, 404],
  ['to an address that no courier reaches', { addressId: 3 }, 400],
])('nobody can exchange %s', async (_, change, status) => {
  const { ask, signIn } = createVisitor()
  await signIn({ mobile: '8613800000021' })
  expect((await ask('POST', '/s/zcoins/exchange', { body: { ...kite, ...change } })).status).toBe(status)
  expect((await ask('GET', '/s/zcoins/conis')).body).toEqual({ totalLeft: 1234 })
})

test('the coins add up after an exchange, and the order stands first and is on its way the day after', async () => {
  const { ask, signIn } = createVisitor()
  await signIn({ mobile: '8613800000021' })
  await ask('POST', '/s/zcoins/exchange', { body: kite })
  const { totalLeft } = (await ask('GET', '/s/zcoins/conis')).body
  const { result } = (await ask('GET', '/s/zcoins/coins/detail', { query: { page: 1, pageSize: 50 } })).body
  const toSigned = ({ type, amount }: { type: number; amount: number }) => (type === 1 ? amount : -amount)
  expect([totalLeft, sumBy(result, toSigned)]).toEqual([617, 617])
  const getFirst = async () =>
    (await ask('GET', '/s/zmallExpress/my/express', { query: { page: 1, pageSize: 5 } })).body.result[0]
  expect(await getFirst()).toMatchObject({ name: '林妈妈', status: 0, expressGifts: [{ name: '大鱼风筝', amount: 1 }] })
  await ask('POST', '/test/clock', { body: { shift: 24 * 3600 } })
  await signIn({ mobile: '8613800000021' })
  expect(await getFirst()).toMatchObject({ name: '林妈妈', status: 1, expressNum: expect.any(String) })
})
