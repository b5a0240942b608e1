import { useEffect, useRef } from 'react'
import { Animated, Easing, StyleSheet } from 'react-native'
import { useNewest } from '@/platform/useNewest'
import type { StarterOption } from '../types'
import type { Place } from './DraggableImageOption'
import { Film } from './Film'

export type Flight = {
  option: StarterOption
  from: Place
  /** The upper left corner of where it lands, if it kept its size. */
  to: { x: number; y: number }
}

/** A chosen picture rises, grows, and flies to its place in the scene. */
export const FlyToTarget = ({ option, from, to, endScale, onEnd }: Flight & { endScale: number; onEnd(): void }) => {
  const way = useRef(new Animated.Value(0)).current
  const end = useNewest(onEnd)
  useEffect(() => {
    const flight = { toValue: 1, duration: 900, easing: Easing.out(Easing.quad), useNativeDriver: true }
    Animated.timing(way, flight).start(({ finished }) => finished && end.current())
    return () => way.stopAnimation()
  }, [way])

  const { pageX, pageY, width, height } = from
  // It is drawn as large as it will be, so that it is sharp where it stays.
  const measures = { width: width * endScale, height: height * endScale }
  const follow = (outputRange: number[]) => way.interpolate({ inputRange: [0, 0.6, 1], outputRange })
  const transform = [
    { translateX: follow([0, 0, to.x - pageX]) },
    { translateY: follow([0, -60, to.y - pageY]) },
    { scale: follow([1 / endScale, 1.2 / endScale, 1]) },
  ]
  const corner = { left: pageX - (measures.width - width) / 2, top: pageY - (measures.height - height) / 2 }
  return (
    <Animated.View style={[styles.copy, measures, corner, { transform }]} testID="flight">
      <Film uri={option.lottieUri} imageSource={option.logoUri} style={measures} />
    </Animated.View>
  )
}

const styles = StyleSheet.create({ copy: { position: 'absolute', zIndex: 10, pointerEvents: 'none' } })
