import type { View } from 'react-native'
import { getWindowSize, size } from '@/platform/screen'
import { getRootUrl } from './url'

// Full-screen scenes are drawn for one size of screen and cover every other. Their coordinates are turned into the window's.

/** The unit of the starter course's scenes. */
export const SCALE_SIZE = size(1.46)
/** A book page of the reach courses, and how far it stands from the left. */
export const DEFAULT_PAGE_SIZE = { width: 2060, height: 1166 }
export const OFFSET_X = 282

/** The window as if the tablet were held across. */
export const getWindowSizeH = () => {
  const { width, height } = getWindowSize()
  return { width: Math.max(width, height), height: Math.min(width, height) }
}

/** How large a design becomes that covers the whole window. */
export const getCoverWindowSize = (designWidth = 1112, designHeight = 834) => {
  const { width, height } = getWindowSizeH()
  const rate = Math.max(width / designWidth, height / designHeight)
  return { width: designWidth * rate, height: designHeight * rate }
}

const scene = { width: 1920, height: 1080 }
const getSceneSize = () => getCoverWindowSize(scene.width, scene.height)

export const getRealSize = (size: number, coverWidth = getSceneSize().width, designWidth = scene.width) =>
  (size * coverWidth) / designWidth

/** Places are counted from the design's middle. */
export const getRealPositionByRate = (x: number, coverSize: number, designSize: number, offsetA = 0, offsetB = 0) => {
  const rate = coverSize / designSize
  return (x + designSize / 2) * rate + (offsetA * rate - offsetB) / 2
}

const getItemPosition = (x: number, itemSize: number, offsetA = 0, offsetB = 0) => x + itemSize / 2 + (offsetA - offsetB) / 2
export const getItemPositionX = (x: number, itemWidth = 480, offsetA = 0, offsetB = 0) =>
  getItemPosition(x, itemWidth, offsetA, offsetB)
export const getItemPositionY = (y: number, offsetA = 0, offsetB = 0) => getItemPosition(y, 375, offsetA, offsetB)

/** Without the part of the scene that does not fit into the window. */
const getScenePosition = (side: 'width' | 'height') => (x: number, offsetA?: number, offsetB?: number) => {
  const size = getSceneSize()[side]
  const hidden = (size - getWindowSizeH()[side]) / 2
  return getRealPositionByRate(x, size, scene[side], offsetA, offsetB) - hidden
}
export const getScenePositionX = getScenePosition('width')
export const getScenePositionY = getScenePosition('height')

/** Where a view stands on the screen, once it has been laid out. */
export const getViewPosition = (view: View | null) =>
  new Promise<{ width: number; height: number; pageX: number; pageY: number }>((resolve) => {
    const tell = (width = 0, height = 0, pageX = 0, pageY = 0) => resolve({ width, height, pageX, pageY })
    setTimeout(() => (view ? view.measure((_x, _y, ...place) => tell(...place)) : tell()), 10)
  })

/** Whether an address names an animation document instead of a picture. */
export const isLottieUri = (uri?: string) => getRootUrl(uri).endsWith('.json')
