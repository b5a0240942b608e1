import { minBy } from 'es-toolkit'
import { Hono } from 'hono'
import { CourseSeriesId } from '../../src/core/constants/courses'
import { LessonStatus } from '../../src/core/constants/lessons'
import { AppId } from '../../src/core/constants/subjectIds'
import { TaskId } from '../../src/core/constants/taskIds'
import type { Learner } from '../core/records'
import { done, readBody, refuse } from '../core/replies'
import type { Open, SignedIn } from '../core/school'
import { learn, own } from '../demo/courseBuilder'
import { listOffers } from '../demo/courses'
import { highestLevel } from '../demo/english/courses'
import { findEnglishLevel, placementSets } from '../demo/placement'

const { Base, Starter, Art, Speech, Piano, MathK12, Speculative, Reading } = CourseSeriesId
const seriesOf: Partial<Record<AppId, CourseSeriesId>> = {
  [AppId.English]: Base,
  [AppId.Art]: Art,
  [AppId.Speech]: Speech,
  [AppId.Piano]: Piano,
  [AppId.Math]: MathK12,
  [AppId.Speculative]: Speculative,
  [AppId.Reading]: Reading,
}

/** A learner takes up a subject, at the level nearest to theirs that is taught: it stands in the profile, and its course is theirs. */
const place = (learner: Learner, appId: AppId, found: number, seriesId = seriesOf[appId]) => {
  const { profile } = learner
  const taught = listOffers(learner).filter((other) => other.seriesId === seriesId && other.published)
  const wanted = seriesId === Base ? Math.min(found, highestLevel) : found
  const course = minBy(taught, (other) => Math.abs(other.level - wanted))
  const level = course?.level ?? found
  profile.userApps = { ...profile.userApps, [appId]: { level, vip: 1 } }
  if (appId === AppId.English) Object.assign(profile, { survey: true, level })
  if (!course) return { level }
  for (const other of learner.courses) if (other.course.seriesId === course.seriesId) other.active = false
  const known = learner.courses.find((other) => other.course.id === course.id)
  const first = course.chapters[0]?.lessons[0]
  if (known) known.active = true
  else learner.courses.push(own(course, first ? [learn(first.id, LessonStatus.None)] : [], true))
  return { level, course }
}

/** Nobody younger than two or older than a hundred learns here. */
const checkAge = (birthday: unknown, now: number) => {
  const age = (now - Date.parse(String(birthday)) / 1000) / 31_557_600
  if (!(age >= 2 && age < 100)) refuse(400, 'user.age.not.suitable')
  return age
}

export const placement = new Hono<SignedIn>()
  .post('/s/user/studentApps/:appId', (c) => {
    const appId = Number(c.req.param('appId')) as AppId
    const { profile } = c.var.learner
    profile.userApps = { [appId]: { level: 0, vip: 0 }, ...profile.userApps }
    // Piano has no levels to be found first.
    if (appId === AppId.Piano) place(c.var.learner, appId, 1)
    return done(c)
  })
  .post('/s/surveysAdvanced', async (c) => {
    const answers = await readBody(c)
    const age = checkAge(answers.birthday, c.var.school.clock.now())
    const appId = Number(answers.appId ?? 0) as AppId
    const level = findEnglishLevel(answers)
    const { learner } = c.var
    if (appId !== AppId.English) {
      place(learner, appId, level)
      return c.json({ levelType: 0 })
    }
    const starter = age < 6 && level === 1 ? place(learner, appId, 1, Starter).course : undefined
    const { course } = place(learner, appId, level)
    const ageRange = { minAge: 4, maxAge: 15 }
    // Grown-ups have courses of their own, for every age.
    const levelType = age < 18 && (age < ageRange.minAge || age > ageRange.maxAge) ? 1 : 0
    return c.json({
      levelResult: { course },
      ...(starter && { starterResult: { course: starter } }),
      levelType,
      ageRange,
    })
  })
  .post('/s/studentAppSurvey', async (c) => {
    const { answer2 } = await readBody(c)
    return c.json({ levelId: place(c.var.learner, AppId.Art, Number(answer2) || 1).level })
  })
for (const [path, appId] of [
  ['eloquence', AppId.Speech],
  ['mathK12', AppId.Math],
  ['read', AppId.Speculative],
] as const) {
  placement.post(`/s/surveys/${path}`, async (c) => {
    const { birthday, answer1 } = await readBody(c)
    checkAge(birthday, c.var.school.clock.now())
    // Math has two levels for each school year.
    const found = appId === AppId.Math ? 2 * Number(answer1) - 1 : Number(answer1) - 2
    return c.json({ levelId: place(c.var.learner, appId, found).level })
  })
}

placement
  .post('/s/placement', async (c) => {
    const level = Number((await readBody(c)).level)
    const { learner } = c.var
    if (learner.profile.survey) refuse(400, 'final.level.already.finished')
    if (!level) return done(c)
    place(learner, AppId.English, level)
    return done(c)
  })
  .get('/s/placement', (c) => {
    const own = c.var.learner.courses.find(({ course, active }) => active && course.seriesId === Base)
    return c.json({ id: own?.course.id })
  })
  .post('/s/deviceInfo/tests', async (c) => {
    await readBody(c)
    const { learner } = c.var
    learner.tasks = learner.tasks.filter(({ task }) => task.taskId !== TaskId.DeviceCheck)
    return done(c)
  })

/** All right leads on to the next set, anything else to the level of the one before. */
export const placementTest = new Hono<Open>().get('/courses/international/survey/:id', (c) => {
  const at = placementSets.findIndex(({ id }) => id === Number(c.req.param('id')))
  const next = placementSets[at + 1]
  if (at < 0 || (c.req.query('allCorrect') === '1' && next)) return c.json({ next: next ?? placementSets[0] })
  const { flag } = placementSets[at]!
  return c.json({ suggestion: { level: Math.min(Number(flag.match(/\d+/)), highestLevel) } })
})
