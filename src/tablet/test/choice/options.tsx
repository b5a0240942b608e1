import { StyleSheet, View } from 'react-native'
import type { OptionStatus } from '@/core/constants/tests'
import no from '@/static/test/false.svg'
import yes from '@/static/test/true.svg'
import { Picture } from '../../components/picture'
import { Text } from '../../components/text'
import { size } from '../../components/theme'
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

/** To read. */
export const TextOption = ({ choice, status, isChosen, isLocked, hasSound, onSelect }: OptionProps) => (
  <View style={styles.text}>
    <StatusCheckbox status={status} label={choice.name} isChosen={isChosen} disabled={isLocked} onPress={onSelect} />
    {!!choice.soundUri && hasSound && (
      <SoundButton
        soundUri={choice.soundUri}
        size={size(40)}
        opacity={isDimmed(status) ? testTheme.sound_button_opacity : 1}
        style={styles.textSound}
      />
    )}
    <Text style={[styles.label, styles.textLabel, isDimmed(status) && styles.dimmed]}>{choice.name}</Text>
  </View>
)

/** To hear: only its letter can be seen. */
export const AudioOption = ({ choice, status, isChosen, isLocked, onSelect }: OptionProps) => (
  <View style={styles.audio}>
    <StatusCheckbox status={status} label={choice.letter} isChosen={isChosen} disabled={isLocked} onPress={onSelect} />
    <Text style={[styles.label, styles.letter, isDimmed(status) && styles.dimmed]}>{choice.letter}</Text>
    {!!choice.soundUri && (
      <SoundButton
        soundUri={choice.soundUri}
        opacity={isDimmed(status) ? testTheme.sound_button_opacity : 1}
        style={styles.audioSound}
      />
    )}
  </View>
)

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
  text: { flexDirection: 'row', marginBottom: size(30) },
  textSound: { marginTop: size(5), marginLeft: size(12) },
  label: {
    ...testTheme.option_text_font_family,
    color: testTheme.text_color_medium,
    fontSize: testTheme.option_text_font_size,
    letterSpacing: testTheme.text_letter_spacing,
    lineHeight: size(26),
  },
  textLabel: { flex: 1, marginTop: size(12), marginLeft: size(8) },
  dimmed: { color: testTheme.option_text_opacity_color },
  audio: { flexDirection: 'row', alignItems: 'center', height: size(60), marginBottom: size(48) },
  letter: { marginLeft: size(16) },
  audioSound: { marginLeft: size(16) },
  trueFalse: { flexDirection: 'row', alignItems: 'center' },
  icon: { width: size(24), height: size(24), marginLeft: size(8) },
  dimmedIcon: { opacity: 0.6 },
  word: { flexShrink: 1, marginLeft: size(8) },
})
