import { useRef } from 'react'
import { ParentVerify } from '../../components/parentVerify'
import { whileCovered } from '../whileCovered'

/** Asks a parent before something is ordered: one question, however often the button is pressed. */
export const useConsent = () => {
  const isAsking = useRef(false)
  return (order: () => Promise<unknown>) => {
    if (isAsking.current) return
    isAsking.current = true
    ParentVerify.show((passed) => {
      isAsking.current = false
      if (passed) whileCovered(order)
    })
  }
}
