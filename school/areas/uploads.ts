import { createHmac, randomBytes, randomUUID, timingSafeEqual } from 'node:crypto'
import { type Context, Hono } from 'hono'
import { bodyLimit } from 'hono/body-limit'
import { getMimeType } from 'hono/utils/mime'
import { minute } from '../core/clock'
import { refuse } from '../core/replies'
import { type Open, signedIn } from '../core/school'

// The object store. The gateway signs what one upload may do, the store takes only what is signed.

const accessKeyId = 'school'
const secret = randomBytes(32)
const sign = (policy: string) => createHmac('sha256', secret).update(policy).digest('base64')

const isSigned = (policy: string, signature: string) => {
  const [right, given] = [Buffer.from(sign(policy)), Buffer.from(signature)]
  return right.length === given.length && timingSafeEqual(right, given)
}

const longestHead = 16 * 1024

/** Reads a form up to its file, which comes last: whoever may not upload is refused before that is taken. */
const openForm = async (request: Request) => {
  const reader = request.body?.getReader() ?? refuse(400, 'invalid.request')
  let head = Buffer.alloc(0)
  while (!head.includes('name="file"')) {
    const { value, done } = await reader.read()
    if (done || head.length > longestHead) refuse(400, 'invalid.request')
    head = Buffer.concat([head, value])
  }
  const parts = head.toString('latin1').matchAll(/name="(\w+)"(?:\r\n[\w-]+: [^\r]*)*\r\n\r\n([^\r]*)\r\n/g)
  const fields: Record<string, string | undefined> = Object.fromEntries([...parts].map(([, name, value]) => [name, value]))

  const readFile = async () => {
    const whole = new ReadableStream({
      start: (stream) => stream.enqueue(head),
      async pull(stream) {
        const { value, done } = await reader.read()
        if (done) stream.close()
        else stream.enqueue(value)
      },
    })
    // The tablet's own kind of form, whose type counts here, has nothing to read from.
    const form = (await new Response(whole, { headers: request.headers }).formData()) as unknown as Map<string, unknown>
    const file = form.get('file')
    return file instanceof File ? file : undefined
  }
  return { fields, readFile }
}

/** Players ask for pieces: without an answer to that, every seek lands at the start. */
const sendPiece = (c: Context, bytes: Uint8Array<ArrayBuffer>) => {
  c.header('Accept-Ranges', 'bytes')
  const [, first, last] = c.req.header('Range')?.match(/^bytes=(\d*)-(\d*)$/) ?? []
  if (!first && !last) return c.body(bytes)
  const begin = first ? Number(first) : Math.max(0, bytes.length - Number(last))
  const end = Math.min(first && last ? Number(last) : Number.POSITIVE_INFINITY, bytes.length - 1)
  if (begin > end) return c.body(null, 416, { 'Content-Range': `bytes */${bytes.length}` })
  return c.body(bytes.slice(begin, end + 1), 206, { 'Content-Range': `bytes ${begin}-${end}/${bytes.length}` })
}

export const uploads = new Hono<Open>()
  .get('/s/asset/signature/oss', signedIn, (c) => {
    const { saveKey = '', filename = '' } = c.req.query()
    if (!/^[\w-]+$/.test(saveKey)) refuse(400, 'invalid.request')
    const [ending = ''] = filename.match(/\.\w{1,5}$/) ?? []
    const key = `upload/${saveKey}/${randomUUID()}${ending.toLowerCase()}`
    const policy = Buffer.from(JSON.stringify({ key, until: c.var.school.clock.now() + 10 * minute })).toString('base64')
    return c.json({ key, accessKeyId, policy, signature: sign(policy), endpoint: new URL('/upload', c.req.url).href })
  })

  .post('/upload', bodyLimit({ maxSize: 500 * 1024 * 1024, onError: () => refuse(413, 'file.too.large') }), async (c) => {
    const { fields, readFile } = await openForm(c.req.raw)
    const { key, OSSAccessKeyId, policy = '', signature = '', success_action_status } = fields
    if (OSSAccessKeyId !== accessKeyId || !isSigned(policy, signature)) refuse(403, 'signature.invalid')
    const allowed = JSON.parse(Buffer.from(policy, 'base64').toString())
    if (allowed.key !== key || allowed.until < c.var.school.clock.now()) refuse(403, 'policy.violated')
    const file = (await readFile()) ?? refuse(400, 'invalid.request')
    c.var.school.files.set(allowed.key, new Uint8Array(await file.arrayBuffer()))
    return c.body(null, success_action_status === '201' ? 201 : 204)
  })

  .get('/upload/:folder/:name', (c) => {
    const key = c.req.path.slice(1)
    const bytes = c.var.school.files.get(key) ?? refuse(404, 'not.found')
    c.header('Content-Type', getMimeType(key) ?? 'application/octet-stream')
    // A learner's file is shown, never run: a page or drawing with a script in it stays harmless on the app's own address.
    c.header('Content-Security-Policy', 'sandbox')
    return sendPiece(c, bytes)
  })
