import { act, renderHook } from '@testing-library/react'
import { learnerLeft, tokenModel } from '@/core/account/tokenModel'
import { userModel } from '@/core/models/userModel'
import { answerWith } from '@/testing/school'
import { useLoginWatch } from './useLoginWatch'

const profile = { body: { id: 1 } }
const lost = { isLost: true }

const show = (state: string) => {
  Object.defineProperty(document, 'visibilityState', { value: state, configurable: true })
  document.dispatchEvent(new Event('visibilitychange'))
}
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms))

/** Somebody signs in, and the app is in front. The home asks for their profile, which the school answers like this. */
const openApp = async (...replies: object[]) => {
  show('visible')
  tokenModel.removeToken()
  tokenModel.clear()
  learnerLeft.emit()
  answerWith({ '/s/user': replies })
  renderHook(useLoginWatch)
  // Whoever looked up a code elsewhere was away before that.
  await leaveFor(60_000)
  await wait(0)
  act(() => tokenModel.setToken({ access_token: 'a', refresh_token: 'r', expires_in: 1_000_000 }))
  userModel.getUserInfo()
  await wait(0)
}
const leaveFor = async (ms: number) => {
  show('hidden')
  await wait(ms)
  show('visible')
}
const getVisit = () => tokenModel.get().visit

beforeEach(() => jest.useFakeTimers({ now: new Date('2027-03-01T12:00:00') }))
afterEach(() => jest.useRealTimers())

test('the home is loaded anew for whoever was away for a minute, once the line is there', async () => {
  await openApp(profile, lost, profile, lost, lost, profile)
  const first = getVisit()
  await leaveFor(59_000)
  await wait(5000)
  expect(getVisit()).toBe(first)
  await leaveFor(60_000)
  await wait(900)
  expect(getVisit()).toBe(first)
  await wait(5000)
  expect(getVisit()).toBe(first + 1)
  // That another day has come by then is no second reason.
  show('hidden')
  jest.setSystemTime(new Date('2027-03-02T07:00:00'))
  show('visible')
  await wait(20_000)
  expect(getVisit()).toBe(first + 2)
})

test.each([
  ['the line is not there yet', lost],
  ['the school is down', { status: 502, body: {} }],
])('who starts while %s gets a home without asking, also when another page has found out who it is', async (_, failure) => {
  await openApp(failure, failure, failure, profile)
  const first = getVisit()
  await wait(2000)
  expect(getVisit()).toBe(first)
  userModel.getUserInfo()
  await wait(60_000)
  expect(getVisit()).toBe(first + 1)
})

test('a line that comes and goes on waking takes no new day away', async () => {
  await openApp(profile, lost, lost, profile)
  const first = getVisit()
  show('hidden')
  await wait(60_000)
  show('visible')
  // The token is renewed, and with it begins a visit whose home can't be had.
  tokenModel.beginVisit()
  userModel.getUserInfo()
  await wait(20_000)
  expect(getVisit()).toBe(first + 2)
})

test('midnight brings another day', async () => {
  jest.setSystemTime(new Date('2027-03-01T23:58:00'))
  await openApp(profile)
  const first = getVisit()
  await wait(45_000)
  expect(getVisit()).toBe(first)
  await wait(20_000)
  expect(getVisit()).toBe(first + 1)
})
