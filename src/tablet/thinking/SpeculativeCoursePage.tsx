import { AppId } from '@/core/constants/subjects'
import { getLevelName } from '@/core/utils'
import { useTexts } from '@/i18n'
import survey from '@/static/thinking-course/survey.svg'
import { CourseUnits } from '../courses/CourseUnits'
import { SubjectCoursePage } from '../courses/SubjectCoursePage'

/** The course in reading and thinking. */
export default function SpeculativeCoursePage({ courseId }: { courseId?: number }) {
  const t = useTexts()
  return (
    <SubjectCoursePage
      appId={AppId.Speculative}
      courseId={courseId}
      title={t('speculativeLesson:title')}
      survey={survey}
      color="#98D46C"
      getLevelTitle={({ level }) => (level ? getLevelName(level) : t('majorCourse:levelBtnText'))}
      isLatin
      renderCourse={(course) => <CourseUnits key={course.id} course={course} />}
    />
  )
}
