import { tokenModel } from '@/core/account/tokenModel'
import { CourseSeriesId } from '@/core/constants/courses'
import { type ApiFailure, createOnceOnly } from '@/core/http'
import { appointmentModel } from '@/core/models/appointmentModel'
import { courseListModel } from '@/core/models/courseListModel'
import { userModel } from '@/core/models/userModel'
import { getCurMoment, getDiffSeconds } from '@/core/utils'
import { canEnterClassroom } from '../classroom'
import { offerLesson } from '../classroom/tooEarly'
import { Alert, AlertType } from '../components/alert'
import { CoverSpin } from '../components/coverSpin'
import type { Navigation } from '../routes'
import { type CampItem, isBooked } from './campItem'
import { confirmClassroomAlert } from './confirmClassroomAlert'
import { offerRetry } from './offerRetry'
import { lessonPlansModel, recommendPlansModel } from './plansModels'
import { readingAppointmentModel } from './readingAppointmentModel'
import { findReadingCourse, getReadingLevel } from './readingCourse'

/** A class of a camp, as its card shows it. The id belongs to the spelling camp. */
export type CampClass = { campType: 'reading' | 'spelling'; item: CampItem; campId?: number }

const openSeconds = 300
export const isCampOpen = ({ beginAt }: CampItem, timestampDiff?: number) =>
  getDiffSeconds({ beginAt }, timestampDiff) <= openSeconds

/** What is booked knows its course; what is recommended, its lesson's. */
const getCourseId = (item: CampItem) => {
  const { lesson } = item
  return (lesson && 'courseId' in lesson && lesson.courseId) || (isBooked(item) ? item.course.id : undefined)
}

type CampLesson = { id: number; courseId?: number; books?: { id: number }[] }

/** A picture book, or a spelling lesson. */
export const openLesson = (campType: CampClass['campType'], { id, courseId, books }: CampLesson, { navigate }: Navigation) => {
  if (campType === 'spelling') return navigate('LessonDetailPage', { courseId, lessonId: id })
  const [book] = books ?? []
  if (book) navigate('PictureBookCoverPage', { id: book.id, courseId, lessonId: id })
}

export const openCampLesson = ({ campType, item }: CampClass, navigation: Navigation) => {
  if (item.lesson) openLesson(campType, { ...item.lesson, courseId: getCourseId(item) }, navigation)
}

/** The plan on screen is out of date. */
const outdated = ['reception.progress.student.schedule.exceed.limit.exception', 'reception.lesson.begin.at.exception']

const reloadPlans = ({ campType, campId }: CampClass) => {
  if (campType === 'spelling') return campId && lessonPlansModel.getTodayPlans(campId)
  recommendPlansModel.getTodayPlans(findReadingCourse(courseListModel.getCourses(), getReadingLevel())?.id ?? 0)
}

const seriesIds = { reading: CourseSeriesId.Reading, spelling: CourseSeriesId.DailySpelling }

const listBooked = async ({ campType }: CampClass) => {
  await appointmentModel.getAppointment()
  return appointmentModel.get().filter(({ course }) => course.seriesId === seriesIds[campType])
}

const enterBooked = async (camp: CampClass) => {
  CoverSpin.show()
  try {
    const [booked] = await listBooked(camp)
    if (booked) canEnterClassroom(booked)
  } catch {
    offerRetry(() => enterBooked(camp))
  } finally {
    CoverSpin.hide()
  }
}

/** A day has one class, which must not be booked twice. */
const bookOnce = createOnceOnly()

const book = async (camp: CampClass) => {
  const { campType, campId, item } = camp
  // The question may have stood there since yesterday.
  if (item.endAt < getCurMoment(userModel.get().timestampDiff)) return reloadPlans(camp)
  const booking = campType === 'reading' ? { courseId: getCourseId(item) ?? 0, lessonId: item.lesson?.id ?? 0 } : { campId }
  // A class of another level may be booked already.
  const known = new Set(appointmentModel.get().map(({ id }) => id))
  CoverSpin.show()
  try {
    await bookOnce(
      () => readingAppointmentModel.createAppointment(booking),
      async () => (await listBooked(camp)).some(({ id }) => !known.has(id)),
    )
  } catch (failure) {
    const { businessCode = '', message } = failure as ApiFailure
    if (tokenModel.isLogin()) Alert.show({ type: AlertType.Despair, content: message })
    if (outdated.includes(businessCode)) reloadPlans(camp)
    // A class that is booked after all takes the plan's place.
    appointmentModel.getAppointment()
    return CoverSpin.hide()
  }
  enterBooked(camp)
}

/** The door of a camp. A class that is only recommended is booked on the way in. */
export const enterCamp = (camp: CampClass, navigation: Navigation) => {
  if (!isCampOpen(camp.item, userModel.get().timestampDiff)) {
    const openLesson = () => openCampLesson(camp, navigation)
    return offerLesson({ seconds: openSeconds, cancel: 'common:cancel', openLesson })
  }
  if (isBooked(camp.item)) return canEnterClassroom(camp.item)
  confirmClassroomAlert(() => book(camp))
}
