import { BUSINESS_ENTITY_IDS } from '@/core/constants/app'
import { ROOM_TYPE_ID_FOUR } from '@/core/constants/roomTypes'
import { $api } from '@/core/http'
import { createModel } from '@/core/model/createModel'
import { userModel } from '@/core/models/userModel'

/** A class that the school has planned, and how many seats are free in it. */
export type LessonSchedule = { id: number; beginAt: number; remainSeat: number }

/** Where the classes are given from. */
const locationId = 1

/** The planned classes of a lesson by day, such as "2026-03-31": an answer that comes late stays with its own day. */
export const scheduleModel = createModel('schedule', {} as Record<string, LessonSchedule[] | undefined>)
  .requests({
    getSchedules: (lessonId: number, date: string) =>
      $api
        .get<LessonSchedule[] | undefined>(`/s/lessons/${lessonId}/schedules`, {
          query: {
            date,
            roomTypeId: ROOM_TYPE_ID_FOUR,
            businessEntityId: BUSINESS_ENTITY_IDS.z_arvo,
            locationId,
            studentLocationId: userModel.get().locationId as number | null | undefined,
            vacation: userModel.get().vacation as number | null | undefined,
          },
        })
        .into((days: Record<string, LessonSchedule[] | undefined>, schedules) => {
          days[`${lessonId}/${date}`] = schedules ?? []
        }),
  })
  .methods(({ use }) => ({
    useSchedules: (lessonId: number, date: string) => use((days) => days[`${lessonId}/${date}`]),
  }))
