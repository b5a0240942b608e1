import { StyleSheet } from 'react-native'
import { size, theme } from '../components/theme'

export const TEXTBOOK_ITEM_WIDTH = size(450)
export const TEXTBOOK_ITEM_MARGIN = size(32)
/** From one column to the next. */
export const textbookPitch = TEXTBOOK_ITEM_WIDTH + TEXTBOOK_ITEM_MARGIN

export const { card: textbookCard } = StyleSheet.create({
  card: {
    width: TEXTBOOK_ITEM_WIDTH,
    marginRight: TEXTBOOK_ITEM_MARGIN,
    overflow: 'hidden',
    borderRadius: theme.radius_md,
    backgroundColor: theme.fill_base,
  },
})
