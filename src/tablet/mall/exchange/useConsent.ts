import { useRef } from 'react'
import type { ApiFailure } from '@/core/http'
import { ParentVerify } from '../../components/parentVerify'
import { Toast } from '../../components/toast'

/** Asks a parent before something is ordered. Until that has come to an end, nothing else is: a quick second press pays nothing twice. */
export const useConsent = () => {
  const isBusy = useRef(false)
  return (order: () => Promise<unknown>) => {
    if (isBusy.current) return
    isBusy.current = true
    ParentVerify.show(async (passed) => {
      try {
        if (passed) await order()
      } catch (failure) {
        Toast.show((failure as ApiFailure).message)
      }
      isBusy.current = false
    })
  }
}
