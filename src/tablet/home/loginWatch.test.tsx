import { act, renderHook } from '@testing-library/react'
import { learnerLeft, tokenModel } from '@/core/account/tokenModel'
import { answerWith } from '@/testing/school'
import { useLoginWatch } from './useLoginWatch'

const profile = { body: { id: 1 } }
const lost = { isLost: true }

const show = (state: string) => {
  Object.defineProperty(document, 'visibilityState', { value: state, configurable: true })
  document.dispatchEvent(new Event('visibilitychange'))
}
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms))

/** Somebody is signed in, and the app is in front. The school answers their profile like this. */
const openApp = async (...replies: object[]) => {
  show('visible')
  learnerLeft.emit()
  answerWith({ '/s/user': replies })
  renderHook(useLoginWatch)
  act(() => tokenModel.setToken({ access_token: 'a', refresh_token: 'r', expires_in: 1_000_000 }))
  await wait(10_000)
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
  await openApp(profile, profile, lost, lost, profile)
  const first = getVisit()
  await leaveFor(59_000)
  await wait(5000)
  expect(getVisit()).toBe(first)
  await leaveFor(60_000)
  await wait(900)
  expect(getVisit()).toBe(first)
  await wait(5000)
  expect(getVisit()).toBe(first + 1)
})

test('who has no profile yet gets one, and a home, without asking', async () => {
  await openApp(lost, lost, profile)
  const first = getVisit()
  await wait(20_000)
  expect(getVisit()).toBe(first + 1)
})

test('midnight brings another day', async () => {
  jest.setSystemTime(new Date('2027-03-01T23:59:00'))
  await openApp(profile)
  const first = getVisit()
  await wait(45_000)
  expect(getVisit()).toBe(first)
  await wait(20_000)
  expect(getVisit()).toBe(first + 1)
})
