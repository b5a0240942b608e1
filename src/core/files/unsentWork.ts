import { files } from '@/platform/files'
import { isOwnFile, toPath } from '@/platform/files/paths'
import { STORAGE_UNSENT_WORK, storage } from '../storage'

type Unsent = { made: string[]; known: string }

/** For how long it waits, in milliseconds. */
const patience = 7 * 24 * 3600 * 1000

const load = (task: string) => storage.load<Unsent>(STORAGE_UNSENT_WORK, task).catch(() => undefined)

/**
 * What a learner hands in is remembered until the school has it, and found again by whoever made it. A family shares its tablet,
 * so the name of a task says whose it is. `known` tells what the school has for the task.
 */
export const unsentWork = {
  keep: (task: string, made: string[], known = '') =>
    storage.save({ key: STORAGE_UNSENT_WORK, id: task, data: { made, known } satisfies Unsent, expires: patience }),

  forget: (task: string) => storage.remove(STORAGE_UNSENT_WORK, task),

  /** Resolves with nothing when the school has got something since, or the device has cleared a file away. */
  find: async (task: string, known = '') => {
    const unsent = await load(task)
    if (unsent?.known !== known) return undefined
    const isThere = (path: string) => !isOwnFile(path) || files.exists(path).catch(() => false)
    const areThere = await Promise.all(unsent.made.map(isThere))
    return areThere.every(Boolean) ? unsent.made : undefined
  },

  /** The paths of all that waits, whoever made it. */
  listPaths: async () => {
    const tasks = await storage.getIdsForKey(STORAGE_UNSENT_WORK).catch(() => [])
    const waiting = await Promise.all(tasks.map(load))
    return waiting.flatMap((unsent) => unsent?.made.map(toPath) ?? [])
  },
}
