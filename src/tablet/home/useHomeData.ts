import { useEffect } from 'react'
import { tokenModel } from '@/core/account/tokenModel'
import { deviceBus } from '@/core/events'
import { appIdModel } from '@/core/models/appIdModel'
import { appointmentModel } from '@/core/models/appointmentModel'
import { userModel } from '@/core/models/userModel'
import { isMultiSubject } from '@/core/utils'
import { countryIsOthers, getCountryByCountryId, setCountryByStorage } from '@/i18n'
import { getDefaultSubject, getOfferedSubjects } from './subjects'

const load = async () => {
  if (!tokenModel.isLogin()) return
  const { response: profile } = await userModel.getUserInfo()
  const country = getCountryByCountryId(profile.areaCode)
  if (!countryIsOthers()) setCountryByStorage(country.country)
  appIdModel.toggleMultiSubject(isMultiSubject(profile.appVersion))
  const offered = getOfferedSubjects(country.appIds).map(({ appId }) => appId)
  const appId = getDefaultSubject(offered, profile)
  if (appId !== undefined) appIdModel.setAppInfo({ appId })
  await appointmentModel.getAppointment(false, country.appIds)
}

/** Loads what the home shows, for each learner who comes and after each class. */
export const useHomeData = () => {
  const token = tokenModel.use((state) => state.access_token)
  const reload = () => {
    load().catch(() => {})
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new token may be another learner's
  useEffect(() => {
    reload()
    return deviceBus.on('EVENT_EXIT_CLASSROOM', reload)
  }, [token])

  const profile = userModel.getUserInfo.useMeta()
  const appointments = appointmentModel.getAppointment.useMeta()
  return {
    reload,
    isLoading: profile.loading || appointments.loading,
    hasFailed: !!(profile.message || appointments.message),
  }
}
