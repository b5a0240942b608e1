import { useEffect } from 'react'
import { deviceBus } from '@/core/events'
import { userLessonModel } from '@/core/models/userLessonModel'

/** What a learner does in the classroom shows on the lesson's page right after it. */
export const useFreshProgress = (courseId: number, lessonId: number) =>
  useEffect(
    () => deviceBus.on('EVENT_EXIT_CLASSROOM', () => void userLessonModel.getLesson(courseId, lessonId, false)),
    [courseId, lessonId],
  )
