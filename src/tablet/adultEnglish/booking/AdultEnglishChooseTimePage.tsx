import { appointmentModel } from '@/core/models/appointmentModel'
import { useAsyncLoad } from '@/core/useFetch'
import { useTexts } from '@/i18n'
import { useAskAnew } from '../../components/page'
import { scheduleModel } from '../models/scheduleModel'
import { BookingPane } from './BookingPane'
import { getFirstBookingDay } from './days'
import { useDays } from './useDays'

/** Books a seat among four, at a time that the school has planned. */
const AdultEnglishChooseTimePage = ({ courseId = 0, lessonId = 0 }: { courseId?: number; lessonId?: number }) => {
  const t = useTexts()
  const days = useDays({ first: getFirstBookingDay() })
  const { date = '' } = days
  const ask = async () => date && scheduleModel.getSchedules(lessonId, date)
  const load = useAsyncLoad([lessonId, date], ask)
  useAskAnew(ask, load)
  const schedules = scheduleModel.useSchedules(lessonId, date)
  return (
    <BookingPane
      key={days.today}
      courseId={courseId}
      lessonId={lessonId}
      chip={t('common:fourStudent')}
      days={days}
      times={schedules?.map(({ id, beginAt, remainSeat }) => ({ id, beginAt, isFull: remainSeat <= 0 }))}
      load={load}
      book={({ id = 0 }) => appointmentModel.createAppointmentWithSchedule(id)}
    />
  )
}
export default AdultEnglishChooseTimePage
