/** @jest-environment node */
import { createVisitor } from './visitor'

beforeEach(() => jest.spyOn(console, 'log').mockImplementation())

const momo = 100_101
const leo = 100_102
const elena = 100_201

test.each([
  ['the right password', 'login', { mobile: '8613800000001' }, 200, { expires_in: 86_400 }],
  ['an account name', 'loginByName', { username: 'ayse@turkey' }, 200, { expires_in: 86_400 }],
  ['an e-mail address in capitals', 'loginByEmail', { email: 'Mina@Example.com' }, 200, { expires_in: 86_400 }],
  ['a wrong password', 'login', { mobile: '8613800000001', password: 'panda124' }, 400, { code: 'user.or.password.error' }],
  ['an unknown number', 'login', { mobile: '8613811111111' }, 400, { code: 'user.or.password.error' }],
  ['no number', 'login', { mobile: '86' }, 422, { mobile: ['validation.phone'] }],
  ['a banned account', 'login', { mobile: '8613800000004' }, 400, { code: 'user.banned' }],
  ['a frozen account', 'login', { mobile: '8613800000003' }, 400, { code: 'user.cancelling' }],
  [
    'a frozen account and a wrong password',
    'login',
    { mobile: '8613800000003', password: 'x' },
    400,
    { code: 'user.or.password.error' },
  ],
  ['a frozen account, on purpose', 'login', { mobile: '8613800000003', force: 1 }, 200, {}],
])('answers a login with %s', async (_, kind, query, status, reply) => {
  const answer = await createVisitor().ask('POST', `/s/user/${kind}`, { query: { password: 'panda123', ...query } })
  expect(answer).toMatchObject({ status, body: reply })
})

test.each([
  ['nobody named', undefined, momo],
  ['a child of the family', leo, leo],
  ['a learner of another family', elena, momo],
])('enters as the right child with %s', async (_, subAccountId, entered) => {
  const { ask, signIn } = createVisitor()
  await signIn({ mobile: '8613800000001', ...(subAccountId && { subAccountId }) })
  expect((await ask('GET', '/s/user')).body).toMatchObject({ id: entered, mobile: '13800000001' })
})

test('a code lets in once, and still after the question whether to unfreeze', async () => {
  const { ask, readCode } = createVisitor()
  const mobile = '8613800000003'
  await ask('POST', '/s/user/sms/login', { body: { mobile } })
  const smsCode = await readCode()
  const enter = async (force: number) => (await ask('POST', '/s/user/login/sms', { query: { mobile, smsCode, force } })).body
  expect(await enter(0)).toEqual({ code: 'user.cancelling' })
  expect(await enter(1)).toHaveProperty('access_token')
  expect(await enter(1)).toEqual({ code: 'invalid.sms.code' })
})

test('an unknown number is registered by its code, with the password that came along', async () => {
  const { ask, readCode, signIn } = createVisitor()
  const mobile = '8613911112222'
  await ask('POST', '/s/user/voice/login', { body: { mobile: '13911112222' } })
  await ask('POST', '/test/clock', { body: { shift: 590 } })
  const query = { mobile, smsCode: await readCode(), password: 'bamboo-1', countryId: 0 }
  expect((await ask('POST', '/s/user/login/sms', { query })).status).toBe(200)
  await signIn({ mobile, password: 'bamboo-1' })
  expect((await ask('GET', '/s/user')).body).toMatchObject({ mobile: '13911112222', areaCode: 86, survey: null })
})

test('a code opens only what it was sent for, and not for long', async () => {
  const { ask, readCode } = createVisitor()
  const mobile = '8613800000001'
  await ask('POST', '/s/user/sms/password', { body: { mobile } })
  const login = { query: { mobile, smsCode: await readCode() } }
  expect((await ask('POST', '/s/user/login/sms', login)).body).toEqual({ code: 'invalid.sms.code' })

  const email = 'mina@example.com'
  const reset = async (code: string) =>
    (await ask('POST', '/s/user/password/email/reset', { body: { email, code, password: 'bamboo-1' } })).body
  await ask('POST', '/s/user/password/email/request', { body: { email } })
  const code = await readCode()
  expect(code).toHaveLength(6)
  await ask('POST', '/test/clock', { body: { shift: 600 } })
  expect(await reset(code)).toEqual({ code: 'invalid.code' })
  await ask('POST', '/s/user/password/email/request', { body: { email } })
  expect(await reset(await readCode())).toEqual({})
  expect((await ask('POST', '/s/user/loginByEmail', { query: { email, password: 'bamboo-1' } })).status).toBe(200)
})

test('whoever heard nothing of their registration hears at the next try that it has arrived', async () => {
  const { ask, readCode } = createVisitor()
  const email = 'new@example.com'
  await ask('POST', '/s/user/registerByEmail', { body: { email } })
  const body = { email, code: await readCode(), password: 'bamboo-1', countryId: 1 }
  const register = () => ask('POST', '/s/user/registerByEmail/complete', { body })
  expect((await register()).status).toBe(200)
  expect((await register()).body).toEqual({ code: 'user.exists' })
})

test('tokens lapse, rotate and end with the logout', async () => {
  const { ask, carry, signIn } = createVisitor()
  const first = await signIn()
  const getStatus = async () => (await ask('GET', '/s/diamonds')).status
  const renew = () => ask('POST', '/s/user/refresh', { body: { refresh_token: first.refresh_token } })

  await ask('POST', '/test/clock', { body: { shift: 86_399 } })
  expect(await getStatus()).toBe(200)
  await ask('POST', '/test/clock', { body: { shift: 86_401 } })
  expect(await getStatus()).toBe(401)

  carry((await renew()).body.access_token)
  expect(await getStatus()).toBe(200)
  // A second refresh that was on its way already is answered too, a later one is not.
  expect((await renew()).status).toBe(200)
  await ask('POST', '/test/clock', { body: { shift: 86_440 } })
  expect((await renew()).status).toBe(401)

  await ask('GET', '/s/user/logout')
  expect(await getStatus()).toBe(401)
})

test('whoever guesses is slowed down, even at once, and a code dies after five wrong tries', async () => {
  const { ask, readCode } = createVisitor()
  const guess = (password: string) => ask('POST', '/s/user/login', { query: { mobile: '8613800000002', password } })
  const guesses = await Promise.all(Array.from({ length: 20 }, (_, index) => guess(`guess${index}`)))
  expect(guesses.filter(({ status }) => status === 400)).toHaveLength(5)
  expect((await guess('panda123')).status).toBe(429)
  await ask('POST', '/test/clock', { body: { shift: 9 } })
  expect((await guess('panda123')).status).toBe(200)

  const mobile = '8613800000001'
  await ask('POST', '/s/user/sms/login', { body: { mobile } })
  const code = await readCode()
  const tryCode = (smsCode: string) => ask('POST', '/s/user/login/sms', { query: { mobile, smsCode } })
  for (let i = 0; i < 5; i += 1) await tryCode('none')
  await ask('POST', '/test/clock', { body: { shift: 18 } })
  expect((await tryCode(code)).status).toBe(400)
  // Another code is no way around the waiting.
  await ask('POST', '/s/user/sms/login', { body: { mobile } })
  expect((await tryCode(await readCode())).status).toBe(429)
  await ask('POST', '/test/clock', { body: { shift: 40 } })
  expect((await tryCode(await readCode())).status).toBe(200)
})
