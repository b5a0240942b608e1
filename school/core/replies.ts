import type { Context } from 'hono'
import type { ContentfulStatusCode } from 'hono/utils/http-status'

class Refusal extends Error {
  constructor(
    readonly status: ContentfulStatusCode,
    readonly reply: object,
  ) {
    super(JSON.stringify(reply))
  }
}

/** Ends the request. The app finds its words by the business code; a few refusals have a body of their own form. */
export function refuse(status: ContentfulStatusCode, reason: string | object): never {
  throw new Refusal(status, typeof reason === 'string' ? { code: reason } : reason)
}

export const answerError = (error: Error, c: Context) => {
  if (error instanceof Refusal) return c.json(error.reply, error.status)
  console.error(error)
  return c.json({ code: 'system.exception' }, 500)
}

export const answerNothingHere = (c: Context) => c.json({ code: 'not.found' }, 404)

/** For requests whose success says it all. */
export const done = (c: Context) => c.json({})

export type Body = Record<string, unknown>

export const readBody = async (c: Context): Promise<Body> => {
  const body: unknown = await c.req.json().catch(() => undefined)
  return body && typeof body === 'object' && !Array.isArray(body) ? (body as Body) : refuse(400, 'invalid.request')
}

/** A body of plain texts, as the forms of the login pages send it. */
export const readTexts = async (c: Context): Promise<Record<string, string>> => {
  const body = await readBody(c)
  return Object.fromEntries(
    Object.entries(body).flatMap(([name, value]) =>
      typeof value === 'string' || typeof value === 'number' ? [[name, String(value)]] : [],
    ),
  )
}
