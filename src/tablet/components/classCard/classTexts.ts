import dayjs, { type Dayjs } from 'dayjs'
import { CourseSeriesId } from '@/core/constants/courses'
import type { IncomingAppointment } from '@/core/models/appointmentModel'
import { useToday } from '@/core/models/useToday'
import { countryIsOthers, countryIsTrOrOthers, formatField, i18n } from '@/i18n'

// What stands on the cards of classes. Times are those of the device's zone.

export const getWeek = (day: Dayjs) => i18n.t('date:weekdaysShort').split('_')[day.day()] ?? ''

/** By the school's clock, as the way in: a device may be days behind. */
const useNearDay = (day: Dayjs) => {
  const days = day.startOf('day').diff(dayjs(useToday()), 'day')
  if (days === 0) return i18n.t('date:today')
  return days === 1 ? i18n.t('date:tomorrow') : undefined
}

/** "Today", else "03-05 Thu". */
export const useDay = (beginAt: number) => {
  const day = dayjs.unix(beginAt)
  return useNearDay(day) ?? `${day.format('MM-DD')} ${getWeek(day)}`
}

/** "03-05 Today", else "03-05 Thu". A near day can have its year. */
export const useCampDay = (beginAt: number, withYear = false) => {
  const day = dayjs.unix(beginAt)
  const near = useNearDay(day)
  return `${day.format(near && withYear ? 'YYYY-MM-DD' : 'MM-DD')} ${near ?? getWeek(day)}`
}

export const getTime = (time: number) => dayjs.unix(time).format('HH:mm')

export const getCourseTitle = ({ course }: IncomingAppointment) => {
  if (course.seriesId === CourseSeriesId.Art) return course.name
  const title = course[formatField('name', false)] || course.name || course.nameEn || ''
  // These learners have levels of their own.
  return countryIsOthers() ? title.replace(/L\d+/g, '') : title
}

export const getUnit = ({ course, lesson }: IncomingAppointment) => {
  if (course.seriesId === CourseSeriesId.Piano) return ''
  if (course.seriesId === CourseSeriesId.Art) return lesson.chapterName
  return lesson.chapterIndex === undefined ? '' : `Unit ${lesson.chapterIndex + 1}`
}

export const getOwnLessonName = ({ lesson }: IncomingAppointment) => (countryIsTrOrOthers() && lesson.nameEn) || lesson.name
