/*
 * Draws two buttons for the tests that go with a lesson, one before it and one after.
 * getLessonTests picks the pair by whether the lesson is a review, and toTest builds the
 * parameters, both for opening a test and for useResultOnReturn. Whether a test may open is worked
 * out here and handed to openLessonTest.
 */
import { useNavigation } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import { TestType } from '@/core/constants/tests'
import { userCourseListModel } from '@/core/models/userCourseListModel'
import { isCn, type TextKey, useTexts } from '@/i18n'
import afterTest from '@/static/lesson-page/after_test.svg'
import beforeTest from '@/static/lesson-page/before_test.svg'
import { Button } from '../../components/button'
import { size, theme } from '../../components/theme'
import { getLessonTests, openLessonTest, useResultOnReturn } from '../../courses/openLessonTest'

/**
 * A partial map, yet draw reads it with a non-null assertion: any type that getLessonTests can
 * return needs an entry here, or the button has no text key.
 */
const titles: Partial<Record<TestType, TextKey>> = {
  [TestType.Preview]: 'lesson:preTest',
  [TestType.Normal]: 'lesson:test',
  [TestType.UnitReview]: 'lesson:unitReview',
  [TestType.Unit]: 'lesson:unitTest',
}

type TestButtonsProps = {
  courseId: number
  lessonId: number
  isReview: boolean
  pageColor: string
  /** A test begins only in a course that is open to the learner. */
  testLimit: boolean
}

/** The tests before and after a lesson. */
export const TestButtons = ({ courseId, lessonId, isReview, pageColor, testLimit }: TestButtonsProps) => {
  const t = useTexts()
  const navigation = useNavigation()
  // False as well when the course is not in the list. Selecting a boolean spares a redraw when
  // other courses change.
  const isEnabled = userCourseListModel.use((courses) => courses.some(({ id, enabled }) => id === courseId && enabled))
  const [before, after] = getLessonTests(isReview)
  // Everything a test needs except isOpen, which is added at the press.
  const toTest = (testType: TestType) => ({ courseId, lessonId, testType, pageColor })
  useResultOnReturn(lessonId, toTest)

  // Without testLimit isOpen is true for any course; with it, the course must be enabled. The
  // button stays pressable either way, and openLessonTest gets the answer. Titles outside Chinese
  // are set in another size to fit the button.
  const draw = (testType: TestType, icon: number, backgroundColor: string) => (
    <Button
      title={t(titles[testType]!)}
      titleStyle={!isCn() && styles.longTitle}
      icon={icon}
      iconStyle={styles.icon}
      style={[styles.button, { backgroundColor }]}
      onPress={() => openLessonTest({ ...toTest(testType), isOpen: !testLimit || isEnabled }, navigation)}
    />
  )
  return (
    <View style={styles.row}>
      {draw(before, beforeTest, '#4ED99F')}
      {draw(after, afterTest, '#ff8eb5')}
    </View>
  )
}

/**
 * The row is taken out of the flow and keeps its distance from the bottom of its parent.
 */
const styles = StyleSheet.create({
  row: {
    position: 'absolute',
    bottom: size(22),
    width: size(400),
    flexDirection: 'row',
    alignSelf: 'center',
    justifyContent: 'space-between',
  },
  button: { width: size(186), height: size(54), borderRadius: size(27) },
  longTitle: { fontSize: theme.font_size_lg },
  icon: { width: size(28), height: size(28) },
})
