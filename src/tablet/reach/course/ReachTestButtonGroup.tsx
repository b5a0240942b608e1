/*
 * Draws two buttons for the tests around a lesson and hands the pressed one to openLessonTest.
 * getLessonTests picks the pair by isUnit, and toTest turns a test type into the parameters to
 * open it with. useResultOnReturn gets the same toTest, so both ways build their parameters alike.
 */
import { useNavigation } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import type { CourseSeriesId } from '@/core/constants/courses'
import { TestType } from '@/core/constants/tests'
import { useTexts } from '@/i18n'
import preTest from '@/static/reach/pre_test.svg'
import test from '@/static/reach/test.svg'
import { size } from '../../components/theme'
import { getLessonTests, openLessonTest, useResultOnReturn } from '../../courses/openLessonTest'
import { PillButton } from './PillButton'

/**
 * The keys also define LessonTestType. The casts below rely on getLessonTests returning just these
 * types; for another one the title key would be undefined.
 */
const titles = {
  [TestType.Preview]: 'lesson:preTest',
  [TestType.Normal]: 'lesson:test',
  [TestType.UnitReview]: 'lesson:stageReview',
  [TestType.Unit]: 'lesson:stageTest',
} as const
type LessonTestType = keyof typeof titles

type ReachTestButtonGroupProps = {
  courseId: number
  lessonId: number
  /** The lesson repeats its unit. */
  isUnit: boolean
  seriesId: CourseSeriesId
}

/** The tests before and after a lesson. One that is done shows its result. */
export const ReachTestButtonGroup = ({ courseId, lessonId, isUnit, seriesId }: ReachTestButtonGroupProps) => {
  const t = useTexts()
  const navigation = useNavigation()
  const [before, after] = getLessonTests(isUnit)
  // The test after the lesson gets no pageTitle key at all, because spreading false adds nothing.
  // The one before it carries its translated title.
  const toTest = (testType: TestType) => ({
    courseId,
    lessonId,
    testType,
    seriesId,
    ...(testType !== after && { pageTitle: t(titles[testType as LessonTestType]) }),
  })
  useResultOnReturn(lessonId, toTest)
  return (
    <View style={styles.group}>
      {[before, after].map((testType) => (
        <PillButton
          key={testType}
          title={t(titles[testType as LessonTestType])}
          icon={testType === before ? preTest : test}
          style={styles.button}
          onPress={() => openLessonTest(toTest(testType), navigation)}
        />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  group: {
    position: 'absolute',
    left: size(154),
    bottom: size(20),
    flexDirection: 'row',
    gap: size(16),
    paddingHorizontal: size(8),
  },
  button: { backgroundColor: 'rgba(0, 0, 0, 0.5)' },
})
