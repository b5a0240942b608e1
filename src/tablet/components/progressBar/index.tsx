import { type ReactNode, useEffect, useRef, useState } from 'react'
import { Animated, type GestureResponderEvent, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { controlByKeys } from '@/platform/keyControl'
import { size, theme } from '../theme'

export type ProgressBarProps = {
  /** All shares are fractions from 0 to 1. */
  progress?: number
  /** How much of a stream has come: a lighter part behind the progress. */
  buffer?: number
  animated?: boolean
  width?: number
  height?: number
  /** The border of the filled part, and of the bar where it has none of its own. */
  color?: string
  progressColor?: string
  unfilledColor?: string
  borderWidth?: number
  borderColor?: string
  customProgressStyle?: StyleProp<ViewStyle>
  showRightRadius?: boolean
  /** Rounds a full bar's right end although `showRightRadius` is off. */
  fullShowRightRadius?: boolean
  draggable?: boolean
  dragColor?: string
  dragBorderColor?: string
  onDragGrant?(): void
  /** By how much the thumb was dragged since the last time. The owner moves the progress. */
  onDragMove?(step: number): void
  onDragRelease?(step: number): void
  onBarClick?(fraction: number): void
  /** What the bar sets, for those who cannot see it. */
  label?: string
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

const limit = (share: number) => Math.min(1, Math.max(0, share))
/** One press of an arrow key. */
const keyStep = 0.05

export const ProgressBar = ({
  progress = 0,
  buffer,
  animated = false,
  width = size(114),
  height = size(4),
  color = theme.brandOrange,
  progressColor,
  unfilledColor = theme.border_color,
  borderWidth = 0,
  borderColor = color,
  customProgressStyle,
  showRightRadius = true,
  fullShowRightRadius = true,
  draggable = false,
  dragColor,
  dragBorderColor,
  onDragGrant,
  onDragMove,
  onDragRelease,
  onBarClick,
  label,
  style,
  children,
}: ProgressBarProps) => {
  const [barWidth, setBarWidth] = useState(width)
  const row = useRef<View>(null)
  const thumb = height + size(19)
  const travel = Math.max(0, barWidth - thumb)
  const toShare = (distance: number) => (travel ? distance / travel : 0)

  const filled = useRef(new Animated.Value(limit(progress))).current
  useEffect(() => {
    if (animated && progress) Animated.spring(filled, { toValue: progress, bounciness: 0, useNativeDriver: false }).start()
    else filled.setValue(limit(progress))
  }, [filled, progress, animated])
  const fillWidth = filled.interpolate({
    // A little progress reaches under the thumb, which is wider than that.
    inputRange: [0, 0.01, 0.2, 1],
    outputRange: [0, 0.01 * barWidth + thumb / 2, 0.2 * barWidth, barWidth],
    extrapolate: 'clamp',
  })

  const lastX = useRef(0)
  const takeStep = ({ nativeEvent: { pageX } }: GestureResponderEvent) => {
    const step = toShare(pageX - lastX.current)
    lastX.current = pageX
    return step
  }
  const clickBar = ({ nativeEvent }: GestureResponderEvent) =>
    row.current?.measure((_x, _y, _width, _height, left) => onBarClick?.(limit(toShare(nativeEvent.pageX - left))))

  const radius = height / 2
  const rightRadius = showRightRadius || (fullShowRightRadius && progress >= 1) ? radius : 0
  const part: ViewStyle = {
    position: 'absolute',
    left: 0,
    height,
    backgroundColor: progressColor,
    borderTopLeftRadius: radius,
    borderBottomLeftRadius: radius,
    borderTopRightRadius: rightRadius,
    borderBottomRightRadius: rightRadius,
  }

  return (
    <View
      ref={row}
      style={draggable && [styles.row, { height: thumb }]}
      accessibilityRole={onBarClick ? 'adjustable' : 'progressbar'}
      accessibilityLabel={label}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(limit(progress) * 100)}
      onStartShouldSetResponder={() => !!onBarClick}
      onResponderRelease={clickBar}
      {...(onBarClick && controlByKeys({ onStep: (by) => onBarClick(limit(progress + by * keyStep)) }))}
    >
      <View
        onLayout={({ nativeEvent }) => setBarWidth(nativeEvent.layout.width)}
        style={[
          { height, width, borderRadius: radius, borderWidth, borderColor, backgroundColor: unfilledColor },
          !dragColor && styles.clipped,
          style,
        ]}
      >
        {buffer !== undefined && <View style={[part, styles.buffer, { width: limit(buffer) * barWidth }]} />}
        <Animated.View style={[part, { width: fillWidth, borderWidth, borderColor: color }, customProgressStyle]} />
      </View>
      {draggable && (
        <View
          style={[styles.grip, { width: thumb, height: 2 * thumb, top: -thumb / 2, left: limit(progress) * travel }]}
          onStartShouldSetResponder={() => true}
          onMoveShouldSetResponder={() => true}
          onResponderTerminationRequest={() => false}
          onResponderGrant={({ nativeEvent }) => {
            lastX.current = nativeEvent.pageX
            onDragGrant?.()
          }}
          onResponderMove={(event) => onDragMove?.(takeStep(event))}
          onResponderRelease={(event) => onDragRelease?.(takeStep(event))}
          onResponderTerminate={(event) => onDragRelease?.(takeStep(event))}
        >
          <View
            style={{
              width: thumb,
              height: thumb,
              borderRadius: thumb / 2,
              backgroundColor: dragColor,
              borderWidth: dragBorderColor ? thumb / 5 : 0,
              borderColor: dragBorderColor,
            }}
          />
        </View>
      )}
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { justifyContent: 'center' },
  clipped: { overflow: 'hidden' },
  buffer: { opacity: 0.4 },
  grip: { position: 'absolute', justifyContent: 'center' },
})
