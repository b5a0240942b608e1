import type { TextStyle } from 'react-native'
import { getColor } from '@/core/utils'
import { GothamFont } from '../../components/theme'
import type { PagePlugin, TextWord } from './pages'

// The fonts of the courseware do not come with the app. A wider one stands in, whose letters and lines are made smaller.

/** By how much, in units of the canvas. */
const changes: Record<string, { size: number; line: number } | undefined> = {
  'MyriadPro-Bold': { size: -7, line: -4 },
  'MyriadPro-Regular': { size: -7, line: -4 },
  'VAGRoundedStd-Bold': { size: -4, line: -10 },
  'VAGRoundedStd-Light': { size: -4, line: -10 },
  KidprintMTStd: { size: -15, line: -10 },
  'KidprintMTStd-Bold': { size: -12, line: -2 },
}

/** What stands in for a font that the editor names. */
const toFont = (name: string) => (name.includes('Bold') ? GothamFont.bold : GothamFont.normal)
const toColorStyle = (color?: string) => !!color && { color: getColor(color) }

/** `unit`: how long a unit of the canvas is on this screen. */
export const toTextStyle = (
  { fontFamily = '', fontSize = 0, lineHeight = 0, textColor }: PagePlugin,
  unit: number,
): TextStyle[] => {
  const change = changes[fontFamily] ?? { size: 0, line: 0 }
  const measures = { fontSize: unit * (fontSize + change.size), lineHeight: unit * (lineHeight + change.line) }
  return [toFont(fontFamily), measures, toColorStyle(textColor) || {}]
}
/** A word may look different from its text. */
export const toWordStyle = ({ fontFamily, textColor }: TextWord) => [!!fontFamily && toFont(fontFamily), toColorStyle(textColor)]
