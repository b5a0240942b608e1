import { minBy } from 'es-toolkit'
import {
  AFTER_CLASS_HAS_BEGUN_SECONDS,
  ATTEND_APPOINTMENT_SECONDS,
  ENTER_CLASS_REMIND_DELTA,
  ENTER_CLASS_REMIND_DELTA_MAX_OFFSET,
  INTERVAL_MARGIN_SECONDS,
} from '@/core/constants/classClock'
import { AppId } from '@/core/constants/subjects'
import { getRandomNumberByRange } from '@/core/utils'

// When a class calls its learners. All times are Unix seconds of the school's clock.

type Booked = { beginAt: number; appId: AppId; status: number }

/** A class of this status calls nobody. */
const silent = 3

/** How long before a class to remind. All but the last time differ from tablet to tablet, so that not all ask the school at once. */
export const drawOffsets = () => {
  const shift = getRandomNumberByRange(0, ENTER_CLASS_REMIND_DELTA_MAX_OFFSET) * (Math.random() < 0.5 ? -1 : 1)
  const last = ENTER_CLASS_REMIND_DELTA.length - 1
  return ENTER_CLASS_REMIND_DELTA.map((offset, index) => (index < last ? offset + shift : offset))
}

/** The times at which the next class will call, soonest first. The classes of the reading camp only call once they have begun. */
export const planReminders = (appointments: Booked[], offsets: number[], now: number) => {
  const isAhead = ({ appId, beginAt }: Booked) => appId !== AppId.Reading && beginAt - now > Math.min(...offsets)
  const next = minBy(appointments.filter(isAhead), ({ beginAt }) => beginAt)
  return next ? offsets.map((offset) => next.beginAt - offset).filter((time) => time - now > INTERVAL_MARGIN_SECONDS) : []
}

/** Whether a planned time is so near that it is worth waiting for. */
export const isNear = (time: number | undefined, now: number) =>
  time !== undefined && time > now && time - now <= ATTEND_APPOINTMENT_SECONDS

export const isDue = ({ status, beginAt, appId }: Booked, now: number) => {
  const secondsToGo = beginAt - now
  const earliest = appId === AppId.Reading ? -1 : ATTEND_APPOINTMENT_SECONDS
  return status !== silent && secondsToGo <= earliest && secondsToGo >= -AFTER_CLASS_HAS_BEGUN_SECONDS
}
