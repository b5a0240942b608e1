import { useMemo, useState } from 'react'
import { userModel } from '@/core/models/userModel'
import { getCurMoment } from '@/core/utils'
import { listDays, toDate } from './days'

/** The days of a strip and the one that is chosen: none where the first choice lies outside of them. */
export const useDays = ({ first, history }: { first?: number; history?: number } = {}) => {
  const timestampDiff = userModel.use((user) => user.timestampDiff)
  const days = useMemo(() => listDays(getCurMoment(timestampDiff), history), [timestampDiff, history])
  const [date, choose] = useState(() => toDate(first ?? getCurMoment(timestampDiff)))
  return { days, date: days.some((day) => day.date === date) ? date : undefined, choose }
}
export type Days = ReturnType<typeof useDays>
