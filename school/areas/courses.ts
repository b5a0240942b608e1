import { type Context, Hono } from 'hono'
import { isFinishedLesson, LessonStatus } from '../../src/core/constants/lessons'
import type { UserCourse } from '../../src/core/models/userCourseListModel'
import type { OwnCourse } from '../core/records'
import { done, readBody, refuse } from '../core/replies'
import type { Open, SignedIn } from '../core/school'
import { learn } from '../demo/courseBuilder'
import { courses } from '../demo/courses'

/** What the school offers, the same for everybody. */
export const catalogue = new Hono<Open>()
  .get('/courses', (c) => {
    const asked = c.req.query('businessType') ?? ''
    return c.json(courses.flatMap(({ business, ...course }) => (business === asked ? [course] : [])))
  })
  .get('/courses/:id', (c) => {
    const found = courses.find(({ id }) => id === Number(c.req.param('id'))) ?? refuse(404, 'course.not.found')
    const { business: _, ...course } = found
    return c.json(course)
  })

const getPublished = ({ course }: OwnCourse) =>
  course.chapters.flatMap(({ lessons }) => lessons.filter(({ published }) => published))

const toUserCourse = (own: OwnCourse): UserCourse => {
  const { chapters: _, meta, descriptionEn, ...course } = own.course
  return {
    ...course,
    active: own.active,
    enabled: own.enabled,
    totalLessons: getPublished(own).length,
    finishedLessons: own.lessons.filter(({ status }) => isFinishedLesson(status)).length,
  }
}

type Asked = Context<SignedIn>
export const findCourse = (c: Asked) => c.var.learner.courses.find(({ course }) => course.id === Number(c.req.param('id')))
export const needCourse = (c: Asked) => findCourse(c) ?? refuse(404, 'course.not.found')
export const findLesson = (c: Asked) =>
  findCourse(c)?.lessons.find(({ lessonId }) => lessonId === Number(c.req.param('lessonId')))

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
