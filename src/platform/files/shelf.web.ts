import { openDatabase, request } from '../database.web'
import type { StoredFile } from './types'

/** Where a browser keeps the files. Where it offers no database, they last as long as the page. */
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

const openFiles = async (): Promise<Shelf> => {
  const database = await openDatabase('files', 'files')
  // It closes when the browser's data is cleared under the page.
  database.onclose = () => {
    shelf = undefined
  }
  const entries = (mode: IDBTransactionMode) => database.transaction('files', mode).objectStore('files')
  return {
    get: async (path) => toFile(await request<Blob | Bytes | undefined>(entries('readonly').get(path))),
    async put(path, file) {
      const keep = (content: Blob | Bytes) => request(entries('readwrite').put(content, path))
      await keep(file).catch(async () => keep({ bytes: await file.arrayBuffer(), type: file.type }))
    },
    remove: (path) => request(entries('readwrite').delete(path)),
    async list(folder) {
      // "0" is the character after "/".
      const range = IDBKeyRange.bound(`${folder}/`, `${folder}0`, false, true)
      const store = entries('readonly')
      const [paths, found] = await Promise.all([request(store.getAllKeys(range)), request<(Blob | Bytes)[]>(store.getAll(range))])
      return paths
        .map((path, index) => ({ path: String(path), size: toFile(found[index])?.size ?? 0 }))
        .filter(({ path }) => isRightIn(folder, path))
    },
  }
}

const createMemory = (): Shelf => {
  const files = new Map<string, Blob>()
  return {
    get: async (path) => files.get(path),
    async put(path, file) {
      files.set(path, file)
    },
    async remove(path) {
      files.delete(path)
    },
    list: async (folder) => [...files].filter(([path]) => isRightIn(folder, path)).map(([path, { size }]) => ({ path, size })),
  }
}

let shelf: Promise<Shelf> | undefined

export const openShelf = () => {
  shelf ??= typeof indexedDB === 'undefined' ? Promise.resolve(createMemory()) : openFiles().catch(createMemory)
  return shelf
}
