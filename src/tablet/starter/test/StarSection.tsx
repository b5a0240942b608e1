/*
 * Draws a row of three grounds and lights as many stars on them as were won. Each picture is a Pop
 * with a delay of its own, while one timer in the section computes when the last star is finished.
 * At that moment it emits EVENT_STAR_ANIMATED with the lit slots' views, calls onAnimatedEnd and,
 * if hideDelay is given, fades the row. StarSaucer relies on that event to know where its stars
 * take off.
 */
import { useEffect, useRef } from 'react'
import { Animated, Easing, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { deviceBus } from '@/core/events'
import { useNewest } from '@/platform/useNewest'
import star from '@/static/starter-test/star.svg'
import ground from '@/static/starter-test/star_ground.svg'
import { useRun } from '../../components/fiveStarRow'
import { Picture } from '../../components/picture'
import { size } from '../../components/theme'

type PopProps = { picture: number; animated: boolean; delay: number; duration: number; bounciness: number }
const Pop = ({ picture, animated, delay, duration, bounciness }: PopProps) => {
  // One value drives opacity and scale. The elastic easing runs past its end and comes back, more
  // so with a greater bounciness, so a star at 1.5 springs more than its ground at 1.
  const shown = useRun(animated, delay, duration, Easing.elastic(bounciness))
  return (
    <Animated.View style={[StyleSheet.absoluteFill, { opacity: shown, transform: [{ scale: shown }] }]}>
      <Picture source={picture} style={StyleSheet.absoluteFill} />
    </Animated.View>
  )
}

const places = [0, 1, 2]

type StarSectionProps = {
  starCount: number
  /** When the first one pops up, in milliseconds. */
  delay?: number
  /** Else all of them are there at once. */
  animated?: boolean
  /** Until then the row keeps its place. */
  visible?: boolean
  sideStarStyle?: StyleProp<ViewStyle>
  centerStarStyle?: StyleProp<ViewStyle>
  /** So long after the last one the row is gone. */
  hideDelay?: number
  /** Called when the last star has popped up. */
  onAnimatedEnd?(): void
  style?: StyleProp<ViewStyle>
}

/** Three stars pop up one after the other, as many of them lit as were won. */
export const StarSection = ({
  starCount,
  delay = 300,
  animated = true,
  visible = true,
  sideStarStyle,
  centerStarStyle,
  hideDelay,
  onAnimatedEnd,
  style,
}: StarSectionProps) => {
  // The views by place, kept for the event so that a listener can measure them.
  const slots = useRef<(View | null)[]>([])
  const opacity = useRef(new Animated.Value(1)).current
  const latest = useNewest({ starCount, hideDelay, onAnimatedEnd })
  const isPopping = animated && visible
  useEffect(() => {
    // Read from the ref, so a new count or hideDelay alone does not start the timer again.
    const { starCount, hideDelay } = latest.current
    // A row that faded out earlier has to be visible again when it pops up anew.
    opacity.setValue(1)
    // Without stars, or without animation, there is no event, no onAnimatedEnd and no fading; a
    // caller must not wait for them.
    if (!starCount || !isPopping) return
    const end = () => {
      // Stars are lit from the left, so the first starCount slots are exactly the lit ones.
      deviceBus.emit('EVENT_STAR_ANIMATED', { viewList: slots.current.slice(0, starCount), starCount })
      latest.current.onAnimatedEnd?.()
      if (hideDelay !== undefined) {
        Animated.timing(opacity, { toValue: 0, delay: hideDelay, duration: 200, useNativeDriver: true }).start()
      }
    }
    // Follows the delays of the Pops below and must change with them. Three stars with the default
    // delay: 300 + 450 + 200 is the start of the last one, and its 250 ms end at 1200.
    const timer = setTimeout(end, delay + 450 + 100 * (starCount - 1) + 250)
    return () => clearTimeout(timer)
  }, [opacity, delay, isPopping])

  return (
    <Animated.View
      style={[styles.row, style, { opacity }]}
      accessibilityRole="image"
      accessibilityLabel={`${starCount}/3`}
      aria-hidden={!visible}
    >
      {places.map((place) => (
        <View
          key={`${place} ${animated}`}
          ref={(view) => {
            slots.current[place] = view
          }}
          collapsable={false}
          style={place === 1 ? [styles.centre, centerStarStyle] : [styles.side, sideStarStyle]}
        >
          {visible && <Pop animated={animated} picture={ground} delay={delay + 30 * place} duration={150} bounciness={1} />}
          {visible && place < starCount && (
            <Pop animated={animated} picture={star} delay={delay + 450 + 100 * place} duration={250} bounciness={1.5} />
          )}
        </View>
      ))}
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  row: { height: size(58), flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'center' },
  side: { width: size(38), height: size(38) },
  centre: { width: size(50), height: size(50), marginHorizontal: size(8), marginBottom: size(8) },
})
