import dayjs from 'dayjs'
import { range } from 'es-toolkit'
import { isCn } from '@/i18n'

const upTo = (last: number) => range(1, last + 1)

type Reach = { birthday?: string; isAdult?: boolean }

/** The days on which a learner may have been born, for the picker: up to today, and back to the birthday that is known. */
export const getBirthdayData = ({ birthday = '', isAdult = false }: Reach = {}) => {
  const today = dayjs()
  const year = today.year()
  const option = (value: number, unit: string) => ({ value, label: isCn() ? `${value}${unit}` : '' })
  const toMonth = (month: dayjs.Dayjs) => ({
    ...option(month.month() + 1, '月'),
    children: upTo(month.isSame(today, 'month') ? today.date() : month.daysInMonth()).map((day) => option(day, '日')),
  })
  const firstYear = Math.min(year - (isAdult ? 99 : 14), Number(birthday.slice(0, 4)) || year)
  return range(firstYear, year + 1).map((value) => ({
    ...option(value, '年'),
    children: upTo(value === year ? today.month() + 1 : 12).map((month) => toMonth(dayjs(new Date(value, month - 1)))),
  }))
}

/** Without a birthday the wheels begin on 6 June, six years ago; a grown-up has less far to turn from thirty. */
export const getFirstBirthday = ({ birthday, isAdult }: Reach) =>
  birthday ? birthday.split('-').map(Number) : [dayjs().year() - (isAdult ? 30 : 6), 6, 6]
