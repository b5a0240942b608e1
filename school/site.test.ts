/** @jest-environment node */
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { createSchool } from './createSchool'
import { createVisitor } from './visitor'

const log = jest.spyOn(console, 'log').mockImplementation()

const appDir = mkdtempSync(join(tmpdir(), 'app-'))
writeFileSync(join(appDir, 'index.html'), 'the app')
afterAll(() => rmSync(appDir, { recursive: true }))

test.each([
  ['the app', '/', 'text/html', 200],
  ['a page of the app', '/LoginPage', 'text/html', 200],
  ['a script that is gone', '/index-0123.js', '*/*', 404],
  ['nothing that the gateway knows', '/public/nothing', 'text/html', 404],
  ['a file outside', '/media/..%2f..%2fpackage.json', 'text/html', 404],
  ['a document', '/pages/contract/zarvoSZ/cn', 'text/html', 200],
  ['a document in another language', '/pages/contract/zarvoSZ/kr', 'text/html', 404],
])('a browser asks for %s', async (_, path, Accept, status) => {
  const { ask } = createVisitor({ appDir })
  expect((await ask('GET', path, { headers: { Accept } })).status).toBe(status)
})

test('whoever has a picture already does not get it again', async () => {
  const { ask } = createVisitor()
  const path = '/media/icons/tick.svg'
  const { headers } = await ask('GET', path)
  const known = await ask('GET', path, { headers: { 'If-None-Match': headers.get('ETag') ?? '' } })
  expect([known.status, known.body]).toEqual([304, ''])
})

test('codes, names and voices are for this machine alone', async () => {
  const school = createSchool()
  const visit = async (path: string, remoteAddress: string) => {
    const incoming = { socket: { remoteAddress, localAddress: '192.168.1.2' } }
    return (await school.request(path, {}, { incoming })).status
  }
  for (const path of ['/outbox', '/teacher', '/clock'])
    expect([await visit(path, '192.168.1.2'), await visit(path, '192.168.1.7')]).toEqual([200, 403])
  expect(await visit('/pages/contract/zarvoSZ/cn', '192.168.1.7')).toBe(200)
})

test('no secret of a login is written down', async () => {
  const { ask, signIn } = createVisitor()
  await signIn()
  const [request] = (await ask('GET', '/test/requests')).body
  expect(request).toMatchObject({ path: '/s/user/login', query: { mobile: '8613800000001', password: '***' } })
  expect(log.mock.calls.join()).toContain('/s/user/login')
  expect(log.mock.calls.join()).not.toContain('panda123')
})

test('the next replies go wrong as told, until the school is reset', async () => {
  const { ask } = createVisitor()
  const path = '/public/versions/shell/toviaStudent'
  const get = async () => (await ask('GET', path)).status
  await ask('POST', '/test/faults', {
    body: [
      { path, status: 502 },
      { path, method: 'POST', status: 500 },
      { path, status: 503, times: 9 },
    ],
  })
  expect([await get(), await get(), await get()]).toEqual([502, 503, 503])
  await ask('POST', '/test/reset', { body: { scenario: 'class-soon' } })
  expect(await get()).toBe(200)
})

test('an ordinary school cannot be steered', async () => {
  const { ask } = createVisitor({ forTests: false })
  expect((await ask('POST', '/test/reset', { body: {} })).status).toBe(404)
})
