import { StyleSheet } from 'react-native'
import { useTexts } from '@/i18n'
import { Loop } from '@/platform/loop'
import left from '@/static/picture-book/arrow_left.svg'
import right from '@/static/picture-book/arrow_right.svg'
import { Picture } from '../picture'
import { size } from '../theme'
import { Touchable } from '../touchable'

type ArrowButtonProps = {
  direction: 'left' | 'right'
  onPress(): void
  /** Invites the reader to turn the page. */
  showAnimation?: boolean
}

const arrows = { left, right }
const labels = { left: 'spoken:previous', right: 'spoken:next' } as const
// Three pulses of 1200 ms, and a rest of 3000 ms.
const pulses = { duration: 6600, at: [0, 1, 2, 3, 4, 5, 6, 11], scale: [1, 1.15, 1, 1.15, 1, 1.15, 1, 1] }

/** Turns the page of a book, from a lower corner. */
export const ArrowButton = ({ direction, onPress, showAnimation = false }: ArrowButtonProps) => {
  const t = useTexts()
  const arrow = <Picture source={arrows[direction]} style={styles.arrow} />
  return (
    <Touchable style={[styles.button, { [direction]: 0 }]} onPress={onPress} accessibilityLabel={t(labels[direction])}>
      {showAnimation ? (
        <Loop {...pulses} isSteady>
          {arrow}
        </Loop>
      ) : (
        arrow
      )}
    </Touchable>
  )
}

const styles = StyleSheet.create({
  // A finger may miss it by as much.
  button: {
    position: 'absolute',
    zIndex: 7,
    bottom: 0,
    paddingTop: size(32),
    paddingHorizontal: size(17),
    paddingBottom: size(17),
  },
  arrow: { width: size(56), height: size(56) },
})
