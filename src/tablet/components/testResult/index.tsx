import type { NavigationProp } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import type { CourseSeriesId } from '@/core/constants/courses'
import { TestType } from '@/core/constants/tests'
import { testModel } from '@/core/models/testModel'
import type { TestSummary } from '@/core/models/userLessonModel'
import { getPrimaryColor } from '@/core/utils/looks'
import { type TextKey, useTexts } from '@/i18n'
import { useIsHere } from '@/platform/useIsHere'
import resultPicture from '@/static/states/test_result.svg'
import resultPictureAdult from '@/static/states/test_result_sm.svg'
import { Alert } from '../alert'
import { Button } from '../button'
import { RadarChart } from '../radarChart'
import { size, theme } from '../theme'
import { Toast } from '../toast'
import { CorrectRate, ResultCard } from './ResultCard'

type TestResultProps = {
  summary: TestSummary
  testType: TestType
  courseId: number
  lessonId: number
  seriesId?: CourseSeriesId
  pageColor?: string
  /** Takes the place of the test's own title. */
  pageTitle?: string
  navigation: Pick<NavigationProp<ReactNavigation.RootParamList>, 'navigate'>
  /** Takes the card away: it stands above the navigator, and whoever showed it has its handle. */
  onHide(): void
  isAdultStyle?: boolean
}

const titles: Partial<Record<TestType, TextKey>> = {
  [TestType.Normal]: 'lesson:test',
  [TestType.Preview]: 'lesson:preTest',
  [TestType.UnitReview]: 'lesson:unitReview',
}
const redoTexts: Partial<Record<TestType, TextKey>> = {
  [TestType.Normal]: 'lesson:redoExerciseBtnText',
  [TestType.Unit]: 'lesson:redoExerciseBtnText',
  [TestType.Preview]: 'lesson:redoPreviewBtnText',
  [TestType.UnitReview]: 'lesson:redoReviewBtnText',
}
const passedScore = 60

/** How a test went, with a way to do it again. */
export const TestResult = ({
  summary,
  testType,
  courseId,
  lessonId,
  seriesId,
  pageColor,
  pageTitle,
  navigation,
  onHide,
  isAdultStyle = false,
}: TestResultProps) => {
  const t = useTexts()
  const isHere = useIsHere()
  const isResetting = testModel.retest.useLoading()
  const { overall } = summary
  const openTest = (options: { isReviewTest?: boolean }) => {
    onHide()
    navigation.navigate('TestPage', { lessonId, courseId, testType, pageColor, seriesId, isAdultStyle, ...options })
  }
  const resetAndOpen = () =>
    testModel.retest(courseId, lessonId).then(
      () => isHere.current && openTest({}),
      () => Toast.show(t('common:netError')),
    )
  /** An adult looks through a unit test that was passed, and does one that was not anew. */
  const redo = () => {
    const isAdultUnit = isAdultStyle && testType === TestType.Unit
    if (!isAdultUnit || overall === undefined || overall >= passedScore) return openTest({ isReviewTest: isAdultUnit })
    Alert.show({
      title: t('common:hint'),
      content: t('upgradeTestResult:confirmRetest'),
      buttons: [{ text: t('upgradeTestResult:retest'), onPress: resetAndOpen }, { text: t('common:cancel') }],
      dismissOnHardwareBackPress: true,
      catchHardwareBack: true,
    })
  }

  const title = titles[testType]
  const redoText = redoTexts[testType]
  const showsOverall = testType === TestType.Preview || testType === TestType.UnitReview
  return (
    <ResultCard title={pageTitle || (title && t(title))} onHide={onHide} isAdultStyle={isAdultStyle}>
      <View style={styles.body}>
        {showsOverall ? (
          <CorrectRate
            picture={isAdultStyle ? resultPictureAdult : resultPicture}
            overall={overall}
            isAdultStyle={isAdultStyle}
          />
        ) : (
          <RadarChart
            summary={summary}
            scale={isAdultStyle ? 0.95 : 1.3}
            strokeColor={getPrimaryColor(!isAdultStyle)}
            fillColor={isAdultStyle ? 'rgba(92, 125, 254, 0.2)' : '#EBFAFF'}
          />
        )}
      </View>
      {!!redoText && (
        <Button
          large={isAdultStyle ? 'adult' : true}
          title={t(redoText)}
          titleStyle={isAdultStyle && styles.redoTitleAdult}
          style={isAdultStyle && styles.redoAdult}
          disabled={isResetting}
          onPress={redo}
        />
      )}
    </ResultCard>
  )
}

const styles = StyleSheet.create({
  body: { flex: 1, alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center' },
  redoAdult: { width: size(360), height: size(50), borderRadius: size(12), backgroundColor: theme.adultPrimary },
  redoTitleAdult: { fontSize: theme.font_size_lg },
})
