import { sum } from 'es-toolkit'
import { Hono } from 'hono'
import type { AppId } from '../../src/core/constants/subjectIds'
import { listPackages, summarize } from '../core/credits'
import { done, refuse } from '../core/replies'
import type { SignedIn } from '../core/school'
import type { QueryArea } from './graphql'

const readIds = (text = '') => text.split(',').filter(Boolean).map(Number)

/** A learner's right to lessons: memberships, credits and courses of a season. */
export const credits = new Hono<SignedIn>()
  .get('/s/memberships', (c) => {
    const never = { expiredAt: null, trialExpiredAt: null, status: 0 }
    const membership = c.var.learner.memberships[Number(c.req.query('appId')) as AppId] ?? never
    return c.json({ serverTime: c.var.school.clock.now(), ...membership })
  })
  .get('/s/my/products/summary', (c) => c.json(summarize(c.var.learner, readIds(c.req.query('appIds')))))
  .get('/s/my/products/left', (c) =>
    c.json({ total: sum(readIds(c.req.query('ids')).map((id) => c.var.learner.products[id] ?? 0)) }),
  )
  .get('/s/my/products/main', (c) => {
    const result = listPackages(c.var.learner)
    return c.json({ result: result.map(({ childStudentProducts: _, ...item }) => item), total: result.length, page: 1 })
  })
  .get('/s/my/products/main/:id/withChild', (c) =>
    c.json(listPackages(c.var.learner).find(({ id }) => id === Number(c.req.param('id'))) ?? refuse(404, 'product.not.found')),
  )
  /** Given once. */
  .post('/s/my/products/:id/privilege', (c) => {
    const { products } = c.var.learner
    const id = Number(c.req.param('id'))
    if (products[id]) refuse(400, 'privilege.created')
    products[id] = 1
    return done(c)
  })

type PageQuery = { page?: number; pageSize?: number; includeCancelled?: number }

export const creditQueries: QueryArea = {
  types: `
    extend type Query {
      consumptions(page: Int, pageSize: Int, includeCancelled: Int, includeLegacy: Int, appIds: String): ConsumptionPage!
    }
    type ConsumptionPage { total: Int! page: Int! pageSize: Int! result: [Consumption!]! }
    type Consumption {
      appointmentId: Int! createdAt: Int! scheduleBeginAt: Int! lessonCount: Int! productName: String! statusText: String!
      productLangNames: [LangName!]! lesson: Titled course: Titled appointment: Appointment
    }
    type LangName { lang: String! name: String! }
    type Titled { name: String! nameEn: String! }
  `,
  queries: {
    consumptions: ({ page = 1, pageSize = 10 }: PageQuery, { learner: { consumptions } }) => {
      const first = (page - 1) * pageSize
      return { total: consumptions.length, page, pageSize, result: consumptions.slice(first, first + pageSize) }
    },
  },
}
