import { ClassroomType, type CocosProd } from '@/core/constants/classroom'
import { CLASSROOM_RECORD_TEACHER_TYPE } from '@/core/constants/lessons'
import { type LessonRecord, lessonReviewModel } from '@/core/models/lessonRecordModel'
import { userLessonModel } from '@/core/models/userLessonModel'
import { userModel } from '@/core/models/userModel'
import { getCurMoment } from '@/core/utils'
import { enterClassroom } from '../classroom'
import { CoverSpin } from '../components/coverSpin'

/** Whether the school has opened it since the page asked. */
const isOpenNow = async ({ id, lessonId }: LessonRecord) => {
  CoverSpin.show()
  const reply = await lessonReviewModel
    .getLessonReview(lessonId)
    .catch(() => undefined)
    .finally(CoverSpin.hide)
  return Object.values(reply?.response ?? {}).some((review) => review?.id === id && review.unlocked)
}

/** A class that was recorded to go over the lesson again. It opens at a certain time. */
export const useRecordedClass = (record: LessonRecord, cocosProd: CocosProd) => {
  const { roomId, courseId, lessonId, teacherType, videoIndex, unlocked, beginAt } = record
  const timestampDiff = userModel.use((user) => user.timestampDiff)
  const videos = userLessonModel.use((lessons) => lessons[lessonId]?.videos)
  // Asked anew at each press: its time may come while the page stands.
  const hasBegun = () => getCurMoment(timestampDiff) > beginAt
  return {
    hasBegun,
    isWatched: !!videos?.some(({ idx, isVideoWatched }) => Number(idx) === videoIndex && isVideoWatched),
    /** False where it is still locked. */
    enter: async () => {
      if (!unlocked && !(hasBegun() && (await isOpenNow(record)))) return false
      enterClassroom({
        roomId,
        courseId,
        lessonId,
        isCNTeacher: Number(teacherType === CLASSROOM_RECORD_TEACHER_TYPE.chinese),
        roomType: ClassroomType.RecordPlay,
        cocosProd,
        videoIndex,
      })
      return true
    },
  }
}
