import { storage } from '.'

afterEach(() => jest.useRealTimers())

test('a record lasts 24 minutes unless it says otherwise', async () => {
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick', 'setImmediate'] })
  storage.save({ key: 'short', data: 1 })
  storage.save({ key: 'for good', data: 2, expires: null })
  jest.setSystemTime(Date.now() + 1_440_000)
  await expect(storage.load('short')).resolves.toBe(1)
  jest.setSystemTime(Date.now() + 1)
  await expect(storage.load('short')).rejects.toThrow()
  await expect(storage.load('for good')).resolves.toBe(2)
})

test('operations keep their order though nobody waits for them', async () => {
  storage.save({ key: 'flag', data: 'first' })
  storage.remove('flag')
  storage.save({ key: 'flag', data: 'second' })
  await expect(storage.load('flag')).resolves.toBe('second')
})

test('keys hold records under any id, and no two of them meet', async () => {
  const ids = ['a_b', 'x@y.com', '莫莫', '%5F', 'b']
  for (const id of ids) storage.save({ key: 'child_of', id, data: id, expires: null })
  storage.save({ key: 'child', id: 'of_b', data: 'another', expires: null })
  expect((await storage.getIdsForKey('child_of')).sort()).toEqual([...ids].sort())
  await storage.clearMapForKey('child_of')
  expect(await storage.getIdsForKey('child_of')).toEqual([])
  await expect(storage.load('child', 'of_b')).resolves.toBe('another')
})
