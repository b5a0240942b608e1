import { Hono } from 'hono'
import { stream } from 'hono/streaming'
import { done, readBody } from '../core/replies'
import type { Open } from '../core/school'

const packagePath = '/public/packages/student.apk'
const packagePieces = 40
const piece = new Uint8Array(32 * 1024)

/** What an installed app says and asks before anyone has signed in. */
export const installations = new Hono<Open>()
  .post('/tracking', async (c) => {
    await readBody(c)
    return done(c)
  })
  /** A store has a page, an Android tablet takes the package itself. */
  .get('/public/versions/shell/toviaStudent', (c) => {
    const { version, isCompulsory } = c.var.school.newestShell
    const path = c.req.query('platform') === 'android' ? packagePath : '/'
    return c.json({ version, urls: [new URL(path, c.req.url).href], compulsory: Number(isCompulsory) })
  })
  /** Nothing to install, but as long in coming as a package over a good line. */
  .get(packagePath, (c) => {
    c.header('Content-Type', 'application/vnd.android.package-archive')
    c.header('Content-Length', String(packagePieces * piece.length))
    return stream(c, async (body) => {
      for (let sent = 0; sent < packagePieces; sent += 1) {
        await body.write(piece)
        await body.sleep(100)
      }
    })
  })

  /** The log that a learner sends in, for whoever looks after the school. */
  .post('/logs/:userId', async (c) => {
    const lines = (await c.req.text()).split('\n')
    console.log(`Learner ${Number(c.req.param('userId'))} sent a log of ${lines.length} lines`)
    return done(c)
  })
