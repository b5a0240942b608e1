/*
 * Draws one tab as a pill, in one of two looks, and leaves it to the parent to hold which tab is
 * active. The look and the active flag together pick a ready pair of styles from a table, one for
 * the box and one for its text.
 */
import { StyleSheet } from 'react-native'
import { Text } from '../components/text'
import { size, theme } from '../components/theme'
import { Touchable } from '../components/touchable'

type PianoTabProps = {
  /** On the violet head of the library, or on a white panel. */
  look: 'collection' | 'panel'
  title: string
  active: boolean
  onPress(): void
}

export const PianoTab = ({ look, title, active, onPress }: PianoTabProps) => {
  // The table stands further down in the module, which works because it is read only when a tab
  // renders.
  const { tab, text } = looks[look][active ? 'active' : 'inactive']
  return (
    <Touchable givesWay style={[styles.tab, tab]} onPress={onPress} role="tab" aria-selected={active}>
      <Text bold={active || look === 'panel'} style={text}>
        {title}
      </Text>
    </Touchable>
  )
}

/**
 * The radius is half the height, 26 of 52 here and 25 of 50 below, which makes the ends round;
 * change the two together. The width is a minimum, so a long title widens its tab.
 */
const collection = { minWidth: size(136), height: size(52), borderRadius: size(26) }
const panel = { minWidth: size(120), height: size(50), borderRadius: size(25) }
const looks = {
  collection: {
    active: {
      tab: { ...collection, backgroundColor: theme.fill_base },
      text: { color: theme.brandPrimary, fontSize: theme.font_size_xxl },
    },
    inactive: {
      tab: { ...collection, backgroundColor: '#978BFF' },
      text: { color: theme.text_color_inverse, fontSize: size(22) },
    },
  },
  panel: {
    active: {
      tab: { ...panel, backgroundColor: theme.brandPrimary },
      text: { color: theme.text_color_inverse, fontSize: size(22) },
    },
    inactive: {
      tab: { ...panel, backgroundColor: theme.line_color },
      text: { color: theme.text_color_medium, fontSize: size(22) },
    },
  },
}
const styles = StyleSheet.create({
  tab: { alignItems: 'center', justifyContent: 'center', paddingHorizontal: size(20) },
})
