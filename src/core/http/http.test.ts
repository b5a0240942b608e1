import { answerWith } from '@/testing/school'
import { createModel } from '../model/createModel'
import { $api } from '.'

const model = createModel('any', {}).requests({
  ask: (path: string) => $api.get(path),
  send: (path: string) => $api.post(path),
})

test.each([
  ['the page of a hotel', '/s/tasks', '<!doctype html><title>Welcome to our Wi-Fi</title>'],
  ['a reply cut short', '/s/tasks', '{"result":[{"id":'],
  ['errors in place of data', '/s/graphql', '{"errors":[{"message":"timeout"}],"data":null}'],
  ['errors in place of what was asked for', '/s/graphql', '{"errors":[{"message":"timeout"}],"data":{"classes":null}}'],
  ['null for a GraphQL answer', '/s/graphql', 'null'],
  ['nothing for a GraphQL answer', '/s/graphql', ''],
])('%s fails like a lost line', async (_, path, text) => {
  jest.spyOn(console, 'log').mockImplementation(() => {})
  answerWith({ [path]: { text } })
  const failure = await model.ask(path).catch((reason) => reason)
  expect(failure).toMatchObject({ name: 'Error', message: expect.any(String) })
  expect(failure).not.toHaveProperty('httpStatus')
})

test.each([
  ['a list that nobody has filled', '/s/tasks', { total: 0, result: null }, { total: 0, result: [] }],
  [
    'lists and texts further down',
    '/courses/lessons/7',
    { dialogs: [{ sentences: null }], words: [{ id: 1, sentence: null }], story: null },
    { dialogs: [{ sentences: [] }], words: [{ id: 1 }] },
  ],
  ['places in a row', '/s/tests', { answers: [null, 2] }, { answers: [null, 2] }],
  ['a GraphQL list', '/s/graphql', { data: { incomingAppointments: null } }, { incomingAppointments: [] }],
  [
    'a detail that failed',
    '/s/graphql',
    { errors: [{}], data: { classes: [{ id: 1, teacher: null }] } },
    { classes: [{ id: 1 }] },
  ],
  [
    'a record among others',
    '/s/classes',
    { result: [null, { id: 1 }], books: [null], metas: [[{}], null] },
    { result: [{ id: 1 }], books: [], metas: [[{}]] },
  ],
  ['nothing at all', '/s/books', null, []],
  ['not a word', '/s/books', undefined, []],
])('null is one kind of nothing: %s', async (_, path, body, expected) => {
  answerWith({ [path]: { body } })
  expect((await model.ask(path)).response).toEqual(expected)
})

test('what was only sent may be answered with null', async () => {
  answerWith({ '/s/tests': { body: null } })
  expect((await model.send('/s/tests')).response).toBe(null)
})
