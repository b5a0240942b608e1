/*
 * Covers its parent, or fills a place of its own, with a loading sign while `animating` is on. The
 * custom kind steps a frame number with a timer and hands it to `Frames`; the system kind shows an
 * `ActivityIndicator` on a square and needs no timer. Turned off, it draws nothing but stays
 * mounted.
 */
import { useEffect, useState } from 'react'
import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import loading1 from '@/static/states/loading_1.svg'
import loading2 from '@/static/states/loading_2.svg'
import loading3 from '@/static/states/loading_3.svg'
import loading4 from '@/static/states/loading_4.svg'
import { Frames } from '../picture/Frames'
import { size, theme } from '../theme'

export const frames = [loading1, loading2, loading3, loading4]
/**
 * In milliseconds: the four frames take 1400 for one round.
 */
const frameTime = 350

type SpinProps = {
  animating: boolean
  /** The mascot's frames, or the tablet's own spinner. */
  type?: 'custom' | 'system'
  /**
   * Matters for the custom kind alone. Inside `Spin` this name hides the imported `size` function,
   * so measurements have to be made in `styles`.
   */
  size?: 'lg' | 'sm'
  /** How dark the layer behind it is. */
  opacity?: number
  /** Takes room of its own instead of covering its parent. */
  inside?: boolean
  isTv?: boolean
  style?: StyleProp<ViewStyle>
}

export const Spin = ({
  animating,
  type = 'custom',
  size = 'lg',
  opacity = 0,
  inside = false,
  isTv = false,
  style,
}: SpinProps) => {
  // Nothing shows before the first step: a short wait needs no spinner.
  const [frame, setFrame] = useState(-1)
  const isRunning = animating && type === 'custom'
  useEffect(() => {
    if (!isRunning) return
    // -1 becomes 0 after 350 ms, then come 1, 2 and 3, and 3 + 1 wraps back to 0.
    const timer = setInterval(() => setFrame((last) => (last + 1) % frames.length), frameTime)
    return () => clearInterval(timer)
  }, [isRunning])

  // Stands after the hooks, which must run in the same order at every render.
  if (!animating) return null
  return (
    <View
      style={[inside ? styles.inside : styles.cover, { backgroundColor: `rgba(0, 0, 0, ${opacity})` }, style]}
      accessibilityRole="progressbar"
    >
      {type === 'system' ? (
        <View style={[styles.square, isTv && styles.tvSquare]}>
          <ActivityIndicator size="large" color={theme.border_color} style={styles.indicator} />
        </View>
      ) : (
        frame >= 0 && (
          <View style={size === 'lg' ? styles.large : styles.small}>
            <Frames pictures={frames} shown={frame} />
          </View>
        )
      )}
    </View>
  )
}

const centred = { alignItems: 'center', justifyContent: 'center' } as const
/**
 * The cover has `zIndex` 5 and the navigation bar 10, so the back button stays above it during a
 * load.
 */
const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, zIndex: 5, ...centred },
  inside: { flex: 1, ...centred },
  large: { width: size(180), height: size(130) },
  small: { width: size(90), height: size(65) },
  square: {
    width: size(70),
    height: size(65),
    borderRadius: theme.radius_md,
    backgroundColor: 'rgba(0, 0, 0, 0.45)',
    ...centred,
  },
  tvSquare: { width: size(105), height: size(100), backgroundColor: 'rgba(255, 255, 255, 0.15)' },
  indicator: { transform: [{ scale: 0.8 }] },
})
