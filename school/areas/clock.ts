import { Hono } from 'hono'
import { html } from 'hono/html'
import { day, hour, minute } from '../core/clock'
import { page } from '../core/page'
import { refuse } from '../core/replies'
import { fromHere, type Open } from '../core/school'

const steps = [
  ['10 minutes later', 10 * minute],
  ['An hour later', hour],
  ['Tomorrow', day],
] as const

/** Where time passes at once, for whoever does not want to wait for the next class. */
export const clock = new Hono<Open>()
  .get('/clock', fromHere, (c) => {
    const now = new Date(c.var.school.clock.now() * 1000).toLocaleString('en-GB', {
      weekday: 'long',
      hour: '2-digit',
      minute: '2-digit',
    })
    const buttons = steps.map(([title, seconds]) => html`<button name="seconds" value="${seconds}">${title}</button> `)
    const note = 'Then refresh the home of the app. Tablets keep the time that they have.'
    return c.html(page({ title: 'Clock' }, html`<h1>${now}</h1><form method="post">${buttons}</form><p>${note}</p>`))
  })
  .post('/clock', fromHere, async (c) => {
    const seconds = Number((await c.req.parseBody()).seconds)
    if (!(seconds > 0 && seconds <= 7 * day)) refuse(400, 'invalid.request')
    const { clock, sessions } = c.var.school
    clock.pass(seconds)
    sessions.prolong(seconds)
    return c.redirect('/clock', 303)
  })
