/*
 * Draws a row of places for stars, with as many filled as were earned, and can let them pop in one
 * after another. FiveStarRow hands StarPlaces a function that draws one place, so the layout and
 * the spoken label stay apart from what stands in it. Each place gets a shadow, and those below
 * the star count get a star over it. Both take their opacity and scale from one value of useRun.
 */
import { range } from 'es-toolkit'
import { type ReactNode, useEffect, useRef } from 'react'
import { Animated, Easing, type EasingFunction, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { icons } from '../icon'
import { Picture } from '../picture'
import { size } from '../theme'

/** Runs from 0 to 1 once, or is there from the start. */
export const useRun = (isAnimated: boolean, delay: number, duration: number, easing: EasingFunction) => {
  const shown = useRef(new Animated.Value(isAnimated ? 0 : 1)).current
  // The ref keeps the settings of the first render. A new object each time would start the effect
  // again, and a later change of delay or duration has no effect.
  const run = useRef({ toValue: 1, delay, duration, easing, useNativeDriver: true }).current
  useEffect(() => {
    if (isAnimated) Animated.timing(shown, run).start()
  }, [shown, run, isAnimated])
  return shown
}

export type StarProps = { place: number; delay: number; animating: boolean }

const fill = StyleSheet.absoluteFill

const Shadow = ({ place, delay, animating }: StarProps) => {
  const shown = useRun(animating, delay + 50 * place, 200, Easing.elastic(1))
  return (
    <Animated.View style={[fill, { opacity: shown, transform: [{ scale: shown }] }]}>
      <Picture source={icons.ic_star_shadow} style={fill} />
    </Animated.View>
  )
}

/** Pops up in its place. */
const PoppingStar = ({ place, delay, animating }: StarProps) => {
  // Stars wait a second longer than shadows. With a delay of 500, place 2 has its shadow start at
  // 500 + 100 = 600 ms and its star at 500 + 1000 + 360 = 1860 ms.
  const shown = useRun(animating, delay + 1000 + 180 * place, 300, Easing.elastic(1.5))
  return (
    <Animated.View style={[fill, { opacity: shown, transform: [{ scale: shown }] }]}>
      <Picture source={icons.ic_star} style={fill} />
    </Animated.View>
  )
}

export type RowProps = {
  starCount: number
  /** How many there are to reach. */
  amount?: number
  size?: number
  /** When the stars begin to come, in milliseconds. */
  delay?: number
  animating?: boolean
  style?: StyleProp<ViewStyle>
}

export const StarPlaces = ({
  starCount,
  amount = 5,
  size: side = size(34),
  style,
  draw,
}: RowProps & { draw(place: number): ReactNode }) => (
  <View style={[styles.row, style]} accessibilityRole="image" accessibilityLabel={`${starCount}/${amount}`}>
    {range(amount).map((place) => (
      <View key={place} style={{ width: side, height: side }}>
        {draw(place)}
      </View>
    ))}
  </View>
)

/**
 * Places count from 0, so a starCount of 3 fills places 0, 1 and 2. A count above the amount fills
 * them all.
 */
export const FiveStarRow = ({ delay = 500, animating = false, ...row }: RowProps) => (
  <StarPlaces
    {...row}
    draw={(place) => (
      <>
        <Shadow {...{ place, delay, animating }} />
        {place < row.starCount && <PoppingStar {...{ place, delay, animating }} />}
      </>
    )}
  />
)

const styles = StyleSheet.create({ row: { flexDirection: 'row' } })
