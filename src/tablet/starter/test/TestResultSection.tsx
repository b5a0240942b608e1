import { StackActions, useNavigation } from '@react-navigation/native'
import { type ReactNode, useEffect, useReducer, useRef } from 'react'
import { Animated, Easing, StyleSheet, View } from 'react-native'
import { pressOnce } from '@/core/utils/taps'
import { useTexts } from '@/i18n'
import { useNewest } from '@/platform/useNewest'
import celebration from '@/static/animated/starter-test/celebration.json'
import colourBars from '@/static/animated/starter-test/colour-bars.json'
import againPicture from '@/static/starter-test/again.svg'
import closePicture from '@/static/starter-test/close.svg'
import nextPicture from '@/static/starter-test/next.svg'
import shine from '@/static/starter-test/shine.svg'
import { LottieView } from '../../components/lottieView'
import { Picture } from '../../components/picture'
import { useLayer } from '../../components/popIn'
import { size } from '../../components/theme'
import { Touchable } from '../../components/touchable'
import { BackButton } from './BackButton'
import { findNextCategory, getCombos } from './categories'
import { StarSection } from './StarSection'
import { completeWinSound } from './starterTestSounds'
import type { StarterRun } from './types'

/** How long it waits for a press before it goes on by itself. */
const patience = 4000

/** Plays once, so many milliseconds after it came. */
const useDelayedStart = (start: () => void, delay: number) => {
  const latest = useNewest(start)
  useEffect(() => {
    const timer = setTimeout(() => latest.current(), delay)
    return () => clearTimeout(timer)
  }, [delay])
}

type TestResultSectionProps = StarterRun & {
  /** The stars of the part, where it has any. */
  starCount?: number
  /** Does it again in another way than by beginning the part anew. */
  onAgainPress?(): void
}

/** A part of the test is done: stars or a jumping Tuki, and the way on. */
export const TestResultSection = ({ starCount = 0, onAgainPress, ...run }: TestResultSectionProps) => {
  const t = useTexts()
  const navigation = useNavigation()
  const time = useRef(new Animated.Value(0)).current
  const isOver = useRef(false)

  /** Only the first way out counts. */
  const leave = (go: () => void) => {
    if (isOver.current) return
    isOver.current = true
    go()
  }
  const begin = (category: string) => navigation.dispatch(StackActions.replace('StarterTestTranslatePage', { ...run, category }))
  const goNext = () =>
    leave(() => {
      const next = findNextCategory(getCombos(run), run.category)
      if (next) begin(next)
      else navigation.goBack()
    })
  const again = () => (onAgainPress ? onAgainPress() : leave(() => begin(run.category)))
  const close = () => leave(navigation.goBack)
  const ref = useLayer(close)

  const [hasBars, showBars] = useReducer(() => true, false)
  useDelayedStart(() => {
    completeWinSound()
    showBars()
  }, 200)
  useDelayedStart(goNext, patience)
  useEffect(() => {
    const easing = Easing.inOut(Easing.quad)
    Animated.timing(time, { toValue: 10, duration: 2000, easing, useNativeDriver: true }).start()
  }, [time])

  const follow = (inputRange: number[], outputRange: number[]) =>
    time.interpolate({ inputRange, outputRange, extrapolate: 'clamp' })
  /** A button jumps to its place. */
  const draw = (label: string, picture: number, left: number, from: number, press: () => void): ReactNode => {
    const jump = [from, from + 2, from + 3.5, from + 4.3]
    const style = {
      left: size(left),
      opacity: follow([from, from + 1.5], [0, 1]),
      transform: [{ translateY: follow(jump, [50, -8, 5, 0].map(size)) }],
    }
    return (
      <Animated.View style={[styles.button, style]}>
        <Touchable style={StyleSheet.absoluteFill} givesWay onPress={() => pressOnce(press)} accessibilityLabel={label}>
          <Picture source={picture} style={StyleSheet.absoluteFill} />
        </Touchable>
      </Animated.View>
    )
  }

  const hasMascot = run.category === 'video' || run.category === 'book'
  const turn = time.interpolate({ inputRange: [0, 3], outputRange: ['0deg', '180deg'], extrapolate: 'clamp' })
  return (
    <View ref={ref} style={styles.layer} role="dialog" aria-modal aria-label={t('lessonStatus:done')} testID="part-result">
      <View style={styles.box}>
        {hasMascot && (
          <LottieView lottieSource={celebration} lottieProps={{ autoPlay: true, loop: true }} style={styles.mascot} />
        )}
        {!hasMascot && starCount > 0 && (
          <>
            <Animated.View
              style={[
                StyleSheet.absoluteFill,
                { opacity: follow([0, 4], [0, 1]), transform: [{ rotate: turn }, { scale: follow([0, 3], [0, 1]) }] },
              ]}
            >
              <Picture source={shine} style={StyleSheet.absoluteFill} />
            </Animated.View>
            {hasBars && <LottieView lottieSource={colourBars} lottieProps={{ autoPlay: true }} style={styles.bars} />}
            <StarSection starCount={starCount} sideStarStyle={styles.side} centerStarStyle={styles.centre} style={styles.stars} />
          </>
        )}
        {draw(t('spoken:again'), againPicture, 146, 3, again)}
        {draw(t('common:next'), nextPicture, 312, 5, goNext)}
      </View>
      <Animated.View style={[styles.close, { opacity: follow([5, 8], [0, 1]) }]}>
        <BackButton icon={closePicture} onPress={close} />
      </Animated.View>
    </View>
  )
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 60, alignItems: 'center', backgroundColor: 'rgba(0, 0, 0, 0.6)' },
  box: { width: size(545), height: size(545), marginTop: size(86) },
  mascot: { position: 'absolute', top: size(40), left: size(-118), width: size(782), height: size(390) },
  bars: { position: 'absolute', top: size(40), left: size(-92), width: size(728), height: size(390) },
  stars: { position: 'absolute', top: size(177), left: 0, right: 0, height: size(152) },
  side: { width: size(114), height: size(114) },
  centre: { width: size(144), height: size(144), marginHorizontal: size(11), marginBottom: size(8) },
  button: { position: 'absolute', bottom: size(-53), width: size(86), height: size(86) },
  close: { position: 'absolute', top: size(4), left: size(4), width: size(72), height: size(72) },
})
