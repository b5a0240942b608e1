import { useEffect } from 'react'
import { userModel } from '@/core/models/userModel'
import { countryIsOthers, getCountryByCountryId, setCountryByStorage } from '@/i18n'

/** The profile brings its country. Screens ask for it as they are drawn, so both have to change in the same moment. */
export const useLearnersCountry = () => {
  useEffect(
    () =>
      userModel.getUserInfo.succeeded.on(({ response }) => {
        if (!countryIsOthers()) setCountryByStorage(getCountryByCountryId(response.areaCode).country)
      }),
    [],
  )
}
