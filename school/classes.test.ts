/** @jest-environment node */
import { criteria } from '../src/tablet/homework/record'
import { getReview } from './demo/homework'
import { createVisitor } from './visitor'

beforeEach(() => jest.spyOn(console, 'log').mockImplementation())

const hour = 3600
type Task = { taskId: number; status: number; params: { lessonId?: number; route?: string } }

const enter = async (login?: Record<string, string | number>) => {
  const { ask, carry, readCode, signIn } = createVisitor()
  const post = (path: string, body = {}) => ask('POST', path, { body })
  const read = async (path: string, query = {}) => (await ask('GET', path, { query })).body
  if (login) await signIn(login)
  else {
    const mobile = '8613911112222'
    await post('/s/user/sms/login', { mobile })
    carry((await ask('POST', '/s/user/login/sms', { query: { mobile, smsCode: await readCode() } })).body.access_token)
  }
  const query = `{
    incomingAppointments { id roomId beginAt lesson { id name } course { id } }
    appointmentHistory(appIds: "0,2,6,10,16,18,19") { result { roomId isAbsent } }
  }`
  return {
    post,
    read,
    attend: (id: number) => post(`/s/appointments/${id}/attendance`),
    pass: (seconds: number) => post('/test/clock', { shift: seconds }),
    listClasses: async () => (await read('/s/graphql', { query })).data,
    /** What is to be done, as the kinds of tasks; those in the second list wait for their coins to be taken. */
    listTasks: async (lessonId?: number) => {
      const tasks: Task[] = (await read('/s/tasks/studentTasks')).result
      const asked = tasks.filter(({ params }) => !lessonId || params.lessonId === lessonId)
      return [1, 4].map((wanted) => asked.filter(({ status }) => status === wanted).map(({ taskId }) => taskId))
    },
  }
}

const born = { birthday: '2018-05-05' }
test.each([
  ['English', 'surveysAdvanced', { appId: 0, answer2: 1 }, [6, 5], [[7], [6]]],
  ['art', 'studentAppSurvey', { answer2: 1 }, [13], [[14], [13]]],
  ['speech', 'surveys/eloquence', { answer1: 3 }, [], [[32, 33], []]],
  ['math', 'surveys/mathK12', { answer1: 1 }, [27, 26], [[28], [27]]],
  ['thinking', 'surveys/read', { answer1: 3 }, [], [[31], []]],
  ['piano', 'user/studentApps/10', {}, [], [[], []]],
])('a first class in %s, within the hour after the survey, and what it leaves', async (_, survey, answers, before, after) => {
  const { post, read, attend, pass, listClasses, listTasks } = await enter()
  await post(`/s/${survey}`, { ...born, ...answers })
  const [first] = (await listClasses()).incomingAppointments
  const { timestamp } = await read('/s/user')
  expect(first.beginAt - timestamp).toBeLessThanOrEqual(hour)
  expect(await listTasks(first.lesson.id)).toEqual([before, []])

  await attend(first.id)
  await pass(2 * hour)
  expect(await listTasks(first.lesson.id)).toEqual(after)
  const { roomId } = first
  const lesson = await read(`/s/progress/courses/${first.course.id}/lessons/${first.lesson.id}`)
  expect(lesson).toMatchObject({ status: 'done', roomId })
  const { incomingAppointments, appointmentHistory } = await listClasses()
  expect(appointmentHistory.result).toEqual([{ roomId, isAbsent: false }])
  expect(incomingAppointments.map((next: typeof first) => next.lesson.name)).not.toContain(first.lesson.name)
})

test('whoever did not come has missed the class, is asked for nothing, and gets the lesson again', async () => {
  const { post, read, pass, listClasses, listTasks } = await enter()
  await post('/s/surveysAdvanced', { ...born, appId: 0, answer2: 1 })
  const [{ lesson, course, roomId }] = (await listClasses()).incomingAppointments
  await pass(2 * hour)
  const { incomingAppointments, appointmentHistory } = await listClasses()
  expect(appointmentHistory.result).toEqual([{ roomId, isAbsent: true }])
  expect(incomingAppointments).toMatchObject([{ lesson }])
  expect(await read(`/s/progress/courses/${course.id}/lessons/${lesson.id}`)).toMatchObject({ status: 'booked', roomId: 0 })
  expect(await listTasks()).toEqual([[6, 5, 2], []])
})

