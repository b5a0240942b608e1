import blueBody from '@/static/theatre/blue_body.svg'
import blueLock from '@/static/theatre/blue_lock.svg'
import blueSign from '@/static/theatre/blue_sign.svg'
import blueStand from '@/static/theatre/blue_stand.svg'
import brownBody from '@/static/theatre/brown_body.svg'
import brownLock from '@/static/theatre/brown_lock.svg'
import brownSign from '@/static/theatre/brown_sign.svg'
import brownStand from '@/static/theatre/brown_stand.svg'
import greenBody from '@/static/theatre/green_body.svg'
import greenLock from '@/static/theatre/green_lock.svg'
import greenSign from '@/static/theatre/green_sign.svg'
import greenStand from '@/static/theatre/green_stand.svg'
import pinkBody from '@/static/theatre/pink_body.svg'
import pinkLock from '@/static/theatre/pink_lock.svg'
import pinkSign from '@/static/theatre/pink_sign.svg'
import pinkStand from '@/static/theatre/pink_stand.svg'
import purpleBody from '@/static/theatre/purple_body.svg'
import purpleLock from '@/static/theatre/purple_lock.svg'
import purpleSign from '@/static/theatre/purple_sign.svg'
import purpleStand from '@/static/theatre/purple_stand.svg'
import yellowBody from '@/static/theatre/yellow_body.svg'
import yellowLock from '@/static/theatre/yellow_lock.svg'
import yellowSign from '@/static/theatre/yellow_sign.svg'
import yellowStand from '@/static/theatre/yellow_stand.svg'
import { CategoryType } from './materialExhibitionModel'

/** The stand, who stands on it, the same asleep, and the sign of the theatre. */
type CategorySource = { basic: number; body: number; lock: number; logo: number }

const yellow = { basic: yellowStand, body: yellowBody, lock: yellowLock, logo: yellowSign }
const sources: Record<number, CategorySource | undefined> = {
  [CategoryType.YELLOW]: yellow,
  [CategoryType.BLUE]: { basic: blueStand, body: blueBody, lock: blueLock, logo: blueSign },
  [CategoryType.PURPLE]: { basic: purpleStand, body: purpleBody, lock: purpleLock, logo: purpleSign },
  [CategoryType.PINK]: { basic: pinkStand, body: pinkBody, lock: pinkLock, logo: pinkSign },
  [CategoryType.GREEN]: { basic: greenStand, body: greenBody, lock: greenLock, logo: greenSign },
  [CategoryType.BROWN]: { basic: brownStand, body: brownBody, lock: brownLock, logo: brownSign },
}

/** A kind that is newer than the app looks like the first one. */
export const getCategorySource = (id: number) => sources[id] ?? yellow
