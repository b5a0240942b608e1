import { useEffect, useState } from 'react'
import { eventEmitter } from '@/core/events'

/** Grows with every class that is booked or cancelled meanwhile, also while another tab is shown. */
export const useBookingChanges = () => {
  const [changes, setChanges] = useState(0)
  useEffect(() => eventEmitter.on('EVENT_UPDATE_APPOINTMENT_STATUS', () => setChanges((last) => last + 1)), [])
  return changes
}
