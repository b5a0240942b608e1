import { answerWith } from '@/testing/school'
import { createModel } from '../model/createModel'
import { $api } from '.'

const model = createModel('any', {}).requests({ ask: (path: string) => $api.get(path) })

test.each([
  ['the page of a hotel', '/s/tasks', '<!doctype html><title>Welcome to our Wi-Fi</title>'],
  ['a reply cut short', '/s/tasks', '{"result":[{"id":'],
  ['errors in place of data', '/s/graphql', '{"errors":[{"message":"timeout"}],"data":null}'],
])('%s fails like a lost line', async (_, path, text) => {
  jest.spyOn(console, 'log').mockImplementation(() => {})
  answerWith({ [path]: { text } })
  const failure = await model.ask(path).catch((reason) => reason)
  expect(failure).toMatchObject({ name: 'Error', message: expect.any(String) })
  expect(failure).not.toHaveProperty('httpStatus')
})

test('a list that nobody has filled is missing, wherever courses and tests come from', async () => {
  const words = [{ id: 1, sentence: null }]
  answerWith({ '/courses/lessons/7': { body: { vocabulary: null, dialogs: [{ sentences: null }], words } } })
  const { response } = await model.ask('/courses/lessons/7')
  expect(response).toEqual({ dialogs: [{}], words: [{ id: 1 }] })
})
