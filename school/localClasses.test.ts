/** @jest-environment node */
import { createVisitor } from './visitor'

beforeEach(() => jest.spyOn(console, 'log').mockImplementation())

const nono = { mobile: '8613800000007' }
const schedule = '/s/localSchool/klasses/4101/klassProgresses'
const toDay = (shift: number) => new Date(Date.now() + shift * 86_400_000).toLocaleDateString('sv')

test('a class shows its days to its own learners alone', async () => {
  const { ask, signIn } = createVisitor()
  await signIn(nono)
  const { body } = await ask('GET', schedule, { query: { fromDate: toDay(-3), toDate: toDay(3) } })
  expect(body.length).toBeGreaterThanOrEqual(2)
  expect(body.length).toBeLessThanOrEqual(3)
  await signIn()
  expect((await ask('GET', '/s/localSchool/klasses/me')).body).toEqual([])
  expect((await ask('GET', schedule)).status).toBe(404)
})

test('past classes come page by page, of the subject that is asked for', async () => {
  const { ask, signIn } = createVisitor()
  await signIn(nono)
  const count = async (args: string) => {
    const query = `{ appointmentHistory(${args}) { total result { id } } }`
    const { total, result } = (await ask('GET', '/s/graphql', { query: { query } })).body.data.appointmentHistory
    return [total, result.length]
  }
  expect(await count('appIds: "0", page: 2, pageSize: 4')).toEqual([6, 2])
  expect(await count('appIds: "6"')).toEqual([0, 0])
})

test('the privilege of a product is given once', async () => {
  const { ask, signIn } = createVisitor()
  await signIn()
  const left = () => ask('GET', '/s/my/products/left', { query: { ids: '2015,2119' } })
  expect((await left()).body).toEqual({ total: 0 })
  expect((await ask('POST', '/s/my/products/2119/privilege')).status).toBe(200)
  expect((await left()).body).toEqual({ total: 1 })
  expect((await ask('POST', '/s/my/products/2119/privilege')).body).toMatchObject({ code: 'privilege.created' })
})
