import { useEffect, useState } from 'react'
import { appIdModel } from '@/core/models/appIdModel'
import { userModel } from '@/core/models/userModel'
import { isMultiSubject } from '@/core/utils'
import { getCountryByCountryId } from '@/i18n'
import { loadSubject } from './subjectChoice'
import { getDefaultSubject, getOfferedSubjects } from './subjects'

/** The subjects a learner can choose from. Each profile that arrives brings back the one that was chosen last. */
export const useSubjects = () => {
  const { id, areaCode, userApps, appVersion } = userModel.use()
  const [isDecided, setIsDecided] = useState(false)
  const subjects = getOfferedSubjects(getCountryByCountryId(areaCode).appIds)
  const offered = subjects.map(({ appId }) => appId)

  // biome-ignore lint/correctness/useExhaustiveDependencies: the list is a new one at each drawing
  useEffect(() => {
    if (!id) return
    appIdModel.setMultiSubject(isMultiSubject(appVersion))
    let isLatest = true
    loadSubject(id).then((chosen) => {
      if (!isLatest) return
      const appId = offered.find((subject) => subject === chosen) ?? getDefaultSubject(offered, { userApps, appVersion })
      if (appId !== undefined) appIdModel.setAppInfo({ appId })
      setIsDecided(true)
    })
    return () => {
      isLatest = false
    }
  }, [id, userApps, appVersion, String(offered)])

  const look = appIdModel.use()
  // biome-ignore lint/correctness/useExhaustiveDependencies: each change of the look is kept for the next start
  useEffect(() => {
    if (isDecided) appIdModel.remember()
  }, [look, isDecided])

  const hasChoice = isMultiSubject(appVersion) && subjects.length > 1
  return { userId: id, subjects, hasChoice, isDecided }
}
