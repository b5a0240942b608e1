import dayjs from 'dayjs'
import { range } from 'es-toolkit'
import { nowIsTomorrow } from '@/core/utils'
import { i18n, isCn } from '@/i18n'

// Days are named like "2026-03-31", in the learner's own time.

export const toDate = (time: number) => dayjs.unix(time).format('YYYY-MM-DD')

export type Day = { date: string; title: string; isHistory: boolean }

/** From so many days ago on: `period` days from today, or all to the Sunday of next week. `now` is the school's. */
export const listDays = (now: number, history = 0, period?: number): Day[] => {
  const today = dayjs.unix(now)
  const ahead = period ?? 15 - (today.day() || 7)
  // Where the school's day is not the tablet's, its name says more than "today".
  const names = today.isSame(dayjs(), 'day') ? [i18n.t('date:today'), i18n.t('date:tomorrow')] : []
  return range(-history, ahead).map((offset) => {
    const day = today.add(offset, 'day')
    const title = names[offset] ?? day.format(isCn() ? 'M月D日' : 'MMM DD')
    return { date: day.format('YYYY-MM-DD'), title, isHistory: offset < 0 }
  })
}

/** In the evening nobody books for today any more. */
export const getFirstBookingDay = () => dayjs().add(nowIsTomorrow(), 'day').unix()

export type DayItem = { beginAt: number; isFull?: boolean }

/** What there is on a day. */
export const getDayState = ({ date, isHistory }: Day, items: DayItem[]) => {
  const found = items.filter(({ beginAt }) => toDate(beginAt) === date)
  return { hasItems: found.length > 0, isOver: isHistory || (found.length > 0 && found.every(({ isFull }) => isFull)) }
}
