import { AppId } from './subjectIds'

// The kinds of class rooms, by the server's ids.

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

/** Subject filter of the English class history. */
export const ZARVO_APP_ID = AppId.English
