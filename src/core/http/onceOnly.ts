import { type ApiFailure, abortedMessage } from './service'

/** The school may have done what it was asked, although nobody has heard of it. */
const isInDoubt = ({ httpStatus = 500 }: Partial<ApiFailure>) => httpStatus >= 500

/**
 * For a look at what the school has, before something is handed in: one answer that got lost is no reason to stop. What was taken
 * back, since the learner has left, is not asked again: it would be the next one who asks.
 */
export const lookTwice = <T>(look: () => Promise<T>) =>
  look().catch((failure: Partial<ApiFailure>) => {
    if (failure.message === abortedMessage) throw failure
    return look()
  })

/** Lets a doubt outlive the app. `load` resolves with the time of the first attempt, for as long as that is of interest. */
type Memory = { load(): Promise<number | undefined>; keep(since: number): Promise<void>; forget(): void }

/**
 * For what must not happen twice: paying, handing in, booking. Whoever has no answer looks first how things stand, at once and
 * before each further attempt. What has happened counts as done, and only the rest is sent again. `since` is the time of the first
 * attempt, for what can be done more than once; there the doubt ends, too, when nobody has tried for `doubtLasts` milliseconds.
 *
 * A refusal is looked into as well. When a line breaks off, browsers send again by themselves, and the school refuses what it has
 * already done.
 */
export const createOnceOnly = (doubtLasts = Number.POSITIVE_INFINITY, memory?: Memory) => {
  /** When the first attempt was made of which nobody knows what became. */
  let unsureSince: number | undefined
  let triedAt = 0
  const settle = () => {
    unsureSince = undefined
    memory?.forget()
  }
  return async (send: () => Promise<unknown>, hasHappened: (since: number) => Promise<boolean>) => {
    if (Date.now() - triedAt > doubtLasts) unsureSince = undefined
    triedAt = Date.now()
    if (memory) unsureSince = (await memory.load()) ?? unsureSince
    const since = unsureSince ?? Date.now()
    // The app may be closed before there is an answer.
    if (memory) await memory.keep(since)
    if (unsureSince && (await hasHappened(since))) return settle()
    try {
      await send()
      settle()
    } catch (failure) {
      const isDone = await hasHappened(since).catch(() => undefined)
      const isUnsure = isDone === undefined || (!isDone && isInDoubt(failure as ApiFailure))
      if (isUnsure) unsureSince = since
      else settle()
      if (!isDone) throw failure
    }
  }
}
