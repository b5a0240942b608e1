import { useEffect, useRef, useState } from 'react'
import { AppId } from '@/core/constants/subjects'
import { eventEmitter } from '@/core/events'
import { productSummaryModel } from '@/core/models/productSummaryModel'

/** Grows with every class that is booked or cancelled meanwhile, also while another tab is shown, and with every one that is over. */
export const useBookingChanges = () => {
  const [changes, setChanges] = useState(0)
  useEffect(() => eventEmitter.on('EVENT_UPDATE_APPOINTMENT_STATUS', () => setChanges((last) => last + 1)), [])
  const used = productSummaryModel.use((summaries) => summaries[AppId.English]?.used)
  const known = useRef(used)
  useEffect(() => {
    // After a logout there is nobody to ask for.
    if (used === undefined) return
    if (known.current !== undefined && used !== known.current) setChanges((last) => last + 1)
    known.current = used
  }, [used])
  return changes
}
