import { tokenModel } from '@/core/account/tokenModel'
import { CourseSeriesId } from '@/core/constants/courses'
import { AppId } from '@/core/constants/subjects'
import { appointmentModel } from '@/core/models/appointmentModel'
import { coinModel } from '@/core/models/coinModel'
import { courseListModel } from '@/core/models/courseListModel'
import { membershipsModel } from '@/core/models/membershipsModel'
import { productSummaryModel } from '@/core/models/productSummaryModel'
import { taskModel } from '@/core/models/taskModel'
import { userCourseListModel } from '@/core/models/userCourseListModel'
import { userModel } from '@/core/models/userModel'
import { getCountryByCountryId } from '@/i18n'
import { recommendPlansModel } from '../../camps/plansModels'
import { findReadingCourse } from '../../camps/readingCourse'
import { readingTimelinesModel } from '../../camps/readingTimelinesModel'
import { recommendLessonModel } from './recommendLessonModel'

/** Today's classes of the reading camp, for those who may take them. */
const loadReading = async (level?: number) => {
  const [appId, seriesId] = [AppId.Reading, CourseSeriesId.Reading]
  await membershipsModel.getMembership(appId)
  await productSummaryModel.getProductSummary({ appId, seriesId })
  if (!membershipsModel.isVip(appId) && !productSummaryModel.hasCredit(appId)) return

  const { response } = await courseListModel.getCourseList()
  const course = findReadingCourse(response, level)
  if (!course) return
  recommendPlansModel.getTodayPlans(course.id)
  readingTimelinesModel.getTimelines(course.id)
}

const loadWithProfile = async () => {
  const { response: profile } = await userModel.getUserInfo()
  // The school sets the first tasks a moment after somebody has registered.
  if (profile.timestamp - profile.registeredAt < 120) setTimeout(() => taskModel.getList(), 1000)
  loadReading(profile.userApps?.[AppId.Reading]?.level).catch(() => {})
  await Promise.allSettled([
    taskModel.getList(),
    appointmentModel.getAppointment(false, getCountryByCountryId(profile.areaCode).appIds),
  ])
}

/** Everything that the home of a subject shows. Who does not get it sees what was there. It ends with what shows first. */
export const loadHome = async () => {
  if (!tokenModel.isLogin()) return
  // They change with the login only. But they may not have come yet, when the line was bad.
  if (!userCourseListModel.get().length) userCourseListModel.getCourseList()
  await Promise.allSettled([loadWithProfile(), recommendLessonModel.getLessons(), coinModel.getCoins()])
}
