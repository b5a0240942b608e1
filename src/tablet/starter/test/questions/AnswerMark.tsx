import { useRef } from 'react'
import { Animated, Easing, StyleSheet, View } from 'react-native'
import { useRun } from '../../../components/fiveStarRow'
import { Text } from '../../../components/text'
import { GothamFont, size, theme } from '../../../components/theme'
import { Direction, type Mark } from './partMarks'

const dot = size(5)

/** A row of dots, from a thing to its word. */
const DashedLine = ({ from, to, color }: Pick<Mark, 'from' | 'to'> & { color: string }) => {
  const shown = useRun(true, 100, 200, Easing.linear)
  const amount = Math.max(2, Math.round(Math.hypot(to.x - from.x, to.y - from.y) / (2.2 * dot)))
  const places = useRef(Array.from({ length: amount }, (_, index) => index / amount)).current
  return places.map((place) => (
    <Animated.View
      key={place}
      style={[
        styles.dot,
        {
          left: from.x + place * (to.x - from.x) - dot / 2,
          top: from.y + place * (to.y - from.y) - dot / 2,
          backgroundColor: color,
          opacity: shown.interpolate({ inputRange: [place, place + 0.01], outputRange: [0, 1], extrapolate: 'clamp' }),
        },
      ]}
    />
  ))
}

const labelHeight = size(60)

/** Says on a scene what was found. */
export const AnswerMark = ({ word, direction, from, to, color }: Mark & { color: string }) => {
  const shown = useRun(true, 300, 800, Easing.linear)
  const scale = shown.interpolate({ inputRange: [0, 0.05, 0.07, 0.5, 0.75, 1], outputRange: [1, 1, 0.5, 1.1, 0.85, 1] })
  const opacity = shown.interpolate({ inputRange: [0, 0.07, 0.5, 1], outputRange: [0, 0, 1, 1] })
  const isRight = direction === Direction.Right
  return (
    <>
      <DashedLine from={from} to={to} color={color} />
      <View style={[styles.place, { top: to.y - labelHeight / 2, left: to.x }, !isRight && styles.toLeft]}>
        <Animated.View style={[styles.label, { opacity, transform: [{ scale }] }]}>
          <Text style={styles.word}>{word}</Text>
        </Animated.View>
      </View>
    </>
  )
}

const styles = StyleSheet.create({
  dot: { position: 'absolute', width: dot, height: dot, borderRadius: dot / 2, pointerEvents: 'none' },
  place: { position: 'absolute', zIndex: 3, width: 0, flexDirection: 'row', pointerEvents: 'none' },
  // What is wider than its place runs over on the other side.
  toLeft: { justifyContent: 'flex-end' },
  label: {
    flexShrink: 0,
    height: labelHeight,
    justifyContent: 'center',
    paddingHorizontal: size(27),
    borderRadius: labelHeight / 2,
    backgroundColor: theme.fill_base,
    boxShadow: [{ offsetX: 0, offsetY: size(2), blurRadius: size(8), color: 'rgba(0, 0, 0, 0.1)' }],
  },
  word: { ...GothamFont.bold, color: theme.text_color_medium, fontSize: size(32), lineHeight: size(40) },
})
