/*
 * Shows the result of a grade test: the title with pass or fail, a radar of the scores, an
 * assessment, the lessons to go back to and the buttons for what comes next. useLevelTest supplies
 * the summary, the verdict and the actions, while the course from the list model decides whether
 * this counts as a reading course. That choice then steers both the radar and the subject given to
 * AnswersLink. Until there is a summary, the scroll view holds the title and the letters but no
 * board.
 */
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
import { screenWidth, size, theme } from '../../components/theme'
import { usePageVisible } from '../usePageVisible'
import { AnswersLink } from './AnswersLink'
import { GradeBoard, GradeNote, GradeSection, GradeTitle } from './GradeBoard'
import { hasWeakLessons, LessonSituation } from './LessonSituation'
import { LevelTestRadar } from './LevelTestRadar'
import { useLevelTest } from './useLevelTest'

/**
 * Shared by the page, its background picture and the animated bar, so that the bar blends in when
 * it appears.
 */
const color = '#88DDFF'
/** From here on the title shows in the bar. */
const scrolledAway = 60

/** How the last test of a series went: no other level follows. */
export default function GradeTestResultPage({ courseId }: { courseId: number }) {
  const t = useTexts()
  // An invisible page is made transparent and stays mounted, so its state and scroll position
  // survive.
  const [isVisible] = usePageVisible()
  const [isScrolled, setIsScrolled] = useState(false)
  // Kept whole as well as taken apart, because AnswersLink needs the verdict, the resetting flag
  // and both actions from it.
  const test = useLevelTest(courseId, TestType.Grade)
  const { load, summary, isPassed, canRestudy, restudy } = test
  // Undefined as long as the list does not hold the course. The title then names no level, and the
  // page treats the test as one of English.
  const course = courseListModel.useCourses().find(({ id }) => id === courseId)
  const isReading = course?.seriesId === CourseSeriesId.Reading
  // AnswersLink passes this on to review or retest, whichever the verdict selects.
  const subject = { appId: isReading ? AppId.Reading : AppId.English }

  // The bar's title follows isScrolled, which turns true beyond an offset of 60: at 60 it is still
  // false, at 61 it is true. Scroll events are throttled to 100 ms, and setting the same boolean
  // again changes nothing. The letters come before the title and the board, so these are drawn
  // over them. The weak lessons are checked before their section is made, as otherwise its heading
  // would stand over nothing.
  return (
    <BasePage
      backgroundProps={{ color }}
      renderBackgroundImage={() => (
        <PageBackgroundImage backgroundColor={color} bottomImage={bottom} bottomHeight={size(310)} resizeMode="cover" />
      )}
      navBarProps={{
        title: t('upgradeTestResult:title'),
        animated: true,
        triggerAnimation: isScrolled,
        animationStyle: { backgroundColor: color },
      }}
      load={load}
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
        <GradeTitle level={course?.level} isPassed={isPassed} />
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
const margin = Math.max(0, (screenWidth - size(1112)) / 2)
/**
 * The margin never goes below zero: at a scale of 1, a screen of 1300 gives (1300 - 1112) / 2 =
 * 94, while one of 1000 would give -56 and gets 0. The first section takes a top margin of 172
 * instead of the usual 80, since the title hangs down over the top of the board.
 */
const styles = StyleSheet.create({
  hidden: { opacity: 0 },
  content: { alignItems: 'center', paddingTop: size(26) },
  letters: { position: 'absolute', width: size(124), height: size(150) },
  left: { bottom: size(60), left: margin },
  right: { bottom: size(52), right: margin, width: size(116), height: size(146) },
  first: { marginTop: size(172) },
  lessons: { paddingHorizontal: size(10) },
  buttons: { alignItems: 'center', gap: size(28), marginTop: size(80), marginBottom: size(40) },
  button: {
    width: size(540),
    height: size(64),
    borderRadius: size(32),
    backgroundColor: '#ff8eb5',
  },
})
