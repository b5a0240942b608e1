import { retry } from 'es-toolkit'
import { $api, type ApiFailure } from '../http'
import { createModel } from '../model/createModel'
import { STORAGE_PROGRESS_REPORT, storage } from '../storage'
import { createQueue } from '../storage/queue'
import { userModel } from './userModel'

// What a learner has read or watched counts once the school knows it. Until then it waits on the device, also for a learner who
// has left the page, closed the app or given the tablet to a sibling.

type Report = { path: string; body?: object }

const reportModel = createModel('progressReport', {}).requests({
  post: ({ path, body }: Report) => $api.post(path, { body, hideError: true }),
})

/** For how long a report waits, in milliseconds. */
const patience = 7 * 24 * 3600 * 1000
/** One after the other: what is under way is not sent a second time. */
const inOrder = createQueue()

const isHere = (learner: number) => userModel.get().id === learner
const toId = (learner: number, name: string) => `${learner} ${name}`
const isRefused = ({ httpStatus = 500 }: Partial<ApiFailure>) => httpStatus < 500 && httpStatus !== 401

const send = (learner: number, id: string) =>
  inOrder(async () => {
    const load = () => storage.load<Report>(STORAGE_PROGRESS_REPORT, id).catch(() => undefined)
    const report = await load()
    if (!report) return
    if (!isHere(learner)) throw new Error('somebody else is learning')
    const failure = await reportModel.post(report).then(
      () => undefined,
      (failure: ApiFailure) => failure,
    )
    // A later report may have taken its place.
    const isSettled = !failure || isRefused(failure)
    if (isSettled && JSON.stringify(await load()) === JSON.stringify(report)) await storage.remove(STORAGE_PROGRESS_REPORT, id)
    if (failure) throw failure
  })

/** Resolves when the school knows it, and the learner is still there. A later report of the same name takes its place. */
export const sendReport = async (name: string, report: Report) => {
  const learner = userModel.get().id ?? (await userModel.getUserInfo()).response.id
  const id = toId(learner, name)
  const kept = storage.save({ key: STORAGE_PROGRESS_REPORT, id, data: report, expires: patience })
  await kept.then(
    () =>
      retry(() => send(learner, id), {
        retries: 5,
        delay: (attempt) => 2000 * 2 ** attempt,
        shouldRetry: (failure) => isHere(learner) && !isRefused(failure as ApiFailure),
      }),
    // A device that is full keeps nothing.
    () => reportModel.post(report),
  )
  if (!isHere(learner)) throw new Error('the learner has left')
}

/** Sends what has waited for the learner who is here now. */
export const sendLateReports = async () => {
  const learner = userModel.get().id
  if (!learner) return
  // A device that refuses to keep anything has nothing that waits.
  const ids = await storage.getIdsForKey(STORAGE_PROGRESS_REPORT).catch(() => [])
  for (const id of ids) if (id.startsWith(toId(learner, ''))) send(learner, id).catch(() => {})
}
