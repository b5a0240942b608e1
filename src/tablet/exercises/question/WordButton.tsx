/*
 * Draws a word as a button that springs back when pressed, clicks and tells its owner. It keeps no
 * state about the answer: whether the word is used or locked comes from outside, and a press on a
 * used word is reported like any other, so the owner decides what it means.
 */
import { useRef } from 'react'
import { Animated, Easing, type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native'
import { clickSound } from '@/core/sound/soundEffects'
import { Text } from '../../components/text'
import { GothamFont, size, theme } from '../../components/theme'
import { Touchable } from '../../components/touchable'
import { testTheme } from '../testTheme'

type WordButtonProps = {
  word: string
  /** It lies where it was put. */
  isUsed: boolean
  isLocked: boolean
  onPress(): void
  style?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
}

/** A word or a letter to put into a blank. */
export const WordButton = ({ word, isUsed, isLocked, onPress, style, textStyle }: WordButtonProps) => {
  const scale = useRef(new Animated.Value(1)).current
  const press = () => {
    // The lock is checked here because the Touchable is not disabled: it still takes the touch,
    // but nothing moves, sounds or is reported.
    if (isLocked) return
    // Setting the value also ends a spring still running, so quick presses each start afresh from
    // 0.7.
    scale.setValue(0.7)
    Animated.timing(scale, { toValue: 1, duration: 500, easing: Easing.elastic(1.1), useNativeDriver: true }).start()
    clickSound()
    onPress()
  }
  return (
    <Animated.View style={{ transform: [{ scale }] }}>
      <Touchable
        style={[styles.button, isUsed && styles.used, style]}
        activeOpacity={isLocked ? 1 : testTheme.active_opacity}
        onPress={press}
        accessibilityLabel={word}
        aria-pressed={isUsed}
        aria-disabled={isLocked}
      >
        <Text style={[styles.text, isUsed && styles.usedText, textStyle]}>{word}</Text>
      </Touchable>
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  button: {
    height: size(60),
    minWidth: size(68),
    paddingHorizontal: size(22),
    borderRadius: size(6),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.line_color,
  },
  used: { backgroundColor: theme.fill_quiet },
  text: { ...GothamFont.normal, color: testTheme.text_color_medium, fontSize: size(28), textAlign: 'center' },
  usedText: { color: theme.faint_color },
})
