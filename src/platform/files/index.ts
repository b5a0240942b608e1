import { Directory, File, Paths } from 'expo-file-system'
import { isOwnFile, toPath } from './paths'
import type { Files, UseFileAddress } from './types'

export type { DownloadOptions, StoredFile } from './types'

// Tablets move the app's documents with some updates, so the folder they lie in is looked up each time.
const toUri = (path: string) => (isOwnFile(path) ? new File(Paths.document, toPath(path)).uri : path)

export const files: Files = {
  async download(address, path, { signal, onProgress } = {}) {
    const target = new File(toUri(path))
    // A download that breaks off leaves a piece, which must not pass for the file.
    const piece = new File(`${target.uri}.part`)
    target.parentDirectory.create({ intermediates: true, idempotent: true })
    try {
      await File.downloadFileAsync(address, piece, {
        idempotent: true,
        signal,
        onProgress: onProgress && (({ bytesWritten, totalBytes }) => onProgress(bytesWritten, Math.max(totalBytes, 0))),
      })
      await piece.move(target, { overwrite: true })
    } catch (error) {
      await files.remove(piece.uri)
      throw error
    }
  },
  async write(path, bytes) {
    const file = new File(toUri(path))
    file.create({ intermediates: true, overwrite: true })
    file.write(bytes)
  },
  exists: async (path) => new File(toUri(path)).exists,
  readText: async (path) => new File(toUri(path)).text(),
  readBytes: async (path) => new File(toUri(path)).arrayBuffer(),
  async list(folder) {
    const directory = new Directory(Paths.document, toPath(folder))
    if (!directory.exists) return []
    return directory
      .list()
      .flatMap((entry) => (entry instanceof File ? [{ path: `${toPath(folder)}/${entry.name}`, size: entry.size }] : []))
  },
  getSize: async (path) => new File(toUri(path)).size,
  async remove(path) {
    const file = new File(toUri(path))
    if (file.exists) file.delete()
  },
  getFreeSpace: async () => Paths.availableDiskSpace,
  getAddress: async (path) => toUri(path),
}

export const useFileAddress: UseFileAddress = (path) => path && toUri(path)
