import { useNavigation } from '@react-navigation/native'
import { StyleSheet } from 'react-native'
import { useIsLoggedIn } from '@/core/account/useLogin'
import { appointmentModel } from '@/core/models/appointmentModel'
import { useTexts } from '@/i18n'
import timetableEmpty from '@/static/states/timetable_empty.svg'
import { CardRow } from '../../components/cardRow'
import { Spin } from '../../components/page'
import { SlideIn } from '../../components/slideIn'
import { size } from '../../components/theme'
import type { Navigation } from '../../routes'
import { useFirstLoad } from '../useFirstLoad'
import { AdultAppointmentCard } from './AdultAppointmentCard'
import { TimetableEmptyView } from './TimetableEmptyView'
import { TitleSection } from './TitleSection'

/** The learner's booked classes, and the way to the whole timetable. */
export const TimetableSection = () => {
  const t = useTexts()
  const { navigate } = useNavigation<Navigation>()
  const isLoggedIn = useIsLoggedIn()
  const appointments = appointmentModel.use()
  const { isLoading, hasFailed } = useFirstLoad(appointmentModel.getAppointment)

  const renderClasses = () => {
    if (isLoggedIn && appointments.length) {
      return (
        <CardRow step={cardStep} contentContainerStyle={styles.row} style={styles.window}>
          {appointments.map((appointment) => (
            <AdultAppointmentCard key={appointment.id} appointment={appointment} hiddenCancelButton />
          ))}
        </CardRow>
      )
    }
    if (isLoggedIn && isLoading) return <Spin animating inside type="system" />
    const text = isLoggedIn && hasFailed ? 'common:netError2' : 'appointment:timetableEmpty'
    return <TimetableEmptyView title={t(text)} image={timetableEmpty} />
  }
  return (
    <SlideIn y={50} style={styles.section}>
      <TitleSection
        title={t('adultEnglishCourse:timetable')}
        style={styles.title}
        onRightPress={() => navigate('AdultEnglishTimetablePage')}
      />
      {renderClasses()}
    </SlideIn>
  )
}

const gap = size(16)
const cardStep = size(335) + gap
/** The row runs on to the edge of the screen. */
const edge = size(40)
const styles = StyleSheet.create({
  section: { flex: 1 },
  title: { marginTop: size(16), marginBottom: size(8) },
  window: { marginHorizontal: -edge },
  row: { gap, paddingHorizontal: edge, paddingBottom: size(12) },
})
