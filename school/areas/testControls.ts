import { setTimeout as sleep } from 'node:timers/promises'
import type { HttpBindings } from '@hono/node-server'
import { RESPONSE_ALREADY_SENT } from '@hono/node-server/utils/response'
import { Hono } from 'hono'
import type { ContentfulStatusCode } from 'hono/utils/http-status'
import { done, readBody, refuse } from '../core/replies'
import { type Open, openSchool } from '../core/school'
import { isScenario } from '../demo/scenarios'

/** What happens to the next replies to a path, `times` times (once, unless told): late, altered, or lost. */
type Fault = {
  method?: string
  path: string
  times?: number
  /** Milliseconds. */
  delay?: number
  status?: ContentfulStatusCode
  body?: unknown
  /** The school does what it was asked, but nobody hears of it: the connection closes without an answer. */
  drop?: boolean
  hasHappened?: boolean
}
type SeenRequest = { method: string; path: string; time: number; query: Record<string, string> }

const maskSecrets = (query: Record<string, string>) =>
  Object.fromEntries(Object.entries(query).map(([name, value]) => [name, /password|code|token/i.test(name) ? '***' : value]))

/** Lets tests steer the school. Only a school that was started for tests has these. */
export const createTestControls = () => {
  let faults: Fault[] = []
  let requests: SeenRequest[] = []

  return (
    new Hono<Open & { Bindings: HttpBindings }>()
      .post('/test/reset', async (c) => {
        const { scenario = 'family' } = await readBody(c)
        if (!isScenario(scenario)) refuse(400, 'scenario.unknown')
        Object.assign(c.var.school, openSchool(scenario))
        faults = []
        requests = []
        return done(c)
      })
      .post('/test/clock', async (c) => {
        c.var.school.clock.setShift(Number((await readBody(c)).shift))
        return done(c)
      })
      .post('/test/token-life', async (c) => {
        c.var.school.sessions.limitAccess(Number((await readBody(c)).seconds))
        return done(c)
      })
      .post('/test/shell', async (c) => {
        const { version, isCompulsory } = await readBody(c)
        c.var.school.newestShell = { version: String(version), isCompulsory: isCompulsory === true }
        return done(c)
      })
      .post('/test/faults', async (c) => {
        faults = await c.req.json()
        return done(c)
      })
      /** The planned faults that no request has met. */
      .get('/test/faults', (c) => c.json(faults.filter(({ hasHappened }) => !hasHappened)))
      .get('/test/requests', (c) => c.json(requests))

      // All that follows is seen, and may go wrong on demand.
      .use(async (c, next) => {
        const { method, path } = c.req
        requests.push({ method, path, time: Date.now(), query: maskSecrets(c.req.query()) })
        const fault = faults.find((other) => other.path === path && (other.method ?? method) === method)
        if (!fault) return next()
        const { times = 1, delay = 0, drop, status, body } = fault
        fault.times = times - 1
        fault.hasHappened = true
        if (fault.times <= 0) faults.splice(faults.indexOf(fault), 1)
        await sleep(delay)
        if (drop) {
          await next()
          // It breaks off within the answer: a browser that heard nothing at all would send the same again by itself.
          c.env.outgoing.writeHead(200, { 'Content-Length': 2 }).write('{', () => c.env.incoming.socket.destroy())
          c.res = RESPONSE_ALREADY_SENT
          return
        }
        if (body !== undefined) return c.json(body, status)
        return status ? c.body(null, status) : next()
      })
  )
}
