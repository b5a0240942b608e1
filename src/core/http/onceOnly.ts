import type { ApiFailure } from './service'

/** The school may have done what it was asked, although nobody has heard of it. */
const isInDoubt = ({ httpStatus = 500 }: Partial<ApiFailure>) => httpStatus >= 500

/**
 * For what must not happen twice: paying, handing in, booking. Whoever has no answer looks first how things stand, at once and
 * before each further attempt. What has happened counts as done, and only the rest is sent again. `since` is the time of the first
 * attempt, for what can be done more than once; there the doubt ends, too, when nobody has tried for `doubtLasts` milliseconds.
 *
 * A refusal is looked into as well. When a line breaks off, browsers send again by themselves, and the school refuses what it has
 * already done.
 */
export const createOnceOnly = (doubtLasts = Number.POSITIVE_INFINITY) => {
  /** When the first attempt was made of which nobody knows what became. */
  let unsureSince: number | undefined
  let triedAt = 0
  return async (send: () => Promise<unknown>, hasHappened: (since: number) => Promise<boolean>) => {
    if (Date.now() - triedAt > doubtLasts) unsureSince = undefined
    triedAt = Date.now()
    const since = unsureSince ?? Date.now()
    if (unsureSince && (await hasHappened(since))) {
      unsureSince = undefined
      return
    }
    try {
      await send()
      unsureSince = undefined
    } catch (failure) {
      const isDone = await hasHappened(since).catch(() => undefined)
      const isUnsure = isDone === undefined || (!isDone && isInDoubt(failure as ApiFailure))
      unsureSince = isUnsure ? since : undefined
      if (!isDone) throw failure
    }
  }
}
