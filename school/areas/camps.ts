import { type Context, Hono } from 'hono'
import { CourseSeriesId } from '../../src/core/constants/courses'
import { isFinishedLesson } from '../../src/core/constants/lessons'
import { AppId } from '../../src/core/constants/subjectIds'
import { bookClass } from '../core/classes'
import { minute, toTime } from '../core/clock'
import type { OwnCourse } from '../core/records'
import { readBody, refuse } from '../core/replies'
import type { SignedIn } from '../core/school'
import { courses } from '../demo/courses'
import { planClass, rooms, toCampLesson } from '../demo/lessons'

type Asked = Context<SignedIn>

/** Camps are asked for by their own id, reading courses by theirs. */
const findCourse = (c: Asked, { courseId, campId }: Record<string, unknown> = c.req.query()) => {
  const { courses, camps } = c.var.learner
  if (courseId) return courses.find(({ course }) => course.id === Number(courseId))
  const isOwn = camps.some(({ id }) => id === Number(campId))
  return isOwn ? courses.find(({ course }) => course.seriesId === CourseSeriesId.DailySpelling) : undefined
}

/** Every lesson of the reading camp has a picture book, which bears its id. */
const getTimeline = ({ course, lessons }: Pick<OwnCourse, 'course' | 'lessons'>) =>
  course.chapters
    .flatMap(({ lessons }) => lessons)
    .map(({ id, name, logoUri }, index) => ({
      id: course.id * 1000 + index,
      lessonId: id,
      status: isFinishedLesson(lessons.find(({ lessonId }) => lessonId === id)?.status) ? 1 : 0,
      lessonDetail: { id, name, logoUri, books: course.seriesId === CourseSeriesId.Reading ? [{ id }] : [], courseId: course.id },
    }))

const findNext = (own: OwnCourse) => getTimeline(own).find(({ status }) => status === 0)?.lessonDetail
/** Whoever only tries the reading camp begins with its second book, which is a funny one. */
const findTrials = (own: OwnCourse) =>
  own.course.seriesId === CourseSeriesId.Reading
    ? getTimeline(own)
        .slice(1, 2)
        .map(({ lessonDetail }) => lessonDetail)
    : []

/** Camps are taught all day long: a class of half an hour begins every five minutes. */
const getNextStart = (c: Asked) => Math.ceil(c.var.school.clock.now() / (5 * minute)) * 5 * minute

/** One class a day is enough. */
const hasClass = (c: Asked, own: OwnCourse) => {
  const { appointments, pastClasses } = c.var.learner
  const midnight = toTime(c.var.school.clock.now(), 0, 0)
  const todays = [...appointments.map(({ schedule }) => schedule), ...pastClasses.filter(({ beginAt }) => beginAt >= midnight)]
  return todays.some(({ course }) => course.id === own.course.id)
}

/** Members need no credits. */
const isMember = ({ var: { learner, school } }: Asked) => {
  const { expiredAt, trialExpiredAt, status } = learner.memberships[AppId.Reading] ?? {}
  return status === 0 && Math.max(expiredAt ?? 0, trialExpiredAt ?? 0) > school.clock.now()
}

/** The picture books of the reading camp and the words of the spelling camp: what comes next, and how far the learner is. */
export const camps = new Hono<SignedIn>()
  .get('/s/camps/my', (c) => c.json({ result: c.var.learner.camps }))
  .get('/s/receptions/v2/timelines', (c) => {
    const own = findCourse(c)
    if (own) return c.json(getTimeline(own))
    // The other levels can be looked at.
    const course = courses.find(({ id }) => id === Number(c.req.query('courseId'))) ?? refuse(404, 'course.not.found')
    return c.json(getTimeline({ course, lessons: [] }))
  })
  .get('/s/receptions/v2/plans', (c) => {
    const own = findCourse(c)
    const next = own && findNext(own)
    if (!next || hasClass(c, own)) return c.json({ isAllow: false, plans: [] })
    const begin = getNextStart(c)
    const plans = [begin, begin + 30 * minute].map((beginAt) => ({
      beginAt,
      endAt: beginAt + 30 * minute,
      lessons: [next],
      trialLessons: findTrials(own),
    }))
    return c.json({ isAllow: true, plans })
  })
  /** Books the lesson that was chosen, or the learner's next one, in the class that begins next. */
  .post('/s/receptions/v2/appointments', async (c) => {
    const body = await readBody(c)
    const own = findCourse(c, body) ?? refuse(404, 'course.not.found')
    const next = getTimeline(own).find(({ lessonId }) => lessonId === body.lessonId)?.lessonDetail ?? findNext(own)
    if (!next || hasClass(c, own)) refuse(400, 'reception.progress.student.schedule.exceed.limit.exception')
    const { newId, schedules } = c.var.school
    const lesson = toCampLesson(own.course, next)
    const schedule = planClass(lesson, { id: newId(), roomId: newId(), beginAt: getNextStart(c), room: rooms.nine })
    schedules.push(schedule)
    return c.json({ id: bookClass(c.var.school, c.var.learner, schedule, { isIncluded: isMember(c) }) })
  })
