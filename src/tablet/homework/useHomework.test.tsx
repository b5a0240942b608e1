import { act, fireEvent, render, renderHook, screen } from '@testing-library/react'
import { learnerLeft, tokenModel } from '@/core/account/tokenModel'
import { AppId } from '@/core/constants/subjects'
import { TestStatus, TestType } from '@/core/constants/tests'
import { classroomModel } from '@/core/models/classroomModel'
import { userModel } from '@/core/models/userModel'
import { setLanguage } from '@/i18n'
import { files } from '@/platform/files'
import { navigation } from '@/testing/navigation'
import { answerWith } from '@/testing/school'
import { OverlayHost, showOverlay } from '../components/overlay'
import { type HomeworkTest, TestStage } from './exercise'
import type { HomeworkRecord } from './record'
import { useHomework } from './useHomework'

const path = '/s/progress/courses/1/lessons/2'
const tests = [11, 12, 13].map((id): HomeworkTest => ({ id, name: '', stage: TestStage.PostClass }))
const toRecord = (...ids: number[]) => [
  { testId: 11, lessonId: 2, status: 0, subTests: ids.map((testId) => ({ testId, result: 'http://a/old.jpg' })) },
]

beforeAll(() => {
  setLanguage('cn')
  tokenModel.setToken({ access_token: 'a', refresh_token: 'r', expires_in: Date.now() })
})
beforeEach(() => {
  jest.useFakeTimers()
  jest.spyOn(console, 'log').mockImplementation()
})
afterEach(() => jest.useRealTimers())

/** A school that keeps what is handed in. */
const openSchool = (known: HomeworkRecord[] = []) => {
  const kept = { records: known }
  const { asked } = answerWith({
    [`${path}/tests`]: {
      get body() {
        const { tests } = listSent().at(-1)!
        kept.records = [{ ...tests, lessonId: 2, status: TestStatus.WaitReview }]
        return {}
      },
    },
    [path]: { body: {} },
    [`${path}/tests/last`]: {
      get body() {
        return kept.records
      },
    },
  })
  const listSent = () =>
    asked.filter((request) => request.path === `${path}/tests`).map(({ body }) => body as { tests: HomeworkRecord })
  return { kept, listSent }
}
const openWith = (records: HomeworkRecord[]) =>
  renderHook(() =>
    useHomework({
      tests: tests as [HomeworkTest],
      records,
      place: { courseId: 1, lessonId: 2 },
      testType: TestType.Normal,
      appId: AppId.Speech,
    }),
  ).result
const wait = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds))

test('the next test comes half a second after an answer, unless it has one', async () => {
  openSchool(toRecord(13))
  const homework = openWith(toRecord(13))
  await act(async () => homework.current.answer(11, 'http://a/new.jpg'))
  await wait(490)
  expect(homework.current.test.id).toBe(11)
  await wait(20)
  expect(homework.current.test.id).toBe(12)
  await act(async () => homework.current.answer(12, 'http://a/new.jpg'))
  await wait(1000)
  expect(homework.current.test.id).toBe(12)
  expect(homework.current.isComplete).toBe(true)
})

test('what is answered on two tablets is handed in together, and what the school knew before takes nothing away', async () => {
  const { listSent } = openSchool()
  const fetchNow = globalThis.fetch
  let looks = 0
  globalThis.fetch = (async (...request: Parameters<typeof fetch>) => {
    const reply = await fetchNow(...request)
    if (String(request[0]).includes('/last')) {
      looks += 1
      // What the first tablet hears after it has handed in comes late.
      if (looks === 2) await new Promise((resolve) => setTimeout(resolve, 2000))
    }
    return reply
  }) as typeof fetch
  const [homework, other] = [openWith([]), openWith([])]
  await act(async () => homework.current.answer(11, 'http://a/1.jpg'))
  await wait(600)
  await act(async () => other.current.answer(12, 'http://a/2.jpg'))
  await act(async () => homework.current.answer(13, 'http://a/3.jpg'))
  await wait(3000)
  expect(Object.keys(homework.current.answers)).toEqual(['11', '12', '13'])
  expect(listSent()).toMatchObject([
    { appId: 6, tests: { subTests: [{ testId: 11 }] } },
    { tests: { subTests: [{ testId: 11 }, { testId: 12 }] } },
    { tests: { subTests: [{ testId: 11 }, { testId: 12 }, { testId: 13 }] } },
  ])
})

