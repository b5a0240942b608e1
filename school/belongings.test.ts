/** @jest-environment node */
import { AppId } from '../src/core/constants/subjectIds'
import { createVisitor } from './visitor'

beforeEach(() => jest.spyOn(console, 'log').mockImplementation())

const signIn = async (
  settings?: Parameters<typeof createVisitor>[0],
  who: Record<string, string | number> = { mobile: '8613800000001' },
) => {
  const visitor = createVisitor(settings)
  await visitor.signIn(who)
  const read = async (path: string, query = {}) => (await visitor.ask('GET', path, { query })).body
  const post = (path: string, body?: object) => visitor.ask('POST', path, { body })
  return { ...visitor, read, post }
}

type Task = { id: number; taskId: number; status: number; bonus: number; params: { lessonId?: number } }

test('a task is paid once', async () => {
  const { read, post } = await signIn()
  const getTasks = async (): Promise<Task[]> => (await read('/s/tasks/studentTasks', { status: 1, appId: -1 })).result
  const tasks = await getTasks()
  expect(new Set(tasks.map(({ taskId }) => taskId)).size).toBe(tasks.length)
  const isDone = ({ status }: Task) => status === 4
  const [finished, open] = [tasks.find(isDone)!, tasks.find((task) => !isDone(task))!]
  const { totalLeft } = await read('/s/zcoins/conis')

  const claim = ({ id }: Task) => post(`/s/tasks/studentTasks/${id}/getBonus`)
  expect([(await claim(finished)).status, (await claim(finished)).status, (await claim(open)).status]).toEqual([200, 404, 400])
  expect((await read('/s/zcoins/conis')).totalLeft).toBe(totalLeft + finished.bonus)
  expect(await getTasks()).toHaveLength(tasks.length - 1)
})

const answer = (testId: number, category: string, score: number, lessonIds: number[] = []) => ({
  testSummary: { score, category, seconds: 30 },
  lessonIds,
  tests: { testId, subTests: [{ testId: testId * 10 }] },
})
type Combo = { id: number; category: string }

test('a finished test is remembered, and done is the task that asked for it', async () => {
  const { read, post } = await signIn()
  const lesson = '/s/progress/courses/4/lessons/1402'
  const { tests } = await read('/courses/lessons/1402/tests', { filterBy: 'postClass' })
  for (const [index, { id, category }] of tests.entries()) await post(`${lesson}/tests`, answer(id, category, 60 + 10 * index))
  expect(await read(lesson)).toMatchObject({
    testProgress: 100,
    testSummary: { listening: 60, vocabulary: 70, pronunciation: 100, overall: 80 },
  })
  expect((await read(`${lesson}/tests/last`)).map(({ testId }: { testId: number }) => testId)).toEqual(
    tests.map(({ id }: Combo) => id),
  )
  const { result } = await read('/s/tasks/studentTasks')
  expect(result.find(({ taskId }: Task) => taskId === 7)).toMatchObject({ progress: 100, status: 4, bonus: 20 })

  await post(`${lesson}/retests`)
  expect(await read(`${lesson}/tests/last`)).toEqual([])
  expect((await post(`${lesson}/tests`, answer(1, 'vocabulary', 100))).status).toBe(400)
  expect(await read('/courses/lessons/4309/tests')).toMatchObject({ tests: [], testv2: [] })
})

test.each([
  ['passed', 60, 5],
  ['failed', 59, 4],
])('a level test that is %s', async (_, score, level) => {
  const { read, post } = await signIn()
  const { tests } = await read('/courses/4/tests')
  for (const { id, category } of tests) await post('/s/progress/courses/4/courseTests', answer(id, category, score, [1402]))
  expect(await read('/s/progress/courses/4/courseTests/summary')).toMatchObject({
    courseTestStatus: 1,
    summary: { overall: score },
  })
  expect((await read('/s/user')).level).toBe(level)
  expect(await read('/s/progress/courses/4/lessons/1402')).toMatchObject({ status: level === 4 ? 'reset' : 'done' })

  if (level === 4) await post('/s/user/upgrade', { courseId: 4 })
  const list = await read('/s/progress/courses')
  const active = list.filter(({ seriesId, active }: { seriesId: number; active: boolean }) => seriesId === 1 && active)
  expect(active).toMatchObject([{ id: 5, enabled: true }])
})

