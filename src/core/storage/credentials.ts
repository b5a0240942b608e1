import { secureStore } from '@/platform/secureStore'
import { createQueue } from './queue'

const inOrder = createQueue()

/** Tokens and remembered passwords, in the device's credential store. An unreadable one counts as absent. */
export const credentials = {
  load: (name: string) => inOrder(() => secureStore.read(name)).catch(() => null),
  /** An empty secret is forgotten. */
  save: (name: string, secret: string) =>
    inOrder(() => (secret ? secureStore.write(name, secret) : secureStore.remove(name))).catch(() => {}),
}
