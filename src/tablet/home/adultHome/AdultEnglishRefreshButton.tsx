import { tokenModel } from '@/core/account/tokenModel'
import { useLogin } from '@/core/account/useLogin'
import { appointmentModel } from '@/core/models/appointmentModel'
import { coinModel } from '@/core/models/coinModel'
import { courseListModel } from '@/core/models/courseListModel'
import { userCourseListModel } from '@/core/models/userCourseListModel'
import { userModel } from '@/core/models/userModel'
import { useAsyncLoad } from '@/core/useFetch'
import { getCountryByCountryId } from '@/i18n'
import refresh from '@/static/icons/refresh_adult.svg'
import { RefreshButton } from '../RefreshButton'

const loadWithProfile = async () => {
  const { response } = await userModel.getUserInfo()
  await appointmentModel.getAppointment(false, getCountryByCountryId(response.areaCode).appIds)
}

const load = async () => {
  if (!tokenModel.isLogin()) return
  await Promise.allSettled([
    loadWithProfile(),
    coinModel.getCoins(),
    courseListModel.getCourseList(),
    userCourseListModel.getCourseList(),
  ])
}

/** Loads the adult home for each login, and again at a press. */
export const AdultEnglishRefreshButton = () => {
  const login = useLogin()
  const { loading, onRetryFetch } = useAsyncLoad([login], load)
  return !!login && <RefreshButton icon={refresh} size={38} turnTime={400} isBusy={loading} onPress={onRetryFetch} />
}
