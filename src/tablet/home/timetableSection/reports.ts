import { CourseSeriesId } from '@/core/constants/courses'
import { eventEmitter } from '@/core/events'
import type { IncomingAppointment } from '@/core/models/appointmentModel'
import { reachLessonReviewModel } from '@/core/models/reachLessonReviewModel'
import { REPORT_WATCH_STORAGE, storage } from '@/core/storage'
import { formatField, i18n } from '@/i18n'
import { Toast } from '../../components/toast'
import type { Navigation } from '../../routes'

/** A class that is booked, or one that is over with what became of it. */
export type PastAppointment = Pick<IncomingAppointment, 'id' | 'roomId' | 'beginAt' | 'endAt' | 'teacher' | 'lessonDetail'> & {
  course: Pick<IncomingAppointment['course'], 'id' | 'name' | 'nameEn' | 'seriesId'>
  lesson: Pick<IncomingAppointment['lesson'], 'id' | 'name' | 'logoHDUri'>
  roomTypeV2: IncomingAppointment['roomTypeV2']
  isAbsent?: boolean
  /** What the teacher wrote. */
  review?: object | null
  hasWatchedReport?: boolean
}

export const getReportWatchStatus = async (roomId: number) =>
  (await storage.getIdsForKey(REPORT_WATCH_STORAGE)).includes(String(roomId))

const markWatched = async (roomId: number) => {
  await storage.note(REPORT_WATCH_STORAGE, String(roomId)).catch(() => {})
  eventEmitter.emit('REPORT_WATCH_EVENT', roomId)
}

const isWritten = (review?: object | null) => Object.keys(review ?? {}).length > 0
const tellNotWritten = () => Toast.show(i18n.t('report:empty'))

type ReportOptions = { navigation: Navigation; appointment: PastAppointment; lessonId: number }

/** Opens a class's report, or says why there is none. */
export const handleClickReportIcon = async ({ navigation, appointment, lessonId }: ReportOptions) => {
  const { course, roomId, beginAt, endAt, isAbsent, review, lesson, roomTypeV2 } = appointment
  const courseName = course[formatField('name', false)]
  if (isAbsent) {
    markWatched(roomId)
    return Toast.show(i18n.t('report:absentDesc'))
  }
  if (course.seriesId === CourseSeriesId.AdvancedEnglish) {
    const reply = await reachLessonReviewModel.getLessonReview(roomId).catch((failure) => console.log('no report', failure))
    // The learner may have opened something else meanwhile.
    if (!reply || !navigation.isFocused()) return
    if (!isWritten(reply.response)) return tellNotWritten()
    markWatched(roomId)
    return navigation.navigate('AdultEnglishAdvancedClassedReportPage', { lessonId, roomId, beginAt, endAt, courseName })
  }
  if (!isWritten(review)) return tellNotWritten()
  markWatched(roomId)
  navigation.navigate('AdultEnglishClassedReportPage', {
    courseId: course.id,
    lessonId,
    courseName,
    lessonInfo: lesson,
    review,
    beginAt,
    roomId,
    roomType: roomTypeV2,
  })
}
