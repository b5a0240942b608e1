import type { TextStyle } from 'react-native'
import { compareVersion } from '@/core/utils'
import { device } from '@/platform/device'
import { BookFont, GothamFont, screenHeight, screenWidth, size } from '../../components/theme'
import { DEFAULT_IMAGES_SIZE, type SentenceConfig } from '../bookModels'

/** A page's picture is as high as the window, and stands in its middle: in narrow windows its sides lie outside. */
export const pageWidth = (screenHeight / DEFAULT_IMAGES_SIZE.height) * DEFAULT_IMAGES_SIZE.width
export const pageLeft = (screenWidth - pageWidth) / 2

const faces: Record<string, TextStyle | undefined> = {
  'Linotte-Regular': BookFont.LinotteRegular,
  'Linotte-SemiBold': BookFont.LinotteSemiBold,
  'Linotte-SemiBold-1': BookFont.LinotteSemiBold,
  'Muli-Regular': BookFont.MuliRegular,
  'Muli-Bold': BookFont.MuliBold,
  'GothamRounded-Bold': GothamFont.bold,
}

/** Before this version the shell brought no faces for books. */
const hasFaces = compareVersion(device.shellVersion, '3.2.0') !== -1

/** How a sentence is written, and where. `scale`: layout units for each of the page's own. */
export const getSentenceLook = (config: SentenceConfig, scale = pageWidth / config.base, isNewShell = hasFaces) => {
  const { fontFamily, fontSize, lineHeight, fontColor, textAlign } = config
  const isGotham = fontFamily === 'GothamRounded-Bold'
  // Lines never lie closer than their letters are high.
  const pitch = Math.max(lineHeight, fontSize) * scale
  const gap = lineHeight - fontSize
  const look: TextStyle = isNewShell
    ? { ...(faces[fontFamily] ?? GothamFont.normal), fontSize: fontSize * scale, lineHeight: pitch }
    : {
        // The other face is wider, and stands lower.
        ...(isGotham ? GothamFont.bold : GothamFont.normal),
        fontSize: fontSize * scale - (isGotham ? 0 : 3),
        lineHeight: pitch - (Math.abs(gap) >= 6 ? gap / 6 : 0),
        letterSpacing: size(-1),
      }
  /** How far a line may run beyond its box. */
  const room = isNewShell ? 100 : isGotham ? 30 : 138
  return {
    /** Between two words. */
    gap: Math.max(size(10), (look.fontSize ?? 0) * 0.24),
    text: { ...look, color: fontColor, textAlign } as TextStyle,
    box: {
      left: scale * config.axisX - room,
      top: scale * config.axisY - size(20),
      width: scale * config.width + 2 * room,
      paddingVertical: size(20),
      paddingLeft: textAlign === 'left' ? room : 0,
      paddingRight: textAlign === 'right' ? room : 0,
      transform: [{ rotate: `${config.degree}deg` }],
    },
  }
}
