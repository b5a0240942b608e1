import { answerWith } from '@/testing/school'
import { tokenModel } from '../account/tokenModel'
import { STORAGE_PROGRESS_REPORT, storage } from '../storage'
import { bookProgressModel } from './bookProgressModel'
import { sendLateReports, sendReport } from './progressReports'
import { userModel } from './userModel'

const book = '/s/progress/books/7'
const film = '/s/progress/courses/1/lessons/2/video'
const lost = { isLost: true }
const heard = { body: {} }

const signIn = async (id: number) => {
  userModel.clear()
  tokenModel.setToken({ access_token: `child ${id}`, refresh_token: 'r', expires_in: 9000 })
  jest.mocked(fetch).mockResolvedValueOnce({ status: 200, text: async () => JSON.stringify({ id }) } as Response)
  await userModel.getUserInfo()
}
const listWaiting = () => storage.getIdsForKey(STORAGE_PROGRESS_REPORT)
const wait = (milliseconds: number) => jest.advanceTimersByTimeAsync(milliseconds)

beforeEach(() => {
  jest.useFakeTimers()
  bookProgressModel.clear()
})
afterEach(() => {
  tokenModel.clearRefreshInterval()
  jest.useRealTimers()
})

test.each([
  ['a lost line', lost, 2, [7]],
  ['a school that fails', { status: 503, body: {} }, 2, [7]],
  ['a login that has run out', { status: 401, body: {} }, 2, [7]],
  ['a refusal', { status: 404, body: {} }, 1, []],
])('after %s, a book that was read is sent as often as it helps', async (_, failure, times, read) => {
  const school = answerWith({ [book]: [failure, heard] })
  await signIn(1)
  bookProgressModel.uploadBookProgress(7)
  await wait(60_000)
  expect(school.count(book)).toBe(times)
  expect(bookProgressModel.get().map(({ bookId }) => bookId)).toEqual(read)
  expect(await listWaiting()).toEqual([])
})

test('what could not be sent waits for whoever did it, and counts for no sibling', async () => {
  const school = answerWith({ [book]: lost })
  await signIn(1)
  bookProgressModel.uploadBookProgress(7)
  await wait(3000)
  await signIn(2)
  await wait(200_000)
  await sendLateReports()
  expect(school.count(book)).toBe(2)

  const nextDay = answerWith({ [book]: heard })
  await signIn(1)
  await sendLateReports()
  await sendLateReports()
  await wait(0)
  expect(nextDay.count(book)).toBe(1)
  expect(await listWaiting()).toEqual([])
})

test('only the last place in a film is told, once the line is back', async () => {
  answerWith({ [film]: lost })
  await signIn(1)
  const watch = (watchTime: number) => sendReport('film', { path: film, body: { watchTime } }).catch(() => {})
  watch(20)
  await wait(1000)
  watch(50)
  await wait(1000)
  const school = answerWith({ [film]: heard })
  await wait(60_000)
  expect(school.asked.map(({ body }) => body)).toEqual([{ watchTime: 50 }])
})
