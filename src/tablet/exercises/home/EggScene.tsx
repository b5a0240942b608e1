/*
 * Lays an egg over the page that bobs until it is tapped, then rocks, loses its upper half and
 * gives way to whatever the caller opens. Three animated values drive it: one for the bobbing, one
 * for the fading label and one for the opening, from which both the rocking and the flight are
 * derived. A tap runs the opening once; when it ends, the overlay is removed and the caller's
 * onOpen runs. The back key closes the egg without opening it, but no longer once the opening has
 * begun.
 */
import { useEffect, useRef } from 'react'
import { Animated, Easing, StyleSheet, View } from 'react-native'
import { useTexts } from '@/i18n'
import bottomHalf from '@/static/test/egg_bottom.svg'
import topHalf from '@/static/test/egg_top.svg'
import { showOverlay } from '../../components/overlay'
import { Picture } from '../../components/picture'
import { useBackKey, usePopIn } from '../../components/popIn'
import { Text } from '../../components/text'
import { size, theme } from '../../components/theme'
import { Touchable } from '../../components/touchable'

/** In the first half of the opening the egg rocks, in the second its upper half flies away. */
const rocking = {
  inputRange: [0, 0.1, 0.2, 0.3, 0.4, 0.5, 1],
  outputRange: ['0deg', '15deg', '-5deg', '10deg', '-3deg', '8deg', '0deg'],
}

const Egg = ({ onOpen, onHide }: { onOpen(): void; onHide(): void }) => {
  const t = useTexts()
  const { ref, style, close } = usePopIn(onHide)
  const bob = useRef(new Animated.Value(0)).current
  const label = useRef(new Animated.Value(1)).current
  const opening = useRef(new Animated.Value(0)).current
  // A ref changes at once, without waiting for a render, so a second quick tap cannot start the
  // opening again.
  const isOpening = useRef(false)
  useEffect(() => {
    // With the native driver, a browser would bob only once.
    const run = Animated.loop(Animated.timing(bob, { toValue: 1, duration: 800, useNativeDriver: false }))
    run.start()
    return () => run.stop()
  }, [bob])

  const open = () => {
    if (isOpening.current) return
    isOpening.current = true
    bob.stopAnimation()
    // Back at 0 the egg has its rest position and size, so it does not rock while stretched or
    // lifted.
    bob.setValue(0)
    Animated.timing(label, { toValue: 0, duration: 200, useNativeDriver: true }).start()
    // Linear easing keeps the value in step with time: 0.5 falls at 500 ms, where the rocking ends
    // and the flight begins. The callback then ends the scene.
    Animated.timing(opening, { toValue: 1, duration: 1000, easing: Easing.linear, useNativeDriver: true }).start(onOpen)
  }
  /** The egg can wait: it stands on the page below, too. */
  useBackKey(() => !isOpening.current && close())
  // Begins and ends at rest, so the loop repeats without a jump. Halfway, at 400 ms, the egg is
  // highest, 1.03 times as wide and 0.98 times as high.
  const bobbing = (peak: number, rest: number) => bob.interpolate({ inputRange: [0, 0.5, 1], outputRange: [rest, peak, rest] })
  // Stays at 0 for the first half. At 0.75 the upper half has gone half its way, 45 of 90 to the
  // right and 85 of 170 up.
  const flying = (way: number) => opening.interpolate({ inputRange: [0, 0.5, 1], outputRange: [0, 0, size(way)] })
  // Both halves share this turn and so look like one egg until the upper one flies.
  const rotate = opening.interpolate(rocking)
  return (
    <View ref={ref} style={styles.dimmer} role="dialog" aria-modal aria-label={t('test:unlockVideo')}>
      <Animated.View style={style}>
        <Touchable style={styles.egg} activeOpacity={1} onPress={open} accessibilityLabel={t('test:unlockVideo')}>
          <Animated.View
            style={[
              styles.egg,
              {
                transform: [{ translateY: bobbing(size(-8), 0) }, { scaleX: bobbing(1.03, 1) }, { scaleY: bobbing(0.98, 1) }],
              },
            ]}
          >
            <Animated.View style={[StyleSheet.absoluteFill, { transform: [{ rotate }] }]}>
              <Picture source={bottomHalf} style={StyleSheet.absoluteFill} />
            </Animated.View>
            <Animated.View
              style={[
                StyleSheet.absoluteFill,
                { transform: [{ translateX: flying(90) }, { translateY: flying(-170) }, { rotate }] },
              ]}
            >
              <Picture source={topHalf} style={StyleSheet.absoluteFill} />
            </Animated.View>
          </Animated.View>
          <Animated.View style={[styles.label, { opacity: label }]}>
            <Text bold style={styles.text}>
              {t('test:unlockVideo')}
            </Text>
          </Animated.View>
        </Touchable>
      </Animated.View>
    </View>
  )
}

/** The present for a practice that was just finished: one tap opens it. */
export const EggScene = {
  show: (onOpen: () => void) => {
    // The callbacks use scene before it looks assigned, but they run only later, after showOverlay
    // has returned.
    const scene = showOverlay(
      <Egg
        onHide={() => scene.destroy()}
        onOpen={() => {
          // The overlay goes first, so that it does not cover what onOpen brings up.
          scene.destroy()
          onOpen()
        }}
      />,
    )
  },
}

const centred = { alignItems: 'center', justifyContent: 'center' } as const
const styles = StyleSheet.create({
  dimmer: { ...StyleSheet.absoluteFill, zIndex: 30, backgroundColor: 'rgba(0, 0, 0, 0.6)', ...centred },
  egg: { width: size(330), height: size(320) },
  label: { ...StyleSheet.absoluteFill, ...centred },
  text: {
    overflow: 'hidden',
    marginTop: size(60),
    paddingHorizontal: size(28),
    paddingVertical: size(10),
    borderRadius: size(28),
    backgroundColor: theme.fill_base,
    color: theme.brandOrange,
    fontSize: size(26),
  },
})
