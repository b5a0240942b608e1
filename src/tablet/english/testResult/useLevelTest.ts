import { useNavigation } from '@react-navigation/native'
import { useState } from 'react'
import type { AppId } from '@/core/constants/subjects'
import { TestType } from '@/core/constants/tests'
import { deviceBus } from '@/core/events'
import { courseListModel } from '@/core/models/courseListModel'
import { testModel } from '@/core/models/testModel'
import { type UpgradeSummary, upgradeModel } from '@/core/models/upgradeModel'
import { userModel } from '@/core/models/userModel'
import { useFetch } from '@/core/useFetch'
import { useTexts } from '@/i18n'
import { Alert } from '../../components/alert'
import { hasPassed } from './levelResult'
import { openAnew } from './openAnew'

/** What the test pages ask for besides the course. */
export type TestedSubject = { appId: AppId; isActiveCourse?: boolean }

/** How the test of a level went, and what its page offers: a look at the answers, or another try. */
export const useLevelTest = (courseId: number, testType: TestType.Upgrade | TestType.Grade) => {
  const t = useTexts()
  const navigation = useNavigation()
  const [result, setResult] = useState<Partial<UpgradeSummary>>({})
  const load = useFetch(async () => {
    const [{ response }] = await Promise.all([upgradeModel.getUpgradeTestSummary(courseId), courseListModel.getCourseList()])
    return response
  }, setResult)
  const isResetting = testModel.resetUpgradeTest.useLoading()

  const review = ({ appId }: TestedSubject) => navigation.navigate('TestPage', { courseId, testType, appId, isReviewTest: true })
  const reset = async () => {
    await testModel.resetUpgradeTest(courseId)
    // The course page below must not lead to the old result.
    upgradeModel.getUpgradeTestSummary(courseId)
    userModel.getUserInfo()
  }
  const retest = (subject: TestedSubject) =>
    Alert.show({
      title: testType === TestType.Upgrade ? t('common:hint') : undefined,
      content: t('upgradeTestResult:confirmRetest'),
      buttons: [
        { text: t('common:cancel') },
        {
          text: t('upgradeTestResult:retest'),
          onPress: () => openAnew(reset, { courseId, testType, ...subject }, navigation),
        },
      ],
    })
  /** Back to the lessons that are to be learned again. */
  const restudy = () => {
    deviceBus.emit('EVENT_COURSE_SUGGESTION')
    navigation.goBack()
  }

  const { summary } = result
  const isPassed = hasPassed(result)
  const canRestudy = !isPassed && !!summary?.lessons?.length
  return { load, summary, isPassed, canRestudy, isResetting, review, retest, restudy }
}
export type LevelTest = ReturnType<typeof useLevelTest>
