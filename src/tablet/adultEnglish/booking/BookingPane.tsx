import { useNavigation } from '@react-navigation/native'
import { type ReactNode, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { isFinishedLesson } from '@/core/constants/lessons'
import { eventEmitter } from '@/core/events'
import { type ApiFailure, createOnceOnly } from '@/core/http'
import { appointmentModel } from '@/core/models/appointmentModel'
import { userCourseListModel } from '@/core/models/userCourseListModel'
import { userCourseModel } from '@/core/models/userCourseModel'
import { getToday } from '@/core/models/useToday'
import type { FetchState } from '@/core/useFetch'
import { useTexts } from '@/i18n'
import { Alert, AlertType } from '../../components/alert'
import { CoverSpin } from '../../components/coverSpin'
import { BasePage, EmptyPage, Spin } from '../../components/page'
import { theme } from '../../components/theme'
import { Toast } from '../../components/toast'
import { BottomActionBar } from '../BottomActionBar'
import { useAppForeground } from '../useFreshCredits'
import { useOneAtATime } from '../useOneAtATime'
import { DateStrip } from './DateStrip'
import { toDate } from './days'
import { LessonHeader } from './LessonHeader'
import { type ClassTime, TimeGrid } from './TimeGrid'
import type { Days } from './useDays'

/** The school needs a moment until the lesson counts as booked. */
const updateDelay = 1000

type BookingPaneProps = {
  courseId: number
  lessonId: number
  /** How many learn together. */
  chip: string
  /** Who is to teach it. Without one, the school decides. */
  teacherId?: number
  /** Stands beside the lesson. */
  tutor?: ReactNode
  days: Days
  /** Nothing until they are known. */
  times?: ClassTime[]
  load: FetchState
  book(time: ClassTime): Promise<unknown>
  /** Stands beside another pane, which leads back, and greys the days on which there is no time. */
  isPane?: boolean
}

/** A day, a time, and the lesson is booked. Another day needs another key. */
export const BookingPane = (pane: BookingPaneProps) => {
  const { courseId, lessonId, chip, teacherId, tutor, days, times, load, book, isPane = false } = pane
  const t = useTexts()
  const navigation = useNavigation()
  const [chosen, setChosen] = useState<ClassTime>()
  const status = userCourseModel.use((courses) => courses[courseId]?.find((lesson) => lesson.lessonId === lessonId)?.status)
  const own = userCourseListModel.use((courses) => courses.find(({ id }) => id === courseId))
  const updateLessons = () => void userCourseModel.course(courseId, false)
  useAppForeground(updateLessons)
  const onlyOnce = useOneAtATime()
  const [attempt] = useState(createOnceOnly)

  const isBooked = async ({ beginAt }: ClassTime) => {
    await appointmentModel.getAppointment()
    return appointmentModel
      .get()
      .some(
        ({ lesson, teacher, ...booked }) =>
          lesson.id === lessonId && booked.beginAt === beginAt && (!teacherId || teacher?.id === teacherId),
      )
  }
  const bookLesson = async (time: ClassTime) => {
    CoverSpin.show()
    try {
      await attempt(
        () => book(time),
        () => isBooked(time),
      )
      // From here on it is booked, whatever becomes of the lists.
      setTimeout(updateLessons, updateDelay)
      await appointmentModel.getAppointment().catch(() => {})
      eventEmitter.emit('EVENT_UPDATE_APPOINTMENT_STATUS')
      Toast.show(t('appointment:bookSuccessTips'))
      if (navigation.isFocused()) navigation.goBack()
      if (!own?.enabled) userCourseListModel.enableCourse(courseId)
    } catch (failure) {
      Alert.show({ type: AlertType.Despair, content: (failure as ApiFailure).message })
      updateLessons()
    } finally {
      CoverSpin.hide()
    }
  }
  const confirm = (time: ClassTime) => {
    // A tablet that has just woken shows the day before for a moment.
    if (getToday() !== days.today) return
    if (isFinishedLesson(status)) return Alert.show({ content: t('appointment:bookCompletedLesson') })
    onlyOnce(() => bookLesson(time))
  }

  const onDay = times?.filter(({ beginAt }) => toDate(beginAt) === days.date)
  const renderTimes = () => {
    // Meanwhile another day can be chosen.
    if (load.loading) return <Spin animating inside type="system" />
    if (!onDay) return null
    if (onDay.length) return <TimeGrid times={onDay} chosen={chosen} onChoose={setChosen} />
    return <EmptyPage isAdultStyle backgroundColor="transparent" emptyTitle={t('appointment:noTimeBooked')} />
  }
  return (
    <BasePage
      isAdultStyle
      backgroundProps={{ color: isPane ? theme.fill_quiet : theme.fill_base }}
      navBarProps={{ title: t('adultEnglishCourse:chooseTime'), onlyTitle: isPane, fixed: false }}
      showSpin={load.loading && load.netError}
      load={load}
      showEmpty={(own?.progress ?? 0) >= 100}
      emptyPageProps={{ emptyTitle: t('appointment:courseCompleted') }}
      showContent
    >
      <View style={[styles.column, isPane && styles.pane]}>
        <LessonHeader courseId={courseId} lessonId={lessonId} chip={chip} isLined={isPane}>
          {tutor}
        </LessonHeader>
        <DateStrip
          days={days.days}
          date={days.date}
          items={isPane ? times : undefined}
          look={isPane ? 'color' : undefined}
          onChoose={(date) => {
            setChosen(undefined)
            days.choose(date)
          }}
        >
          {renderTimes()}
        </DateStrip>
      </View>
      {chosen && !load.loading && <BottomActionBar title={t('common:ok')} onPress={() => confirm(chosen)} />}
    </BasePage>
  )
}

const styles = StyleSheet.create({
  column: { flex: 1, width: '65%', alignSelf: 'center' },
  pane: { width: '100%' },
})
