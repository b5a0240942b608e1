import type { TextStyle } from 'react-native'
import { compareVersion, getColor } from '@/core/utils'
import { device } from '@/platform/device'
import { type FontStyle, GothamFont, ReachFont, size } from '../../components/theme'
import type { PagePlugin, TextWord } from './pages'

/** Older shells lack the fonts of the courseware. There a wider one stands in, whose letters and lines are made smaller. */
const hasFonts = compareVersion(device.shellVersion, '4.0.0') !== -1

type Face = [font: FontStyle, isBold: boolean, sizeChange?: number, lineChange?: number]
const faces: Record<string, Face | undefined> = {
  'MyriadPro-Bold': [ReachFont.MyriadProBold, true, -7, -4],
  'MyriadPro-Regular': [ReachFont.MyriadProRegular, false, -7, -4],
  'VAGRoundedStd-Bold': [ReachFont.VAGRoundedStdBold, true, -4, -10],
  'VAGRoundedStd-Light': [ReachFont.VAGRoundedStdLight, false, -4, -10],
  'StoneInformalStd-Medium': [ReachFont.StoneInformalStdMedium, false],
  'StoneInformalStd-Semibold': [ReachFont.StoneInformalStdSemiBold, false],
  KidprintMTStd: [ReachFont.KidprintMTStd, false, -15, -10],
  'KidprintMTStd-Bold': [ReachFont.KidprintMTStdBold, true, -12, -2],
}

/** The font that the editor names. `unit`: how long a unit of the canvas is on this screen. */
export const fontFamilyExchange = (name = '', unit = 1, isNew = hasFonts): TextStyle => {
  const [font, isBold = name.includes('Bold')] = faces[name] ?? []
  if (font && isNew) return font
  return { ...(isBold ? GothamFont.bold : GothamFont.normal), letterSpacing: unit * size(-3) }
}
export const correctFontSize = (fontSize = 0, name = '', isNew = hasFonts) => fontSize + (isNew ? 0 : (faces[name]?.[2] ?? 0))
export const correctLineHeight = (lineHeight = 0, name = '', isNew = hasFonts) =>
  lineHeight + (isNew ? 0 : (faces[name]?.[3] ?? 0))

const toColorStyle = (color?: string) => !!color && { color: getColor(color) }

export const toTextStyle = ({ fontFamily, fontSize, lineHeight, textColor }: PagePlugin, unit: number) => [
  fontFamilyExchange(fontFamily, unit),
  {
    fontSize: unit * correctFontSize(fontSize, fontFamily),
    lineHeight: unit * correctLineHeight(lineHeight, fontFamily),
  },
  toColorStyle(textColor),
]
/** A word may look different from its text. */
export const toWordStyle = ({ fontFamily, textColor }: TextWord, unit: number) => [
  !!fontFamily && fontFamilyExchange(fontFamily, unit),
  toColorStyle(textColor),
]
