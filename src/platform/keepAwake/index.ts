import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake'
import { useEffect } from 'react'

/** Whoever reads or speaks touches nothing for a while. The screen stays on until the answer is called. */
export const keepAwake = () => {
  const tag = `${Math.random()}`
  const waking = activateKeepAwakeAsync(tag)
  waking.catch(() => {})
  return () => void waking.then(() => deactivateKeepAwake(tag)).catch(() => {})
}

/** As long as the component is there. */
export const useKeepAwake = () => useEffect(keepAwake, [])
