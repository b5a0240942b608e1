import { StyleSheet, View } from 'react-native'
import { CourseSeriesId } from '@/core/constants/courses'
import { APP_LIST, AppId } from '@/core/constants/subjects'
import { courseListModel } from '@/core/models/courseListModel'
import type { Course } from '@/core/models/courseModel'
import { userCourseListModel } from '@/core/models/userCourseListModel'
import { userModel } from '@/core/models/userModel'
import { countryIsChinaMainland, formatField, useTexts } from '@/i18n'
import { size, theme } from '../components/theme'
import { NotSuitableSection } from '../courses/NotSuitableSection'
import { getCurrentCourse } from '../courses/ownCourses'
import { SurveyNextButton } from './controls'
import { LevelCurve } from './LevelCurve'
import { ArtCourseWork, CourseIntroSection, PlacementResult, RecommendCourseTitle, ResultTips } from './resultParts'
import { type SurveyResponse, surveyEnglishModel } from './surveyModels'

/** How many places the English curve has, and which one is marked. */
export const getEnglishCurve = (isFromStarter: boolean, level: number) => {
  const fromStarter = isFromStarter || countryIsChinaMainland()
  return { level: isFromStarter ? 0 : level, total: fromStarter ? 13 : 12, fromStarter }
}

export const blueCurve = {
  width: size(400),
  height: size(240),
  gradientColor: { start: '#A4E0FC', stop: '#A9E2FC', opacity: 0.3 },
  lineColor: '#A4E0FC',
  dotColor: '#5DC6F9',
}
const greenCurve = {
  width: size(400),
  height: size(210),
  gradientColor: { start: '#76DED2', stop: '#FEF6DB', opacity: 0.2 },
  lineColor: '#76DED2',
  dotColor: '#2BCBBA',
}

type PlacementResultSectionProps = {
  success: boolean
  courseInfo?: Course
  appId: AppId
  /** Without it there is no button. */
  onPress?(): void
  surveyResult?: SurveyResponse
  isAdultStyle?: boolean
  seriesId?: CourseSeriesId
}

const Recommendation = ({ courseInfo, appId, surveyResult, isAdultStyle = false, seriesId }: PlacementResultSectionProps) => {
  const t = useTexts()
  const { levelResult, starterResult } = surveyEnglishModel.use()
  const level = userModel.use((user) => user.userApps?.[appId]?.level ?? 0)
  const app = APP_LIST.find((entry) => entry.appId === appId)
  const catalogue = courseListModel.useCourses(app?.businessType)
  const ownCourses = userCourseListModel.use()

  const appName = app ? t(app.name) : ''
  const isEnglish = appId === AppId.English
  const course = courseInfo ?? catalogue.find((other) => other.seriesId === app?.seriesId && other.level === level)
  const name = formatField('name', false)
  const advanced = seriesId === CourseSeriesId.AdvancedEnglish ? getCurrentCourse(ownCourses, seriesId) : undefined

  const drawSubject = () => {
    if (isEnglish) {
      const curve = getEnglishCurve(!!starterResult?.course, level)
      return (
        <>
          <View style={isAdultStyle && styles.adultCurve}>
            <LevelCurve {...blueCurve} {...curve} />
          </View>
          <CourseIntroSection courseId={levelResult?.course?.id} />
        </>
      )
    }
    if (appId === AppId.Art) {
      return (
        <>
          <LevelCurve {...greenCurve} level={level} total={5} />
          <ArtCourseWork level={level} />
        </>
      )
    }
    if (![AppId.Speech, AppId.Math, AppId.Speculative, AppId.Reading].includes(appId)) return null
    const places = appId === AppId.Math ? { total: 12, gridList: t('mathHome:terms').split('_') } : { total: 6 }
    return (
      <>
        <LevelCurve {...blueCurve} {...places} level={level} />
        <CourseIntroSection courseId={course?.id} appName={appName} />
      </>
    )
  }

  return (
    <>
      {surveyResult?.levelType === 1 && <ResultTips {...surveyResult.ageRange} />}
      <RecommendCourseTitle
        courseName={isEnglish ? levelResult?.course?.[name] : course?.name}
        starterCourseName={isEnglish ? starterResult?.course?.[name] : undefined}
        advanceCourseName={advanced?.[name]}
        appName={appName}
        isAdultStyle={isAdultStyle}
      />
      {drawSubject()}
    </>
  )
}

/** How a placement ends: with a course for the child, or with word that there is none for its age. */
export const PlacementResultSection = (props: PlacementResultSectionProps) => {
  const t = useTexts()
  const { success, onPress, isAdultStyle = false } = props
  if (!success) {
    return (
      <View style={styles.notSuitable}>
        <View style={styles.message}>
          <NotSuitableSection isAdultStyle={isAdultStyle} />
        </View>
        {onPress && (
          <SurveyNextButton
            title={t('common:close')}
            titleStyle={isAdultStyle && styles.quietTitle}
            style={isAdultStyle && styles.quiet}
            isAdultStyle={isAdultStyle}
            onPress={onPress}
          />
        )}
      </View>
    )
  }
  return (
    <PlacementResult buttonTitle={t('common:confirm')} isAdultStyle={isAdultStyle} onPress={onPress}>
      <Recommendation {...props} />
    </PlacementResult>
  )
}

const styles = StyleSheet.create({
  notSuitable: { flex: 1, alignItems: 'center', paddingBottom: size(48) },
  message: { flex: 1, justifyContent: 'center' },
  quiet: { backgroundColor: '#EEF2FE' },
  quietTitle: { color: theme.adultPrimary },
  adultCurve: { transform: [{ scale: 0.82 }] },
})
