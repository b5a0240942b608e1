import { Hono } from 'hono'
import { html } from 'hono/html'
import { day, hour, minute } from '../core/clock'
import { page } from '../core/page'
import { refuse } from '../core/replies'
import { fromHere, type Open } from '../core/school'
import { getReader } from '../core/words'

const steps = [
  [{ cn: '过 10 分钟', en: '10 minutes later' }, 10 * minute],
  [{ cn: '过 1 小时', en: 'An hour later' }, hour],
  [{ cn: '过 1 天', en: 'A day later' }, day],
] as const
const note = {
  cn: '然后点应用首页右上角的刷新按钮。平板自己的时间不会变。',
  en: "Then press the arrow in the corner of the app's home. Tablets keep the time that they have.",
}

/** Where time passes at once, for whoever does not want to wait for the next class. */
export const clock = new Hono<Open>()
  .get('/clock', fromHere, (c) => {
    const { language, say } = getReader(c)
    const title = say({ cn: '学校的时间', en: "The school's clock" })
    const now = new Date(c.var.school.clock.now() * 1000)
    const weekday = now.toLocaleDateString(language, { weekday: 'long' })
    const time = now.toLocaleTimeString(language, { hour: '2-digit', minute: '2-digit', hourCycle: 'h23' })
    const buttons = steps.map(([name, seconds]) => html`<button name="seconds" value="${seconds}">${say(name)}</button> `)
    const content = html`<h2>${weekday} ${time}</h2><form method="post"><p>${buttons}</p></form><small>${say(note)}</small>`
    return c.html(page({ title, language, className: 'desk' }, html`<main><h1>${title}</h1><article>${content}</article></main>`))
  })
  .post('/clock', fromHere, async (c) => {
    const seconds = Number((await c.req.parseBody()).seconds)
    if (!(seconds > 0 && seconds <= 7 * day)) refuse(400, 'invalid.request')
    const { clock, sessions } = c.var.school
    clock.pass(seconds)
    sessions.prolong(seconds)
    return c.redirect('/clock', 303)
  })
