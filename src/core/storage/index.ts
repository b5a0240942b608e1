import AsyncStorage from '@react-native-async-storage/async-storage'
import { STORAGE_CACHE_TIME } from '../config'

import { createQueue } from './queue'

export * from './keys'

type Entry = { data: unknown; until: number | null }

// Keys and ids are free text: the separator inside them is escaped, so no two records ever meet.
const separator = '_'
const escapePart = (part: string) => encodeURIComponent(part).replaceAll(separator, '%5F')
const prefixOf = (key: string) => escapePart(key) + separator
const nameOf = (key: string, id = '') => prefixOf(key) + escapePart(id)

/** Hardly any caller waits for a save, so every operation waits for the one before it. */
const inOrder = createQueue()

const namesUnder = async (key: string) => {
  const prefix = prefixOf(key)
  return (await AsyncStorage.getAllKeys()).filter((name) => name.startsWith(prefix) && name !== prefix)
}

/** What survives a restart. A record has a key, and an id where a key holds several. */
export const storage = {
  /** Rejects when there is no record or it has expired. */
  load: <T>(key: string, id?: string): Promise<T> =>
    inOrder(async () => {
      const text = await AsyncStorage.getItem(nameOf(key, id))
      const entry = text === null ? null : (JSON.parse(text) as Entry)
      if (!entry || (entry.until !== null && Date.now() > entry.until)) throw new Error(`nothing stored under ${key}`)
      return entry.data as T
    }),

  /** Whether there is a record. */
  has: (key: string, id?: string): Promise<boolean> =>
    storage.load(key, id).then(
      () => true,
      () => false,
    ),

  /** Notes for good that something has happened on this device, such as a hint that was seen. `has` tells later. */
  note: (key: string, id?: string): Promise<void> => storage.save({ key, id, data: true, expires: null }),

  /** `expires`: milliseconds from now, or null for never. */
  save: ({
    key,
    id,
    data,
    expires = STORAGE_CACHE_TIME,
  }: {
    key: string
    id?: string
    data: unknown
    expires?: number | null
  }) => {
    const entry: Entry = { data, until: expires === null ? null : Date.now() + expires }
    const text = JSON.stringify(entry)
    const saved = inOrder(() => AsyncStorage.setItem(nameOf(key, id), text))
    saved.catch(() => {})
    return saved
  },

  remove: (key: string, id?: string) => {
    const removed = inOrder(() => AsyncStorage.removeItem(nameOf(key, id)))
    removed.catch(() => {})
    return removed
  },

  getIdsForKey: (key: string) =>
    inOrder(async () => (await namesUnder(key)).map((name) => decodeURIComponent(name.slice(prefixOf(key).length)))),

  clearMapForKey: (key: string) => inOrder(async () => AsyncStorage.multiRemove(await namesUnder(key))),

  /** Forgets everything that lies under other keys. */
  keepOnly: (...keys: string[]) =>
    inOrder(async () => {
      const prefixes = keys.map(prefixOf)
      const names = await AsyncStorage.getAllKeys()
      await AsyncStorage.multiRemove(names.filter((name) => !prefixes.some((prefix) => name.startsWith(prefix))))
    }),
}
