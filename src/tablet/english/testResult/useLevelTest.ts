import { useNavigation } from '@react-navigation/native'
import { useState } from 'react'
import type { AppId } from '@/core/constants/subjects'
import { TestType } from '@/core/constants/tests'
import { courseListModel } from '@/core/models/courseListModel'
import { testModel } from '@/core/models/testModel'
import { type UpgradeSummary, upgradeModel } from '@/core/models/upgradeModel'
import { useFetch } from '@/core/useFetch'
import { useTexts } from '@/i18n'
import { Alert } from '../../components/alert'
import { hasPassed } from './levelResult'
import { openAnew } from './openAnew'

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

  type Subject = { appId: AppId; isActiveCourse?: boolean }
  const review = ({ appId }: Subject) => navigation.navigate('TestPage', { courseId, testType, appId, isReviewTest: true })
  const retest = (subject: Subject) =>
    Alert.show({
      title: testType === TestType.Upgrade ? t('common:hint') : undefined,
      content: t('upgradeTestResult:confirmRetest'),
      buttons: [
        { text: t('common:cancel') },
        {
          text: t('upgradeTestResult:retest'),
          onPress: () => openAnew(() => testModel.resetUpgradeTest(courseId), { courseId, testType, ...subject }, navigation),
        },
      ],
    })
  return { load, summary: result.summary, isPassed: hasPassed(result), isResetting, review, retest }
}
export type LevelTest = ReturnType<typeof useLevelTest>
