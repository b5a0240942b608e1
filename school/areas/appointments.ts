import { type Context, Hono } from 'hono'
import type { Learner, Schedule } from '../core/records'
import { done, readBody, refuse } from '../core/replies'
import type { SignedIn } from '../core/school'
import { lessons, planClass, rooms, teachers } from '../demo/lessons'
import type { QueryArea } from './graphql'

const overlaps = (a: Schedule, b: Schedule) => a.beginAt < b.endAt && b.beginAt < a.endAt

const book = (c: Context<SignedIn>, schedule: Schedule) => {
  const { school, learner } = c.var
  if (!(schedule.beginAt > school.clock.now())) refuse(400, 'invalid.request')
  if (learner.appointments.some((booked) => overlaps(booked.schedule, schedule))) refuse(400, 'appointment.overlap')
  const id = school.newId()
  learner.appointments.push({ id, status: 1, schedule })
  return c.json({ id })
}

const cancel = (c: Context<SignedIn>) => {
  const { school, learner } = c.var
  const found = learner.appointments.find(({ id }) => id === Number(c.req.param('id'))) ?? refuse(404, 'appointment.not.found')
  if (found.schedule.beginAt <= school.clock.now()) refuse(400, 'invalid.request')
  learner.appointments.splice(learner.appointments.indexOf(found), 1)
  return done(c)
}

/** Booking and cancelling classes. */
export const appointments = new Hono<SignedIn>()
  .post('/s/schedules/:id/appointments', (c) => {
    const schedule = c.var.school.schedules.find(({ id }) => id === Number(c.req.param('id')))
    return book(c, schedule ?? refuse(404, 'schedule.not.found'))
  })
  /** A teacher's free hour becomes a class for one. */
  .post('/s/schedules/teachers/:id/appointments', async (c) => {
    const { lessonId, beginAt } = await readBody(c)
    const teacher = teachers.find(({ id }) => id === Number(c.req.param('id'))) ?? refuse(404, 'reception.teacher.not.found')
    const lesson = Object.values(lessons).find(({ id }) => id === lessonId) ?? refuse(404, 'lesson.not.found')
    const { newId, schedules } = c.var.school
    const schedule = planClass(lesson, { id: newId(), roomId: newId(), beginAt: Number(beginAt), teacher, room: rooms.oneToOne })
    if (schedules.some((other) => other.teacher.id === teacher.id && overlaps(other, schedule)))
      refuse(400, 'reception.teacher.not.found')
    const reply = book(c, schedule)
    schedules.push(schedule)
    return reply
  })
  /** A learner was there when a class called. */
  .post('/s/schedules/students/active', async (c) =>
    Number((await readBody(c)).activeAt) > 0 ? done(c) : refuse(400, 'invalid.request'),
  )
  .delete('/s/appointments/:id', cancel)
  .delete('/s/appointments/:id/urgent', cancel)

/** What is still to come, or runs now. Subjects are asked for by their ids, joined by commas; no text means all. */
const getIncoming = ({ appointments }: Learner, now: number, appIds?: string) => {
  const isAsked = ({ appId }: Schedule) => appIds === undefined || appIds.split(',').includes(String(appId))
  return appointments
    .filter(({ schedule }) => schedule.endAt > now && isAsked(schedule))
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
    incomingAppointments: ({ appIds }: { appIds?: string }, { learner, school }) =>
      getIncoming(learner, school.clock.now(), appIds),
  },
}
