import type { Page } from 'playwright-core'
import { families } from '../school/demo/families'
import { demoPassword } from '../school/demo/scenarios'
import { STORAGE_APP_LIST_GUIDE, STORAGE_HOME_AGREEMENT_AND_POLICY, STORAGE_TOKEN } from '../src/core/storage/keys'

/** The login of a demo learner, as the app keeps it on the tablet. */
const logIn = async (school: string, nickname: string) => {
  const family = families.find(({ learners }) => learners.some((learner) => learner.nickname === nickname))
  const id = family?.learners.find((learner) => learner.nickname === nickname)?.id
  if (!family || !id) throw new Error(`the school knows no ${nickname}`)
  const { mobile, email, username = '' } = family.account
  const [path, name] = mobile ? ['login', { mobile }] : email ? ['loginByEmail', { email }] : ['loginByName', { username }]
  const query = new URLSearchParams({ ...name, password: demoPassword, subAccountId: String(id) } as Record<string, string>)
  const reply = await fetch(`${school}/s/user/${path}?${query}`, { method: 'POST' })
  const token = await reply.json()
  if (!reply.ok) throw new Error(`${nickname} may not sign in: ${JSON.stringify(token)}`)
  return JSON.stringify({ ...token, expires_in: Math.floor(Date.now() / 1000) + token.expires_in })
}

/** Leaves a tablet as if this learner had used it yesterday: signed in, with the first questions answered. */
export const leaveSignedIn = async (page: Page, school: string, nickname: string) => {
  const login = await logIn(school, nickname)
  // A page of the app's address on which the app does not run.
  await page.goto(`${school}/closed.html`)
  await page.evaluate(
    async ({ name, login, answered }) => {
      for (const key of answered) localStorage.setItem(`${key}_`, JSON.stringify({ data: true, until: null }))
      const opening = indexedDB.open('credentials', 1)
      opening.onupgradeneeded = () => opening.result.createObjectStore('entries')
      await new Promise((resolve) => {
        opening.onsuccess = resolve
      })
      const key = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, ['encrypt', 'decrypt'])
      const iv = crypto.getRandomValues(new Uint8Array(12))
      const secret = await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, key, new TextEncoder().encode(login))
      const saving = opening.result.transaction('entries', 'readwrite')
      saving.objectStore('entries').put(key, 'key')
      saving.objectStore('entries').put({ iv, secret }, `secret ${name}`)
      await new Promise((resolve) => {
        saving.oncomplete = resolve
      })
      opening.result.close()
    },
    { name: STORAGE_TOKEN, login, answered: [STORAGE_HOME_AGREEMENT_AND_POLICY, STORAGE_APP_LIST_GUIDE] },
  )
}
