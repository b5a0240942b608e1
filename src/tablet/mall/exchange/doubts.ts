import { userModel } from '@/core/models/userModel'
import { STORAGE_EXCHANGES_IN_DOUBT, storage } from '@/core/storage'

// Exchanges of which nobody knows what became, for when the app is closed before anybody does. They are dated by the school's
// clock: the tablet's may be set meanwhile.

/** Later the same wish is a new one, in milliseconds. */
export const wishLasts = 3_600_000

/** The school's clock is known but for the time that its reply took. */
const inaccuracy = 60_000

type Doubt = { since: number; triedAt: number }

const getKey = () => `${STORAGE_EXCHANGES_IN_DOUBT}-${userModel.get().id}`
const getLead = () => (userModel.get().timestampDiff ?? 0) * 1000

/** Tells wishes apart, and gives no address away. */
const toMark = (wish: string) =>
  String([...wish].reduce((mark, character) => (Math.imul(mark, 31) + character.charCodeAt(0)) | 0, 0))

export const createMemory = (wish: string) => {
  const record = { key: getKey(), id: toMark(wish) }
  return {
    load: async () => {
      const doubt = await storage.load<Doubt>(record.key, record.id).catch(() => undefined)
      if (!doubt) return undefined
      // The tablet's clock may have been set since the school last told the time.
      await userModel.getUserInfo().catch(() => {})
      const age = Date.now() - getLead() - doubt.triedAt
      return age > -inaccuracy && age <= wishLasts ? doubt.since + getLead() : undefined
    },
    keep: (since: number) => {
      const doubt: Doubt = { since: since - getLead(), triedAt: Date.now() - getLead() }
      // On a full tablet it lasts as long as the app is open.
      return storage.save({ ...record, data: doubt, expires: null }).catch(() => {})
    },
    forget: () => void storage.remove(record.key, record.id),
  }
}

/** The learner sees in the list what became of them. */
export const forgetDoubts = () => void storage.clearMapForKey(getKey()).catch(() => {})
