import { Dimensions, Platform, useWindowDimensions } from 'react-native'
import { device } from '../device'

/** The app's window, in layout units. Up to version 14, Android takes the bar off it that the app has hidden. */
export const getWindowSize = () => Dimensions.get(Platform.OS === 'android' ? 'screen' : 'window')

/** Draws anew when it changes. */
export const useWindowSize = () => {
  useWindowDimensions()
  return getWindowSize()
}

const { width, height } = getWindowSize()
/** As it was when the app started. A tablet that was held upright turns its screen only after that. */
export const [screenWidth, screenHeight] =
  Platform.OS === 'web' ? [width, height] : [Math.max(width, height), Math.min(width, height)]

/** Screens are designed for a tablet held across, or for a television set. */
const [designLong, designShort] = device.isTv ? [1920, 1080] : [1112, 834]

export const getScreenScale = (width: number, height: number) =>
  Math.min(Math.max(width, height) / designLong, Math.min(width, height) / designShort)

/** What a design length is multiplied by on this screen. */
export const screenScale = getScreenScale(screenWidth, screenHeight)

/** A design length as it is on this screen. Every length of the app is given this way. */
export const size = (design: number) => design * screenScale
