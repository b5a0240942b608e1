/*
 * Checks how books and courseware are fetched, counted and found again, with `fetch` replaced by a
 * double that notes the addresses it gets. Pages go in, the entries that come back feed
 * `updateFilePaths`, and `getFilePath` reads from there. The stored record and the list `asked`
 * are shared, so both are emptied before a test starts.
 */
import { waitFor } from '@testing-library/react'
import { range } from 'es-toolkit'
import { files } from '@/platform/files'
import { PluginId } from '../constants/courseware'
import { base64Encode } from '../files'
import { STORAGE_BOOK_FILE_PATH, storage } from '../storage'
import { dealBookFiles, dealReachBookFiles, downloadFiles, getFilePath, updateFilePaths } from './bookFiles'
import { fileModel } from './fileModel'

const asked: string[] = []
beforeEach(async () => {
  // Otherwise a file kept by an earlier test would be found again, and its request would not show
  // up in `asked`.
  await storage.clearMapForKey(STORAGE_BOOK_FILE_PATH)
  asked.length = 0
  globalThis.fetch = jest.fn(async (address: string) => {
    asked.push(address.replace('http://localhost', ''))
    return { ok: !address.includes('lost'), status: 404, blob: async () => new Blob([address]) }
  }) as unknown as typeof fetch
})

test('a book is fetched once, pictures before sounds, whatever the signature of an address', async () => {
  const pages = [
    { logoUri: '/1.png?sign=a', sentences: [{ englishAudio: '/1.mp3' }, {}] },
    { sentences: [] },
    { logoUri: '/2.png', sentences: [{ englishAudio: '/1.mp3?sign=b' }] },
  ]
  const entries = await dealBookFiles(pages)
  expect(entries.map(({ uri }) => uri)).toEqual(['/1.png?sign=a', '/2.png', '/1.mp3', '/1.mp3?sign=b'])
  // The two sound addresses differ in their query alone, so the second joins the download under
  // way: four entries, three requests.
  expect(asked).toHaveLength(3)
  // The count is told from a timer, hence the wait. It counts the 4 entries, not the 3 requests.
  await waitFor(() => expect(fileModel.get()).toEqual({ totalFileCount: 4, downloadFileCount: 4 }))
  updateFilePaths(entries)
  expect(getFilePath('/1.png?sign=c')).toBe(entries[0]?.path)

  // The stored record stays while its file goes, so the next opening has to fetch this one again.
  await files.remove(entries[1]?.path ?? '')
  await dealBookFiles(pages)
  expect(asked.slice(3)).toEqual(['/2.png'])
  expect(downloadFiles([])).toEqual([])
  expect(fileModel.get()).toEqual({ totalFileCount: 0, downloadFileCount: 0 })
})

test('files that are on the device already are counted in one go, however many', async () => {
  const pages = range(100).map((page) => ({ logoUri: `/${page}.png`, sentences: [] }))
  await dealBookFiles(pages)
  const tell = jest.spyOn(fileModel, 'setDownloadFileCount')
  await dealBookFiles(pages)
  await waitFor(() => expect(fileModel.get().downloadFileCount).toBe(100))
  // Files that finish together share one pending timer, so a hundred of them lead to a few calls
  // at most.
  expect(tell.mock.calls.length).toBeLessThan(10)
})

test('a page that is no picture fails the book, and is not taken for one later', async () => {
  await expect(dealBookFiles([{ logoUri: '/lost.png', sentences: [{ englishAudio: '/1.mp3' }] }])).rejects.toThrow('404')
  await expect(storage.load(STORAGE_BOOK_FILE_PATH, base64Encode('/lost.png'))).rejects.toThrow()
})

test('courseware names its files in plugins, also in those of a container', async () => {
  const image = { pluginId: PluginId.Image, logoUri: '/image.png', soundUri: '/image.mp3' }
  // Containers are opened one level deep: the background of this inner one is fetched, the sound
  // within it is not.
  const inner = {
    pluginId: PluginId.Container,
    bgUri: '/inner.png',
    plugins: [{ pluginId: PluginId.Sound, soundUri: '/no.mp3' }],
  }
  const container = { pluginId: PluginId.Container, bgUri: '/ground.png', plugins: { 0: inner, 1: image } }
  const video = { pluginId: PluginId.VideoPlayer, soundUri: '/no.mp3' }
  await dealReachBookFiles({
    editors: { metas: { 0: [video, container], 1: { 5: { pluginId: PluginId.Text, soundUri: '/text.mp3' } } } },
  })
  expect(asked).toEqual(['/ground.png', '/inner.png', '/image.png', '/image.mp3', '/text.mp3'])
})

// Ł is U+0141, and its low byte 0x41 is the letter A, which gives QQ==.
test.each([
  ['cat', 'Y2F0'],
  ['cats', 'Y2F0cw=='],
  ['Ł', 'QQ=='],
  ['', ''],
])('the Base64 of "%s" takes the low byte of each character', (text, encoded) => expect(base64Encode(text)).toBe(encoded))
