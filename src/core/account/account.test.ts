import { getKeyFromCountry, setCountryByStorage, setLanguage } from '@/i18n'
import { restartApp } from '@/platform/scriptUpdates'
import { answerWith } from '@/testing/school'
import { $api, ApiShowType, connectApi, getExceptionsByCode } from '../http'
import { createModel } from '../model/createModel'
import { diamondModel } from '../models/diamondModel'
import { userModel } from '../models/userModel'
import { STORAGE_COUNTRY, STORAGE_HOME_AGREEMENT_AND_POLICY, STORAGE_TOKEN, storage } from '../storage'
import { credentials } from '../storage/credentials'
import { passportModel } from './passportModel'
import {
  checkCountByStorage,
  loadMobileStorage,
  loadUserIdWithAccount,
  saveCountToStorage,
  saveUserIdWithAccount,
} from './rememberedLogin'
import { tokenModel } from './tokenModel'

// The page that begins anew does not go on.
jest.mock('@/platform/scriptUpdates', () => ({ restartApp: jest.fn().mockRejectedValue(new Error('gone')) }))

const now = () => Math.floor(Date.now() / 1000)
const reply = { access_token: 'new', refresh_token: 'next', expires_in: 86_400 }
const refresh = '/s/user/refresh'
const store = (validity: number) => {
  storage.note(STORAGE_HOME_AGREEMENT_AND_POLICY)
  return credentials.save(
    STORAGE_TOKEN,
    JSON.stringify({ access_token: 'old', refresh_token: 'r', expires_in: now() + validity }),
  )
}
const login = { mobile: '8613800000001', password: 'panda123', countryId: 0, mobileToRemember: '13800000001' }

beforeAll(async () => {
  jest.spyOn(console, 'log').mockImplementation(() => {})
  setCountryByStorage('CN')
  await setLanguage('cn')
})
beforeEach(async () => {
  answerWith({ '/s/user/logout': {} })
  await passportModel.logout()
  localStorage.clear()
})

test.each([
  [3603, 3600, 'old', 0],
  [3600, 3600, 'new', 1],
  [7000, 7200, 'new', 1],
])('a stored token with %i s left, needed for %i s more, gives the %s one', async (left, margin, token, requests) => {
  const school = answerWith({ [refresh]: { body: reply } })
  await store(left)
  expect(await tokenModel.checkLogin(margin)).toBe(token)
  expect(tokenModel.get().access_token).toBe(token)
  expect(school.count(refresh)).toBe(requests)
})

test('two refusals at once cause one refresh, and the refused requests are not repeated', async () => {
  await store(9000)
  await tokenModel.checkLogin()
  const school = answerWith({
    '/s/user': { status: 401, body: {} },
    '/s/diamonds': { status: 401, body: {} },
    [refresh]: { body: reply },
  })
  await Promise.allSettled([userModel.getUserInfo(), diamondModel.getDiamonds()])
  await new Promise((resolve) => setTimeout(resolve))
  expect(school.count(refresh)).toBe(1)
  expect(school.asked).toHaveLength(3)
})

test('a request that brings a token of its own has only that one, and its refusal says nothing of the login', async () => {
  await store(9000)
  await tokenModel.checkLogin()
  const school = answerWith({ '/s/guest': { status: 401, body: {} }, [refresh]: { body: reply } })
  const { ask } = createModel('guest', {}).requests({
    ask: () => $api.patch('/s/guest', { headers: { authorization: 'Bearer guest' } }),
  })
  await expect(ask()).rejects.toMatchObject({ httpStatus: 401 })
  await new Promise((resolve) => setTimeout(resolve))
  const { headers } = jest.mocked(fetch).mock.calls[0]![1]!
  expect(new Headers(headers).get('Authorization')).toBe('Bearer guest')
  expect(school.count(refresh)).toBe(0)
})

test('a refresh that the school refuses ends the login; a lost line does not', async () => {
  await store(100)
  const school = answerWith({ [refresh]: [{ isLost: true }, { isLost: true }, { status: 401, body: {} }] })
  expect(await tokenModel.checkLogin()).toBe('old')
  expect(school.count(refresh)).toBe(2)
  expect(await credentials.load(STORAGE_TOKEN)).toContain('old')
  await expect(tokenModel.checkLogin()).rejects.toThrow()
  expect(tokenModel.get()).toMatchObject({ access_token: '', refreshFail: true })
  expect(await credentials.load(STORAGE_TOKEN)).toBeNull()
})

test('whoever is signed in gets into class, also where the device keeps nothing', async () => {
  tokenModel.setToken(reply)
  const kept = await credentials.load(STORAGE_TOKEN)
  await credentials.save(STORAGE_TOKEN, '')
  expect(await tokenModel.checkLogin(7200)).toBe('new')

  // An older token stays there when a renewed one finds no room.
  await credentials.save(STORAGE_TOKEN, kept ?? '')
  const full = jest.spyOn(credentials, 'save').mockResolvedValue(false)
  tokenModel.updateToken({ ...reply, access_token: 'newest' })
  expect(await tokenModel.checkLogin(7200)).toBe('newest')
  full.mockRestore()
})

