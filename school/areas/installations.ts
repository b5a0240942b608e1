import { Hono } from 'hono'
import { expo } from '../../app.json'
import { done, readBody } from '../core/replies'
import type { Open } from '../core/school'

/** What an installed app says and asks before anyone has signed in. */
export const installations = new Hono<Open>()
  .post('/tracking', async (c) => {
    await readBody(c)
    return done(c)
  })
  /** The newest shell is the one that this repository builds; a browser finds it where the school serves the app. */
  .get('/public/versions/shell/toviaStudent', (c) =>
    c.json({ version: expo.version, urls: [new URL('/', c.req.url).href], compulsory: 0 }),
  )
