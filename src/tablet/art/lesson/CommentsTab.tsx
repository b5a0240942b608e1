import { useEffect, useState } from 'react'
import { WORKS_STATUS } from '@/core/constants/lessons'
import { deviceBus } from '@/core/events'
import type { LessonInfo } from '@/core/models/lessonModel'
import { type CreationStatusData, creationCommentModel } from './creationModels'
import { TeacherComment } from './TeacherComment'
import { WorksSubmitForm } from './WorksSubmitForm'

const { STUDENT_DRAFT, STUDENT_SUBMIT } = WORKS_STATUS

type CommentsTabProps = { lesson: LessonInfo; creationStatusData: CreationStatusData; isShown: boolean }

/** The learner's work: to be sent in, or with what the teacher says to it. */
export const CommentsTab = ({ isShown, ...work }: CommentsTabProps) => {
  const { status, roomId } = creationCommentModel.use()
  /** Whatever comes from the school meanwhile, nothing is taken out of the learner's hands before it is handed in. */
  const [isChanging, setIsChanging] = useState(false)
  useEffect(() => {
    if (status && roomId) deviceBus.emit('EVENT_UPDATE_WORKS_REVIEW_STATUS', { worksStatus: Number(status), roomId })
  }, [status, roomId])

  const isOpen = status === undefined || [STUDENT_DRAFT, STUDENT_SUBMIT].includes(Number(status))
  if (!isChanging && !isOpen) return <TeacherComment setResubmit={setIsChanging} />
  return (
    <WorksSubmitForm {...work} isShown={isShown} onChange={() => setIsChanging(true)} onSubmitted={() => setIsChanging(false)} />
  )
}
