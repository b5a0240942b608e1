import { ComicNeue_700Bold } from '@expo-google-fonts/comic-neue/700Bold'
import { Nunito_600SemiBold } from '@expo-google-fonts/nunito/600SemiBold'
import { Nunito_800ExtraBold } from '@expo-google-fonts/nunito/800ExtraBold'
import * as Font from 'expo-font'
import handwriting from '@/static/fonts/EduSABeginner-Medium.ttf'
import type { Face, FontStyle } from './types'

export type { Face, FontStyle } from './types'

/** The font files that come with the app. Every other face is the system's own. */
const files: Record<string, number> = {
  'en/GothamRounded-Book': Nunito_600SemiBold,
  'en/GothamRounded-Medium': Nunito_800ExtraBold,
  'en/TANGYUANTIANDONG': Nunito_800ExtraBold,
  'book/Linotte-Regular': Nunito_600SemiBold,
  'book/Linotte-SemiBold': Nunito_800ExtraBold,
  'book/Muli-Regular': Nunito_600SemiBold,
  'book/Muli-Bold': Nunito_800ExtraBold,
  'test/ComicSansMS': ComicNeue_700Bold,
  'test/manuscript': handwriting,
}

/** Without them the system's own letters serve. */
export const loadFonts = () => Font.loadAsync(files).catch(() => {})

/** A tablet knows a face by its file, which is bold already; the system's fonts go by weight. */
export const toFontStyle = ({ file, weight }: Face): FontStyle =>
  file in files ? { fontFamily: file, fontWeight: 'normal' } : { fontWeight: weight }
