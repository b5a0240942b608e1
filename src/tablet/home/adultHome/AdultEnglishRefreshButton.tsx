import { useEffect } from 'react'
import { tokenModel } from '@/core/account/tokenModel'
import { useLogin } from '@/core/account/useLogin'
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

const loads = [
  userModel.getUserInfo,
  appointmentModel.getAppointment,
  coinModel.getCoins,
  courseListModel.getCourseList,
  userCourseListModel.getCourseList,
]

/** Loads the adult home for each login, and again at a press. */
export const AdultEnglishRefreshButton = () => {
  const login = useLogin()
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new login may be another learner's
  useEffect(load, [login])
  const isBusy = loads.map((request) => request.useLoading()).includes(true)
  return !!login && <RefreshButton icon={refresh} size={38} turnTime={400} isBusy={isBusy} onPress={load} />
}
