/*
 * Plays a short show over the whole screen when a level begins: a turning light, a figure, sparks
 * and the pill with the new level's name. `showLevelUp` opens it as an overlay, and the end of the
 * animation calls `onHide` to take it away. One value fades the layer in and out; another runs
 * from 0 to 1 in between, and each moving part derives its opacity and transform from that one.
 * Times inside the show are therefore shares of `progress`, not milliseconds.
 */
import { useEffect, useRef } from 'react'
import { Animated, Easing, StyleSheet, View, type ViewStyle } from 'react-native'
import { getLevelName } from '@/core/utils'
import light from '@/static/course/level_up_light.svg'
import tuki from '@/static/course/level_up_tuki.svg'
import star from '@/static/icons/star.svg'
import { openOverlay } from '../../components/overlay'
import { Picture } from '../../components/picture'
import { ownLayer } from '../../components/popIn'
import { size } from '../../components/theme'
import { LevelPill, levelPlace } from '../../courses/LevelButton'

type Spark = {
  /** A piece of confetti where it has no picture. */
  isStar?: boolean
  /**
   * Unscaled, like `radius`, `from` and `fliesBy`: `SparkView` passes them through `size`. `place`
   * has to be scaled already.
   */
  size: number
  place: ViewStyle
  color?: string
  radius?: number
  /** When it comes and when it is there, as shares of the whole show. */
  comes: [start: number, end: number]
  /** How far from its place it starts, and by how many degrees it turns on the way. */
  from: number
  turn?: number
  /** Where it flies in the end: to the new level. */
  fliesBy?: [x: number, y: number]
}

/**
 * The two stars with `fliesBy` meet at one point. On the stage of 320, the first has its centre at
 * 37 + 13.5 = 50.5 from the left and ends at 598.5; the second has it at 320 - 43 - 12 = 265 and
 * ends at 596. Both end about 217 above the stage's top. Moving a star or resizing the stage means
 * working out its flight again.
 */
const sparks: Spark[] = [
  {
    isStar: true,
    size: 27,
    place: { top: size(105), left: size(37) },
    comes: [0.2, 0.3],
    from: 30,
    turn: 180,
    fliesBy: [548, -336],
  },
  {
    isStar: true,
    size: 24,
    place: { top: size(83), right: size(43) },
    comes: [0, 0.1],
    from: -50,
    turn: -120,
    fliesBy: [331, -312],
  },
  { isStar: true, size: 31, place: { bottom: size(137), right: size(13) }, comes: [0.08, 0.2], from: -50, turn: -180 },
  {
    size: 20,
    place: { bottom: size(141), left: size(17) },
    color: '#FF9C80',
    radius: 4,
    comes: [0.08, 0.2],
    from: 50,
    turn: 240,
  },
  { size: 16, place: { bottom: size(96), right: size(40) }, color: '#8FE3FF', radius: 4, comes: [0, 0.1], from: -50, turn: -120 },
  { size: 12, place: { bottom: size(77), left: size(61) }, color: '#A4F0CF', radius: 6, comes: [0, 0.1], from: 50 },
]

/**
 * Clamping holds the first and last output outside the range, so a part stays hidden before its
 * start and does not move on after its end.
 */
const useFollow = (progress: Animated.Value) => (inputRange: number[], outputRange: number[] | string[]) =>
  progress.interpolate({ inputRange, outputRange, extrapolate: 'clamp' })

/**
 * For the first star, `progress` runs over 2500 ms, so `comes` of 0.2 to 0.3 means it fades in
 * from 500 to 750 ms while sliding from 30 to 0. It leaves at 2000 ms, arrives at 2375 ms and is
 * gone at 2500 ms.
 */
