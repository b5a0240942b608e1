import { BUSINESS_ENTITY_IDS } from '@/core/constants/app'
import { type DurationId, ROOM_TYPE_ID_FOUR } from '@/core/constants/roomTypes'
import { $api } from '@/core/http'
import { createModel } from '@/core/model/createModel'
import { userModel } from '@/core/models/userModel'
import { toKey } from './toKey'

/** A class that the school has planned, and how many seats are free in it. */
export type LessonSchedule = { id: number; beginAt: number; remainSeat: number }

/** What is not as usual: classes for four, given from `locationId`, to where the learner is. */
export type ClassKind = {
  roomTypeId?: number
  durationId?: DurationId
  businessEntityId?: number
  locationId?: number
  studentLocationId?: number
  vacation?: number
}
type Schedules = Record<string, LessonSchedule[] | undefined>

/** The planned classes of a lesson by day, such as "2026-03-31", and kind: an answer that comes late stays with its own day. */
export const scheduleModel = createModel('schedule', {} as Schedules)
  .requests({
    getSchedules: (lessonId: number, date: string, kind: ClassKind = {}) =>
      $api
        .get<LessonSchedule[] | undefined>(`/s/lessons/${lessonId}/schedules`, {
          query: {
            date,
            roomTypeId: ROOM_TYPE_ID_FOUR,
            businessEntityId: BUSINESS_ENTITY_IDS.z_arvo,
            locationId: 1,
            studentLocationId: userModel.get().locationId as number | null | undefined,
            vacation: userModel.get().vacation as number | null | undefined,
            ...kind,
          },
        })
        .into((all: Schedules, schedules) => {
          all[toKey({ lessonId, date, ...kind })] = schedules ?? []
        }),
  })
  .methods(({ use }) => ({
    useSchedules: (lessonId: number, date: string, kind?: ClassKind) => use((all) => all[toKey({ lessonId, date, ...kind })]),
  }))
