import { Directory, File, Paths } from 'expo-file-system'
import { device } from '../device'
import { isOwnFile, RECORDINGS_FOLDER, toAddress, toPath } from './paths'
import type { Files, UseFileAddress } from './types'

export type { DownloadOptions, StoredFile } from './types'

/** An iPad's cloud copies documents, and a child's voice is for nobody else. */
const getRoot = (path: string) => (device.os === 'ios' && path.startsWith(RECORDINGS_FOLDER) ? Paths.cache : Paths.document)
// Tablets move the app's folders with some updates, so they are looked up each time.
const toUri = (path: string) => (isOwnFile(path) ? new File(getRoot(toPath(path)), toPath(path)).uri : path)

export const files: Files = {
  async download(address, path, { signal, onProgress } = {}) {
    const target = new File(toUri(path))
    // A download that breaks off leaves a piece, which must not pass for the file.
    const piece = new File(`${target.uri}.part`)
    target.parentDirectory.create({ intermediates: true, idempotent: true })
    try {
      await File.downloadFileAsync(toAddress(address), piece, {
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
    // Android writes as much as there is room for, and says nothing.
    if (file.size !== bytes.length) throw new Error(`only a part of ${path} was written`)
  },
  exists: async (path) => new File(toUri(path)).exists,
  readText: async (path) => new File(toUri(path)).text(),
  readBytes: async (path) => new File(toUri(path)).arrayBuffer(),
  async list(folder) {
    const directory = new Directory(getRoot(toPath(folder)), toPath(folder))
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

/** Where the packages for photos and films leave each step of their work. */
const workshops = ['ImagePicker', 'ImageManipulator', 'Camera']

/** Takes what such a package has made for a learner to a path of the app, and the rest away. */
export const adopt = async (uri: string, path: string) => {
  const target = new File(toUri(path))
  target.parentDirectory.create({ intermediates: true, idempotent: true })
  await new File(uri).move(target, { overwrite: true })
  for (const name of workshops) {
    const folder = new Directory(Paths.cache, name)
    if (folder.exists) folder.delete()
  }
  return path
}
