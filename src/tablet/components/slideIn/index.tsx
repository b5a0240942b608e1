import { type ReactNode, useEffect, useRef } from 'react'
import { Animated, Easing, type StyleProp, type ViewStyle } from 'react-native'

type SlideInProps = {
  /** How far from its place it starts, in layout points. */
  x?: number
  y?: number
  /** In milliseconds. */
  duration?: number
  delay?: number
  /** Else it is there at once. */
  animating?: boolean
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** Glides into its place when it first appears. */
export const SlideIn = ({ x = 0, y = 0, duration = 300, delay = 0, animating = true, style, children }: SlideInProps) => {
  const shown = useRef(new Animated.Value(animating ? 0 : 1)).current
  const glide = useRef({ toValue: 1, duration, delay, easing: Easing.out(Easing.quad), useNativeDriver: true }).current
  useEffect(() => Animated.timing(shown, glide).start(), [shown, glide])
  const from = (start: number) => shown.interpolate({ inputRange: [0, 1], outputRange: [start, 0] })
  return (
    <Animated.View style={[style, { opacity: shown, transform: [{ translateX: from(x) }, { translateY: from(y) }] }]}>
      {children}
    </Animated.View>
  )
}
