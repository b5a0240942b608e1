import { createVisitor } from './visitor'

const vera = { mobile: '8613800000020' }
const setUp = async (login = vera) => {
  const { ask, signIn } = createVisitor()
  await signIn(login)
  const read = async (path: string, query = {}) => (await ask('GET', path, { query })).body
  const readQuery = async (query: string) => (await read('/s/graphql', { query })).data
  const getState = async () => {
    const lessons: { lessonId: number; status: string }[] = await read('/s/progress/courses/3')
    const { left } = await read('/s/my/products/summary', { appIds: '0' })
    const { incomingAppointments } = await readQuery('{ incomingAppointments { id lesson { id } } }')
    return { status: lessons.find(({ lessonId }) => lessonId === 6036)?.status, left, classes: incomingAppointments.length }
  }
  const toDay = (days: number) => {
    const date = new Date()
    date.setDate(date.getDate() + days)
    return [date.getFullYear(), date.getMonth() + 1, date.getDate()].map((part) => String(part).padStart(2, '0')).join('-')
  }
  const findTimes = (days: number): Promise<{ id: number; beginAt: number; remainSeat: number }[]> =>
    read('/s/lessons/6036/schedules', { date: toDay(days) })
  return { ask, signIn, read, readQuery, getState, findTimes }
}

test('a booked class takes a seat and a credit and shows in the course; cancelling gives all of it back', async () => {
  const { ask, getState, findTimes } = await setUp()
  const before = await getState()
  const free = (await findTimes(3)).find(({ remainSeat }) => remainSeat > 0)!
  const { body } = await ask('POST', `/s/schedules/${free.id}/appointments`)
  expect(await getState()).toEqual({ status: 'booked', left: before.left - 1, classes: before.classes + 1 })
  expect(await findTimes(3)).toContainEqual({ ...free, remainSeat: free.remainSeat - 1 })

  const other = (await findTimes(5)).find(({ remainSeat }) => remainSeat > 0)!
  expect((await ask('POST', `/s/schedules/${other.id}/appointments`)).body).toEqual({ code: 'duplicate.request' })
  await ask('DELETE', `/s/appointments/${body.id}`)
  expect(await getState()).toEqual({ ...before, status: 'none' })
})

test('a class that is full, and an hour that a tutor has not got, are refused', async () => {
  const { ask, readQuery, findTimes } = await setUp()
  expect(await findTimes(4)).toEqual([])
  const [full] = await findTimes(6)
  const refusal = { code: 'reception.teacher.not.found' }
  expect((await ask('POST', `/s/schedules/${full!.id}/appointments`)).body).toEqual(refusal)

  const { recommendationTeacherSlotsV2: slots } = await readQuery('{ recommendationTeacherSlotsV2(id: 32) { status beginAt } }')
  const book = (beginAt: number) =>
    ask('POST', '/s/schedules/teachers/32/appointments', { body: { courseId: 3, lessonId: 6036, beginAt } })
  // The last one: the learner's own classes are all on the next days.
  const find = (isFree: boolean) => slots.findLast(({ status }: { status: number }) => !!status === isFree).beginAt
  expect((await book(find(false))).body).toEqual(refusal)
  expect((await book(find(true))).status).toBe(200)
})

test('a class that is over has cost its credit, in the part of the package that it belongs to, and has a report', async () => {
  const { ask, signIn, read, readQuery, getState } = await setUp()
  const getPart = async () => {
    const [, alone] = (await read('/s/my/products/main/3001/withChild')).childStudentProducts
    return alone
  }
  const [before, part] = [await getState(), await getPart()]
  const { recommendationTeacherSlotsV2: slots } = await readQuery('{ recommendationTeacherSlotsV2(id: 39) { status beginAt } }')
  const { beginAt } = slots.find(({ status }: { status: number }) => status)
  const booked = await ask('POST', '/s/schedules/teachers/39/appointments', { body: { lessonId: 6036, beginAt } })
  expect(await getPart()).toMatchObject({
    lessonCountFrozen: part.lessonCountFrozen + 1,
    lessonCountLeft: part.lessonCountLeft - 1,
  })

  await ask('POST', `/s/appointments/${booked.body.id}/attendance`)
  await ask('POST', '/test/clock', { body: { shift: beginAt + 2 * 3600 - (await read('/s/user')).timestamp } })
  await signIn(vera)
  expect(await getState()).toEqual({ ...before, status: 'done', left: before.left - 1 })
  expect(await getPart()).toMatchObject({ lessonCountFrozen: part.lessonCountFrozen, lessonCountUsed: part.lessonCountUsed + 1 })
  const { appointmentHistory } = await readQuery('{ appointmentHistory(appIds: "0") { result { isAbsent review { overall } } } }')
  expect(appointmentHistory.result[0]).toEqual({ isAbsent: false, review: { overall: 'Good' } })
})

test('tutors are found by when they have time, where the learner is, and sorted', async () => {
  const { readQuery } = await setUp()
  const ids = [31, 32, 39, 34, 35, 36, 37, 38]
  const slots: Record<string, { status: number; beginAt: number }[]> = await readQuery(
    `{ ${ids.map((id) => `of${id}: recommendationTeacherSlotsV2(id: ${id}) { status beginAt }`).join(' ')} }`,
  )
  const whoIsFree = (isWanted: (time: number) => boolean) =>
    ids.filter((id) => slots[`of${id}`]!.some(({ status, beginAt }) => status && isWanted(beginAt)))
  const find = async (search: string) => {
    const { recommendationTeachersV2: found } = await readQuery(`{ recommendationTeachersV2(${search}) { teacherId } }`)
    return found.map(({ teacherId }: { teacherId: number }) => teacherId)
  }
  const time = slots.of32!.findLast(({ status }) => status)!.beginAt
  expect(await find(`beginAt: ${time}`)).toEqual(whoIsFree((other) => other === time))

  // Half past five ahead of Greenwich, all year round.
  const toHour = (other: number) => {
    const there = new Date((other + 5.5 * 3600) * 1000)
    return `days: "${there.getUTCDay() || 7}", daytimes: "${there.getUTCHours()}"`
  }
  const sameHour = whoIsFree((other) => toHour(other) === toHour(time))
  expect(await find(`${toHour(time)}, timezone: "Asia/Kolkata"`)).toEqual(sameHour)

  expect(await find('sortBy: 1, lessonIds: "6036,6206"')).toEqual([39, 31, 34, 37, 35, 36, 32, 38])
  expect(await find('lessonIds: "6036,1"')).toEqual([])
})

test('five tutors can be followed', async () => {
  const { ask, readQuery } = await setUp()
  const follow = (id: number) => ask('POST', `/s/recommendations/orbix/teachers/${id}/follow`)
  for (const id of [31, 34, 36]) expect((await follow(id)).status).toBe(200)
  expect((await follow(37)).body).toEqual({ code: 'followed.limit' })
  await ask('DELETE', '/s/recommendations/orbix/teachers/31/follow')
  const { followedTeacherList } = await readQuery('{ followedTeacherList { teacherId } }')
  expect(followedTeacherList.map(({ teacherId }: { teacherId: number }) => teacherId)).toEqual([32, 35, 34, 36])
})

test('grown-ups find courses of their own where children find theirs', async () => {
  const { read } = await setUp()
  const names = async () => [
    (await read('/courses/3')).nameEn,
    (await read('/courses')).filter(({ id }: { id: number }) => id === 3),
  ]
  expect(await names()).toMatchObject(['English for Adults, Level 3', [{ nameEn: 'English for Adults, Level 3' }]])
})
