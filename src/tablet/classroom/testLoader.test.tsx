import { act, render, screen } from '@testing-library/react'
import { setLanguage } from '@/i18n'
import { answerWith } from '@/testing/school'
import { OverlayHost } from '../components/overlay'
import { Toast } from '../components/toast'
import { testLoader } from './testLoader'

const isSpinning = () => screen.queryAllByRole('progressbar').length > 0
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms))

const tell = jest.spyOn(Toast, 'show')

beforeAll(() => setLanguage('cn'))
beforeEach(() => {
  tell.mockClear()
  jest.useFakeTimers()
  render(<OverlayHost />)
})
afterEach(() => jest.useRealTimers())

test('one load at a time, with a spinner only when it takes long', async () => {
  let answer = (_: Response) => {}
  globalThis.fetch = () =>
    new Promise((resolve) => {
      answer = resolve
    })
  const first = testLoader.show(1407)
  await wait(499)
  expect(isSpinning()).toBe(false)
  await wait(1)
  expect(isSpinning()).toBe(true)
  await expect(testLoader.show(1408)).rejects.toBeUndefined()
  expect(isSpinning()).toBe(true)

  answer({ status: 200, text: async () => '{"testv2":[{"id":1}]}' } as Response)
  await expect(first).resolves.toEqual([{ id: 1 }])
  await wait(0)
  expect(isSpinning()).toBe(false)
  expect(tell).not.toHaveBeenCalled()
})

test.each([
  ['no exercises', { body: { testv2: [] } }, '练习题暂未上线，敬请期待'],
  ['exercises of the old kind', { body: { tests: [{}] } }, '练习题暂未上线，敬请期待'],
  ['a lost line', { isLost: true }, '网络异常'],
])('%s: the learner is told, and nothing opens', async (_, reply, message) => {
  jest.spyOn(console, 'log').mockImplementation(() => {})
  const school = answerWith({ '/courses/chapters/9/tests': reply })
  await act(() => expect(testLoader.show(9, false, true)).rejects.toBeUndefined())
  expect(tell).toHaveBeenCalledWith(expect.stringContaining(message))
  expect(school.count('/courses/chapters/9/tests')).toBe(1)
})
