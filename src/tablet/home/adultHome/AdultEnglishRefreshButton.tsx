/*
 * Loads what the adult home shows and draws the button that loads it again. The visit is the
 * dependency of the load, so a new visit starts one by itself, and a press runs the same load.
 */
import { tokenModel } from '@/core/account/tokenModel'
import { appointmentModel } from '@/core/models/appointmentModel'
import { coinModel } from '@/core/models/coinModel'
import { courseListModel } from '@/core/models/courseListModel'
import { userCourseListModel } from '@/core/models/userCourseListModel'
import { userModel } from '@/core/models/userModel'
import { useAsyncLoad } from '@/core/useFetch'
import { getCountryByCountryId } from '@/i18n'
import refresh from '@/static/icons/refresh_adult.svg'
import { useVisitInFront } from '../../components/page'
import { RefreshButton } from '../RefreshButton'

const loadWithProfile = async () => {
  // The profile has to come first, because its area code determines the subjects whose
  // appointments are asked for.
  const { response } = await userModel.getUserInfo()
  await appointmentModel.getAppointment(false, getCountryByCountryId(response.areaCode).appIds)
}

const load = async () => {
  if (!tokenModel.isLogin()) return
  // One failed request neither stops the others nor rejects the whole load.
  await Promise.allSettled([
    loadWithProfile(),
    coinModel.getCoins(),
    courseListModel.getCourseList(),
    userCourseListModel.getCourseList(),
  ])
}

/** Loads the adult home for each visit, and again at a press. */
export const AdultEnglishRefreshButton = () => {
  const visit = useVisitInFront()
  const { loading, onRetryFetch } = useAsyncLoad([visit], load)
  return !!visit && <RefreshButton icon={refresh} size={38} turnTime={400} isBusy={loading} onPress={onRetryFetch} />
}
