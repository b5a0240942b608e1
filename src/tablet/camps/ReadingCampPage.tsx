import { useNavigation } from '@react-navigation/native'
import { sortBy } from 'es-toolkit'
import { StyleSheet, View } from 'react-native'
import { FIREBASE_SCREEN_READING_COURSE } from '@/core/analytics'
import { CourseSeriesId } from '@/core/constants/courses'
import { AppId } from '@/core/constants/subjects'
import { courseListModel } from '@/core/models/courseListModel'
import { showPlacementResult } from '@/core/utils'
import { useTexts } from '@/i18n'
import ground from '@/static/camp/ground_reading.svg'
import survey from '@/static/camp/survey_reading.svg'
import { DropdownSelect } from '../components/dropdownSelect'
import { BasePage } from '../components/page'
import { Toast } from '../components/toast'
import { SurveyGate } from '../courses/SurveyGate'
import { CampHeader } from './CampHeader'
import { CampWeeks } from './CampWeeks'
import { useNextClass, useRecommendLesson } from './campItem'
import { recommendPlansModel } from './plansModels'
import { ReadingBookItem } from './ReadingBookItem'
import { ReadingUpgradeButton } from './ReadingUpgradeButton'
import { useOwnReadingCourse } from './readingCourse'
import { readingTimelinesModel } from './readingTimelinesModel'
import { useReadingCamp } from './useReadingCamp'
import { useHasReadingRight, useReadingLeft } from './useReadingRight'

const ReadingMainSection = ({ courseId }: { courseId: number }) => {
  const t = useTexts()
  const hasRight = useHasReadingRight()
  const timelines = readingTimelinesModel.useTimeline(courseId)
  const plans = recommendPlansModel.use()
  const isOwn = useOwnReadingCourse()?.id === courseId
  const next = useNextClass(({ id }) => id === courseId, isOwn ? plans : {})
  const item = useRecommendLesson(next, timelines)
  return (
    <>
      <CampHeader title={t('readingCamp:title')} left={useReadingLeft()} />
      <CampWeeks
        camp={item?.lesson && { campType: 'reading', item }}
        lessons={timelines}
        renderLesson={(lesson) => <ReadingBookItem key={lesson.id} {...lesson} />}
        // Nobody who has paid is told that they have not.
        emptyTitle={t(hasRight ? 'reach:comingSoon' : 'readingCamp:emptyTitle')}
      />
      <ReadingUpgradeButton courseId={courseId} />
    </>
  )
}

/** The reading camp: a picture book for each day, and a class in which it is read. */
const ReadingCampPage = () => {
  const t = useTexts()
  const { navigate } = useNavigation()
  const { camp, course, courseId, shownId, level, showCourse } = useReadingCamp()
  const courses = courseListModel.useCourses().filter(({ seriesId }) => seriesId === CourseSeriesId.Reading)

  if (camp.ready && !level) {
    return (
      <SurveyGate
        title={t('readingCamp:title')}
        picture={survey}
        text={t('majorCourse:surveyDescription')}
        buttonTitle={t('task:gradeSurveyTitle2')}
        isSuitable={(age) => !showPlacementResult(age, true, AppId.Reading)}
        openSurvey={() => navigate('PlacementSurveyPage', { appId: AppId.Reading })}
      />
    )
  }
  const levels = sortBy(courses, ['level']).map(({ id, level, published }) => ({
    id,
    title: `Level ${level}`,
    published,
    disabled: !published,
  }))
  return (
    <View style={styles.page}>
      <BasePage
        backgroundProps={{ image: ground }}
        navBarProps={{ onlyLeftButton: true }}
        showSpin={camp.loading || course.loading}
        spinType={shownId === undefined ? 'custom' : 'system'}
        showNetError={camp.netError || course.netError}
        onRetryFetchData={camp.netError ? camp.onRetryFetch : course.onRetryFetch}
        showContent={shownId !== undefined}
        firebaseScreen={camp.loading ? undefined : FIREBASE_SCREEN_READING_COURSE}
      >
        {/* Another level begins with its first week. */}
        {shownId !== undefined && <ReadingMainSection key={shownId} courseId={shownId} />}
      </BasePage>
      {camp.ready && (
        <DropdownSelect
          list={levels}
          activeId={courseId}
          showBackdrop
          backdropOpacity={0.5}
          onChange={(id, isDisabled) => (isDisabled ? Toast.show(t('reach:comingSoon')) : showCourse(id))}
        />
      )}
    </View>
  )
}

export default ReadingCampPage

const styles = StyleSheet.create({ page: { flex: 1 } })
