import { useNavigation } from '@react-navigation/native'
import type { AppId } from '@/core/constants/subjects'
import { TestStatus, TestType } from '@/core/constants/tests'
import { appointmentHistoryModel } from '@/core/models/appointmentHistoryModel'
import { testModel } from '@/core/models/testModel'
import { type TextKey, useTexts } from '@/i18n'
import stateAgain from '@/static/homework/state_again.svg'
import stateOpen from '@/static/homework/state_open.svg'
import stateReviewed from '@/static/homework/state_reviewed.svg'
import stateWaiting from '@/static/homework/state_waiting.svg'
import { testLoader } from '../classroom'
import { useAskAnew } from '../components/page'
import { Toast } from '../components/toast'

type Look = { title: TextKey; icon: number }
const looks: Partial<Record<TestStatus, Look>> = {
  [TestStatus.WaitReview]: { title: 'comments:wait', icon: stateWaiting },
  [TestStatus.Review]: { title: 'comments:watch', icon: stateReviewed },
  [TestStatus.Resubmit]: { title: 'comments:resubmit', icon: stateAgain },
}

type Homework = { courseId: number; lessonId: number; appId: AppId; pageColor?: string }

/** A class that is over opens its homework, and a teacher may have reviewed it meanwhile. */
export const useFreshHomework = ({ courseId, lessonId, appId }: Homework) =>
  useAskAnew(() => {
    testModel.getTestRecord(courseId, lessonId)
    appointmentHistoryModel.getAppointmentHistoryByLessonId(lessonId, appId)
  })

/** Homework that a teacher reviews: what its button says, and the way to it. `title` is what it is called before it is done. */
export const useReviewedHomework = (title: TextKey, { courseId, lessonId, appId, pageColor }: Homework) => {
  const t = useTexts()
  const navigation = useNavigation()
  const status = testModel.useRecords(lessonId)?.find((record) => record.lessonId === lessonId)?.status
  const isOver = appointmentHistoryModel.use((classes) => classes.some(({ lesson }) => lesson.id === lessonId))

  const open = async () => {
    if (!isOver) return Toast.show(t('homework:afterClass'))
    try {
      await testLoader.show(lessonId, false)
    } catch (reason) {
      return console.log('fetch test loading error', reason)
    }
    if (!navigation.isFocused()) return
    navigation.navigate('TestPageV2', { courseId, lessonId, testType: TestType.Normal, pageColor, appId })
  }
  const look = (status !== undefined && looks[status]) || { title, icon: stateOpen }
  return { title: t(look.title), icon: look.icon, open }
}