test('who reads better is not moved up in English', async () => {
  const { read, post } = await signIn({}, { mobile: '8613800000018', subAccountId: 102_612 })
  await post('/s/user/upgrade', { courseId: 302 })
  expect(await read('/s/user')).toMatchObject({ level: 1, userApps: { 0: { level: 1 }, 19: { level: 2 } } })
})

test('credits follow what was booked and taken', async () => {
  const { ask, read } = await signIn({}, { mobile: '8613800000002' })
  const getCredits = () => read('/s/my/products/summary', { appIds: '0,19' })
  const { left, frozen, used } = await getCredits()
  expect([left + frozen + used, frozen]).toEqual([62, 5])
  const query =
    'query a($page: Int) { consumptions(page: $page, pageSize: 6) { total result { lessonCount lesson { nameEn } } } }'
  const getPage = async (page: number) =>
    (await read('/s/graphql', { query, variables: JSON.stringify({ page }) })).data.consumptions
  expect((await getPage(1)).total).toBe(used)
  expect((await getPage(2)).result).toHaveLength(used - 6)

  const classes = await read('/s/graphql', { query: '{ incomingAppointments { id } }' })
  await ask('DELETE', `/s/appointments/${classes.data.incomingAppointments[0].id}`)
  expect(await getCredits()).toMatchObject({ left: left + 1, frozen: 4 })
})

test('a family changes children without a password, and no other family', async () => {
  const { carry, read, post } = await signIn()
  const [momo, leo] = await read('/s/user/sub/list')
  expect(momo).toEqual(expect.objectContaining({ localNickname: '莫莫', birthday: expect.any(String) }))
  expect((await post('/s/user/sub/switch', { switchToUserId: 100_201 })).status).toBe(404)
  expect(await read('/s/students/list', { ids: `${leo.id},100201` })).toEqual([expect.objectContaining({ id: leo.id })])
  carry((await post('/s/user/sub/switch', { switchToUserId: leo.id })).body.access_token)
  expect((await read('/s/user')).id).toBe(leo.id)
})

test('the reading camp goes on where the learner is, with one class a day', async () => {
  const leo = { mobile: '8613800000001', subAccountId: 100_102 }
  const { read, post, signIn: comeBack } = await signIn({}, leo)
  const timeline = await read('/s/receptions/v2/timelines', { courseId: 302 })
  expect(timeline.map(({ status }: Task) => status).slice(2, 5)).toEqual([1, 0, 0])
  const { timestamp } = await read('/s/user')
  const getPlans = (courseId = 302) => read('/s/receptions/v2/plans', { courseId })
  const { isAllow, plans } = await getPlans()
  expect([isAllow, plans[0].lessons[0].id]).toEqual([true, timeline[3].lessonId])
  expect(plans[0].beginAt - timestamp).toBeLessThanOrEqual(300)

  const book = () => post('/s/receptions/v2/appointments', { courseId: 302, lessonId: timeline[3].lessonId })
  expect([(await book()).status, (await book()).status]).toEqual([200, 400])
  const none = { isAllow: false, plans: [] }
  expect([await getPlans(), await getPlans(999)]).toEqual([none, none])
  await post('/test/clock', { shift: 25 * 3600 })
  await comeBack(leo)
  expect((await getPlans()).isAllow).toBe(true)
})

test('a second tap on the page of a shop buys nothing more, and what is there is not sold again', async () => {
  const visitor = createVisitor()
  const token = (await visitor.signIn()).access_token
  const fill = (fields: Record<string, string>) => {
    const form = new FormData()
    for (const [name, value] of Object.entries(fields)) form.set(name, value)
    return form
  }
  const camp = '/pages/reading-camp'
  const accessToken = JSON.stringify({ access_token: token })
  const [, until = ''] = (await visitor.ask('GET', camp, { query: { accessToken } })).body.match(/name="until" value="(\d+)"/)
  const readEnd = async () => (await visitor.ask('GET', '/s/memberships', { query: { appId: AppId.Reading } })).body.expiredAt
  const buy = () => visitor.ask('POST', camp, { body: fill({ accessToken, until }) })
  await buy()
  const end = await readEnd()
  await buy()
  expect(end).toBeGreaterThan(Number(until))
  expect(await readEnd()).toBe(end)

  const textbook = '/shop/textbooks/601'
  const canBuy = async () => (await visitor.ask('GET', textbook, { query: { token } })).body.includes('<button')
  expect(await canBuy()).toBe(true)
  await visitor.ask('POST', textbook, { body: fill({ token }) })
  expect(await canBuy()).toBe(false)
})
