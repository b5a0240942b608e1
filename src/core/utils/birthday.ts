import dayjs from 'dayjs'
import { range } from 'es-toolkit'
import { isCn } from '@/i18n'

const upTo = (last: number) => range(1, last + 1)

/** The days on which a learner may have been born, for the picker: fifteen years, up to today. */
export const getBirthdayData = () => {
  const today = dayjs()
  const year = today.year()
  const option = (value: number, unit: string) => ({ value, label: isCn() ? `${value}${unit}` : '' })
  const toMonth = (month: dayjs.Dayjs) => ({
    ...option(month.month() + 1, '月'),
    children: upTo(month.isSame(today, 'month') ? today.date() : month.daysInMonth()).map((day) => option(day, '日')),
  })
  return range(year - 14, year + 1).map((value) => ({
    ...option(value, '年'),
    children: upTo(value === year ? today.month() + 1 : 12).map((month) => toMonth(dayjs(new Date(value, month - 1)))),
  }))
}
