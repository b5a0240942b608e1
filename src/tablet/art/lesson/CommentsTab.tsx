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
  const [isResubmitting, setIsResubmitting] = useState(false)
  useEffect(() => {
    if (status && roomId) deviceBus.emit('EVENT_UPDATE_WORKS_REVIEW_STATUS', { worksStatus: Number(status), roomId })
  }, [status, roomId])

  const isOpen = status === undefined || [STUDENT_DRAFT, STUDENT_SUBMIT].includes(Number(status))
  if (!isResubmitting && !isOpen) return <TeacherComment setResubmit={setIsResubmitting} />
  return <WorksSubmitForm {...work} isShown={isShown} onSubmitted={() => setIsResubmitting(false)} />
}
