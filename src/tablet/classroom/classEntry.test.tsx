import { act, fireEvent, render } from '@testing-library/react'
import { tokenModel } from '@/core/account/tokenModel'
import { CocosProd } from '@/core/constants/classroom'
import { enterClassRetryModel } from '@/core/models/enterClassRetryModel'
import { userModel } from '@/core/models/userModel'
import { setLanguage } from '@/i18n'
import { answerWith } from '@/testing/school'
import { OverlayHost } from '../components/overlay'
import { Classroom } from './Classroom'
import { EnterClassRetryPage } from './EnterClassRetryPage'
import { enterPlaybackClassroom } from './enterPlaybackClassroom'

const now = () => Math.floor(Date.now() / 1000)
const classes = (...ids: number[]) => ({
  body: {
    data: {
      incomingAppointments: ids.map((id) => ({ id, beginAt: now() + 300, lesson: {}, course: {}, roomId: 810_000 + id })),
    },
  },
})
const lost = { isLost: true }
const failed = { body: { errors: [{ message: 'timeout' }], data: { incomingAppointments: null } } }

beforeAll(() => setLanguage('cn'))
beforeEach(() => {
  jest.useFakeTimers()
  jest.spyOn(Math, 'random').mockReturnValue(0)
})
afterEach(() => {
  act(() => {
    Classroom.hide()
    enterClassRetryModel.clear()
  })
  jest.useRealTimers()
})

const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms))

const openApp = async (...replies: object[]) => {
  const school = answerWith({ '/s/user': { body: { id: 1, appVersion: '4', timestamp: now() } }, '/s/graphql': replies })
  await act(async () => {
    tokenModel.setToken({ access_token: 'a', refresh_token: 'r', expires_in: now() + 100_000 })
    await userModel.getUserInfo()
  })
  const page = render(
    <>
      <EnterClassRetryPage />
      <OverlayHost />
    </>,
  )
  const press = async (name: string) => {
    fireEvent.click(page.getByRole('button', { name }))
    await wait(0)
  }
  return { ...page, press, countAttempts: () => school.count('/s/graphql'), isInClass: () => !!page.queryByTestId('classroom') }
}

/** The learner presses the button of class 7. */
const enter = async (...replies: object[]) => {
  const app = await openApp(...replies)
  await act(async () => enterClassRetryModel.setVisible({ visible: true, appointmentId: 7 }))
  await wait(0)
  return app
}

test('a quick entry shows nothing but the class', async () => {
  const { container, isInClass } = await enter(classes(6, 7))
  expect(isInClass()).toBe(true)
  expect(container.textContent).not.toContain('正在进入教室')
})

test('whoever started the app before the line was there gets into class', async () => {
  const { isInClass } = await openApp(classes(7))
  await act(async () => {
    userModel.clear()
    enterClassRetryModel.setVisible({ visible: true, appointmentId: 7 })
  })
  await wait(0)
  expect(isInClass()).toBe(true)
})

test('a class that is gone closes the entry without a word', async () => {
  const { container } = await enter(classes(6))
  expect(container.textContent).toBe('')
  expect(enterClassRetryModel.get().visible).toBe(false)
})

test('a slow school gets a spinner after a second', async () => {
  const { queryAllByRole } = await enter()
  globalThis.fetch = () => new Promise(() => {})
  await act(async () => enterClassRetryModel.setVisible({ visible: true, appointmentId: 8 }))
  await wait(999)
  expect(queryAllByRole('progressbar')).toEqual([])
  await wait(1)
  expect(queryAllByRole('progressbar')).not.toEqual([])
})

test('a school out of reach is asked three times, then again when the learner says so', async () => {
  const { getByText, press, countAttempts, isInClass } = await enter(failed, lost, failed, classes(7))
  getByText('正在进入教室')
  for (const number of ['3', '2', '1', '0']) {
    getByText(number)
    expect(countAttempts()).toBe(1)
    await wait(1000)
  }
  expect(countAttempts()).toBe(2)
  getByText('进入失败，努力连接重试中')
  await wait(4000)
  expect(countAttempts()).toBe(3)
  getByText('啊噢，连接失败啦，请重试～')
  await press('重试')
  getByText('3')
  await wait(4000)
  expect(isInClass()).toBe(true)
})

test('closing discards an attempt that is under way', async () => {
  const { press, countAttempts, isInClass } = await enter(lost, lost)
  let answer = (_: Response) => {}
  await wait(3999)
  globalThis.fetch = () =>
    new Promise((resolve) => {
      answer = resolve
    })
  await wait(1)
  await press('关闭')
  answer({ status: 200, text: async () => JSON.stringify(classes(7).body) } as Response)
  await wait(20_000)
  expect(isInClass()).toBe(false)
  expect(countAttempts()).toBe(1)
})

test('a replay says once a day that it will not be kept for ever', async () => {
  const { getByTestId, press, isInClass } = await openApp()
  const watch = () => act(() => enterPlaybackClassroom({ roomId: 9, cocosProd: CocosProd.math }))
  await watch()
  expect(isInClass()).toBe(false)
  await press('我知道啦')
  const settings = ['roomId', 'roomType', 'cocosProd'].map((name) => getByTestId(`setting-${name}`).textContent)
  expect(settings).toEqual(['9', 'playback', 'primaryMath'])
  await act(async () => Classroom.hide())
  await watch()
  expect(isInClass()).toBe(true)
})
