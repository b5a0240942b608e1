import { useState } from 'react'
import { StyleSheet, type TextInputProps, View } from 'react-native'
import { MAX_ACCOUNT_LENGTH, MAX_PASSWORD_LENGTH } from '@/core/constants/app'
import { toPhone } from '@/core/utils'
import { getCodeFromCountry, getPhoneLengthFromCountry, useTexts } from '@/i18n'
import { Text, TextInput } from '../components/text'
import { size, theme } from '../components/theme'

type FieldProps = Pick<TextInputProps, 'value' | 'onChangeText'> & {
  /** Runs on the keyboard's return key. */
  onSubmit?(): void
}

/** One line to type into. What stands before and after the text comes as children. */
export const Field = ({
  before,
  after,
  onSubmit,
  ...input
}: TextInputProps & FieldProps & { before?: React.ReactNode; after?: React.ReactNode }) => {
  const [hasFocus, setHasFocus] = useState(false)
  return (
    <View style={[styles.field, hasFocus && styles.focused]}>
      {before}
      <TextInput
        placeholderTextColor={theme.text_color_disabled}
        autoCapitalize="none"
        autoCorrect={false}
        {...input}
        accessibilityLabel={input.placeholder}
        returnKeyType={onSubmit ? 'go' : 'done'}
        onSubmitEditing={onSubmit}
        onFocus={() => setHasFocus(true)}
        onBlur={() => setHasFocus(false)}
        style={styles.input}
      />
      {after}
    </View>
  )
}

export const PhoneInput = ({ value = '', onChangeText }: FieldProps) => {
  const t = useTexts()
  return (
    <Field
      before={<Text style={styles.code}>{`+${getCodeFromCountry()}`}</Text>}
      placeholder={t('login:phonePlaceholder')}
      keyboardType="number-pad"
      autoComplete="tel"
      value={value}
      onChangeText={(text) => onChangeText?.(toPhone(text, value, getCodeFromCountry(), getPhoneLengthFromCountry()))}
    />
  )
}

export enum InputType {
  common = 0,
  reset = 1,
  register = 2,
}
const passwordPlaceholders = {
  [InputType.common]: 'login:passwordPlaceholder',
  [InputType.reset]: 'login:passwordResetPlaceholder',
  [InputType.register]: 'login:passwordSetPlaceholder',
} as const

export const PasswordInput = ({ type = InputType.common, ...input }: FieldProps & { type?: InputType }) => {
  const t = useTexts()
  return (
    <Field
      placeholder={t(passwordPlaceholders[type])}
      secureTextEntry
      autoComplete={type === InputType.common ? 'current-password' : 'new-password'}
      maxLength={MAX_PASSWORD_LENGTH}
      {...input}
    />
  )
}

export const AccountInput = ({
  maxLength = MAX_ACCOUNT_LENGTH,
  onChangeText,
  ...input
}: FieldProps & Pick<TextInputProps, 'placeholder' | 'maxLength' | 'keyboardType'>) => (
  <Field
    autoComplete="username"
    maxLength={maxLength}
    // Keyboards put a blank behind what they suggest, and nobody sees it.
    onChangeText={(text) => onChangeText?.(text.replace(/\s/g, ''))}
    {...input}
  />
)

const styles = StyleSheet.create({
  field: {
    height: size(56),
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: size(20),
    borderWidth: size(1.5),
    borderColor: '#F4F6FA',
    borderRadius: size(12),
    backgroundColor: '#F4F6FA',
  },
  focused: { borderColor: theme.adultPrimary, backgroundColor: theme.fill_base },
  code: { marginRight: size(12), color: theme.text_color_medium, fontSize: theme.font_size_lg },
  input: {
    flex: 1,
    minWidth: 0,
    height: '100%',
    color: theme.text_color_strong,
    fontSize: theme.font_size_lg,
  },
})
