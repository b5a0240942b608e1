import { sample } from 'es-toolkit'
import { type ComponentProps, memo } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { useTexts } from '@/i18n'
import { Text, TextInput } from '../text'
import { GothamFont, screenScale, theme } from '../theme'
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

const kid = StyleSheet.create({
  row: {
    height: 60 * screenScale,
    marginTop: 20 * screenScale,
    paddingHorizontal: 30 * screenScale,
    borderRadius: 35 * screenScale,
  },
  input: { fontSize: 22 * screenScale, textAlign: 'center' },
  besideRandom: { paddingHorizontal: 80 * screenScale },
  random: { color: theme.brandPrimary, fontSize: theme.font_size_xl },
})
const adult = StyleSheet.create({
  row: {
    height: 48 * screenScale,
    marginTop: 12 * screenScale,
    paddingHorizontal: 24 * screenScale,
    borderRadius: 12 * screenScale,
  },
  input: { fontSize: 16 * screenScale },
  besideRandom: { paddingRight: 70 * screenScale },
  random: { color: '#5C7DFE', fontSize: 16 * screenScale },
})
const styles = StyleSheet.create({
  row: { width: '100%', flexDirection: 'row', alignItems: 'center', backgroundColor: '#f7f7f7' },
  // A browser's fields are at least 20 letters wide unless they are told otherwise.
  input: { flex: 1, minWidth: 0, alignSelf: 'stretch', padding: 0, color: theme.text_color_medium },
  random: {
    position: 'absolute',
    right: 20 * screenScale,
    height: '100%',
    paddingHorizontal: 10 * screenScale,
    justifyContent: 'center',
  },
})
