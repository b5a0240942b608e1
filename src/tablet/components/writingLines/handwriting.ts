import type { TextStyle } from 'react-native'
import { TestFont, theme } from '../theme'

// Of the handwriting's size: how high its small letters are, and how far its letters stand below the middle of a line.
const smallLetter = 0.416
const baseline = 0.386

/** Letters that stand on the third line of a row; the small ones reach up to the second, as children learn it. */
export const writeOnLines = (rowHeight: number, lineHeight: number): TextStyle => {
  const distance = (rowHeight - theme.border_width_md) / 3
  const fontSize = distance / smallLetter
  return {
    ...TestFont.manuscript,
    fontSize,
    lineHeight,
    top: theme.border_width_md / 2 + 2 * distance - lineHeight / 2 - baseline * fontSize,
  }
}
