/*
 * Shows the course of the learner's current level, or the one asked for by `courseId`, with its
 * units and the test buttons at the end. `useShownCourse` supplies the course and `showCourse`,
 * which both the level picker and `useLevelUp` use to switch to another. A gate may be handed to
 * the page as well: a notice when the learner is unknown, or a survey when the level is.
 */
import { useNavigation } from '@react-navigation/native'
import { isEmptyObject } from 'es-toolkit'
import { useEffect } from 'react'
import { BASE_COURSE_LEVEL_TO_ID, CourseSeriesId } from '@/core/constants/courses'
import { courseStepDisplayModel } from '@/core/models/courseStepDisplayModel'
import { type UserProfile, userModel } from '@/core/models/userModel'
import { showPlacementResult } from '@/core/utils'
import { countryIsCn, useTexts } from '@/i18n'
import survey from '@/static/course/survey_english.svg'
import { EmptyPage } from '../../components/page'
import { CoursePanelPage } from '../../courses/CoursePanelPage'
import { CourseUnits } from '../../courses/CourseUnits'
import { chooseCourse } from '../../courses/chooseCourse'
import { LevelButton } from '../../courses/LevelButton'
import { LevelledCoursePage } from '../../courses/LevelledCoursePage'
import { SurveyGate } from '../../courses/SurveyGate'
import { useShownCourse } from '../../courses/useShownCourse'
import { LevelTestButtons } from './LevelTestButtons'
import { useLevelUp } from './useLevelUp'

const { Base, Starter } = CourseSeriesId

/** Nobody has found out this learner's level yet. */
const isNew = ({ survey, level }: Partial<UserProfile>) => !survey || !level

/** The learner has gone, or is not known. */
const NoCourse = ({ title }: { title: string }) => {
  const t = useTexts()
  return (
    <CoursePanelPage title={title}>
      <EmptyPage emptyTitle={t('majorCourse:emptyTitle')} />
    </CoursePanelPage>
  )
}

type MajorCoursePageProps = { courseId?: number; seriesId?: CourseSeriesId; fromPage?: string }

/** The course in English that a learner follows from level to level. */
export default function MajorCoursePage({ courseId, seriesId = Base, fromPage }: MajorCoursePageProps) {
  const t = useTexts()
  const navigation = useNavigation()
  const user = userModel.use()
  const shown = useShownCourse({
    courseId,
    // No level, or level 0, counts as level 1.
    choose: (lists, { level }) => chooseCourse(lists, seriesId, BASE_COURSE_LEVEL_TO_ID[level || 1]),
  })
  const { course, showCourse } = shown
  // `useLevelUp` holds on to the function from the first render, so `showCourse` must not depend
  // on values of a later one.
  useLevelUp(showCourse)
  // Nothing happens on arrival; the step display is hidden on leaving.
  useEffect(() => () => courseStepDisplayModel.setVisible(false), [])

  const title = seriesId === Starter ? '' : t('majorCourse:title')
  const levels = { onLevel: showCourse, seriesId }
  // The empty user comes first, since `isNew` would be true of it too and would offer the survey.
  // Coming from the minor courses skips the survey. A learner with a survey but level 0 still
  // meets the gate, though without the level button in its corner.
  const getGate = () => {
    if (isEmptyObject(user)) return shown.ready && <NoCourse title={t('majorCourse:title')} />
    if (fromPage === 'MinorCoursePage' || !isNew(user)) return
    return (
      <SurveyGate
        title={title}
        picture={survey}
        text={t('majorCourse:surveyDescription')}
        buttonTitle={t(countryIsCn() ? 'task:gradeSurveyTitle2' : 'task:gradeSurveyTitle')}
        isSuitable={(age) => !showPlacementResult(age, countryIsCn())}
        openSurvey={() => navigation.navigate(countryIsCn() ? 'PlacementSurveyPage' : 'PlacementTestPage', { seriesId })}
        corner={!user.survey && <LevelButton {...levels} />}
      />
    )
  }
  // A course of another series, such as phonics, gets no level button.
  const hasLevels = course?.seriesId === Base || course?.seriesId === Starter
  // The key mounts `CourseUnits` afresh for another course, so no state of the former level
  // carries over.
  return (
    <LevelledCoursePage
      shown={shown}
      title={title}
      gate={getGate()}
      levelControl={hasLevels && <LevelButton course={course} {...levels} />}
    >
      {course && <CourseUnits key={course.id} course={course} footer={<LevelTestButtons course={course} />} />}
    </LevelledCoursePage>
  )
}