test('what another tab of the browser has stored meanwhile counts: a renewed token, or another child', async () => {
  const storeElsewhere = (stored: object) =>
    credentials.save(STORAGE_TOKEN, JSON.stringify({ ...reply, expires_in: now() + 9000, ...stored }))
  const school = answerWith({ '/s/user': { status: 401, body: {} } })
  tokenModel.setToken({ ...reply, access_token: 'mine' })
  const { login } = JSON.parse((await credentials.load(STORAGE_TOKEN)) ?? '')
  await storeElsewhere({ access_token: 'renewed', refresh_token: 'theirs', login })
  await userModel.getUserInfo().catch(() => {})
  await new Promise((resolve) => setTimeout(resolve, 10))
  expect([tokenModel.get().access_token, school.count(refresh)]).toEqual(['renewed', 0])
  expect(restartApp).not.toHaveBeenCalled()

  await storeElsewhere({ access_token: 'of the sibling', login: 'other' })
  await expect(tokenModel.checkLogin()).rejects.toThrow('gone')
  expect(restartApp).toHaveBeenCalledTimes(1)

  answerWith({ [refresh]: { status: 401, body: {} } })
  await tokenModel.refreshToken('r').catch(() => {})
  await storeElsewhere({ access_token: 'of the sibling', login: 'other' })
  await expect(tokenModel.checkLogin()).rejects.toThrow('gone')
})

test('a login that another tab has renewed, and that has run out since, is renewed with what that tab left', async () => {
  tokenModel.setToken({ ...reply, refresh_token: 'used up', expires_in: -3600 })
  const { login } = JSON.parse((await credentials.load(STORAGE_TOKEN)) ?? '')
  await credentials.save(STORAGE_TOKEN, JSON.stringify({ ...reply, refresh_token: 'theirs', expires_in: now() - 60, login }))
  const school = answerWith({ [refresh]: { body: reply } })
  await tokenModel.checkLogin()
  expect(school.asked.map(({ body }) => body)).toEqual([{ refresh_token: 'theirs' }])
})

test('the timer refreshes in the last twenty minutes, three times at most', async () => {
  jest.useFakeTimers()
  const school = answerWith({ [refresh]: { isLost: true } })
  tokenModel.syncToken({ access_token: 'old', refresh_token: 'r', expires_in: now() + 1300 })
  await jest.advanceTimersByTimeAsync(90_000)
  expect(school.count(refresh)).toBe(0)
  await jest.advanceTimersByTimeAsync(100_000)
  expect(school.count(refresh)).toBe(3)
  jest.useRealTimers()
})

test('whoever leaves takes everything along, also when the school cannot be told', async () => {
  answerWith({ '/s/user/login': { body: reply }, '/s/user': { body: { id: 7, nickname: 'Momo' } } })
  await passportModel.login(login)
  await userModel.getUserInfo()
  expect(tokenModel.isLogin()).toBe(true)
  await expect(storage.load(STORAGE_HOME_AGREEMENT_AND_POLICY)).resolves.toBe(true)
  answerWith({ '/s/user/logout': { isLost: true } })
  await passportModel.logout().catch(() => {})
  expect([tokenModel.isLogin(), userModel.get()]).toEqual([false, {}])
})

test('a refresh under way when somebody else signs in no longer counts', async () => {
  tokenModel.syncToken({ access_token: 'old', refresh_token: 'r', expires_in: now() + 9000 })
  answerWith({ [refresh]: { body: { ...reply, access_token: 'late' } }, '/s/user/login': { body: reply } })
  const late = tokenModel.refreshToken('r')
  tokenModel.setToken(reply)
  await expect(late).rejects.toThrow('Aborted')
  expect(tokenModel.get().access_token).toBe('new')
})

test('a login that comes while the device still reads the old one counts', async () => {
  await store(9000)
  const check = tokenModel.checkLogin()
  tokenModel.setToken(reply)
  expect([await check, tokenModel.get().access_token]).toEqual(['new', 'new'])
})

test('a family comes back to the child that was here last', async () => {
  const school = answerWith({ '/s/user/login': { body: reply } })
  await passportModel.loginWithSubAccount(login)
  await saveUserIdWithAccount(42)
  await passportModel.loginWithSubAccount({ ...login, force: 1 })
  const [first, second] = school.asked.map(({ query }) => query)
  expect(first).toMatchObject({ mobile: '8613800000001', force: '0', app: 'app-tovia-student' })
  expect(first).not.toHaveProperty('subAccountId')
  expect(second).toMatchObject({ subAccountId: '42', force: '1' })
})

