import { range } from 'es-toolkit'
import { CourseSeriesId } from '../../src/core/constants/courses'
import { ClassStatus, ScheduleStatus, SchoolType } from '../../src/core/constants/localSchool'
import type { ClassScheduleEntry } from '../../src/tablet/english/localClass/localClassModels'
import { hour, toTime } from '../core/clock'
import type { LocalClassRecord } from '../core/records'
import { baseL2 } from './english/courses'
import { recallClasses } from './pastClasses'

// A child who also goes to an English school near its home, and what it has learned online.

const lessons = baseL2.chapters.flatMap((chapter) => chapter.lessons)

type Rhythm = { first: number; last: number; every: number; at: number }
/** Lesson after lesson; those of the next two weeks are settled. */
const schedule = (now: number, { first, last, every, at }: Rhythm): ClassScheduleEntry[] =>
  range(first, last, every).map((days, index) => {
    const { id, name, description, descriptionCN, logoUri, review } = lessons[index % lessons.length]!
    const beginAt = toTime(now, days, at)
    const endAt = beginAt + hour
    const { Done, Scheduled, Planning } = ScheduleStatus
    return {
      courseId: baseL2.id,
      lessonId: id,
      beginAt,
      endAt,
      scheduleStatus: endAt < now ? Done : days < 14 ? Scheduled : Planning,
      lesson: { id, name, description, descriptionCN, logoUri, review },
      course: { name: baseL2.name, nameEn: baseL2.nameEn },
    }
  })

export const localClasses = (now: number): LocalClassRecord[] => {
  const { Studying, Closed } = ClassStatus
  const open = (id: number, name: string, schoolType: SchoolType, rhythm: Rhythm, status = Studying) => {
    return { id, name, schoolType, status, seriesId: CourseSeriesId.Base, schedule: schedule(now, rhythm) }
  }
  return [
    open(4101, '小海豚班', SchoolType.Hybrid, { first: -79, last: 80, every: 3, at: 17 }),
    open(4102, '周末海龟班', SchoolType.Onsite, { first: -76, last: 90, every: 5, at: 10 }),
    open(4103, '春季小鸟班', SchoolType.Hybrid, { first: -90, last: -20, every: 4, at: 17 }, Closed),
  ]
}

export const pastClasses = (now: number) => {
  const ids = lessons.slice(0, 6).map(({ id }) => id)
  return recallClasses(now, baseL2, ids).map((past, index) => ({ ...past, isAbsent: index === 3 }))
}
