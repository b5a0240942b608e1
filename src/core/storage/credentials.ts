import { secureStore } from '@/platform/secureStore'
import { STORAGE_SECRET, storage } from '.'
import { createQueue } from './queue'

const inOrder = createQueue()

const forget = (name: string) => Promise.all([secureStore.remove(name), storage.remove(STORAGE_SECRET, name)])
/** An iPad keeps secrets when the app is deleted, but no note of them: whoever installs it again is not to find them. */
const read = async (name: string) => {
  const [secret, isNoted] = await Promise.all([secureStore.read(name), storage.has(STORAGE_SECRET, name)])
  if (secret && !isNoted) await forget(name)
  return isNoted ? secret : null
}
const write = async (name: string, secret: string) => {
  await storage.note(STORAGE_SECRET, name)
  await secureStore.write(name, secret)
}

/** Tokens and remembered passwords, in the device's credential store. An unreadable one counts as absent. */
export const credentials = {
  load: (name: string) => inOrder(() => read(name)).catch(() => null),
  /** An empty secret is forgotten. */
  save: (name: string, secret: string) => inOrder<unknown>(() => (secret ? write(name, secret) : forget(name))).catch(() => {}),
}
