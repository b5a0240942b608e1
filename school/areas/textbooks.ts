import { type Context, Hono } from 'hono'
import type { Course } from '../../src/core/models/courseModel'
import type { Learner } from '../core/records'
import { refuse } from '../core/replies'
import type { Open } from '../core/school'
import { type Offer, showOffer, showOwned, showThanks } from '../core/shop'
import { toNames } from '../core/words'
import { own } from '../demo/courseBuilder'
import { courses } from '../demo/courses'
import { textbookSeries } from '../demo/textbooks'

const findTextbook = (c: Context<Open>) => {
  const id = Number(c.req.param('id'))
  return courses.find((course) => course.id === id) ?? refuse(404, 'course.not.found')
}
const findOwn = (c: Context<Open>, { courses }: Learner) => courses.find(({ course }) => course.id === Number(c.req.param('id')))
const toOffer = ({ name, nameEn, logoUri }: Course): Offer => ({
  title: { cn: name, en: nameEn },
  picture: logoUri || '/media/lesson/at_school.svg',
})
/** The code that a family scans says who buys. */
const findBuyer = (c: Context<Open>, token: unknown) => c.var.school.sessions.find(String(token)) ?? refuse(401, 'token.invalid')

/** The library, and the page on which a phone pays for a textbook. */
export const textbooks = new Hono<Open>()
  .get('/app/parent/animation/data.json', (c) => {
    const toAddress = (path?: string) => path && new URL(path, c.req.url).href
    return c.json(
      textbookSeries.map((series) => ({
        ...series,
        listData: series.listData.map((item) => ({ ...item, campaignUrl: toAddress(item.campaignUrl) })),
      })),
    )
  })
  .get('/shop/textbooks/:id', (c) => {
    const token = c.req.query('token') ?? ''
    const { learner } = findBuyer(c, token)
    const offer = toOffer(findTextbook(c))
    const names = toNames(learner.profile)
    return findOwn(c, learner)?.enabled ? showOwned(c, offer, names) : showOffer(c, offer, { token }, names)
  })
  .post('/shop/textbooks/:id', async (c) => {
    const { business: _, ...course } = findTextbook(c)
    const { learner } = findBuyer(c, (await c.req.parseBody()).token)
    const known = findOwn(c, learner)
    if (known) known.enabled = true
    else learner.courses.push(own(course, []))
    return showThanks(c, toOffer(course), toNames(learner.profile))
  })
