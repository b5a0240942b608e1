import { useRef, useState } from 'react'
import { Animated, type LayoutChangeEvent } from 'react-native'

/** Lets a row shrink away, and closes the gap that it leaves. */
export const useFold = () => {
  const fold = useRef(new Animated.Value(0)).current
  const height = useRef(0)
  const [isFolding, setIsFolding] = useState(false)

  const start = (onEnd: () => void) => {
    setIsFolding(true)
    Animated.timing(fold, { toValue: 10, duration: 400, delay: 800, useNativeDriver: false }).start(onEnd)
  }
  const shown = fold.interpolate({ inputRange: [0, 5], outputRange: [1, 0], extrapolate: 'clamp' })
  const room = fold.interpolate({ inputRange: [0, 5, 10], outputRange: [height.current, height.current, 0] })
  return {
    isFolding,
    start,
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
      if (!isFolding) height.current = nativeEvent.layout.height
    },
    roomStyle: isFolding && { height: room },
    contentStyle: { opacity: shown, transform: [{ scale: shown }] },
  }
}
