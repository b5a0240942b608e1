import { useEffect, useRef } from 'react'
import { Animated, Easing } from 'react-native'
import type { LoopProps } from './types'

/** Moves its content over and over for as long as it is there. The display does it alone, whatever the app is busy with. */
export const Loop = ({ duration, delay, isSteady, isSlowing, at, style, children, ...way }: LoopProps) => {
  const { scale, x, y, turn, squeeze, stretch, opacity } = way
  const progress = useRef(new Animated.Value(0)).current
  const end = at.at(-1) ?? 0
  useEffect(() => {
    const easing = isSteady ? Easing.linear : isSlowing ? Easing.out(Easing.quad) : Easing.inOut(Easing.ease)
    const round = { toValue: end, duration, delay, easing, useNativeDriver: true }
    const moving = Animated.loop(Animated.timing(progress, round))
    moving.start()
    return moving.stop
  }, [progress, end, duration, delay, isSteady, isSlowing])

  const follow = (outputRange: number[]) => progress.interpolate({ inputRange: at, outputRange })
  const transform = [
    ...(x ? [{ translateX: follow(x) }] : []),
    ...(y ? [{ translateY: follow(y) }] : []),
    ...(turn ? [{ rotate: progress.interpolate({ inputRange: at, outputRange: turn.map((degrees) => `${degrees}deg`) }) }] : []),
    ...(scale ? [{ scale: follow(scale) }] : []),
    ...(squeeze ? [{ scaleX: follow(squeeze) }] : []),
    ...(stretch ? [{ scaleY: follow(stretch) }] : []),
  ]
  return <Animated.View style={[style, { transform }, opacity && { opacity: follow(opacity) }]}>{children}</Animated.View>
}
