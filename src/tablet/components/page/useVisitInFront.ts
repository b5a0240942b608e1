import { useIsFocused } from '@react-navigation/native'
import { useRef } from 'react'
import { useVisit } from '@/core/account/useLogin'
import { userModel } from '@/core/models/userModel'

/**
 * Another number whenever a screen has to ask the school anew, once somebody looks at it: after a login, a renewed token, a while away
 * and midnight. Behind another screen it waits, unless the learner is new. 0 for nobody.
 */
export const useVisitInFront = () => {
  const visit = useVisit()
  const isInFront = useIsFocused()
  const isKnown = userModel.use((user) => !!user.id)
  const seen = useRef(visit)
  if (isInFront || !isKnown) seen.current = visit
  return seen.current
}