test.each([
  ['a review', TestStatus.Review, 0],
  // Whoever has read what was wrong may try again.
  ['a wish for another try', TestStatus.Resubmit, 1],
])('%s that came overnight shows, and no new answer takes its place', async (_, status, sentLater) => {
  const { kept, listSent } = openSchool()
  const homework = openWith(toRecord(11))
  kept.records = toRecord(11).map((record) => ({ ...record, status, reviewText: 'Well done' }))
  await act(async () => homework.current.answer(11, 'http://a/new.mp3'))
  expect(listSent()).toEqual([])
  expect(homework.current.record).toMatchObject({ status, reviewText: 'Well done' })
  expect(homework.current.draft).toBe(sentLater ? 'http://a/new.mp3' : undefined)
  await act(async () => homework.current.submit())
  expect(listSent()).toHaveLength(sentLater)
  expect(homework.current.isCelebrating).toBe(!!sentLater)
})

test('what the school has taken is not handed in again when its answer was lost', async () => {
  const lost = { isLost: true }
  const { count } = answerWith({
    [`${path}/tests`]: [lost, { body: {} }],
    [path]: { body: {} },
    [`${path}/tests/last`]: [
      // Whoever cannot look has not handed in either. One lost answer is no reason.
      lost,
      lost,
      { body: [] },
      lost,
      { body: [{ ...toRecord(11)[0], subTests: [{ testId: 11, result: 'http://a/new.jpg' }] }] },
    ],
  })
  render(<OverlayHost />)
  const homework = openWith([])
  await act(async () => homework.current.answer(11, 'http://a/new.jpg'))
  for (const sent of [0, 1]) {
    expect([count(`${path}/tests`), homework.current.isSaving]).toEqual([sent, false])
    await act(async () => void fireEvent.click(screen.getAllByText('重新提交').at(-1)!))
  }
  await wait(600)
  expect(homework.current.test.id).toBe(12)
  expect(count(`${path}/tests`)).toBe(1)
})

test('a homework is not handed in for whoever signs in while the school is asked what it has', async () => {
  const { listSent } = openSchool()
  const homework = openWith([])
  await act(async () => {
    homework.current.submit()
    learnerLeft.emit()
  })
  expect(listSent()).toEqual([])
})

test('a recording that was not handed in waits for whoever made it, until the teacher has had the last word', async () => {
  const path = '/files/recordings/story.mp3'
  await files.write(path, new Uint8Array(1))
  const come = async (id: number, records: HomeworkRecord[]) => {
    answerWith({ '/s/user': { body: { id } } })
    await userModel.getUserInfo()
    const homework = openWith(records)
    await wait(0)
    return homework.current
  }
  const answered = toRecord(11)
  const homework = await come(1, answered)
  homework.remember(11, path)
  expect((await come(2, answered)).draft).toBeUndefined()
  // Nor is it handed in as theirs when it reaches the school's store by now.
  const { asked } = answerWith({})
  await act(async () => homework.answer(11, 'http://a/story.mp3'))
  expect(asked).toEqual([])
  expect((await come(1, answered)).draft).toBe(path)
  const reviewed = answered.map((record) => ({ ...record, status: TestStatus.Review }))
  expect((await come(1, reviewed)).draft).toBeUndefined()
})

test('a class ends the homework, with the camera above it', async () => {
  render(<OverlayHost />)
  openWith([])
  act(() => void showOverlay(<i>camera</i>))
  expect(screen.queryByText('camera')).toBeTruthy()
  act(() => classroomModel.enter(true))
  expect(screen.queryByText('camera')).toBeNull()
  expect(navigation.goBack).toHaveBeenCalledTimes(1)
  act(() => classroomModel.enter(false))
})
