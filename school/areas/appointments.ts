import { pick } from 'es-toolkit'
import { type Context, Hono } from 'hono'
import { LessonStatus } from '../../src/core/constants/lessons'
import { bookClass, markLesson, overlaps } from '../core/classes'
import { summarize } from '../core/credits'
import type { Learner, Schedule } from '../core/records'
import { done, readBody, refuse } from '../core/replies'
import type { School, SignedIn } from '../core/school'
import { listClassTimes, listSlots, tutors } from '../demo/adultEnglish'
import { findAnyLesson } from '../demo/courses'
import { planClass, rooms, teachers } from '../demo/lessons'
import type { QueryArea } from './graphql'

const seats = 4
/** What is left after those who came from elsewhere, and from this school. */
export const countSeats = ({ accounts, clock }: School, { id, lesson }: { id: number; lesson: { id: number } }) => {
  const booked = accounts.flatMap(({ learners }) => learners.flatMap(({ appointments }) => appointments))
  const taken = listClassTimes(lesson.id, clock.now()).find((time) => time.id === id)?.taken ?? 0
  // The hours of a month have the numbers of the last one's.
  return seats - taken - booked.filter(({ schedule }) => schedule.id === id && schedule.beginAt > clock.now()).length
}

const book = (c: Context<SignedIn>, schedule: Schedule) => {
  const { school, learner } = c.var
  if (!(schedule.beginAt > school.clock.now())) refuse(400, 'invalid.request')
  if (learner.appointments.some((booked) => overlaps(booked.schedule, schedule))) refuse(400, 'appointment.overlap')
  if (learner.appointments.some((booked) => booked.schedule.lesson.id === schedule.lesson.id)) refuse(400, 'duplicate.request')
  if (!summarize(learner, [schedule.appId]).left) refuse(400, 'not.enough.lessons')
  return c.json({ id: bookClass(school, learner, schedule) })
}

const findOwn = (c: Context<SignedIn>) =>
  c.var.learner.appointments.find(({ id }) => id === Number(c.req.param('id'))) ?? refuse(404, 'appointment.not.found')
const cancel = (c: Context<SignedIn>) => {
  const { school, learner } = c.var
  const found = findOwn(c)
  if (found.schedule.beginAt <= school.clock.now()) refuse(400, 'invalid.request')
  learner.appointments.splice(learner.appointments.indexOf(found), 1)
  markLesson(learner, found.schedule, LessonStatus.None)
  return done(c)
}

/** A class that nobody from this school had booked yet is planned with its first learner. */
const findSchedule = ({ schedules, clock, newId }: School, scheduleId: number) => {
  const planned = schedules.find(({ id, beginAt }) => id === scheduleId && beginAt > clock.now())
  if (planned) return planned
  const lessonId = Math.floor(scheduleId / 10_000)
  const lesson = findAnyLesson(lessonId)
  const time = listClassTimes(lessonId, clock.now()).find(({ id }) => id === scheduleId)
  if (!lesson || !time) return refuse(404, 'schedule.not.found')
  const schedule = planClass(lesson, { id: scheduleId, roomId: newId(), beginAt: time.beginAt })
  schedules.push(schedule)
  return schedule
}

const findTeacher = (school: School, teacherId: number, beginAt: number) => {
  const tutor = tutors.find(({ id }) => id === teacherId)
  if (!tutor) return teachers.find(({ id }) => id === teacherId)
  const slot = listSlots(tutor, school.clock.now()).find((other) => other.beginAt === beginAt)
  return slot?.status ? pick(tutor, ['id', 'nickname', 'headerSmall']) : undefined
}

/** Booking and cancelling classes. */
export const appointments = new Hono<SignedIn>()
  .post('/s/schedules/:id/appointments', (c) => {
    const { school } = c.var
    const schedule = findSchedule(school, Number(c.req.param('id')))
    if (!countSeats(school, schedule)) refuse(400, 'reception.teacher.not.found')
    return book(c, schedule)
  })
  /** A teacher's free hour becomes a class for one. */
  .post('/s/schedules/teachers/:id/appointments', async (c) => {
    const { school } = c.var
    const body = await readBody(c)
    const beginAt = Number(body.beginAt)
    const lesson = findAnyLesson(Number(body.lessonId)) ?? refuse(404, 'lesson.not.found')
    const teacher = findTeacher(school, Number(c.req.param('id')), beginAt) ?? refuse(400, 'reception.teacher.not.found')
    const plan = { id: school.newId(), roomId: school.newId(), beginAt, teacher, room: rooms.oneToOne }
    const schedule = planClass(lesson, plan)
    if (school.schedules.some((other) => other.teacher.id === teacher.id && overlaps(other, schedule)))
      refuse(400, 'reception.teacher.not.found')
    const reply = book(c, schedule)
    school.schedules.push(schedule)
    return reply
  })
  /** A learner was there when a class called. */
  .post('/s/schedules/students/active', async (c) =>
    Number((await readBody(c)).activeAt) > 0 ? done(c) : refuse(400, 'invalid.request'),
  )
  /** The classroom tells who has come. */
  .post('/s/appointments/:id/attendance', (c) => {
    findOwn(c).isAttended = true
    return done(c)
  })
  .delete('/s/appointments/:id', cancel)
  .delete('/s/appointments/:id/urgent', cancel)

/** Subjects are asked for by their ids, joined by commas; no text means all. */
const getIncoming = ({ appointments }: Learner, appIds?: string) => {
  const isAsked = ({ appId }: Schedule) => appIds === undefined || appIds.split(',').includes(String(appId))
  return appointments
    .filter(({ schedule }) => isAsked(schedule))
    .sort((a, b) => a.schedule.beginAt - b.schedule.beginAt)
    .map(({ id, status, schedule }) => ({ ...schedule, id, status, scheduleId: schedule.id }))
}

export const appointmentQueries: QueryArea = {
  types: `
    extend type Query { incomingAppointments(appIds: String): [Appointment!]! }
    type Appointment {
      id: Int! scheduleId: Int! roomId: Int! status: Int! beginAt: Int! endAt: Int!
      lesson: Lesson! roomType: Named roomTypeV2: Named course: Course! teacher: Teacher!
      lessonDetail: LessonDetail! appId: Int! businessEntityId: Int!
    }
    type Named { id: Int! name: String! }
    type Lesson {
      id: Int! name: String! nameEn: String! logoUri: String! logoHDUri: String!
      chapterIndex: Int! chapterName: String! books: [Book!]! trial: Boolean!
    }
    type Book { id: Int! }
    type Course { id: Int! name: String! nameEn: String! seriesId: Int! logoUri: String! meta: CourseMeta }
    type CourseMeta { cocosProd: String }
    type Teacher { id: Int! nickname: String! headerSmall: String! }
    type LessonDetail {
      id: Int! name: String! nameEn: String! logoUri: String! logoHDUri: String! coverUri: String!
      review: Boolean! trial: Boolean! previewHD: [String!]! chapter: Chapter!
    }
    type Chapter { id: Int! }
  `,
  queries: {
    incomingAppointments: ({ appIds }: { appIds?: string }, { learner }) => getIncoming(learner, appIds),
  },
}
