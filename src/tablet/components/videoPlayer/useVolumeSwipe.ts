import { useRef } from 'react'
import type { GestureResponderEvent } from 'react-native'
import { device } from '@/platform/device'
import { screenWidth } from '@/platform/screen'
import { systemSetting } from '@/platform/systemVolume'
import { limit } from './rules'

/** How far the finger moves for one step of the volume, and how large that is. */
const { distance, step } = device.os === 'ios' ? { distance: 3, step: 0.05 } : { distance: 7, step: 0.1 }

/** A finger that moves up or down on the right half of a large picture turns the device's volume. */
export const useVolumeSwipe = (isOn: boolean) => {
  const swipe = useRef<{ y: number; volume?: number }>({ y: 0 }).current
  return {
    start: async ({ nativeEvent }: GestureResponderEvent) => {
      swipe.y = nativeEvent.pageY
      swipe.volume = undefined
      if (isOn && nativeEvent.pageX > screenWidth / 2) swipe.volume = await systemSetting?.getVolume().catch(() => undefined)
    },
    move: ({ nativeEvent: { pageY } }: GestureResponderEvent) => {
      if (swipe.volume === undefined || Math.abs(pageY - swipe.y) <= distance) return
      swipe.volume = limit(swipe.volume + (pageY < swipe.y ? step : -step))
      swipe.y = pageY
      systemSetting?.setVolume(swipe.volume, { type: 'music', playSound: false, showUI: true })
    },
  }
}
