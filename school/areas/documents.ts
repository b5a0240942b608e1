import { readFileSync } from 'node:fs'
import { join } from 'node:path'
import { Hono } from 'hono'
import { raw } from 'hono/html'
import { page } from '../core/page'
import type { Open } from '../core/school'

/** What a family agrees to, in the two languages that the app links. */
export const documents = new Hono<Open>().get(
  '/pages/:document{contract|privacy|childrenPrivacy}/zarvoSZ/:language{cn|en}',
  (c) => {
    const { document, language } = c.req.param()
    const content = readFileSync(join(__dirname, `../documents/${document}.${language}.html`), 'utf8')
    const [, title = ''] = content.match(/<h1>(.*)<\/h1>/) ?? []
    const className = c.req.query('hiddenTitle') ? 'titled-outside' : ''
    // The app shows these pages in a frame, in development from an address of its own.
    c.header('Content-Security-Policy', "default-src 'none'; style-src 'unsafe-inline'")
    return c.html(page({ title, className, language: language === 'cn' ? 'zh-CN' : 'en' }, raw(content)))
  },
)
