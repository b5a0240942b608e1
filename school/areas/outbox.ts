import { Hono } from 'hono'
import { html } from 'hono/html'
import type { Message } from '../core/codes'
import { page } from '../core/page'
import { fromHere, type Open } from '../core/school'

const toLine = ({ to, code, sentAt }: Message) =>
  html`<li><strong>${code}</strong> ${to} <time>${new Date(sentAt * 1000).toLocaleTimeString('en-GB')}</time></li>`

/** The messages that a real school would have sent, the newest first. */
export const outbox = new Hono<Open>().get('/outbox', fromHere, (c) => {
  const { outbox } = c.var.school.codes
  const list = outbox.length ? html`<ul class="messages">${outbox.map(toLine)}</ul>` : 'Nobody has asked for a code yet.'
  c.header('Refresh', '3')
  return c.html(page({ title: 'Outbox' }, html`<h1>Outbox</h1>${list}`))
})
