/*
 * Covers the page with a dark mask and two answers, all driven by one animated value that runs to
 * 1 on mount. Exit calls onQuit without any movement. Continue first runs the value back to 0 and
 * calls onContinue at the end, so the caller has to keep the dialog mounted until then.
 */
import { useEffect, useRef } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { pressOnce } from '@/core/utils/taps'
import continuePicture from '@/static/starter-test/continue.svg'
import quitPicture from '@/static/starter-test/quit.svg'
import { Picture } from '../../components/picture'
import { useLayer } from '../../components/popIn'
import { Text } from '../../components/text'
import { GothamFont, size, theme } from '../../components/theme'
import { Touchable } from '../../components/touchable'

type ExitModalProps = { onQuit(): void; onContinue(): void }

/** Asks with two pictures whether to leave a test, which waits meanwhile. */
export const ExitModal = ({ onQuit, onContinue }: ExitModalProps) => {
  const shown = useRef(new Animated.Value(0)).current
  // Starting a move stops the one under way on the same value, whose callback then gets finished
  // as false. Two calls of goOn in a row therefore end in a single onContinue.
  const move = (toValue: 0 | 1) => Animated.timing(shown, { toValue, duration: 250, useNativeDriver: true })
  // biome-ignore lint/correctness/useExhaustiveDependencies: it comes once
  useEffect(() => move(1).start(), [])
  /** It still lies there when a small hand presses a second time, which would else be an answer. */
  const goOn = () => move(0).start(({ finished }) => finished && onContinue())
  // The layer gets the same handler as the Continue picture, so a call from there also fades out
  // before the test goes on.
  const ref = useLayer(goOn)

  const draw = (title: string, picture: number, press: () => void) => (
    <Touchable style={styles.button} givesWay onPress={() => pressOnce(press)} accessibilityLabel={title}>
      <Picture source={picture} style={styles.picture} />
      <Text style={styles.title}>{title}</Text>
    </Touchable>
  )
  // The row rises while it fades in: at 0.5 it is half visible and still 30 below its place.
  const translateY = shown.interpolate({ inputRange: [0, 1], outputRange: [60, 0] })
  return (
    <View ref={ref} style={styles.layer} role="dialog" aria-modal>
      <Animated.View style={[StyleSheet.absoluteFill, styles.mask, { opacity: shown }]} />
      <Animated.View style={[styles.row, { opacity: shown, transform: [{ translateY }] }]}>
        {draw('Exit', quitPicture, onQuit)}
        {draw('Continue', continuePicture, goOn)}
      </Animated.View>
    </View>
  )
}

/**
 * zIndex 100 puts the dialog over the buttons of the test, at 20, and the star layer, at 30.
 */
const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 100, alignItems: 'center', justifyContent: 'center' },
  mask: { backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  row: { flexDirection: 'row', gap: size(80) },
  button: { minWidth: size(96), alignItems: 'center' },
  picture: { width: size(86), height: size(86) },
  title: {
    ...GothamFont.bold,
    marginTop: size(10),
    color: theme.text_color_inverse,
    fontSize: theme.font_size_xl,
    lineHeight: size(24),
  },
})
