import { learnerLeft } from '@/core/account/tokenModel'
import { BUSINESS_ENTITY_IDS } from '@/core/constants/app'
import { DurationId, ROOM_TYPE_ID_ONE_NEW } from '@/core/constants/roomTypes'
import { $api, graphql } from '@/core/http'
import { createModel } from '@/core/model/createModel'
import { toKey } from './toKey'
import { type ListedTutor, portrait, type TutorPortrait } from './tutorModels'

// Who can teach a lesson, and when. Times are Unix seconds.

export enum StudentLocationId {
  domestic = 0,
  abroad = 1,
}

/** Who is looked for. Where nothing is said, anybody will do. */
export type TutorSearch = {
  lessonId?: number
  /** Several, joined by commas. */
  lessonIds?: string
  /** When the tutor has to have time. */
  beginAt?: number
  /** Or on which weekdays, from 1 for Monday, and at which hours: "6,7" and "18,19". */
  days?: string
  daytimes?: string
  /** Whose days and hours these are, such as "Asia/Shanghai". */
  timezone?: string
  /** 1 by rating, 2 by lessons given, 3 by followers; else the best match comes first. */
  sortBy?: number
  roomTypeId?: number
  businessEntityId?: number
  studentLocationId?: StudentLocationId
}

const recommendation = `query recommendationTeachersV2(
  $beginAt: Int, $roomTypeId: Int, $businessEntityId: Int, $chapterId: Int, $lessonId: Int, $sortBy: Int,
  $days: String, $daytimes: String, $timezone: String, $studentLocationId: Int, $lessonIds: String
) {
  recommendationTeachersV2(
    beginAt: $beginAt, roomTypeId: $roomTypeId, businessEntityId: $businessEntityId, chapterId: $chapterId,
    lessonId: $lessonId, sortBy: $sortBy, days: $days, daytimes: $daytimes, timezone: $timezone,
    studentLocationId: $studentLocationId, lessonIds: $lessonIds
  ) { teacher { ${portrait} } performance { teacherRating180d } }
}`

export type RecommendedTeacher = ListedTutor & { teacher: TutorPortrait }
type TutorLists = Record<string, RecommendedTeacher[] | undefined>

/** Who can teach, by what was looked for. */
export const recommendTeacherListModel = createModel('recommendTeacherList', {} as TutorLists)
  .requests({
    getTeacherList: (search: TutorSearch) =>
      $api
        .get<{ recommendationTeachersV2: RecommendedTeacher[] | null }>('/s/graphql', {
          query: graphql(recommendation, {
            businessEntityId: BUSINESS_ENTITY_IDS.z_arvo,
            roomTypeId: ROOM_TYPE_ID_ONE_NEW,
            studentLocationId: StudentLocationId.abroad,
            ...search,
            // The lesson alone decides.
            chapterId: 0,
          }),
        })
        .into((lists: TutorLists, { recommendationTeachersV2 }) => {
          lists[toKey(search)] = (recommendationTeachersV2 ?? []).filter(({ teacher }) => teacher)
        }),
  })
  .methods(({ use }) => ({ useTutors: (search: TutorSearch) => use((lists) => lists[toKey(search)]) }))
  .clearOn(learnerLeft)

/** An hour of a tutor; with the status 0 it is taken. */
export type TeacherSlot = { status: number | string; beginAt: number }

const freeHours = `query recommendationTeacherSlotsV2(
  $id: Int, $lessonId: Int, $businessEntityId: Int, $studentLocationId: Int, $duration: Int
) {
  recommendationTeacherSlotsV2(
    id: $id, lessonId: $lessonId, businessEntityId: $businessEntityId, studentLocationId: $studentLocationId, duration: $duration
  ) { status beginAt }
}`

/** Hours for a class of another length, or for another entity or place, than the usual one. */
export type SlotKind = { duration?: DurationId; businessEntityId?: number; studentLocationId?: StudentLocationId }
type Slots = Record<string, TeacherSlot[] | undefined>

/** The hours of tutors, by the tutor and what they are for. */
export const teacherSlotsModel = createModel('teacherSlots', {} as Slots)
  .requests({
    fetchTeacherSlots: (id: number, lessonId: number, kind: SlotKind = {}) =>
      $api
        .get<{ recommendationTeacherSlotsV2: TeacherSlot[] | null }>('/s/graphql', {
          query: graphql(freeHours, {
            id,
            lessonId,
            businessEntityId: BUSINESS_ENTITY_IDS.z_arvo,
            studentLocationId: StudentLocationId.abroad,
            duration: DurationId.minute30,
            ...kind,
          }),
        })
        .into((slots: Slots, { recommendationTeacherSlotsV2 }) => {
          slots[toKey({ id, ...kind })] = recommendationTeacherSlotsV2 ?? []
        }),
  })
  .methods(({ use }) => ({ useSlots: (id: number, kind?: SlotKind) => use((slots) => slots[toKey({ id, ...kind })]) }))
