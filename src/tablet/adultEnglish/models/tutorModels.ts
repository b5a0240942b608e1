import { learnerLeft } from '@/core/account/tokenModel'
import { BUSINESS_ENTITY_IDS } from '@/core/constants/app'
import { DurationId, ROOM_TYPE_ID_ONE_NEW } from '@/core/constants/roomTypes'
import { AppId } from '@/core/constants/subjects'
import { $api, type ApiFailure, ApiShowType, createOnceOnly, FOLLOWED_LIMIT, graphql } from '@/core/http'
import { createModel } from '@/core/model/createModel'

// The tutors whom adults book and follow. Times are Unix seconds.

export enum StudentLocationId {
  domestic = 0,
  abroad = 1,
}

type Performance = { teacherRating180d: number }
type TutorSummary = { id: number; nickname: string; headerSmall: string; countryId: number; teachingCount: number }
/** What a row in a list of tutors tells. */
export type ListedTutor = { teacher: TutorSummary; performance: Performance | null }
export type FollowedTeacher = ListedTutor & { teacherId: number }

export type TeacherInfo = TutorSummary & {
  bio: string
  teachingDays: number
  follow: { following: number; isFollowed: boolean } | null
  teacherRecord: {
    countryEn: string
    state: string
    city: string
    /** The address of a film in which the tutor says hello. */
    introVideo: string
    lifePhotos: string[] | null
  } | null
  performance: Performance | null
}

/** An hour of a tutor; with the status 0 it is taken. */
export type TeacherSlot = { status: number | string; beginAt: number }

const summary = 'id nickname headerSmall countryId teachingCount'

const recommendation = `query recommendationTeachersV2(
  $roomTypeId: Int, $businessEntityId: Int, $chapterId: Int, $lessonId: Int, $studentLocationId: Int
) {
  recommendationTeachersV2(
    roomTypeId: $roomTypeId, businessEntityId: $businessEntityId, chapterId: $chapterId, lessonId: $lessonId,
    studentLocationId: $studentLocationId
  ) { teacher { ${summary} } performance { teacherRating180d } }
}`

/** Who can teach which lesson, the best match first. */
export const recommendTeacherListModel = createModel('recommendTeacherList', {} as Record<number, ListedTutor[] | undefined>)
  .requests({
    getTeacherList: (lessonId: number) =>
      $api
        .get<{ recommendationTeachersV2: ListedTutor[] | null }>('/s/graphql', {
          query: graphql(recommendation, {
            businessEntityId: BUSINESS_ENTITY_IDS.z_arvo,
            roomTypeId: ROOM_TYPE_ID_ONE_NEW,
            studentLocationId: StudentLocationId.abroad,
            lessonId,
            // The lesson alone decides.
            chapterId: 0,
          }),
        })
        .into((lessons: Record<number, ListedTutor[] | undefined>, { recommendationTeachersV2 }) => {
          lessons[lessonId] = (recommendationTeachersV2 ?? []).filter(({ teacher }) => teacher)
        }),
  })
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
    ${summary} bio teachingDays
    follow { following isFollowed }
    teacherRecord { countryEn state city introVideo lifePhotos }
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

    /** Follows a tutor, or no longer. Answers false where the learner follows as many as one can. */
    switchFollowing: async (id: number) => {
      const isWanted = !get()[id]?.follow?.isFollowed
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
    result { id student { id nickname avatar } rating review beginAt }
  }
}`

/** What a learner wrote about a tutor after a class. */
export type TeacherFeedback = {
  id: number
  student: { id: number; nickname: string; avatar: string } | null
  rating: number
  review: string
  beginAt: number
}
export type FeedbackPage = { total: number; page: number; pageSize: number; result: TeacherFeedback[] }

export const teacherFeedbackModel = createModel('teacherFeedback', null).requests({
  fetchTeacherFeedbackList: (teacherId: number, page: number, pageSize: number) =>
    $api.get<{ teacherFeedbacks: FeedbackPage }>('/s/graphql', {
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

/** The hours of tutors, by the tutor's id. */
export const teacherSlotsModel = createModel('teacherSlots', {} as Record<number, TeacherSlot[] | undefined>)
  .requests({
    fetchTeacherSlots: (id: number, lessonId: number) =>
      $api
        .get<{ recommendationTeacherSlotsV2: TeacherSlot[] | null }>('/s/graphql', {
          query: graphql(freeHours, {
            id,
            lessonId,
            businessEntityId: BUSINESS_ENTITY_IDS.z_arvo,
            studentLocationId: StudentLocationId.abroad,
            duration: DurationId.minute30,
          }),
        })
        .into((tutors: Record<number, TeacherSlot[] | undefined>, { recommendationTeacherSlotsV2 }) => {
          tutors[id] = recommendationTeacherSlotsV2 ?? []
        }),
  })
  .methods(({ use }) => ({ useSlots: (id?: number) => use((tutors) => (id === undefined ? undefined : tutors[id])) }))
