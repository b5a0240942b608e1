/** What a test's school answers to one path, one reply after the other; the last one stays. */
type Reply = {
  status?: number
  body?: unknown
  /** In place of a body in JSON. */
  text?: string
  /** The line is down. */
  isLost?: boolean
}

/** Stands in for the network: answers by path, and keeps what was asked. */
export const answerWith = (replies: Record<string, Reply | Reply[]>) => {
  const asked: { path: string; query: Record<string, string>; body: unknown }[] = []
  globalThis.fetch = jest.fn(async (address: string, { body }: RequestInit = {}) => {
    const { pathname, searchParams } = new URL(address)
    asked.push({
      path: pathname,
      query: Object.fromEntries(searchParams),
      body: typeof body === 'string' ? JSON.parse(body) : body,
    })
    const planned = replies[pathname]
    const reply = Array.isArray(planned) ? (planned.length > 1 ? planned.shift() : planned[0]) : planned
    if (!reply || reply.isLost) throw new TypeError('Failed to fetch')
    const text = reply.text ?? (reply.body === undefined ? '' : JSON.stringify(reply.body))
    return { status: reply.status ?? 200, text: async () => text } as Response
  }) as typeof fetch
  return { asked, count: (path: string) => asked.filter((request) => request.path === path).length }
}
