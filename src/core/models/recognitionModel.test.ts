import { answerWith } from '@/testing/school'
import { recognitionModel } from './recognitionModel'
import { userModel } from './userModel'

jest.mock('@/platform/formFile', () => ({ toFormFile: async () => new Blob(['sound']) }))

const heard = { word_ratio: { good: 0.2, day: 0.6 }, ratio: 0.9, predict: 'g d', server_version: '2' }

test.each([
  ['a judgement', { body: heard }, { ratio: 0.9, word_avg_ratio: 0.4, word_ratio: heard.word_ratio, star: 4, predict: 'g d' }],
  ['no word', { body: { ...heard, word_ratio: {} } }, { response_status: 404 }],
  ['a refusal', { status: 413, body: {} }, { response_status: 413 }],
  ['a lost line', { isLost: true }, { response_status: 404 }],
])('%s is reported as it came', async (_, reply, expected) => {
  jest.spyOn(console, 'log').mockImplementation()
  const school = answerWith({ '/s/user': { body: { id: 7 } }, '/asr/file_predict': reply, '/v1/log/asr': {} })
  await userModel.getUserInfo()
  const judgement = await recognitionModel.judge('/files/recordings/record-1.mp3', 'Good day')
  await recognitionModel.report('Good day', judgement, judgement.result && 4)

  const [, form, log] = school.asked.map(({ body }) => body)
  expect(Object.keys(Object.fromEntries(form as FormData))).toEqual(['audio', 'corpus', 'user'])
  const versions = judgement.result && { client_version: 'english-1.0.0', server_version: '2' }
  expect(log).toEqual({ corpus: 'Good day', user: 7, response_time: expect.any(Number), ...versions, ...expected })
})
