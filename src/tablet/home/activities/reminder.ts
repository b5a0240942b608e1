import dayjs from 'dayjs'
import type { ActivityButtonEntry } from '@/core/constants/activities'
import { storage } from '@/core/storage'
import { isInWeek } from '@/core/utils'

const mostInAWeek = 3

/** What is remembered of a picture that popped up: which reminder it was, or how often it came this week. */
type Reminded = string | { remindCount: number; remindTime: number }

const getNext = (last: Reminded | undefined, { remindTime, remindCount }: ActivityButtonEntry): Reminded | undefined => {
  if (!remindCount) return last === remindTime ? undefined : remindTime
  const first = { remindCount: 1, remindTime: dayjs().unix() }
  if (typeof last !== 'object' || !isInWeek(last.remindTime)) return first
  const wasToday = dayjs.unix(last.remindTime).isSame(dayjs(), 'day')
  return wasToday || last.remindCount >= mostInAWeek ? undefined : { ...first, remindCount: last.remindCount + 1 }
}

/** When a campaign's picture may pop up by itself now, gives what remembers that it did. */
export const getDueReminder = async (entry: ActivityButtonEntry) => {
  const { remindTime, remindStorageKey: key } = entry
  if (!remindTime || !key || !dayjs().isAfter(remindTime)) return undefined
  const next = getNext(await storage.load<Reminded>(key).catch(() => undefined), entry)
  return next && (() => storage.save({ key, data: next, expires: null }))
}
