import { type ReactNode, useEffect, useRef, useState } from 'react'
import { Animated, Easing, PanResponder, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { useNewest } from '@/platform/useNewest'
import { screenWidth, size } from '../../components/theme'
import { slop } from '../../components/touchable'
import { testTheme } from '../testTheme'

/** Just outside the window. */
const outside = testTheme.content_width + (screenWidth - testTheme.content_width) / 2
/** How far a card has to be dragged to go. */
const reach = size(150)

export type SwiperProps = {
  /** The side from which the card slides in; without one it stands there at once. */
  from?: 'left' | 'right'
  /** The card slides out and makes room for the next one. */
  isLeaving?: boolean
  /** The card cannot be dragged. */
  disabled?: boolean
  /** The next card may not be drawn in yet. */
  isNextLocked?: boolean
  /** Missing on the first card, and on the last. */
  onPrevious?(): void
  onNext?(): void
  /** Without the card: it is as large as its content, or as `style` says. */
  noBaseStyle?: boolean
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** A card on the desk: it can be pushed aside for the one before or the one after it. */
export const QuestionSwiper = ({ from, isLeaving = false, noBaseStyle = false, children, style, ...props }: SwiperProps) => {
  const [x] = useState(() => new Animated.Value(from === 'right' ? outside : from === 'left' ? -outside : 0))
  const [isDragged, setIsDragged] = useState(false)
  const latest = useNewest({ ...props, isLeaving })

  const { moveTo, leave } = useRef({
    moveTo: (toValue: number, duration: number) =>
      Animated.timing(x, { toValue, duration, easing: Easing.elastic(0.7), useNativeDriver: true }).start(),
    leave: (toValue: number, after?: () => void) =>
      Animated.timing(x, { toValue, duration: 200, easing: Easing.linear, useNativeDriver: true }).start(
        ({ finished }) => finished && after?.(),
      ),
  }).current

  // biome-ignore lint/correctness/useExhaustiveDependencies: a card comes in once
  useEffect(() => {
    if (from) moveTo(0, 300)
    return () => x.stopAnimation()
  }, [])
  useEffect(() => {
    if (isLeaving) leave(-outside, () => latest.current.onNext?.())
  }, [isLeaving, leave])

  const { panHandlers } = useRef(
    PanResponder.create({
      onMoveShouldSetPanResponder: (_, { dx, dy }) => !latest.current.disabled && Math.hypot(dx, dy) > slop,
      onPanResponderGrant: () => setIsDragged(true),
      onPanResponderMove: (_, { dx }) => {
        const { isLeaving, isNextLocked } = latest.current
        if (!isLeaving && (dx > 0 || !isNextLocked)) x.setValue(dx)
      },
      onPanResponderRelease: (_, { dx }) => {
        const { isLeaving, isNextLocked, onPrevious, onNext } = latest.current
        setIsDragged(false)
        if (isLeaving) return
        if (dx > reach && onPrevious) leave(outside, onPrevious)
        else if (dx < -reach && onNext && !isNextLocked) leave(-outside, onNext)
        else moveTo(0, 250)
      },
      onPanResponderTerminate: () => {
        setIsDragged(false)
        if (!latest.current.isLeaving) moveTo(0, 250)
      },
    }),
  ).current

  const scale = x.interpolate({ inputRange: [-outside, 0, outside], outputRange: [0.8, 1, 0.8] })
  return (
    <Animated.View style={[!noBaseStyle && styles.card, style, { transform: [{ translateX: x }, { scale }] }]} {...panHandlers}>
      {/* What lay under the finger when the drag began is not pressed when it ends. */}
      <View style={[styles.content, isDragged && styles.untouchable]}>{children}</View>
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  card: {
    overflow: 'hidden',
    width: testTheme.content_width,
    height: testTheme.content_Height,
    marginTop: size(68),
    paddingHorizontal: testTheme.content_horizontal,
    borderRadius: size(36),
    backgroundColor: testTheme.contentColor,
  },
  content: { flex: 1 },
  untouchable: { pointerEvents: 'none' },
})
