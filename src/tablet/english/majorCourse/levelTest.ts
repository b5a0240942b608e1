import { CourseSeriesId } from '@/core/constants/courses'
import { AppId } from '@/core/constants/subjects'
import { TestType, UPGRADE_STATUS_DONE } from '@/core/constants/tests'
import { upgradeModel } from '@/core/models/upgradeModel'
import { userCourseListModel } from '@/core/models/userCourseListModel'
import { userCourseModel } from '@/core/models/userCourseModel'
import { isGradeCourseId } from '@/core/utils'
import { i18n } from '@/i18n'
import { Alert, AlertType } from '../../components/alert'
import { Toast } from '../../components/toast'
import type { ShownCourse } from '../../courses/chooseCourse'
import type { Navigation } from '../../routes'

// The test at the end of a level, and the review before it. Where no level follows, it is called a grade test.

type Navigate = Pick<Navigation, 'navigate'>

const { Base } = CourseSeriesId
/** A catalogue course that the learner does not have counts as one without any progress. */
const readCourse = (course: ShownCourse) => ({ active: false, enabled: false, totalLessons: 0, finishedLessons: 0, ...course })

const openTest = (course: ShownCourse, testType: TestType, { navigate }: Navigate) => {
  const { id: courseId, seriesId, active: isActiveCourse } = readCourse(course)
  navigate('TestPage', { courseId, testType, seriesId, isActiveCourse, appId: AppId.English })
}

/** Levels are tested one after the other. Says so, and answers true, where it is not the turn of this one. */
const refuse = (course: ShownCourse) => {
  const isRefused = course.seriesId === Base && !readCourse(course).enabled
  if (isRefused) Toast.show(i18n.t('majorCourse:upgradeNotStudy'))
  return isRefused
}

const skipAndTest = async (course: ShownCourse, testType: TestType, navigation: Navigate) => {
  await userCourseModel.skipCourse(course.id)
  userCourseModel.course(course.id, false)
  userCourseListModel.getCourseList(false)
  openTest(course, testType, navigation)
}

export const openLevelReview = (course: ShownCourse, navigation: Navigate) => {
  if (refuse(course)) return
  openTest(course, isGradeCourseId(course.id) ? TestType.GradeReview : TestType.UpgradeReview, navigation)
}

/** A level is tested once two thirds of it are learned, and whoever wants to can skip the rest. */
export const openLevelTest = (course: ShownCourse, navigation: Navigate) => {
  const { id: courseId, active: isActiveCourse, totalLessons, finishedLessons } = readCourse(course)
  const isGrade = isGradeCourseId(courseId)
  const testType = isGrade ? TestType.Grade : TestType.Upgrade
  if (upgradeModel.get().upgradeSummary[courseId]?.courseTestStatus === UPGRADE_STATUS_DONE) {
    if (isGrade) return navigation.navigate('GradeTestResultPage', { courseId })
    return navigation.navigate('UpgradeTestResultPage', { courseId, appId: AppId.English, isActiveCourse })
  }
  if (refuse(course)) return

  const type = AlertType.Despair
  const minLimit = Math.ceil((2 * totalLessons) / 3)
  if (finishedLessons < minLimit) {
    return void Alert.show({
      type,
      content: i18n.t(isGrade ? 'majorCourse:gradeMinLimit' : 'majorCourse:upgradeMinLimit', { minLimit }),
    })
  }
  const rest = totalLessons - finishedLessons
  if (rest <= 0) return openTest(course, testType, navigation)
  const confirm = () =>
    Alert.show({
      type,
      content: i18n.t('majorCourse:skipCourseTips'),
      buttons: [
        { text: i18n.t('common:cancel') },
        { text: i18n.t('common:confirm'), onPress: () => skipAndTest(course, testType, navigation).catch(() => {}) },
      ],
    })
  Alert.show({
    type,
    content: i18n.t(isGrade ? 'majorCourse:gradeRestTips' : 'majorCourse:upgradeRestTips', { rest }),
    buttons: [{ text: i18n.t('majorCourse:startTest'), onPress: confirm }, { text: i18n.t('majorCourse:giveUpTest') }],
  })
}
