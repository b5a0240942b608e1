import { withTimeout } from 'es-toolkit'
import { createSync } from './createSync'

/** A browser runs the script that the page came with. */
export const getRunningUpdate = (): { appVersion: string; label: string } | undefined => undefined

/** A page names some of its scripts in links, for later (see scripts/sharedCode.mjs). */
const getScripts = (page: Document) =>
  [...page.querySelectorAll('script[src], link[as="script"]')].map(
    (element) => element.getAttribute('src') ?? element.getAttribute('href'),
  )

const fetchPage = async () => {
  const reply = await fetch('/', { cache: 'no-cache' })
  if (!reply.ok) throw new Error(`no page: ${reply.status}`)
  return reply.text()
}

/** The school may serve a newer page by now, which names other scripts. A line that stays silent holds nobody up for long. */
const findNewerPage = async () => {
  const page = await withTimeout(fetchPage, 10_000)
  const newest = getScripts(new DOMParser().parseFromString(page, 'text/html'))
  const running = getScripts(document)
  return newest.some((script) => !running.includes(script))
}

export const syncScript = createSync(findNewerPage)

/** Whether code that can't be loaded may be gone for good, and comes with a restart. */
export const isCodeReplaced = () => findNewerPage().catch(() => false)

/** Whoever waits for it waits as long as the old page is there. */
export const restartApp = () => {
  location.reload()
  return new Promise<void>(() => {})
}
