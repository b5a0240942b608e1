/*
 * Gives a sideways offset that swings ever less, from 10 to -4 and back to 0, and `shake`, which
 * restarts it from 0.
 */
import { useRef } from 'react'
import { Animated, Easing } from 'react-native'

/** Says no without a word. */
export const useShake = () => {
  const time = useRef(new Animated.Value(0)).current
  const shake = () => {
    time.setValue(0)
    Animated.timing(time, { toValue: 10, duration: 700, easing: Easing.out(Easing.quad), useNativeDriver: true }).start()
  }
  const x = time.interpolate({ inputRange: [0, 2, 4, 6, 8, 10], outputRange: [0, 10, -8, 6, -4, 0] })
  return { x, shake }
}
