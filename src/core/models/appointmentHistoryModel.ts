import { learnerLeft } from '../account/tokenModel'
import type { WORKS_STATUS } from '../constants/lessons'
import { AppId } from '../constants/subjects'
import { $api, graphql } from '../http'
import { createModel } from '../model/createModel'
import { fillRecords, type Teacher } from './appointmentModel'

/** A class that is over. Times are Unix seconds, pictures and films are paths on the resource server. */
export type AppointmentHistoryRecord = {
  id: number
  roomId: number
  beginAt: number
  endAt: number
  /** The learner missed it. */
  isAbsent: boolean
  teacherId: number
  /** How far the teacher is with the art work of that class. */
  worksReviewStatus: WORKS_STATUS | null
  lesson: {
    id: number
    name: string
    logoUri: string
    logoHDUri: string
    review: boolean
    trial: boolean
    bonusScene: string[]
    bonusSceneSD: string[]
    chapterIndex: number
    chapterName: string
  }
  roomTypeV2: { id: number; name: string; maxStudentCount: number } | null
  course: { id: number; name: string; nameEn: string; seriesId: number; level: number; logoUri: string }
  /** What the teacher wrote about the learner. */
  review: {
    id: number
    overall: string
    participation: string
    recordText: string
    pronunciation: string
    grammar: string
    vocabulary: string
    notes: string
  } | null
  progress: {
    lessonId: number
    roomId: number
    preTestProgress: number
    testProgress: number
    testSummary: { testAt: number } | null
    homework: { reviewedAt: number } | null
  } | null
  teacher: Teacher
  lessonDetail: {
    id: number
    name: string
    nameEn: string
    logoUri: string
    logoHDUri: string
    coverUri: string
    review: boolean
    trial: boolean
    previewHD: string[]
    chapter: { id: number }
  }
}

const appointmentHistory = `query appointmentHistory(
  $appIds: String, $startDate: String, $endDate: String, $page: Int, $pageSize: Int, $courseId: Int
) {
  appointmentHistory(
    appIds: $appIds, startDate: $startDate, endDate: $endDate, page: $page, pageSize: $pageSize, courseId: $courseId
  ) {
    total page pageSize
    result {
      id roomId beginAt endAt isAbsent teacherId worksReviewStatus
      lesson { id name logoUri logoHDUri review trial bonusScene bonusSceneSD chapterIndex chapterName }
      roomTypeV2 { id name maxStudentCount }
      course { id name nameEn seriesId level logoUri }
      review { id overall participation recordText pronunciation grammar vocabulary notes }
      progress { lessonId roomId preTestProgress testProgress testSummary { testAt } homework { reviewedAt } }
      teacher { id nickname headerSmall }
      lessonDetail { id name nameEn logoUri logoHDUri coverUri review trial previewHD chapter { id } }
    }
  }
}`

type HistoryPage = { total: number; page: number; pageSize: number; result: AppointmentHistoryRecord[] }
type HistoryQuery = {
  page?: number
  pageSize?: number
  /** Days, such as "2026-03-31"; an empty one sets no limit. */
  startDate?: string
  endDate?: string
  appId?: AppId
  courseId?: number
  /** May be answered from the last reply. */
  cache?: boolean
}

/** The classes that a learner has had: those that were asked for last. */
export const appointmentHistoryModel = createModel('appointmentHistory', [] as AppointmentHistoryRecord[])
  .requests({
    getAppointmentHistory: ({
      page = 1,
      pageSize = 10,
      startDate = '',
      endDate = '',
      appId = AppId.English,
      courseId,
      cache = false,
    }: HistoryQuery = {}) =>
      $api
        .get<{ appointmentHistory?: HistoryPage }>('/s/graphql', {
          query: graphql(appointmentHistory, { appIds: String(appId), startDate, endDate, page, pageSize, courseId }),
          throttle: cache ? 300_000 : 0,
        })
        .into((_, { appointmentHistory }) => (appointmentHistory?.result ?? []).map(fillRecords)),

    getAppointmentHistoryByLessonId: (lessonId: number, appId: AppId, useThrottle = false) =>
      $api
        .get<{ result: AppointmentHistoryRecord[] }>('/s/appointments/history', {
          query: { lessonId, appIds: appId },
          throttle: useThrottle ? 60_000 : 0,
        })
        // It says nothing of other lessons.
        .into((known: AppointmentHistoryRecord[], { result = [] }) => [
          ...result.map(fillRecords),
          ...known.filter(({ lesson }) => lesson.id !== lessonId),
        ]),
  })
  .clearOn(learnerLeft)
