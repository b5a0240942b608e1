import { DurationId, ROOM_TYPE_ID_ONE_NEW } from '../../src/core/constants/roomTypes'
import type { SlotKind, TutorSearch } from '../../src/tablet/adultEnglish/models/tutorSearch'
import { listSlots, type Tutor, tutors } from '../demo/adultEnglish'
import { findAnyLesson } from '../demo/courses'
import { minute } from './clock'
import type { School } from './school'

/** Whether what there is was asked for. A question that leaves something open takes anything. */
export const fits = (there: Record<string, number>, asked: Record<string, unknown>) =>
  Object.entries(there).every(([name, value]) => Number(asked[name] ?? value) === value)

/** What tutors are there for. Whoever looks for anything else finds nobody. */
const offered = { roomTypeId: ROOM_TYPE_ID_ONE_NEW, businessEntityId: 3, studentLocationId: 1 }

/** When a tutor teaches. What somebody from this school has booked is taken, too. */
export const listHours = (tutor: Tutor, { schedules, clock }: School, kind: SlotKind = {}) => {
  if (!fits(offered, kind)) return []
  const booked = schedules.filter(({ teacher }) => teacher.id === tutor.id).map(({ beginAt }) => beginAt)
  const slots = listSlots(tutor, clock.now())
  const isFree = (time: number) => !booked.includes(time) && slots.some(({ beginAt, status }) => beginAt === time && status)
  // A long class takes the next half hour as well.
  const isLong = kind.duration === DurationId.minute50
  return slots.map(({ beginAt }) => ({
    beginAt,
    status: Number(isFree(beginAt) && (!isLong || isFree(beginAt + 30 * minute))),
  }))
}

const readNumbers = (text?: string | null) => (text ?? '').split(',').filter(Boolean).map(Number)
/** What a clock shows somewhere, as if it were in Greenwich. Swedes write dates as machines do. */
const readClock = (time: number, timeZone?: string) => new Date(`${new Date(time * 1000).toLocaleString('sv', { timeZone })}Z`)

const orders: Record<number, ((tutor: Tutor) => number) | undefined> = {
  1: ({ performance }) => performance?.teacherRating180d ?? 0,
  2: ({ teachingCount }) => teachingCount,
  3: ({ following }) => following,
}

/** Who can teach these lessons, and has time when the learner has. The best match stands first in the list. */
export const findTutors = (search: TutorSearch, school: School) => {
  const { lessonId, lessonIds, beginAt, timezone, sortBy } = search
  const [days, hours] = [readNumbers(search.days), readNumbers(search.daytimes)]
  const isWanted = (time: number) => {
    const there = readClock(time, timezone)
    return (
      (!beginAt || time === beginAt) &&
      (!days.length || days.includes(there.getUTCDay() || 7)) &&
      (!hours.length || hours.includes(there.getUTCHours()))
    )
  }
  const hasTime = (tutor: Tutor) => listHours(tutor, school).some((hour) => hour.status && isWanted(hour.beginAt))
  const lessons = [lessonId, ...readNumbers(lessonIds)].filter((id) => id)
  if (!fits(offered, search) || !lessons.every((id) => findAnyLesson(Number(id)))) return []
  const found = beginAt || days.length || hours.length ? tutors.filter(hasTime) : tutors
  const order = orders[sortBy ?? 0]
  return order ? found.toSorted((a, b) => order(b) - order(a)) : found
}
