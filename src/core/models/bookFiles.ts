import { files } from '@/platform/files'
import { PluginId } from '../constants/courseware'
import { BOOKS_FOLDER } from '../files'
import { STORAGE_BOOK_FILE_PATH } from '../storage'
import { getRootUrl, getWholeUrl } from '../utils/url'
import { createFileCache, type FileCacheEntry } from './fileCache'

// Books and courseware are read from local files: all of a book is fetched before it opens, and found again later.

/** Signed addresses differ in their query and mean the same file. */
export const downloadFiles = createFileCache({ key: STORAGE_BOOK_FILE_PATH, folder: BOOKS_FOLDER, getName: getRootUrl })

type Addresses = (string | undefined)[]
/** Pictures come first, then sounds. One file that cannot be had is a book that cannot be read. */
const downloadBook = (pictures: Addresses, sounds: Addresses) =>
  Promise.all(downloadFiles([...pictures, ...sounds].filter((address) => !!address) as string[]))

export type BookPage = { logoUri?: string; sentences: { englishAudio?: string }[] }

export const dealBookFiles = (pages: BookPage[]) =>
  downloadBook(
    pages.map(({ logoUri }) => logoUri),
    pages.flatMap(({ sentences }) => sentences.map(({ englishAudio }) => englishAudio)),
  )

/** The server sends a list as such, or as an object by its positions. */
type List<T> = T[] | Record<string, T>
export type BookPlugin = {
  pluginId: number
  logoUri?: string
  soundUri?: string
  bgUri?: string
  plugins?: List<BookPlugin>
}
export type ReachBook = { editors: { metas: List<List<BookPlugin>> } }

const isOne = (plugin: BookPlugin, ...kinds: PluginId[]) => kinds.includes(plugin.pluginId)
const getPicture = (plugin: BookPlugin) => {
  if (isOne(plugin, PluginId.Image)) return getWholeUrl(plugin.logoUri)
  return isOne(plugin, PluginId.Container) ? getWholeUrl(plugin.bgUri) : undefined
}
const getSound = (plugin: BookPlugin) =>
  isOne(plugin, PluginId.Image, PluginId.Sound, PluginId.Text) ? plugin.soundUri : undefined

export const dealReachBookFiles = ({ editors }: ReachBook) => {
  const plugins = Object.values(editors.metas)
    .flatMap((page) => Object.values(page))
    .flatMap((plugin) => [plugin, ...(isOne(plugin, PluginId.Container) ? Object.values(plugin.plugins ?? []) : [])])
  return downloadBook(plugins.map(getPicture), plugins.map(getSound))
}

// Where the files of the open book lie. Picture books know a file by its address without the query, courseware by the whole one.
const paths = new Map<string, string>()

export const updateFilePaths = (entries: FileCacheEntry[]) => {
  for (const { uri, path } of entries) paths.set(getRootUrl(uri), path)
}
export const getFilePath = (address = '') => (address ? paths.get(getRootUrl(address)) : '')

/** A file that turned out to be broken is fetched anew with the next opening. */
export const dropFile = (address = '') => {
  const path = getFilePath(address)
  if (path) files.remove(path)
}

export const updateReachFilePaths = (entries: FileCacheEntry[]) => {
  for (const { uri, path } of entries) paths.set(getWholeUrl(uri), path)
}
export const getReachFilePath = (address = '') => (address ? paths.get(getWholeUrl(address)) : '')
