/** @jest-environment node */
import { createVisitor } from './visitor'

beforeEach(() => jest.spyOn(console, 'log').mockImplementation())

const list = '/s/progress/courses'

test('the catalogue is open to everybody, one business at a time', async () => {
  const { ask } = createVisitor()
  const getNames = async (businessType: string) =>
    (await ask('GET', '/courses', { query: { businessType } })).body.map((course: { nameEn: string }) => course.nameEn)
  const math = await getNames('mathK12')
  expect(math).toHaveLength(12)
  expect(math).toContain('Math L3')
  expect(await getNames('')).toContain('English L4')
  expect((await ask('GET', '/courses/4')).body.chapters).toHaveLength(2)
  expect((await ask('GET', '/courses/999')).status).toBe(404)
})

test('a test starts anew, and a skipped course is finished, for this learner alone', async () => {
  const { ask, signIn } = createVisitor()
  await signIn()
  const lesson = `${list}/4/lessons/1401`
  expect((await ask('GET', lesson)).body).toMatchObject({ testProgress: 100, testSummary: { grammar: 58 } })
  expect((await ask('POST', `${lesson}/retests`)).status).toBe(200)
  const { body } = await ask('GET', lesson)
  expect(body).toMatchObject({ status: 'done', testProgress: 0, preTestSummary: { overall: 87.6 } })
  expect(body).not.toHaveProperty('testSummary')

  const getCounts = async () => {
    const [{ totalLessons, finishedLessons }] = (await ask('GET', list)).body
    return [totalLessons, finishedLessons]
  }
  expect(await getCounts()).toEqual([20, 4])
  await ask('POST', `${list}/4/skip`)
  expect(await getCounts()).toEqual([20, 20])
  await signIn({ mobile: '8613800000001', subAccountId: 100_102 })
  expect(await getCounts()).toEqual([20, 4])
})

test('of a course that is not theirs a learner hears nothing, and changes nothing', async () => {
  const { ask, signIn } = createVisitor()
  await signIn({ mobile: '8613800000002' })
  expect((await ask('GET', `${list}/4`)).body).toEqual([])
  expect((await ask('GET', `${list}/4/lessons/1401`)).body).toEqual({})
  expect((await ask('POST', `${list}/4/skip`)).status).toBe(404)
})
