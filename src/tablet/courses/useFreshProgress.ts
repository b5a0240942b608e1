import { userCourseModel } from '@/core/models/userCourseModel'
import { userLessonModel } from '@/core/models/userLessonModel'
import { useAskAnew } from '../components/page'

/** What a learner does in the classroom shows on the lesson's page right after it. */
export const useFreshProgress = (courseId: number, lessonId: number) =>
  useAskAnew(() => userLessonModel.getLesson(courseId, lessonId, false))

/** The same on the page of a course, where a lesson is no longer booked after its class. */
export const useFreshCourse = (courseId?: number) => useAskAnew(() => courseId && userCourseModel.course(courseId, false))
