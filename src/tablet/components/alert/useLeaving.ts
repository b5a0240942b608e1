import { useEffect, useRef } from 'react'
import { useBackKey } from '../popIn'
import { Alert, type AlertOptions, type AlertReturn, AlertType } from '.'

/** Leads out of a screen by its own button and by the back key, after a question where there is one. The question goes with the screen. */
export const useLeaving = (leave: () => void, question?: AlertOptions) => {
  const dialog = useRef<AlertReturn>(undefined)
  useEffect(() => () => dialog.current?.sibling.destroy(), [])
  const close = () => {
    if (dialog.current && !dialog.current.isDestroy) return
    if (question) dialog.current = Alert.show({ type: AlertType.Despair, ...question })
    else leave()
  }
  useBackKey(close)
  return close
}
