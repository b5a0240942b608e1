import { useNavigation } from '@react-navigation/native'
import { useEffect } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { FIREBASE_SCREEN_UPGRADE_RESULT } from '@/core/analytics'
import { AppId } from '@/core/constants/subjects'
import { TestType } from '@/core/constants/tests'
import { deviceBus } from '@/core/events'
import { courseListModel } from '@/core/models/courseListModel'
import { courseStepDisplayModel } from '@/core/models/courseStepDisplayModel'
import { userModel } from '@/core/models/userModel'
import { getLevelName } from '@/core/utils/names'
import { useTexts } from '@/i18n'
import { FadingEdges } from '@/platform/fadingEdges'
import { useNewest } from '@/platform/useNewest'
import commentFailed from '@/static/test-result/comment_failed.svg'
import commentPassed from '@/static/test-result/comment_passed.svg'
import ground from '@/static/test-result/ground.svg'
import { BasePage } from '../../components/page'
import { Picture } from '../../components/picture'
import { Text } from '../../components/text'
import { GothamFont, size, theme } from '../../components/theme'
import { usePageVisible } from '../usePageVisible'
import { hasWeakLessons, LessonSituation } from './LessonSituation'
import { LevelTestRadar } from './LevelTestRadar'
import { findUpgrade, getLearnerLevel, type Upgrade } from './levelResult'
import { ResultCard } from './ResultCard'
import { UpgradeButtons } from './UpgradeButtons'
import { useLevelTest } from './useLevelTest'

const LevelTitle = ({ upgrade, isPassed }: { upgrade: Upgrade; isPassed: boolean }) => {
  const t = useTexts()
  const { course, nextCourse, isReading, isMajor } = upgrade
  return (
    <View style={styles.title}>
      {(isMajor || isReading) && <Text style={styles.series}>{isReading ? 'Reading Course' : 'Major Course'}</Text>}
      {course && (
        <Text style={styles.level}>
          {getLevelName(course.level)}
          {isPassed && nextCourse && ` -> ${nextCourse.level}`}
        </Text>
      )}
      <Text bold style={styles.outcome}>
        {t(isPassed ? 'upgradeTestResult:upgradeSuccess' : 'upgradeTestResult:noUpgrade')}
      </Text>
    </View>
  )
}

const Comment = ({ isPassed }: { isPassed: boolean }) => {
  const t = useTexts()
  return (
    <View style={styles.comment}>
      <Picture source={isPassed ? commentPassed : commentFailed} style={styles.commentPicture} />
      <View style={styles.commentTexts}>
        <Text bold style={styles.verdict}>
          {t(isPassed ? 'upgradeTestResult:assessTip2' : 'upgradeTestResult:noUpgrade')}
        </Text>
        {!isPassed && <Text style={styles.advice}>{t('upgradeTestResult:assessTip1')}</Text>}
      </View>
    </View>
  )
}

type UpgradeTestResultPageProps = {
  courseId: number
  appId?: AppId
  /** The test has only just been done. */
  justFinished?: boolean
  /** The learner's level before it. */
  lastUserLevel?: number
  isActiveCourse?: boolean
}

/** How the test at the end of a level went, and the way on. */
export default function UpgradeTestResultPage({
  courseId,
  appId = AppId.English,
  justFinished = false,
  lastUserLevel,
  isActiveCourse,
}: UpgradeTestResultPageProps) {
  const t = useTexts()
  const navigation = useNavigation()
  const [isVisible] = usePageVisible()
  const test = useLevelTest(courseId, TestType.Upgrade)
  const { load, summary, isPassed } = test
  const user = userModel.use()
  const learnerLevel = lastUserLevel || getLearnerLevel(user, appId)
  const upgrade = findUpgrade(courseListModel.useCourses(), { courseId, learnerLevel, isActiveCourse })

  /** The course page below then shows the next level. */
  const announce = (newLevel = 0) => {
    const { nextCourse, isAnnounced, isStarter, isMajor } = upgrade
    if (isMajor || isStarter) courseStepDisplayModel.setVisible(true)
    if (!nextCourse || !isAnnounced) return
    const isUpgrade = isStarter || newLevel !== learnerLevel
    deviceBus.emit('EVENT_COURSE_UPGRADE', { nextCourseId: nextCourse.id, nextLevel: nextCourse.level, isUpgrade })
  }
  const leave = useNewest(() => {
    if (justFinished && isPassed) announce(user.level)
  })
  useEffect(() => () => leave.current(), [])

  return (
    <BasePage
      backgroundProps={{ color: theme.page_color, image: ground }}
      navBarProps={{ title: t('upgradeTestResult:title'), fixed: false }}
      showContent
      firebaseScreen={FIREBASE_SCREEN_UPGRADE_RESULT}
      style={!isVisible && styles.hidden}
    >
      <BasePage isChildComponent load={load}>
        <FadingEdges start={size(30)}>
          <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
            <LevelTitle upgrade={upgrade} isPassed={isPassed} />
            {summary && (
              <>
                <ResultCard title={t('upgradeTestResult:summaryTitle')} isPassed={isPassed}>
                  <LevelTestRadar summary={summary} isPassed={isPassed} isReading={upgrade.isReading} />
                </ResultCard>
                <ResultCard title={t('upgradeTestResult:assessTitle')}>
                  <Comment isPassed={isPassed} />
                </ResultCard>
                {hasWeakLessons(summary) && !upgrade.isReading && (
                  <ResultCard title={t('upgradeTestResult:situationTitle')}>
                    <LessonSituation summary={summary} courseId={courseId} />
                  </ResultCard>
                )}
                <UpgradeButtons
                  test={test}
                  upgrade={upgrade}
                  subject={{ appId, isActiveCourse: upgrade.isActive }}
                  justFinished={justFinished}
                  onUpgrade={announce}
                  onLeave={() => navigation.isFocused() && navigation.goBack()}
                />
              </>
            )}
          </ScrollView>
        </FadingEdges>
      </BasePage>
    </BasePage>
  )
}

// White letters need a shade of their own on a pale sky.
const onSky = { color: theme.text_color_inverse, textShadowColor: 'rgba(0, 62, 112, 0.75)', textShadowRadius: size(10) }
const styles = StyleSheet.create({
  hidden: { opacity: 0 },
  content: { alignItems: 'center', gap: size(56), paddingTop: size(56) },
  title: { position: 'absolute', top: size(30), left: size(66) },
  series: { ...GothamFont.normal, ...onSky, fontSize: theme.font_size_xxl },
  level: { ...GothamFont.bold, ...onSky, fontSize: size(48), lineHeight: size(56) },
  outcome: { ...onSky, fontSize: size(28) },
  comment: { flexDirection: 'row', alignItems: 'center', gap: size(32), paddingHorizontal: size(40) },
  commentPicture: { width: size(125), height: size(100) },
  commentTexts: { flexShrink: 1, gap: size(8) },
  verdict: { color: theme.text_color_strong, fontSize: theme.font_size_xxl },
  advice: { color: theme.text_color_normal, fontSize: theme.font_size_xl, lineHeight: size(30) },
})
