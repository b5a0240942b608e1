import { files } from '@/platform/files'
import { answerWith } from '@/testing/school'
import { prepareBook } from './prepareBook'
import { prepareEar } from './recognition/ear'

const listen = async () => []
jest.mock('@/platform/files', () => ({ files: { exists: async () => false, download: jest.fn() } }))
jest.mock('@/platform/speechModel', () => ({ loadSpeechModel: async () => listen }))

test('where the shell listens, a book waits for its model, which is asked for again when it did not come', async () => {
  answerWith({ '/asr/word_phoneme': { body: {} } })
  const download = jest.mocked(files.download).mockRejectedValueOnce(new Error('offline'))
  await expect(prepareBook([])).rejects.toThrow('offline')
  await Promise.all([prepareBook([]), prepareBook([])])
  expect(await prepareEar([])).toBe(listen)
  expect(download).toHaveBeenCalledTimes(2)
})
