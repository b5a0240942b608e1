/*
 * Shows the stars won for a question, then lets them fly into a saucer. StarSection pops them up
 * and emits EVENT_STAR_ANIMATED with their views; the listener here measures those views and
 * stores the frames, which mounts the saucer and one FlyingStar for each. From that moment timers
 * call onNextQuestion and later onAnimationFinish. Timers and listener end with the component.
 */
import { useEffect, useRef, useState } from 'react'
import { Animated, Easing, StyleSheet, View } from 'react-native'
import { deviceBus } from '@/core/events'
import { getViewPosition } from '@/core/utils/scenes'
import { useNewest } from '@/platform/useNewest'
import saucer from '@/static/animated/starter-test/saucer.json'
import star from '@/static/starter-test/star.svg'
import { LottieView } from '../../components/lottieView'
import { Picture } from '../../components/picture'
import { screenWidth, size } from '../../components/theme'
import { StarSection } from './StarSection'
import { playEncourageSound, starSound } from './starterTestSounds'

type Frame = Awaited<ReturnType<typeof getViewPosition>>

/**
 * Parts of the 600 ms flight: for 120 ms a star swells and sinks a little, until 480 ms it
 * travels, and in the last 120 ms it fades inside the saucer.
 */
const steps = [0, 0.2, 0.8, 1]
/** Where the saucer takes them in. */
const target = screenWidth - size(125)

const FlyingStar = ({ frame, place }: { frame: Frame; place: number }) => {
  const { pageX, pageY, width, height } = frame
  const way = useRef(new Animated.Value(0)).current
  useEffect(() => {
    // The third star, at place 2, starts after 390 ms and ends at 990 ms, before onNextQuestion at
    // 1200. While it waits it lies visible where the row's own star is fading, so no gap shows.
    const delay = 150 + 120 * place
    Animated.timing(way, { toValue: 1, duration: 600, delay, easing: Easing.linear, useNativeDriver: true }).start()
  }, [way, place])

  const follow = (outputRange: number[]) => way.interpolate({ inputRange: steps, outputRange })
  // The moves are relative to the measured place. With a target of 875, a star at pageX 300 moves
  // by 575 and one at 500 by 375, so both end at 875. The layer has to begin at the screen's
  // corner for this to hold.
  const style = {
    left: pageX,
    top: pageY,
    width,
    height,
    opacity: follow([1, 1, 1, 0]),
    transform: [
      { translateX: follow([0, 0, target - pageX, target - pageX]) },
      { translateY: follow([0, size(16), size(82) - pageY, size(20) - pageY]) },
      { rotate: way.interpolate({ inputRange: [0, 0.2, 1], outputRange: ['0deg', '0deg', '1080deg'] }) },
      { scale: follow([1, 1.1, 0.35, 0.25]) },
    ],
  }
  return (
    <Animated.View style={[styles.star, style]}>
      <Picture source={star} style={StyleSheet.absoluteFill} />
    </Animated.View>
  )
}

/**
 * starCount must be at least 1: for 0 StarSection emits no event, and neither callback would come.
 * onAnimationFinish is called by the animation's end and by a timer, so it may come twice unless
 * the first call unmounts this.
 */
type StarSaucerProps = { starCount: number; onNextQuestion(): void; onAnimationFinish(): void }

/** The stars of a question pop up over it, and Tuki fetches them with the saucer. */
export const StarSaucer = ({ starCount, onNextQuestion, onAnimationFinish }: StarSaucerProps) => {
  const [frames, setFrames] = useState<Frame[]>()
  const latest = useNewest({ onNextQuestion, onAnimationFinish })
  // One array for both effects, so the cleanup below also stops the star sound.
  const timers = useRef<ReturnType<typeof setTimeout>[]>([]).current

  useEffect(() => {
    playEncourageSound(starCount)
    timers.push(setTimeout(() => starSound(starCount), 150))
  }, [starCount, timers])
  useEffect(() => {
    let isGone = false
    const fly = async (views: unknown[]) => {
      const places = await Promise.all(views.map((view) => getViewPosition(view as View | null)))
      // Measuring is asynchronous. Without this check, timers could be started after the cleanup
      // had already run, and nothing would clear them.
      if (isGone) return
      setFrames(places)
      // The saucer takes 1.7 s. Where it cannot be drawn, the test goes on all the same.
      timers.push(
        setTimeout(() => latest.current.onNextQuestion(), 1200),
        setTimeout(() => latest.current.onAnimationFinish(), 2200),
      )
    }
    const stop = deviceBus.on('EVENT_STAR_ANIMATED', ({ viewList }) => void fly(viewList))
    return () => {
      isGone = true
      stop()
      for (const timer of timers) clearTimeout(timer)
    }
  }, [timers])

  return (
    <View style={styles.layer} testID="star-saucer">
      <StarSection
        starCount={starCount}
        hideDelay={100}
        sideStarStyle={styles.side}
        centerStarStyle={styles.centre}
        style={styles.row}
      />
      {frames && (
        <>
          <LottieView
            lottieSource={saucer}
            lottieProps={{ autoPlay: true, onAnimationFinish: () => latest.current.onAnimationFinish() }}
            style={styles.saucer}
          />
          {frames.map((frame, place) => (
            <FlyingStar key={place} frame={frame} place={place} />
          ))}
        </>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 30, alignItems: 'center', justifyContent: 'center' },
  row: { height: size(118) },
  side: { width: size(80), height: size(80) },
  centre: { width: size(100), height: size(100), marginHorizontal: size(16), marginBottom: size(18) },
  star: { position: 'absolute', pointerEvents: 'none' },
  saucer: { position: 'absolute', top: size(24), right: 0, width: size(128), height: size(102) },
})
