/*
 * Holds what the app-wide waiting card shows: the card itself, a turning arc, and a ring that
 * closes around a tick. Both rings are one dashed circle whose dash offset decides how much of it
 * can be seen. The arc keeps its offset and turns, while the tick's ring moves its offset to 0 and
 * then lets the tick pop in. `TickAnimated` reports its end through `onDestroy`, so that its owner
 * can take the card away.
 */
import { type ReactNode, useEffect, useRef } from 'react'
import { Animated, Easing, StyleSheet, View } from 'react-native'
import Svg, { Circle } from 'react-native-svg'
import { useDialogFocus } from '@/platform/dialogFocus'
import { Loop } from '@/platform/loop'
import tick from '@/static/icons/tick.svg'
import { Picture } from '../picture'
import { size } from '../theme'

const green = '#68D68A'
/**
 * A plain `Circle` cannot take an animated value as a prop, and the closing ring animates
 * `strokeDashoffset`.
 */
const AnimatedCircle = Animated.createAnimatedComponent(Circle)

/** A dark card in the middle of the screen, where nothing can be touched or pressed meanwhile. */
export const CircleSpinCard = ({ children }: { children: ReactNode }) => (
  <View ref={useDialogFocus()} style={styles.layer} accessibilityRole="progressbar">
    <View style={styles.card}>{children}</View>
  </View>
)

type RingProps = { size?: number; strokeWidth?: number }

/** What the dashes of both rings are measured by. */
const getLength = (size: number, strokeWidth: number) => 2 * Math.PI * (size / 2 - strokeWidth)

/** It shows only after a moment: a short wait needs no spinner. */
export const CircleSpinArc = ({ size: wanted, strokeWidth }: RingProps) => {
  // With `||`, a size of 0 falls back to the default as well.
  const [side, width] = [wanted || size(60), strokeWidth || size(5)]
  const opacity = useRef(new Animated.Value(0)).current
  useEffect(() => {
    // With no duration, the opacity jumps from 0 to 1 after 100 ms instead of fading. Unmounting
    // earlier stops it, so the arc was not seen at all.
    const showing = Animated.timing(opacity, { toValue: 1, duration: 0, delay: 100, useNativeDriver: true })
    showing.start()
    return showing.stop
  }, [opacity])

  // For a side of 60 and a width of 5, the dash is 50π, about 157, and the circle drawn is 55π,
  // about 173. The offset cuts a fifth off the dash, so about 126 stay visible, and the gap covers
  // the rest.
  const length = getLength(side, width)
  return (
    <Animated.View style={{ opacity }}>
      <Loop duration={800} at={[0, 1]} turn={[0, 360]} isSteady>
        <Svg width={side} height={side}>
          <Circle
            cx={side / 2}
            cy={side / 2}
            r={side / 2 - width / 2}
            fill="none"
            stroke={green}
            strokeWidth={width}
            strokeLinecap="round"
            strokeDasharray={[length, length]}
            strokeDashoffset={length / 5}
          />
        </Svg>
      </Loop>
    </Animated.View>
  )
}

/** A ring that closes, and the tick in it. `onDestroy` follows when both have been seen. */
export const TickAnimated = ({ size: wanted, strokeWidth, onDestroy }: RingProps & { onDestroy(): void }) => {
  const [side, width] = [wanted || size(64), strokeWidth || size(5)]
  const ring = useRef(new Animated.Value(0)).current
  const pop = useRef(new Animated.Value(0)).current
  // Keeps the callback of the first render, so a new function from the parent does not restart the
  // animation. A later `onDestroy` is therefore not the one called.
  const end = useRef(onDestroy)
  useEffect(() => {
    // The steps take 600, 500 and 300 ms, so the end comes after 1.4 seconds. The native driver
    // cannot animate the dash offset, but it can do opacity and scale. That is why `ring` and
    // `pop` are separate values: one value must not be driven both ways.
    const playing = Animated.sequence([
      Animated.timing(ring, { toValue: 1, duration: 600, easing: Easing.linear, useNativeDriver: false }),
      Animated.timing(pop, { toValue: 1, duration: 500, useNativeDriver: true }),
      Animated.delay(300),
    ])
    // `finished` is false when the cleanup stops the sequence, so unmounting early does not call
    // `onDestroy`.
    playing.start(({ finished }) => finished && end.current())
    return () => playing.stop()
  }, [ring, pop])

  // Here the radius is `side / 2 - width`, just what `getLength` measures, so the dash is exactly
  // one circumference. An offset of `length` hides the ring and 0 closes it. Changing the radius
  // alone would break this.
  const length = getLength(side, width)
  // The tick grows past its size to 1.15 and settles at 1. Its opacity follows `pop` directly, so
  // it is still fading in at the largest point.
  const scale = pop.interpolate({ inputRange: [0, 0.4, 1], outputRange: [0, 1.15, 1] })
  // A circle's stroke starts at the right. The turn by -90 degrees around the centre makes the
  // ring start closing from the top.
  return (
    <View style={styles.centred}>
      <Svg width={side} height={side}>
        <AnimatedCircle
          cx={side / 2}
          cy={side / 2}
          r={side / 2 - width}
          fill="none"
          stroke={green}
          strokeWidth={width}
          strokeLinecap="round"
          strokeDasharray={[length, length]}
          strokeDashoffset={ring.interpolate({ inputRange: [0, 1], outputRange: [length, 0] })}
          transform={`rotate(-90 ${side / 2} ${side / 2})`}
        />
      </Svg>
      <Animated.View style={[styles.tick, { opacity: pop, transform: [{ scale }] }]}>
        <Picture source={tick} style={StyleSheet.absoluteFill} />
      </Animated.View>
    </View>
  )
}

/**
 * Shared by three styles below. `as const` keeps the literal types that the style properties ask
 * for.
 */
const centred = { alignItems: 'center', justifyContent: 'center' } as const
const styles = StyleSheet.create({
  centred,
  layer: { ...StyleSheet.absoluteFill, zIndex: 200, ...centred },
  card: {
    width: size(180),
    height: size(140),
    borderRadius: size(12),
    backgroundColor: 'rgba(0, 0, 0, 0.65)',
    ...centred,
  },
  tick: { position: 'absolute', width: size(32), height: size(32) },
})