const year = new Date().getFullYear()
test.each([
  [
    'of the next level, and of phonics in turn, after a move up',
    '8613800000021',
    'user/upgrade',
    { courseId: 4 },
    [5, 15, 5, 15],
  ],
  [
    'of the whole starter series first, for beginners who cannot read yet',
    '8613800000014',
    'surveysAdvanced',
    { appId: 0, answer2: 1, birthday: `${year - 5}-01-05` },
    [350, 350, 350, 350, 350, 350, 351, 351, 351, 1],
  ],
])('there are classes %s', async (_, mobile, path, body, courses) => {
  const { ask, signIn } = createVisitor()
  await signIn({ mobile })
  await ask('POST', `/s/${path}`, { body })
  const booked: number[] = []
  for (const index of courses.keys()) {
    await ask('POST', '/test/clock', { body: { shift: (3 + 2 * index) * 24 * hour } })
    await signIn({ mobile })
    const query = '{ incomingAppointments { id course { id } } }'
    const { data } = (await ask('GET', '/s/graphql', { query: { query } })).body
    for (const { id, course } of data.incomingAppointments) {
      booked.push(course.id)
      await ask('POST', `/s/appointments/${id}/attendance`)
    }
  }
  expect(booked).toEqual(courses)
})

test('after the last class of a level, a child is asked for the test of the level, until the next one begins', async () => {
  const { ask, signIn } = createVisitor()
  const listAsked = async () => {
    const { result } = (await ask('GET', '/s/tasks/studentTasks')).body
    return result.map(({ taskId }: Task) => taskId).filter((taskId: number) => taskId >= 10 && taskId <= 11)
  }
  const asked: Record<number, number[]> = {}
  for (const days of [0, 1, 3, 5, 7, 9, 19]) {
    await ask('POST', '/test/clock', { body: { shift: days * 24 * hour } })
    await signIn({ mobile: '8613800000006' })
    asked[days] = await listAsked()
    const { data } = (await ask('GET', '/s/graphql', { query: { query: '{ incomingAppointments { id } }' } })).body
    for (const { id } of data.incomingAppointments) await ask('POST', `/s/appointments/${id}/attendance`)
  }
  // In the evening one is a class ahead, and asked on the seventh day already.
  expect(asked).toMatchObject({ 5: [], 9: [10, 11], 19: [10, 11] })
  await ask('POST', '/s/user/upgrade', { body: { courseId: 5 } })
  expect(await listAsked()).toEqual([])
})

test('the starter course is entered by the task of whichever lesson is next', async () => {
  const { read, attend, pass, listClasses } = await enter({ mobile: '8613800000011' })
  const listDoors = async () => {
    const tasks: Task[] = (await read('/s/tasks/studentTasks')).result
    return tasks.flatMap(({ params }) => (params.route === 'StarterCoursePage' ? params.lessonId : []))
  }
  expect(await listDoors()).toEqual([23504])
  await attend((await listClasses()).incomingAppointments[0].id)
  await pass(2 * hour)
  // It has to be learned again.
  expect(await listDoors()).toEqual([23504, 23503])
})

test('homework counts at once, and is answered within the hour after its last part', async () => {
  const { post, read, pass } = await enter({ mobile: '8613800000019' })
  const lesson = '/s/progress/courses/286/lessons/5102'
  const result = 'http://school.test/upload/homework-image/a.jpg'
  const subTests = [0, 1, 2].map((index) => ({ testId: 51_020 + index, result }))
  const handIn = (amount: number) => post(`${lesson}/tests`, { tests: { testId: 51_020, subTests: subTests.slice(0, amount) } })
  const getStatus = async () => (await read(`${lesson}/tests/last`))[0].status
  await handIn(1)
  await pass(hour)
  expect(await getStatus()).toBe(0)
  await handIn(3)
  expect(await read(lesson)).toMatchObject({ testProgress: 100, testSummary: { progress: 100 } })
  expect(await getStatus()).toBe(0)
  await pass(2 * hour)
  const [review] = await read(`${lesson}/tests/last`)
  expect(review).toMatchObject({ status: 2, reviewText: expect.any(String) })
  // What has no score would show no star beside the praise. Only a film shows how somebody stands.
  const [, ...shown] = criteria
  for (const scores of [review, getReview(5101, 2)]) expect(Object.keys(scores)).toEqual(expect.arrayContaining(shown))
})
