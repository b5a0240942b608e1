import { NavigationContainer } from '@react-navigation/native'
import { useEffect } from 'react'
import { View } from 'react-native'
import { tokenModel } from '@/core/account/tokenModel'
import { appointmentModel } from '@/core/models/appointmentModel'
import type { Exhibit } from '@/workbench/exhibits'
import { size } from '../../components/theme'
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
      <View style={{ width: size(1000), flexDirection: 'row', flexWrap: 'wrap', gap: size(16) }}>
        {appointments.map((appointment) => (
          <AdultAppointmentCard key={appointment.id} appointment={appointment} showSmallCard />
        ))}
      </View>
    </NavigationContainer>
  )
}

export const exhibits: Exhibit[] = [{ name: 'AdultAppointmentCard', show: BookedClasses }]
