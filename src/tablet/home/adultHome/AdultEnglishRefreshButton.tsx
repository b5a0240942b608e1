import { useEffect } from 'react'
import { tokenModel } from '@/core/account/tokenModel'
import { appointmentModel } from '@/core/models/appointmentModel'
import { coinModel } from '@/core/models/coinModel'
import { courseListModel } from '@/core/models/courseListModel'
import { userCourseListModel } from '@/core/models/userCourseListModel'
import { userModel } from '@/core/models/userModel'
import { getCountryByCountryId } from '@/i18n'
import refresh from '@/static/icons/refresh_adult.svg'
import { RefreshButton } from '../RefreshButton'

const loadWithProfile = async () => {
  const { response } = await userModel.getUserInfo()
  appointmentModel.getAppointment(false, getCountryByCountryId(response.areaCode).appIds)
}

const load = () => {
  if (!tokenModel.isLogin()) return
  loadWithProfile().catch(() => {})
  coinModel.getCoins()
  courseListModel.getCourseList()
  userCourseListModel.getCourseList()
}

const loads = [userModel.getUserInfo, appointmentModel.getAppointment, coinModel.getCoins]

/** Loads the adult home for each login, and again at a press. */
export const AdultEnglishRefreshButton = () => {
  const token = tokenModel.use((state) => state.access_token)
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new token may be another learner's
  useEffect(load, [token])
  const isBusy = loads.map((request) => request.useLoading()).includes(true)
  return !!token && <RefreshButton icon={refresh} size={38} turnTime={400} isBusy={isBusy} onPress={load} />
}
