import dayjs from 'dayjs'
import { IS_DEV } from '../config'
import { AFTER_CLASS_HAS_BEGUN_SECONDS, ATTEND_APPOINTMENT_SECONDS } from '../constants/classClock'

// When a booked class can be entered. The server's clock counts: `timestampDiff` is how far the device is ahead of it.

type Beginning = { beginAt: number }

/** Now, by the server's clock, in Unix seconds. */
export const getCurMoment = (timestampDiff = 0) => Math.floor(Date.now() / 1000) - timestampDiff

/** Seconds until the class begins; below zero once it has. */
export const getDiffSeconds = ({ beginAt }: Beginning, timestampDiff = 0) => beginAt - getCurMoment(timestampDiff)

export const isAttendAppointment = (appointment: Beginning | undefined, timestampDiff = 0, log = false) => {
  if (!appointment) return false
  const seconds = getDiffSeconds(appointment, timestampDiff)
  if (log && !IS_DEV) {
    const format = 'YYYY-MM-DD HH:mm:ss'
    console.log('class begins at', dayjs.unix(appointment.beginAt).format(format))
    console.log('device says', dayjs().format(format), 'ahead by', timestampDiff, 'seconds to go', seconds)
  }
  return seconds <= ATTEND_APPOINTMENT_SECONDS
}

export const isValidAppointment = (appointment: Beginning, timestampDiff = 0) =>
  getDiffSeconds(appointment, timestampDiff) >= -2 * AFTER_CLASS_HAS_BEGUN_SECONDS

type CardKinds = Partial<Record<'hasNormalAppointments' | 'hasReadingAppointments' | 'hasSpellingsAppointments', boolean>>
type CardSizes = Partial<
  Record<'normalAppointmentsSize' | 'readingAppointmentsSize' | 'spellingsAppointmentsSize', 'large' | 'medium' | 'small' | ''>
>

/** The more kinds of cards share the home, the smaller each is. */
export const getEachAppointmentCardSize = (kinds: CardKinds): CardSizes => {
  const count = Object.values(kinds).filter(Boolean).length
  if (!count) return {}
  const size = (['large', 'medium', 'small'] as const)[count - 1]
  return {
    ...('hasNormalAppointments' in kinds && {
      normalAppointmentsSize: kinds.hasNormalAppointments ? (count === 3 ? 'medium' : size) : '',
    }),
    ...('hasReadingAppointments' in kinds && { readingAppointmentsSize: kinds.hasReadingAppointments ? size : '' }),
    ...('hasSpellingsAppointments' in kinds && { spellingsAppointmentsSize: kinds.hasSpellingsAppointments ? size : '' }),
  }
}
