import { files } from '@/platform/files'
import { isOwnFile } from '@/platform/files/paths'
import { STORAGE_UNSENT_WORK, storage } from '../storage'

type Unsent = { made: string[]; known: string }

/**
 * What a learner hands in is remembered until the school has it: whoever comes back to the task finds it there. It goes with
 * the learner, as the files do. `known` tells what the school has for the task.
 */
export const unsentWork = {
  keep: (task: string, made: string[], known = '') =>
    storage.save({ key: STORAGE_UNSENT_WORK, id: task, data: { made, known } satisfies Unsent, expires: null }),

  forget: (task: string) => storage.remove(STORAGE_UNSENT_WORK, task),

  /** Resolves with nothing when the school has got something since, or the device has cleared a file away. */
  find: async (task: string, known = '') => {
    const unsent = await storage.load<Unsent>(STORAGE_UNSENT_WORK, task).catch(() => undefined)
    if (unsent?.known !== known) return undefined
    const areThere = await Promise.all(unsent.made.map((path) => !isOwnFile(path) || files.exists(path)))
    return areThere.every(Boolean) ? unsent.made : undefined
  },
}
