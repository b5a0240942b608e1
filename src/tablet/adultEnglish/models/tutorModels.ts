import { learnerLeft } from '@/core/account/tokenModel'
import { AppId } from '@/core/constants/subjects'
import { $api, type ApiFailure, ApiShowType, createOnceOnly, FOLLOWED_LIMIT, graphql } from '@/core/http'
import { createModel } from '@/core/model/createModel'

// The tutors whom adults book and follow. Times are Unix seconds.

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

export type TutorPortrait = TutorSummary & {
  username: string
  bio: string
  teachingDays: number
  follow: { following: number; isFollowed: boolean } | null
}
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

const summary = 'id nickname headerSmall gender countryId age teachingCount'
export const portrait = `${summary} username bio teachingDays follow { following isFollowed }`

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
