/*
 * Draws the row of stars on a tab: a shadow at each place and, over it, a star where one was
 * earned. Earned stars can land one after another, each with a burst of light, when `animating` is
 * set.
 */
import { Animated, Easing, StyleSheet } from 'react-native'
import spark from '@/static/test/spark.svg'
import { type RowProps, StarPlaces, type StarProps, useRun } from '../../components/fiveStarRow'
import { icons } from '../../components/icon'
import { Picture } from '../../components/picture'

const fill = StyleSheet.absoluteFill

/** Comes down on its place and strikes sparks. */
const LandingStar = ({ place, delay, animating }: StarProps) => {
  // Places start one after another: with a delay of 500, place 2 begins to land at 500 + 2 * 180 =
  // 860 ms and its sparks begin at 820.
  const landing = useRun(animating, delay + 180 * place, 300, Easing.linear)
  const sparkling = useRun(animating, delay + 160 * place, 600, Easing.linear)
  // For the first 30 percent of the landing the star stays invisible, so it is first seen when it
  // has already shrunk from 2 to 1.7.
  const opacity = landing.interpolate({ inputRange: [0, 0.3, 1], outputRange: [0, 0, 1] })
  const scale = landing.interpolate({ inputRange: [0, 1], outputRange: [2, 1] })
  // The light is brightest at 80 percent, 480 ms into its run, when the star has landed, and is
  // gone at the end.
  const light = sparkling.interpolate({ inputRange: [0, 0.8, 1], outputRange: [0, 1, 0] })
  return (
    <>
      <Animated.View style={[styles.spark, { opacity: light, transform: [{ scale: sparkling }] }]}>
        <Picture source={spark} style={fill} />
      </Animated.View>
      <Animated.View style={[fill, { opacity, transform: [{ scale }] }]}>
        <Picture source={icons.ic_star} style={fill} />
      </Animated.View>
    </>
  )
}

/** The stars on the tab of a part. */
export const ComboTabStarSection = ({ delay = 500, animating = false, ...row }: RowProps) => (
  <StarPlaces
    {...row}
    draw={(place) => (
      <>
        <Picture source={icons.ic_star_shadow} style={fill} />
        {place < row.starCount && <LandingStar key={String(animating)} {...{ place, delay, animating }} />}
      </>
    )}
  />
)

/**
 * Twice the star's size and moved back by half of it, the spark keeps the same middle as the star.
 */
const styles = StyleSheet.create({
  spark: { position: 'absolute', top: '-50%', left: '-50%', width: '200%', height: '200%' },
})
