/*
 * Draws a form field that looks like an input but holds no state: the value comes from the owner,
 * and a press only calls back. The child and adult looks differ in measures, text alignment and
 * arrow, while colours and layout are shared. Styles are laid in the order shared, look, caller,
 * so the caller's style wins.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import arrowAdult from '@/static/icons/arrow_down_adult.svg'
import { icons } from '../icon'
import { Picture } from '../picture'
import { Text } from '../text'
import { GothamFont, size, theme } from '../theme'
import { Touchable } from '../touchable'

type FormSelectProps = {
  /**
   * An empty string counts as no value: the placeholder shows in its paler colour.
   */
  value?: string
  placeholder?: string
  onPress?(): void
  /** The interface's own font instead of the Latin one. */
  autoFont?: boolean
  isAdultStyle?: boolean
  style?: StyleProp<ViewStyle>
}

/** A field of a form that is filled in by choosing: a press lets its owner open a picker. */
export const FormSelect = ({
  value,
  placeholder = '',
  onPress,
  autoFont = false,
  isAdultStyle = false,
  style,
}: FormSelectProps) => {
  const look = isAdultStyle ? adult : kid
  // The spoken label joins what is there: "Birthday" and "2015-06-06" give "Birthday: 2015-06-06",
  // and without a value just "Birthday".
  return (
    <Touchable
      style={[styles.field, look.field, style]}
      onPress={() => onPress?.()}
      accessibilityLabel={[placeholder, value].filter(Boolean).join(': ')}
    >
      <Text numberOfLines={1} style={[styles.text, look.text, !autoFont && GothamFont.normal, !value && styles.placeholder]}>
        {value || placeholder}
      </Text>
      <Picture source={isAdultStyle ? arrowAdult : icons.ic_arrow_down} style={[styles.arrow, look.arrow]} />
    </Touchable>
  )
}

const kid = StyleSheet.create({
  field: {
    height: size(60),
    marginTop: theme.spacing_lg,
    paddingHorizontal: size(30),
    borderRadius: size(35),
  },
  text: { fontSize: size(22), textAlign: 'center' },
  arrow: { right: size(30), width: size(24), height: size(24) },
})
const adult = StyleSheet.create({
  field: {
    height: size(48),
    marginTop: size(12),
    paddingHorizontal: size(24),
    borderRadius: size(12),
  },
  text: { fontSize: theme.font_size_md },
  arrow: { right: size(24), width: size(16), height: size(16) },
})
/**
 * The arrow is placed absolutely, so it takes no width from the text and centred text stays in the
 * middle of the field.
 */
const styles = StyleSheet.create({
  field: { flexDirection: 'row', alignItems: 'center', backgroundColor: theme.fill_field },
  text: { flex: 1, color: theme.text_color_medium },
  placeholder: { color: theme.text_color_disabled },
  arrow: { position: 'absolute' },
})
