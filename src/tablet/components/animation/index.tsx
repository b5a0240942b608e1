import { type ReactNode, useEffect, useRef } from 'react'
import { Animated, type StyleProp, type ViewStyle } from 'react-native'

type FadeInProps = {
  duration?: number
  delay?: number
  /** Fades out instead. */
  inverse?: boolean
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** Fades its content in once, when it appears. */
const FadeIn = ({ duration = 100, delay = 0, inverse = false, style, children }: FadeInProps) => {
  const opacity = useRef(new Animated.Value(inverse ? 1 : 0)).current
  const fade = useRef(() =>
    Animated.timing(opacity, { toValue: inverse ? 0 : 1, duration, delay, useNativeDriver: true }).start(),
  )
  useEffect(() => fade.current(), [])
  return <Animated.View style={[style, { opacity }]}>{children}</Animated.View>
}

export const Animation = { FadeIn }
