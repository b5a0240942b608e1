import { getAppIdsFromCountry } from '@/i18n'
import { learnerLeft } from '../account/tokenModel'
import type { CocosProd } from '../constants/classroom'
import type { AppId } from '../constants/subjects'
import { $api, graphql } from '../http'
import { createModel } from '../model/createModel'
import { fillNames } from '../utils/names'

type Named = { id: number; name: string }
export type Teacher = { id: number; nickname: string; headerSmall: string }

/** A booked class. Times are Unix seconds of the server's clock, pictures are paths on the resource server. */
export type IncomingAppointment = {
  id: number
  scheduleId: number
  roomId: number
  status: number
  beginAt: number
  endAt: number
  lesson: Named & {
    nameEn: string
    logoUri: string
    logoHDUri: string
    chapterIndex: number
    chapterName: string
    books: { id: number }[]
    trial: boolean
  }
  roomType: Named | null
  roomTypeV2: Named | null
  course: Named & { nameEn: string; seriesId: number; logoUri: string; meta: { cocosProd: CocosProd } | null }
  teacher: Teacher
  lessonDetail: Named & {
    nameEn: string
    logoUri: string
    logoHDUri: string
    coverUri: string
    review: boolean
    trial: boolean
    previewHD: string[]
    chapter: { id: number }
  }
  appId: AppId
  businessEntityId: number
}

const incomingAppointments = `query incomingAppointments($appIds: String) {
  incomingAppointments(appIds: $appIds) {
    id scheduleId roomId status beginAt endAt
    lesson { id name nameEn logoUri logoHDUri chapterIndex chapterName books { id } trial }
    roomType { id name }
    roomTypeV2 { id name }
    course { id name nameEn seriesId logoUri meta { cocosProd } }
    teacher { id nickname headerSmall }
    lessonDetail { id name nameEn logoUri logoHDUri coverUri review trial previewHD chapter { id } }
    appId businessEntityId
  }
}`

/** A class of which the school could not tell everything takes no other away. */
export const fillRecords = <T extends { lesson: object; course: object; lessonDetail: object }>(record: T): T => ({
  ...record,
  lesson: { ...record.lesson },
  course: fillNames({ ...record.course }),
  lessonDetail: { ...record.lessonDetail },
})

/** The classes the learner has booked. Whoever books or cancels one asks for the list again. */
export const appointmentModel = createModel('appointment', [] as IncomingAppointment[])
  .requests({
    getAppointment: (useThrottle = false, appIds = getAppIdsFromCountry()) =>
      $api
        .get<{ incomingAppointments: IncomingAppointment[] }>('/s/graphql', {
          query: graphql(incomingAppointments, { appIds: appIds.join(',') }),
          throttle: useThrottle ? 60_000 : 0,
        })
        .into((_, reply) => reply.incomingAppointments.map(fillRecords)),

    createAppointmentWithSchedule: (scheduleId: number, payByWallet = 0) =>
      $api.post(`/s/schedules/${scheduleId}/appointments`, {
        body: { payByWallet, studentCouponId: 0, studentVipCardId: 0, buyVipCardId: 0 },
      }),

    createAppointmentWithTeacher: (
      teacherId: number,
      body: { courseId: number; lessonId: number; beginAt: number; businessEntityId: number },
    ) => $api.post(`/s/schedules/teachers/${teacherId}/appointments`, { body }),

    cancelAppointment: (id: number) => $api.delete(`/s/appointments/${id}`),
    urgentCancelAppointment: (id: number) => $api.delete(`/s/appointments/${id}/urgent`),
  })
  .clearOn(learnerLeft)
