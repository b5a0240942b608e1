import { useEffect, useRef, useState } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { STORAGE_BOOK_RECOGNITION_TIPS, storage } from '@/core/storage'
import { useTexts } from '@/i18n'
import { Loop } from '@/platform/loop'
import bulb from '@/static/picture-book/bulb.svg'
import { Picture } from '../../components/picture'
import { Text } from '../../components/text'
import { size, theme } from '../../components/theme'

/** Below it nobody speaks. */
const SPEAK_MIN_LEVEL = 300
/** After so many silent moments, a tenth of a second each, the learner is reminded. */
export const SILENCE_MIN_COUNT = 15

/** Two beats. */
const pulse = { duration: 2500, at: [0, 1, 2, 3, 4], scale: [1, 1.2, 1, 1.2, 1] }

const getBarHeight = (level: number) => {
  if (level < SPEAK_MIN_LEVEL) return 12
  return Math.max(12, Math.random() * (level / Math.max(800, level)) * 24)
}

export const countSilence = (count: number, level: number) => (level < SPEAK_MIN_LEVEL ? count + 1 : 0)

/** Tells that the app listens, and how loud it hears the reader. */
export const RecordIndicator = ({ level, isWaiting }: { level: number; isWaiting: boolean }) => {
  const card = (
    <View style={styles.card} testID="listening">
      {[0, 1, 2, 3].map((bar) => (
        <View key={bar} style={[styles.bar, { height: size(getBarHeight(level)) }]} />
      ))}
    </View>
  )
  return isWaiting ? (
    <Loop {...pulse} isSteady>
      {card}
    </Loop>
  ) : (
    card
  )
}

/** Whether a learner still has to be told where to read: the first three books do, as soon as they listen. */
export const useTips = (isListening: boolean) => {
  const [isWanted, setIsWanted] = useState(false)
  const isCounted = useRef(false)
  useEffect(() => {
    if (!isListening || isCounted.current) return
    isCounted.current = true
    const count = async () => {
      const shown = await storage.load<number>(STORAGE_BOOK_RECOGNITION_TIPS).catch(() => 0)
      if (shown >= 3) return
      setIsWanted(true)
      storage.save({ key: STORAGE_BOOK_RECOGNITION_TIPS, data: shown + 1, expires: null })
    }
    count()
  }, [isListening])
  return isWanted
}

/** Where the learner's voice is awaited. */
export const RecordTips = ({ isVisible }: { isVisible: boolean }) => {
  const t = useTexts()
  const shown = useRef(new Animated.Value(0)).current
  useEffect(() => {
    Animated.timing(shown, { toValue: isVisible ? 1 : 0, duration: 250, useNativeDriver: true }).start()
  }, [shown, isVisible])
  const translateY = shown.interpolate({ inputRange: [0, 1], outputRange: [size(20), 0] })
  return (
    <Animated.View style={[styles.tips, { opacity: shown, transform: [{ translateY }] }]} aria-hidden={!isVisible}>
      <View style={styles.bubble}>
        <Picture source={bulb} style={styles.bulb} />
        <Text style={styles.text}>{t('studyResource:recordHere')}</Text>
      </View>
      <View style={styles.tip} />
    </Animated.View>
  )
}

const dark = 'rgba(0, 0, 0, 0.7)'
const styles = StyleSheet.create({
  card: {
    width: size(64),
    height: size(64),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: size(5),
    borderRadius: size(32),
    backgroundColor: theme.fill_base,
    boxShadow: `0 ${size(3)}px ${size(12)}px rgba(0, 0, 0, 0.18)`,
  },
  bar: { width: size(5), borderRadius: size(3), backgroundColor: theme.brandPrimary },
  tips: { position: 'absolute', bottom: size(76), alignItems: 'center' },
  bubble: {
    width: size(273),
    height: size(50),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: size(6),
    borderRadius: size(25),
    backgroundColor: dark,
  },
  bulb: { width: size(30), height: size(30) },
  text: { color: theme.text_color_inverse, fontSize: theme.font_size_xl },
  tip: {
    width: 0,
    height: 0,
    borderLeftWidth: size(9),
    borderRightWidth: size(9),
    borderTopWidth: size(9),
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
    borderTopColor: dark,
  },
})
