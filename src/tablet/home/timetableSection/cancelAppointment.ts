import dayjs from 'dayjs'
import { memoize } from 'es-toolkit'
import { ROOM_TYPE_ID_ONE_NEW } from '@/core/constants/roomTypes'
import { eventEmitter } from '@/core/events'
import { type ApiFailure, createOnceOnly } from '@/core/http'
import { appointmentModel } from '@/core/models/appointmentModel'
import { userCourseModel } from '@/core/models/userCourseModel'
import { i18n } from '@/i18n'
import { Alert, AlertType } from '../../components/alert'
import { CoverSpin } from '../../components/coverSpin'
import { Toast } from '../../components/toast'
import type { PastAppointment } from './reports'

// Until when a class can be cancelled, and what that costs. The device's clock counts.

const day = 86_400
/** From then on a cancellation uses up one of the learner's few urgent ones. */
const urgentMinutes = 60
/** The school needs a moment until the seat is free again. */
const updateDelay = 2000

/** A teacher who gives the hour to one learner is told a day before. */
export const canOperatorOneToOneAppointment = (beginAt: number) => beginAt - Date.now() / 1000 > day

/** A class whose cancellation was never answered is asked for before it is cancelled again. */
const getAttempt = memoize((_id: number) => createOnceOnly())
const isGone = async (id: number) => {
  const { response } = await appointmentModel.getAppointment()
  return response.incomingAppointments.every((booked) => booked.id !== id)
}

const cancel = async ({ id, course }: PastAppointment, isUrgent: boolean) => {
  const send = isUrgent ? appointmentModel.urgentCancelAppointment : appointmentModel.cancelAppointment
  CoverSpin.show()
  const failure = await getAttempt(id)(
    () => send(id),
    () => isGone(id),
  ).catch((reason: ApiFailure) => reason)
  CoverSpin.hide()
  appointmentModel.getAppointment()
  if (failure) return void Alert.show({ type: AlertType.Despair, content: failure.message })
  userCourseModel.course(course.id, false)
  setTimeout(() => eventEmitter.emit('EVENT_UPDATE_APPOINTMENT_STATUS'), updateDelay)
  Toast.show(i18n.t('appointment:cancelSuccessTips'))
}

/** Asks before it cancels, or says why it cannot. */
export const cancelAppointment = (appointment?: PastAppointment) => {
  if (!appointment) return Alert.show({ content: i18n.t('appointment:noBookedTheLesson') })
  const { beginAt, roomTypeV2 } = appointment
  if (roomTypeV2?.id === ROOM_TYPE_ID_ONE_NEW && !canOperatorOneToOneAppointment(beginAt)) {
    return Alert.show({
      title: i18n.t('appointment:cancelReminder'),
      content: i18n.t('appointment:oneToOne24HoursLimit'),
      buttons: [{ text: i18n.t('other:gotIt') }],
    })
  }
  const minutes = dayjs.unix(beginAt).diff(dayjs(), 'minute')
  if (minutes < 0) return Alert.show({ content: i18n.t('appointment:cancelStartTips') })
  const isUrgent = minutes <= urgentMinutes
  Alert.show({
    content: i18n.t(isUrgent ? 'appointment:cancelEmergencyTips' : 'appointment:cancelConfirmTips'),
    buttons: [
      { text: i18n.t('appointment:cancelConfirmBtnNo') },
      { text: i18n.t('appointment:cancelConfirmBtnOk'), onPress: () => void cancel(appointment, isUrgent) },
    ],
  })
}
