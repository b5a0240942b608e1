import * as ScreenOrientation from 'expo-screen-orientation'
import { NativeModules } from 'react-native'

// Browsers and some tablets refuse a lock; the app then stays as it is held.
const lock = (orientation: ScreenOrientation.OrientationLock) => ScreenOrientation.lockAsync(orientation).catch(() => {})

export const lockToLandscape = () => lock(ScreenOrientation.OrientationLock.LANDSCAPE)
export const lockToPortrait = () => lock(ScreenOrientation.OrientationLock.PORTRAIT_UP)

/** Only the school's own shell has something to set up. */
export const initOrientation = () => NativeModules.Orientation?.initOrientation?.()
