import type { HttpBindings } from '@hono/node-server'
import type { Context } from 'hono'
import { createMiddleware } from 'hono/factory'
import { expo } from '../../app.json'
import { type ScenarioName, scenarios } from '../demo/scenarios'
import { createAttempts } from './attempts'
import { catchUp } from './catchUp'
import { createClock } from './clock'
import { createCodes } from './codes'
import type { Learner } from './records'
import { refuse } from './replies'
import { createSessions, type Login } from './sessions'

/** All that the school knows while it runs. Opened anew, it has forgotten everything else. */
export const openSchool = (scenario: ScenarioName) => {
  const clock = createClock()
  const attempts = createAttempts(clock)
  let lastId = 900_000
  return {
    clock,
    codes: createCodes(clock, attempts),
    attempts,
    sessions: createSessions(clock),
    /** What learners have uploaded, by its key in the store. */
    files: new Map<string, Uint8Array<ArrayBuffer>>(),
    newId: () => ++lastId,
    /** The app shell that the school offers: the one that this repository builds. */
    newestShell: { version: expo.version, isCompulsory: false },
    ...scenarios[scenario](clock.now()),
  }
}

export type School = ReturnType<typeof openSchool>

/** What an endpoint finds in `c.var`. */
export type Open = { Variables: { school: School } }
export type SignedIn = { Variables: { school: School; login: Login; learner: Learner } }

/** The login that a request carries, if it does. */
export const findLogin = (c: Pick<Context<Open>, 'req' | 'var'>) => {
  const [, token = ''] = c.req.header('Authorization')?.match(/^Bearer (.+)$/) ?? []
  return c.var.school.sessions.find(token)
}

/** Codes, names and voices are for whoever sits at this machine, not for everybody in its network. */
export const fromHere = createMiddleware<Open & { Bindings?: HttpBindings }>(async (c, next) => {
  const { remoteAddress, localAddress } = c.env?.incoming?.socket ?? {}
  if (remoteAddress !== localAddress) refuse(403, 'machine.invalid')
  await next()
})

/** Lets a request pass that carries a running token, and tells whose it is. */
export const signedIn = createMiddleware<SignedIn>(async (c, next) => {
  const login = findLogin(c) ?? refuse(401, 'token.invalid')
  c.set('login', login)
  c.set('learner', login.learner)
  catchUp(c.var.school, login.learner)
  await next()
})
