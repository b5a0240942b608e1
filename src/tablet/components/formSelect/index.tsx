import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import arrowAdult from '@/static/icons/arrow_down_adult.svg'
import { icons } from '../icon'
import { Picture } from '../picture'
import { Text } from '../text'
import { GothamFont, screenScale, theme } from '../theme'
import { Touchable } from '../touchable'

type FormSelectProps = {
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
    height: 60 * screenScale,
    marginTop: theme.spacing_lg,
    paddingHorizontal: 30 * screenScale,
    borderRadius: 35 * screenScale,
  },
  text: { fontSize: 22 * screenScale, textAlign: 'center' },
  arrow: { right: 30 * screenScale, width: 24 * screenScale, height: 24 * screenScale },
})
const adult = StyleSheet.create({
  field: {
    height: 48 * screenScale,
    marginTop: 12 * screenScale,
    paddingHorizontal: 24 * screenScale,
    borderRadius: 12 * screenScale,
  },
  text: { fontSize: 16 * screenScale },
  arrow: { right: 24 * screenScale, width: 16 * screenScale, height: 16 * screenScale },
})
const styles = StyleSheet.create({
  field: { flexDirection: 'row', alignItems: 'center', backgroundColor: '#f7f7f7' },
  text: { flex: 1, color: theme.text_color_medium },
  placeholder: { color: theme.text_color_disabled },
  arrow: { position: 'absolute' },
})
