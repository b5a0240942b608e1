import { type ReactNode, useEffect, useRef } from 'react'
import { Animated, Easing, type StyleProp, type ViewStyle } from 'react-native'
import { Loop } from '@/platform/loop'
import { size } from '../../components/theme'

type FloatingProps = { index: number; style?: StyleProp<ViewStyle>; children: ReactNode }

/** A card rises into its place, one after the other, and then floats there for as long as it shows. */
export const Floating = ({ index, style, children }: FloatingProps) => {
  const rise = useRef(new Animated.Value(0)).current
  const [duration, delay] = [350, 150 * index]
  useEffect(() => {
    const rising = Animated.timing(rise, { toValue: 1, duration, delay, easing: Easing.out(Easing.quad), useNativeDriver: true })
    rising.start()
    return rising.stop
  }, [rise, duration, delay])

  const risingBy = (...outputRange: number[]) => rise.interpolate({ inputRange: [0, 0.8, 1], outputRange })
  const [high, low, far] = [size(-15), size(15), size(200)]
  const transform = [{ translateY: risingBy(far, high, 0) }, { scaleX: risingBy(1, 1.02, 1) }]
  return (
    <Animated.View style={[style, { opacity: rise, transform }]}>
      <Loop
        delay={delay + duration + 800 * index}
        duration={20_000}
        at={[0, 1, 2, 3, 4]}
        y={[0, low, 0, high, 0]}
        squeeze={[1, 0.98, 1, 0.98, 1]}
        isSlowing
      >
        {children}
      </Loop>
    </Animated.View>
  )
}
