import { $api } from '@/core/http'
import { createModel } from '@/core/model/createModel'

/** What the learner thinks of a class and its tutor, said once. */
export type AppointmentFeedback = { teacherRating: number; review?: string }

const toPath = (appointmentId: number) => `/s/appointments/${appointmentId}/feedback`
/** The form has no question about the class itself. */
const rating = 5

export const feedbackModel = createModel('feedback', null).requests({
  /** The school refuses to tell of a class that was never rated. */
  manage: (appointmentId: number) => $api.get<AppointmentFeedback>(toPath(appointmentId)),
  submit: (appointmentId: number, teacherRating: number, review: string) =>
    $api.post(toPath(appointmentId), { body: { teacherRating, review, rating } }),
})
