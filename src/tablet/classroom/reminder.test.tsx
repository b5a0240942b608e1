import { act, fireEvent, render } from '@testing-library/react'
import { tokenModel } from '@/core/account/tokenModel'
import { AppId } from '@/core/constants/subjects'
import { appointmentModel } from '@/core/models/appointmentModel'
import { classroomModel } from '@/core/models/classroomModel'
import { enterClassRetryModel } from '@/core/models/enterClassRetryModel'
import { userModel } from '@/core/models/userModel'
import { setLanguage } from '@/i18n'
import { answerWith } from '@/testing/school'
import { OverlayHost } from '../components/overlay'
import { EnterClassReminder } from './EnterClassReminder'
import { isDue, planReminders } from './reminderTimes'
import { tellTooEarly } from './tooEarly'

const english = AppId.English
const reading = AppId.Reading
const offsets = [550, 370, 180]

test.each([
  ['well ahead', [[english, 1000]], [450, 630, 820]],
  ['between the first two times', [[english, 500]], [130, 320]],
  ['three seconds before a time', [[english, 373]], [193]],
  ['past the last time', [[english, 180]], []],
  [
    'the next class that can still be planned',
    [
      [english, 2000],
      [english, 100],
      [english, 200],
    ],
    [20],
  ],
  ['a reading camp', [[reading, 1000]], []],
])('the reminder plans for %s', (_, classes, times) => {
  const appointments = classes.map(([appId, beginAt]) => ({ appId: appId as AppId, beginAt: beginAt as number, status: 1 }))
  expect(planReminders(appointments, offsets, 0)).toEqual(times)
})

test.each([
  [english, 1, 601, false],
  [english, 1, 600, true],
  [english, 1, -1800, true],
  [english, 1, -1801, false],
  [english, 3, 300, false],
  [reading, 1, 0, false],
  [reading, 1, -1, true],
])('a class of subject %i and status %i in %i s calls: %s', (appId, status, beginAt, calls) => {
  expect(isDue({ appId, status, beginAt }, 0)).toBe(calls)
})

describe('at the home', () => {
  const now = () => Math.floor(Date.now() / 1000)
  const inSeconds = (...seconds: number[]) =>
    seconds.map((to, id) => ({ id: id + 1, beginAt: now() + to, appId: english, status: 1, roomTypeV2: null }))
  const setClasses = (...seconds: number[]) =>
    answerWith({
      '/s/user': { body: { id: 1, timestamp: now() } },
      '/s/graphql': { body: { data: { incomingAppointments: inSeconds(...seconds) } } },
      '/s/schedules/students/active': { body: {} },
    })
  const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000))
  const load = () => act(async () => void (await appointmentModel.getAppointment()))
  const logIn = (access_token: string) =>
    act(async () => tokenModel.syncToken({ access_token, refresh_token: 'r', expires_in: now() + 100_000 }))

  const openHome = async (...seconds: number[]) => {
    const school = setClasses(...seconds)
    await logIn('first')
    const home = render(
      <>
        <EnterClassReminder />
        <OverlayHost />
      </>,
    )
    await act(async () => void (await userModel.getUserInfo()))
    await load()
    const press = async (name: string) => {
      fireEvent.click(home.getByRole('button', { name }))
      await pass(1)
    }
    return { school, press, isCalling: () => home.queryByRole('alertdialog') !== null }
  }

  beforeAll(() => setLanguage('cn'))
  beforeEach(() => {
    jest.useFakeTimers({ now: new Date('2026-03-05T18:00:00') })
    jest.spyOn(Math, 'random').mockReturnValue(0)
  })
  afterEach(() => {
    act(() => {
      appointmentModel.clear()
      userModel.clear()
      tokenModel.clear()
    })
    jest.useRealTimers()
  })

  test('a class calls 540, 360 and 180 seconds before, with a list fetched just then', async () => {
    const { school, press, isCalling } = await openHome(1000)
    const calls: number[] = []
    for (let toGo = 1000; toGo > 100; toGo -= 5) {
      if (isCalling()) {
        calls.push(toGo)
        await press('取消')
      }
      await pass(5)
    }
    expect(calls.map((toGo) => Math.round(toGo / 10) * 10)).toEqual([540, 360, 180])
    // One at the start, one for each call, and one every five minutes.
    expect(school.count('/s/graphql')).toBe(1 + 3 + 3)
    expect(school.count('/s/schedules/students/active')).toBe(3)
  })

  test('an answer keeps it quiet for a minute, which a new token neither shortens nor prolongs', async () => {
    const { press, isCalling } = await openHome(100)
    await press('取消')
    await logIn('second')
    await pass(57)
    await load()
    expect(isCalling()).toBe(false)
    await pass(3)
    await load()
    expect(isCalling()).toBe(true)
  })

  test('a call ends when its class is cancelled, and the next class still calls', async () => {
    const { isCalling } = await openHome(100)
    setClasses()
    await load()
    expect(isCalling()).toBe(false)
    setClasses(150)
    await load()
    expect(isCalling()).toBe(true)
  })

  test('whoever was too early reads so no longer when the class calls', async () => {
    const { press, isCalling } = await openHome(700)
    act(() => tellTooEarly())
    await pass(170)
    await press('取消')
    expect(isCalling()).toBe(false)
  })

  test('nobody is called who enters a class, is in one, or left one in the last two minutes', async () => {
    const { isCalling } = await openHome()
    const change = (run: () => void) => act(async () => run())
    await change(() => enterClassRetryModel.setVisible({ visible: true, appointmentId: 1 }))
    setClasses(100)
    await load()
    await change(() => enterClassRetryModel.setVisible({ visible: false }))
    expect(isCalling()).toBe(false)
    await change(() => classroomModel.enter(true))
    await pass(60)
    await load()
    expect(isCalling()).toBe(false)
    await change(() => classroomModel.enter(false))
    await pass(119)
    await load()
    expect(isCalling()).toBe(false)
    await pass(1)
    await load()
    expect(isCalling()).toBe(true)
  })

  test('whoever leaves a class that is over finds the next one at home', async () => {
    await openHome(100)
    await act(async () => classroomModel.enter(true))
    setClasses(86_400)
    await act(async () => classroomModel.enter(false))
    expect(appointmentModel.get()).toMatchObject([{ beginAt: now() + 86_400 }])
  })
})
