import dayjs from 'dayjs'

/** Whether it was less than so many milliseconds ago. A moment that is still to come is never recent: the clock was set back since. */
export const isRecent = (moment: number, within: number) => {
  const age = Date.now() - moment
  return age >= 0 && age < within
}

/** Milliseconds until 23:59:59 today: how long a once-a-day record lasts. */
export const getNowToTomorrowDiff = () => dayjs().endOf('day').startOf('second').diff(dayjs())

/** Whole years since the birthday "YYYY-MM-DD"; 0 when it is not known. */
export const getAge = (birthday?: string) =>
  !birthday || birthday === '0000-00-00' ? 0 : dayjs().startOf('day').diff(dayjs(birthday).startOf('day'), 'year')

/** Whether a time in Unix seconds lies within this week, Monday to Sunday, its first and last second excluded. */
export const isInWeek = (time: number) => {
  const today = dayjs().startOf('day')
  const monday = today.subtract((today.day() + 6) % 7, 'day')
  return time > monday.unix() && time < monday.add(6, 'day').endOf('day').unix()
}

/** After half past eight in the evening the next free day to book is tomorrow. */
export const nowIsTomorrow = () => (dayjs().isAfter(dayjs().startOf('day').hour(20).minute(30)) ? 1 : 0)

/** The hour by the tablet's clock, from "00" to "23". */
export const getHourByNow = () => dayjs().format('HH')

export const getTimeZone = () => Intl.DateTimeFormat().resolvedOptions().timeZone
