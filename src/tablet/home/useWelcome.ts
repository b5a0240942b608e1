import { retry } from 'es-toolkit'
import { useEffect, useRef } from 'react'
import { tokenModel } from '@/core/account/tokenModel'
import { longAway } from '@/core/account/useLogin'
import { userModel } from '@/core/models/userModel'
import { getToday, useToday } from '@/core/models/useToday'
import { isRecent } from '@/core/utils'
import { onReturn } from '@/platform/onReturn'

/**
 * Looks who is learning and what time it is, and has everything else asked for anew where that may be old. On waking, the Wi-Fi takes
 * its time: what is on screen stays until the school answers.
 */
const createWelcome = () => {
  /** Arrivals are counted. One that is not done yet keeps asking. */
  let newest = 0
  let lastDone = 0
  /** The visit whose pages are out of date. A renewed login has begun another one already. */
  let old = 0
  /** The last visit in which the school has said who is learning. */
  let met = 0

  const greet = async (isAwaited: () => boolean) => {
    await tokenModel.checkLogin().catch(() => {})
    if (!isAwaited()) return
    await retry(() => userModel.getUserInfo(), {
      delay: (attempt) => Math.min(1000 * 2 ** attempt, 30_000),
      shouldRetry: isAwaited,
    }).catch(() => {})
    if (isAwaited() && tokenModel.get().visit === old) tokenModel.beginVisit()
  }
  const arrive = async (wasLong: boolean) => {
    newest += 1
    const number = newest
    if (wasLong || !userModel.get().id) old = tokenModel.get().visit
    await greet(() => number === newest && tokenModel.isLogin())
    if (number === newest) lastDone = number
  }
  return {
    arrive,
    leave: () => {
      newest += 1
    },
    meet: () => {
      met = tokenModel.get().visit
    },
    /**
     * A visit begins by asking for everything. Where the profile can't be had then, the rest is missing, too. Whoever starts before
     * the Wi-Fi gets their home by itself.
     */
    miss: () => {
      const { visit } = tokenModel.get()
      if (visit !== met) old = visit
      if (lastDone === newest && !userModel.get().id) arrive(false)
    },
  }
}

/** Looks after whoever starts the app, comes back to it, or still has it in front at midnight. */
export const useWelcome = () => {
  const welcome = useRef(createWelcome()).current
  const userId = userModel.use((user) => user.id)
  const today = useToday()
  const last = useRef({ today, userId })

  useEffect(() => {
    tokenModel.checkLogin().catch(() => {})
    let leftAt = 0
    const comeBack = () => {
      const wasLong = !isRecent(leftAt, longAway)
      if (wasLong) last.current.today = getToday()
      welcome.arrive(wasLong)
    }
    return onReturn(comeBack, () => {
      leftAt = Date.now()
      welcome.leave()
      tokenModel.clearRefreshInterval()
    })
  }, [welcome])
  useEffect(() => userModel.getUserInfo.succeeded.on(welcome.meet), [welcome])
  useEffect(() => userModel.getUserInfo.failed.on(welcome.miss), [welcome])
  useEffect(() => {
    if (userId && last.current.userId === userId && last.current.today !== today) welcome.arrive(true)
    last.current = { today, userId }
  }, [today, userId, welcome])
}
