import { type Context, Hono } from 'hono'
import { isFinishedLesson, LessonStatus } from '../../src/core/constants/lessons'
import type { UserCourse } from '../../src/core/models/userCourseListModel'
import type { OwnCourse } from '../core/records'
import { done, readBody, refuse } from '../core/replies'
import { findLogin, type Open, type SignedIn } from '../core/school'
import { learn, type Offer } from '../demo/courseBuilder'
import { listOffers } from '../demo/courses'

/** Visitors see what children learn. */
const list = (c: Context<Open>) => listOffers(findLogin(c)?.learner ?? { profile: { appVersion: '4' }, courses: [] })
const toCourse = ({ business: _, isForAdults: __, ...course }: Offer) => course

/** What the school offers. */
export const catalogue = new Hono<Open>()
  .get('/courses', (c) => {
    const asked = c.req.query('businessType') ?? ''
    return c.json(
      list(c)
        .filter(({ business }) => business === asked)
        .map(toCourse),
    )
  })
  .get('/courses/:id', (c) => {
    const found = list(c).find(({ id }) => id === Number(c.req.param('id')))
    return c.json(toCourse(found ?? refuse(404, 'course.not.found')))
  })

const getPublished = ({ course }: OwnCourse) =>
  course.chapters.flatMap(({ lessons }) => lessons.filter(({ published }) => published))

const toUserCourse = (own: OwnCourse): UserCourse => {
  const { chapters: _, meta, descriptionEn, ...course } = own.course
  const totalLessons = getPublished(own).length
  const finishedLessons = own.lessons.filter(({ status }) => isFinishedLesson(status)).length
  const progress = Math.floor((100 * finishedLessons) / (totalLessons || 1))
  return { ...course, active: own.active, enabled: own.enabled, totalLessons, finishedLessons, progress }
}

type Asked = Context<SignedIn>
export const findCourse = (c: Asked) => c.var.learner.courses.find(({ course }) => course.id === Number(c.req.param('id')))
export const needCourse = (c: Asked) => findCourse(c) ?? refuse(404, 'course.not.found')
export const findLesson = (c: Asked) =>
  findCourse(c)?.lessons.find(({ lessonId }) => lessonId === Number(c.req.param('lessonId')))

/** A lesson can be practised before its class. */
export const begin = ({ lessons }: OwnCourse, lessonId: number) => {
  const found = lessons.find((lesson) => lesson.lessonId === lessonId) ?? learn(lessonId, LessonStatus.None)
  if (!lessons.includes(found)) lessons.push(found)
  return found
}
export const findOrBegin = (c: Asked) => begin(needCourse(c), Number(c.req.param('lessonId')))

/** How far a learner is. Of a course that is not theirs there is nothing to tell, which is no fault. */
export const progress = new Hono<SignedIn>()
  .get('/s/progress/courses', (c) => c.json(c.var.learner.courses.map(toUserCourse)))
  .get('/s/progress/courses/:id', (c) => c.json(findCourse(c)?.lessons ?? []))
  .post('/s/progress/courses/:id/enable', async (c) => {
    const { enable } = await readBody(c)
    needCourse(c).enabled = enable === true
    return done(c)
  })
  .post('/s/progress/courses/:id/skip', (c) => {
    const own = needCourse(c)
    own.lessons = getPublished(own).map(({ id }) => {
      const lesson = own.lessons.find(({ lessonId }) => lessonId === id) ?? learn(id, LessonStatus.None)
      return isFinishedLesson(lesson.status) ? lesson : { ...lesson, status: LessonStatus.Skipped }
    })
    return done(c)
  })
  .get('/s/progress/courses/:id/lessons/:lessonId', (c) => c.json(findLesson(c) ?? {}))
