import { Hono } from 'hono'
import { refuse } from '../core/replies'
import type { SignedIn } from '../core/school'

const readDay = (text = '') => new Date(`${text}T00:00:00`).getTime() / 1000
/** Both days included; an empty one sets no limit. */
export const isWithin = (time: number, from?: string, to?: string) =>
  (!from || time >= readDay(from)) && (!to || time < readDay(to) + 24 * 60 * 60)

/** Classes of English schools that work together with this one. */
export const localClasses = new Hono<SignedIn>()
  .get('/s/localSchool/klasses/me', (c) => c.json(c.var.learner.localClasses.map(({ schedule: _, ...facts }) => facts)))
  .get('/s/localSchool/klasses/:id/klassProgresses', (c) => {
    const { fromDate, toDate } = c.req.query()
    const found = c.var.learner.localClasses.find(({ id }) => id === Number(c.req.param('id'))) ?? refuse(404, 'class.not.found')
    return c.json(found.schedule.filter(({ beginAt }) => isWithin(beginAt, fromDate, toDate)))
  })
