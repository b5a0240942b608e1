import { useEffect, useRef, useState } from 'react'
import { Animated, StyleSheet } from 'react-native'
import { completeWinSound } from '@/core/sound/soundEffects'
import { useNewest } from '@/platform/useNewest'
import { ANIMATED_TEST_HAPPY } from '@/static/animated'
import { AnimatedImage } from '../components/animatedImage'
import { AnimatedImageCache } from '../components/animatedImageCache'
import { size } from '../components/theme'

/** Tuki is glad that everything has been handed in. Then it ends by itself. */
export const HomeworkCompleteOverlay = ({ onEnd }: { onEnd(): void }) => {
  const [isCheering, setIsCheering] = useState(false)
  const opacity = useRef(new Animated.Value(0)).current
  const latest = useNewest(onEnd)
  useEffect(() => {
    const fade = (toValue: number, duration: number) =>
      Animated.timing(opacity, { toValue, duration, useNativeDriver: true }).start()
    fade(1, 200)
    const timers = [
      setTimeout(() => setIsCheering(true), 200),
      setTimeout(completeWinSound, 1100),
      setTimeout(() => fade(0, 300), 3200),
      setTimeout(() => latest.current(), 3500),
    ]
    return () => timers.forEach(clearTimeout)
  }, [opacity])
  return (
    <Animated.View style={[styles.veil, { opacity }]} testID="homework-complete">
      <AnimatedImageCache imageList={[ANIMATED_TEST_HAPPY.imageList]} style={styles.tuki} />
      {isCheering && <AnimatedImage imageInfo={ANIMATED_TEST_HAPPY} style={styles.tuki} />}
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  veil: { ...StyleSheet.absoluteFill, zIndex: 25, alignItems: 'center', backgroundColor: 'rgba(0, 0, 0, 0.7)' },
  tuki: { position: 'absolute', bottom: size(60), width: size(1112), height: size(420) },
})
