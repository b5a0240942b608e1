import { useNavigation } from '@react-navigation/native'
import { sortBy } from 'es-toolkit'
import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { APP_LIST, type AppId } from '@/core/constants/subjects'
import { courseListModel } from '@/core/models/courseListModel'
import type { Course } from '@/core/models/courseModel'
import { type UserProfile, userModel } from '@/core/models/userModel'
import { getAge, showPlacementResult } from '@/core/utils'
import { useTexts } from '@/i18n'
import { DropdownSelect } from '../components/dropdownSelect'
import type { PictureSource } from '../components/picture'
import { theme } from '../components/theme'
import { Toast } from '../components/toast'
import { type CourseLists, chooseCourse, type ShownCourse } from './chooseCourse'
import { LevelButton } from './LevelButton'
import { LevelledCoursePage } from './LevelledCoursePage'
import { getLevels } from './levelList/levels'
import { SurveyGate } from './SurveyGate'
import { useShownCourse } from './useShownCourse'

type SubjectCoursePageProps = {
  appId: AppId
  courseId?: number
  /** Over the survey. */
  title: string
  survey: PictureSource
  color?: string
  /** What a level is called in the list at the corner. Without this a page of their own shows the levels. */
  getLevelTitle?(course: Course): string
  /** The levels have Latin names. */
  isLatin?: boolean
  renderCourse(course: ShownCourse): ReactNode
}

/** The course of a subject for children: a survey finds the learner's level first. */
export const SubjectCoursePage = ({
  appId,
  courseId,
  title,
  survey,
  color,
  getLevelTitle,
  isLatin = false,
  renderCourse,
}: SubjectCoursePageProps) => {
  const t = useTexts()
  const navigation = useNavigation()
  const { seriesId, businessType } = APP_LIST.find((app) => app.appId === appId)!

  const choose = ({ own, offered }: CourseLists, { userApps }: Partial<UserProfile>) => {
    const level = userApps?.[appId]?.level
    const isOwnLevel = (course: ShownCourse) => !!level && course.seriesId === seriesId && course.level === level
    const inOrder = sortBy(offered, ['level'])
    return chooseCourse(
      { own, offered: inOrder },
      seriesId,
      [...own.filter(({ published }) => published), ...offered].find(isOwnLevel)?.id,
    )
  }
  const shown = useShownCourse({ courseId, businessType, choose })
  const { course, showCourse, ready, isLearnerKnown } = shown
  const levels = getLevels(courseListModel.useCourses(businessType), seriesId)

  const { userApps, birthday } = userModel.use()
  const isSuitable = (age: number) => !showPlacementResult(age, true, appId)
  // Only the school's answer tells that somebody has no level.
  const isClosed = isLearnerKnown && !(userApps?.[appId]?.level && isSuitable(getAge(birthday)))

  return (
    <>
      <LevelledCoursePage
        shown={shown}
        title={t('majorCourse:title')}
        color={color}
        gate={
          isClosed && (
            <SurveyGate
              title={title}
              picture={survey}
              text={t('speechLesson:placement')}
              buttonTitle={t('common:confirm')}
              isSuitable={isSuitable}
              openSurvey={() => navigation.navigate('PlacementSurveyPage', { appId })}
              corner={!getLevelTitle && <LevelButton seriesId={seriesId} />}
            />
          )
        }
        levelControl={!getLevelTitle && <LevelButton course={course} onLevel={showCourse} seriesId={seriesId} />}
      >
        {course && renderCourse(course)}
      </LevelledCoursePage>
      {getLevelTitle && ready && !isClosed && (
        <DropdownSelect
          list={levels.map((level) => ({ id: level.id, title: getLevelTitle(level), disabled: !level.published }))}
          activeId={course?.id}
          onChange={(id, isDisabled) => (isDisabled ? Toast.show(t('reach:comingSoon')) : showCourse(Number(id)))}
          autoFont={!isLatin}
          showBackdrop
          backdropOpacity={0.5}
          optionTextStyle={!isLatin && styles.levelTitle}
        />
      )}
    </>
  )
}

// Four Chinese characters fill the control.
const styles = StyleSheet.create({ levelTitle: { fontSize: theme.font_size_xl } })
