import { type DownloadOptions, files } from '@/platform/files'
import { RECORDINGS_FOLDER } from '@/platform/files/paths'
import { storage } from '../storage'
import { getRootUrl } from '../utils/url'

export { base64Encode } from './base64Encode'
export { RECORDINGS_FOLDER }

/** What can be fetched again at any time: clearing the cache empties this folder. */
export const DOWNLOADS_FOLDER = '/files/downloads'
export const getRecordingPath = (name: string) => `${RECORDINGS_FOLDER}/record-${name}.mp3`
/** Books and courseware, which stay. */
export const BOOKS_FOLDER = '/files/books'

/** Only letters and digits of the path's last part, so that no address can lead out of its folder. */
const getEnding = (address: string) => getRootUrl(address).match(/[^/]\/[^/]*(\.[A-Za-z0-9]+)$/)?.[1] ?? ''

// In digits that cannot spell "http", by which screens know a file that the school has already.
let made = 0
const createName = () => {
  made += 1
  return `${Date.now().toString(16)}-${made.toString(16)}-${Math.random().toString(16).slice(2)}`
}

/** Where the next recording goes. */
export const createRecordingPath = () => `${RECORDINGS_FOLDER}/sound-${createName()}.mp3`

/** Fetches a file into a folder, under a name of its own, and resolves with its path. */
export const downloadInto = async (folder: string, address: string, options?: DownloadOptions) => {
  const path = `${folder}/${createName()}${getEnding(address)}`
  await files.download(address, path, options)
  return path
}

export const downloadOnlineFile = (url: string, options?: DownloadOptions) => downloadInto(DOWNLOADS_FOLDER, url, options)

type LocalCopy = {
  key: string
  id: string
  /** Fetches the file; `wasThere` tells that an earlier copy has gone. */
  fetch(wasThere: boolean): Promise<string>
}

/** The path of a file's copy on the device, which is fetched when there is none or it has gone. */
export const getLocalCopy = async ({ key, id, fetch }: LocalCopy) => {
  const known = await storage.load<string>(key, id).catch(() => undefined)
  if (known && (await files.exists(known))) return known
  const path = await fetch(!!known)
  storage.save({ key, id, data: path, expires: null })
  return path
}
