import { act, fireEvent, render, renderHook, screen } from '@testing-library/react'
import { tokenModel } from '@/core/account/tokenModel'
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
const open = (...saved: number[]) => openWith(saved.length ? toRecord(...saved) : [])
const wait = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds))

test('the next test comes half a second after an answer, unless it has one', async () => {
  answerWith({ [`${path}/tests`]: { body: {} }, [path]: { body: {} }, [`${path}/tests/last`]: { isLost: true } })
  const homework = open(13)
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

test('what the school knew before the last answer takes nothing away', async () => {
  const { asked } = answerWith({
    [`${path}/tests`]: { body: {} },
    [path]: { body: {} },
    [`${path}/tests/last`]: [{ body: toRecord(11) }, { isLost: true }],
  })
  const fetchNow = globalThis.fetch
  let isFirst = true
  globalThis.fetch = (async (...request: Parameters<typeof fetch>) => {
    const reply = await fetchNow(...request)
    if (String(request[0]).includes('/last') && isFirst) {
      isFirst = false
      await new Promise((resolve) => setTimeout(resolve, 2000))
    }
    return reply
  }) as typeof fetch
  const homework = open()
  await act(async () => homework.current.answer(11, 'http://a/1.jpg'))
  await wait(600)
  await act(async () => homework.current.answer(12, 'http://a/2.jpg'))
  await wait(3000)
  expect(Object.keys(homework.current.answers)).toEqual(['11', '12'])
  const sent = asked.filter((request) => request.path === `${path}/tests`).map(({ body }) => body)
  expect(sent).toMatchObject([
    { appId: 6, tests: { subTests: [{ testId: 11 }] } },
    { tests: { subTests: [{ testId: 11 }, { testId: 12 }] } },
  ])
})

test('what the school has taken is not handed in again when its answer was lost', async () => {
  const lost = { isLost: true }
  const { asked } = answerWith({
    [`${path}/tests`]: [lost, { body: {} }],
    [path]: { body: {} },
    [`${path}/tests/last`]: [lost, { body: [{ ...toRecord(11)[0], subTests: [{ testId: 11, result: 'http://a/new.jpg' }] }] }],
  })
  render(<OverlayHost />)
  const homework = open()
  await act(async () => homework.current.answer(11, 'http://a/new.jpg'))
  await act(async () => void fireEvent.click(screen.getByText('重新提交')))
  await wait(600)
  expect(homework.current.test.id).toBe(12)
  expect(asked.filter((request) => request.path === `${path}/tests`)).toHaveLength(1)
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
  open()
  act(() => void showOverlay(<i>camera</i>))
  expect(screen.queryByText('camera')).toBeTruthy()
  act(() => classroomModel.enter(true))
  expect(screen.queryByText('camera')).toBeNull()
  expect(navigation.goBack).toHaveBeenCalledTimes(1)
  act(() => classroomModel.enter(false))
})
