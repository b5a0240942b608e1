import { learnerLeft } from '../account/tokenModel'
import { CLASSROOM_RECORD_TEACHER_TYPE } from '../constants/lessons'
import { $api } from '../http'
import { createModel } from '../model/createModel'
import { classroomRecordModel, type RoomRecord } from './classroomRecordModel'

/** What a learner may watch after a lesson. */
export type LessonReview = {
  id: number
  roomId: number
  unlocked: boolean
  /** When it can be watched, in Unix seconds. */
  beginAt: number
  lessonId: number
  courseId: number
}
export type LessonReviews = { cn?: LessonReview; foreign?: LessonReview }
export type LessonRecord = LessonReview & Pick<RoomRecord, 'teacherType' | 'videoIndex'>

/** The reviews of the lesson that was asked for last. */
export const lessonReviewModel = createModel('lessonReview', {} as LessonReviews)
  .requests({
    getLessonReview: (lessonId: number) =>
      $api.get<LessonReviews>('/s/appointments/reviews', { query: { lessonId } }).into((_, reviews) => reviews),
  })
  .clearOn(learnerLeft)

type Records = Record<number, LessonRecord[] | undefined>

/** The recorded classes to go over a lesson again, by the lesson's id. */
export const lessonRecordModel = createModel('lessonRecord', {} as Records)
  .actions({
    setRecords: (records, lessonId: number, list: LessonRecord[]) => {
      records[lessonId] = list
    },
  })
  .methods(({ setRecords }) => ({
    /** Each recording opens with the review of its kind of teacher; one without a review is not for this learner. */
    getLessonRecord: async (lessonId: number) => {
      const [reviews, recordings] = await Promise.all([
        lessonReviewModel.getLessonReview(lessonId),
        classroomRecordModel.getRecords({ lessonId }),
      ])
      const { cn, foreign } = reviews.response
      const list = (recordings.response[lessonId] ?? []).flatMap(({ teacherType, videoIndex }) => {
        const review = teacherType === CLASSROOM_RECORD_TEACHER_TYPE.chinese ? cn : foreign
        return review ? [{ ...review, teacherType, videoIndex }] : []
      })
      setRecords(lessonId, list)
    },
  }))
  .clearOn(learnerLeft)
