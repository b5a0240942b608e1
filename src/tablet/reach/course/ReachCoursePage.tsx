import { useNavigation } from '@react-navigation/native'
import { StyleSheet } from 'react-native'
import { IS_DEV } from '@/core/config'
import { CourseSeriesId } from '@/core/constants/courses'
import { isFinishedLesson, LessonStatus } from '@/core/constants/lessons'
import { PageColor } from '@/core/constants/pageColors'
import type { Course } from '@/core/models/courseModel'
import { getLevelName, getWholeUrl } from '@/core/utils'
import { useTexts } from '@/i18n'
import backArrow from '@/static/reach/nav_back.svg'
import { BasePage } from '../../components/page'
import { Picture } from '../../components/picture'
import { size } from '../../components/theme'
import { Touchable } from '../../components/touchable'
import { LevelPill, levelPlace } from '../../courses/LevelButton'
import { ReachLessonDescription } from './ReachLessonDescription'
import { ReachLessonList } from './ReachLessonList'
import { ReachMaterialGroup } from './ReachMaterialGroup'
import { ReachTestButtonGroup } from './ReachTestButtonGroup'
import { type ReachCourseParams, useReachCourse } from './useReachCourse'

/** Says which level is open, and leads to all of them. */
const ReachLevelButton = ({ id: courseId, nameEn, seriesId, level }: Course) => {
  const navigation = useNavigation()
  return (
    <Touchable style={styles.level} onPress={() => navigation.navigate('ReachUnitListPage', { courseId, seriesId })}>
      <LevelPill title={seriesId === CourseSeriesId.Reach ? nameEn : getLevelName(level)} />
    </Touchable>
  )
}

/** A course for older children: the lessons of a unit, and what belongs to the one that is open. */
const ReachCoursePage = (params: ReachCourseParams) => {
  const t = useTexts()
  const { seriesId } = params
  const { course, progress = [], shown, lessonId, lessons, chooseLesson, ...state } = useReachCourse(params)
  const { lesson, materials = [] } = shown ?? {}
  const status = progress.find((own) => own.lessonId === lesson?.id)?.status
  return (
    <BasePage
      backgroundProps={{ color: lesson?.themeColor || PageColor.HomePage }}
      renderBackgroundImage={() =>
        !!lesson?.coverUri && (
          <Picture
            source={{ uri: getWholeUrl(lesson.coverUri) }}
            resizeMode="cover"
            transition={300}
            style={StyleSheet.absoluteFill}
          />
        )
      }
      navBarProps={{ onlyLeftButton: true, leftIcon: backArrow }}
      showContent={!!shown}
      showSpin={state.isLoading}
      spinType={shown ? 'system' : 'custom'}
      showEmpty={state.isEmpty}
      emptyPageProps={{ emptyTitle: t('reach:comingSoon'), backgroundColor: PageColor.HomePage }}
      showNetError={state.hasFailed}
      onRetryFetchData={state.retry}
    >
      {course && lesson && lessonId && (
        <>
          <Picture
            source={lesson.titleUri ? { uri: getWholeUrl(lesson.titleUri) } : undefined}
            resizeMode="cover"
            style={styles.title}
          />
          <ReachLessonList lessons={lessons} progress={progress} currentId={lessonId} onChoose={chooseLesson} />
          <ReachLevelButton {...course} />
          <ReachLessonDescription lesson={lesson} progress={progress} seriesId={seriesId} />
          <ReachTestButtonGroup courseId={course.id} lessonId={lesson.id} isUnit={!!lesson.review} seriesId={seriesId} />
          <ReachMaterialGroup
            key={lesson.id}
            materials={materials}
            lessonId={lesson.id}
            isClosed={!IS_DEV && !isFinishedLesson(status) && status !== LessonStatus.Reset}
          />
        </>
      )}
    </BasePage>
  )
}

export default ReachCoursePage

const styles = StyleSheet.create({
  title: { position: 'absolute', top: 0, left: size(144), width: size(560), height: size(420) },
  // Its ground has to hold on any picture.
  level: { ...levelPlace, borderRadius: size(16), backgroundColor: 'rgba(0, 0, 0, 0.2)' },
})
