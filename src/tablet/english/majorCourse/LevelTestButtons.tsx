/*
 * Puts a review button and a test button under a level's book and lets them slide down into view.
 * Whether they appear depends on the upgrade summary that `upgradeModel` holds for the course; it
 * is read here, not requested. A press passes the course and the navigation on to `levelTest`,
 * which decides between a page, a toast and a dialog.
 */
import { useNavigation } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import { UPGRADE_STATUS_INACTIVE } from '@/core/constants/tests'
import { upgradeModel } from '@/core/models/upgradeModel'
import { isGradeCourseId } from '@/core/utils'
import { isCn, useTexts } from '@/i18n'
import review from '@/static/task/upgrade_review.svg'
import test from '@/static/task/upgrade_test.svg'
import { Button } from '../../components/button'
import { SlideIn } from '../../components/slideIn'
import { size, theme } from '../../components/theme'
import type { ShownCourse } from '../../courses/chooseCourse'
import { openLevelReview, openLevelTest } from './levelTest'

/** Hang from the last page of a level's book. */
export const LevelTestButtons = ({ course }: { course: ShownCourse }) => {
  const t = useTexts()
  const navigation = useNavigation()
  const summary = upgradeModel.use(({ upgradeSummary }) => upgradeSummary[course.id])
  // Without a summary there is nothing to offer yet. A test already done keeps its buttons,
  // because `openLevelTest` then leads to the result page.
  if (!summary || summary.courseTestStatus === UPGRADE_STATUS_INACTIVE) return null
  // Changes the wording alone; `levelTest` makes the same check again to pick the type of test.
  const isGrade = isGradeCourseId(course.id)
  const button = [styles.button, isCn() && styles.chineseButton]
  return (
    <View style={styles.footer}>
      <SlideIn y={size(-48)} duration={170} delay={700} style={styles.buttons}>
        <Button
          title={t(isGrade ? 'majorCourse:gradeReview' : 'majorCourse:upgradeReview')}
          titleStyle={styles.title}
          icon={review}
          iconLeft
          iconStyle={styles.icon}
          style={button}
          onPress={() => openLevelReview(course, navigation)}
        />
        <Button
          title={t(isGrade ? 'majorCourse:gradeTest' : 'majorCourse:upgradeTest')}
          titleStyle={styles.title}
          icon={test}
          iconLeft
          iconStyle={styles.icon}
          style={button}
          onPress={() => openLevelTest(course, navigation)}
        />
      </SlideIn>
    </View>
  )
}

const corner = size(18)
/**
 * The slide starts at -48, which is the height of both the footer and a button, so the buttons
 * begin wholly outside the clipped box. Change the three together, or a strip shows before the 700
 * ms delay is over.
 */
const styles = StyleSheet.create({
  // They come out from behind the page.
  footer: { height: size(48), overflow: 'hidden' },
  buttons: { flexDirection: 'row', alignSelf: 'flex-end', gap: size(12), marginRight: size(100) },
  button: {
    width: size(162),
    height: size(48),
    borderBottomLeftRadius: corner,
    borderBottomRightRadius: corner,
    backgroundColor: theme.fill_base,
  },
  chineseButton: { width: size(134) },
  title: { color: '#F0812E', fontSize: theme.font_size_lg },
  icon: { width: size(28), height: size(28) },
})
