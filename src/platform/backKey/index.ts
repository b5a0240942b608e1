import { BackHandler } from 'react-native'

/** Listens to the device's back key, before everyone who listened earlier. `true` from a listener keeps the press from them. */
export const onBackKey = (listener: () => boolean) => {
  const subscription = BackHandler.addEventListener('hardwareBackPress', listener)
  return () => subscription.remove()
}
