import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { OptionStatus } from '@/core/constants/tests'
import no from '@/static/test/false.svg'
import yes from '@/static/test/true.svg'
import { Picture } from '../../components/picture'
import { Text } from '../../components/text'
import { size, theme } from '../../components/theme'
import { Touchable } from '../../components/touchable'
import { SoundButton } from '../question/SoundButton'
import { testTheme } from '../testTheme'
import { type Choice, isDimmed } from './choices'
import { StatusCheckbox } from './StatusMark'

export type OptionProps = {
  choice: Choice
  status: OptionStatus
  /** A right option is marked, too, when another one was chosen. */
  isChosen: boolean
  /** It can be heard, but not chosen any more. */
  isLocked: boolean
  /** Options may be read out. */
  hasSound: boolean
  onSelect(): void
}

type OptionRowProps = OptionProps & { label: string; style?: StyleProp<ViewStyle>; children: ReactNode }

/** All of the row chooses but its sound, which lies above. */
const OptionRow = ({ status, label, isChosen, isLocked, onSelect, style, children }: OptionRowProps) => (
  <View style={[styles.row, style]}>
    <Touchable
      style={[StyleSheet.absoluteFill, styles.ground, grounds[status]]}
      activeOpacity={testTheme.active_opacity}
      onPress={() => !isLocked && onSelect()}
      accessibilityRole="radio"
      accessibilityLabel={label}
      aria-checked={isChosen}
      aria-disabled={isLocked}
    />
    <StatusCheckbox status={status} />
    {children}
  </View>
)

/** To read. */
export const TextOption = (option: OptionProps) => {
  const { choice, status, hasSound } = option
  return (
    <OptionRow {...option} label={choice.name} style={styles.text}>
      {!!choice.soundUri && hasSound && (
        <SoundButton
          soundUri={choice.soundUri}
          size={size(40)}
          opacity={isDimmed(status) ? testTheme.sound_button_opacity : 1}
          style={styles.textSound}
        />
      )}
      <View style={styles.textLabel}>
        <Text style={[styles.label, isDimmed(status) && styles.dimmed]}>{choice.name}</Text>
      </View>
    </OptionRow>
  )
}

/** To hear: only its letter can be seen. */
export const AudioOption = (option: OptionProps) => {
  const { choice, status } = option
  return (
    <OptionRow {...option} label={choice.letter} style={styles.audio}>
      <View style={styles.letter}>
        <Text style={[styles.label, isDimmed(status) && styles.dimmed]}>{choice.letter}</Text>
      </View>
      {!!choice.soundUri && (
        <SoundButton
          soundUri={choice.soundUri}
          opacity={isDimmed(status) ? testTheme.sound_button_opacity : 1}
          style={styles.audioSound}
        />
      )}
    </OptionRow>
  )
}

/** The word for right or wrong. */
export const TrueFalseOption = ({
  choice,
  status,
  isChosen,
  isLocked,
  onSelect,
  hideIcon = false,
}: OptionProps & { hideIcon?: boolean }) => (
  <Touchable
    style={styles.trueFalse}
    activeOpacity={testTheme.active_opacity}
    onPress={() => !isLocked && onSelect()}
    accessibilityRole="radio"
    accessibilityLabel={choice.name}
    aria-checked={isChosen}
  >
    <StatusCheckbox status={status} />
    {!hideIcon && (
      <Picture source={choice.letter === 'A' ? yes : no} style={[styles.icon, isDimmed(status) && styles.dimmedIcon]} />
    )}
    <Text style={[styles.label, styles.word, isDimmed(status) && styles.dimmed]}>{choice.name}</Text>
  </Touchable>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  ground: { borderRadius: size(25), backgroundColor: theme.fill_choice },
  text: { minHeight: size(50), marginBottom: size(30), paddingRight: size(20) },
  textSound: { marginTop: size(5), marginLeft: size(12) },
  label: {
    ...testTheme.option_text_font_family,
    color: testTheme.text_color_medium,
    fontSize: testTheme.option_text_font_size,
    letterSpacing: testTheme.text_letter_spacing,
    lineHeight: size(26),
  },
  textLabel: { flex: 1, marginVertical: size(12), marginLeft: size(8), pointerEvents: 'none' },
  dimmed: { color: testTheme.option_text_opacity_color },
  audio: { alignItems: 'center', height: size(60), marginBottom: size(48) },
  letter: { marginLeft: size(16), pointerEvents: 'none' },
  audioSound: { marginLeft: size(16) },
  trueFalse: { flexDirection: 'row', alignItems: 'center' },
  icon: { width: size(24), height: size(24), marginLeft: size(8) },
  dimmedIcon: { opacity: 0.6 },
  word: { flexShrink: 1, marginLeft: size(8) },
})
const grounds = StyleSheet.create({
  [OptionStatus.None]: {},
  [OptionStatus.Other]: {},
  [OptionStatus.Selected]: { backgroundColor: testTheme.spelling_word_bg_color_normal },
  [OptionStatus.Correct]: { backgroundColor: testTheme.spelling_word_bg_color_correct },
  [OptionStatus.Incorrect]: { backgroundColor: testTheme.spelling_word_bg_color_incorrect },
})
