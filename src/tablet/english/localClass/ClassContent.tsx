/*
 * Loads what one class shows and lays it out: the calendar first, then either the lessons of the
 * month in view or the homework due. loadClasses fills the stores, and the render reads them back
 * through use. The moment is read once per render and handed to all three sections, which so agree
 * on it. The month index lives here because the calendar changes it and the lesson list follows
 * it.
 */
import { useState } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { ClassStatus, SchoolType } from '@/core/constants/localSchool'
import { appointmentHistoryModel } from '@/core/models/appointmentHistoryModel'
import { appointmentModel } from '@/core/models/appointmentModel'
import { userModel } from '@/core/models/userModel'
import { useToday } from '@/core/models/useToday'
import { useFetch } from '@/core/useFetch'
import { getCurMoment } from '@/core/utils/attendWindow'
import { useAskAnew } from '../../components/page'
import { size } from '../../components/theme'
import { ClassCalendar } from './ClassCalendar'
import { getDateWindow, getMonths } from './calendarDays'
import { classScheduleModel, type LocalClass } from './localClassModels'
import { MonthLessons } from './MonthLessons'
import { TodayHomework } from './TodayHomework'

const wholeWindow = 50

/** The calendar of a class, and what its kind brings with it. Another class needs another key. */
export const ClassContent = ({ localClass }: { localClass: LocalClass }) => {
  const { id: classId, schoolType, status, seriesId } = localClass
  const timestampDiff = userModel.use((user) => user.timestampDiff)
  // Drawn anew each morning.
  useToday()
  const now = getCurMoment(timestampDiff)
  const months = getMonths(now)
  // The middle one is the current month: seven months give Math.floor(3.5) = 3, with three before
  // it and three after.
  const [monthIndex, setMonthIndex] = useState(Math.floor(months.length / 2))

  const loadClasses = () => {
    // The window is worked out at each call, not taken from the render, so a later ask covers the
    // months around that later moment.
    const { fromDate, toDate } = getDateWindow(getCurMoment(timestampDiff))
    // Whichever of them fails, the other one shows.
    return Promise.allSettled([
      classScheduleModel.getClassSchedule({ classId, fromDate, toDate }, false),
      appointmentHistoryModel.getAppointmentHistory({ pageSize: wholeWindow, startDate: fromDate, endDate: toDate }),
    ])
  }
  const { loading } = useFetch(loadClasses)
  useAskAnew(loadClasses)
  const schedule = classScheduleModel.use((schedules) => schedules[classId]) ?? []
  const booked = appointmentModel.use()
  const history = appointmentHistoryModel.use()

  // Children of a hybrid class have no other classes online.
  const isOnsite = schoolType === SchoolType.Onsite
  const classes = isOnsite ? { schedule, booked, history } : { schedule, booked: [], history: [] }
  // monthIndex has to stay within months, since MonthLessons gets months[monthIndex] unchecked.
  // onChangeMonth keeps that rule: index 7 of seven months finds nothing, and the month stays.
  return (
    <ScrollView
      scrollEnabled={isOnsite}
      showsVerticalScrollIndicator={false}
      style={styles.page}
      contentContainerStyle={styles.content}
    >
      <ClassCalendar
        months={months}
        monthIndex={monthIndex}
        onChangeMonth={(index) => months[index] && setMonthIndex(index)}
        classes={classes}
        now={now}
        isLoading={loading}
        isOnsite={isOnsite}
      />
      {isOnsite && <MonthLessons month={months[monthIndex]!} schedule={schedule} now={now} />}
      {!isOnsite && status !== ClassStatus.Closed && <TodayHomework schedule={schedule} seriesId={seriesId} now={now} />}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  page: { marginTop: size(96) },
  content: { alignItems: 'center', gap: size(20), paddingBottom: size(40) },
})
