import { type ReactNode, useEffect, useRef } from 'react'
import { Animated, Easing, type EasingFunction, type StyleProp, type ViewStyle } from 'react-native'

type GrowInProps = {
  duration?: number
  delay?: number
  easing?: EasingFunction
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** Grows out of nothing when it first appears. */
export const GrowIn = ({ duration = 500, delay = 0, easing = Easing.inOut(Easing.ease), style, children }: GrowInProps) => {
  const shown = useRef(new Animated.Value(0)).current
  const growth = useRef({ toValue: 1, duration, delay, easing, useNativeDriver: true }).current
  useEffect(() => Animated.timing(shown, growth).start(), [shown, growth])
  return <Animated.View style={[style, { opacity: shown, transform: [{ scale: shown }] }]}>{children}</Animated.View>
}
