import { useState } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { usePopover } from '../components/popIn'
import { Text } from '../components/text'
import { GothamFont, size, theme } from '../components/theme'
import { Outside, Touchable } from '../components/touchable'

type HomeworkTestSelectorProps = {
  index: number
  amount: number
  /** An answer is on its way to the school, and comes before anything else. */
  isSaving: boolean
  /** Whether the learner has come so far. */
  canOpen(index: number): boolean
  onSelect(index: number): void
}

const List = ({ index, amount, canOpen, onSelect, onHide }: Omit<HomeworkTestSelectorProps, 'isSaving'> & { onHide(): void }) => {
  const { ref, shown, close } = usePopover(onHide, { duration: 200 })
  const choose = (place: number) => {
    if (close()) setTimeout(() => onSelect(place), 250)
  }
  return (
    <View ref={ref} style={StyleSheet.absoluteFill}>
      <Outside onPress={close} />
      <Animated.View style={[styles.list, { opacity: shown, transform: [{ scaleY: shown }] }]}>
        {Array.from({ length: amount }, (_, place) => (
          <Touchable
            key={place}
            style={styles.entry}
            disabled={!canOpen(place)}
            onPress={() => choose(place)}
            aria-selected={place === index}
          >
            <Text style={[styles.text, !canOpen(place) && styles.locked, place === index && styles.current]}>{place + 1}</Text>
          </Touchable>
        ))}
      </Animated.View>
    </View>
  )
}

/** Which test of the homework shows, and the way to the others. */
export const HomeworkTestSelector = (props: HomeworkTestSelectorProps) => {
  const [isOpen, setIsOpen] = useState(false)
  const { index, amount, isSaving } = props
  return (
    <View style={[styles.layer, isSaving && styles.through]}>
      {isOpen && <List {...props} onHide={() => setIsOpen(false)} />}
      {/* While the list is open, a press goes through to what closes it. */}
      <Touchable
        style={[styles.pill, isOpen && styles.through]}
        hitSlop={size(12)}
        onPress={() => setIsOpen(true)}
        aria-expanded={isOpen}
      >
        <Text style={styles.text}>{`${index + 1} / ${amount}`}</Text>
      </Touchable>
    </View>
  )
}

const corner = { position: 'absolute', right: size(24), width: size(78), backgroundColor: 'rgba(0, 0, 0, 0.55)' } as const
const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 12, pointerEvents: 'box-none' },
  pill: {
    ...corner,
    top: size(20),
    height: size(32),
    borderRadius: size(16),
    alignItems: 'center',
    justifyContent: 'center',
  },
  through: { pointerEvents: 'none' },
  // Dark enough for the numbers of tests that are still locked, also above a white page.
  list: { ...corner, top: size(68), borderRadius: size(16), backgroundColor: 'rgba(0, 0, 0, 0.8)', transformOrigin: 'top' },
  entry: { height: size(48), alignItems: 'center', justifyContent: 'center' },
  text: { ...GothamFont.bold, color: theme.text_color_inverse, fontSize: theme.font_size_xl },
  locked: { color: theme.text_color_normal },
  current: { color: theme.brandPrimary },
})
