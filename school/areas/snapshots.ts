import { existsSync } from 'node:fs'
import { readFile } from 'node:fs/promises'
import { join } from 'node:path'
import { Hono } from 'hono'
import { getMimeType } from 'hono/utils/mime'
import type { Open } from '../core/school'

const root = join(__dirname, '../media')
const usual = 'ryv/videoPoster/default.jpg'
/** For the films that learners hand in. */
const ownFilm = '../../src/static/homework/own_film.png'

/** The resource server shows an early moment of any film. Here it lies beside the film, or one picture stands for many. */
export const snapshots = new Hono<Open>().get('*', async (c, next) => {
  if (!c.req.query('x-oss-process')?.startsWith('video/snapshot')) return next()
  const own = c.req.path.match(/^\/(ryv|app)\/[\w/-]+(?=\.mp4$)/)?.[0]
  const file = c.req.path.startsWith('/upload/') ? ownFilm : own && existsSync(join(root, `${own}.jpg`)) ? `${own}.jpg` : usual
  return c.body(new Uint8Array(await readFile(join(root, file))), 200, { 'Content-Type': getMimeType(file) ?? '' })
})
