import { useRef } from 'react'
import { userModel } from '@/core/models/userModel'
import { isMultiSubject } from '@/core/utils'

/** The learner, who stays on screen while a logout or a change of child has emptied the profile. */
export const useProfile = () => {
  const current = userModel.use()
  const last = useRef(current)
  if (Object.keys(current).length > 0) last.current = current
  const profile = last.current
  return { profile, isAdultStyle: !isMultiSubject(profile.appVersion) }
}
