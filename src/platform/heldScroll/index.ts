import { useRef } from 'react'
import type { ScrollView } from 'react-native'
import { device } from '../device'
import type { UseHeldScroll } from './types'

/** So far, in milliseconds of its speed, the content runs on. */
const glideTime = 250

const useAndroid: UseHeldScroll = () => {
  const ref = useRef<ScrollView>(null)
  const offset = useRef(0)
  const start = useRef(0)
  return {
    scroll: {
      ref,
      scrollEventThrottle: 16,
      onScroll: ({ nativeEvent }) => {
        offset.current = nativeEvent.contentOffset.x
      },
    },
    takesOver: false,
    hold: () => {
      start.current = offset.current
    },
    slide: (way, speed = 0) => ref.current?.scrollTo({ x: start.current - way - speed * glideTime, animated: speed !== 0 }),
  }
}

/** Android keeps a scroll view still as long as something in it holds the finger. */
export const useHeldScroll: UseHeldScroll =
  device.os === 'android' ? useAndroid : () => ({ scroll: {}, takesOver: true, hold() {}, slide() {} })
