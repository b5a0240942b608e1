import { openDatabase, request } from '../database.web'
import type { StoredFile } from './types'

/** Where a browser keeps the files. */
type Shelf = {
  get(path: string): Promise<Blob | undefined>
  put(path: string, file: Blob): Promise<void>
  remove(path: string): Promise<void>
  list(folder: string): Promise<StoredFile[]>
}

/** Safari's private windows keep bytes, but no files. */
type Bytes = { bytes: ArrayBuffer; type: string }
const toFile = (kept?: Blob | Bytes) => (!kept || kept instanceof Blob ? kept : new Blob([kept.bytes], { type: kept.type }))

const isRightIn = (folder: string, path: string) => path.startsWith(`${folder}/`) && !path.includes('/', folder.length + 1)

const inMemory = new Map<string, Blob>()
/** For what the browser has no room for, and for everything where it offers no database. It lasts as long as the page. */
const memory: Shelf = {
  get: async (path) => inMemory.get(path),
  async put(path, file) {
    inMemory.set(path, file)
  },
  async remove(path) {
    inMemory.delete(path)
  },
  list: async (folder) => [...inMemory].filter(([path]) => isRightIn(folder, path)).map(([path, { size }]) => ({ path, size })),
}

const openFiles = async (): Promise<Shelf> => {
  const database = await openDatabase('files', 'files')
  // It closes when the browser's data is cleared under the page.
  database.onclose = () => {
    shelf = undefined
  }
  const entries = (mode: IDBTransactionMode) => database.transaction('files', mode).objectStore('files')
  const keep = async (path: string, content: Blob | Bytes) => request(entries('readwrite').put(content, path))
  const drop = async (path: string) => request(entries('readwrite').delete(path))
  return {
    get: async (path) =>
      (await memory.get(path)) ?? toFile(await request<Blob | Bytes | undefined>(entries('readonly').get(path))),
    async put(path, file) {
      try {
        await keep(path, file).catch(async (error: DOMException) => {
          if (error.name === 'QuotaExceededError') throw error
          await keep(path, { bytes: await file.arrayBuffer(), type: file.type })
        })
        await memory.remove(path)
      } catch {
        await memory.put(path, file)
        // What lay there before must not pass for it with the next page.
        await drop(path).catch(() => {})
      }
    },
    async remove(path) {
      await memory.remove(path)
      await drop(path)
    },
    async list(folder) {
      // "0" is the character after "/".
      const range = IDBKeyRange.bound(`${folder}/`, `${folder}0`, false, true)
      const store = entries('readonly')
      const [paths, found] = await Promise.all([request(store.getAllKeys(range)), request<(Blob | Bytes)[]>(store.getAll(range))])
      const kept = paths
        .map((path, index) => ({ path: String(path), size: toFile(found[index])?.size ?? 0 }))
        .filter(({ path }) => isRightIn(folder, path))
      return [...kept, ...(await memory.list(folder))]
    },
  }
}

let shelf: Promise<Shelf> | undefined

export const openShelf = () => {
  shelf ??= typeof indexedDB === 'undefined' ? Promise.resolve(memory) : openFiles().catch(() => memory)
  return shelf
}
