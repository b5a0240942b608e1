import type { ImageLoadEventData } from 'expo-image'
import { useEffect, useRef } from 'react'
import { Animated } from 'react-native'
import { getRandomNumberByRange } from '@/core/utils/numbers'

type Reveal = {
  /** Without it the placeholder goes at once, and `onLoad` is not called. */
  transition: boolean
  duration: number
  /** Pictures of one page appear up to so many ms apart, not all at a stroke. */
  longestWait: number
  onLoad?(event: ImageLoadEventData): void
}

/** Fades the placeholder over a picture out when the picture has loaded. */
export const useReveal = ({ transition, duration, longestWait, onLoad }: Reveal) => {
  const opacity = useRef(new Animated.Value(1)).current
  const fading = useRef<Animated.CompositeAnimation>(undefined)
  const wait = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(wait.current), [])

  const reveal = (event: ImageLoadEventData) => {
    clearTimeout(wait.current)
    if (!transition) return opacity.setValue(0)
    wait.current = setTimeout(
      () => {
        fading.current = Animated.timing(opacity, { toValue: 0, duration, useNativeDriver: true })
        fading.current.start()
        onLoad?.(event)
      },
      getRandomNumberByRange(100, longestWait),
    )
  }
  const cover = () => {
    clearTimeout(wait.current)
    fading.current?.stop()
    opacity.setValue(1)
  }
  return { opacity, reveal, cover }
}
