import { useRef } from 'react'
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { getPrimaryColor } from '@/core/utils'
import { isJa, useTexts } from '@/i18n'
import arrowAdult from '@/static/icons/arrow_down_adult.svg'
import { Button } from '../components/button'
import { icons } from '../components/icon'
import { Picture } from '../components/picture'
import { Text } from '../components/text'
import { size, theme } from '../components/theme'
import { Touchable } from '../components/touchable'

// What the steps of the placement are made of, in both looks.

type Look = { isAdultStyle?: boolean }

type StepTitleProps = Look & { title: string; subtitle: string; subtitleStyle?: StyleProp<TextStyle> }
export const SurveyStepTitle = ({ title, subtitle, subtitleStyle, isAdultStyle = false }: StepTitleProps) => (
  <View style={styles.heading}>
    <Text bold style={[styles.title, isAdultStyle && styles.titleAdult]} accessibilityRole="header">
      {title}
    </Text>
    <Text style={[styles.subtitle, subtitleStyle]}>{subtitle}</Text>
  </View>
)

type NextButtonProps = Look & {
  title?: string
  titleStyle?: StyleProp<TextStyle>
  disabled?: boolean
  style?: StyleProp<ViewStyle>
  onPress(): void
}
export const SurveyNextButton = ({ title, titleStyle, isAdultStyle = false, style, ...button }: NextButtonProps) => {
  const t = useTexts()
  return (
    <Button
      {...button}
      large={isAdultStyle ? 'adult' : true}
      title={title ?? t('survey:next')}
      titleStyle={[isAdultStyle && styles.nextTitleAdult, titleStyle]}
      style={style}
    />
  )
}

type OptionButtonProps = Look & {
  title: string
  selected: boolean
  role?: 'radio' | 'checkbox'
  style?: StyleProp<ViewStyle>
  onPress(): void
}
export const SurveyOptionButton = ({
  title,
  selected,
  role = 'radio',
  isAdultStyle = false,
  style,
  onPress,
}: OptionButtonProps) => (
  <Touchable
    style={[
      isAdultStyle ? styles.optionAdult : styles.option,
      selected && { backgroundColor: getPrimaryColor(!isAdultStyle) },
      style,
    ]}
    accessibilityRole={role}
    aria-checked={selected}
    accessibilityLabel={title}
    onPress={onPress}
  >
    <Text
      style={[
        styles.optionText,
        isAdultStyle && styles.small,
        isJa() && title.length > 12 && styles.small,
        selected && styles.chosenText,
      ]}
    >
      {title}
    </Text>
  </Touchable>
)

type SelectRowProps = Look & {
  name: string
  /** A level, 0 while none is chosen. */
  value?: number
  valueName?: string
  /** Gets the place on screen below which choices can open. */
  onPress(y: number): void
}
export const SurveySelectRow = ({ name, value = 0, valueName = '', isAdultStyle = false, onPress }: SelectRowProps) => {
  const t = useTexts()
  const row = useRef<View>(null)
  const chosen = [value ? t('survey:level', { level: value }) : '', valueName].filter(Boolean).join(' ')
  return (
    <Touchable
      ref={row}
      style={[styles.row, isAdultStyle && styles.rowAdult]}
      accessibilityLabel={[name, chosen].filter(Boolean).join(': ')}
      onPress={() => row.current?.measureInWindow((_, y) => onPress(y + size(50)))}
    >
      <Text numberOfLines={1} style={[styles.rowName, isAdultStyle && styles.small]}>
        {name}
      </Text>
      <Text style={[styles.rowValue, isAdultStyle && styles.small, { color: getPrimaryColor(!isAdultStyle) }]}>{chosen}</Text>
      <Picture source={isAdultStyle ? arrowAdult : icons.ic_arrow_down} style={isAdultStyle ? styles.arrowAdult : styles.arrow} />
    </Touchable>
  )
}

const centred = { alignItems: 'center', justifyContent: 'center' } as const
const styles = StyleSheet.create({
  heading: { alignItems: 'center', gap: size(6), marginTop: size(28), marginBottom: size(8) },
  title: { color: theme.text_color_strong, fontSize: size(34), textAlign: 'center' },
  titleAdult: { fontSize: size(25) },
  subtitle: { color: theme.text_color_weak, fontSize: theme.font_size_lg, textAlign: 'center' },
  nextTitleAdult: { fontSize: theme.font_size_lg },
  option: { width: size(220), height: size(60), borderRadius: size(30), backgroundColor: '#F6F6F6', ...centred },
  optionAdult: { width: size(190), height: size(48), borderRadius: size(12), backgroundColor: theme.fill_field, ...centred },
  optionText: { color: theme.text_color_medium, fontSize: theme.font_size_xl, textAlign: 'center' },
  small: { fontSize: theme.font_size_md },
  chosenText: { color: theme.text_color_inverse },
  row: {
    height: size(60),
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(12),
    paddingHorizontal: size(30),
    borderRadius: size(30),
    backgroundColor: theme.fill_field,
  },
  rowAdult: { height: size(48), borderRadius: size(12), paddingHorizontal: size(20) },
  rowName: { flex: 1, color: theme.text_color_medium, fontSize: theme.font_size_xl },
  rowValue: { fontSize: theme.font_size_xl },
  arrow: { width: size(24), height: size(24) },
  arrowAdult: { width: size(16), height: size(16) },
})
