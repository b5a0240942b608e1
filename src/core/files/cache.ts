import { files, type StoredFile } from '@/platform/files'
import { STORAGE_FILE_CACHE_SIZE, STORAGE_TEST_ATTACHMENTS, STORAGE_VOICE, storage } from '../storage'
import { isRecent } from '../utils/time'
import { BOOKS_FOLDER, DOWNLOADS_FOLDER, RECORDINGS_FOLDER } from '.'
import { unsentWork } from './unsentWork'

// What a learner can clear away: recordings, and what was downloaded and can be fetched again.

/** Measuring reads whole folders, so an answer holds for three minutes. */
const validTime = 180_000
let measuredAt = 0

export const byteToMb = (bytes: number) => Math.round((bytes / 1024 / 1024) * 10) / 10

const listFiles = (folder: string) => files.list(folder).catch(() => [])
/** What waits to be handed in stays. */
const listRecordings = async () => {
  const unsent = await unsentWork.listPaths()
  return (await listFiles(RECORDINGS_FOLDER)).filter(({ path }) => !unsent.includes(path))
}
const listCache = async () => [...(await listRecordings()), ...(await listFiles(DOWNLOADS_FOLDER))]

/** A file that cannot be removed stays, and holds up no other. */
const removeAll = async (found: StoredFile[]) => {
  for (const { path } of found) await files.remove(path).catch(() => {})
}

/** The size as it was last measured, in megabytes. */
export const getStorageFilesSize = () => storage.load<number>(STORAGE_FILE_CACHE_SIZE).catch(() => 0)

export const getFilesSize = async () => {
  if (isRecent(measuredAt, validTime)) return getStorageFilesSize()
  const bytes = (await listCache()).reduce((sum, { size }) => sum + size, 0)
  measuredAt = Date.now()
  storage.save({ key: STORAGE_FILE_CACHE_SIZE, data: byteToMb(bytes) })
  return byteToMb(bytes)
}

/** A child's voice, photos and films are for nobody else, nor is where they are to be found. */
export const removeRecordings = async () => {
  await removeAll(await listRecordings())
  await storage.clearMapForKey(STORAGE_VOICE)
}

/** Also what waits to be handed in, and the books. */
export const removeAllFiles = async () => {
  for (const folder of [RECORDINGS_FOLDER, DOWNLOADS_FOLDER, BOOKS_FOLDER]) await removeAll(await listFiles(folder))
}

export const clearFilesCache = async () => {
  await removeAll(await listCache())
  storage.remove(STORAGE_FILE_CACHE_SIZE)
  storage.clearMapForKey(STORAGE_TEST_ATTACHMENTS).catch(() => {})
}