test('after an e-mail login the child is filed under that e-mail, whoever used the tablet before', async () => {
  answerWith({ '/s/user/login': { body: reply }, '/s/user/loginByEmail': { body: reply } })
  await passportModel.login(login)
  await saveUserIdWithAccount(42)
  await passportModel.emailLogin({ email: 'mina@example.com', password: 'panda123' })
  await saveUserIdWithAccount(7)
  expect([await loadUserIdWithAccount('13800000001'), await loadUserIdWithAccount('mina@example.com')]).toEqual([42, 7])
})

test('a login belongs to the country for which it was sent, though its page has given that back meanwhile', async () => {
  answerWith({ '/s/user/login': { body: reply } })
  const coming = passportModel.login(login)
  setCountryByStorage('OTHERS')
  await coming
  expect([getKeyFromCountry(), await storage.load(STORAGE_COUNTRY)]).toEqual(['CN', 'CN'])
  expect(await loadMobileStorage('CN')).toBe(login.mobileToRemember)
})

test('a tip shows on three days at most, and once on each of them', async () => {
  const limit = { count: 3, intervalDay: 1 }
  const clock = jest.useFakeTimers({ doNotFake: ['setTimeout', 'setInterval', 'queueMicrotask', 'nextTick', 'setImmediate'] })
  const isDue = async (time: string) => {
    clock.setSystemTime(new Date(time))
    const due = await checkCountByStorage('tip', limit)
    if (due) await saveCountToStorage('tip')
    return due
  }
  expect([
    await isDue('2027-03-01T23:59:00'),
    await isDue('2027-03-01T23:59:59'),
    await isDue('2027-03-02T00:00:00'),
    await isDue('2027-03-05T08:00:00'),
    await isDue('2027-03-09T08:00:00'),
  ]).toEqual([true, false, true, true, false])
  jest.useRealTimers()
})

test('diamonds are asked for once in ten minutes, unless somebody insists', async () => {
  const school = answerWith({ '/s/diamonds': { body: { diamond: 3 } } })
  await diamondModel.getDiamonds()
  await diamondModel.getDiamonds()
  await diamondModel.getDiamonds(false)
  expect(school.count('/s/diamonds')).toBe(2)
})

describe('what a learner reads when a request fails', () => {
  const failing = createModel('failing', {}).requests({
    ask: (skipCodeList?: string[]) => $api.get('/x', { payload: { showType: ApiShowType.Modal, skipCodeList } }),
  })
  const showFailure = jest.fn()

  test.each([
    [{ status: 422, body: { mobile: [] } }, 'validation.phone', '手机号格式不正确'],
    [{ status: 400, body: { code: 1001, message: 'NullPointerException' } }, '1001', '网络异常'],
    [{ status: 400, body: { code: 'x', message: '手机号码格式不正确' } }, 'x', '手机号格式不正确'],
    [{ status: 502 }, 'network.offline', '网络异常'],
    [{ isLost: true }, undefined, '网络异常'],
  ])('%j', async (answer, businessCode, message) => {
    connectApi({ showFailure })
    answerWith({ '/x': answer })
    const failure = await failing.ask().catch((error) => error)
    expect([failure.businessCode, failure.message]).toEqual([businessCode, message])
    expect(showFailure).toHaveBeenLastCalledWith(message)
  })

  test('nothing where the screen asks a question of its own', async () => {
    showFailure.mockClear()
    answerWith({ '/x': { status: 400, body: { code: 'user.cancelling' } } })
    await failing.ask(['user.cancelling']).catch(() => {})
    expect(showFailure).not.toHaveBeenCalled()
  })

  test('an unknown failure reads "System Exception" outside Chinese', async () => {
    await setLanguage('en')
    expect([getExceptionsByCode('1001'), getExceptionsByCode('network.timeout')]).toEqual(['System Exception', 'Network Timeout'])
  })
})

const ok = { body: {} }
const refused = { status: 401, body: {} }
test.each([
  ['refuses a fresh token too', [refused], [refused], 1],
  ['ends the fresh token as well, later', [refused, ok, ok, refused, ok], [ok], 2],
  ['never lets the learner have one thing', [refused], [ok], 1],
])('a school that %s is asked for as many new ones as help', async (_, profile, diamonds, renewals) => {
  await store(9000)
  await tokenModel.checkLogin()
  const { visit } = tokenModel.get()
  const school = answerWith({ '/s/user': profile, '/s/diamonds': diamonds, [refresh]: { body: reply } })
  for (let i = 0; i < 5; i += 1) {
    await userModel.getUserInfo().catch(() => {})
    await diamondModel.getDiamonds(false).catch(() => {})
    await new Promise((resolve) => setTimeout(resolve))
  }
  expect([school.count(refresh), tokenModel.get().visit - visit]).toEqual([renewals, renewals])
})
