import { files } from '@/platform/files'
import { STORAGE_TEST_ATTACHMENTS, storage } from '../storage'
import { downloadOnlineFile } from '.'
import { byteToMb, clearFilesCache, getFilesSize, removeRecordings } from './cache'
import { unsentWork } from './unsentWork'

jest.mock('@/platform/files', () => ({ files: { list: jest.fn(), remove: jest.fn(), download: jest.fn() } }))
const { list, remove } = jest.mocked(files)

test.each([
  ['https://cdn.example/sounds/cat.mp3', '.mp3'],
  ['https://cdn.example/cat?name=../../x.exe', ''],
  ['https://cdn.example/cat.v1/word', ''],
  ['https://cdn.example', ''],
  ['/media/cat.svg?v=1.2', '.svg'],
])('a file from %s ends with "%s"', async (address, ending) => {
  expect(await downloadOnlineFile(address)).toMatch(new RegExp(`^/files/downloads/[\\w-]+${ending.replace('.', '\\.')}$`))
})

test.each([
  [52_428, 0],
  [52_429, 0.1],
  [1_572_864, 1.5],
  [2_097_152, 2],
])('%i bytes are %f MB', (bytes, megabytes) => expect(byteToMb(bytes)).toBe(megabytes))

test('a file that stays holds up no other, and the size is measured anew only after three minutes', async () => {
  const found = ['a', 'b', 'c'].map((name) => ({ path: `/files/downloads/${name}`, size: 1_048_576 }))
  list.mockImplementation(async (folder) => {
    if (folder.includes('recordings')) throw new Error('no such folder')
    return found
  })
  expect(await getFilesSize()).toBe(3)
  expect(await getFilesSize()).toBe(3)
  expect(list).toHaveBeenCalledTimes(2)

  await storage.save({ key: STORAGE_TEST_ATTACHMENTS, id: 'x', data: '/files/downloads/a' })
  remove.mockImplementation(async (path) => {
    if (path.endsWith('b')) throw new Error('in use')
  })
  await clearFilesCache()
  expect(remove.mock.calls.flat()).toEqual(found.map(({ path }) => path))
  expect(await storage.getIdsForKey(STORAGE_TEST_ATTACHMENTS)).toEqual([])
  expect(await getFilesSize()).toBe(0)
})

test.each([
  ['cleared', clearFilesCache],
  ['left behind', removeRecordings],
])('what waits to be handed in is not %s', async (_, tidyUp) => {
  const paths = ['waiting', 'sent'].map((name) => `/files/recordings/sound-${name}.mp3`)
  list.mockImplementation(async (folder) => (folder.includes('recordings') ? paths.map((path) => ({ path, size: 1 })) : []))
  remove.mockReset().mockResolvedValue()
  await unsentWork.keep('homework-1', paths.slice(0, 1))
  await tidyUp()
  expect(remove.mock.calls.flat()).toEqual(paths.slice(1))
})
