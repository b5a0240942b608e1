/*
 * Shows the result of a unit's test: a radar of the scores, a button to review the answers, a link
 * to take the test again after a low score, and the lessons suggested for practice. The lesson is
 * fetched into userLessonModel, and the page draws the summary it finds there, so a reload after a
 * reset updates the page by itself. Review and retest share one set of parameters. isAdultStyle
 * changes the colours, the background and the ribbon, and travels on to the test pages.
 */
import { useNavigation } from '@react-navigation/native'
import { ScrollView, StyleSheet, View } from 'react-native'
import { FIREBASE_SCREEN_UNIT_RESULT } from '@/core/analytics'
import { CourseSeriesId } from '@/core/constants/courses'
import { TestType } from '@/core/constants/tests'
import { testModel } from '@/core/models/testModel'
import { userLessonModel } from '@/core/models/userLessonModel'
import { useFetch } from '@/core/useFetch'
import { getPrimaryColor } from '@/core/utils/looks'
import { useTexts } from '@/i18n'
import { FadingEdges } from '@/platform/fadingEdges'
import ground from '@/static/test-result/ground.svg'
import { Alert } from '../../components/alert'
import { Button } from '../../components/button'
import { BasePage } from '../../components/page'
import { RadarChart } from '../../components/radarChart'
import { Text } from '../../components/text'
import { size, theme } from '../../components/theme'
import { Touchable } from '../../components/touchable'
import { usePageVisible } from '../usePageVisible'
import { LessonButtons } from './LessonButtons'
import { openAnew } from './openAnew'
import { ResultCard } from './ResultCard'

/**
 * Below this a retest is offered: 59 shows the link, 60 does not.
 */
const passedScore = 60

/**
 * Without a seriesId the page uses the title of a unit test.
 */
type UnitTestResultPageProps = { courseId: number; lessonId: number; seriesId?: CourseSeriesId; isAdultStyle?: boolean }

/** How the test of a unit went, and which of its lessons to practise again. */
export default function UnitTestResultPage({ courseId, lessonId, seriesId, isAdultStyle = false }: UnitTestResultPageProps) {
  const t = useTexts()
  const navigation = useNavigation()
  // When not visible the page turns transparent but stays mounted.
  const [isVisible] = usePageVisible()
  // Handed to the inner page within the card, so the title and the background are there while the
  // result still loads.
  const load = useFetch(() => userLessonModel.getLesson(courseId, lessonId, false))
  // Without a lesson or a summary the empty object steps in: overall is undefined, the lessons are
  // an empty list and scores has no fields. The rest pattern keeps the suggested lessons out of
  // what the chart receives.
  const { overall, testLessons = [], ...scores } = userLessonModel.use((lessons) => lessons[lessonId])?.testSummary ?? {}
  // Disables the retest link while a reset is under way, so a second press cannot start another.
  const isResetting = testModel.retest.useLoading()

  // In these two series the same test goes by the name of a stage test.
  const isStage = seriesId === CourseSeriesId.Reach || seriesId === CourseSeriesId.AdvancedEnglish
  const title = t(isStage ? 'lesson:stageTest' : 'unitTestResult:title')
  // Review adds its own flag to a copy of this, and the retest hands it to openAnew as it is.
  const test = { courseId, lessonId, testType: TestType.Unit, seriesId, isAdultStyle }

  // The order matters: fetched before the reset, the lesson would come back with the old result.
  // If the reset fails, the reload is skipped. The reload is not awaited, so this function is done
  // once the reset is.
  const reset = async () => {
    await testModel.retest(courseId, lessonId)
    userLessonModel.getLesson(courseId, lessonId, false)
  }
  // Asks before anything is reset; the cancel button carries no action of its own.
  const retest = () =>
    Alert.show({
      title: t('common:hint'),
      content: t('upgradeTestResult:confirmRetest'),
      buttons: [
        { text: t('upgradeTestResult:retest'), onPress: () => openAnew(reset, test, navigation) },
        { text: t('common:cancel') },
      ],
    })

  const color = getPrimaryColor(!isAdultStyle)
  // In the other style this is false, and spreading false adds no props, so the chart keeps its
  // own colours.
  const adultChart = isAdultStyle && { strokeColor: color, fillColor: 'rgba(92, 125, 254, 0.2)' }
  // Two pages are nested: the outer one gives the background and the bar, the inner one handles
  // the loading inside the card. The retest link needs a score above 0 and below the pass mark, so
  // a missing score or a 0 shows none. The double negation keeps a 0 from being rendered as a bare
  // number outside a Text.
  return (
    <BasePage
      backgroundProps={isAdultStyle ? { color: '#E5EBFF' } : { color: theme.page_color, image: ground }}
      navBarProps={{ title, fixed: false }}
      showContent
      firebaseScreen={FIREBASE_SCREEN_UNIT_RESULT}
      style={!isVisible && styles.hidden}
    >
      <FadingEdges start={size(30)}>
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
          <ResultCard title={title} hasRibbon={!isAdultStyle}>
            <BasePage isChildComponent load={load} style={styles.body} contentContainerStyle={styles.result}>
              <RadarChart summary={{ ...scores, overall }} scale={1.3} {...adultChart} style={styles.chart} />
              <Button
                title={t('unitTestResult:review')}
                style={[styles.review, { backgroundColor: color }]}
                onPress={() => navigation.navigate('TestPage', { ...test, isReviewTest: true })}
              />
              {!!overall && overall > 0 && overall < passedScore && (
                <Touchable disabled={isResetting} onPress={retest} style={styles.retest}>
                  <Text style={styles.link}>{t('unitTestResult:retest')}</Text>
                </Touchable>
              )}
              {!!testLessons.length && (
                <View style={styles.lessons}>
                  <LessonButtons
                    title={t('unitTestResult:suggestLesson')}
                    color="#85D84B"
                    lessons={testLessons}
                    onPress={(id) =>
                      navigation.navigate('TestPage', { courseId, lessonId: id, testType: TestType.Normal, isAdultStyle })
                    }
                  />
                </View>
              )}
            </BasePage>
          </ResultCard>
        </ScrollView>
      </FadingEdges>
    </BasePage>
  )
}

/**
 * The body's least height of 500 keeps the card from collapsing while it has no content yet.
 */
const styles = StyleSheet.create({
  hidden: { opacity: 0 },
  content: { alignItems: 'center', paddingTop: size(30), paddingBottom: size(80) },
  body: { alignSelf: 'stretch', minHeight: size(500) },
  result: { alignItems: 'center' },
  chart: { marginTop: size(10), marginBottom: size(40) },
  review: { width: size(300), height: size(64), borderRadius: size(32) },
  retest: { marginTop: size(32) },
  link: { color: theme.text_color_weak, fontSize: theme.font_size_xl, textDecorationLine: 'underline' },
  lessons: {
    alignSelf: 'stretch',
    marginTop: size(40),
    paddingTop: size(32),
    borderTopWidth: theme.border_width_sm,
    borderColor: theme.line_color,
  },
})
