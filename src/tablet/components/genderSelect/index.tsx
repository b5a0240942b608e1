/*
 * Draws two pictures side by side that act as one radio group. The owner holds the value: a press
 * reports an id through onChange, and the marks move only when that id comes back as the value.
 * The adult look swaps the pictures and the chosen mark, while the layout stays the same.
 */
import { memo } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { useTexts } from '@/i18n'
import boy from '@/static/gender/boy.svg'
import girl from '@/static/gender/girl.svg'
import man from '@/static/gender/man.svg'
import woman from '@/static/gender/woman.svg'
import radioOff from '@/static/icons/radio_off.svg'
import radioOn from '@/static/icons/radio_on.svg'
import radioOnAdult from '@/static/icons/radio_on_adult.svg'
import { Picture } from '../picture'
import { Text } from '../text'
import { size, theme } from '../theme'
import { Touchable } from '../touchable'

type GenderSelectProps = {
  /** 1 boy, 2 girl, anything else not chosen yet. */
  value?: number
  /**
   * Called on every press, also when that choice is already the value.
   */
  onChange(gender: 1 | 2): void
  isAdultStyle?: boolean
  style?: StyleProp<ViewStyle>
}

/**
 * The const assertion keeps the ids as the literals 1 and 2, which onChange asks for; as plain
 * numbers they would not fit its type.
 */
const genders = [
  { id: 1, name: 'common:boy', picture: boy, adultPicture: man },
  { id: 2, name: 'common:girl', picture: girl, adultPicture: woman },
] as const

/**
 * Memo compares props shallowly, so an onChange or style made anew in each render of the owner
 * draws this again.
 */
export const GenderSelect = memo(({ value, onChange, isAdultStyle = false, style }: GenderSelectProps) => {
  const t = useTexts()
  return (
    <View style={[styles.row, style]} accessibilityRole="radiogroup">
      {genders.map(({ id, name, picture, adultPicture }) => {
        // With 0 or undefined neither id matches, so both pictures are pale and both marks are
        // off.
        const isChosen = value === id
        const chosenMark = isAdultStyle ? radioOnAdult : radioOn
        return (
          <Touchable
            key={id}
            style={styles.choice}
            onPress={() => onChange(id)}
            accessibilityRole="radio"
            accessibilityLabel={t(name)}
            aria-checked={isChosen}
          >
            <Picture source={isAdultStyle ? adultPicture : picture} style={[styles.picture, !isChosen && styles.pale]} />
            <View style={styles.line}>
              <Picture source={isChosen ? chosenMark : radioOff} style={styles.mark} />
              <Text style={styles.name}>{t(name)}</Text>
            </View>
          </Touchable>
        )
      })}
    </View>
  )
})

const styles = StyleSheet.create({
  row: {
    width: size(334),
    marginTop: size(28),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  choice: { alignItems: 'center', gap: theme.spacing_xs },
  picture: { width: size(80), height: size(80), marginLeft: size(14) },
  pale: { opacity: 0.5 },
  line: { flexDirection: 'row', alignItems: 'center' },
  mark: { width: size(30), height: size(30), marginRight: theme.spacing_xs },
  name: { color: theme.text_color_weak, fontSize: theme.font_size_xl },
})
