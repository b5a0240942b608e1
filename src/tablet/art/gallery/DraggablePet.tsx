import { useEffect, useRef } from 'react'
import { Animated, PanResponder, StyleSheet } from 'react-native'
import { useWindowSize } from '@/platform/screen'
import { useNewest } from '@/platform/useNewest'
import petPicture from '@/static/gallery/pet.svg'
import { Picture } from '../../components/picture'
import { size } from '../../components/theme'

/** Past the left edge, past the right one, or between them. */
export type PetPlace = -1 | 0 | 1

type DraggablePetProps = {
  source?: number
  width?: number
  height?: number
  left?: number
  bottom?: number
  /** Where a finger has taken it; between the edges, too, when it is let go. Without this it stays where it stands. */
  onMove?(place: PetPlace): void
}

/** A visitor who rocks in from the left. On the wall it can be carried about, and leads along it at its ends. */
export const DraggablePet = ({
  source = petPicture,
  width = size(193),
  height = size(196),
  left = size(73),
  bottom = size(124),
  onMove,
}: DraggablePetProps) => {
  const window = useWindowSize()
  const arrival = useRef(new Animated.Value(0)).current
  const place = useRef(new Animated.ValueXY()).current
  useEffect(() => {
    const frame = requestAnimationFrame(() =>
      Animated.timing(arrival, { toValue: 1, duration: 1288, useNativeDriver: true }).start(),
    )
    return () => cancelAnimationFrame(frame)
  }, [arrival])

  const home = { x: left, y: window.height - bottom - height }
  const held = useRef(left)
  const drag = (fingerX: number, fingerY: number) => {
    // The finger holds it where its paw is.
    const x = fingerX - (2 / 5) * width
    held.current = x
    place.setValue({ x: x - home.x, y: fingerY - (9 / 11) * height - home.y })
    onMove?.(x < 0 ? -1 : x + width > window.width ? 1 : 0)
  }
  const drop = () => {
    const x = Math.max(0, Math.min(held.current, window.width - width)) - home.x
    const move = (value: Animated.Value, toValue: number) =>
      Animated.timing(value, { toValue, duration: 388, useNativeDriver: true })
    Animated.sequence([move(place.y, 0), move(place.x, x)]).start()
    onMove?.(0)
  }
  const newest = useNewest({ drag, drop })
  const { panHandlers } = useRef(
    PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      onPanResponderGrant: () => place.stopAnimation(),
      onPanResponderMove: (_, { moveX, moveY }) => newest.current.drag(moveX, moveY),
      // Whoever only taps it may have caught it in the air.
      onPanResponderRelease: () => newest.current.drop(),
      onPanResponderTerminate: () => newest.current.drop(),
    }),
  ).current

  const rock = arrival.interpolate({
    inputRange: [0, 0.2, 0.4, 0.6, 0.8, 1],
    outputRange: ['0deg', '15deg', '-15deg', '15deg', '-15deg', '0deg'],
  })
  const comeIn = arrival.interpolate({ inputRange: [0, 1], outputRange: [size(-300), 0] })
  return (
    <Animated.View
      style={[styles.pet, { left, bottom, width, height, transform: place.getTranslateTransform() }]}
      {...(onMove && panHandlers)}
      testID="pet"
    >
      <Animated.View style={[StyleSheet.absoluteFill, { transform: [{ translateX: comeIn }, { rotate: rock }] }]}>
        <Picture source={source} style={StyleSheet.absoluteFill} />
      </Animated.View>
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  pet: { position: 'absolute', zIndex: 4 },
})
