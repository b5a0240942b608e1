import { $api } from '@/core/http'
import { createModel } from '@/core/model/createModel'

/** A lesson of the reading camp, or whatever a spelling camp teaches next. */
type CampBooking = { courseId?: number; lessonId?: number; campId?: number }

/** Camp classes are booked at the door. Afterwards the new class stands in `appointmentModel`'s list. */
export const readingAppointmentModel = createModel('readingAppointment', {}).requests({
  createAppointment: (body: CampBooking) => $api.post('/s/receptions/v2/appointments', { body, hideError: true }),
})
