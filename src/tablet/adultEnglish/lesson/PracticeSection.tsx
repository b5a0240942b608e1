import { useNavigation } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import { isFinishedLesson } from '@/core/constants/lessons'
import { TestType } from '@/core/constants/tests'
import type { LessonInfo } from '@/core/models/lessonModel'
import { userLessonModel } from '@/core/models/userLessonModel'
import { type TextKey, useTexts } from '@/i18n'
import preview from '@/static/adult-course/preview.svg'
import previewDone from '@/static/adult-course/preview_done.svg'
import review from '@/static/adult-course/review.svg'
import reviewDone from '@/static/adult-course/review_done.svg'
import unitReview from '@/static/adult-course/unit_review.svg'
import unitReviewDone from '@/static/adult-course/unit_review_done.svg'
import unitTest from '@/static/adult-course/unit_test.svg'
import unitTestDone from '@/static/adult-course/unit_test_done.svg'
import { Alert } from '../../components/alert'
import { showOverlay } from '../../components/overlay'
import { Picture } from '../../components/picture'
import { TestResult } from '../../components/testResult'
import { Text } from '../../components/text'
import { size, theme } from '../../components/theme'
import { Touchable } from '../../components/touchable'
import { findTestResult, getLessonTests } from '../../courses/openLessonTest'
import { TitleSection } from '../../home/timetableSection'
import type { Navigation } from '../../routes'

const { Preview, Normal, UnitReview, Unit } = TestType
const looks: Partial<Record<TestType, { title: TextKey; icon: number; doneIcon: number }>> = {
  [Preview]: { title: 'lesson:preTest', icon: preview, doneIcon: previewDone },
  [Normal]: { title: 'lesson:test', icon: review, doneIcon: reviewDone },
  [UnitReview]: { title: 'lesson:unitReview', icon: unitReview, doneIcon: unitReviewDone },
  [Unit]: { title: 'lesson:unitTest', icon: unitTest, doneIcon: unitTestDone },
}

/** What to practise before the class and after it. What is done shows how it went. */
export const PracticeSection = ({ courseId, lesson }: { courseId: number; lesson: LessonInfo }) => {
  const t = useTexts()
  const navigation = useNavigation<Navigation>()
  const lessonId = lesson.id
  const status = userLessonModel.use((lessons) => lessons[lessonId])?.status

  const open = (testType: TestType) => {
    if (testType === Unit && !isFinishedLesson(status)) return Alert.show({ content: t('lesson:doTestUntilStudied') })
    const test = { testType, lessonId, courseId, isAdultStyle: true }
    const summary = findTestResult(lessonId, testType)
    if (!summary) return navigation.navigate('TestPage', test)
    const result = showOverlay(<TestResult {...test} summary={summary} navigation={navigation} onHide={() => result.destroy()} />)
  }
  return (
    <>
      <TitleSection title={t('adultEnglishCourse:practice')} />
      <View style={styles.row}>
        {getLessonTests(!!lesson.review).map((testType) => {
          const { title, icon, doneIcon } = looks[testType]!
          const isDone = !!findTestResult(lessonId, testType)
          return (
            <Touchable key={testType} givesWay style={styles.button} onPress={() => open(testType)}>
              <Picture source={isDone ? doneIcon : icon} style={styles.icon} />
              <Text bold={!isDone} style={[styles.title, isDone && styles.doneTitle]}>
                {t(title)}
              </Text>
            </Touchable>
          )
        })}
      </View>
    </>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: size(16), marginBottom: size(12) },
  button: {
    width: size(150),
    height: size(140),
    alignItems: 'center',
    justifyContent: 'center',
    gap: size(12),
    borderRadius: size(12),
    backgroundColor: theme.fill_base,
  },
  icon: { width: size(64), height: size(64) },
  title: { color: theme.adultPrimary, fontSize: theme.font_size_md },
  doneTitle: { color: theme.text_color_weak },
})
