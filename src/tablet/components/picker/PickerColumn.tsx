import { useEffect, useRef } from 'react'
import { Animated, StyleSheet } from 'react-native'
import { SnapScroll, type SnapScrollHandle } from '../snapScroll'
import { Text } from '../text'
import { size, theme } from '../theme'
import type { PickerData, PickerValue } from './columns'

export const ITEM_HEIGHT = size(65)

// The rows lie on a drum: the farther from the band, the smaller and the closer together.
const scales = [1, 0.9, 0.8, 0.7, 0.6, 0.6]
const shifts = [0, 10, 50, 110, 180, 0].map(size)
const bothWays = (values: number[], sign: 1 | -1) => [
  ...values
    .slice(1)
    .map((value) => value * sign)
    .reverse(),
  ...values,
]

const PickerRow = ({ text, index, offset }: { text: string; index: number; offset: Animated.Value }) => {
  const inputRange = bothWays([0, 1, 2, 3, 4, 5], -1).map((rows) => (index + rows) * ITEM_HEIGHT)
  const follow = (outputRange: number[]) => offset.interpolate({ inputRange, outputRange, extrapolate: 'clamp' })
  // Scaled first, so that the way to the band shrinks with the row.
  const transform = [{ scale: follow(bothWays(scales, 1)) }, { translateY: follow(bothWays(shifts, -1)) }]
  return (
    <Animated.View style={[styles.row, { transform }]}>
      <Text style={styles.text}>{text}</Text>
    </Animated.View>
  )
}

type PickerColumnProps = {
  items: PickerData
  value: PickerValue
  label: string
  onChange(value: PickerValue): void
}

/** One wheel. Its choice lies in the third of five rows. */
export const PickerColumn = ({ items, value, label, onChange }: PickerColumnProps) => {
  const wheel = useRef<SnapScrollHandle>(null)
  const offset = useRef(new Animated.Value(0)).current
  const isPlaced = useRef(false)
  const chosen = items.findIndex((item) => item.value === value)
  // biome-ignore lint/correctness/useExhaustiveDependencies: another list has to be turned to the choice again
  useEffect(() => {
    wheel.current?.goTo(chosen, isPlaced.current)
    isPlaced.current = true
  }, [chosen, items])

  const texts = items.map((item) => item.label || String(item.value))
  return (
    <SnapScroll
      ref={wheel}
      step={ITEM_HEIGHT}
      count={items.length}
      offset={offset}
      onChoose={(row) => {
        const item = items[row]
        if (item && item.value !== value) onChange(item.value)
      }}
      style={styles.wheel}
      contentContainerStyle={styles.rows}
      accessible
      tabIndex={0}
      accessibilityRole="adjustable"
      aria-label={label}
      aria-valuetext={texts[chosen]}
      aria-valuenow={chosen + 1}
      aria-valuemin={1}
      aria-valuemax={items.length}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) => wheel.current?.stepBy(nativeEvent.actionName === 'increment' ? 1 : -1)}
    >
      {texts.map((text, index) => (
        <PickerRow key={index} text={text} index={index} offset={offset} />
      ))}
    </SnapScroll>
  )
}

const styles = StyleSheet.create({
  wheel: { flex: 1, height: 5 * ITEM_HEIGHT },
  rows: { paddingVertical: 2 * ITEM_HEIGHT },
  row: { height: ITEM_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  text: {
    minWidth: size(90),
    color: theme.text_color_strong,
    fontSize: theme.font_size_xxl,
    textAlign: 'center',
  },
})
