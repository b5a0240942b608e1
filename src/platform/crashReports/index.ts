import type { Breadcrumb } from '@sentry/react-native'

// The client is large and most runs never need it: it comes when it is started.

type Settings = { dsn: string; release?: string; tags: Record<string, string> }
type Client = typeof import('@sentry/react-native')

let client: Promise<Client> | undefined
const tell = (say: (sentry: Client) => void) => client?.then(say, () => {})

/** A report tells which requests went before. Logins carry their passwords in the query, so it is left out. */
const hideQuery = (breadcrumb: Breadcrumb): Breadcrumb => {
  const url = breadcrumb.data?.url
  return typeof url === 'string' ? { ...breadcrumb, data: { ...breadcrumb.data, url: url.replace(/\?.*/s, '') } } : breadcrumb
}
/** An iPad keeps a list of its own, which cannot be gone through. */
const withoutOwnList = { enableNetworkBreadcrumbs: false }

export const crashReports = {
  start: ({ tags, ...options }: Settings) => {
    client ??= import('@sentry/react-native')
    tell((sentry) => {
      sentry.init({ ...options, ...withoutOwnList, beforeBreadcrumb: hideQuery })
      sentry.setTags(tags)
    })
  },
  report: (error: unknown) => tell((sentry) => sentry.captureException(error)),
  setUserId: (id: string) => tell((sentry) => sentry.setUser({ id })),
}
