import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake'
import { useEffect } from 'react'

/** The screen stays on as long as the component is there: whoever reads touches nothing for a while. */
export const useKeepAwake = () =>
  useEffect(() => {
    const tag = `${Math.random()}`
    const waking = activateKeepAwakeAsync(tag)
    waking.catch(() => {})
    return () => void waking.then(() => deactivateKeepAwake(tag)).catch(() => {})
  }, [])
