import dayjs from 'dayjs'
import { setLanguage } from '@/i18n'
import { getDayState, getFirstBookingDay, listDays, toDate } from './days'
import { formatTime } from './TimeGrid'

beforeEach(() => setLanguage('en'))
afterEach(() => jest.useRealTimers())
const at = (time: string) => dayjs(time).unix()

test.each([
  ['a Monday', '2026-12-21T09:00', 14, '2026-12-21'],
  ['a Sunday', '2026-12-27T20:30', 8, '2026-12-27'],
  ['a Sunday evening', '2026-12-27T20:31', 8, '2026-12-28'],
])('on %s the strip ends on the Sunday of next week', (_, now, count, first) => {
  jest.useFakeTimers({ now: new Date(now) })
  const days = listDays(at(now))
  expect(days).toHaveLength(count)
  expect(dayjs(days.at(-1)?.date).day()).toBe(0)
  expect(toDate(getFirstBookingDay())).toBe(first)
})

test('days are named by how near they are, and by the school where the tablet lives in another day', async () => {
  jest.useFakeTimers({ now: new Date('2026-12-30T23:00') })
  const name = (now: string) =>
    listDays(at(now), 1)
      .slice(0, 4)
      .map(({ title }) => title)
  expect(name('2026-12-30T23:00')).toEqual(['Dec 29', 'Today', 'Tomorrow', 'Jan 01'])
  expect(name('2026-12-31T01:00')).toEqual(['Dec 30', 'Dec 31', 'Jan 01', 'Jan 02'])
  await setLanguage('cn')
  expect(name('2026-12-30T23:00')).toEqual(['12月29日', '今天', '明天', '1月1日'])
})

test.each([
  ['nothing', [], false, { hasItems: false, isOver: false }],
  ['a full class', [true], false, { hasItems: true, isOver: true }],
  ['a free one among full ones', [true, false], false, { hasItems: true, isOver: false }],
  ['a class that is past', [false], true, { hasItems: true, isOver: true }],
])('a day with %s', (_, classes, isHistory, state) => {
  const items = classes.map((isFull) => ({ beginAt: at('2026-12-30T23:59'), isFull }))
  expect(getDayState({ date: '2026-12-30', title: '', isHistory }, items)).toEqual(state)
})

test.each([
  ['00:30', '0:30'],
  ['12:15', '12:15'],
  ['18:00', '6:00'],
])('%s reads %s', (time, text) => expect(formatTime(at(`2026-12-30T${time}`))).toBe(text))
