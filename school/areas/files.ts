import { statSync } from 'node:fs'
import { readFile } from 'node:fs/promises'
import { join } from 'node:path'
import { serveStatic } from '@hono/node-server/serve-static'
import { type Context, Hono, type Next } from 'hono'
import { etag } from 'hono/etag'
import { color } from '../../art/palette'
import { wordBlocks } from '../../art/pictures/wordBlocks'
import { wordCards } from '../../art/pictures/words'
import { toSvg } from '../../art/svg'
import { refuse } from '../core/replies'
import type { Open } from '../core/school'

/** Whoever has the file already is only told that it is still the same. */
const mark = (path: string, c: Context) => {
  const { mtimeMs, size } = statSync(path)
  c.header('ETag', `"${Math.round(mtimeMs).toString(36)}-${size.toString(36)}"`)
}

const serve = (folder: string, rewriteRequestPath?: (path: string) => string) =>
  serveStatic({
    root: join(__dirname, folder),
    rewriteRequestPath,
    onFound: mark,
  })

/** A picture hardly ever changes: whoever has seen it sees it at once for a month, and is told of a new one by the way. */
const keep = async (c: Context, next: Next) => {
  await next()
  if (c.res.ok) c.header('Cache-Control', 'max-age=600, stale-while-revalidate=2592000')
}

const isSvg = { 'Content-Type': 'image/svg+xml' }

/** Tests show squares: a wide picture lies on a mount there, whole. */
const mount = (drawing: string) => {
  const place = 'x="10" y="75.5" width="292" height="165"'
  return `<svg xmlns="http://www.w3.org/2000/svg" width="312" height="312" viewBox="0 0 312 312">
    <rect width="312" height="312" fill="${color.accentSoft}"/>
    <clipPath id="mount"><rect ${place} rx="9"/></clipPath>
    <g clip-path="url(#mount)">${drawing.replace(/width="\d+" height="\d+"/, place)}</g>
  </svg>`
}

/**
 * The pictures of the courses are those that the app itself is built with; words on the cards of a story, on toy blocks and in
 * the tests of grown-ups are drawn when they are asked for. Films and sounds lie in `media`, by their paths.
 */
export const media = new Hono<Open>()
  .on('GET', ['/media/*', '/app/*', '/ryv/*'], etag(), keep)
  .get('/media/story/:file{\\w+\\.svg}', (c) => {
    const card = wordCards[c.req.param('file').replace('.svg', '')] ?? refuse(404, 'file.not.found')
    return c.body(toSvg(card), 200, isSvg)
  })
  .get('/media/blocks/:file{[a-i,k-w]+\\.svg}', (c) => c.body(toSvg(wordBlocks(c.req.param('file').slice(0, -4))), 200, isSvg))
  .get('/media/mounted/:file{\\w+\\.svg}', async (c) => {
    const file = join(__dirname, '../../src/static/adult-word', c.req.param('file'))
    const drawing = await readFile(file, 'utf8').catch(() => refuse(404, 'file.not.found'))
    return c.body(mount(drawing), 200, isSvg)
  })
  .get(
    '/media/*',
    serve('../../src/static', (path) => path.replace('/media', '')),
  )
  .get('/app/*', serve('../media'))
  .get('/ryv/*', serve('../media'))

/**
 * The exported app. Files with a hash in their name never change; every other file is asked for anew.
 * An address that names no file is a page of the app, which finds its own way from `index.html`.
 */
export const serveApp = (folder: string, isPage: (path: string) => boolean) =>
  new Hono<Open>()
    .use(etag())
    .get(
      '*',
      serveStatic({
        root: folder,
        precompressed: true,
        onFound: (path, c) => {
          mark(path, c)
          const isHashed = /[.-][0-9a-f]{32}\.\w+$/.test(c.req.path)
          c.header('Cache-Control', isHashed ? 'public, max-age=31536000, immutable' : 'no-cache')
        },
      }),
    )
    .get('*', async (c, next) => {
      if (!isPage(c.req.path) || !c.req.header('Accept')?.includes('text/html')) return next()
      c.header('Cache-Control', 'no-cache')
      return serveStatic({ root: folder, path: 'index.html' })(c, next)
    })
