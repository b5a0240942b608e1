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
import { screenScale, theme } from '../../components/theme'
import type { ShownCourse } from '../../courses/chooseCourse'
import { openLevelReview, openLevelTest } from './levelTest'

/** Hang from the last page of a level's book. */
export const LevelTestButtons = ({ course }: { course: ShownCourse }) => {
  const t = useTexts()
  const navigation = useNavigation()
  const { courseId, courseTestStatus } = upgradeModel.use((state) => state.upgradeSummary)
  if (courseId !== course.id || courseTestStatus === UPGRADE_STATUS_INACTIVE) return null
  const isGrade = isGradeCourseId(courseId)
  const button = [styles.button, isCn() && styles.chineseButton]
  return (
    <View style={styles.footer}>
      <SlideIn y={-48 * screenScale} duration={170} delay={700} style={styles.buttons}>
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

const corner = 18 * screenScale
const styles = StyleSheet.create({
  // They come out from behind the page.
  footer: { height: 48 * screenScale, overflow: 'hidden' },
  buttons: { flexDirection: 'row', alignSelf: 'flex-end', gap: 12 * screenScale, marginRight: 100 * screenScale },
  button: {
    width: 162 * screenScale,
    height: 44 * screenScale,
    borderBottomLeftRadius: corner,
    borderBottomRightRadius: corner,
    backgroundColor: theme.fill_base,
  },
  chineseButton: { width: 134 * screenScale },
  title: { color: '#F0812E', fontSize: theme.font_size_lg },
  icon: { width: 28 * screenScale, height: 28 * screenScale },
})
