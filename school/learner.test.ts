/** @jest-environment node */
import { createVisitor } from './visitor'

beforeEach(() => jest.spyOn(console, 'log').mockImplementation())

type Booked = { id: number; scheduleId: number; beginAt: number }

const createLearner = async (mobile = '8613800000001') => {
  const visitor = createVisitor()
  await visitor.signIn({ mobile })
  const getClasses = async (appIds?: string): Promise<Booked[]> => {
    const query = 'query a($appIds: String) { incomingAppointments(appIds: $appIds) { id scheduleId beginAt } }'
    const { body } = await visitor.ask('GET', '/s/graphql', { query: { query, variables: JSON.stringify({ appIds }) } })
    return body.data.incomingAppointments
  }
  return { ...visitor, getClasses }
}

test.each([
  ['all subjects', undefined, 10],
  ['English and math', '0,16', 4],
  ['no subject', '', 0],
])('classes to come: %s', async (_, appIds, amount) => {
  const { getClasses } = await createLearner()
  expect(await getClasses(appIds)).toHaveLength(amount)
})

test('the next class begins in 30 minutes, and leaves the list when it is over', async () => {
  const { ask, getClasses } = await createLearner()
  const { timestamp } = (await ask('GET', '/s/user')).body
  expect((await getClasses())[0]!.beginAt - timestamp).toBeCloseTo(1800, -1)
  await ask('POST', '/test/clock', { body: { shift: 3601 } })
  expect(await getClasses()).toHaveLength(9)
})

test('a learner books free seats and cancels their own classes alone', async () => {
  const { ask, getClasses, signIn } = await createLearner()
  const [next] = await getClasses()
  await signIn({ mobile: '8613800000002' })
  const [own, ...others] = await getClasses()

  expect((await ask('DELETE', `/s/appointments/${next!.id}`)).status).toBe(404)
  const seat = `/s/schedules/${own!.scheduleId}/appointments`
  expect((await ask('POST', seat)).body).toEqual({ code: 'appointment.overlap' })
  expect((await ask('DELETE', `/s/appointments/${own!.id}/urgent`)).status).toBe(200)
  expect(await getClasses()).toEqual(others)
  expect((await ask('POST', seat)).status).toBe(200)
  expect(await getClasses()).toMatchObject([{ scheduleId: own!.scheduleId }, ...others])

  const withTeacher = (lessonId: number, beginAt?: number) =>
    ask('POST', '/s/schedules/teachers/33/appointments', { body: { lessonId, beginAt } })
  const later = others.at(-1)!.beginAt + 3600
  expect((await withTeacher(6204)).status).toBe(400)
  expect((await withTeacher(6209, later)).body).toEqual({ code: 'duplicate.request' })
  expect((await withTeacher(6204, later)).status).toBe(200)
  expect(await getClasses()).toHaveLength(others.length + 2)
})

test('a wrong query fails', async () => {
  const { ask } = await createLearner()
  const { status, body } = await ask('GET', '/s/graphql', { query: { query: '{ incomingAppointments { colour } }' } })
  expect([status, body.code, body.errors[0].message]).toEqual([400, 'invalid.request', expect.stringContaining('colour')])
})

test('a profile takes what it may hold, and nothing else', async () => {
  const { ask } = await createLearner()
  expect((await ask('PUT', '/s/user', { body: { nickname: '<b>' } })).body).toEqual({ code: 'invalid.nickname' })
  await ask('PUT', '/s/user', { body: { nickname: 'Mo', birthday: '2018-03-04', id: 1, vip: 9 } })
  const profile = { id: 100_101, vip: 1, nickname: 'Mo', localNickname: '莫莫', birthday: '2018-03-04' }
  expect((await ask('GET', '/s/user')).body).toMatchObject(profile)
})

test('the store takes a signed file, serves it in pieces, and refuses any other', async () => {
  const { ask } = await createLearner()
  const { body } = await ask('GET', '/s/asset/signature/oss', { query: { saveKey: 'avatar', filename: 'me.JPG' } })
  const upload = (changes: object) => {
    const form = new FormData()
    const fields = { OSSAccessKeyId: body.accessKeyId, success_action_status: '201', ...body, ...changes }
    for (const [name, value] of Object.entries(fields)) form.append(name, String(value))
    form.append('file', new File(['0123456789'], 'me.jpg'))
    return ask('POST', new URL(body.endpoint).pathname, { body: form })
  }
  expect((await upload({ key: body.key.replace('avatar', 'images') })).status).toBe(403)
  expect((await upload({ policy: '' })).status).toBe(403)
  expect((await upload({})).status).toBe(201)

  const get = (Range: string) => ask('GET', `/${body.key}`, { headers: { Range } })
  expect(await get('bytes=2-4')).toMatchObject({ status: 206, body: '234' })
  expect(await get('bytes=-3')).toMatchObject({ status: 206, body: '789' })
  expect(await get('bytes=10-')).toMatchObject({ status: 416 })
})
