import { StyleSheet } from 'react-native'
import { FIREBASE_SCREEN_MY_BOOKED } from '@/core/analytics'
import { APP_LIST } from '@/core/constants/subjects'
import { appointmentModel } from '@/core/models/appointmentModel'
import { filterCommonAppointments } from '@/core/utils'
import { useTexts } from '@/i18n'
import ground from '@/static/home/appointment_ground.svg'
import { CardRow } from '../../components/cardRow'
import { fullCard } from '../../components/classCard'
import { BasePage } from '../../components/page'
import { size, theme } from '../../components/theme'
import { AppointmentCard } from './AppointmentCard'

const visibleSubjects = APP_LIST.filter(({ visible }) => visible).map(({ appId }) => appId)

/** All booked classes. The camps have pages of their own. */
const AppointmentPage = () => {
  const t = useTexts()
  const appointments = filterCommonAppointments(appointmentModel.use()) ?? []
  return (
    <BasePage
      showContent
      firebaseScreen={FIREBASE_SCREEN_MY_BOOKED}
      navBarProps={{ title: t('home:appointmentTitle') }}
      backgroundProps={{ color: theme.home_color, image: ground, resizeMode: 'cover' }}
    >
      <CardRow step={fullCard.width + gap} contentContainerStyle={styles.cards}>
        {appointments
          .filter(({ appId }) => visibleSubjects.includes(appId))
          .map((appointment) => (
            <AppointmentCard key={appointment.id} appointment={appointment} />
          ))}
      </CardRow>
    </BasePage>
  )
}

export default AppointmentPage

const gap = size(28)
const styles = StyleSheet.create({
  cards: { flexGrow: 1, alignItems: 'center', gap, paddingHorizontal: size(60) },
})
