import { tokenModel } from '@/core/account/tokenModel'
import { exitApp } from '@/platform/exit'
import { Toast } from '@/tablet/components/toast'
import { answerWith } from '@/testing/school'
import { createExitGuard, createReturnWatch } from './watches'

jest.mock('@/platform/exit', () => ({ exitApp: jest.fn() }))
beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('two presses of the back key leave the app when they come within 2.5 seconds', () => {
  const show = jest.spyOn(Toast, 'show').mockImplementation(() => {})
  const press = createExitGuard()
  press()
  jest.advanceTimersByTime(2500)
  expect(press()).toBe(true)
  expect(show).toHaveBeenCalledTimes(2)
  expect(exitApp).not.toHaveBeenCalled()
  jest.advanceTimersByTime(2499)
  expect(press()).toBe(false)
  expect(exitApp).toHaveBeenCalledTimes(1)
})

test('coming back asks for the booked classes, at most every ten seconds and only when logged in', () => {
  const school = answerWith({})
  const returnAfter = (ms: number) => {
    jest.advanceTimersByTime(ms)
    comeBack()
    return school.count('/s/graphql')
  }
  const comeBack = createReturnWatch()
  expect(returnAfter(0)).toBe(0)
  tokenModel.syncToken({ access_token: 'a', refresh_token: 'r', expires_in: Date.now() })
  expect([returnAfter(0), returnAfter(9999), returnAfter(1)]).toEqual([1, 1, 2])
})
