import { omitBy } from 'es-toolkit'
import { learnerLeft } from '../account/tokenModel'
import type { CLASSROOM_RECORD_TEACHER_TYPE } from '../constants/lessons'
import { $api } from '../http'
import { createModel } from '../model/createModel'

/** One recording of a lesson. */
export type RoomRecord = {
  courseId: number
  lessonId: number
  teacherType: CLASSROOM_RECORD_TEACHER_TYPE
  /** Which of the lesson's recordings it is. */
  videoIndex: number
}

type Records = Record<string, RoomRecord[] | undefined>

/** The recorded classes of lessons, by the lesson's id. They are asked for by course, or one lesson at a time. */
export const classroomRecordModel = createModel('classroomRecord', {} as Records)
  .requests({
    getRecords: ({ courseId, lessonId }: { courseId?: number; lessonId?: number }) =>
      $api.get<Records>('/s/roomRecords/lessonRooms', { query: { courseId, lessonId } }).into((known: Records, records) => ({
        // It says nothing of others; what it leaves out is no longer kept.
        ...omitBy(known, (list) => list?.[0]?.courseId === courseId || list?.[0]?.lessonId === lessonId),
        ...records,
      })),
  })
  .clearOn(learnerLeft)
