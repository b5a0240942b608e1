import { files } from '.'
import { toAddress } from './paths'

/** A reply that comes in the given pieces. */
const answer = (pieces: string[], status = 200) => {
  const coming = pieces.map((piece) => ({ done: false, value: new TextEncoder().encode(piece) }))
  globalThis.fetch = jest.fn(async () => ({
    ok: status < 300,
    status,
    headers: new Map([['Content-Length', String(pieces.join('').length)]]),
    body: { getReader: () => ({ read: async () => coming.shift() ?? { done: true } }) },
    blob: async () => new Blob(pieces),
  })) as unknown as typeof fetch
}

test('a download tells how far it is, and lies in its folder until it is removed', async () => {
  const onProgress = jest.fn()
  answer(['abc', 'de'])
  await files.download('/book', '/files/books/a.txt', { onProgress })
  expect(onProgress.mock.calls).toEqual([
    [3, 5],
    [5, 5],
  ])
  await files.download('/book', '/files/books/old/b.txt')
  await files.download('/book', '/files/books2/c.txt')
  expect(await files.list('/files/books')).toEqual([{ path: '/files/books/a.txt', size: 5 }])
  // Some callers put the scheme of local files before a path.
  await files.remove('file:///files/books/a.txt')
  expect(await files.exists('/files/books/a.txt')).toBe(false)
})

test('a refusal leaves no file, and no broken address', async () => {
  answer(['not found'], 404)
  await expect(files.download('/lost', '/files/lost.txt')).rejects.toThrow('404')
  expect(await files.exists('/files/lost.txt')).toBe(false)
  await expect(files.getAddress('/files/lost.txt')).rejects.toThrow()
  expect(await files.getAddress('/assets/click.mp3')).toBe('/assets/click.mp3')
})

test.each([
  ['/media/my cat [1].mp3?v=1&w=2', '/media/my%20cat%20%5B1%5D.mp3?v=1&w=2'],
  ['/media/my%20cat.mp3', '/media/my%20cat.mp3'],
  ['/media/猫 100%.mp3', '/media/%E7%8C%AB%20100%25.mp3'],
])('%s is asked for as %s', (name, address) => {
  expect(toAddress(`https://school.test${name}`)).toBe(`https://school.test${address}`)
})
