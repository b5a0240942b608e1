import { type Context, Hono } from 'hono'
import { html } from 'hono/html'
import { page } from '../core/page'
import { refuse } from '../core/replies'
import type { Open } from '../core/school'
import { own } from '../demo/courseBuilder'
import { courses } from '../demo/courses'
import { textbookSeries } from '../demo/textbooks'

const findOffer = (c: Context<Open>) => {
  const id = Number(c.req.param('id'))
  return courses.find((course) => course.id === id) ?? refuse(404, 'course.not.found')
}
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
    const { name, nameEn } = findOffer(c)
    const token = c.req.query('token') ?? ''
    const { learner } = findBuyer(c, token)
    const form = html`<h1>${name}</h1><p>${nameEn}, for ${learner.profile.nickname}</p>
      <form method="post"><input type="hidden" name="token" value="${token}"><button>Pay</button></form>`
    return c.html(page({ title: name }, form))
  })
  .post('/shop/textbooks/:id', async (c) => {
    const { business: _, ...course } = findOffer(c)
    const { learner } = findBuyer(c, (await c.req.parseBody()).token)
    const known = learner.courses.find((other) => other.course.id === course.id)
    if (known) known.enabled = true
    else learner.courses.push(own(course, []))
    return c.html(page({ title: course.name }, html`<h1>${course.name}</h1><p>Thank you! It is in the library now.</p>`))
  })
