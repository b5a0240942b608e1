import { useRef, useState } from 'react'
import { Animated, Easing, PanResponder, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { getViewPosition } from '@/core/utils/scenes'
import { controlByKeys } from '@/platform/keyControl'
import { useNewest } from '@/platform/useNewest'
import { size, theme } from '../../../components/theme'
import { slop } from '../../../components/touchable'
import { correctSound, incorrectSound } from '../starterTestSounds'
import type { StarterOption } from '../types'
import { Film } from './Film'
import { useShake } from './useShake'

/** Where something is on the page. */
export type Place = Awaited<ReturnType<typeof getViewPosition>>

type DraggableImageOptionProps = {
  option: StarterOption
  width: number
  height: number
  isDisabled: boolean
  /** Otherwise it can only be tapped. */
  isDraggable?: boolean
  /** A finger lies on it. */
  onTouch?(): void
  /** Says whether it is the right one, in the right place. */
  judge(place: Place, wasDragged: boolean): Promise<boolean>
  style?: StyleProp<ViewStyle>
}

/** A small picture to tap, or to put where it belongs. What is wrong comes back and shakes. */
export const DraggableImageOption = ({ option, width, height, style, ...props }: DraggableImageOptionProps) => {
  const box = useRef<View>(null)
  const [isHeld, setIsHeld] = useState(false)
  const [isDone, setIsDone] = useState(false)
  const isBusy = useRef(false)
  /** The finger has taken the picture with it; brought back, it is no tap any more. */
  const isDragged = useRef(false)
  const way = useRef(new Animated.ValueXY()).current
  const opacity = useRef(new Animated.Value(1)).current
  const { x, shake } = useShake()

  const release = async (wasDragged = false, dx = 0, dy = 0) => {
    isBusy.current = true
    const { pageX, pageY, ...measures } = await getViewPosition(box.current)
    const isRight = await latest.current.judge({ ...measures, pageX: pageX + dx, pageY: pageY + dy }, wasDragged)
    if (isRight) {
      correctSound()
      setIsDone(true)
      Animated.timing(opacity, { toValue: 0, duration: 200, easing: Easing.out(Easing.quad), useNativeDriver: true }).start()
      return
    }
    const refuse = () => {
      isBusy.current = false
      setIsHeld(false)
      shake()
      incorrectSound()
    }
    if (!wasDragged) return refuse()
    Animated.timing(way, { toValue: { x: 0, y: 0 }, duration: 200, useNativeDriver: true }).start(refuse)
  }
  const latest = useNewest({ ...props, width, height, release, isDone })

  const { panHandlers } = useRef(
    PanResponder.create({
      onStartShouldSetPanResponder: () => !latest.current.isDisabled && !latest.current.isDone && !isBusy.current,
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant: () => {
        isDragged.current = false
        way.setValue({ x: 0, y: 0 })
        latest.current.onTouch?.()
      },
      onPanResponderMove: (_, { dx, dy }) => {
        if (!latest.current.isDraggable) return
        isDragged.current ||= Math.hypot(dx, dy) > slop
        if (!isDragged.current) return
        setIsHeld(true)
        way.setValue({ x: dx, y: dy })
      },
      onPanResponderRelease: (_, { dx, dy }) => {
        const { width, height, release } = latest.current
        if (isDragged.current) release(true, dx, dy)
        // A finger that has slid off has not chosen it.
        else if (Math.abs(dx) <= width / 2 && Math.abs(dy) <= height / 2) release()
      },
      // Something else took the finger away: that was no answer.
      onPanResponderTerminate: () => {
        setIsHeld(false)
        Animated.timing(way, { toValue: { x: 0, y: 0 }, duration: 200, useNativeDriver: true }).start()
      },
    }),
  ).current
  const pressByKeys = () => {
    if (props.isDisabled || isDone || isBusy.current) return
    props.onTouch?.()
    release()
  }

  const measures = { width, height }
  const transform = [...way.getTranslateTransform(), { scale: isHeld ? 0.9 : 1 }]
  return (
    <Animated.View style={[style, { zIndex: isHeld ? 2 : 1, opacity, transform: [{ translateX: x }] }]}>
      <View
        ref={box}
        collapsable={false}
        style={measures}
        accessibilityRole="button"
        accessibilityLabel={option.word}
        aria-disabled={props.isDisabled || isDone}
        {...panHandlers}
        {...controlByKeys({ onPress: pressByKeys })}
      >
        {!isHeld && <View style={[StyleSheet.absoluteFill, styles.card]} />}
        <Animated.View style={[measures, styles.picture, { transform }]}>
          <Film uri={option.lottieUri} imageSource={option.logoUri} style={measures} />
        </Animated.View>
      </View>
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  // What lies under a finger has to stay, and it goes while the picture is held.
  card: {
    pointerEvents: 'none',
    borderRadius: size(14),
    backgroundColor: theme.fill_base,
    boxShadow: [{ offsetX: 0, offsetY: size(2), blurRadius: size(8), color: 'rgba(0, 0, 0, 0.1)' }],
  },
  picture: { pointerEvents: 'none' },
})
