import { useEffect, useRef, useState } from 'react'
import { Animated, type GestureResponderEvent, PanResponder, StyleSheet, View } from 'react-native'
import { useWindowSize } from '@/platform/screen'
import { useNewest } from '@/platform/useNewest'
import { Picture, type PictureSource } from '../picture'
import { slop } from '../touchable'
import { useTapGuard } from '../touchable/useTapGuard'
import { fitInto, keepInside, type Place } from './zoom'

export type ZoomProps = {
  /** The largest zoom. */
  maxScale?: number
  /** The smallest zoom, and the one to begin with. */
  minScale?: number
  /** How much of the window the whole picture takes. */
  imageVsScreenRatio?: number
}

type PinchZoomImageProps = ZoomProps & {
  source: PictureSource
  /** The picture's size at zoom 1, where it is known. */
  width?: number
  height?: number
  /** The picture is in view. One that isn't goes back to its first size. */
  isActive?: boolean
  onPress?(): void
  /** The finger goes on where the picture can't, this many pixels. */
  onPull?(distance: number): void
  /** `speed`: how fast the finger left, in pixels per millisecond. */
  onRelease?(distance: number, speed: number): void
}

const readFingers = ({ nativeEvent: { touches } }: GestureResponderEvent) => {
  const [first, second] = touches
  if (!first) return undefined
  return {
    x: first.pageX,
    y: first.pageY,
    /** Between two fingers; 0 for a single one. */
    span: second ? Math.hypot(first.pageX - second.pageX, first.pageY - second.pageY) : 0,
  }
}

/** A picture as large as the window. Two fingers zoom it, one moves it. */
export const PinchZoomImage = ({
  source,
  width = 0,
  height = 0,
  maxScale = 3,
  minScale = 1,
  imageVsScreenRatio = 1,
  isActive = true,
  onPress,
  onPull,
  onRelease,
}: PinchZoomImageProps) => {
  const window = useWindowSize()
  const [natural, setNatural] = useState({ width: 0, height: 0 })
  const isMeasured = natural.width > 0
  const shown = width && height ? { width, height } : isMeasured ? fitInto(window, natural, imageVsScreenRatio) : window
  const [scale] = useState(() => new Animated.Value(minScale))
  const [offset] = useState(() => new Animated.ValueXY())

  const hand = useRef({
    place: { scale: minScale, x: 0, y: 0 } as Place,
    fingers: undefined as ReturnType<typeof readFingers>,
    pulled: 0,
    hasMoved: false,
  }).current

  const follow = (event: GestureResponderEvent) => {
    const fingers = readFingers(event)
    const last = hand.fingers
    hand.fingers = fingers
    // A finger more or less begins anew: the picture must not jump.
    if (!fingers || !last || !fingers.span !== !last.span) return
    if (fingers.span) {
      hand.hasMoved = true
      hand.place.scale *= fingers.span / last.span
      return scale.setValue(hand.place.scale)
    }
    const wanted = { ...hand.place, scale: Math.max(hand.place.scale, minScale) }
    wanted.x += (fingers.x - last.x + hand.pulled) / wanted.scale
    wanted.y += (fingers.y - last.y) / wanted.scale
    hand.place = keepInside(wanted, shown, window)
    hand.pulled = onPull ? (wanted.x - hand.place.x) * wanted.scale : 0
    offset.setValue(hand.place)
    onPull?.(hand.pulled)
  }
  const settle = (duration = 150) => {
    const held = Math.min(Math.max(hand.place.scale, minScale), maxScale)
    hand.place = keepInside({ ...hand.place, scale: held }, shown, window)
    Animated.parallel([
      Animated.timing(scale, { toValue: held, duration, useNativeDriver: true }),
      Animated.timing(offset, { toValue: hand.place, duration, useNativeDriver: true }),
    ]).start()
  }
  const release = (speed: number) => {
    hand.fingers = undefined
    settle()
    onRelease?.(hand.pulled, speed)
    hand.pulled = 0
  }
  const latest = useNewest({ follow, release, settle, onPress, isMeant: useTapGuard() })

  const { panHandlers } = useRef(
    PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      onPanResponderGrant: () => {
        hand.hasMoved = false
      },
      // Each finger that comes.
      onPanResponderStart: (event) => {
        hand.fingers = readFingers(event)
      },
      onPanResponderMove: (event, { dx, dy }) => {
        if (Math.hypot(dx, dy) > slop) hand.hasMoved = true
        if (hand.hasMoved || event.nativeEvent.touches.length > 1) latest.current.follow(event)
      },
      onPanResponderRelease: (event, { vx }) => {
        latest.current.release(vx)
        if (hand.hasMoved) return
        // A browser makes a click of the tap, which would meet what lies below a picture that has just closed.
        event.preventDefault()
        if (latest.current.isMeant(event)) latest.current.onPress?.()
      },
      onPanResponderTerminate: () => latest.current.release(0),
    }),
  ).current

  useEffect(() => {
    if (isActive) return
    const timer = setTimeout(() => {
      hand.place = { scale: minScale, x: 0, y: 0 }
      latest.current.settle(0)
    }, 200)
    return () => clearTimeout(timer)
  }, [isActive, minScale, hand])

  return (
    <View style={[styles.window, { width: window.width, height: window.height }]} {...panHandlers}>
      <Animated.View style={[shown, { opacity: isMeasured ? 1 : 0, transform: [{ scale }, ...offset.getTranslateTransform()] }]}>
        <Picture
          source={source}
          resizeMode="contain"
          style={StyleSheet.absoluteFill}
          onLoad={({ source: { width, height } }) => setNatural({ width, height })}
        />
      </Animated.View>
    </View>
  )
}

const styles = StyleSheet.create({
  window: { overflow: 'hidden', alignItems: 'center', justifyContent: 'center' },
})
