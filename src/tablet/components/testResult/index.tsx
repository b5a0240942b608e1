import type { NavigationProp } from '@react-navigation/native'
import { Animated, Easing, StyleSheet, View } from 'react-native'
import type { CourseSeriesId } from '@/core/constants/courses'
import { TestType } from '@/core/constants/tests'
import { testModel } from '@/core/models/testModel'
import type { TestSummary } from '@/core/models/userLessonModel'
import { getPrimaryColor } from '@/core/utils/looks'
import { type TextKey, useTexts } from '@/i18n'
import resultPicture from '@/static/states/test_result.svg'
import resultPictureAdult from '@/static/states/test_result_sm.svg'
import { Alert } from '../alert'
import { Button } from '../button'
import { Icon, icons } from '../icon'
import { Picture } from '../picture'
import { useBackKey, usePopIn } from '../popIn'
import { RadarChart } from '../radarChart'
import { I18nText, Text } from '../text'
import { size, theme } from '../theme'
import { Toast } from '../toast'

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
  const isResetting = testModel.retest.useLoading()
  const { ref, style, close } = usePopIn(onHide, { delay: 100, duration: 200, easing: Easing.out(Easing.quad) })
  useBackKey(close)

  const { overall } = summary
  const openTest = (options: { isReviewTest?: boolean }) => {
    onHide()
    navigation.navigate('TestPage', { lessonId, courseId, testType, pageColor, seriesId, isAdultStyle, ...options })
  }
  const resetAndOpen = () =>
    testModel.retest(courseId, lessonId).then(
      () => openTest({}),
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

  const look = isAdultStyle ? adult : kid
  const title = titles[testType]
  const redoText = redoTexts[testType]
  const showsOverall = testType === TestType.Preview || testType === TestType.UnitReview
  return (
    <View ref={ref} style={styles.backdrop} role="dialog" aria-modal>
      <Animated.View style={[styles.card, look.card, style]}>
        <Text bold style={[styles.title, look.title]} accessibilityRole="header">
          {pageTitle || (title && t(title))}
        </Text>
        <View style={styles.body}>
          {showsOverall ? (
            <>
              <Picture source={isAdultStyle ? resultPictureAdult : resultPicture} style={look.picture} />
              <I18nText isBold style={[styles.overall, look.overall]}>{`${Math.floor(overall ?? 0)}%`}</I18nText>
              <Text style={styles.caption}>{t('lesson:correctRate')}</Text>
            </>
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
            titleStyle={look.redoTitle}
            style={look.redo}
            disabled={isResetting}
            onPress={redo}
          />
        )}
        <Icon
          source={isAdultStyle ? icons.ic_page_close_sm : icons.ic_page_close}
          label={t('common:close')}
          style={[styles.close, look.close]}
          onPress={() => close()}
        />
      </Animated.View>
    </View>
  )
}

const kid = StyleSheet.create({
  card: {
    width: size(774),
    height: size(570),
    paddingTop: size(28),
    paddingBottom: size(32),
    borderRadius: size(36),
  },
  title: { fontSize: size(24), lineHeight: size(34) },
  picture: { width: size(280), height: size(200) },
  overall: { color: theme.text_color_medium },
  redo: {},
  redoTitle: {},
  close: { width: size(58), height: size(58) },
})
/** The small cross reaches as far as a finger needs. */
const reach = size(12)
const adult = StyleSheet.create({
  card: {
    width: size(440),
    height: size(453),
    paddingTop: size(20),
    paddingBottom: size(40),
    borderRadius: size(12),
  },
  title: { fontSize: size(18), lineHeight: size(25) },
  picture: { width: size(285), height: size(180) },
  overall: { color: theme.text_color_strong },
  redo: { width: size(360), height: size(50), borderRadius: size(12), backgroundColor: theme.adultPrimary },
  redoTitle: { fontSize: size(18) },
  close: { width: size(20) + 2 * reach, height: size(20) + 2 * reach, padding: reach, margin: -reach },
})

const centred = { alignItems: 'center', justifyContent: 'center' } as const
const styles = StyleSheet.create({
  backdrop: { ...StyleSheet.absoluteFill, zIndex: 30, backgroundColor: 'rgba(0, 0, 0, 0.4)', ...centred },
  card: { alignItems: 'center', backgroundColor: theme.fill_base },
  title: { color: theme.text_color_strong, textAlign: 'center' },
  body: { flex: 1, alignSelf: 'stretch', ...centred },
  overall: { marginTop: size(8), fontSize: size(32) },
  caption: { color: theme.text_color_weak, fontSize: size(16) },
  close: { position: 'absolute', top: size(20), right: size(20) },
})
