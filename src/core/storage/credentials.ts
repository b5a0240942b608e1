import { secureStore } from '@/platform/secureStore'
import { STORAGE_HOME_AGREEMENT_AND_POLICY, storage } from '.'
import { createQueue } from './queue'

const inOrder = createQueue()

/**
 * An iPad keeps secrets when the app is deleted. Whoever has signed in has also accepted the terms, which the app itself remembers:
 * without that, the secrets are those of somebody who was here before.
 */
const read = async (name: string) => {
  if (await storage.has(STORAGE_HOME_AGREEMENT_AND_POLICY)) return secureStore.read(name)
  await secureStore.remove(name)
  return null
}

/** Tokens and remembered passwords, in the device's credential store. An unreadable one counts as absent. */
export const credentials = {
  load: (name: string) => inOrder(() => read(name)).catch(() => null),
  /** An empty secret is forgotten. Resolves with whether the device did it: it may be full, or refuse. */
  save: (name: string, secret: string) =>
    inOrder(() => (secret ? secureStore.write(name, secret) : secureStore.remove(name))).then(
      () => true,
      () => false,
    ),
}
