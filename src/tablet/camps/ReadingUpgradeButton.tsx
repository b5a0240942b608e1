import { useNavigation } from '@react-navigation/native'
import { StyleSheet } from 'react-native'
import { MIN_BOOK_LESSONS_COUNT_SHOW, MIN_FINISHED_BOOK_COUNT } from '@/core/constants/courseInfo'
import { isFinishedLesson, LessonStatus } from '@/core/constants/lessons'
import { AppId } from '@/core/constants/subjects'
import { TestType, UPGRADE_STATUS_DONE, UPGRADE_STATUS_INACTIVE } from '@/core/constants/tests'
import { upgradeModel } from '@/core/models/upgradeModel'
import { userCourseListModel } from '@/core/models/userCourseListModel'
import { userCourseModel } from '@/core/models/userCourseModel'
import { isGradeCourseId } from '@/core/utils'
import { useTexts } from '@/i18n'
import ground from '@/static/camp/upgrade_button.svg'
import { Alert, AlertType } from '../components/alert'
import { Button } from '../components/button'
import { size, theme } from '../components/theme'
import { Toast } from '../components/toast'

/** A book that the teacher advises to read again has been read. */
const isRead = (status?: LessonStatus) => isFinishedLesson(status) || status === LessonStatus.Reset

/** Leads to the test at the end of a level, which is for those who have read enough. */
export const ReadingUpgradeButton = ({ courseId }: { courseId: number }) => {
  const t = useTexts()
  const { navigate } = useNavigation()
  const summary = upgradeModel.use(({ upgradeSummary }) => upgradeSummary[courseId])
  const booksRead = userCourseModel.use((courses) => courses[courseId]?.filter(({ status }) => isRead(status)).length ?? 0)
  const isEnabled = userCourseListModel.use((courses) => courses.some(({ id, enabled }) => id === courseId && enabled))
  if (booksRead < MIN_BOOK_LESSONS_COUNT_SHOW) return null
  if (!summary || summary.courseTestStatus === UPGRADE_STATUS_INACTIVE) return null

  const isGrade = isGradeCourseId(courseId)
  const open = () => {
    if (summary.courseTestStatus === UPGRADE_STATUS_DONE) {
      if (isGrade) return navigate('GradeTestResultPage', { courseId })
      return navigate('UpgradeTestResultPage', { courseId, appId: AppId.Reading })
    }
    if (!isEnabled) return Toast.show(t('majorCourse:upgradeNotStudy'))
    if (booksRead >= MIN_FINISHED_BOOK_COUNT) {
      return navigate('TestPage', { courseId, testType: isGrade ? TestType.Grade : TestType.Upgrade, appId: AppId.Reading })
    }
    const content = t('majorCourse:upgradeReadingMinLimit', { minLimit: MIN_FINISHED_BOOK_COUNT })
    Alert.show({ type: AlertType.Despair, content })
  }
  return (
    <Button
      background={ground}
      title={t(isGrade ? 'majorCourse:gradeTest' : 'majorCourse:upgradeTest')}
      titleStyle={styles.title}
      style={styles.button}
      onPress={open}
    />
  )
}

const styles = StyleSheet.create({
  button: { position: 'absolute', right: size(32), bottom: size(24), width: size(168), height: size(54), paddingRight: size(28) },
  title: { marginTop: size(-4), fontSize: theme.font_size_xl },
})
