import { createSchool } from './createSchool'

type Settings = Parameters<typeof createSchool>[0]
type Asking = { query?: Record<string, string | number>; body?: object; headers?: Record<string, string> }

/** Somebody who asks a school of their own, as the app would, and signs in when told. For tests. */
export const createVisitor = (settings?: Settings) => {
  const school = createSchool({ forTests: true, ...settings })
  let token = ''

  const ask = async (method: string, path: string, { query = {}, body, headers }: Asking = {}) => {
    const search = new URLSearchParams(Object.entries(query).map(([name, value]) => [name, String(value)]))
    const reply = await school.request(`http://school.test${path}?${search}`, {
      method,
      headers: { Authorization: `Bearer ${token}`, ...headers },
      body: body instanceof FormData ? body : body && JSON.stringify(body),
    })
    const text = await reply.text()
    const isJson = reply.headers.get('Content-Type')?.includes('json')
    // biome-ignore lint/suspicious/noExplicitAny: a test knows what it asked for
    return { status: reply.status, headers: reply.headers, body: (isJson ? JSON.parse(text) : text) as any }
  }

  return {
    ask,
    carry: (accessToken: string) => {
      token = accessToken
    },
    signIn: async (query: Record<string, string | number> = { mobile: '8613800000001' }) => {
      const { body } = await ask('POST', '/s/user/login', { query: { password: 'panda123', ...query } })
      token = body.access_token
      return body as { access_token: string; refresh_token: string; expires_in: number }
    },
    /** The last code that the school sent to anybody. */
    readCode: async () => (await ask('GET', '/outbox')).body.match(/<strong>(\d+)/)[1] as string,
  }
}
