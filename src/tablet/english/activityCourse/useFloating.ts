import { useEffect, useRef } from 'react'
import { Animated, Easing } from 'react-native'
import { size } from '../../components/theme'

const easing = Easing.out(Easing.quad)

/** A card rises into its place, one after the other, and then floats there for as long as it shows. */
export const useFloating = (index: number) => {
  const rise = useRef(new Animated.Value(0)).current
  const float = useRef(new Animated.Value(0)).current
  useEffect(() => {
    const floating = Animated.loop(Animated.timing(float, { toValue: 1, duration: 20_000, easing, useNativeDriver: true }))
    let waiting: ReturnType<typeof setTimeout>
    const rising = Animated.timing(rise, { toValue: 1, duration: 350, delay: 150 * index, easing, useNativeDriver: true })
    rising.start(({ finished }) => {
      if (finished) waiting = setTimeout(() => floating.start(), 800 * index)
    })
    return () => {
      clearTimeout(waiting)
      rising.stop()
      floating.stop()
    }
  }, [rise, float, index])

  const risingBy = (...outputRange: number[]) => rise.interpolate({ inputRange: [0, 0.8, 1], outputRange })
  const floatingBy = (...outputRange: number[]) => float.interpolate({ inputRange: [0, 0.25, 0.5, 0.75, 1], outputRange })
  const [high, low, far] = [size(-15), size(15), size(200)]
  return {
    opacity: rise,
    transform: [
      { translateY: Animated.add(risingBy(far, high, 0), floatingBy(0, low, 0, high, 0)) },
      { scaleX: Animated.multiply(risingBy(1, 1.02, 1), floatingBy(1, 0.98, 1, 0.98, 1)) },
    ],
  }
}
