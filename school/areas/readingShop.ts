import { type Context, Hono } from 'hono'
import { AppId } from '../../src/core/constants/subjectIds'
import { day } from '../core/clock'
import { refuse } from '../core/replies'
import type { Open } from '../core/school'
import { drawOffer, drawThanks } from '../core/shop'

const title = 'Picture books with a teacher, every day for 30 days'

/** The app hands the learner's login over in the address, as JSON. */
const findLearner = (c: Context<Open>, accessToken = '') => {
  const [, token = ''] = accessToken.match(/^{"access_token":"([^"]+)"}$/) ?? []
  return c.var.school.sessions.find(token)?.learner ?? refuse(401, 'token.invalid')
}

/** Where a parent buys the reading camp on a phone, after scanning a code in the app. Nothing is paid here. */
export const readingShop = new Hono<Open>()
  .get('/app/student/reading_product.json', (c) =>
    c.json({ url: new URL('/pages/reading-camp', c.req.url).href, productId: 5101 }),
  )
  .get('/pages/reading-camp', (c) => {
    const accessToken = c.req.query('accessToken') ?? ''
    const { nickname } = findLearner(c, accessToken).profile
    return c.html(drawOffer({ title, nickname, field: ['accessToken', accessToken] }))
  })
  .post('/pages/reading-camp', async (c) => {
    const { accessToken } = await c.req.parseBody()
    const { profile, memberships } = findLearner(c, String(accessToken))
    const now = c.var.school.clock.now()
    const { expiredAt = 0, trialExpiredAt = null } = memberships[AppId.Reading] ?? {}
    memberships[AppId.Reading] = { expiredAt: Math.max(expiredAt ?? 0, now) + 30 * day, trialExpiredAt, status: 0 }
    return c.html(drawThanks(title, profile.nickname))
  })
