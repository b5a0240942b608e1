/*
 * Shows a bubble beside the settings button the first time a test is opened on a device. Storage
 * decides whether it appears, and the mark is written as soon as it does. From then on it stays
 * until the button sends its event or the page goes.
 */
import { useEffect, useRef, useState } from 'react'
import { Animated, Easing, StyleSheet } from 'react-native'
import { eventEmitter } from '@/core/events'
import { STORAGE_TEST_AUTO_GUIDE, storage } from '@/core/storage'
import { getPrimaryColor } from '@/core/utils/looks'
import { isCn, isJa, isKo, useTexts } from '@/i18n'
import arrow from '@/static/test/guide_arrow.svg'
import arrowAdult from '@/static/test/guide_arrow_adult.svg'
import { Picture } from '../../components/picture'
import { Text } from '../../components/text'
import { size, theme } from '../../components/theme'

/**
 * The bubble's greatest width follows the length of the text in each language: 120 units with
 * isCn, 240 where none of the three checks holds.
 */
const getWidth = () => size(isCn() ? 120 : isJa() ? 165 : isKo() ? 180 : 240)

/** Says once on every device what the settings button is for. */
export const AutoGuide = ({ isAdultStyle }: { isAdultStyle: boolean }) => {
  const t = useTexts()
  const [isShown, setIsShown] = useState(false)
  // The ref keeps one animated value through all renders, so the effect that depends on it runs
  // once per mount.
  const x = useRef(new Animated.Value(0)).current

  useEffect(() => {
    const stopHearing = eventEmitter.on('EVENT_TEST_HIDE_AUTO_GUIDE', () => setIsShown(false))
    let isHere = true
    // The answer may come after the page has gone; then nothing is shown or noted, and the guide
    // still has its turn next time.
    storage.has(STORAGE_TEST_AUTO_GUIDE).then((isKnown) => {
      if (isKnown || !isHere) return
      setIsShown(true)
      storage.note(STORAGE_TEST_AUTO_GUIDE)
      const glide = (toValue: number) =>
        Animated.timing(x, { toValue, duration: 500, easing: Easing.linear, useNativeDriver: true })
      // One round takes a second, 16 units to the left in 500 ms and back in 500 ms. After two
      // rounds the bubble rests at 0 and stays visible.
      Animated.loop(Animated.sequence([glide(size(-16)), glide(0)]), { iterations: 2 }).start()
    })
    return () => {
      isHere = false
      stopHearing()
    }
  }, [x])

  if (!isShown) return null
  return (
    <Animated.View style={[styles.bubble, { maxWidth: getWidth(), transform: [{ translateX: x }] }]}>
      <Picture source={isAdultStyle ? arrowAdult : arrow} style={styles.arrow} />
      <Text bold style={[styles.text, { color: getPrimaryColor(!isAdultStyle) }]}>
        {t('test:autoGuide')}
      </Text>
    </Animated.View>
  )
}

/**
 * Touches pass through the bubble to what lies beneath it.
 */
const styles = StyleSheet.create({
  bubble: {
    position: 'absolute',
    zIndex: 10,
    top: size(50),
    right: size(76),
    alignItems: 'flex-end',
    pointerEvents: 'none',
  },
  arrow: { width: size(44), height: size(32) },
  // On a wide screen it lies half beside the card.
  text: {
    overflow: 'hidden',
    padding: size(6),
    borderRadius: size(8),
    backgroundColor: theme.fill_base,
    fontSize: theme.font_size_lg,
    textAlign: 'right',
  },
})
