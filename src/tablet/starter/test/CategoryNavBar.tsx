/*
 * Keeps a back button on the left and, on the right, either a menu button or a row of the test's
 * parts. A press on the menu mounts the row and runs one animated value, open, from 0 to 1; the
 * slides and opacities in the row are derived from it. A timer later runs it back to 0, and only
 * then does the menu button return. Choosing another part goes to onCategoryChange, while the back
 * button reports through onTestPause.
 */
import { useEffect, useRef, useState } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { useTexts } from '@/i18n'
import { useNewest } from '@/platform/useNewest'
import menu from '@/static/starter-test/menu.svg'
import quiz from '@/static/starter-test/quiz.svg'
import quizDone from '@/static/starter-test/quiz_done.svg'
import speaking from '@/static/starter-test/speaking.svg'
import speakingDone from '@/static/starter-test/speaking_done.svg'
import word from '@/static/starter-test/word.svg'
import wordDone from '@/static/starter-test/word_done.svg'
import { CardView } from '../../components/cardView'
import { Picture } from '../../components/picture'
import { size } from '../../components/theme'
import { Touchable } from '../../components/touchable'
import { BackButton } from './BackButton'
import type { StarterCategory } from './categories'

/**
 * A part without a pair here gets no place in the row.
 */
const icons: Record<string, [open: number, done: number] | undefined> = {
  word: [word, wordDone],
  speaking: [speaking, speakingDone],
  quiz: [quiz, quizDone],
}
/**
 * About the distance between two neighbours in the row: half of 58, the gap of 16 and half of 52
 * make 71.
 */
const step = size(72)

type CategoryNavBarProps = {
  categoryList?: StarterCategory[]
  /** The part that is being done. */
  category: string
  onCategoryChange(category: string): void
  onTestPause(): void
}

/** Leads to the other parts of a test whose order is free. It folds up by itself. */
export const CategoryNavBar = ({ categoryList = [], category, onCategoryChange, onTestPause }: CategoryNavBarProps) => {
  const t = useTexts()
  const [isUnfolded, setIsUnfolded] = useState(false)
  const open = useRef(new Animated.Value(0)).current
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  const change = useNewest(onCategoryChange)
  // The ref is read at unmount, so the timer cleared is the one started last.
  useEffect(() => () => clearTimeout(timer.current), [])

  // The callback runs only when the movement reached its end; one that is cut short leaves it out.
  const move = (toValue: 0 | 1, after?: () => void) =>
    Animated.timing(open, { toValue, duration: 280, useNativeDriver: true }).start(({ finished }) => finished && after?.())
  const unfold = () => {
    setIsUnfolded(true)
    move(1)
    // Counted from the press on the menu. The row stays mounted for the 280 ms of folding, since
    // taking it away at 5000 ms would cut the movement off.
    timer.current = setTimeout(() => move(0, () => setIsUnfolded(false)), 5000)
  }

  // This filter is also what lets the icons be looked up below without a check for undefined.
  const entries = categoryList.filter((entry) => icons[entry.category])
  // The argument is how many places an entry lies from the right end. The first of three gets 2,
  // so it starts size(144) to the right, upon the last one, reaches its own place at 0.9 and rests
  // there until 1.
  const slide = (places: number) => open.interpolate({ inputRange: [0, 0.9, 1], outputRange: [step * places, 0, 0] })
  return (
    <>
      <BackButton onPress={onTestPause} />
      {isUnfolded ? (
        <View style={styles.row} role="tablist">
          <Animated.View style={[styles.line, { transform: [{ translateX: slide(entries.length) }], opacity: open }]} />
          {entries.map((entry, index) => {
            const isCurrent = entry.category === category
            const side = size(isCurrent ? 58 : 52)
            const [todo, done] = icons[entry.category]!
            // Full from a tenth of the way on, so entries fade only while they are still close
            // together.
            const opacity = open.interpolate({ inputRange: [0, 0.1, 1], outputRange: [0, 1, 1] })
            const translateX = slide(entries.length - 1 - index)
            return (
              <Animated.View
                key={entry.category}
                style={{ zIndex: entries.length - index, opacity, transform: [{ translateX }] }}
              >
                <CardView width={side} height={side} offsetY={2} border={size(8)} shadowRadius={side / 2} shadowOpacity={0.06}>
                  <Touchable
                    style={StyleSheet.absoluteFill}
                    givesWay
                    onPress={() => !isCurrent && change.current(entry.category)}
                    accessibilityRole="tab"
                    accessibilityLabel={entry.titleEn}
                    aria-selected={isCurrent}
                  >
                    <Picture source={entry.done ? done : todo} style={StyleSheet.absoluteFill} />
                  </Touchable>
                </CardView>
              </Animated.View>
            )
          })}
        </View>
      ) : (
        <Touchable style={styles.menu} givesWay onPress={unfold} accessibilityLabel={t('spoken:menu')}>
          <Picture source={menu} style={StyleSheet.absoluteFill} />
        </Touchable>
      )}
    </>
  )
}

/**
 * The row is 58 high from 13 and the menu 52 high from 16, so both have their middle at 42 and
 * nothing jumps when they change places.
 */
const styles = StyleSheet.create({
  menu: { position: 'absolute', zIndex: 20, top: size(16), right: size(24), width: size(52), height: size(52) },
  row: {
    position: 'absolute',
    zIndex: 20,
    top: size(13),
    right: size(24),
    height: size(58),
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(16),
  },
  line: { position: 'absolute', left: 0, right: 0, height: size(4), backgroundColor: 'rgba(0, 0, 0, 0.2)' },
})
