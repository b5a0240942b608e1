import { act, fireEvent, render, screen } from '@testing-library/react'
import dayjs from 'dayjs'
import { tokenModel } from '@/core/account/tokenModel'
import { LessonStatus } from '@/core/constants/lessons'
import { userCourseModel } from '@/core/models/userCourseModel'
import { setLanguage } from '@/i18n'
import { navigation } from '@/testing/navigation'
import { answerWith } from '@/testing/school'
import { OverlayHost } from '../../components/overlay'
import AdultEnglishChooseTimePage from './AdultEnglishChooseTimePage'
import { TutorTimePage } from './TutorTimePage'
import { useDays } from './useDays'

const schedules = '/s/lessons/7/schedules'
const booking = '/s/schedules/1/appointments'
const progress = '/s/progress/courses/3'

beforeEach(() => {
  // A Wednesday morning.
  jest.useFakeTimers({ now: new Date('2026-12-23T08:00'), doNotFake: ['queueMicrotask'] })
  setLanguage('en')
  navigation.goBack.mockClear()
})
afterEach(() => jest.useRealTimers())

const open = async (replies: Parameters<typeof answerWith>[0] = {}, status = LessonStatus.None) => {
  // Today and tomorrow at noon, one seat each.
  const noon = dayjs().hour(12).startOf('hour')
  const body = [0, 1].map((days) => ({ id: days + 1, beginAt: noon.add(days, 'day').unix(), remainSeat: 1 }))
  const school = answerWith({ [schedules]: { body }, [progress]: { body: [{ lessonId: 7, status }] }, ...replies })
  await userCourseModel.course(3, false)
  render(
    <>
      <AdultEnglishChooseTimePage courseId={3} lessonId={7} />
      <OverlayHost />
    </>,
  )
  fireEvent.click(await screen.findByRole('radio'))
  return school
}
const confirm = async () => {
  await act(async () => void fireEvent.click(screen.getByRole('button', { name: 'OK' })))
  await act(() => jest.advanceTimersByTimeAsync(10))
}

test('a lesson that is finished is not booked again', async () => {
  const school = await open({}, LessonStatus.Skipped)
  await confirm()
  expect(screen.getByRole('alertdialog').textContent).toContain('You booked a lesson that was completed')
  expect(school.count(booking)).toBe(0)
})

test('another day has other times, of which none is chosen yet', async () => {
  await open()
  expect(screen.getByRole('button', { name: 'OK' })).toBeTruthy()
  fireEvent.click(screen.getByRole('tab', { name: 'Tomorrow' }))
  expect(screen.queryByRole('button', { name: 'OK' })).toBeNull()
  expect((await screen.findByRole('radio')).getAttribute('aria-checked')).toBe('false')
})

test('a time that was chosen stays while the school is asked again, and when it does not answer', async () => {
  tokenModel.sync({ access_token: 'a', refresh_token: 'r', expires_in: 0 })
  await open()
  const { count } = answerWith({ [schedules]: { isLost: true } })
  const getOk = () => screen.queryByRole('button', { name: 'OK' })
  act(tokenModel.beginVisit)
  expect(getOk()).not.toBeNull()
  await act(() => jest.advanceTimersByTimeAsync(10))
  expect([count(schedules), getOk()]).toEqual([1, expect.anything()])
})

const wait = (ms: number) => () => jest.advanceTimersByTimeAsync(ms)
const comeBack = async () => {
  const look = jest.spyOn(document, 'visibilityState', 'get')
  for (const state of ['hidden', 'visible'] as const) {
    look.mockReturnValue(state)
    document.dispatchEvent(new Event('visibilitychange'))
  }
  look.mockRestore()
  await wait(10)()
}

test.each([
  ['at midnight, with the page in front', '2026-12-24T00:00', wait(10_000)],
  ['by whoever comes back the next morning', '2026-12-24T07:30', comeBack],
])('what was chosen for tomorrow is not booked %s', async (_, time, arrive) => {
  const school = await open()
  fireEvent.click(screen.getByRole('tab', { name: 'Tomorrow' }))
  fireEvent.click(await screen.findByRole('radio'))
  jest.setSystemTime(new Date(time))
  // The page still shows the day before.
  await confirm()
  expect(school.asked.filter(({ path }) => path.endsWith('/appointments'))).toEqual([])
  await act(arrive)
  expect(screen.getAllByRole('tab', { selected: true }).map(({ textContent }) => textContent)).toEqual(['Today'])
  expect(screen.getByRole('radio').getAttribute('aria-checked')).toBe('false')
  expect(screen.queryByRole('button', { name: 'OK' })).toBeNull()
})

test.each([
  ['is taken, the learner goes back, whatever becomes of the list of classes', 200, 1],
  ['is refused, the learner stays', 400, 0],
])('when a booking %s', async (_, status, timesBack) => {
  const school = await open({ [booking]: { status, body: { code: 'appointment.overlap' } }, '/s/graphql': { status: 500 } })
  await confirm()
  expect(school.count(booking)).toBe(1)
  expect(navigation.goBack).toHaveBeenCalledTimes(timesBack)
})

const OwnTutor = () => <TutorTimePage courseId={3} lessonId={7} teacherId={39} days={useDays()} />

test.each([
  ['with that tutor', 39, 1],
  ['with another one', 36, 0],
])('after a lost answer, a class at that hour %s is what counts', async (_, tutorId, timesBack) => {
  const beginAt = dayjs().hour(12).startOf('hour').unix()
  const booked = { id: 1, lesson: { id: 7 }, beginAt, teacher: { id: tutorId } }
  answerWith({
    [progress]: { body: [] },
    '/s/schedules/teachers/39/appointments': { isLost: true },
    '/s/graphql': [
      { body: { data: { recommendationTeacherSlotsV2: [{ status: 1, beginAt }] } } },
      { body: { data: { teacher: { id: 39, nickname: 'Ruth' } } } },
      { body: { data: { incomingAppointments: [booked] } } },
    ],
  })
  render(<OwnTutor />)
  fireEvent.click(await screen.findByRole('radio'))
  await confirm()
  expect(navigation.goBack).toHaveBeenCalledTimes(timesBack)
})
