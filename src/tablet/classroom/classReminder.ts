import { tokenModel } from '@/core/account/tokenModel'
import {
  ATTEND_CLASS_CHECK_SECONDS,
  FETCH_APPOINTMENT_INTERVAL,
  INTERVAL_MARGIN_SECONDS,
  QUIT_CLASS_CHECK_SECONDS,
} from '@/core/constants/classClock'
import { appointmentModel, type IncomingAppointment } from '@/core/models/appointmentModel'
import { classroomModel } from '@/core/models/classroomModel'
import { userModel } from '@/core/models/userModel'
import { filterOnlineAppointments, getCurMoment, isAttendAppointment, isRecent, isValidAppointment } from '@/core/utils'
import { i18n } from '@/i18n'
import { Alert, type AlertReturn } from '../components/alert'
import { VideoPage } from '../components/videoPage'
import { checkDevicePerformance } from '../oldTablets'
import { enterClassroom, getAppointmentOptions } from './enterClassroom'
import { drawOffsets, isDue, isNear, planReminders } from './reminderTimes'
import { scheduleActiveModel } from './scheduleActiveModel'
import { takeBackTooEarly, tellTooEarly } from './tooEarly'

/** After so many fetches that brought nothing the next planned time is waited for. */
const maxFetches = 3

const getAppointments = () => filterOnlineAppointments(appointmentModel.get()) ?? []
const getNow = () => getCurMoment(userModel.get().timestampDiff)

/**
 * Calls the learner to class: it asks the school anew just before each planned time, and then shows a dialog.
 * Its owner calls `update` whenever something has changed that matters here.
 */
export const createClassReminder = (isTestOnTop: () => boolean) => {
  let offsets = drawOffsets()
  let planned: number[] = []
  let fetches = 0
  /** The next list comes from a fetch for the planned time, which the check need not wait for any longer. */
  let isTimeUp = false
  let shown: { appointment: IncomingAppointment; dialog: AlertReturn } | undefined
  let restsSince = 0
  let leftClassAt = 0
  let poll: ReturnType<typeof setInterval> | undefined
  let tick: ReturnType<typeof setInterval> | undefined

  const rest = () => {
    restsSince = Date.now()
  }

  const answer = () => {
    shown = undefined
    rest()
    scheduleActiveModel.update(getNow())
  }

  const goToClass = (appointment: IncomingAppointment) => {
    const { timestampDiff } = userModel.get()
    if (!isAttendAppointment(appointment, timestampDiff)) return tellTooEarly()
    if (!isValidAppointment(appointment, timestampDiff)) return
    VideoPage.dismiss()
    enterClassroom(getAppointmentOptions(appointment))
  }

  const enter = () => {
    if (shown && !checkDevicePerformance()) goToClass(shown.appointment)
    answer()
  }

  const remind = (appointment: IncomingAppointment) => {
    takeBackTooEarly()
    const text = i18n.t(appointment.beginAt < getNow() ? 'home:classHasBegun' : 'home:classWillBegin')
    const dialog = Alert.show({
      content: isTestOnTop() ? `${text}\n${i18n.t('home:testWillLose')}` : text,
      buttons: [
        { text: i18n.t('common:cancel'), onPress: answer },
        { text: i18n.t('home:enterClass'), onPress: enter },
      ],
    })
    shown = { appointment, dialog }
  }

  const check = () => {
    const appointments = getAppointments()
    if (shown && !appointments.some(({ id }) => id === shown?.appointment.id)) {
      shown.dialog.sibling.destroy()
      shown = undefined
    }
    const now = getNow()
    const isWaiting = isNear(planned[0], now)
    if (userModel.get().timestampDiff === undefined || (isWaiting && !isTimeUp)) return
    isTimeUp = false
    if (shown || isRecent(restsSince, ATTEND_CLASS_CHECK_SECONDS) || classroomModel.get().isEnter || !tokenModel.isLogin()) return
    const hasJustLeft = isRecent(leftClassAt, QUIT_CLASS_CHECK_SECONDS * 1000)
    const due = appointments.find((appointment) => isDue(appointment, now))
    if (due && (isWaiting || !hasJustLeft)) remind(due)
  }

  /** Runs every few seconds, so that one run falls just before each planned time. */
  const fetchInTime = () => {
    const [time] = planned
    if (time === undefined || time - getNow() >= INTERVAL_MARGIN_SECONDS) return
    appointmentModel.getAppointment()
    isTimeUp = true
    fetches += 1
    if (fetches < maxFetches) return
    planned.shift()
    fetches = 0
  }

  const stop = () => {
    clearInterval(poll)
    clearInterval(tick)
  }
  return {
    /** For each login anew. */
    start: () => {
      stop()
      offsets = drawOffsets()
      if (!tokenModel.isLogin()) return
      poll = setInterval(() => appointmentModel.getAppointment(), FETCH_APPOINTMENT_INTERVAL)
      tick = setInterval(fetchInTime, INTERVAL_MARGIN_SECONDS * 1000)
    },
    update: () => {
      check()
      planned = planReminders(getAppointments(), offsets, getNow())
      fetches = 0
    },
    /** For a minute it calls nobody: the learner has just been at the door. */
    rest,
    leaveClass: () => {
      leftClassAt = Date.now()
      // A class that is over makes room for the next.
      appointmentModel.getAppointment()
    },
    stop,
  }
}
