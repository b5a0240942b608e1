import { CourseSeriesId } from '@/core/constants/courses'
import { AppId } from '@/core/constants/subjects'
import type { IncomingAppointment } from '@/core/models/appointmentModel'
import type { Navigation } from '../../routes'

/** The page of a class's lesson. Piano lessons have none. */
export const openLesson = ({ appId, course, lesson }: IncomingAppointment, { navigate }: Navigation) => {
  const { id: courseId, seriesId } = course
  const { id: lessonId, chapterIndex } = lesson
  const unit = chapterIndex + 1
  if (seriesId === CourseSeriesId.Piano || appId === AppId.Piano) return
  if (seriesId === CourseSeriesId.Reach || seriesId === CourseSeriesId.AdvancedEnglish) {
    return navigate('ReachLessonDetailPage', { lessonId })
  }
  if (seriesId === CourseSeriesId.Enlighten) return navigate('StarterLessonPage', { courseId, lessonId, unit })
  navigate('LessonDetailPage', { courseId, lessonId, unitIndex: unit, seriesId })
}
