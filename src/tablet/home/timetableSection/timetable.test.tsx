import { act, fireEvent, render, screen } from '@testing-library/react'
import { CourseSeriesId } from '@/core/constants/courses'
import { eventEmitter } from '@/core/events'
import { setLanguage } from '@/i18n'
import { answerWith } from '@/testing/school'
import { OverlayHost } from '../../components/overlay'
import type { Navigation } from '../../routes'
import { AdultAppointmentCard, cancelAppointment, getReportWatchStatus, handleClickReportIcon, type PastAppointment } from '.'

const { AdvancedEnglish, Base } = CourseSeriesId
const hour = 3600
const [four, one] = [2, 20]
const book = (inSeconds: number, room: number, facts: object = {}) =>
  ({
    id: 7,
    roomId: 8,
    beginAt: Date.now() / 1000 + inSeconds,
    roomTypeV2: { id: room },
    course: { id: 422, seriesId: AdvancedEnglish, name: '通用英语 L2', nameEn: 'General L2' },
    lessonDetail: { id: 5, name: '7', nameEn: 'Planning a weekend', coverUri: '/cover.svg', logoHDUri: '/logo.svg' },
    ...facts,
  }) as unknown as PastAppointment

beforeAll(() => setLanguage('en'))
beforeEach(() => jest.useFakeTimers({ now: new Date('2026-03-05T18:00:00') }))
afterEach(() => jest.useRealTimers())
const wait = (ms = 0) => act(() => jest.advanceTimersByTimeAsync(ms))

const [plain, urgent] = ['/s/appointments/7', '/s/appointments/7/urgent']
test.each([
  ['25 h before, alone with the teacher', 25 * hour, one, 'Confirm Cancellation?', plain],
  ['23 h before, alone with the teacher', 23 * hour, one, 'within 24 hours', undefined],
  ['61 min before', 61 * 60, four, 'Confirm Cancellation?', plain],
  ['60 min 30 s before', 3630, four, 'one emergency cancellation chance', urgent],
  ['a minute after the start', -60, four, 'The lesson has begun', undefined],
])('cancelling %s', async (_, seconds, room, text, path) => {
  const school = answerWith({ [plain]: { body: {} }, [urgent]: { body: {} } })
  const hear = jest.fn()
  const stop = eventEmitter.on('EVENT_UPDATE_APPOINTMENT_STATUS', hear)
  render(<OverlayHost />)
  await act(async () => void cancelAppointment(book(seconds, room)))
  expect(screen.getByRole('alertdialog').textContent).toContain(text)
  fireEvent.click(screen.getAllByRole('button').at(-1)!)
  await wait()
  expect(school.asked.map((request) => request.path)).toEqual(path ? [path, '/s/graphql', '/s/progress/courses/422'] : [])
  await wait(1999)
  expect(hear).not.toHaveBeenCalled()
  await wait(1)
  expect(hear).toHaveBeenCalledTimes(path ? 1 : 0)
  stop()
})

test('a cancellation that nobody answered is not sent again once the class is gone', async () => {
  const lost = { isLost: true }
  const school = answerWith({ [plain]: lost, '/s/graphql': [lost, lost, { body: { data: { incomingAppointments: [] } } }] })
  render(<OverlayHost />)
  const press = async () => {
    fireEvent.click(screen.getAllByRole('button').at(-1)!)
    await wait(300)
  }
  const tryToCancel = async () => {
    await act(async () => void cancelAppointment(book(25 * hour, four)))
    await press()
  }
  await tryToCancel()
  expect(screen.getByRole('alertdialog').textContent).toContain('Network Offline')
  await press()
  await tryToCancel()
  expect([school.count(plain), school.asked.at(-1)?.path]).toEqual([1, '/s/progress/courses/422'])
})

test.each([
  ['at home, 700 s before', 700, { hiddenCancelButton: true }, []],
  ['in the timetable, 700 s before', 700, {}, ['Cancel']],
  ['at home, 500 s before', 500, { hiddenCancelButton: true }, ['Enter']],
  ['that is over', -hour, { isHistory: true }, ['Report']],
])('the button of a class %s', (_, seconds, place, names) => {
  render(<AdultAppointmentCard appointment={book(seconds, four)} {...place} />)
  const [lesson, ...buttons] = screen.getAllByRole('button')
  expect(lesson?.getAttribute('aria-label')).toBe('Lesson 7 Planning a weekend')
  expect(buttons.map(({ textContent }) => textContent)).toEqual(names)
})

test.each([
  ['of an absent learner', { isAbsent: true }, true, undefined],
  ['that is not written yet', { course: { id: 1, seriesId: Base }, review: {} }, false, undefined],
  ['of a lesson', { course: { id: 1, seriesId: Base }, review: { text: 'Good' } }, true, 'AdultEnglishClassedReportPage'],
  ['of advanced English', {}, true, 'AdultEnglishAdvancedClassedReportPage'],
  ['of advanced English that is not written yet', { roomId: 9 }, false, undefined],
  ['of advanced English that comes when another page is open', {}, false, undefined, false],
])('the report %s', async (_, facts, isWatched, page, isFocused = true) => {
  const reviews = '/s/inclass/reviews/reach/rooms'
  answerWith({ [`${reviews}/8`]: { body: { text: 'Good' } }, [`${reviews}/9`]: { body: {} } })
  const navigate = jest.fn()
  const hear = jest.fn()
  const stop = eventEmitter.on('REPORT_WATCH_EVENT', hear)
  const navigation = { navigate, isFocused: () => isFocused } as unknown as Navigation
  await handleClickReportIcon({ navigation, appointment: book(-hour, four, facts), lessonId: 5 })
  await wait()
  expect(navigate.mock.calls.map(([name]) => name)).toEqual(page ? [page] : [])
  expect(hear.mock.calls).toEqual(isWatched ? [[8]] : [])
  if (isWatched) expect(await getReportWatchStatus(8)).toBe(true)
  stop()
})