const SparkView = ({ spark, progress }: { spark: Spark; progress: Animated.Value }) => {
  const follow = useFollow(progress)
  // Without `fliesBy` the last step moves by nothing, and the spark fades out where it is.
  const { comes, from, turn = 0, fliesBy = [0, 0], color, radius = 0 } = spark
  const [start, end] = comes
  // Input ranges must not fall, so `comes` has to end by 0.8. The rotation stands last to keep
  // both shifts along the axes of the screen, however far the spark has turned.
  const motion = {
    opacity: follow([start, end, 0.8, 1], [0, 1, 1, 0]),
    transform: [
      { translateX: follow([start, end, 0.8, 0.95], [size(from), 0, 0, size(fliesBy[0])]) },
      { translateY: follow([0.8, 0.95], [0, size(fliesBy[1])]) },
      { rotate: follow([start, end], ['0deg', `${turn}deg`]) },
    ],
  }
  const box = { width: size(spark.size), height: size(spark.size), borderRadius: size(radius), backgroundColor: color }
  return (
    <Animated.View style={[styles.spark, spark.place, box, motion]}>
      {spark.isStar && <Picture source={star} style={StyleSheet.absoluteFill} />}
    </Animated.View>
  )
}

const LevelUp = ({ level, onEnd }: { level: number; onEnd(): void }) => {
  const shown = useRef(new Animated.Value(0)).current
  const progress = useRef(new Animated.Value(0)).current
  // The first callback is kept, so a new function from the parent does not restart the show
  // through the effect's dependencies.
  const end = useRef(onEnd).current
  const follow = useFollow(progress)
  useEffect(() => {
    // Linear, so that equal shares of `progress` take equal time. The native driver suffices
    // because just opacity and transforms are animated.
    const run = (value: Animated.Value, toValue: number, duration: number) =>
      Animated.timing(value, { toValue, duration, easing: Easing.linear, useNativeDriver: true })
    // 150 + 2500 + 150 ms, 2.8 seconds in all. The fade-out waits until `progress` has reached 1.
    const show = Animated.sequence([run(shown, 1, 150), run(progress, 1, 2500), run(shown, 0, 150)])
    show.start(end)
    return () => show.stop()
  }, [shown, progress, end])

  // The pill is fully there at 0.65 and stays, so the stars that set off at 0.8 have a level to
  // fly to. Light and figure fade from 0.75 on.
  return (
    <Animated.View style={[styles.layer, { opacity: shown }]} testID="level-up">
      <View style={[styles.backdrop, ownLayer]} />
      <Animated.View style={[levelPlace, { opacity: follow([0.45, 0.65], [0, 1]) }]}>
        <LevelPill title={getLevelName(level)} isWhite />
      </Animated.View>
      <View style={styles.book}>
        <View style={styles.stage}>
          <Animated.View
            style={[
              StyleSheet.absoluteFill,
              { opacity: follow([0, 0.3, 0.75, 1], [0, 1, 1, 0]), transform: [{ rotate: follow([0, 0.4], ['0deg', '240deg']) }] },
            ]}
          >
            <Picture source={light} style={StyleSheet.absoluteFill} />
          </Animated.View>
          <Animated.View
            style={{ opacity: follow([0, 0.15, 0.75, 1], [0, 1, 1, 0]), transform: [{ scale: follow([0, 0.1], [0.7, 1]) }] }}
          >
            <Picture source={tuki} style={styles.tuki} />
          </Animated.View>
          {sparks.map((spark, index) => (
            <SparkView key={index} spark={spark} progress={progress} />
          ))}
        </View>
      </View>
    </Animated.View>
  )
}

/** Celebrates the next level above everything else, for a moment. */
export const showLevelUp = (level: number) => openOverlay((onHide) => <LevelUp level={level} onEnd={onHide} />)

/**
 * `as const` keeps the literal types, which the style types demand after spreading.
 */
const centred = { alignItems: 'center', justifyContent: 'center' } as const
const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 40, alignItems: 'center' },
  // Drawn on its own: some browsers darken it a second time wherever something moves above it.
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  book: { position: 'absolute', bottom: size(9), height: size(790), ...centred },
  stage: { width: size(320), height: size(320), ...centred },
  tuki: { width: size(188), height: size(188) },
  spark: { position: 'absolute' },
})
