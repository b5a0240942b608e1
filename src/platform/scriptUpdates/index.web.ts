import { createSync } from './createSync'

/** A browser runs the script that the page came with. */
export const getRunningUpdate = (): { appVersion: string; label: string } | undefined => undefined

const getScripts = (page: Document) => [...page.querySelectorAll('script[src]')].map((script) => script.getAttribute('src'))

/** The school may serve a newer page by now, which names other scripts. */
export const syncScript = createSync(async () => {
  const reply = await fetch('/', { cache: 'no-cache' })
  if (!reply.ok) throw new Error(`no page: ${reply.status}`)
  const newest = getScripts(new DOMParser().parseFromString(await reply.text(), 'text/html'))
  const running = getScripts(document)
  return newest.some((script) => !running.includes(script))
})

export const restartApp = async () => location.reload()
