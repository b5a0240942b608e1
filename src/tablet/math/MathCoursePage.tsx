/*
 * Fits the shared subject course page to math. The page calls back with a course to draw, and the
 * renderer here gives the shared unit list the math rules for cutting a course, for telling
 * whether a lesson is done and for finding the unit to open, and adds a button for entries that
 * are unit tests. Keyed by the course id, the unit list starts afresh for another course and
 * carries no state over.
 */
import { AppId } from '@/core/constants/subjects'
import type { LessonGroup } from '@/core/models/courseModel'
import { useTexts } from '@/i18n'
import corner1 from '@/static/math-course/corner_1.svg'
import corner2 from '@/static/math-course/corner_2.svg'
import corner3 from '@/static/math-course/corner_3.svg'
import corner4 from '@/static/math-course/corner_4.svg'
import corner5 from '@/static/math-course/corner_5.svg'
import corner6 from '@/static/math-course/corner_6.svg'
import survey from '@/static/math-course/survey.svg'
import { CourseUnits } from '../courses/CourseUnits'
import type { ShownCourse } from '../courses/chooseCourse'
import { SubjectCoursePage } from '../courses/SubjectCoursePage'
import { cutMathCourse, findOpeningMathUnit, isMathLessonDone, isUnitTest } from './mathUnits'
import { toGrade } from './syllabus'
import { UnitTestButton } from './UnitTestButton'

/** A picture for each grade, where a short unit leaves room for it. */
const corners = [corner1, corner2, corner3, corner4, corner5, corner6]
/**
 * The most lessons a unit may have and still get its picture: with 6 it does, with 7 it does not.
 */
const room = 6
/**
 * Grades count from 1, so grade 2 takes corners[1]. No unit, too many lessons or a grade without a
 * picture give undefined, which the caller turns into null.
 */
const getCorner = ({ level }: ShownCourse, unit?: LessonGroup) =>
  unit && unit.lessons.length <= room ? corners[toGrade(level) - 1] : undefined

/**
 * unitIndex counts from 0 and the button from 1, hence the added one. An entry that is no unit
 * test comes out as false, which React does not draw.
 */
const MathUnits = ({ course }: { course: ShownCourse }) => (
  <CourseUnits
    course={course}
    cut={cutMathCourse}
    isDone={isMathLessonDone}
    findOpening={findOpeningMathUnit}
    getCorner={(unit) => getCorner(course, unit) ?? null}
    renderOther={(entry, unitIndex, delay) =>
      isUnitTest(entry) && (
        <UnitTestButton
          key={`test-${entry.chapterId}`}
          courseId={course.id}
          chapterId={entry.chapterId}
          unit={unitIndex + 1}
          delay={delay}
        />
      )
    }
  />
)

export default function MathCoursePage({ courseId }: { courseId?: number }) {
  const t = useTexts()
  // With || an empty abbreviation falls back to the name as well, not just a missing one.
  return (
    <SubjectCoursePage
      appId={AppId.Math}
      courseId={courseId}
      title={t('mathLesson:title')}
      survey={survey}
      getLevelTitle={({ abbreviation, name }) => abbreviation || name}
      renderCourse={(course) => <MathUnits key={course.id} course={course} />}
    />
  )
}
