import { useEffect, useReducer } from 'react'
import { isOwnFile, toPath } from './paths'
import { openShelf } from './shelf.web'
import type { DownloadOptions, Files, UseFileAddress } from './types'

export type { DownloadOptions, StoredFile } from './types'

/** Reads a reply piece by piece where somebody wants to know how far it is. */
const readBody = async (reply: Response, onProgress: DownloadOptions['onProgress']) => {
  if (!onProgress || !reply.body) return reply.blob()
  const total = Number(reply.headers.get('Content-Length') ?? 0)
  const reader = reply.body.getReader()
  const pieces: BlobPart[] = []
  let received = 0
  for (;;) {
    const { done, value } = await reader.read()
    if (done) return new Blob(pieces, { type: reply.headers.get('Content-Type') ?? '' })
    pieces.push(value)
    received += value.length
    onProgress(received, total)
  }
}

/** Players and pictures take an address that lasts as long as the page; a file gets one when it is first asked for. */
const addresses = new Map<string, string>()
const forgetAddress = (path: string) => {
  const address = addresses.get(path)
  if (address) URL.revokeObjectURL(address)
  addresses.delete(path)
}

const store = async (path: string, file: Blob) => {
  await (await openShelf()).put(toPath(path), file)
  forgetAddress(toPath(path))
}

const getFile = async (path: string) => {
  const file = await (await openShelf()).get(toPath(path))
  if (!file) throw new Error(`no file ${path}`)
  return file
}

export const files: Files = {
  async download(address, path, { signal, onProgress } = {}) {
    const reply = await fetch(address, { signal })
    if (!reply.ok) throw new Error(`cannot download ${address}: ${reply.status}`)
    await store(path, await readBody(reply, onProgress))
  },
  write: (path, bytes) => store(path, new Blob([new Uint8Array(bytes)])),
  exists: async (path) => !!(await (await openShelf()).get(toPath(path))),
  readText: async (path) => (await getFile(path)).text(),
  readBytes: async (path) => (await getFile(path)).arrayBuffer(),
  list: async (folder) => (await openShelf()).list(toPath(folder)),
  getSize: async (path) => (await getFile(path)).size,
  async remove(path) {
    await (await openShelf()).remove(toPath(path))
    forgetAddress(toPath(path))
  },
  async getFreeSpace() {
    const { quota, usage = 0 } = (await navigator.storage?.estimate()) ?? {}
    return quota === undefined ? Number.POSITIVE_INFINITY : quota - usage
  },
  async getAddress(path) {
    if (!isOwnFile(path)) return path
    const known = addresses.get(toPath(path))
    if (known) return known
    const address = URL.createObjectURL(await getFile(path))
    addresses.set(toPath(path), address)
    return address
  },
}

export const useFileAddress: UseFileAddress = (path) => {
  const [, draw] = useReducer((count: number) => count + 1, 0)
  useEffect(() => {
    if (!path || !isOwnFile(path) || addresses.has(toPath(path))) return
    let isWanted = true
    files.getAddress(path).then(
      () => isWanted && draw(),
      () => {},
    )
    return () => {
      isWanted = false
    }
  }, [path])
  return path && isOwnFile(path) ? addresses.get(toPath(path)) : path
}
