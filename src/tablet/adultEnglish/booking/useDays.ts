import dayjs from 'dayjs'
import { useState } from 'react'
import { useToday } from '@/core/models/useToday'
import { listDays, toDate } from './days'

type DaysOptions = { first?: number; history?: number; period?: number }

/**
 * The days of a strip and the one that is chosen: none where the first choice lies outside of them. Each day begins with a first choice
 * of its own, and what shows its strip needs another key: a class that was chosen for "tomorrow" is not booked for today.
 */
export const useDays = ({ first, history, period }: DaysOptions = {}) => {
  const today = useToday()
  const beginning = { today, date: first === undefined ? today : toDate(first) }
  const [choice, setChoice] = useState(beginning)
  if (choice.today !== today) setChoice(beginning)
  const days = listDays(dayjs(today).unix(), history, period)
  return {
    today,
    days,
    date: days.some(({ date }) => date === choice.date) ? choice.date : undefined,
    choose: (date: string) => setChoice({ today, date }),
  }
}
export type Days = ReturnType<typeof useDays>
