import { type Context, Hono } from 'hono'
import { AppId } from '../../src/core/constants/subjectIds'
import { refuse } from '../core/replies'
import type { Open } from '../core/school'
import { type Offer, prolong, showOffer, showThanks } from '../core/shop'
import { toNames } from '../core/words'

const offer: Offer = {
  title: { cn: '每日绘本伴读 30 天', en: 'Picture books with a teacher, every day for 30 days' },
  points: [
    { cn: '每天一本英语绘本，老师带着读', en: 'A new English picture book each day, read with a teacher' },
    { cn: '读过的绘本随时再听、再读', en: 'Books that have been read stay open, to hear and read again' },
    { cn: '读满一个级别，参加升级测试', en: 'A test at the end of each level leads to the next' },
  ],
  picture: '/media/lesson/my_family.svg',
}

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
    const { profile, memberships } = findLearner(c, accessToken)
    return showOffer(c, offer, { accessToken, until: memberships[AppId.Reading]?.expiredAt ?? 0 }, toNames(profile))
  })
  .post('/pages/reading-camp', async (c) => {
    const { accessToken, until } = await c.req.parseBody()
    const { profile, memberships } = findLearner(c, String(accessToken))
    const { expiredAt, trialExpiredAt = null } = memberships[AppId.Reading] ?? {}
    const end = prolong(expiredAt ?? 0, until, c.var.school.clock.now())
    memberships[AppId.Reading] = { expiredAt: end, trialExpiredAt, status: 0 }
    return showThanks(c, offer, toNames(profile))
  })
