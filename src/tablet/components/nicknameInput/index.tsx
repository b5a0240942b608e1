/*
 * Draws a name field with an optional button that puts in a random name. The value lives with the
 * parent: typed text and drawn names both go out through `onChange` and show once they return as
 * `value`. `isAdultStyle` picks one of two style sets with the same keys, laid over the shared
 * `styles`.
 */
import { sample } from 'es-toolkit'
import { type ComponentProps, memo } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { useTexts } from '@/i18n'
import { Text, TextInput } from '../text'
import { GothamFont, size, theme } from '../theme'
import { Touchable } from '../touchable'
import { boyNames, girlNames } from './names'

type NicknameInputProps = {
  value?: string
  onChange?(name: string): void
  /** 2 asks for a girl's name, anything else for a boy's. */
  gender?: number
  /** Offers a random English name. */
  randomEnable?: boolean
  placeholder?: string
  /**
   * Missing and 0 both give 20, since the fallback is `||`.
   */
  maxLength?: number
  inputRef?: ComponentProps<typeof TextInput>['ref']
  isAdultStyle?: boolean
  style?: StyleProp<ViewStyle>
}

export const NicknameInput = memo(
  ({
    value,
    onChange,
    gender,
    randomEnable = true,
    placeholder,
    maxLength,
    inputRef,
    isAdultStyle = false,
    style,
  }: NicknameInputProps) => {
    const t = useTexts()
    const look = isAdultStyle ? adult : kid
    // Also the field's spoken label, which stays when typed text hides the placeholder. An empty
    // `placeholder` is kept, as `??` replaces only null and undefined.
    const hint = placeholder ?? t('survey:nicknamePlaceholder')
    return (
      <View style={[styles.row, look.row, style]}>
        <TextInput
          ref={inputRef}
          value={value}
          onChangeText={onChange}
          maxLength={maxLength || 20}
          placeholder={hint}
          placeholderTextColor={theme.text_color_disabled}
          aria-label={hint}
          style={[styles.input, GothamFont.normal, look.input, randomEnable && look.besideRandom]}
        />
        {randomEnable && (
          <Touchable style={styles.random} onPress={() => onChange?.(sample(gender === 2 ? girlNames : boyNames))}>
            <Text style={look.random}>{t('common:random')}</Text>
          </Touchable>
        )}
      </View>
    )
  },
)

/**
 * The button lies over the right end of the field. Text is centred here, so `besideRandom` pads
 * both sides by size(80): padding on the right alone would shift the text left by half of that.
 */
const kid = StyleSheet.create({
  row: {
    height: size(60),
    marginTop: size(20),
    paddingHorizontal: size(30),
    borderRadius: size(35),
  },
  input: { fontSize: size(22), textAlign: 'center' },
  besideRandom: { paddingHorizontal: size(80) },
  random: { color: theme.brandPrimary, fontSize: theme.font_size_xl },
})
/**
 * Text starts at the field's edge here, so the button needs room on the right alone.
 */
const adult = StyleSheet.create({
  row: {
    height: size(48),
    marginTop: size(12),
    paddingHorizontal: size(24),
    borderRadius: size(12),
  },
  input: { fontSize: theme.font_size_md },
  besideRandom: { paddingRight: size(70) },
  random: { color: theme.adultPrimary, fontSize: theme.font_size_md },
})
const styles = StyleSheet.create({
  row: { width: '100%', flexDirection: 'row', alignItems: 'center', backgroundColor: theme.fill_field },
  // A browser's fields are at least 20 letters wide unless they are told otherwise.
  input: { flex: 1, minWidth: 0, alignSelf: 'stretch', padding: 0, color: theme.text_color_medium },
  random: {
    position: 'absolute',
    right: size(20),
    height: '100%',
    paddingHorizontal: size(10),
    justifyContent: 'center',
  },
})
