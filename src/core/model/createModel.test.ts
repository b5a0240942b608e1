import { answerWith } from '@/testing/school'
import { ApiFailure, createService } from '../http/service'
import { createModel } from './createModel'
import { createVerbs } from './request'
import { createSignal } from './signal'

let token = 'first'
const $api = createVerbs(
  createService({
    baseUrl: 'http://school',
    stamp: () => ({ __t__: Math.random() }),
    headers: () => ({ Authorization: token }),
    explain: (status) => ({ businessCode: String(status), message: 'no' }),
  }),
)
const left = createSignal()
const notes = createModel('notes', [] as string[])
  .requests({
    read: (throttle = 1000) => $api.get<string[]>('/notes', { throttle }).into((_, reply) => reply),
    add: (text: string) => $api.post('/notes', { body: { text } }).into((list: string[]) => void list.push(text)),
  })
  .actions({ wipe: () => [] })
  .clearOn(left)

beforeEach(() => {
  token = 'first'
  notes.clear()
})

test('a repeated question is answered from the last reply and still changes the state', async () => {
  const school = answerWith({ '/notes': { body: ['a'] } })
  await Promise.all([notes.read(), notes.read()])
  notes.wipe()
  await notes.read()
  expect(notes.get()).toEqual(['a'])
  expect(school.count('/notes')).toBe(1)

  token = 'second'
  await notes.read()
  await notes.read(0)
  expect(school.count('/notes')).toBe(3)
})

test('a failure is told to the caller, kept in the record and harms nobody who does not listen', async () => {
  answerWith({ '/notes': { status: 500, body: {} } })
  const failed = jest.fn()
  notes.add.failed.on(failed)
  await expect(notes.add('b')).rejects.toMatchObject({ httpStatus: 500, businessCode: '500', message: 'no' })
  notes.add('c')
  expect(failed).toHaveBeenCalledWith(expect.any(ApiFailure))
  expect(notes.get()).toEqual([])
})

test('a reply that was asked for before the learner left changes nothing', async () => {
  answerWith({ '/notes': { body: ['secret of the first learner'] } })
  const late = notes.read()
  left.emit()
  await expect(late).rejects.toThrow('Aborted')
  expect(notes.get()).toEqual([])
})
