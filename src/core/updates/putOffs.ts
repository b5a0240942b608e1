import dayjs from 'dayjs'
import { device } from '@/platform/device'
import { STORAGE_UPGRADE_TIMESTAMP_LIMIT, storage } from '../storage'

// On which days a learner has put off the update of the installed shell. The next shell starts with a clean sheet.

const key = `${STORAGE_UPGRADE_TIMESTAMP_LIMIT}-${device.shellVersion}`
const getToday = () => dayjs().format('YYYY-MM-DD')
const loadDays = () => storage.load<string[]>(key).catch((): string[] => [])

export const putUpdateOff = async () => {
  storage.save({ key, data: [...(await loadDays()), getToday()], expires: null })
}

/**
 * Whether the start-up offers a newer shell, and whether it can still be put off. An optional update is offered until
 * somebody did; a compulsory one once a day, and for good after it was put off twice.
 */
export const getUpdateOffer = async (isCompulsory: boolean) => {
  const days = await loadDays()
  if (!isCompulsory) return { isDue: days.length === 0, isForced: false }
  return { isDue: !days.includes(getToday()) || days.length > 2, isForced: days.length >= 2 }
}
