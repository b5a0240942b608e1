import { reloadAppAsync } from 'expo'
import { useSyncExternalStore } from 'react'
import { BackHandler } from 'react-native'
import { device } from '../device'

let hasEnded = false
const listeners = new Set<() => void>()

/** Ends it for good, on a last page: an iPad lets no app close itself, and Android may only put it out of sight. */
export const endApp = () => {
  hasEnded = true
  for (const listener of listeners) listener()
  if (device.os !== 'ios') BackHandler.exitApp()
}
export const exitApp = () => (device.os === 'ios' ? endApp() : BackHandler.exitApp())

const subscribe = (listener: () => void) => {
  listeners.add(listener)
  return () => listeners.delete(listener)
}
/** Whether nothing but the last page is to be shown. */
export const useHasEnded = () => useSyncExternalStore(subscribe, () => hasEnded)

export const reopenApp = () => reloadAppAsync()
