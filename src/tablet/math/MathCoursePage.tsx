import { CourseId } from '@/core/constants/courses'
import { AppId } from '@/core/constants/subjects'
import { useTexts } from '@/i18n'
import corner1 from '@/static/math-course/corner_1.svg'
import corner2 from '@/static/math-course/corner_2.svg'
import corner3 from '@/static/math-course/corner_3.svg'
import corner4 from '@/static/math-course/corner_4.svg'
import corner5 from '@/static/math-course/corner_5.svg'
import corner6 from '@/static/math-course/corner_6.svg'
import survey from '@/static/math-course/survey.svg'
import { CourseUnits } from '../courses/CourseUnits'
import { SubjectCoursePage } from '../courses/SubjectCoursePage'
import { cutMathCourse, findOpeningMathUnit, isMathLessonDone, isUnitTest } from './mathUnits'
import { UnitTestButton } from './UnitTestButton'

/** A picture for the two levels of each grade. */
const corners: Record<number, number | undefined> = {
  [CourseId.MathK12Level1]: corner1,
  [CourseId.MathK12Level2]: corner1,
  [CourseId.MathK12Level3]: corner2,
  [CourseId.MathK12Level4]: corner2,
  [CourseId.MathK12Level5]: corner3,
  [CourseId.MathK12Level6]: corner3,
  [CourseId.MathK12Level7]: corner4,
  [CourseId.MathK12Level8]: corner4,
  [CourseId.MathK12Level9]: corner5,
  [CourseId.MathK12Level10]: corner5,
  [CourseId.MathK12Level11]: corner6,
  [CourseId.MathK12Level12]: corner6,
}
/** More entries than these reach into the corner. */
const room = 6

export default function MathCoursePage({ courseId }: { courseId?: number }) {
  const t = useTexts()
  return (
    <SubjectCoursePage
      appId={AppId.Math}
      courseId={courseId}
      title={t('mathLesson:title')}
      survey={survey}
      getLevelTitle={({ abbreviation, name }) => abbreviation || name}
      renderCourse={({ id, ...course }) => (
        <CourseUnits
          key={id}
          course={{ id, ...course }}
          cut={cutMathCourse}
          isDone={isMathLessonDone}
          findOpening={findOpeningMathUnit}
          getCorner={(unit) => (unit && unit.lessons.length <= room && corners[id]) || null}
          renderOther={(entry, unitIndex, delay) =>
            isUnitTest(entry) && (
              <UnitTestButton
                key={`test-${entry.chapterId}`}
                courseId={id}
                chapterId={entry.chapterId}
                unit={unitIndex + 1}
                delay={delay}
              />
            )
          }
        />
      )}
    />
  )
}
