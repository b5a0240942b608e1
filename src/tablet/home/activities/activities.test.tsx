/*
 * Checks which campaigns show, when their pictures pop up, what an achievement offers, and how the
 * Christmas frame is handed out. The clock is faked, so each test sets its own date and moves time
 * on by hand. Server answers are canned, and spies on the modal and the toast stand in for what
 * the learner would see.
 */
import { act, fireEvent, render, screen } from '@testing-library/react'
import type { ActivityButtonEntry } from '@/core/constants/activities'
import { UserFigurePartStatus } from '@/core/constants/figureParts'
import { setCountryByStorage, setLanguage } from '@/i18n'
import { navigation } from '@/testing/navigation'
import { answerWith } from '@/testing/school'
import { ActivityModal } from '../../components/activityModal'
import { Toast } from '../../components/toast'
import { ActivityTab } from '.'
import { ActivityButton } from './ActivityButton'
import { achievementsModel } from './achievementsModel'
import { ChristmasButton } from './ChristmasButton'

const showModal = jest.spyOn(ActivityModal, 'show').mockReturnValue({ destroy: () => {} })
const showToast = jest.spyOn(Toast, 'show').mockImplementation(() => {})

beforeAll(() => setLanguage('cn'))
// Reminders and mock calls would otherwise carry over, and a picture shown in one test could count
// against the next.
beforeEach(() => {
  jest.useFakeTimers()
  jest.clearAllMocks()
  localStorage.clear()
})
afterEach(() => jest.useRealTimers())

/**
 * The async form lets promises settle between timers. The pop-up needs that, because its timer
 * starts only after the stored reminder has been loaded.
 */
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms))
const press = () => fireEvent.click(screen.getByRole('button'))
const goTo = (time: string) => jest.setSystemTime(new Date(time))

// Both ends of the period are exclusive, so one second decides between 0 and 1. The last row lies
// well inside the period and still finds nothing, because of the country alone.
test.each([
  ['CN', '2022-03-01T00:00:01', 0],
  ['CN', '2022-03-01T00:00:02', 1],
  ['CN', '2022-03-31T23:59:58', 1],
  ['CN', '2022-03-31T23:59:59', 0],
  ['HK', '2022-03-15T12:00:00', 0],
])('a visitor in %s on %s finds %i campaigns', (country, time, count) => {
  setCountryByStorage(country)
  goTo(time)
  render(<ActivityTab />)
  expect(screen.queryAllByRole('button')).toHaveLength(count)
})

const spring = { beginTime: '2026-03-01 00:00:00', endTime: '2026-03-31 23:59:59', modalImage: 'poster.png' }

test('a picture pops up once a day and three times a week', async () => {
  // `remindCount` selects the rule that counts pop-ups by day and week. Without it, as in the next
  // test, the reminder comes once for each `remindTime`.
  const entry = { ...spring, remindTime: spring.beginTime, remindCount: 1, remindStorageKey: 'spring' }
  const visit = async (day: string) => {
    goTo(`2026-03-${day}T12:00:00`)
    showModal.mockClear()
    const { unmount } = render(<ActivityButton entry={entry} />)
    // Just past the two seconds that the button waits before it shows the picture.
    await wait(2001)
    unmount()
    return showModal.mock.calls.length
  }
  const [monday, tuesday, wednesday, thursday, nextMonday] = ['02', '03', '04', '05', '09']
  const days = [monday, monday, tuesday, wednesday, thursday, nextMonday]
  const shown: number[] = []
  for (const day of days) shown.push(await visit(day))
  // Monday counts 1, and a second visit that day adds none. Tuesday and Wednesday bring the count
  // to 3, which is the limit, so Thursday gets nothing. The 9th is in a new week and starts again
  // at 1.
  expect(shown).toEqual([1, 0, 1, 1, 0, 1])
})

test('a reminder comes once, and not to whoever opened the picture before it', async () => {
  goTo('2026-03-02T12:00:00')
  const entry = { ...spring, remindTime: spring.beginTime, remindStorageKey: 'spring' }
  const first = render(<ActivityButton entry={entry} />)
  await wait(1000)
  // The press comes halfway through the countdown and cancels it, so the only picture so far is
  // the one that was pressed for.
  press()
  await wait(2000)
  expect(showModal).toHaveBeenCalledTimes(1)
  first.unmount()

  // The cancelled reminder was never saved, so the first of these visits pops up and makes 2
  // calls. That one is saved, and the second visit adds none.
  for (const calls of [2, 2]) {
    const { unmount } = render(<ActivityButton entry={entry} />)
    await wait(2001)
    expect(showModal).toHaveBeenCalledTimes(calls)
    unmount()
  }
})

// The 10th lies before `realEndTime`, the 25th between it and `endTime`. There, 4 lessons give
// nothing and 5 give the gift. In the last row the status hides the button despite 9 lessons and a
// picture that still runs.
test.each([
  ['its picture', '10', { status: 1, finishedLessonCount: 0 }],
  ['nothing', '25', { status: 1, finishedLessonCount: 4 }],
  ['its gift', '25', { status: 1, finishedLessonCount: 5 }],
  ['nothing', '10', { status: 4, finishedLessonCount: 9 }],
])('an achievement offers %s on the %sth with %j', async (offer, day, achievement) => {
  goTo(`2026-03-${day}T12:00:00`)
  // The model outlives a test, and progress left from the row before would show the button too
  // early.
  achievementsModel.clear()
  answerWith({ '/s/achievements/current': { body: achievement } })
  const entry: ActivityButtonEntry = { ...spring, realEndTime: '2026-03-20 00:00:00', achievementId: 7 }
  render(<ActivityButton entry={entry} />)
  // Nothing may show before the progress has been answered.
  expect(screen.queryByRole('button')).toBeNull()
  await wait(1)
  if (offer === 'nothing') return expect(screen.queryByRole('button')).toBeNull()
  press()
  expect(showModal).toHaveBeenCalledTimes(offer === 'its picture' ? 1 : 0)
  expect(navigation.navigate.mock.calls).toEqual(offer === 'its gift' ? [['ExpressInfoPage']] : [])
})

const frame = { id: 31, partId: 1, status: UserFigurePartStatus.Unreceived }

test.each([
  ['is taken and put on', [frame], 200, ['/s/figures/parts/mine/31/obtain', '/s/figures/me']],
  ['that is there already stays', [{ ...frame, status: UserFigurePartStatus.Received }], 200, []],
  ['that was not granted shows a code', [], 200, []],
  ['that cannot be had now says so', [frame], 400, ['/s/figures/parts/mine/31/obtain']],
])('a frame %s', async (_, frames, status, changes) => {
  const { asked } = answerWith({
    '/s/figures/parts/mine': { body: frames },
    '/s/figures/parts/mine/31/obtain': { status, body: {} },
    '/s/figures/me': { body: {} },
  })
  render(<ChristmasButton />)
  press()
  await wait(1)
  // The first request is the lookup of the frame, which every case makes. What is left are the
  // changes.
  expect(asked.map(({ path }) => path).slice(1)).toEqual(changes)
  const isRefused = status !== 200
  expect(showToast).toHaveBeenCalledTimes(isRefused ? 1 : 0)
  // Only the success poster has a title, which tells it from the code picture: a granted frame
  // gives `[true]`, an empty list `[false]`.
  expect(showModal.mock.calls.map(([{ title }]) => !!title)).toEqual(isRefused ? [] : [frames.length > 0])
})
