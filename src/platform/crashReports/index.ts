// The client is large and most runs never need it: it comes when it is started.

type Settings = { dsn: string; release?: string; tags: Record<string, string> }
type Client = typeof import('@sentry/react-native')

let client: Promise<Client> | undefined
const tell = (say: (sentry: Client) => void) => client?.then(say, () => {})

export const crashReports = {
  start: ({ tags, ...options }: Settings) => {
    client ??= import('@sentry/react-native')
    tell((sentry) => {
      sentry.init(options)
      sentry.setTags(tags)
    })
  },
  setUserId: (id: string) => tell((sentry) => sentry.setUser({ id })),
}
