import dayjs from 'dayjs'
import { useEffect, useState } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { eventEmitter } from '@/core/events'
import { appointmentHistoryModel } from '@/core/models/appointmentHistoryModel'
import { appointmentModel } from '@/core/models/appointmentModel'
import { userModel } from '@/core/models/userModel'
import { useFetch } from '@/core/useFetch'
import { getCurMoment } from '@/core/utils'
import { useTexts } from '@/i18n'
import { BasePage, EmptyPage, useAskAnew } from '../../components/page'
import { size, theme } from '../../components/theme'
import { AdultAppointmentCard, type PastAppointment } from '../../home/timetableSection'
import { DateStrip } from '../booking/DateStrip'
import { toDate } from '../booking/days'
import { useDays } from '../booking/useDays'

/** How many days back the timetable goes. */
const history = 14

const loadHistory = () => {
  // What a course has asked for is of that course alone.
  appointmentHistoryModel.dropPending()
  const toDay = (ago: number) => dayjs().subtract(ago, 'day').format('YYYY-MM-DD')
  return appointmentHistoryModel
    .getAppointmentHistory({ page: 1, pageSize: 50, startDate: toDay(history), endDate: toDay(0) })
    .catch((error) => console.log('no past classes, error=', error))
}

/** Classes whose report has been opened since the page was. */
const useWatched = () => {
  const [rooms, setRooms] = useState<number[]>([])
  useEffect(() => eventEmitter.on('REPORT_WATCH_EVENT', (roomId) => setRooms((last) => [...last, roomId])), [])
  return rooms
}

const Timetable = ({ showSmallCard }: { showSmallCard: boolean }) => {
  const t = useTexts()
  const incoming = appointmentModel.use()
  const past = appointmentHistoryModel.use()
  const watched = useWatched()
  const next = incoming.find(({ endAt }) => endAt > getCurMoment(userModel.get().timestampDiff))
  const { today, days, date, choose } = useDays({ first: next?.beginAt, history })
  const all: PastAppointment[] = [...incoming, ...past]
  const shown = all.filter(({ beginAt }) => toDate(beginAt) === date)
  return (
    <DateStrip key={today} days={days} date={date} onChoose={choose} items={all} look="dot">
      {shown.length ? (
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.cards}>
          {shown.map((appointment, index) => (
            <AdultAppointmentCard
              key={`${appointment.id}/${index}`}
              appointment={{ ...appointment, hasWatchedReport: watched.includes(appointment.roomId) }}
              isHistory={past.some(({ id }) => id === appointment.id)}
              showSmallCard={showSmallCard}
              style={styles.card}
            />
          ))}
        </ScrollView>
      ) : (
        <EmptyPage isAdultStyle backgroundColor="transparent" emptyTitle={t('appointment:noLessonBooked')} />
      )}
    </DateStrip>
  )
}

/** The learner's classes, day by day: those to come and those of the last two weeks. */
const AdultEnglishTimetablePage = ({ hideLeftIcon = false }: { hideLeftIcon?: boolean }) => {
  const t = useTexts()
  const load = useFetch(() => Promise.all([appointmentModel.getAppointment(), loadHistory()]))
  useAskAnew(loadHistory)
  return (
    <BasePage
      isAdultStyle
      backgroundProps={{ color: theme.fill_base }}
      navBarProps={{ title: t('adultEnglishCourse:timetable'), fixed: false }}
      load={load}
    >
      {load.ready && <Timetable showSmallCard={hideLeftIcon} />}
    </BasePage>
  )
}
export default AdultEnglishTimetablePage

const styles = StyleSheet.create({
  cards: { flexDirection: 'row', flexWrap: 'wrap', paddingLeft: size(33), paddingRight: size(30), paddingVertical: size(12) },
  card: { marginHorizontal: size(7), marginVertical: size(12) },
})
