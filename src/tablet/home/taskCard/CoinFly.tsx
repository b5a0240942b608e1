import { useEffect, useRef } from 'react'
import { Animated, Easing, StyleSheet, View } from 'react-native'
import { deviceBus } from '@/core/events'
import { playLocalSound } from '@/core/sound/soundEffects'
import { icons } from '../../components/icon'
import { showOverlay } from '../../components/overlay'
import { Picture } from '../../components/picture'
import { size } from '../../components/theme'
import type { Position } from '../userStatus'

type Way = { at: number[]; x: number[]; y: number[]; scale: number[] }

// Where each coin is on its way, in per cent of the time. All end at the counter.
const ways: Way[] = [
  { at: [0, 20, 30, 50, 85], x: [0, -20, -20, -20, -20], y: [0, -60, -50, -50, -40], scale: [0, 0.8, 0.7, 0.7, 0.7] },
  { at: [0, 10, 30, 40, 60, 70], x: [0, 0, 0, 0, 0, 0], y: [0, 0, -50, -40, -40, -25], scale: [0, 0, 0.8, 0.7, 0.7, 0.7] },
  { at: [0, 20, 30, 45, 65, 75], x: [0, 0, 20, 20, 20, 20], y: [0, 0, -50, -45, -45, -35], scale: [0, 0, 0.8, 0.7, 0.7, 0.7] },
]
const flight = 1300
const landing = 1100

type CoinFlyProps = { fromPosition: Position; toPosition: Position }

const Coins = ({ fromPosition, toPosition, onEnd }: CoinFlyProps & { onEnd(): void }) => {
  const progress = useRef(new Animated.Value(0)).current
  const end = useRef(onEnd)
  useEffect(() => {
    const flying = Animated.timing(progress, { toValue: 100, duration: flight, easing: Easing.linear, useNativeDriver: true })
    flying.start(({ finished }) => finished && end.current())
    const sound = setTimeout(() => {
      playLocalSound('sounds/coin.mp3')
      deviceBus.emit('EVENT_HOME_COIN_ANIMATED')
    }, landing)
    return () => {
      clearTimeout(sound)
      flying.stop()
    }
  }, [progress])

  const start = { left: fromPosition.x - size(8), top: fromPosition.y }
  return (
    <View style={styles.layer}>
      {ways.map(({ at, x, y, scale }, index) => {
        const follow = (points: number[], last: number) =>
          progress.interpolate({ inputRange: [...at, 100], outputRange: [...points, last] })
        const transform = [
          { translateX: follow(x.map(size), toPosition.x - start.left) },
          { translateY: follow(y.map(size), toPosition.y - start.top) },
          { scale: follow(scale, 1) },
        ]
        const opacity = follow(
          scale.map((shown) => (shown ? 1 : 0)),
          0.2,
        )
        return (
          <Animated.View key={index} style={[styles.coin, start, { opacity, transform }]}>
            <Picture source={icons.ic_coin} style={StyleSheet.absoluteFill} />
          </Animated.View>
        )
      })}
    </View>
  )
}

/** Earned coins, which jump up from their task and fly to the counter. */
export const CoinFly = {
  /** `callback` follows when they have landed. */
  show: ({ callback, ...way }: CoinFlyProps & { callback?(): void }) => {
    const land = () => {
      callback?.()
      overlay.destroy()
    }
    const overlay = showOverlay(<Coins {...way} onEnd={land} />)
    return overlay
  },
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 60, pointerEvents: 'none' },
  coin: { position: 'absolute', width: size(38), height: size(38) },
})
