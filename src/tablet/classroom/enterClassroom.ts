import { CLASSROOM_REFRESH_TOKEN_REMAIN_SECONDS, tokenModel } from '@/core/account/tokenModel'
import {
  ClassroomEnv,
  ClassroomMode,
  ClassroomType,
  CocosBackgroundColor,
  CocosProd,
  CocosScene,
  ProductId,
} from '@/core/constants/classroom'
import { ROOM_TYPE_RECORD } from '@/core/constants/roomTypes'
import { AppId, findCocosProd } from '@/core/constants/subjects'
import type { IncomingAppointment } from '@/core/models/appointmentModel'
import { enterClassRetryModel } from '@/core/models/enterClassRetryModel'
import { userModel } from '@/core/models/userModel'
import { getPrimaryColor, isAttendAppointment, isMultiSubject } from '@/core/utils'
import { i18n } from '@/i18n'
import { Alert, AlertType } from '../components/alert'
import { CoverSpin } from '../components/coverSpin'
import { Classroom } from './Classroom'
import type { ClassroomOptions } from './ClassroomView'
import { tellTooEarly } from './tooEarly'

/** Most entries are quick. Where the line hangs, the door must not look as if nobody had knocked. */
const showWaiting = () => {
  let hide = () => {}
  const timer = setTimeout(() => {
    CoverSpin.show()
    hide = CoverSpin.hide
  }, 1000)
  return () => {
    clearTimeout(timer)
    hide()
  }
}

/** The one way into the classroom: for live classes, replays, recorded classes and exercises. */
export const enterClassroom = async (options: ClassroomOptions) => {
  const stopWaiting = showWaiting()
  try {
    const token = await tokenModel.checkLogin(CLASSROOM_REFRESH_TOKEN_REMAIN_SECONDS)
    // Whoever started the app before the line was there has none yet.
    if (token && !userModel.get().id) await userModel.getUserInfo()
    const { id: userId, appVersion } = userModel.get()
    if (!token || !userId) throw new Error('nobody is logged in')
    const isSingleSubject = !isMultiSubject(appVersion)
    const { token: _, ...shown } = {
      userId,
      roomType: ClassroomType.Normal,
      userRole: ClassroomMode.Student,
      env: ClassroomEnv.Development,
      projectId: isSingleSubject ? ProductId.Tovia : '',
      // Nothing of the page shines through while the engine gets ready.
      cocosBgColor: CocosBackgroundColor[options.cocosProd ?? CocosProd.english],
      ...options,
      ...(isSingleSubject && { cocosBgColor: getPrimaryColor(false) }),
    }
    console.log('classroom options=', shown)
    Classroom.open({ token, ...shown })
  } catch {
    Alert.show({ type: AlertType.Despair, content: i18n.t('error:noLogin') })
  } finally {
    stopWaiting()
  }
}

/** The exercises in math run in the classroom, too, and so do their answers. */
export const enterExercise = (
  exercise: Pick<ClassroomOptions, 'exerciseType' | 'courseId' | 'lessonId' | 'chapterId' | 'publishMode'>,
) => enterClassroom({ ...exercise, cocosProd: findCocosProd(AppId.Math), cocosScene: CocosScene.Exercise })

/** What the classroom is told of a booked class. */
export const getAppointmentOptions = ({
  id,
  appId,
  lesson,
  course,
  roomId,
  roomTypeV2,
  businessEntityId,
}: IncomingAppointment): ClassroomOptions => ({
  lessonId: lesson.id,
  seriesId: course.seriesId,
  roomId,
  roomType: roomTypeV2?.id === ROOM_TYPE_RECORD ? ClassroomType.RecordPlay : ClassroomType.Normal,
  cocosProd: course.meta?.cocosProd || findCocosProd(appId),
  businessEntityId,
  appointmentId: id,
})

/** The door of a booked class: it opens some minutes before the start, and says so to whoever comes earlier. */
export const canEnterClassroom = (appointment: IncomingAppointment, onTooEarly: () => void = tellTooEarly) => {
  if (isAttendAppointment(appointment, userModel.get().timestampDiff, true)) {
    enterClassRetryModel.setVisible({ visible: true, appointmentId: appointment.id })
  } else {
    onTooEarly()
  }
}
