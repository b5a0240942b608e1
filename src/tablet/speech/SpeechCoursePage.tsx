/*
 * Sets up the shared subject page for speech, with its title, its survey picture and units cut
 * from the lessons by `cutIntoTens`.
 */
import { AppId } from '@/core/constants/subjects'
import type { Course } from '@/core/models/courseModel'
import { reformChapters } from '@/core/utils'
import { useTexts } from '@/i18n'
import survey from '@/static/speech-course/survey.svg'
import { CourseUnits } from '../courses/CourseUnits'
import { SubjectCoursePage } from '../courses/SubjectCoursePage'

/**
 * Chapter borders are dropped and unpublished lessons taken out before the cut, so those do not
 * count towards a ten.
 */
const cutIntoTens = ({ chapters }: Course) => {
  const lessons = chapters.flatMap((chapter) => chapter.lessons.filter(({ published }) => published))
  return reformChapters(lessons, 10, false)
}

export default function SpeechCoursePage({ courseId }: { courseId?: number }) {
  const t = useTexts()
  return (
    <SubjectCoursePage
      appId={AppId.Speech}
      courseId={courseId}
      title={t('speechLesson:title')}
      survey={survey}
      renderCourse={(course) => <CourseUnits key={course.id} course={course} cut={cutIntoTens} />}
    />
  )
}
