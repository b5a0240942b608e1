import { learnerLeft } from '@/core/account/tokenModel'
import { BUSINESS_ENTITY_IDS } from '@/core/constants/app'
import { DurationId, ROOM_TYPE_ID_ONE_NEW } from '@/core/constants/roomTypes'
import { AppId } from '@/core/constants/subjects'
import { $api, type ApiFailure, ApiShowType, createOnceOnly, FOLLOWED_LIMIT, graphql } from '@/core/http'
import { createModel } from '@/core/model/createModel'
import { toKey } from './toKey'

// The tutors whom adults book and follow. Times are Unix seconds.

export enum StudentLocationId {
  domestic = 0,
  abroad = 1,
}

type Performance = { teacherRating180d: number }
type TutorSummary = {
  id: number
  nickname: string
  headerSmall: string
  /** One of `GENDER_…`. */
  gender: number
  countryId: number
  age: number
  teachingCount: number
}
/** What a row in a list of tutors tells. */
export type ListedTutor = { teacher: TutorSummary; performance: Performance | null }
export type FollowedTeacher = ListedTutor & { teacherId: number }

type TutorPortrait = TutorSummary & {
  username: string
  bio: string
  teachingDays: number
  follow: { following: number; isFollowed: boolean } | null
}
export type RecommendedTeacher = ListedTutor & { teacher: TutorPortrait }

export type TeacherInfo = TutorPortrait & {
  givenName: string
  familyName: string
  middleName: string
  headerLarge: string
  address: string
  status: { employed: boolean; outerDisplay: boolean } | null
  experiences?: { id: string; type: number; period: number; institution: string; title: string }[]
  certificates?: { name: string }[]
  teacherRecord: {
    id: number
    teacherId: number
    gender: number
    certificateHolderName: string
    country: string
    countryEn: string
    state: string
    city: string
    avatar: string
    highestDegree: string
    subject: string
    recordNumber: string
    /** The address of a film in which the tutor says hello. */
    introVideo: string
    introAudio: string
    lifePhotos: string[] | null
  } | null
  performance: Performance | null
}

/** An hour of a tutor; with the status 0 it is taken. */
export type TeacherSlot = { status: number | string; beginAt: number }

const summary = 'id nickname headerSmall gender countryId age teachingCount'
const portrait = `${summary} username bio teachingDays follow { following isFollowed }`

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

const followed = `query followedTeacherList {
  followedTeacherList { teacherId teacher { ${summary} } performance { teacherRating180d } }
}`

/** The tutors whom the learner follows. */
export const followedTeacherListModel = createModel('followedTeacherList', [] as FollowedTeacher[])
  .requests({
    fetchMyFollowedTeachers: () =>
      $api
        .get<{ followedTeacherList: FollowedTeacher[] | null }>('/s/graphql', { query: graphql(followed, {}) })
        .into((_, { followedTeacherList }) => (followedTeacherList ?? []).filter(({ teacher }) => teacher)),
  })
  .clearOn(learnerLeft)

const profile = `query teacher($id: Int!) {
  teacher(id: $id) {
    ${portrait} givenName familyName middleName headerLarge address
    status { employed outerDisplay }
    experiences { id type period institution title }
    certificates { name }
    teacherRecord {
      id teacherId gender certificateHolderName country countryEn state city avatar
      highestDegree subject recordNumber introVideo introAudio lifePhotos
    }
    performance { teacherRating180d }
  }
}`

type Tutors = Record<number, TeacherInfo | undefined>
/** The count is the school's; until it is asked again it follows the learner's own step. */
const setFollowed = (id: number, isFollowed: boolean) => (tutors: Tutors) => {
  const { follow } = tutors[id] ?? {}
  if (!follow || follow.isFollowed === isFollowed) return
  follow.isFollowed = isFollowed
  follow.following += isFollowed ? 1 : -1
}
const followPath = (id: number) => `/s/recommendations/orbix/teachers/${id}/follow`

/** Tutors by their id, so that one who answers late never shows in place of another. */
export const teacherModel = createModel('teacher', {} as Tutors)
  .requests({
    fetchTeacherInfo: (id: number) =>
      $api
        .get<{ teacher?: TeacherInfo }>('/s/graphql', { query: graphql(profile, { id }) })
        .into((tutors: Tutors, { teacher }) => {
          // Nobody follows a tutor of whom the school says nothing.
          tutors[id] = teacher && { ...teacher, follow: { following: 0, isFollowed: false, ...teacher.follow } }
        }),
    follow: (id: number) => $api.post(followPath(id), { payload: { showType: ApiShowType.Toast } }).into(setFollowed(id, true)),
    unFollow: (id: number) => $api.delete(followPath(id)).into(setFollowed(id, false)),
  })
  .methods(({ get, use, fetchTeacherInfo, follow, unFollow }) => ({
    useTeacher: (id?: number) => use((tutors) => (id === undefined ? undefined : tutors[id])),

    /**
     * Follows a tutor, or no longer if `isFollowed`, which a list may know of one whose profile is not there. Answers false
     * where the learner follows as many as one can.
     */
    followTeacher: async (id: number, isFollowed = !!get()[id]?.follow?.isFollowed) => {
      const isWanted = !isFollowed
      try {
        await createOnceOnly()(
          () => (isWanted ? follow(id) : unFollow(id)),
          async () => !!(await fetchTeacherInfo(id)).response.teacher?.follow?.isFollowed === isWanted,
        )
      } catch (failure) {
        if ((failure as ApiFailure).businessCode === FOLLOWED_LIMIT) return false
        throw failure
      }
      followedTeacherListModel.fetchMyFollowedTeachers()
      return true
    },
  }))
  .clearOn(learnerLeft)

const feedbacks = `query teacherFeedbacks($teacherId: Int!, $page: Int, $pageSize: Int, $appId: Int) {
  teacherFeedbacks(teacherId: $teacherId, page: $page, pageSize: $pageSize, appId: $appId) {
    total page pageSize
    result {
      id studentId student { id nickname avatar } rating review
      course { id level name abbreviation seriesId } lesson { id name } beginAt
    }
  }
}`

/** What a learner wrote about a tutor after a class. */
export type TeacherFeedback = {
  id: number
  studentId: number
  student: { id: number; nickname: string; avatar: string } | null
  rating: number
  review: string
  course: { id: number; level: number; name: string; abbreviation: string; seriesId: number } | null
  lesson: { id: number; name: string } | null
  beginAt: number
}
export type FeedbackPage = { total: number; page: number; pageSize: number; result: TeacherFeedback[] }

export const teacherFeedbackModel = createModel('teacherFeedback', null).requests({
  fetchTeacherFeedbackList: (teacherId: number, page: number, pageSize: number) =>
    $api.get<{ teacherFeedbacks?: FeedbackPage }>('/s/graphql', {
      query: graphql(feedbacks, { teacherId, page, pageSize, appId: AppId.English }),
    }),
})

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
