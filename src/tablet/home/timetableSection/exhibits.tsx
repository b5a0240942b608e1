import { NavigationContainer } from '@react-navigation/native'
import { useEffect } from 'react'
import { View } from 'react-native'
import { tokenModel } from '@/core/account/tokenModel'
import { appointmentModel } from '@/core/models/appointmentModel'
import type { Exhibit } from '@/workbench/exhibits'
import { screenScale } from '../../components/theme'
import { AdultAppointmentCard } from './AdultAppointmentCard'

/** What whoever is signed in on this device has booked. */
const BookedClasses = () => {
  const appointments = appointmentModel.use()
  useEffect(() => {
    tokenModel.restore().then(() => {
      if (tokenModel.get().access_token) appointmentModel.getAppointment()
    })
  }, [])
  return (
    <NavigationContainer>
      <View style={{ width: 1000 * screenScale, flexDirection: 'row', flexWrap: 'wrap', gap: 16 * screenScale }}>
        {appointments.map((appointment) => (
          <AdultAppointmentCard key={appointment.id} appointment={appointment} showSmallCard />
        ))}
      </View>
    </NavigationContainer>
  )
}

export const exhibits: Exhibit[] = [{ name: 'AdultAppointmentCard', show: BookedClasses }]
