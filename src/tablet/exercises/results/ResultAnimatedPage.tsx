/*
 * Plays the scene after a combo: a dark veil fades in, a reaction and its sound follow, and
 * outside exams the earned stars fly onto a copy of the combo's tab. The star count from the
 * summary sets both how many stars fly and, in most cases, the mood. Veil, stars, reaction and
 * sound each run on their own clock from the moment of mounting, so their times have to be changed
 * together. When the veil has faded out, the page asks its owner to close it.
 */
import { useEffect, useRef, useState } from 'react'
import { Animated, Easing, StyleSheet, View } from 'react-native'
import { TEST_GOOD_STAR_COUNT } from '@/core/constants/tests'
import type { TestCombo } from '@/core/models/testModel'
import type { TestSummary } from '@/core/models/userLessonModel'
import { completeFailSound, completeWinSound } from '@/core/sound/soundEffects'
import { isCn, isJa, isKo } from '@/i18n'
import { useNewest } from '@/platform/useNewest'
import { ANIMATED_TEST_ENCOURAGE, ANIMATED_TEST_HAPPY } from '@/static/animated'
import { AnimatedImage } from '../../components/animatedImage'
import { AnimatedImageCache } from '../../components/animatedImageCache'
import { icons } from '../../components/icon'
import { Picture } from '../../components/picture'
import { ownLayer } from '../../components/popIn'
import { screenHeight, screenScale, screenWidth, size } from '../../components/theme'
import { type CategoryTitles, getCategoryTitle } from '../categories'
import { ComboTabItem } from '../runner/ComboTabItem'
import { hasStory } from '../runner/comboTypes'
import { getStarAndComplete } from '../scores'
import { isWriting } from '../submission'
import { getDisplayPlaces, getTabPlace, starSize } from './flyingStars'

/** When the first star reaches the tab. */
const arrival = 2200

type FlyingStarProps = { index: number; amount: number; tabLeft: number }

const FlyingStar = ({ index, amount, tabLeft }: FlyingStarProps) => {
  // Progress of the whole flight: 0 is the start, 1 the place where the star shines, 2 the tab.
  // Position, size, turn and opacity are all read from this one value.
  const way = useRef(new Animated.Value(0)).current
  useEffect(() => {
    const move = (toValue: number, delay: number) =>
      Animated.timing(way, { toValue, delay, duration: 400, easing: Easing.inOut(Easing.ease), useNativeDriver: true })
    // The first star shines at 800 + 400 = 1200 ms and lands at 1200 + 600 + 400 = 2200 ms, which
    // is the arrival given to the tab as its delay. Each further star leaves 180 ms later, so the
    // third lands at 2560 ms. Change these numbers and arrival together.
    const flight = Animated.sequence([move(1, 800), move(2, 600 + 180 * index)])
    flight.start()
    return () => flight.stop()
  }, [way, index])

  // Places are worked out in unscaled units, so the screen's width is divided by the scale first
  // and toX scales the results again. screenHeight / 2 below is in screen units already and skips
  // toX.
  const width = screenWidth / screenScale
  const shown = getDisplayPlaces(amount, width)[index]!
  const end = getTabPlace(index, tabLeft)
  /** At the start, where it shines, after it has sunk a little, and on the tab. */
  const through = <T extends number | string>(outputRange: [T, T, T, T]) =>
    way.interpolate({ inputRange: [0, 1, 1.3, 2], outputRange: outputRange as number[] })
  const toX = (left: number) => size(left)
  // The moves come before scale and rotate in the list, so the distances are neither shrunk nor
  // turned with the star.
  return (
    <Animated.View
      style={[
        styles.star,
        {
          opacity: way.interpolate({ inputRange: [0, 1, 1.993, 2], outputRange: [0, 1, 1, 0] }),
          transform: [
            { translateX: through([toX((width - starSize) / 2), toX(shown.left), toX(shown.left), toX(end.left)]) },
            { translateY: through([screenHeight / 2, toX(shown.top), toX(shown.top + 60), toX(end.top)]) },
            { scale: through([0, shown.scale, shown.scale, end.scale]) },
            { rotate: through(['0deg', '1080deg', '1080deg', '1440deg']) },
          ],
        },
      ]}
    >
      <Picture source={icons.ic_star} style={styles.starPicture} />
    </Animated.View>
  )
}

