import { learnerLeft } from '@/core/account/tokenModel'
import { WORKS_STATUS } from '@/core/constants/lessons'
import { $api } from '@/core/http'
import { createModel } from '@/core/model/createModel'

// What a learner made in a lesson, and what the teacher says to it. Pictures and sounds are paths on the resource server.

/** How far the work of a lesson is. */
export type CreationStatusData = {
  lessonId?: number
  /** Where the learner had the lesson. */
  roomId?: number | null
  /** The learner missed it. */
  isAbsent?: boolean
  teacherId?: number
  status?: WORKS_STATUS
}

/** Said to a place in the painting, which is given by shares of its width and height: "0.36,0.45". */
export type VoiceNote = { coordinate?: string; voice?: string; reference?: string[] }

/** What the app sends of a work. */
export type Submission = {
  roomId: number
  lessonId: number
  teacherId?: number
  courseId?: number
  painting: string
  paintingName: string
  /** What the learner says about it. */
  paintingIntro: string
  /** 0 lies, 1 stands. */
  paintingStyle: number
  /** In milliseconds. */
  paintingIntroDuration: number
}

export type PaintingComment = Submission & {
  status: WORKS_STATUS
  detailComment?: VoiceNote[]
  mainVoiceComment?: string
  mainComment?: string
  /** Up to five of each. */
  stars?: { originality: number; composition: number; colorMatching: number }
  /** Why it has to be sent again: known reasons, joined by commas, and one of the teacher's own. */
  reason?: string
  otherReason?: string
}

const unknown: CreationStatusData = { isAbsent: true }

export const creationStatusModel = createModel('creationStatus', unknown)
  .requests({
    getStatus: (lessonId: number) =>
      $api
        .get<CreationStatusData>(`/s/lessons/${lessonId}/studentWorkReview/latest`)
        .into((_, status) => ({ isAbsent: !status.roomId, ...status })),
  })
  .clearOn(learnerLeft)

const pickSubmission = (work: Submission): Submission => ({
  roomId: work.roomId,
  lessonId: work.lessonId,
  teacherId: work.teacherId,
  courseId: work.courseId,
  painting: work.painting,
  paintingName: work.paintingName,
  paintingIntro: work.paintingIntro,
  paintingStyle: work.paintingStyle,
  paintingIntroDuration: work.paintingIntroDuration,
})

/** Apart from the comment, which is forgotten when another lesson opens: a work on its way still arrives. */
const { submitComment, updateComment, findWork } = createModel('creationSubmission', {}).requests({
  submitComment: (work: Submission) => $api.post(`/s/progress/paintings/room/${work.roomId}`, { body: pickSubmission(work) }),
  updateComment: (work: Submission) => $api.post(`/s/progress/paintings/rooms/${work.roomId}`, { body: pickSubmission(work) }),
  /** What the school has of it by now. */
  findWork: (roomId: number) => $api.get<Partial<PaintingComment>>(`/s/progress/paintings/room/${roomId}`),
})

export const creationCommentModel = createModel('creationComment', {} as Partial<PaintingComment>)
  .requests({
    getComment: (roomId: number) =>
      $api.get<Partial<PaintingComment>>(`/s/progress/paintings/room/${roomId}`).into((_, comment) => comment),
  })
  .actions({
    /** The school has it now, and will say so itself as soon as it is asked. */
    keep: (comment, work: Submission) => ({ ...comment, ...work, status: WORKS_STATUS.STUDENT_SUBMIT }),
  })
  .methods(() => ({ submitComment, updateComment, findWork }))
  .clearOn(learnerLeft)

type CommentTeacher = { nickname?: string; headerSmall?: string }
export const creationCommentTeacherModel = createModel('creationCommentTeacher', {} as CommentTeacher)
  .requests({
    getCommentTeacherInfo: (teacherId: number) =>
      $api.get<CommentTeacher>(`/s/teachers/${teacherId}`).into((_, teacher) => teacher),
  })
  .clearOn(learnerLeft)

/** The learner's work in a class, and whoever answers to it. */
export const loadWork = async (roomId: number) => {
  const { response: comment } = await creationCommentModel.getComment(roomId)
  if (comment.teacherId) await creationCommentTeacherModel.getCommentTeacherInfo(comment.teacherId)
}
