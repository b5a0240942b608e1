/*
 * Checks the calendar's rules against a fixed noon, so that the results do not hang on the day of
 * the run. Small builders make entries with just the fields these cases need, and casts fill in
 * the rest of the types. The cases cover the shape of the weeks, the window of dates, the class
 * that stands for a day, the choice of homework and the split into columns.
 */
import dayjs from 'dayjs'
import { ScheduleStatus } from '@/core/constants/localSchool'
import type { AppointmentHistoryRecord } from '@/core/models/appointmentHistoryModel'
import type { IncomingAppointment } from '@/core/models/appointmentModel'
import { findHomework, getDateWindow, getWeeks } from './calendarDays'
import type { ClassScheduleEntry } from './localClassModels'
import { splitColumns } from './splitColumns'

const at = (time: string) => dayjs(time).unix()
const now = at('2026-04-15 12:00')
/**
 * A lesson lasts one hour: the one at 08:00 ends at 09:00 and is over at noon.
 */
const lesson = (time: string, scheduleStatus = ScheduleStatus.Scheduled) =>
  ({ beginAt: at(time), endAt: at(time) + 3600, scheduleStatus }) as ClassScheduleEntry
const online = (time: string, roomTypeId = 2) => ({ beginAt: at(time), roomTypeV2: { id: roomTypeId } }) as IncomingAppointment
const past = (time: string) => ({ beginAt: at(time) }) as AppointmentHistoryRecord

test('a month has whole weeks, from Monday to Sunday', () => {
  const count = (month: string) => {
    const weeks = getWeeks(dayjs(month), { schedule: [], booked: [], history: [] }, now)
    return [weeks.length, weeks.flat().filter(({ isOfMonth }) => !isOfMonth).length]
  }
  // March 2026 begins on a Sunday, so six days go before it: 6 + 31 = 37 days need six weeks, and
  // 42 - 31 = 11 of them belong to other months.
  expect(['2027-02-01', '2026-03-01', '2026-04-01'].map(count)).toEqual([
    [4, 0],
    [6, 11],
    [5, 5],
  ])
})

test('all days of seven months are asked for', () => {
  expect(getDateWindow(now)).toEqual({ fromDate: '2026-01-01', toDate: '2026-07-31' })
})

test.each([
  ['two at the school, one over', [lesson('2026-04-15 08:00'), lesson('2026-04-15 17:00')], [], [], 'onsite 08:00 finished'],
  ['two at the school, both to come', [lesson('2026-04-15 14:00'), lesson('2026-04-15 17:00')], [], [], 'onsite 17:00'],
  ['one that is over and one online', [lesson('2026-04-15 08:00')], [online('2026-04-15 19:00')], [], 'online 19:00'],
  ['one to come and one online', [lesson('2026-04-15 17:00')], [online('2026-04-15 19:00')], [], 'onsite 17:00'],
  ['a booked one at the school', [], [online('2026-04-15 19:00', 16)], [], 'undefined undefined'],
  ['two of the past', [], [], [past('2026-04-15 08:00'), past('2026-04-15 10:00')], 'past 10:00 finished'],
])('a day with %s', (_, schedule, booked, history, text) => {
  const day = getWeeks(dayjs('2026-04-01'), { schedule, booked, history }, now)
    .flat()
    .find(({ isToday }) => isToday)!
  // A day without a class has no entry, so time stays undefined and the text reads 'undefined
  // undefined'.
  const time = day.entry && dayjs.unix(day.entry.beginAt).format('HH:mm')
  expect(`${day.kind} ${time}${day.isFinished ? ' finished' : ''}`).toBe(text)
})

test('homework is for the last lesson and for the next within fifteen days', () => {
  const last = lesson('2026-04-14 17:00')
  // The limit is the end of the fifteenth day, not the same hour: 30 April at 23:00 still counts,
  // 1 May at 00:30 does not.
  const next = lesson('2026-04-30 23:00', ScheduleStatus.Planning)
  const cancelled = lesson('2026-04-16 17:00', ScheduleStatus.Cancel)
  // The lessons go in out of order, which shows that the sorting is done inside. The cancelled one
  // is nearer than next, yet is passed over.
  expect(findHomework([next, last, cancelled, lesson('2026-04-07 17:00')], now)).toEqual({ last, next })
  expect(findHomework([lesson('2026-05-01 00:30')], now)).toEqual({ last: undefined, next: undefined })
})

test.each([
  [5, [5, 0]],
  [7, [5, 2]],
  [10, [5, 5]],
  [11, [6, 5]],
])('%i sentences stand as %j', (count, heights) => {
  const columns = splitColumns(Array.from({ length: count }, (_, index) => `line ${index}`).join('\n'))
  // Splitting an empty string gives one empty piece, so an empty column is counted as 0 by itself.
  expect(columns.map((column) => (column ? column.split('\n').length : 0))).toEqual(heights)
})
