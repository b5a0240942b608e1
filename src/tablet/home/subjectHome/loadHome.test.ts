import { tokenModel } from '@/core/account/tokenModel'
import { answerWith } from '@/testing/school'
import { loadHome } from './loadHome'

const profile = { id: 1, areaCode: 86, timestamp: 1000, registeredAt: 0, userApps: { 19: { level: 9, vip: 0 } } }
const member = { serverTime: 1, expiredAt: 2, trialExpiredAt: null, status: 0 }
const visitor = { ...member, expiredAt: null }
const courses = [
  { id: 302, seriesId: 41, level: 2 },
  { id: 301, seriesId: 41, level: 1 },
  { id: 1, seriesId: 1, level: 0 },
]

const load = async (user = profile, membership: object = visitor, others = {}) => {
  const school = answerWith({
    '/s/user': { body: user },
    '/s/memberships': { body: membership },
    '/s/my/products/summary': { body: { left: 0, frozen: 0 } },
    '/courses': { body: courses },
    ...others,
  })
  loadHome()
  await jest.advanceTimersByTimeAsync(1000)
  return school
}

beforeEach(() => {
  jest.useFakeTimers()
  tokenModel.sync({ access_token: 'a', refresh_token: 'r', expires_in: 0 })
})
afterEach(() => jest.useRealTimers())

test('nobody asks for anything while nobody is logged in', async () => {
  tokenModel.clear()
  expect((await load()).asked).toEqual([])
})

test.each([
  [950, 2],
  [800, 1],
])('who registered at %i, seen at 1000, has the tasks loaded %i times', async (registeredAt, times) => {
  const school = await load({ ...profile, registeredAt })
  expect(school.count('/s/tasks/studentTasks')).toBe(times)
})

test('it is under way until the tasks have come, also when the profile was the last of the first replies', async () => {
  await load()
  const answer = globalThis.fetch
  let bringTasks = () => {}
  globalThis.fetch = async (...request) => {
    if (String(request[0]).includes('/studentTasks')) await new Promise<void>((resolve) => (bringTasks = resolve))
    return answer(...request)
  }
  const end = jest.fn()
  loadHome().then(end)
  await jest.advanceTimersByTimeAsync(1000)
  expect(end).not.toHaveBeenCalled()
  bringTasks()
  await jest.advanceTimersByTimeAsync(0)
  expect(end).toHaveBeenCalled()
})

test("the learner's courses are asked for until they have come", async () => {
  const ownCourses = '/s/progress/courses'
  const answers = { [ownCourses]: { body: [{ id: 1 }] } }
  expect((await load()).count(ownCourses)).toBe(1)
  expect((await load(profile, visitor, answers)).count(ownCourses)).toBe(1)
  expect((await load(profile, visitor, answers)).count(ownCourses)).toBe(0)
})

test('only members have plans of the reading camp, those of the first course where their level has none', async () => {
  expect((await load()).count('/courses')).toBe(0)
  const { asked } = await load(profile, member)
  expect(asked.find(({ path }) => path === '/s/receptions/v2/plans')?.query.courseId).toBe('301')
  expect(asked.find(({ path }) => path === '/s/receptions/v2/timelines')?.query.courseId).toBe('301')
})
