import type { ApiFailure } from './service'

/** The school may have done what it was asked, although nobody has heard of it. */
const isInDoubt = ({ httpStatus = 500 }: Partial<ApiFailure>) => httpStatus >= 500

/**
 * For what must not happen twice: paying, handing in, booking. Whoever has no answer looks first how things stand, at once and
 * before each further attempt. What has happened counts as done, and only the rest is sent again.
 *
 * A refusal is looked into as well. When a line breaks off, browsers send again by themselves, and the school refuses what it has
 * already done.
 */
export const createOnceOnly = () => {
  let isUnsure = false
  return async (send: () => Promise<unknown>, hasHappened: () => Promise<boolean>) => {
    if (isUnsure && (await hasHappened())) {
      isUnsure = false
      return
    }
    try {
      await send()
      isUnsure = false
    } catch (failure) {
      const isDone = await hasHappened().catch(() => undefined)
      isUnsure = isDone === undefined || (!isDone && isInDoubt(failure as ApiFailure))
      if (!isDone) throw failure
    }
  }
}
