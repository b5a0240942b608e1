import { useEffect, useRef, useState } from 'react'
import { useIsLoggedIn } from '@/core/account/useLogin'
import { appointmentModel } from '@/core/models/appointmentModel'
import { enterClassRetryModel } from '@/core/models/enterClassRetryModel'
import { userModel } from '@/core/models/userModel'
import { getRandomNumberByRange, isAttendAppointment } from '@/core/utils'
import { enterClassroom, getAppointmentOptions } from './enterClassroom'

export enum EntryPhase {
  /** Nothing shows yet: most entries are quick. */
  DelaySpin = 'delaySpin',
  Spin = 'spin',
  Waiting = 'waiting',
  Retrying = 'retrying',
  Fail = 'fail',
}

const second = () => new Promise((resolve) => setTimeout(resolve, 1000))

/**
 * Enters a booked class for the learner, and keeps trying when the school cannot be reached: at once, after a countdown
 * that shows, and after one more that does not. Each countdown is random, so that a whole school doesn't ask at once.
 */
export const useClassEntry = () => {
  const { visible, appointmentId } = enterClassRetryModel.use()
  const isLoggedIn = useIsLoggedIn()
  const [phase, setPhase] = useState(EntryPhase.DelaySpin)
  const [countdown, setCountdown] = useState(0)
  const current = useRef({ isOver: true })

  const close = () => {
    current.current.isOver = true
    enterClassRetryModel.setVisible({ visible: false })
    setPhase(EntryPhase.DelaySpin)
  }

  /** Whether the entry is settled: the class opened, or there is none to enter any more. */
  const attempt = async (entry: { isOver: boolean }) => {
    const reply = await appointmentModel.getAppointment().catch(() => undefined)
    if (entry.isOver) return true
    if (!reply) return false
    const appointment = appointmentModel.get().find(({ id }) => id === appointmentId)
    close()
    if (appointment && isAttendAppointment(appointment, userModel.get().timestampDiff)) {
      enterClassroom(getAppointmentOptions(appointment))
    }
    return true
  }

  const countDown = async (entry: { isOver: boolean }, show = (_: number) => {}) => {
    for (let left = getRandomNumberByRange(3, 10); left >= 0 && !entry.isOver; left -= 1) {
      show(left)
      await second()
    }
  }

  const tryAgain = async (entry: { isOver: boolean }) => {
    setPhase(EntryPhase.Waiting)
    await countDown(entry, setCountdown)
    if (entry.isOver) return
    setPhase(EntryPhase.Retrying)
    if (await attempt(entry)) return
    await countDown(entry)
    if (entry.isOver || (await attempt(entry))) return
    setPhase(EntryPhase.Fail)
  }

  const begin = async (entry: { isOver: boolean }) => {
    const spinner = setTimeout(() => setPhase(EntryPhase.Spin), 1000)
    const isSettled = await attempt(entry).finally(() => clearTimeout(spinner))
    if (!isSettled) tryAgain(entry)
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: an entry begins when it is asked for, and only then
  useEffect(() => {
    if (!isLoggedIn || !visible || !appointmentId) return
    const entry = { isOver: false }
    current.current = entry
    begin(entry)
    return () => {
      entry.isOver = true
      setPhase(EntryPhase.DelaySpin)
    }
  }, [isLoggedIn, visible, appointmentId])

  return { phase: visible ? phase : EntryPhase.DelaySpin, countdown, close, retry: () => tryAgain(current.current) }
}
