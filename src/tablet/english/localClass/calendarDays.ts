import dayjs, { type Dayjs } from 'dayjs'
import { range, sortBy } from 'es-toolkit'
import { ScheduleStatus } from '@/core/constants/localSchool'
import type { AppointmentHistoryRecord } from '@/core/models/appointmentHistoryModel'
import type { IncomingAppointment } from '@/core/models/appointmentModel'
import { filterOnlineAppointments } from '@/core/utils/lessons'
import type { ClassScheduleEntry } from './localClassModels'

// What a learner's calendar shows. Times are Unix seconds, days are those of the device.

/** So many months before this one, and after it. */
const reach = 3

export const getMonths = (now: number) => {
  const month = dayjs.unix(now).startOf('month')
  return range(-reach, reach + 1).map((shift) => month.add(shift, 'month'))
}
/** The first and the last day that the calendar shows. */
export const getDateWindow = (now: number) => {
  const months = getMonths(now)
  const format = 'YYYY-MM-DD'
  return { fromDate: months[0]!.format(format), toDate: months.at(-1)!.endOf('month').format(format) }
}

export const isOver = ({ scheduleStatus, endAt }: Pick<ClassScheduleEntry, 'scheduleStatus' | 'endAt'>, now: number) =>
  scheduleStatus === ScheduleStatus.Done || endAt < now

type Entry = ClassScheduleEntry | IncomingAppointment | AppointmentHistoryRecord
export type CalendarDay = {
  day: Dayjs
  isOfMonth: boolean
  isToday: boolean
  /** At the school, at home online, or one of the past. */
  kind?: 'onsite' | 'online' | 'past'
  entry?: Entry
  isFinished: boolean
}

export type Classes = {
  schedule: ClassScheduleEntry[]
  booked: IncomingAppointment[]
  history: AppointmentHistoryRecord[]
}

/** Of several classes on a day, the first that is over counts, else the last. */
const findOnsite = (entries: ClassScheduleEntry[], now: number) => {
  const inOrder = sortBy(entries, ['beginAt'])
  return inOrder.find(({ endAt }) => endAt < now) ?? inOrder.at(-1)
}

const findClass = (day: Dayjs, { schedule, booked, history }: Classes, now: number): Partial<CalendarDay> => {
  const isOnDay = ({ beginAt }: { beginAt: number }) => dayjs.unix(beginAt).isSame(day, 'day')
  const onsite = findOnsite(schedule.filter(isOnDay), now)
  const online = sortBy(filterOnlineAppointments(booked)?.filter(isOnDay) ?? [], ['beginAt'])[0]
  if (online && (!onsite || isOver(onsite, now))) return { kind: 'online', entry: online }
  if (onsite) return { kind: 'onsite', entry: onsite, isFinished: isOver(onsite, now) }
  const past = sortBy(history.filter(isOnDay), ['beginAt']).at(-1)
  return past ? { kind: 'past', entry: past, isFinished: true } : {}
}

/** The weeks of a month, from Monday to Sunday. */
export const getWeeks = (month: Dayjs, classes: Classes, now: number): CalendarDay[][] => {
  const before = (month.day() + 6) % 7
  const weeks = Math.ceil((before + month.daysInMonth()) / 7)
  return range(weeks).map((week) =>
    range(7).map((weekday) => {
      const day = month.add(week * 7 + weekday - before, 'day')
      const isOfMonth = day.isSame(month, 'month')
      const isToday = dayjs.unix(now).isSame(day, 'day')
      return { day, isOfMonth, isToday, isFinished: false, ...(isOfMonth && findClass(day, classes, now)) }
    }),
  )
}

/** The lessons whose homework counts today: the last that is over, and the next within fifteen days. */
export const findHomework = (schedule: ClassScheduleEntry[], now: number) => {
  const inOrder = sortBy(schedule, ['beginAt'])
  const limit = dayjs.unix(now).add(15, 'day').endOf('day').unix()
  const { Planning, Scheduled } = ScheduleStatus
  return {
    last: inOrder.findLast((entry) => isOver(entry, now)),
    next: inOrder.find(
      ({ beginAt, endAt, scheduleStatus }) =>
        beginAt <= limit && endAt >= now && (scheduleStatus === Planning || scheduleStatus === Scheduled),
    ),
  }
}
