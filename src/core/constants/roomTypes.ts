import artCourse from '@/static/appointment-card/art.svg'
import readingCamp from '@/static/appointment-card/camp_reading.svg'
import spellingCamp from '@/static/appointment-card/camp_spelling.svg'
import readingCampTop from '@/static/appointment-card/camp_top_reading.svg'
import spellingCampTop from '@/static/appointment-card/camp_top_spelling.svg'
import englishCourse from '@/static/appointment-card/english.svg'
import mathCourse from '@/static/appointment-card/math.svg'
import otherCourse from '@/static/appointment-card/other.svg'
import pianoCourse from '@/static/appointment-card/piano.svg'
import readingCourse from '@/static/appointment-card/reading.svg'
import speechCourse from '@/static/appointment-card/speech.svg'
import accountCode from '@/static/code/account.svg'
import parentsAppCode from '@/static/code/parents_app.svg'
import { AppId } from './subjects'

// The kinds of class rooms, by the server's ids, and the clock of live classes.

export const ROOM_TYPE_ID_SIX = 1
export const ROOM_TYPE_ID_FOUR = 2
export const ROOM_TYPE_ID_TWO = 5
export const ROOM_TYPE_ID_ONE = 7
export const ROOM_TYPE_TWENTY_STUDENT = 13
export const ROOM_TYPE_LIVE = 14
/** Hybrid and on-site classes are not held online and have no replay. */
export const ROOM_TYPE_HYBRID = 15
export const ROOM_TYPE_ONSITE = 16
export const ROOM_TYPE_ID_ONE_NEW = 20
export const ROOM_TYPE_RECORD = 23
export const ROOM_TYPE_ID_NINE = 24

type ClassSize = 'six' | 'four' | 'two' | 'one' | 'twenty' | 'live' | 'hybrid' | 'onsite' | 'nine'
type RoomType = { id: number; name: `common:${ClassSize}Student` | 'common:oneToOne' }

export const ROOM_TYPE_INFO: Record<number, RoomType | undefined> = Object.fromEntries(
  (
    [
      [ROOM_TYPE_ID_SIX, 'common:sixStudent'],
      [ROOM_TYPE_ID_FOUR, 'common:fourStudent'],
      [ROOM_TYPE_ID_TWO, 'common:twoStudent'],
      [ROOM_TYPE_ID_ONE, 'common:oneStudent'],
      [ROOM_TYPE_TWENTY_STUDENT, 'common:twentyStudent'],
      [ROOM_TYPE_LIVE, 'common:liveStudent'],
      [ROOM_TYPE_HYBRID, 'common:hybridStudent'],
      [ROOM_TYPE_ONSITE, 'common:onsiteStudent'],
      [ROOM_TYPE_ID_ONE_NEW, 'common:oneToOne'],
      [ROOM_TYPE_RECORD, 'common:oneToOne'],
      [ROOM_TYPE_ID_NINE, 'common:nineStudent'],
    ] as const
  ).map(([id, name]) => [id, { id, name }]),
)

type Roomed = { roomTypeV2?: { id: number } | null; roomType?: { id: number } | null }

/** The text key of a class's size. Where nothing tells the room, callers say what is usual: nine learners in a camp. */
export const getRoomTypeName = ({ roomTypeV2, roomType }: Roomed, usualId = ROOM_TYPE_ID_FOUR) =>
  ROOM_TYPE_INFO[(roomTypeV2 ?? roomType)?.id ?? usualId]?.name ?? 'common:fourStudent'

export const CLASS_TYPE_INFO: Record<number, string | undefined> = {
  [ROOM_TYPE_ID_FOUR]: '1v4',
  [ROOM_TYPE_ID_ONE_NEW]: '1v1',
}

export enum DurationId {
  minute25 = 0,
  minute30 = 1,
  minute50 = 2,
}

/** Seconds before its start from which a class may be entered. */
export const ATTEND_APPOINTMENT_SECONDS = 600
/** Seconds after its start up to which a class is still called out; twice as long it can still be entered. */
export const AFTER_CLASS_HAS_BEGUN_SECONDS = 1800
/** Milliseconds, in spite of the names, for the next two. */
export const FETCH_APPOINTMENT_INTERVAL = 300_000
export const ATTEND_CLASS_CHECK_SECONDS = 60_000
export const QUIT_CLASS_CHECK_SECONDS = 120
export const ENTER_CLASS_REMIND_DELTA = [540, 360, 180]
export const ENTER_CLASS_REMIND_DELTA_MAX_OFFSET = 20
export const INTERVAL_MARGIN_SECONDS = 3

/** Subject filter of the English class history. */
export const ZARVO_APP_ID = AppId.English

export const APPOINTMENT_CARD_COLOR: Partial<Record<AppId, string>> & { default: string } = {
  default: '#69D68A',
  [AppId.Art]: '#59D8B3',
  [AppId.English]: '#7AC4FD',
  [AppId.Math]: '#FAC837',
  [AppId.Speech]: '#FCA15B',
  [AppId.Piano]: '#999BFF',
  [AppId.Reading]: '#FAC837',
}

export const APPOINTMENT_CARD_BG: Partial<Record<AppId, number>> & { default: number } = {
  default: otherCourse,
  [AppId.Art]: artCourse,
  [AppId.English]: englishCourse,
  [AppId.Math]: mathCourse,
  [AppId.Speech]: speechCourse,
  [AppId.Piano]: pianoCourse,
  [AppId.Reading]: readingCourse,
}

export const APPOINTMENT_CAMP_CARD_COLOR = { reading: '#FAC837', spelling: '#68D68A' }
export const APPOINTMENT_CAMP_CARD_BG = { reading: readingCamp, spelling: spellingCamp }
export const APPOINTMENT_CAMP_CARD_TOP_BG = { reading: readingCampTop, spelling: spellingCampTop }

/** What an empty appointment card offers to scan. */
export const APPOINTMENT_QR_CODE = { miniProgram: parentsAppCode, officialAccount: accountCode }