type ResultAnimatedPageProps = {
  combo: TestCombo
  summary?: TestSummary
  titles: CategoryTitles
  /** Where the tab of the combo stands. */
  tabX: number
  isExam: boolean
  isAdultStyle: boolean
  onClosePage(): void
}

/** Tuki celebrates, and the stars fly to where they belong. Exams keep theirs to themselves. */
export const ResultAnimatedPage = ({
  combo,
  summary,
  titles,
  tabX,
  isExam,
  isAdultStyle,
  onClosePage,
}: ResultAnimatedPageProps) => {
  const { starCount } = getStarAndComplete(combo.category, summary)
  // Exams and writing get the happy reaction whatever the count; in an exam this also keeps the
  // mood from giving away the result.
  const isGood = isExam || isWriting(combo) || starCount >= TEST_GOOD_STAR_COUNT
  const reaction = isGood ? ANIMATED_TEST_HAPPY : ANIMATED_TEST_ENCOURAGE
  const [isReacting, setIsReacting] = useState(false)
  const opacity = useRef(new Animated.Value(0)).current
  // The effect below runs once, yet it reads these up to 3.5 seconds later; through the ref it
  // gets the values of the latest render.
  const latest = useNewest({ isGood, onClosePage })

  useEffect(() => {
    const fade = (toValue: number, duration: number, delay = 0) =>
      Animated.timing(opacity, { toValue, duration, delay, useNativeDriver: true })
    // The veil lasts 200 + 3000 + 300 = 3500 ms and begins to fade at 3200 ms, so a star landing
    // later than that would be seen only dimly.
    const stay = Animated.sequence([fade(1, 200), fade(0, 300, 3000)])
    // Stopping the animation in the cleanup also calls back, with finished false; without the
    // check, leaving early would close the page a second time.
    stay.start(({ finished }) => finished && latest.current.onClosePage())
    const timers = [
      setTimeout(() => setIsReacting(true), 600),
      setTimeout(() => (latest.current.isGood ? completeWinSound() : completeFailSound()), 1100),
    ]
    return () => {
      stay.stop()
      timers.forEach(clearTimeout)
    }
  }, [opacity])

  // The stars aim further right where the label is wide: with tabX 300 and a scale of 1.5 the goal
  // is 200 + 105 = 305, or 200 + 85 = 285 in the other three languages.
  const isWideLabel = !isCn() && !isJa() && !isKo()
  return (
    <Animated.View style={[styles.veil, { opacity }]} testID="stars">
      {!isAdultStyle && <AnimatedImageCache imageList={[reaction.imageList]} style={styles.reaction} />}
      {!isAdultStyle && isReacting && <AnimatedImage imageInfo={reaction} style={styles.reaction} />}
      {!isExam && (
        <>
          <View style={[styles.tab, { left: tabX }]}>
            <ComboTabItem
              title={getCategoryTitle(combo, titles)}
              starCount={starCount}
              isComplete
              isCurrent
              progress={1}
              storyProgress={hasStory(combo.type) ? 1 : undefined}
              starAnimating
              starDelay={arrival}
              disabled
              style={styles.noMargin}
            />
          </View>
          {Array.from({ length: starCount }, (_, index) => (
            <FlyingStar key={index} index={index} amount={starCount} tabLeft={tabX / screenScale + (isWideLabel ? 105 : 85)} />
          ))}
        </>
      )}
    </Animated.View>
  )
}

/**
 * A star is pinned to the top left corner, so its translations are its place on the veil; other
 * values for top or left would shift the whole flight.
 */
const styles = StyleSheet.create({
  veil: { ...StyleSheet.absoluteFill, zIndex: 25, alignItems: 'center', backgroundColor: 'rgba(0, 0, 0, 0.7)' },
  reaction: { position: 'absolute', bottom: size(60), width: size(1112), height: size(420) },
  tab: { position: 'absolute', top: 0 },
  noMargin: { marginHorizontal: 0 },
  star: {
    ...ownLayer,
    position: 'absolute',
    top: 0,
    left: 0,
    width: size(starSize),
    height: size(starSize),
    borderRadius: size(starSize / 2),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255, 248, 217, 0.04)',
  },
  starPicture: { width: size(144), height: size(144) },
})
