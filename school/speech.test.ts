/** @jest-environment node */
import { readFileSync } from 'node:fs'
import { join } from 'node:path'
import { createVisitor } from './visitor'

const { ask, signIn } = createVisitor()
beforeAll(async () => {
  jest.spyOn(console, 'log').mockImplementation()
  await signIn()
})

const readSample = (name: string) => readFileSync(join(__dirname, `speech/samples/${name}.mp3`))
const sendReading = (recording: Buffer, corpus: string, user = '100101') => {
  const body = new FormData()
  body.append('audio', new File([new Uint8Array(recording)], 'record-1.mp3', { type: 'audio/mp3' }))
  body.append('corpus', corpus)
  body.append('user', user)
  return ask('POST', '/asr/file_predict', { body })
}

// The dictionary and the model come with the first reading.
jest.setTimeout(30_000)

// The first recording says "The little dog ran to the red house", the second "We can play outside tomorrow".
test.each([
  ['read well', 'dog', 'The little dog ran to the red house.', []],
  ['read well by another voice', 'play', 'We can play outside, tomorrow!', []],
  ['a wrong word', 'dog', 'The little dog ran to the red car.', ['car']],
  ['another sentence', 'play', 'The little dog ran.', ['the', 'little', 'dog', 'ran']],
  ['silence', 'silence', 'Is Tuki 3 years old?', ['3', 'is', 'tuki', 'years', 'old']],
])('%s', async (_, name, sentence, wrong) => {
  const { body } = await sendReading(readSample(name), sentence)
  const ratios = Object.entries<number>(body.word_ratio)
  expect(ratios).toHaveLength(new Set(sentence.toLowerCase().match(/\w+/g)).size)
  expect(ratios.filter(([, ratio]) => ratio > 0.3).map(([word]) => word)).toEqual(wrong)
  expect(body.ratio).toBeCloseTo(wrong.length / ratios.length, 1)
  expect(body.score).toBe(body.ratio)
})

test('refuses what is no reading, and that of somebody else', async () => {
  jest.spyOn(console, 'error').mockImplementation()
  const dog = readSample('dog')
  expect((await sendReading(Buffer.from('no sound at all'), 'A dog.')).status).toBe(400)
  expect((await sendReading(Buffer.alloc(0), 'A dog.')).status).toBe(400)
  expect((await sendReading(dog, ' …')).status).toBe(400)
  expect((await sendReading(dog, 'A dog.', '100102')).status).toBe(403)
  const report = (user: number) => ask('PUT', '/v1/log/asr', { body: { user, corpus: 'A dog.', star: 5, response_time: 300 } })
  expect([(await report(100101)).status, (await report(100102)).status]).toEqual([200, 403])
})

test('tells how words are said, also names, numbers and words without their apostrophe', async () => {
  const { body } = await ask('GET', '/asr/word_phoneme', { query: { corpus: 'the tuki 3 theyve 小明' } })
  expect(body).toEqual({ the: ['DH', 'AH'], tuki: ['T', 'UW', 'K', 'IY'], '3': ['TH', 'R', 'IY'], theyve: ['DH', 'EY', 'V'] })
})
