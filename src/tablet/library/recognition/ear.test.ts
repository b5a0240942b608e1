import { files } from '@/platform/files'
import { answerWith } from '@/testing/school'
import { prepareEar } from './ear'

const listen = async () => []
jest.mock('@/platform/files', () => ({ files: { exists: async () => false, download: jest.fn() } }))
jest.mock('@/platform/speechModel', () => ({ loadSpeechModel: async () => listen }))

test('the cover and the reader wait for the same model, which is asked for again when it did not come', async () => {
  answerWith({ '/asr/word_phoneme': { body: {} } })
  const download = jest.mocked(files.download).mockRejectedValueOnce(new Error('offline'))
  await expect(Promise.all([prepareEar([]), prepareEar([])])).rejects.toThrow('offline')
  expect(await Promise.all([prepareEar([]), prepareEar([])])).toEqual([listen, listen])
  expect(download).toHaveBeenCalledTimes(2)
})
