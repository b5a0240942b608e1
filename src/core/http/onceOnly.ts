import type { ApiFailure } from './service'

/** The school may have done what it was asked, although nobody has heard of it. A refusal is an answer. */
const isInDoubt = ({ httpStatus = 500 }: Partial<ApiFailure>) => httpStatus >= 500

/**
 * For what must not happen twice: paying, handing in, booking. Whoever has no answer looks first how things stand, at once and
 * before each further attempt. What has happened counts as done, and only the rest is sent again.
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
      isUnsure = isInDoubt(failure as ApiFailure)
      if (!isUnsure || !(await hasHappened().catch(() => false))) throw failure
      isUnsure = false
    }
  }
}
