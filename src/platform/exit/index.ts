import { reloadAppAsync } from 'expo'
import { useSyncExternalStore } from 'react'
import { BackHandler } from 'react-native'
import { device } from '../device'

let hasEnded = false
const listeners = new Set<() => void>()

/** An iPad lets no app close itself: there it ends on a last page. */
export const exitApp = () => {
  if (device.os !== 'ios') return BackHandler.exitApp()
  hasEnded = true
  for (const listener of listeners) listener()
}

const subscribe = (listener: () => void) => {
  listeners.add(listener)
  return () => listeners.delete(listener)
}
/** Whether nothing but the last page is to be shown. */
export const useHasEnded = () => useSyncExternalStore(subscribe, () => hasEnded)

export const reopenApp = () => reloadAppAsync()
