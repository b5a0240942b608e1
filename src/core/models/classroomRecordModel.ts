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

/** The recorded classes of lessons, by the lesson's id. They are asked for by course, or one lesson at a time. */
export const classroomRecordModel = createModel('classroomRecord', {} as Record<string, RoomRecord[] | undefined>)
  .requests({
    getRecords: (query: { courseId?: number; lessonId?: number }) =>
      $api
        .get<Record<string, RoomRecord[] | undefined>>('/s/roomRecords/lessonRooms', { query })
        .into((known, records) => ({ ...known, ...records })),
  })
  .clearOn(learnerLeft)
