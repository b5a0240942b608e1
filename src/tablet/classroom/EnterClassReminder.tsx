import { useIsFocused, useNavigation } from '@react-navigation/native'
import { useEffect, useRef, useState } from 'react'
import { tokenModel } from '@/core/account/tokenModel'
import { useVisit } from '@/core/account/useLogin'
import { appointmentModel } from '@/core/models/appointmentModel'
import { classroomModel } from '@/core/models/classroomModel'
import { enterClassRetryModel } from '@/core/models/enterClassRetryModel'
import { userModel } from '@/core/models/userModel'
import { agreementAndPolicyAlert } from '../agreement'
import type { Navigation } from '../routes'
import { createClassReminder } from './classReminder'

/** Calls the learner to class while the home page lives. It draws nothing. */
export const EnterClassReminder = () => {
  const { getState } = useNavigation<Navigation>()
  const [reminder] = useState(() => createClassReminder(() => getState().routes.at(-1)?.name === 'TestTemplatePage'))
  const token = tokenModel.use((state) => state.access_token)
  const isInClass = classroomModel.use((state) => state.isEnter)
  const isEntering = enterClassRetryModel.use((state) => state.visible)
  appointmentModel.use()
  userModel.use((user) => user.timestampDiff)

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new token starts it anew
  useEffect(() => {
    reminder.start()
    return reminder.stop
  }, [token])

  // The home asks for the classes itself. Behind another screen it waits, but a class does not.
  const visit = useVisit()
  const isHomeInFront = useIsFocused()
  const lastVisit = useRef(visit)
  useEffect(() => {
    if (visit && lastVisit.current && visit !== lastVisit.current && !isHomeInFront) appointmentModel.getAppointment()
    lastVisit.current = visit
  }, [visit, isHomeInFront])

  useEffect(() => {
    if (isInClass) return reminder.leaveClass
  }, [isInClass, reminder])
  useEffect(() => {
    if (isEntering) return reminder.rest
  }, [isEntering, reminder])

  // After every drawing: each is a change that may matter to it.
  useEffect(() => {
    if (!isEntering && !agreementAndPolicyAlert.sibling) reminder.update()
  })
  return null
}
