import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { FIREBASE_SCREEN_UPGRADE_RESULT } from '@/core/analytics'
import { CourseSeriesId } from '@/core/constants/courses'
import { AppId } from '@/core/constants/subjects'
import { TestType } from '@/core/constants/tests'
import { courseListModel } from '@/core/models/courseListModel'
import { useTexts } from '@/i18n'
import bottom from '@/static/test-result/grade_bottom.svg'
import lettersLeft from '@/static/test-result/letters_left.svg'
import lettersRight from '@/static/test-result/letters_right.svg'
import { PageBackgroundImage } from '../../components/background'
import { Button } from '../../components/button'
import { BasePage } from '../../components/page'
import { Picture } from '../../components/picture'
import { screenScale, screenWidth, theme } from '../../components/theme'
import { usePageVisible } from '../../courses/usePageVisible'
import { AnswersLink } from './AnswersLink'
import { GradeBoard, GradeNote, GradeSection, GradeTitle } from './GradeBoard'
import { hasWeakLessons, LessonSituation } from './LessonSituation'
import { LevelTestRadar } from './LevelTestRadar'
import { useLevelTest } from './useLevelTest'

const color = '#88DDFF'
/** From here on the title shows in the bar. */
const scrolledAway = 60

/** How the last test of a series went: no other level follows. */
export default function GradeTestResultPage({ courseId }: { courseId: number }) {
  const t = useTexts()
  const isVisible = usePageVisible()
  const [isScrolled, setIsScrolled] = useState(false)
  const test = useLevelTest(courseId, TestType.Grade)
  const { load, summary, isPassed, canRestudy, restudy } = test
  const course = courseListModel.useCourses().find(({ id }) => id === courseId)
  const isReading = course?.seriesId === CourseSeriesId.Reading
  const subject = { appId: isReading ? AppId.Reading : AppId.English }

  return (
    <BasePage
      renderBackgroundImage={() => (
        <PageBackgroundImage backgroundColor={color} bottomImage={bottom} bottomHeight={310 * screenScale} resizeMode="cover" />
      )}
      navBarProps={{
        title: t('upgradeTestResult:title'),
        animated: true,
        triggerAnimation: isScrolled,
        animationStyle: { backgroundColor: color },
      }}
      showContent={load.ready}
      showSpin={load.loading}
      showNetError={load.netError}
      onRetryFetchData={load.onRetryFetch}
      firebaseScreen={FIREBASE_SCREEN_UPGRADE_RESULT}
      style={!isVisible && styles.hidden}
    >
      <ScrollView
        bounces={false}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={100}
        onScroll={({ nativeEvent }) => setIsScrolled(nativeEvent.contentOffset.y > scrolledAway)}
        contentContainerStyle={styles.content}
      >
        <Picture source={lettersLeft} style={[styles.letters, styles.left]} />
        <Picture source={lettersRight} style={[styles.letters, styles.right]} />
        <GradeTitle level={course?.level} />
        {summary && (
          <GradeBoard>
            <GradeSection title={t('upgradeTestResult:summaryTitle')} style={styles.first}>
              <LevelTestRadar summary={summary} isPassed={isPassed} isReading={isReading} />
            </GradeSection>
            <GradeSection title={t('upgradeTestResult:assessTitle')}>
              <GradeNote>{t(isPassed ? 'upgradeTestResult:assessTip3' : 'upgradeTestResult:assessTip1')}</GradeNote>
            </GradeSection>
            {hasWeakLessons(summary) && (
              <GradeSection title={t('upgradeTestResult:situationTitle')} style={styles.lessons}>
                <LessonSituation summary={summary} courseId={courseId} />
              </GradeSection>
            )}
            <View style={styles.buttons}>
              {canRestudy && <Button title={t('upgradeTestResult:restudyBtnText')} style={styles.button} onPress={restudy} />}
              <AnswersLink test={test} subject={subject} color={theme.text_color_weak} />
            </View>
          </GradeBoard>
        )}
      </ScrollView>
    </BasePage>
  )
}

/** On a wide screen the letters keep to the page. */
const margin = Math.max(0, (screenWidth - 1112 * screenScale) / 2)
const styles = StyleSheet.create({
  hidden: { opacity: 0 },
  content: { alignItems: 'center', paddingTop: 26 * screenScale },
  letters: { position: 'absolute', width: 124 * screenScale, height: 150 * screenScale },
  left: { bottom: 60 * screenScale, left: margin },
  right: { bottom: 52 * screenScale, right: margin, width: 116 * screenScale, height: 146 * screenScale },
  first: { marginTop: 172 * screenScale },
  lessons: { paddingHorizontal: 10 * screenScale },
  buttons: { alignItems: 'center', gap: 28 * screenScale, marginTop: 80 * screenScale, marginBottom: 40 * screenScale },
  button: {
    width: 540 * screenScale,
    height: 64 * screenScale,
    borderRadius: 32 * screenScale,
    backgroundColor: '#ff8eb5',
  },
})
